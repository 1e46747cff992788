namespace Fair.Game.Popups;

/// <summary>A line of a list of odds, in the colour of its grade.</summary>
public sealed class ProbabilitySlot : ListRow
{
    private const int DIGITS = 5;

    private readonly Label prob = new(Lettering.Button.Plain().In(Colors.Ink));

    /// <param name="percent">Of 100.</param>
    public ProbabilitySlot(eGradeType grade, float percent) : this(Texts.Grade((int)grade), percent, grade) { }

    /// <param name="grade">NONE for a line without a colour.</param>
    public ProbabilitySlot(string title, float percent, eGradeType grade = eGradeType.NONE) : base(grade == eGradeType.NONE ? null : Icons.Grade((int)grade), title, isOnPaper: true)
    {
        Width = 740;
        if (grade != eGradeType.NONE) Label!.Style = Lettering.Button.In(Shade.Grade((int)grade).Top);
        prob.Text = Write(percent);
        Add(prob);
    }

    public static string Write(float inPercent) => FormattableString.Invariant($"{NumberRounder.CustomRound(inPercent, DIGITS):F4}%");
}
