/*
 * Shows the battle scene's meadow, title and way back through OpenMeadow.
 */
using Fair.Game.Look;

namespace Fair.Game.Shell;

[Screen(eSceneTaskType.BATTLE_INIT)]
public sealed class BattleMeadow() : OpenMeadow(Backdrop.Meadow(), Texts.BattleStart);
