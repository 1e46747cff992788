/*
 * Fixes the numbers behind the protocol's choices. They are enumerations of int, the only kind
 * QevInt accepts, so giving one another underlying type would make QevInt throw.
 */
namespace Fair.Protocol;

public enum EMSex
{
    unknown = 0,
    male = 1,
    female = 2,
}

/// <summary>
/// The hard ranking has the number of the normal one plus 1: 10 and 11, 20 and 21.
/// </summary>
public enum EMRankingType
{
    speedRanking = 10,
    speedRankingHard = 11,
    conquerorRanking = 20,
    conquerorRankingHard = 21,
}

public enum EMServerStatus
{
    closed = 0,
    open = 1,
    maintain = 2,
}

public enum EMServerBusyStatus
{
    normal = 0,
    full = 1,
    recommend = 2,
}

public enum EMTipOff
{
    none = 0,
    chat = 1,
    nickName = 2,
    cheat = 3,
    uncooperative = 4,
    other = 5,
}

public enum UMailMailType
{
    user = 0,
    global = 1,
    server = 2,
}

/// <summary>
/// The numbers jump from 3 to 9, so don't use them as positions in an array.
/// </summary>
public enum UMailState
{
    pending = 0,
    newMail = 1,
    read = 2,
    attachmentGot = 3,
    deleted = 9,
}

public enum UIMConversationType
{
    system = 0,
    peer = 1,
    chatRoom = 3,
    world = 4,
    server = 5,
    peerOneWay = 6,
    peerSelf = 7,
}

public enum UIMContentType
{
    text = 0,
    image = 1,
    voice = 2,
    custom = 99,
}
