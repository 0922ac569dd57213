namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Keeps its unit's direction for a while.</summary>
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
