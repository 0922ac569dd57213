namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Stairling and Haggler: Its health has steps, and no blow goes down two of them.</summary>
public class QorStepGutsEnemyBattleController : BrieflyShieldedEnemy
{
    /// <summary>Number of digits from which a float is too coarse to stop exactly at a step.</summary>
    const int ExactDigits = 7;

    /// <summary>Percent of the most hit points, the highest step first.</summary>
    public float[] GutsHpRate = [];

    [Passing]
    bool isStopped;

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        isStopped = false;
        if (base.WeighHit(ref damage, ref attributeDamage, ref hpLeft, hit) is { } answer)
            return answer;
        var most = GetMaxHp();
        var rate = Array.Find(GutsHpRate, rate => rate is >= 1 and < 100 && most * rate / 100 < hpPower);
        var step = (int)(most * rate / 100);
        if (rate == 0 || damage < hpPower - step)
            return null;

        isStopped = true;
        var digits = (int)MathF.Log10(Math.Max(most, 1)) + 1;
        damage = (int)hpPower - step + (digits > ExactDigits ? MathF.Pow(10, digits - ExactDigits) : 0);
        if (damage < 1)
            return Refuse(MutekiDamageSkillName, hit);
        var left = Math.Max((int)hpPower - damage, 1);
        if (left < int.MaxValue)
            hpLeft = (int)left;
        return null;
    }

    protected override QorDamageData AnswerHit(QorDamageData result, in QorAddDamageData hit)
    {
        if (isStopped && IsRunning() && result.DamageValue > 0 && nowMode is CharaMode.Standby or CharaMode.SecondSkill)
            StartMuteki(MutekiTime);
        return result;
    }
}
