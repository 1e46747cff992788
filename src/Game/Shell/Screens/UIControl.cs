/*
 * Keeps one place for each screen of the scene and fills it only when the screen is needed. Init
 * collects the places in layer order and must come first; after that a change of task, a lookup or
 * Prepare may build a screen, all through Build. The last task and its data are kept, so that
 * Renew can show the same view again.
 */
namespace Fair.Game.Shell;

public sealed class UIControl : Node, IUIControl
{
    private readonly List<Place> places = [];
    private ISceneBase? scene;
    private object[] data = [];
    private int prepared;

    public eSceneTaskType GetCurrentSceneTask { get; private set; }

    /// <summary>
    /// Takes the lowest layer whose class fits T, so a base class works too; null means that this
    /// scene has no such screen.
    /// </summary>
    public T? GetSceneControl<T>() where T : UIBase =>
        places.Find(static place => place.Type.IsAssignableTo(typeof(T))) is { } place ? (T)(place.Screen ?? Build(place)) : null;

    internal void Init(ISceneBase inScene)
    {
        scene = inScene;
        places.AddRange(SceneParts.Of<ScreenAttribute>(inScene.SceneType).Select(static (part, i) => new Place(part.Type, part.Number, i)));
    }

    internal void UpdateActiveTask(eSceneTaskType inTaskType, object[] inData)
    {
        (GetCurrentSceneTask, data) = (inTaskType, inData);
        foreach (var place in places)
        {
            // A screen that is already built must hear of every task, or it would not hide; an
            // unbuilt one is skipped until its task comes.
            if (place.Screen == null && !place.Number.Shows(inTaskType)) continue;
            Log.Guard(() => (place.Screen ?? Build(place)).UpdateView(inTaskType, inData), $"the view of {place.Type.Name}");
        }
    }

    /// <summary>Builds one of the screens that nobody has needed yet.</summary>
    internal void Prepare()
    {
        while (prepared < places.Count)
        {
            // The index moves on before the build, so Prepare tries each place once until Renew
            // sets it back to 0.
            var place = places[prepared++];
            if (place.Screen != null) continue;
            Log.Guard(() => Build(place), $"the making of {place.Type.Name}");
            return;
        }
    }

    /// <summary>The language has changed: what shows is built anew for the task that is on, the others when they are needed.</summary>
    internal void Renew()
    {
        prepared = 0;
        foreach (var place in places)
        {
            if (place.Screen is not { } old) continue;
            // Emptied first, so that the UpdateActiveTask below builds a new screen instead of
            // using the destroyed one.
            place.Screen = null;
            Log.Guard(old.ReleaseEvent, $"the end of {old}");
            old.Destroy();
        }
        UpdateActiveTask(GetCurrentSceneTask, data);
    }

    internal void Dispose()
    {
        foreach (var place in places)
            if (place.Screen is { } screen) Log.Guard(screen.ReleaseEvent, $"the end of {screen}");
    }

    private UIBase Build(Place inPlace)
    {
        var screen = SceneParts.Make<UIBase>(inPlace.Type, inPlace.Number, scene!);
        (screen.IsActive, screen.DrawOrder) = (false, inPlace.Order);
        // Filled before Add, so that a lookup made while the screen is being added finds this one
        // and builds no second.
        inPlace.Screen = screen;
        Add(screen);
        return screen;
    }

    private sealed record Place(Type Type, ScreenAttribute Number, int Order)
    {
        public UIBase? Screen { get; set; }
    }
}
