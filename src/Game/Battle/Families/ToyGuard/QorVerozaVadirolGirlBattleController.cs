/*
 * Owes the unit a skill of its own with each attack and plays it shortly after the blow.
 * GoHitSkill and BesideSkill both go through StartAttack, which notes the debt in
 * Attack.OwedSkill; BrushUp waits, clears it and plays it only if the unit still runs and has hit
 * points.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.ToyGuard;

/// <summary>Nap: After each attack he does something for himself.</summary>
public partial class QorVerozaVadirolGirlBattleController : QorVerozaBattleController
{
    /// <summary>Seconds from his blow.</summary>
    const float Breath = .2f;

    /// <summary>By skill level.</summary>
    public string[] regenerateSkillNames = [];

    public override void GoHitSkill()
    {
        base.GoHitSkill();
        Attack.Play(StartAttack());
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode == CharaMode.Dead)
            Battle?.EscaleColisionCharacter(this);
    }

    protected override IEnumerator BesideSkill(int index) => StartAttack();

    IEnumerator StartAttack()
    {
        // StartAttack is no iterator, so the debt stands before BrushUp takes its first step.
        // Level 3 asks for index 2.
        Attack.OwedSkill = ByLevel(regenerateSkillNames, skillLevel - 1);
        return BrushUp();
    }

    IEnumerator BrushUp()
    {
        yield return Attack.WaitBlow();
        // Nobody waits for his brush.
        Attack.IsAwaited = false;
        yield return Attack.WaitTime(Breath);
        var brushes = Attack.OwedSkill;
        Attack.OwedSkill = null;
        if (IsRunning() && hpPower > 0)
            goSkill(brushes, true, false);
    }
}
