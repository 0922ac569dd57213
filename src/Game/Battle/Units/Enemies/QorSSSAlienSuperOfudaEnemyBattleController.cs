namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Wrapped in papers that tear one by one; each one that tears throws the hit back.</summary>
public class QorSSSAlienSuperOfudaEnemyBattleController : QorSSSAlienEnemyBattleController
{
    public QorOnmyoujiSystem2 onmyoujiSystem = new();

    PaperRing ring = null!;

    protected override void CreationStep()
    {
        ring = PaperRing.Around(this, onmyoujiSystem);
        base.CreationStep();
    }

    public override void SetDisplay(bool sw, bool linkcollider)
    {
        base.SetDisplay(sw, linkcollider);
        ring.Show(sw);
    }

    public override void GoNormalSkill(int index, bool isMain) => ring.Attack(GetNormalSkillName(index), isMain);

    public override QorDamageData AddDamage(QorAddDamageData addDamageData)
    {
        ring.Before(addDamageData);
        return ring.After(base.AddDamage(addDamageData), addDamageData, false);
    }

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData)
    {
        ring.Before(addDamageData);
        return ring.After(base.AddPercentDamage(addDamageData), addDamageData, true);
    }

    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC) =>
        ring.DamageSkill() ?? base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);

    public override void ReflectDamage(QorBattleController2? assailantBC, float damage, bool forceExec)
    {
        // Only a paper that tears throws something back.
        if (forceExec && ring.ThrownBack(ref assailantBC, damage) is > 0 and var back)
            base.ReflectDamage(assailantBC, back, true);
    }
}
