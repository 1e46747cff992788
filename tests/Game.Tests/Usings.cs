global using Xunit.Sdk;
global using Xunit.v3;

// The clock, the preferences and the scenes of the game are one for the process.
[assembly: Parallelization(Mode = ParallelMode.None)]
