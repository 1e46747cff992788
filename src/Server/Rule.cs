using Fair.Protocol;

namespace Fair.Server;

/// <summary>The rule of one command. There is one object of it for all players, so it remembers nothing.</summary>
public abstract class Rule
{
    internal abstract Type Request { get; }

    internal abstract ReqBase Read(byte[]? inBody);

    internal abstract void Run(ReqBase inAsked, RespBase? outAnswer, Turn inTurn);
}

/// <summary>Derive from this to answer a command: the rule is found by the request it takes.</summary>
public abstract class Rule<TRequest, TReply> : Rule where TRequest : ReqBase<TReply>, new() where TReply : RespBase
{
    internal sealed override Type Request => typeof(TRequest);

    internal sealed override ReqBase Read(byte[]? inBody) => QevUtils.D2O<TRequest>(inBody) ?? new TRequest();

    internal sealed override void Run(ReqBase inAsked, RespBase? outAnswer, Turn inTurn) => Answer((TRequest)inAsked, (TReply)outAnswer!, inTurn);

    /// <summary>Checks what was asked, changes the player's role and fills the answer, whose own role is filled afterwards.</summary>
    protected abstract void Answer(TRequest inAsked, TReply outAnswer, Turn inTurn);
}

/// <summary>Derive from this for a command that gets no answer.</summary>
public abstract class Rule<TRequest> : Rule where TRequest : ReqBase, new()
{
    internal sealed override Type Request => typeof(TRequest);

    internal sealed override ReqBase Read(byte[]? inBody) => QevUtils.D2O<TRequest>(inBody) ?? new TRequest();

    internal sealed override void Run(ReqBase inAsked, RespBase? outAnswer, Turn inTurn) => Hear((TRequest)inAsked, inTurn);

    /// <summary>Checks what was asked and changes the player's role.</summary>
    protected abstract void Hear(TRequest inAsked, Turn inTurn);
}
