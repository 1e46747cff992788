using System.Numerics;

namespace Fair.Game.Popups;

/// <summary>The newest words of the fair, at the foot of the home. Pressed, all the talk opens.</summary>
[HomePlace(eHomeSide.Below, 10)]
public sealed class LobbyChatButton : TouchArea
{
    private const int MOST_LETTERS = 34;
    private const string MORE = "..";

    private readonly Widget pill;

    public LobbyChatButton() : base("Chat")
    {
        this.Sized(520, 58);
        Add(pill = new Row(gap: 9, padding: new Sides(11, 0, 24, 0))
        {
            new Image(Icons.Chat, 46),
            new Label(Lettering.Caption.In(Colors.Mist)) { IsPlain = true }.Follow(ChatRoom.Current.Changes, static (label, _) => label.Text = LastMessage),
        }.OnPill(0.75f).Anchored(eAlign.Start, eAlign.Fill));
        OnClick = static () => ScenebaseSystem.CurrentScene?.Show(new ShowChat()).Forget("the talk");
    }

    private static string LastMessage => ChatRoom.Current.Lines is [.., var last] ? Shorten($"{last.Name} : {last.Text}") : Texts.SayHello;

    /// <summary>As far as its words go: long ones have room, and beside short ones the meadow takes no touch.</summary>
    public override bool Covers(Vector2 inPlace) => pill.Bounds.Grown(Reach).Holds(inPlace);

    protected override void OnAwake() => ChatRoom.Current.Join().Forget("the talk of the fair");

    private static string Shorten(string inText) => ChatRowData.Cut(inText, MOST_LETTERS) is var whole && whole.Length == inText.Length
        ? inText : ChatRowData.Cut(inText, MOST_LETTERS - MORE.Length) + MORE;
}
