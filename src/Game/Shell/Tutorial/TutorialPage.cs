/*
 * Shows one tutorial page at a time from its parts: darkness, dotted way, message, greeting and
 * paw. SetTutorial picks the texts, then ShowTutorial clears the last page and arranges the parts
 * by type: a tap gets the paw, a drag gets paw and way, all others a short delay before touches
 * count. OnUpdate runs that delay, and a touch on the darkness ends in OnTouchView, which calls
 * the page's TouchAction.
 */
using System.Numerics;

namespace Fair.Game.Shell;

/// <summary>The page itself. It takes one touch for each time it is shown.</summary>
public sealed class TutorialPage : Node
{
    private const float TOUCH_DELAY = 0.5f, DARK = 0.76f, DUSK = 0.62f;

    private readonly Spotlight mask = new();
    private readonly DottedWay way = new();
    private readonly TutorialMessage message = new();
    private readonly Greeting greeting = new();
    private readonly Paw paw = new();
    private TutorialPageData page = new(eTutorialType.NONE);
    private float touchTimer;
    private bool isTouched, isBlocking = true;
    private int curTutorialId, curDialogueNum;

    public TutorialPage()
    {
        Add(mask, way, message, greeting, paw);
        mask.OnTouch = OnTouchView;
        ClearTutorial();
    }

    /// <summary>It keeps touches from what lies below.</summary>
    public bool IsBlocking
    {
        get => isBlocking;
        // Keeps the wish but never blocks on a drag page, where the touch has to reach the game.
        set => (isBlocking, mask.IsTouchable) = (value, value && !page.TutorialType.IsDrag);
    }

    /// <summary>What it shows now, and waits for.</summary>
    public TutorialPageData Page => page;

    /// <summary>What stands in the light.</summary>
    public Area[] Lit => page switch
    {
        { Size.X: <= 0 } or { TutorialType: eTutorialType.DIALOGUE } => [],
        { TutorialType.IsDrag: true } => [Around(page.DragStart, page.Size), Around(page.DragTarget, page.TargetSize ?? page.Size), .. page.Also],
        _ => [Subject, .. page.Also],
    };

    /// <summary>The paper that says it.</summary>
    public Area Words => message.Place;

    private Area Subject => Around(page.Position, page.Size);

    /// <summary>Only the place in the light counts, unless the page just tells something.</summary>
    private bool IsOnTarget => !page.TutorialType.IsTap || page.Size.X <= 0 || Subject.Grown(20).Holds(Input.Pointer.Place);

    /// <summary>
    /// Starting from 0 makes the first numbered page begin with text 1.
    /// </summary>
    public void SetTutorial(int inTutorialId) => (curTutorialId, curDialogueNum) = (inTutorialId, 0);

    /// <summary>
    /// Leaves the tutorial id, the text number and the blocking as they are, so the next page goes
    /// on counting.
    /// </summary>
    public void ClearTutorial()
    {
        (page, touchTimer, isTouched) = (new TutorialPageData(eTutorialType.NONE), 0, false);
        message.IsActive = greeting.IsActive = paw.IsActive = way.IsActive = IsActive = false;
    }

    public void ShowTutorial(TutorialPageData inPage)
    {
        ClearTutorial();
        page = inPage;
        var type = inPage.TutorialType;
        IsActive = true;
        // Looks idle, but the setter works out anew whether the mask takes touches, which depends
        // on the page just set.
        IsBlocking = isBlocking;
        (mask.Holes, mask.Darkness) = (Lit, inPage.IsGreeting ? DUSK : DARK);
        mask.FadeIn(0.14f);
        message.IsNextShown = greeting.IsNextShown = false;
        if (type.HasDialogue) Say();
        if (type.IsTap) paw.Tap(Subject);
        else if (!type.IsDrag) touchTimer = TOUCH_DELAY;
        else
        {
            way.Lead(inPage.DragStart, inPage.DragTarget);
            paw.Drag(way, inPage.Carried);
        }
    }

    public void SetDragCursorActive(bool isOn, bool restart)
    {
        paw.IsActive = isOn;
        // Begins the drag again from its start; without a restart the paw only appears or hides.
        if (isOn && restart) paw.Drag(way, page.Carried);
    }

    protected override void OnUpdate()
    {
        // A page with a Target may move, so its light is worked out again each frame.
        if (page.Target != null) mask.Holes = Lit;
        if (touchTimer <= 0) return;
        // Unscaled time, so slowing or pausing the game's clock does not hold up the page.
        touchTimer -= Clock.UnscaledDelta;
        message.IsNextShown = greeting.IsNextShown = touchTimer <= 0;
    }

    private static Area Around(Vector2 inMiddle, Vector2 inSize) => new(inMiddle - inSize / 2, inSize);

    private void Say()
    {
        // With 2 sentences and the number at 2, it rises to 4 and texts 3 and 4 are joined. A page
        // that is not numbering leaves the number alone and tells the latest texts again.
        if (page.IsNumbering) curDialogueNum += page.Sentences;
        var numbers = Enumerable.Range(curDialogueNum - page.Sentences + 1, page.Sentences);
        string text = string.Join('\n', numbers.Select(number => Texts.Of(GameUtil.GetLocalizationKeyTutorialText(curTutorialId, number))));
        if (page.IsGreeting) greeting.Say(text);
        else message.Say(text, page.MsgPosType, Lit, hasNext: isBlocking && !page.TutorialType.IsTap && !page.TutorialType.IsDrag);
    }

    private void OnTouchView()
    {
        // Touches during the delay, after the first that counted, or beside the lit place of a tap
        // page are ignored.
        if (touchTimer > 0 || isTouched || !IsOnTarget) return;
        isTouched = true;
        var touched = page;
        touched.TouchAction?.Invoke();
        // TouchAction may have shown the next page already. Comparing the references keeps that
        // one visible, even if its contents are the same.
        if (ReferenceEquals(page, touched)) IsActive = false; // else the next page is on already
    }
}
