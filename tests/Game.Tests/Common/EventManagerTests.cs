/*
 * Pins the rules of the static EventManager: who hears an event, how often, with which arguments
 * and for how long. Most tests register Hear, which counts its calls in a field, then emit events
 * and compare the count. A Stage is made first for each test, and showing another scene on it
 * takes away the listeners registered under the former one.
 */
namespace Fair.Game.Tests;

public sealed class EventManagerTests
{
    private readonly Stage stage = new();
    private int heard;

    [Fact]
    public void OneHandlerServesTwoEventsEachOnce()
    {
        EventManager.On(eEventName.REFRESH_MAIL_REDDOT, Hear);
        EventManager.On(eEventName.REFRESH_MAIL_REDDOT, Hear);
        EventManager.On(eEventName.Refresh_Rotate, Hear);
        EventManager.Emit(eEventName.REFRESH_MAIL_REDDOT);
        EventManager.Emit(eEventName.Refresh_Rotate);
        // Hear was registered twice for the first event and once for the second. The repeat is
        // dropped, so the count is 2 and not 3.
        Assert.Equal(2, heard);
        EventManager.Off(eEventName.REFRESH_MAIL_REDDOT, Hear);
        Assert.False(EventManager.Has(eEventName.REFRESH_MAIL_REDDOT));
        Assert.True(EventManager.Has(eEventName.Refresh_Rotate));
    }

    [Fact]
    public void OnceHearsOnceAndCanBeTakenBack()
    {
        EventManager.Once(eEventName.NETWORK_RECONNECT_OK, Hear);
        // Off also takes back a listener added with Once, so the first Emit reaches nobody and
        // only the second of the three is heard.
        EventManager.Off(eEventName.NETWORK_RECONNECT_OK, Hear);
        EventManager.Emit(eEventName.NETWORK_RECONNECT_OK);
        EventManager.Once(eEventName.NETWORK_RECONNECT_OK, Hear);
        EventManager.Emit(eEventName.NETWORK_RECONNECT_OK);
        EventManager.Emit(eEventName.NETWORK_RECONNECT_OK);
        Assert.Equal(1, heard);
    }

    [Fact]
    public void WhatIsToldReachesActionsAndFunctions()
    {
        var told = new List<object?>();
        // The returned text must go nowhere: it would show up in the list below if it were treated
        // as something told.
        Func<object?[], object?> answer = args => { told.AddRange(args); return "dropped"; };
        EventManager.On(eEventName.Refresh_Rotate, args => told.Add(args.Length));
        EventManager.On(eEventName.Refresh_Rotate, answer);
        EventManager.Emit(eEventName.Refresh_Rotate, "wheel", 2);
        EventManager.Off(eEventName.Refresh_Rotate, answer);
        EventManager.Emit(eEventName.Refresh_Rotate);
        // The first Emit adds the argument count 2, then "wheel" and 2 from the function. With the
        // function gone, the second Emit has no arguments and adds only 0.
        Assert.Equal([2, "wheel", 2, 0], told);
    }

    [Fact]
    public void AFaultyListenerDoesNotKeepTheNewsFromTheOthers()
    {
        EventManager.On(eEventName.Refresh_Rotate, (Action)(() => throw new InvalidOperationException()));
        // Clears the list while Emit is still going through it. Hear must be called all the same,
        // as must happen after the exception of the listener before.
        EventManager.On(eEventName.Refresh_Rotate, () => EventManager.OffAll(eEventName.Refresh_Rotate));
        EventManager.On(eEventName.Refresh_Rotate, Hear);
        EventManager.Emit(eEventName.Refresh_Rotate);
        Assert.Equal(1, heard);
    }

    [Fact]
    public void ASceneTakesItsListenersAlongAndTheyMayComeBack()
    {
        stage.ShowScene(() => new Node());
        EventManager.On(eEventName.Refresh_Rotate, Hear);
        stage.ShowScene(() => new Node());
        EventManager.Emit(eEventName.Refresh_Rotate);
        Assert.Equal(0, heard);
        // The same method can be registered again, so the scene change also forgot that it was
        // known.
        EventManager.On(eEventName.Refresh_Rotate, Hear);
        EventManager.Emit(eEventName.Refresh_Rotate);
        Assert.Equal(1, heard);
    }

    [Fact]
    public void TheLogHearsWhoListensAndWhoStops()
    {
        stage.ShowScene(() => new Node("lobby"));
        var told = new List<string>();
        var sink = Log.Sink;
        // The sink is static, so it is put back in the finally block even when a call in between
        // throws.
        Log.Sink = line => told.Add(line.Replace("[EventManager] ", "", StringComparison.Ordinal));
        try
        {
            EventManager.On(eEventName.Refresh_Rotate, Hear);
            EventManager.On(eEventName.Refresh_Rotate, Hear);
            EventManager.Once(eEventName.Refresh_Rotate, Hear);
            EventManager.Off(eEventName.Refresh_Rotate, Hear);
            // A lambda that returns a value registers as a function, which is why the last
            // expected line counts 0 actions and 1 function.
            EventManager.On(eEventName.Refresh_Rotate, static () => null);
            stage.ShowScene(() => new Node());
        }
        finally
        {
            Log.Sink = sink;
        }
        // The lines must come in this order. The second On and the Once each find Hear already
        // there and add nothing, so one Off brings the number of listeners to 0 and removes the
        // empty list.
        Assert.Equal(
            [
                "注册Action: Refresh_Rotate, Action: Hear", "创建新事件列表: Refresh_Rotate", "注册Action: Refresh_Rotate, Action: Hear, 当前监听数: 1",
                "检查Action是否存在: Refresh_Rotate, 已存在", "warning: 事件重复注册: Refresh_Rotate, Action: Hear",
                "检查Action是否存在: Refresh_Rotate, 已存在", "Once事件已存在: Refresh_Rotate, Action: Hear",
                "移除Action: Refresh_Rotate, Action: Hear", "移除Action: Refresh_Rotate, Action: Hear, 剩余监听数: 0", "移除空事件列表: Refresh_Rotate",
                "场景卸载，清理所有事件监听器: lobby", "清理所有事件监听器, 移除Action: 0, Function: 1",
            ],
            told);
    }

    private void Hear() => heard++;
}
