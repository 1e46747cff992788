using System.Collections;

namespace Fair.Engine;

/// <summary>
/// A thing in the tree: it has a place, children that follow it, and moments of its life to override.
/// <c>Add</c> makes collection expressions possible, so that indentation shows the tree.
/// </summary>
public partial class Node : IEnumerable<Node>
{
    private readonly List<Node> children = [];
    private bool isActive = true;
    private int drawOrder;

    public Node(string inName = "") => Name = inName;

    public string Name { get; set; }

    public Node? Parent { get; private set; }

    public IReadOnlyList<Node> Children => children;

    /// <summary>The stage whose tree this node stands in; none while it stands apart.</summary>
    public Stage? Stage { get; private set; }

    /// <summary>Its own flag; it shows only when its parents are active too.</summary>
    public bool IsActive
    {
        get => isActive;
        set
        {
            if (isActive == value) return;
            isActive = value;
            Parent?.OnContentChanged();
            Refresh();
        }
    }

    /// <summary>In the tree, and active with all its parents.</summary>
    public bool IsLive { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>Among the children of one parent, a higher number is drawn later and touched first; equal numbers keep their order.</summary>
    public int DrawOrder
    {
        get => drawOrder;
        set
        {
            if (drawOrder == value) return;
            drawOrder = value;
            if (Parent is { } parent) parent.isDrawListStale = true;
        }
    }

    public void Add(Node inChild) => inChild.SetParent(this);

    /// <summary>Collection expressions may hold whole lists of children.</summary>
    public void Add(IEnumerable<Node> inChildren)
    {
        foreach (var child in inChildren) child.SetParent(this);
    }

    public void Add(params ReadOnlySpan<Node> inChildren)
    {
        foreach (var child in inChildren) child.SetParent(this);
    }

    /// <summary>Moves the node under another parent, or out of the tree; <paramref name="isKeepingPlace"/> leaves it where it is seen.</summary>
    public void SetParent(Node? inParent, bool isKeepingPlace = false)
    {
        if (inParent == Parent) return;
        for (var above = inParent; above != null; above = above.Parent)
            if (above == this) throw new InvalidOperationException($"{this} cannot stand below itself.");
        if (IsDestroyed) throw new InvalidOperationException($"{this} was destroyed.");
        var seen = isKeepingPlace ? StageMatrix : default;
        Parent?.Forget(this);
        Parent = inParent;
        inParent?.Take(this);
        if (isKeepingPlace) PlaceAsSeen(seen);
        Refresh();
    }

    public void MoveToBack() => MoveTo(0);

    public void MoveToFront() => MoveTo((Parent?.children.Count ?? 0) - 1);

    public void MoveTo(int inIndex)
    {
        if (Parent is not { } parent) return;
        parent.children.Remove(this);
        parent.children.Insert(Math.Clamp(inIndex, 0, parent.children.Count), this);
        parent.isDrawListStale = true;
        parent.OnContentChanged();
        Stage?.MarkTreeChanged();
    }

    /// <summary>The first node of this type here or below, inactive ones included.</summary>
    public T? Find<T>() where T : class => this as T ?? Below().OfType<T>().FirstOrDefault();

    public IEnumerable<T> FindAll<T>() where T : class => Below().OfType<T>();

    /// <summary>Every node below, parents before children.</summary>
    public IEnumerable<Node> Below()
    {
        for (int i = 0; i < children.Count; i++)
        {
            var child = children[i];
            yield return child;
            foreach (var node in child.Below()) yield return node;
        }
    }

    /// <summary>Hides the node now; it leaves the tree when the frame ends.</summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        IsActive = false;
        if (Stage is { } stage) stage.DestroyAtEndOfFrame(this);
        else DestroyNow();
    }

    /// <summary>Destroys all children.</summary>
    public void Clear()
    {
        foreach (var child in children.ToArray()) child.Destroy();
    }

    public override string ToString() => Name.Length > 0 ? $"{GetType().Name} \"{Name}\"" : GetType().Name;

    IEnumerator<Node> IEnumerable<Node>.GetEnumerator() => children.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => children.GetEnumerator();

    internal void DestroyNow()
    {
        if (IsDestroyed) return;
        isActive = false;
        if (IsLive) Refresh(); // all hide while each of them still finds the others
        foreach (var child in children.ToArray()) child.DestroyNow();
        IsDestroyed = true;
        End();
        Parent?.Forget(this);
        Parent = null;
        Stage = null;
    }

    internal void StandOn(Stage inStage)
    {
        Stage = inStage;
        Refresh();
    }

    /// <summary>Children came, left, changed places or their own flag.</summary>
    private protected virtual void OnContentChanged() { }

    private void Take(Node inChild)
    {
        children.Add(inChild);
        isDrawListStale = true;
        OnContentChanged();
    }

    private void Forget(Node inChild)
    {
        children.Remove(inChild);
        isDrawListStale = true;
        OnContentChanged();
    }

    /// <summary>Brings this node and all below in line with where they stand now.</summary>
    private void Refresh() => Refresh(Parent?.IsLive ?? true);

    /// <param name="isAboveLive">A parent that is just hiding counts as hidden, though it says so itself only after its children.</param>
    private void Refresh(bool isAboveLive)
    {
        if (Parent != null) Stage = Parent.Stage;
        Stage?.MarkTreeChanged();
        bool shouldLive = isActive && !IsDestroyed && Stage != null && isAboveLive;
        bool isChange = shouldLive != IsLive;
        if (isChange && shouldLive)
        {
            IsLive = true;
            Wake();
        }
        for (int i = 0; i < children.Count;)
        {
            var child = children[i];
            child.Refresh(shouldLive && IsLive);
            if (i < children.Count && children[i] == child) i++; // else it went elsewhere, and another one stands here now
        }
        if (isChange && !shouldLive && IsLive)
        {
            IsLive = false;
            Hide();
        }
    }
}
