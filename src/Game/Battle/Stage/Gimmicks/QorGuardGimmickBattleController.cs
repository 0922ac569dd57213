namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Muff: Shields the enemies around it with each of its actions. A single touch of a unit that it is weak to destroys it.</summary>
public class QorGuardGimmickBattleController : QorEnemyBattleController2
{
    /// <summary>Skills on each guarded enemy: at the start, during the guard, and for a hit.</summary>
    public string guardHitSkillName = "", guardBuffIdleSkillName = "", guardBuffDamageSkillName = "";
    public float buffSphereRadius = 60;

    /// <summary>Strength of the guard, as a share of its attack.</summary>
    public float buffAtkPowerRate = 1;

    /// <summary>Kinds of enemies that it doesn't mind.</summary>
    public int[] ignoreEnemyIds = [];

    /// <summary>Its weaknesses: jobs, or features.</summary>
    public int[] weakJobIDArray = [];
    public UnitFeature weakFeatures;

    internal bool weakJobDead;

    internal override bool HasHint => base.HasHint && !IsAlone();

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        if (hit.TopAssailantBc.Alive() is { } assailant && IsWeakTarget(assailant))
        {
            weakJobDead = true;
            (damage, attributeDamage) = (Math.Max(damage, hpPower), 0);
        }
        return null;
    }

    public override SceneObject? goSkill(string? skillname, bool isMain, bool isWait)
    {
        if (!weakJobDead && IsBattle())
            execBuffSkill();
        return base.goSkill(skillname, isMain, isWait);
    }

    /// <summary>Each of its skills also shields the enemies around it.</summary>
    internal override void React(string? skill, bool isMain = true) => goSkill(skill, isMain, false);

    bool IsWeakTarget(QorBattleController2 targetBC) =>
        (targetBC.charaJob > 0 && Array.IndexOf(weakJobIDArray, targetBC.charaJob) >= 0) || (targetBC.unitFeature & weakFeatures) != 0;

    void execBuffSkill()
    {
        var place = Transform.Position;
        foreach (var id in QorBattleManager.Instance.Alive()?.SearchUnit(QorBattleManager.SearchUnitAreaMode.Sphere, place,
            new(buffSphereRadius), place,
            QorBattleManager.SearchUnitSortMode.None, false, true, false, false) ?? [])
        {
            if (UnitOf(id) is QorEnemyBattleController2 enemy && Array.IndexOf(ignoreEnemyIds, enemy.popEnemyID) < 0)
                addDidaziGuardBuff(enemy);
        }
    }

    void addDidaziGuardBuff(QorEnemyBattleController2 bc)
    {
        if (bc.GetBuff(BuffType.Guard) != null)
            return;
        bc.SetSkillBuff(BuffType.Guard, QorBuff2.RestTurnTypes.Default, 1, GetAtkPower() * buffAtkPowerRate, 1, guardBuffIdleSkillName, "", "",
            guardBuffDamageSkillName, "", "", GetID(), AttributeType.None, NewAttributeType.None);
        bc.GoDirectSkill(guardHitSkillName, false, false);
    }
}
