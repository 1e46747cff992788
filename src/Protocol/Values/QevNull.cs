/*
 * Represents null by one shared instance; the private constructor rules out a second.
 */
namespace Fair.Protocol;

public sealed class QevNull : QevValue
{
    public static readonly QevNull Null = new();

    private QevNull() { }

    public override QevTypes Type => QevTypes.Null;
    public override bool IsNull => true;

    public bool Equals(QevNull? other) => other != null;
}
