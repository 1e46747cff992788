namespace Fair.Tables;

/// <summary>Gathers everything that is wrong with the data of one load, so that all of it can be mended at once.</summary>
public sealed class DiagnasticReporter
{
    private readonly List<Finding> errors = [];
    private readonly List<Finding> warnings = [];
    private string file = "";
    private int line = 1;

    public int Count => errors.Count;

    public LoadResult Result => new([.. errors], [.. warnings]);

    /// <summary>Says where the findings that follow stand.</summary>
    public void At(string inFile, int inLine = 1) => (file, line) = (inFile, inLine);

    /// <summary>Moves on within the same file.</summary>
    public void At(int inLine) => line = inLine;

    public void Report(string inMessage) => errors.Add(new Finding(file, line, inMessage));

    public void Warning(string inMessage) => warnings.Add(new Finding(file, line, inMessage));
}
