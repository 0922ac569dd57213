namespace Vantoria.Game.Battle.Units.Effects;

// Skills of an effect.
public partial class QorBuff2
{
    /// <summary>Null when there is nothing to play.</summary>
    public SceneObject? ExecBuffSkill(QorSkillManager2? sm, BuffSkillType skillType, bool main)
    {
        var name = skillType switch
        {
            BuffSkillType.IdleSkill => buffIdleSkillAssetName,
            BuffSkillType.InvalidSkill => buffInvalidSkillName,
            BuffSkillType.BreakSkill => buffBreakSkillName,
            BuffSkillType.DamageSkill => buffDamageSkillName,
            BuffSkillType.AttackSkill => buffAttackSkillName,
            BuffSkillType.TurnEndSkill => buffTurnEndSkillName,
            _ => null,
        };
        if (sm == null || string.IsNullOrEmpty(name))
            return null;
        return main ? sm.ExecMainAssetPoolSkill(name) : sm.ExecParallelAssetPoolSkill(name);
    }

    /// <summary>Shows the effect for as long as it lasts.</summary>
    public void GoIdleSkill(QorSkillManager2? sm)
    {
        if (buffIdleSkillID == 0 && repeatCount > 0)
            buffIdleSkillID = ExecBuffSkill(sm, BuffSkillType.IdleSkill, main: false).Alive()?.Id ?? 0;
    }

    /// <summary>The effects that show on a unit that is down.</summary>
    public void GoIdleDeadSkill(QorSkillManager2? sm)
    {
        if (Data.lossType == LossType.DeadTurn)
            GoIdleSkill(sm);
    }

    public void StopIdleSkill()
    {
        if (buffIdleSkillID != 0)
            QorSkillPoolManager.Instance.Alive()?.GetSkill(buffIdleSkillID).Alive()?.EndSkill();
        buffIdleSkillID = 0;
    }

    /// <summary>Ends the idle skill and forgets its name, so that it can't restart.</summary>
    public void ClearIdleSkill()
    {
        StopIdleSkill();
        buffIdleSkillAssetName = null;
    }

    void ReStartIdleSkill(QorSkillManager2? sm)
    {
        StopIdleSkill();
        GoIdleSkill(sm);
    }
}
