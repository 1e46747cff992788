namespace Fair.Game.Shell;

/// <summary>A popup that shows a wish and answers nothing.</summary>
public abstract class PopupBase<TWish> : PopupBase where TWish : PopupWish
{
    /// <summary>What it shows. It is there when it opens.</summary>
    protected TWish Wish { get; private set; } = null!;

    /// <summary>A wish without content need not be said.</summary>
    private protected sealed override void TakeWish(object[] inData) =>
        Wish = inData is [TWish wish, ..] ? wish : inData is [] && typeof(TWish).GetConstructor([]) != null
            ? Activator.CreateInstance<TWish>()
            : throw new ArgumentException($"{GetType().Name} is opened with a {typeof(TWish).Name}.");
}

/// <summary>A popup that ends with an answer. Closed without one, it answers false, 0 or nothing.</summary>
public abstract class PopupBase<TWish, TAnswer> : PopupBase<TWish> where TWish : PopupWish<TAnswer>
{
    /// <inheritdoc cref="PopupBase.Close"/>
    public void Close(TAnswer inAnswer) => CloseWith([inAnswer!]);
}
