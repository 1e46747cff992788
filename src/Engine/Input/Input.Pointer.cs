/*
 * Turns pointer moves, presses and releases into hover, press, drag and click on widgets. A press
 * finds its widget and keeps it until the release; once the pointer has gone far enough, the press
 * may become a drag, which takes the place of the click. LetGo is the common end of a press,
 * whether it is released, replaced, blocked or its widget is gone. Follow settles the hover once a
 * frame.
 */
using System.Numerics;

namespace Fair.Engine;

public sealed partial class Input
{
    /// <summary>A finger is never quite still.</summary>
    private const float DRAG_START = 16;

    private Widget? hovered, pressed, dragged;
    private bool isHand;

    /// <summary>The press is for what it met. If not, that can be dragged and no more.</summary>
    private bool isMeant;

    private void Move(Vector2 inPlace)
    {
        Pointer.Step = Pointer.IsDown ? inPlace - Pointer.Place : Vector2.Zero;
        Pointer.Place = inPlace;
        if (!Pointer.IsDown || IsBlocked || Pointer.Step == Vector2.Zero) return;
        if (!Pointer.IsDrag)
        {
            var way = Pointer.Place - Pointer.Start;
            if (way.Length() < DRAG_START) return;
            Pointer.IsDrag = true;
            // The first step covers the whole way since the press, so nothing is lost to the
            // threshold: from 100 over 110 to 118 it is 18, not 8.
            Pointer.Step = way;
            StartDrag(way);
        }
        dragged?.HandleDrag(Pointer);
    }

    /// <summary>The nearest one that wants it: a slider before the list it stands in, the list before its button.</summary>
    private void StartDrag(Vector2 inDirection)
    {
        Ask(pressed, widget =>
        {
            if (!widget.WantsDrag(inDirection)) return false;
            dragged = widget;
            return true;
        });
        // When a parent takes the drag, the pressed widget is released at once and can no longer
        // be clicked.
        if (dragged != null && dragged != pressed) EndPress();
    }

    private void Press(Vector2 inPlace)
    {
        if (Pointer.IsDown) LetGo();
        Move(inPlace);
        if (IsBlocked)
        {
            aim.Remember(null, inPlace);
            return;
        }
        (Pointer.Start, Pointer.IsNew, Pointer.IsDown, Pointer.IsDrag) = (inPlace, true, true, false);
        isOtherDown = false;
        Pointer.Met = pressed = Find(inPlace);
        isMeant = pressed == null || aim.IsMeantFor(pressed, inPlace);
        // Only after the question above, because this overwrites the earlier taps that the answer
        // is judged by.
        aim.Remember(pressed, inPlace);
        if (Focus != pressed) SetFocus(null);
        Pressed?.Invoke(pressed);
        if (isMeant) pressed?.HandlePress(Pointer);
    }

    private void Release(Vector2 inPlace)
    {
        Move(inPlace);
        // Worked out before LetGo, which empties the fields it reads.
        bool isClick = isMeant && !IsBlocked && pressed is { IsLive: true } && dragged == null && Find(inPlace) == pressed;
        var (clicked, isNew) = (pressed, Pointer.IsNew);
        LetGo();
        Pointer.IsNew = isNew; // a tap can be over within a frame
        if (!isClick) return;
        Clicked?.Invoke(clicked!);
        clicked!.HandleClick();
    }

    /// <summary>Once a frame: what lies under a resting pointer may have changed.</summary>
    private void Follow()
    {
        if (pressed is { IsLive: false } || dragged is { IsLive: false }) LetGo();
        // A pointer that has left stands at minus infinity and meets nothing. During a drag the
        // dragged widget stays hovered, wherever the pointer is.
        var under = IsBlocked || !float.IsFinite(Pointer.Place.X) ? null : dragged ?? Find(Pointer.Place);
        if (isHand != (under?.IsInviting == true)) stage.Window.ShowHand(isHand = !isHand);
        if (under == hovered) return;
        var old = hovered;
        hovered = under;
        old?.HandleHover(false);
        under?.HandleHover(true);
    }

    private void LetGo()
    {
        // The field is emptied before any handler runs, so a handler that blocks input, and so
        // comes back here, does not end the same drag twice.
        var ended = dragged;
        dragged = null;
        EndPress();
        ended?.HandleDragEnd(Pointer);
        if (Pointer.IsDown) Pointer.End = Pointer.Place;
        (Pointer.IsNew, Pointer.IsDown, Pointer.IsDrag) = (false, false, false);
    }

    private void EndPress()
    {
        var ended = pressed;
        pressed = null;
        if (isMeant) ended?.HandleRelease(Pointer);
    }
}
