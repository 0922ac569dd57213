/*
 * Keeps a frame-by-frame copy of the ATField buff's repeat count, which feeds both the ring and
 * the field check. A tap or normal skill first starts in the base class, then Hide plays a routine
 * that sets the Muteki flag and waits for the skill's end time. While that flag is set, damage
 * notices don't reach the base.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>Eiderdown: Pillows float round her, one for each blow that they can still take. While she strikes she can't be a target.</summary>
public partial class QorEmiliaPlayerBattleController : QorReZeroPlayerBattleContoroller, IRinged
{
    /// <summary>The pillows, by their number.</summary>
    public QorBitSystem bitSys = new();

    internal int ATFieldBuffNum;

    int IRinged.ThingsInRing => ATFieldBuffNum;

    public override void GoTapSkill(int index)
    {
        base.GoTapSkill(index);
        Hide();
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        base.GoNormalSkill(index, isMain);
        Hide();
    }

    public override bool IsEnabledATField() => ATFieldBuffNum > 0 || base.IsEnabledATField();

    public override void notifyDamage(float alldamage, float turedamage, bool dead, bool weak)
    {
        if (!IsMuteki())
            base.notifyDamage(alldamage, turedamage, dead, weak);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        // KeepMutekiWhileSkill only sets the flag; without this handler nothing here would clear
        // it.
        Attack.Ended += () => SetMuteki(false);
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        ATFieldBuffNum = GetBuff(BuffType.ATField)?.repeatCount ?? 0;
    }

    void Hide()
    {
        // Has to run after the base call, since it reads the skill that is running by then.
        if (Battle is { battleMode: not QorBattleManager.BattleMode.Preview } && GetSkillManager()?.GetRunningSkill() is { } skill)
            Attack.Play(KeepMutekiWhileSkill(skill.endTime), isAwaited: false);
    }

    IEnumerator KeepMutekiWhileSkill(float time)
    {
        SetMuteki(true);
        Attack.LeavePlane(takeGravity: true, takeCollider: true);
        yield return Attack.WaitTime(time);
    }
}
