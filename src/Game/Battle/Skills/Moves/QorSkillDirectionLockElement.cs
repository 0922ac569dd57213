namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Its unit looks where it does now for a while.</summary>
public class QorSkillDirectionLockElement : QorSkillBaseElement2
{
    const float Shortest = 0.001f;

    /// <summary>Seconds.</summary>
    public float lockTime;

    public override void RunElement()
    {
        if (!recoveryFlag && lockTime > Shortest)
            parentBattleController.Alive()?.SetDirLock(lockTime);
    }
}
