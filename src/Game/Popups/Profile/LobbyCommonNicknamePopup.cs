/*
 * Lets the player type a new nickname and sends it to the server. Each edit passes through
 * EditNicknameString, which strips and shortens the text before putting it back in the field.
 * Enter and the OK button both lead to OnTouchConfirm, which judges the name locally and calls
 * TryChange only for an acceptable name that differs from the present one. The popup closes on
 * success or on an unchanged name, and stays open with a toast otherwise.
 */
using System.Globalization;

namespace Fair.Game.Popups;

public sealed record ChangeName : PopupWish;

/// <summary>Gives the player another name, if the fair agrees.</summary>
[Popup(ePopupType.LOBBY_COMMON_NICKNAME)]
public sealed class LobbyCommonNicknamePopup : PopupBase<ChangeName>
{
    private const string FORBIDDEN_CHARACTER = "|";

    private readonly WideField newNicknameInputField;
    private bool isAsking;

    public LobbyCommonNicknamePopup() => Content = new PaperPage(Texts.LobbyNameTitle, eMood.Neutral, new Area(110, 560, 860, 620), Close)
    {
        (newNicknameInputField = new WideField(Texts.LobbyNameHint, Lettering.Title.Plain().In(Colors.Ink)) { Padding = new Sides(44, 0, 130, 0),
            OnChange = EditNicknameString, OnEnter = _ => OnTouchConfirm().Forget("a new name") }).At(170, 700, 740, 136),
        new Label(Lettering.Heading.In(Colors.Brown)).Follow(() => newNicknameInputField.Text, static (label, name) => label.Text = $"{LengthOf(name)}/{Longest}").At(790, 744, 96, 48),
        new Label(Texts.NameLettersOnly, Lettering.Heading.At(34).In(Colors.Brown)).At(150, 858, 780, 50),
        new FairButton(eButtonKind.Cream, Texts.CommonCancel, style: Lettering.Name) { OnClick = Close }.At(170, 966, 350, 144),
        new FairButton(eButtonKind.Mint, Texts.CommonOk, style: Lettering.Title) { OnClick = OnTouchConfirm }.At(560, 966, 350, 144),
    };

    private static int Longest => GameControl.GameSetting.MaxNicknameLength;

    private static IContentsPartAccount Account => ContentsPartSystem.Instance.Account;

    protected override Task OnOpenPopup()
    {
        newNicknameInputField.Text = "";
        newNicknameInputField.Focus();
        return Task.CompletedTask;
    }

    protected override void OnClosePopup()
    {
        // Focus is released only while this field holds it, so closing does not take it from
        // another widget.
        if (newNicknameInputField.IsFocused) Input.SetFocus(null);
        newNicknameInputField.Text = "";
    }

    /// <summary>Whole characters count, whatever they are made of.</summary>
    private static int LengthOf(string inText) => new StringInfo(inText).LengthInTextElements;

    private void EditNicknameString(string inTyped)
    {
        // The bar is removed before measuring, so it never uses up room: "ab|c" counts as 3.
        string name = inTyped.Replace(FORBIDDEN_CHARACTER, "", StringComparison.Ordinal);
        if (LengthOf(name) > Longest)
        {
            Scene.ToastSystem.Say(Texts.NameTooLong);
            // Cutting by text elements keeps a letter and its combining accent together, where a
            // cut by chars could split them.
            name = new StringInfo(name).SubstringByTextElements(0, Longest);
        }
        newNicknameInputField.Text = name;
    }

    private async Task OnTouchConfirm()
    {
        string name = newNicknameInputField.Text;
        // Enter and the button can both fire while a request is running; the second call ends
        // here.
        if (isAsking) return;
        string wrong = Nicknames.Judge(name) switch
        {
            GameServerError.ACCOUNT_NICKNAME_LENGTH_ERROR => name.Length < GameControl.GameSetting.MinNicknameLength ? Texts.NameTooShort : Texts.NameTooLong,
            GameServerError.ACCOUNT_NICKNAME_REGEX_ERROR => Texts.NameLettersOnly,
            _ => "",
        };
        // The player's own present name needs no request and simply closes the popup.
        if (wrong != "") Scene.ToastSystem.Say(wrong);
        else if (name == Account.Data.AccountData.UserNickname || await TryChange(name)) Close();
    }

    private async Task<bool> TryChange(string inName)
    {
        // Set before the first await and cleared in the finally, so a request that throws does not
        // lock the popup.
        isAsking = true;
        try
        {
            using var busy = Scene.Busy();
            var reply = await RoleService.ChangeNickName(new Role_ChangeNickName { targetNickName = inName });
            if (reply.code != 0) Scene.ToastSystem.Say(reply.error);
            return reply.code == 0;
        }
        finally
        {
            isAsking = false;
        }
    }
}
