using System.Collections;

namespace Vantoria.Game.Battle.Units.Enemies;

// An enemy's drops: some while it loses hit points, the rest when it falls. Its list in the plan has the content of each.
public partial class QorEnemyBattleController2
{
    /// <summary>Shares of hit points in the plan are of 10000.</summary>
    const float WholeShare = 10000;

    /// <summary>Seconds after its death; at once when not above 0.</summary>
    public int dropDelayTime = -1;

    /// <summary>Released in this life.</summary>
    [Lasts]
    internal int nowDropCount;

    int hpDropCount, deadDropCount;

    int dropCoinValue;

    /// <summary>Share of hit points below which the next drop falls.</summary>
    [Passing]
    float nextHpPercent;

    /// <summary>Drops released before the battle was continued.</summary>
    [field: NotStored]
    int OffsetDropCount { get; set; }

    public int GetNowDropCount() => nowDropCount + OffsetDropCount;

    public void SetDrops(int hpcnt, int deadcnt, int coinvalue)
    {
        (hpDropCount, deadDropCount, dropCoinValue) = (hpcnt, deadcnt, coinvalue);
        (nowDropCount, nextHpPercent) = (0, 0);
    }

    public override void checkItemDrop(QorBattleController2? assailant, Vector3 hitpos, bool dead, bool isPopUp)
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;
        var stolen = battle.IsThief(assailant);
        // Most hits release nothing.
        List<QorDropItem>? drops = null;
        calcNextHpPercent();
        for (var left = GetHpPercentIncludedRevivalEnemy(); left < nextHpPercent && GetNowDropCount() < hpDropCount; calcNextHpPercent())
        {
            Add(GetNowDropCount(), dead: false);
            nowDropCount++;
        }
        if (!dead)
        {
            if (drops != null)
                battle.NotifyDropItem(popID, dropCoinValue, drops, assailant, isPopUp);
            return;
        }

        for (var i = 0; i < deadDropCount; i++)
            Add(hpDropCount + i, dead: true);
        var thefts = GetBuff(BuffType.Steal)?.repeatCount ?? 0;
        for (var i = 0; i < thefts && i < QorBattleData2.INDEX_THIEF_BOX.Length; i++)
            Add(QorBattleData2.INDEX_THIEF_BOX[i], dead: true);
        Add(QorBattleData2.INDEX_RAG_BAG, dead: true);
        Add(QorBattleData2.INDEX_PLATINUM, dead: true);
        var record = State?.BattleData;
        if (record?.GetAncientBoxDrop(popEnemyID, hitpos) is ({ } box, var count))
            drops!.AddRange(Enumerable.Repeat(box, count));

        if (State?.IsAnniv17Gauge == true)
            battle.battleStageGUI.Alive()?.AddGaugeAnniv17(drops!);
        dropItem(drops!, dropDelayTime, assailant, isPopUp);
        if (record?.defeated_enemy_ids is { } defeated && Array.IndexOf(defeated, 0) is >= 0 and var place)
            defeated[place] = popEnemyID;

        void Add(int index, bool dead) => (drops ??= []).Add(new(dead, index, hitpos, stolen));
    }

    void calcNextHpPercent()
    {
        var next = GetNowDropCount();
        if (hpDropCount < 1)
            nextHpPercent = 0;
        else if (PopInfo is { DropHpPercentages: { Count: > 0 } shares } pop)
            nextHpPercent = next < pop.hpDropCount && next < shares.Count ? shares[next] / WholeShare : 0;
        else
            nextHpPercent = 1 - (float)nowDropCount / hpDropCount;
    }

    void dropItem(List<QorDropItem> drops, float delay, QorBattleController2? assailant, bool isPopUp)
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;
        if (delay <= 0)
            battle.NotifyDropItem(popID, dropCoinValue, drops, assailant, isPopUp);
        else
            // Runs on the battle manager, because the dead enemy's own routines may end before.
            battle.StartRoutine(DropLater(battle, popID, dropCoinValue));

        IEnumerator DropLater(QorBattleManager battle, int pop, int coins)
        {
            yield return Wait.Seconds(delay);
            battle.NotifyDropItem(pop, coins, drops, assailant, isPopUp);
        }
    }

    /// <summary>Record of this enemy in the plan of the battle.</summary>
    EnemyPopInfo2? PopInfo => QorBattleManager.Instance.Alive() is { } battle ? State?.BattleData?.GetEnemyPopInfo(battle.nowWaveIndex, popID) : null;
}
