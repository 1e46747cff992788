/*
 * Carries a player's profile (sex, picture, place, nickname, experience) as plain fields; the
 * strings start empty, not null.
 */
namespace Fair.Protocol;

public sealed class GDAccount : DataBase
{
    public EMSex sex;
    public string img = "";
    public string province = "";
    public string city = "";
    public string userNickname = "";
    public long createTime;
    public long lastLoginTime; // Unix milliseconds
    public long userExp;
}
