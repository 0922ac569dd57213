namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Sticky Humbug: Stands up again, and shields itself meanwhile.</summary>
public class QorSSSAlienRevivaEnemyBattleController : QorSSSAlienEnemyBattleController
{
    /// <summary>Seconds when a hero felled it, or when it was about to attack.</summary>
    public float HeroAttackRevivalMutekiTime = 0.3f;

    [Passing]
    int lives;

    protected override bool IsHintOfAttributes => false;

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        lives = m_ReviveController.CurrentRevivalCount;
        return base.WeighHit(ref damage, ref attributeDamage, ref hpLeft, hit);
    }

    protected override QorDamageData AnswerHit(QorDamageData result, in QorAddDamageData hit)
    {
        if (m_ReviveController.CurrentRevivalCount >= lives)
            return base.AnswerHit(result, hit);
        var isBrief = (fromHeroAttack || nowMode != CharaMode.Standby) && HeroAttackRevivalMutekiTime > 0;
        StartMuteki(isBrief ? HeroAttackRevivalMutekiTime : MutekiTime, isBrief);
        return result;
    }
}
