namespace Vantoria.Game.Battle.Skills.Damage.Rates;

/// <summary>Rules shared by damage elements for the first attributes and for light and dark.</summary>
static class DamageRules
{
    /// <summary>A blow that is not critical goes through defence all the same.</summary>
    public static QorCriticalData GoThroughDefence(QorCriticalData critical) =>
        critical.IsCriticalAttack() ? critical : new() { rate = (int)PenetrationPower.Val };

    /// <summary>Damage rate against targets that have one life only, also when it is the last of several.</summary>
    public static float CounterToRevival(QorBattleController2? unit, float rate, bool sparesGimmicks) =>
        unit.Alive()?.GetReviveController() is { CurrentRevivalCount: > 0 } || (sparesGimmicks && unit.Alive()?.myUnitType == UnitType.Gimmick) ? 1 : rate;

    /// <summary>Number of lives that a hit takes at once; a companion's bonus adds to it.</summary>
    public static int CountRevivals(QorBattleController2? assailant, int least, int most) =>
        assailant == null || assailant.GetPlayerType() != 0
            ? least
            : Math.Min((QorBattleManager.Instance.Alive()?.GetNpcPlusNum(assailant.charaJob) ?? 0) + least, most);

    /// <summary>True during the given shot of the wave. Neighbours who help only wave when they come: that is no throw.</summary>
    public static bool IsThrowOfWave(int number) =>
        QorBattleManager.Instance.Alive() is { } battle && Run.BattleData?.GetWaveData(battle.nowWaveIndex)?.totalShotCount == number;

    public static bool IsAttributeBreak(QorBattleController2? unit) => unit.Alive()?.GetBuff(BuffType.AttributeBreak) != null;
}
