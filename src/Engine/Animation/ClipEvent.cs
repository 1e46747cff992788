namespace Fair.Engine;

/// <summary>Something to tell at a moment of a clip.</summary>
public readonly record struct ClipEvent(float Time, string Text)
{
    /// <summary>Clips are shared by several states; this text stands for the state's own name.</summary>
    public const string OWN_STATE = "*";

    public string TextFor(string inState) => Text == OWN_STATE ? inState : Text;
}
