using System.Numerics;
using Fair.Game.Common;

namespace Fair.Game.Shell;

/// <summary>The page itself. It takes one touch for each time it is shown.</summary>
public sealed class TutorialPage : Node
{
    private const float TOUCH_DELAY = 0.5f;

    /// <summary>Half of a thing that is dragged.</summary>
    private const float REACH = 90;

    private readonly Spotlight mask = new();
    private readonly TutorialMessage message = new();
    private readonly Paw paw = new();
    private TutorialPageData page = new(eTutorialType.NONE);
    private float touchTimer;
    private bool isTouched;
    private int curTutorialId, curDialogueNum;

    public TutorialPage()
    {
        Add(mask, message, paw);
        mask.OnTouch = OnTouchView;
    }

    /// <summary>It keeps touches from what lies below.</summary>
    public bool IsBlocking
    {
        get => mask.IsTouchable;
        set => mask.IsTouchable = value;
    }

    /// <summary>What it shows now, and waits for.</summary>
    public TutorialPageData Page => page;

    /// <summary>What the words must not hide.</summary>
    private Area Shown => page.TutorialType switch
    {
        eTutorialType.DIALOGUE => default,
        eTutorialType.DIALOGUE_DRAG => Between(page.DragStart, page.DragTarget),
        _ => Subject,
    };

    private Area Subject => new(page.Position - page.Size / 2, page.Size);

    /// <summary>Only the place in the light counts, unless the page just tells something.</summary>
    private bool IsOnTarget => !page.TutorialType.IsTap || page.Size.X <= 0 || Subject.Grown(20).Holds(Input.Pointer.Place);

    public void SetTutorial(int inTutorialId) => (curTutorialId, curDialogueNum) = (inTutorialId, 0);

    public void ClearTutorial()
    {
        (page, touchTimer, isTouched) = (new TutorialPageData(eTutorialType.NONE), 0, false);
        message.IsActive = paw.IsActive = IsActive = false;
    }

    public void Show(TutorialPageData inPage)
    {
        ClearTutorial();
        page = inPage;
        var type = inPage.TutorialType;
        IsActive = true;
        mask.IsActive = !type.IsDrag;
        mask.Hole = type == eTutorialType.DIALOGUE ? default : Subject;
        mask.FadeIn(0.14f);
        message.IsNextShown = false;
        if (type.HasDialogue)
        {
            if (inPage.IsNumbering) curDialogueNum++;
            message.Say(GameUtil.GetLocalizationKeyTutorialText(curTutorialId, curDialogueNum), inPage.MsgPosType, Shown);
        }
        if (type.IsTap) paw.Tap(inPage.Position + new Vector2(0.15f, 0.15f) * inPage.Size);
        else if (type.IsDrag) paw.Drag(inPage.DragStart, inPage.DragTarget);
        else touchTimer = TOUCH_DELAY;
    }

    public void SetDragCursorActive(bool isOn, bool restart)
    {
        paw.IsActive = isOn;
        if (isOn && restart) paw.Drag(page.DragStart, page.DragTarget);
    }

    protected override void OnUpdate()
    {
        if (touchTimer <= 0) return;
        touchTimer -= Clock.UnscaledDelta;
        message.IsNextShown = touchTimer <= 0;
    }

    private static Area Between(Vector2 inStart, Vector2 inTarget)
    {
        var corner = Vector2.Min(inStart, inTarget);
        return new Area(corner, Vector2.Max(inStart, inTarget) - corner).Grown(REACH);
    }

    private void OnTouchView()
    {
        if (touchTimer > 0 || isTouched || !IsOnTarget) return;
        isTouched = true;
        var touched = page;
        touched.TouchAction?.Invoke();
        if (ReferenceEquals(page, touched)) IsActive = false; // else the next page is on already
    }
}
