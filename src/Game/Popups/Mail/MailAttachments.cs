/*
 * Turns the attachments of a letter into reward cells, for the slot in the list and for the full
 * page. Type and id arrive as text and are parsed, then the type picks the cell; what gives null
 * is dropped by OfType, so there can be fewer cells than attachments. The sequence is lazy: going
 * through it twice makes new cells and logs again.
 */
using System.Globalization;

namespace Fair.Game.Popups;

/// <summary>The gifts of a letter as cells.</summary>
public static class MailAttachments
{
    private const int ASSET = 1, UNIT = 2, ARTIFACT = 4;

    /// <summary>What cannot be shown is left out, and its letter shows all the same.</summary>
    public static IEnumerable<RewardItem> Cells(this UMailUserMail inMail, float inSize) =>
        inMail.attachments.Select(gift => Cell(gift, inSize)).OfType<RewardItem>();

    /// <summary>
    /// Type "2" with id "7" and num 3 gives a cell for 3 of unit 7, while type "4" is logged and
    /// gives null. A count of 0 passes, a negative one does not.
    /// </summary>
    private static RewardItem? Cell(UMailAttachment inGift, float inSize)
    {
        if (!int.TryParse(inGift.type, NumberStyles.Integer, CultureInfo.InvariantCulture, out int type)
            || !int.TryParse(inGift.id, NumberStyles.Integer, CultureInfo.InvariantCulture, out int id) || inGift.num < 0)
        {
            Log.Error($"A letter holds {inGift.num} of {inGift.type}:{inGift.id}.");
            return null;
        }
        switch (type)
        {
            case ASSET: return new RewardItem((eAssetType)id, inGift.num, inSize);
            case UNIT: return RewardItem.OfUnit(id, inGift.num, inSize);
            case ARTIFACT:
                Log.Info($"宝物附件 => {Texts.Of($"artifact_name_{id}")}/{inGift.num}个");
                return null;
            default:
                Log.Info($"未知附件, 类型:id:数量 => {type}:{id}:{inGift.num}");
                return null;
        }
    }
}
