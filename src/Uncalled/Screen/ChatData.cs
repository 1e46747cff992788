/*
 * Stacks four labels in a column, which SetData fills in one go while also switching the whole
 * column on or off.
 */
namespace Fair.Game.Popups;

/// <summary>A message put together by hand.</summary>
public sealed class ChatData : Column
{
    private readonly Label nameText = new(Lettering.Counter) { IsPlain = true }, score = new(Lettering.Tiny), time = new(Lettering.Counter), chatText = new(Lettering.Sentence) { IsPlain = true };

    public ChatData() => Add(nameText, score, time, chatText);

    /// <summary>
    /// The parameters score and time hide the labels of the same name, hence this.
    /// </summary>
    public void SetData(bool isActive, string name, string score, string time, string chatMessage) =>
        (IsActive, nameText.Text, this.score.Text, this.time.Text, chatText.Text) = (isActive, name, score, time, chatMessage);
}
