/*
 * Builds the subject and the body of a support letter, in Korean when that is the chosen language
 * and in English otherwise. The name, the account id and the year are filled in; the player writes
 * the rest.
 */
using System.Globalization;

namespace Fair.Game.Popups;

/// <summary>The letter in which a player asks for help.</summary>
public sealed partial class LobbyCommonSettingPopup
{
    private const string SPECIAL_STRING_PLAYER_ID = "{PLAYERID}";

    public static string GetInquirySubject() => $"[{RuntimeEnv.APP_NAME} CS] - ";

    public static string GetInquiryBody()
    {
        string id = CorluneManager.AccountId, year = TimeStandard.Device.GetLocalNow().Year.ToString(CultureInfo.InvariantCulture);
        // Without a nickname the id serves: "abcdefgh" gives "User_abcdef". Math.Min lets an id
        // shorter than six be taken whole, where a fixed slice would throw.
        string name = ContentsPartSystem.Instance.Account.Data.AccountData.UserNickname is { Length: > 0 } known ? known : "User_" + id[..Math.Min(6, id.Length)];
        string body = Settings.LocalLanguage == LanguageCode.Ko
            ? $"""
               도움이 필요하신 내용을 [접수내용]에 적어주세요!

               ======= 접수 내용 =======
               닉네임 : {name}
               플레이어 ID : {SPECIAL_STRING_PLAYER_ID}
               계정 ID : {SPECIAL_STRING_PLAYER_ID}
               발생한 날짜 : {year}년 __월 __일 __시
               발생한 문제 : 


               =====================


               """
            : $"""
               Please fill in the following [Customer Support Form] if you need any help!

               ======= Customer Support Form =======
               Nickname : {name}
               Player ID : {SPECIAL_STRING_PLAYER_ID}
               Account ID : {SPECIAL_STRING_PLAYER_ID}
               Date of occurence : {year}/MM/DD HH:MM
               Problem occured: 


               ==============================


               """;
        // The interpolation above only puts the token into the text; here both id lines get the
        // same account id.
        return body.Replace(SPECIAL_STRING_PLAYER_ID, id, StringComparison.Ordinal);
    }
}
