/*
 * Carries the errors and warnings of one load; errors alone decide whether it succeeded.
 */
namespace Fair.Tables;

/// <summary>How a load ended. The texts are for developers.</summary>
public sealed class LoadResult(IReadOnlyList<Finding> inErrors, IReadOnlyList<Finding> inWarnings)
{
    public bool Success => Errors.Count == 0;
    public bool HasWarning => Warnings.Count > 0;
    public IReadOnlyList<Finding> Errors { get; } = inErrors;
    public IReadOnlyList<Finding> Warnings { get; } = inWarnings;

    public string ErrorMessage => Success ? "" : "TemplateLoaderError!\n" + string.Join('\n', Errors);
    public string WarningMessage => HasWarning ? "TemplateLoaderWarning!. \n" + string.Join('\n', Warnings) : "";

    /// <summary>
    /// DataService tests a load through this conversion and keeps the data center only when it
    /// gives true.
    /// </summary>
    public static implicit operator bool(LoadResult inResult) => inResult.Success;
}
