/*
 * Hands the command line to FairGame and exits with Run's code.
 */
using Fair.Desktop;

return new FairGame(args).Run();
