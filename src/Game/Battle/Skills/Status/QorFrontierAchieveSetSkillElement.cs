/*
 * Adds or removes one achievement of the battle and sets its flag to match, true for Add and false
 * for Remove. SetupElement rearms the element, and RunElement then acts once until the next setup.
 */
namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Adds a feat of the planet's stages to the battle, or takes it back.</summary>
public class QorFrontierAchieveSetSkillElement : QorSkillBaseElement2
{
    public AchieveSetMode setMode;
    public int achiveFlagIndex;
    public int achiveId = -1;

    bool isRunFinished;

    public enum AchieveSetMode
    {
        Add = 0,
        Remove = 1,
    }

    public override void SetupElement()
    {
        base.SetupElement();
        isRunFinished = false;
    }

    public override void RunElement()
    {
        if (!IsLive || isRunFinished || QorBattleManager.Instance.Alive() is not { } battle)
            return;
        // Set only once a battle is found, so a run without one leaves the element ready to try
        // again.
        isRunFinished = true;
        if (setMode == AchieveSetMode.Add)
            battle.AddFrontierAchieve(achiveId);
        else
            battle.RemoveFrontierAchive(achiveId);
        battle.SetFrontierAchieveFlag(achiveFlagIndex, setMode == AchieveSetMode.Add);
    }
}
