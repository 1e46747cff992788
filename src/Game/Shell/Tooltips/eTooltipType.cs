/*
 * Names the kinds of subject that TooltipTexts.Make tells apart.
 */
namespace Fair.Game.Shell;

public enum eTooltipType
{
    NONE = 0,
    ASSET = 1,
    ARTIFACT = 2,
    UNIT = 3,
    STAT = 4,
    UPGRADE = 5,
}
