/*
 * Numbers its values explicitly, so reordering them changes none.
 */
namespace Fair.Game.Bridge.Backend;

public enum TutorialId
{
    Intro = 0,
    Basics = 1,
    Advanced = 2,
}
