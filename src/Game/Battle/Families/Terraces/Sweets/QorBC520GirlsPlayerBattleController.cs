namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Wisteria: Paper screens hang around her. One that tears throws the blow back.</summary>
public class QorBC520GirlsPlayerBattleController : QorGirlsPlayerBattleController
{
    public QorOnmyoujiSystem2 onmyoujiSystem = new();

    PaperRing screens = null!;

    /// <summary>The screens know by themselves how strongly they throw.</summary>
    public override float GetDamageReflectRate(QorBattleController2? assailantBC) => 1;

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        onmyoujiSystem.battleChangeMode(this, skillLevel);
        onmyoujiSystem.RestartOfudaHp(this, skillLevel);
    }

    public override void RestartSkillPreView()
    {
        onmyoujiSystem.RestartSkillPreView(this, skillLevel);
        onmyoujiSystem.RestartOfudaHp(this, skillLevel);
    }

    public override void GoTapSkill(int index)
    {
        Hang();
        base.GoTapSkill(index);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        Hang();
        base.GoNormalSkill(index, isMain);
    }

    public override QorDamageData AddDamage(QorAddDamageData addDamageData)
    {
        var isSweet = IsEnabledSweetsShield();
        screens.Before(addDamageData);
        var result = base.AddDamage(addDamageData);
        return isSweet ? result : screens.After(result, addDamageData, false);
    }

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData)
    {
        var isSweet = IsEnabledSweetsShield();
        screens.Before(addDamageData);
        var result = base.AddPercentDamage(addDamageData);
        return isSweet ? result : screens.After(result, addDamageData, true);
    }

    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC) =>
        screens.DamageSkill() ?? base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);

    public override void ReflectDamage(QorBattleController2? assailantBC, float damage, bool forceExec)
    {
        // Only a screen that tears throws something back.
        if (forceExec && screens.ThrownBack(ref assailantBC, damage) is > 0 and var back)
            base.ReflectDamage(assailantBC, back, true);
    }

    protected override void CreationStep()
    {
        screens = PaperRing.Around(this, onmyoujiSystem);
        base.CreationStep();
    }

    void Hang()
    {
        if (IsRunning())
            onmyoujiSystem.RestoreOfuda(this, onmyoujiSystem.attackRestoreCount, skillLevel);
    }
}
