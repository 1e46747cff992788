global using Fair.Engine;
global using Fair.Game.Battle.Control;
global using Fair.Game.Battle.Effects;
global using Fair.Game.Battle.Units;
global using Fair.Game.Bridge;
global using Fair.Game.Common;
global using Fair.Game.Look;
global using Fair.Game.Online;
global using Fair.Game.Player;
global using Fair.Game.Popups;
global using Fair.Game.Shell;
global using Fair.Protocol;
global using Fair.Rules;
global using Fair.Rules.Records;
global using Fair.Tables;
global using Xunit.Sdk;
global using Xunit.v3;
global using static Fair.Game.Online.Services;

// The clock, the preferences and the scenes of the game are one for the process.
[assembly: Parallelization(Mode = ParallelMode.None)]
