global using Xunit.Sdk;
global using Xunit.v3;
