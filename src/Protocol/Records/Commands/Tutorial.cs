/*
 * Confirms one tutorial by its id and returns the role.
 */
namespace Fair.Protocol;

public sealed class Tutorial_ConfirmTutorial : ReqBase<Tutorial_ConfirmTutorialR>
{
    public int tutorialId;
}

public sealed class Tutorial_ConfirmTutorialR : RespBase
{
    public GDRole? role;
}
