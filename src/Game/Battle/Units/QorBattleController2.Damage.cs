namespace Vantoria.Game.Battle.Units;

/// <summary>What a hit does to a unit.</summary>
public partial class QorBattleController2
{
    /// <summary>Invincible.</summary>
    internal bool mutekiFlag;

    public virtual QorDamageData AddDamage(QorAddDamageData addDamageData) => throw new NotImplementedException();

    public virtual void SetMuteki(bool sw) => mutekiFlag = sw;

    public bool IsMuteki() => mutekiFlag;

    public virtual float GetUltimateAttackPower(AttributeType attr, QorBattleController2? targetBc, AttributeType targetAttr) => 1;

    public virtual float AdjustWeakDamageRate(bool isWeakDamage, float weakDamageRate) => throw new NotImplementedException();

    public virtual float AdjustsPowerfulEnemyDamageReate(QorBattleController2? battleController, float Damage) => throw new NotImplementedException();

    public virtual float AdjustsPowerfulEnemyAttributeDamageReate(QorBattleController2? battleController, float AttributeDamage) =>
        throw new NotImplementedException();

    public bool CheckFeature(UnitFeature feature) => throw new NotImplementedException();

    public bool CheckAttackFeature(AttackFeature attackFeature, AttackFeature checkAttackFeature) => throw new NotImplementedException();

    public bool CheckBlockAttackFeature(AttackFeature attackFeature) => throw new NotImplementedException();

    public bool CheckBlock(int blockRitu) => throw new NotImplementedException();

    public bool CheckCritical(int criticalRitu, out float ciriticalPower) => throw new NotImplementedException();

    public AttributeType GetBadAttribute() => throw new NotImplementedException();

    public AttributeType GetGoodAttribute() => throw new NotImplementedException();

    public int getAtkAttributePoint(AttributeType atk, AttributeType def) => throw new NotImplementedException();

    public void SetBadNewAttribute(QorNewAttributeData? newAttributeData) => throw new NotImplementedException();

    public QorBuff2? GetInvalidInstantDeathBuff() => throw new NotImplementedException();

    public bool IsEnabletSuperOnmyouji(QorAddDamageData addDamageData) => throw new NotImplementedException();

    public bool IsInvalidForceWeaknessBuff(QorBattleController2? battleController) => throw new NotImplementedException();

    public float GetReduceDamageRate(QorAddDamageData addDamageData) => throw new NotImplementedException();

    public bool IsIgnoreReduceCritical() => throw new NotImplementedException();

    public bool IsReduceCritical() => throw new NotImplementedException();

    public void DamageSkillBuff(BuffType buffType) => throw new NotImplementedException();
}
