/*
 * Mirrors the room's lines as a scrolled column of rows. Each change of the room runs Refresh,
 * which destroys rows whose lines have left the front, refreshes those that stay and appends rows
 * for new lines. The view moves to the end only if it was within NEAR of it before.
 */
using System.Numerics;

namespace Fair.Game.Popups;

/// <summary>All that was said, the newest at the foot. It stays with the newest as long as the reader is there.</summary>
public sealed class ChatTalk : ScrollView
{
    private const float NEAR = 60;

    private readonly ChatRoom room;
    private readonly Page page = new();
    private readonly List<(ChatRowData Data, ChatScrollItem Item)> items = [];

    public ChatTalk(ChatRoom room)
    {
        this.room = room;
        Add(page);
        this.Follow(room.Changes, _ => Refresh());
    }

    /// <summary>What stands at the foot stays there.</summary>
    public void Resize(float inHeight)
    {
        // With an offset of 900 and a height of 602 the foot is 1502; a new height of 1272 then
        // gives an offset of 230.
        float foot = Offset + Size.Y;
        Height = page.Least = inHeight;
        Stage?.LayOut();
        Offset = foot - inHeight;
    }

    public void ShowNewest()
    {
        Stage?.LayOut();
        Offset = Longest;
    }

    private void Refresh()
    {
        // Taken before the rows change, since they alter Longest.
        bool isAtEnd = Offset >= Longest - NEAR;
        int gone = items.FindIndex(one => room.Lines.Count > 0 && ReferenceEquals(one.Data, room.Lines[0]));
        // No row shows the first line, or the room is empty: all rows go.
        if (gone < 0) gone = items.Count;
        foreach (var (_, item) in items[..gone]) item.Destroy();
        items.RemoveRange(0, gone);
        foreach (var (_, item) in items) item.Refresh();
        for (int i = items.Count; i < room.Lines.Count; i++)
        {
            var item = new ChatScrollItem(room.Lines[i]);
            page.Add(item);
            items.Add((room.Lines[i], item));
            if (IsLive) item.Appear();
        }
        if (isAtEnd) ShowNewest();
    }

    /// <summary>A short talk stands at the foot too.</summary>
    private sealed class Page() : Column(gap: 33, padding: new Sides(0, 50, 0, 26), pack: eAlign.End)
    {
        private float least;

        public float Least
        {
            set => Change(ref least, value);
        }

        protected override Vector2 MeasureContent(Vector2 inRoom) => Vector2.Max(base.MeasureContent(inRoom), new Vector2(0, least));
    }
}
