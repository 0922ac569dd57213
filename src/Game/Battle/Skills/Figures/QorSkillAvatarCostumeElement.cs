/*
 * Passes the costume name to the avatar of the owner on each live run, and does nothing without
 * one.
 */
namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Changes the owner's costume.</summary>
public class QorSkillAvatarCostumeElement : QorSkillBaseElement2
{
    public string changeCostumeName = "";

    public override void RunElement()
    {
        if (IsLive)
            parentBattleController.Alive()?.GetAvatar()?.ChangeCostume(changeCostumeName);
    }
}
