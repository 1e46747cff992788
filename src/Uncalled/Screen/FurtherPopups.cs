using Fair.Game.Bridge.Backend;
using Fair.Game.Events;

namespace Fair.Game.Popups;

/// <summary>What the places of the lobby offer and the game does without.</summary>
public static class FurtherPopups
{
    extension(InGameCheat)
    {
        public static int 全局_命令 => 100;
        public static int Buff_命令 => 120;
        public static int 单位_命令 => 200;
        public static int 波数_命令 => 300;
        public static int 资源_命令 => 400;
        public static int AI_命令 => 500;
        public static int 单元_命令 => 600;
        public static int 测试_命令 => 700;
        public static int 游戏结束_命令 => 1000;
    }

    extension(LobbyChatPopUp popup)
    {
        public static void DisposeChatClient() => ChatRoom.Current.Leave();

        /// <summary>What the player wrote stays as it is.</summary>
        public void RemoveBanWord(string value) { }
    }

    /// <summary>This machine has no accounts elsewhere to link.</summary>
    extension(LinkAccountPopUp panel)
    {
        public void SetLoginType(PlatformType type) => panel.LinkPlatform();

        public Task LinkPlatform() => Task.CompletedTask;

        public void CheckLinkPlatform() { }
    }

    extension(DuplicatedPopUp panel)
    {
        public Task LinkPreviousAccount() => Task.CompletedTask;

        public Task OverwriteAccount() => Task.CompletedTask;
    }

    /// <summary>A runner is seen himself and has no portrait, so there is none to change.</summary>
    public static LuckyRunPlayerSlot SetIcon(this LuckyRunPlayerSlot runner, string sprite) => runner;
}
