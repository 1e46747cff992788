global using Xunit.Sdk;
