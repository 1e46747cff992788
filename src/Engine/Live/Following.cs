namespace Fair.Engine;

/// <summary>
/// What a node shows of a value that changes elsewhere. It is told the value at once and then each new one, and lets go when it is destroyed.
/// <code>new Label(Lettering.Counter).Follow(purse.Gold, static (label, gold) => label.Text = $"{gold:N0}")</code>
/// </summary>
public static class Following
{
    public static void Follow<T>(this Node inNode, Reactive<T> inValue, Action<T> inShow) => inValue.Subscribe(
        value =>
        {
            if (!inNode.IsDestroyed) Log.Guard(() => inShow(value), $"what {inNode} follows");
        },
        inNode.Ended);

    /// <summary>The same as part of an expression.</summary>
    public static TNode Follow<TNode, T>(this TNode inNode, Reactive<T> inValue, Action<TNode, T> inShow) where TNode : Node
    {
        inNode.Follow(inValue, value => inShow(inNode, value));
        return inNode;
    }

    /// <summary>
    /// Follows what can only be read, like the time that is left: it is looked at in every frame in which the node, or what it stands in, shows.
    /// </summary>
    public static void Follow<T>(this Node inNode, Func<T> inRead, Action<T> inShow)
    {
        var stage = Stage.Current;
        var seen = new Reactive<T>(inRead());
        inNode.Follow(seen, inShow);
        stage.EachFrame(Look, inNode.Ended);

        void Look()
        {
            if (inNode.IsLive || inNode.Parent?.IsLive == true) Log.Guard(() => seen.Value = inRead(), $"what {inNode} follows");
        }
    }

    /// <inheritdoc cref="Follow{T}(Node, Func{T}, Action{T})"/>
    public static TNode Follow<TNode, T>(this TNode inNode, Func<T> inRead, Action<TNode, T> inShow) where TNode : Node
    {
        inNode.Follow(inRead, value => inShow(inNode, value));
        return inNode;
    }

    /// <summary>Shows the node only while this is true: <c>new Mark().ShowWhile(() => Hub.RedDots.Mail)</c></summary>
    public static TNode ShowWhile<TNode>(this TNode inNode, Func<bool> inRead) where TNode : Node =>
        inNode.Follow(inRead, static (node, isTrue) => node.IsActive = isTrue);
}
