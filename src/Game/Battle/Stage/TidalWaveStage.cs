using System.Collections;

namespace Vantoria.Game.Battle.Stage;

/// <summary>A stage with a tide: all who live by it get their turn when the water has moved.</summary>
public class TidalWaveStage : QorNumaWaveStage
{
    /// <summary>Of the present wave; null on dry land.</summary>
    public static TideClock? Tide => (QorBattleManager.Instance.Alive()?.nowWaveScr as TidalWaveStage).Alive()?.Water as TideClock;

    public override IEnumerator StartGimmickTurn(int battleTurn, int nowWaveIndex)
    {
        yield return base.StartGimmickTurn(battleTurn, nowWaveIndex);
        if (Tide.Alive() is not { } tide || QorBattleManager.Instance.Alive() is not { } battle)
            yield break;
        foreach (var unit in battle.gimmickUnits.Concat(battle.enemyUnits).ToArray())
        {
            if (unit.Alive() is ITidal one && !unit.IsDead())
                yield return StartRoutine(one.MeetTide(tide));
        }
    }

    protected override bool IsChangeAwaited(QorNumaWaterLevel water) => numaDamageSkillAssetName != "" || water is TideClock tide
        && QorBattleManager.Instance.Alive() is { } battle
        && battle.gimmickUnits.Concat(battle.enemyUnits).Any(unit => unit.Alive() is ITidal one && !unit.IsDead() && one.Awaits(tide));
}
