/*
 * Cuts short the first hit that would bring the hit points to lastHp or below, and from then on
 * refuses hits unless they heal or come from a thrown unit. WeighHit makes this switch by setting
 * isFinishBlow, which also decides the effect on show. ShowState turns the flag into a skill name,
 * and Show swaps the running effect for it.
 */
namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Last Stitch: Keeps its last hit points until a thrown unit hits it.</summary>
public class QorNeedFinishBlowEnemyBattleController : QorEnemyBattleController2
{
    /// <summary>Hit points that no other hit takes.</summary>
    public float lastHp = 1;

    /// <summary>Skill for a hit without damage.</summary>
    public string MutekiDamageSkillName = "";

    /// <summary>Seen all the time: before, and from when it hangs.</summary>
    public string NomalEffectSkillName = "", CrisisEffectSkillName = "";

    internal bool isFinishBlow;

    string shownName = "";
    SceneObject? shown;

    public override bool DefiesSkillsOf(QorBattleController2? unit) => isFinishBlow;

    public override void GoDeadSkill()
    {
        Show("");
        base.GoDeadSkill();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode == CharaMode.Standby)
            ShowState();
    }

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        // Worked out from the hit points instead of being stored: with lastHp 1, 1 left gives
        // true, 2 gives false.
        isFinishBlow = hpPower <= lastHp;
        if (IsRunning())
            ShowState();
        else
            Show("");
    }

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        // Healing passes.
        if (damage < 0 || (isFinishBlow ? IsThrown(hit.TopAssailantBc) : hpPower - damage > lastHp))
            return null;
        if (!isFinishBlow)
        {
            isFinishBlow = true;
            ShowState();
            // With 50 hit points and lastHp 1, a hit of 80 becomes 49 and leaves 1. A thrown
            // unit's hit is cut too, as IsThrown is asked only once the flag is set.
            damage = hpPower - lastHp;
            // With less than 1 to take, as when hpPower already equals lastHp, the hit is refused,
            // yet the flag stays set.
            if (damage >= 1)
            {
                hpLeft = (int)lastHp;
                return null;
            }
        }
        return Refuse(MutekiDamageSkillName, hit, NotifyBlockType.MutekiUnit);
    }

    void ShowState() => Show(isFinishBlow ? CrisisEffectSkillName : NomalEffectSkillName);

    void Show(string name)
    {
        // Every change to Standby comes through here; without this check the same effect would end
        // and start anew each time.
        if (name == shownName)
            return;
        shown.Alive()?.Get<QorSkill2>()?.EndSkill();
        (shownName, shown) = (name, name == "" ? null : GoDirectSkill(name, false, false));
    }
}
