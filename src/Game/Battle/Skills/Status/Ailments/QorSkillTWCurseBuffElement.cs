namespace Vantoria.Game.Battle.Skills.Status.Ailments;

/// <summary>A curse that grows with the curses already on the unit.</summary>
public class QorSkillTWCurseBuffElement : LastingDamageElement
{
    /// <summary>Share of the attacker's power, indexed by the curses on the unit.</summary>
    public float[] buffCountRate = [30, 60, 180, 300];

    protected override void Give(QorBattleController2 unit, QorBattleController2? attacker)
    {
        if (attacker == null || buffCountRate.Length == 0 || !unit.CheckAddBuff(BuffType.TWCurse))
            return;
        var curses = unit.GetBuff(BuffType.TWCurse)?.repeatCount ?? 0;
        Give(unit, attacker, BuffType.TWCurse, 1, attacker.GetAtkPower() * buffCountRate[Math.Min(curses, buffCountRate.Length - 1)], 1);
    }
}
