/*
 * Ties a ring of papers to an enemy's life cycle and to the blows it takes. Frame, display, asset
 * and resume calls reach the base class first and then onmyoujiSystem, while PaperRing, built on
 * that same system, takes part in mode changes, recovery, normal skills and damage.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Paper turns round it and answers.</summary>
public class QorSuperOfudaEnemyBattleController2 : QorEnemyBattleController2
{
    public QorOnmyoujiSystem2 onmyoujiSystem = new();

    PaperRing ring = null!;

    protected override void CreationStep()
    {
        // Has to exist before the base step runs, since overrides such as battleChangeMode use it
        // without a null check.
        ring = new(this, onmyoujiSystem);
        base.CreationStep();
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        onmyoujiSystem.Update(this);
    }

    protected override void LateStep()
    {
        base.LateStep();
        onmyoujiSystem.LateUpdate(this);
    }

    protected override void DisableStep()
    {
        base.DisableStep();
        onmyoujiSystem.OnDisable();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        onmyoujiSystem.getAssetBundleNames(abnames);
    }

    public override void SetDisplay(bool sw, bool linkcollider)
    {
        base.SetDisplay(sw, linkcollider);
        onmyoujiSystem.DispOfuda(sw && !isInvisible);
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        ring.OnMode();
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        base.GoNormalSkill(index, isMain);
        // Ends the run that an earlier skill began, so that skills in quick succession leave one
        // routine under this name.
        StopRoutine(nameof(ring.WrapAgain));
        StartRoutine(nameof(ring.WrapAgain), ring.WrapAgain());
    }

    public override QorDamageData AddDamage(QorAddDamageData addDamageData)
    {
        ring.Before(addDamageData);
        // After gets the result of the base class and decides what the caller sees; false marks a
        // plain blow, where AddPercentDamage passes true.
        return ring.After(base.AddDamage(addDamageData), addDamageData, false);
    }

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData)
    {
        ring.Before(addDamageData);
        return ring.After(base.AddPercentDamage(addDamageData), addDamageData, true);
    }

    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC) =>
        ring.DamageSkill() ?? base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);

    /// <summary>
    /// ThrownBack may swap the assailant through ref, and the base class then gets that one, with
    /// back in place of damage. Without forceExec nothing is reflected.
    /// </summary>
    public override void ReflectDamage(QorBattleController2? assailantBC, float damage, bool forceExec)
    {
        // Only a paper that tears throws something back.
        if (forceExec && ring.ThrownBack(ref assailantBC, damage) is > 0 and var back)
            base.ReflectDamage(assailantBC, back, true);
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        onmyoujiSystem.Resume(key);
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        ring.Recovery(key);
    }
}
