/*
 * Rebuilds the boxes, coins and counters of the stage window from BattleRecord, which must have
 * been read from the snapshot before. resumeRecoveryGUI takes icons off the roulette, then sends
 * the boxes of enemies, slots, ancient boxes and dresses through ShowBoxes, which adds them to the
 * window one by one. Only after that does the window place its boxes, and the counters of the
 * current wave come last.
 */
namespace Vantoria.Game.Battle.Manager;

// Restores the counters of collected items on the screen after an interruption.
public partial class QorBattleManager
{
    /// <summary>Boxes for each result of the gambler's slot, and for each kind that dropping skills have given.</summary>
    static readonly DropItemType[]
        slotBoxes =
        [
            DropItemType.GoldBox, DropItemType.GoldBox, DropItemType.ExpWeapon, DropItemType.ExpPrincess, DropItemType.ExpAcce,
            DropItemType.ExpPrincessAcce,
        ],
        systemBoxes = [DropItemType.None, DropItemType.ExpWeapon, DropItemType.ExpPrincess, DropItemType.ExpAcce, DropItemType.ExpPrincessAcce];

    internal void resumeRecoveryGUI()
    {
        foreach (var unit in playerUnits)
        {
            // This needs no stage window, so it comes before the check that may end the method.
            if (unit.Alive() != null && unit.nowMode != CharaMode.RouletteWait)
                battleRouletteGUI.Alive()?.DelIcon(unit.GetID());
        }
        if (battleStageGUI.Alive() is not { } window)
            return;
        var battle = BattleRecord;
        foreach (var pop in (battle.waveDatas ?? []).SelectMany(wave => wave.enemyPops))
            ShowDropsOf(pop);
        window.SetCoin(battle.GetTotalCoinValue());
        ShowSums(battle.summaryGamblerSlot, slotBoxes);
        ShowSums(battle.summaryDropItemSystem, systemBoxes);
        ShowAncientBoxes(battle);
        // Ids above 0 count as one box each: 0, 7 and 3 give two boxes.
        if (battle.PrincessDreamDropGet > 0)
            ShowBoxes(DropItemType.rare10DressDrop, (battle.rare_ten_dress_drop_id ?? []).Count(id => id > 0));
        battle.GamblerGirlsSlotData.RecoveryGUI(window);
        battle.GekiChitoseRouletteData.RecoveryGUI(window);
        battle.EvolvedGamblerSlotData.RecoveryGUI(window);
        // The positions are calculated once all boxes have been added, those of the three slot and
        // roulette records included.
        window.CalculateBoxPosition();
        window.UpdateDropItemList();
        ShowCounters(window, battle);
    }

    void ShowDropsOf(EnemyPopInfo2 pop)
    {
        for (var i = 0; i < Math.Min(EnemyPopInfo2.DROP_INFO_MAX, pop.getinfo.Length); i++)
        {
            // Only entries equal to 1 give a box. Coins are shown as one total by SetCoin, and
            // dresses are counted from their ids in resumeRecoveryGUI, so a box here would show
            // them twice.
            if (pop.getinfo[i] == 1 && pop.GetDropItemType(i, addcount: false, isStolen: false) is var type
                && type is not (DropItemType.Coin or DropItemType.rare10DressDrop))
                ShowBoxes(type, 1);
        }
        ShowBoxes(DropItemType.ThiefBox, pop.getThiefCount);
        ShowBoxes(DropItemType.RagBag, Taken(QorBattleData2.INDEX_RAG_BAG));
        ShowBoxes(DropItemType.PlatinumBox, Taken(QorBattleData2.INDEX_PLATINUM));

        // An index beyond the end of the array reads as 0 and gives no box.
        int Taken(int index) => pop.getinfo.ElementAtOrDefault(index) == 1 ? 1 : 0;
    }

    void ShowBoxes(DropItemType type, int count)
    {
        // The limits follow the order of the enum: a type that stands outside them is silently
        // left out, whatever its count.
        if (type is < DropItemType.ExpWeapon or > DropItemType.AncientBoxEgg02)
            return;
        for (var i = 0; i < count; i++)
            battleStageGUI!.AddBox(type);
    }

    void ShowSums(int[] sums, DropItemType[] types)
    {
        // Sums and types belong together by index. With slotBoxes, the sums 1, 2 and 3 give three
        // gold boxes and three of ExpWeapon, as the first two places share a type.
        for (var i = 0; i < Math.Min(sums.Length, types.Length); i++)
            ShowBoxes(types[i], sums[i]);
    }

    void ShowAncientBoxes(QorBattleData2 battle)
    {
        if (battle.ancient_box_drops_abd is not { } drops || battle.ancient_box_drops_abd_get is not { } taken)
            return;
        for (var i = 0; i < Math.Min(drops.Length, taken.Length); i++)
        {
            // Only entries of exactly three numbers are shown, and the third is the number of
            // boxes.
            if (taken[i] > 0 && drops[i] is [_, _, var count])
                ShowBoxes(battle.GetAncientBoxIconDropItemType(drops[i]), count);
        }
    }

    void ShowCounters(QorBattleStageGUI window, QorBattleData2 battle)
    {
        if (battle.GetWaveData(nowWaveIndex) is not { } wave)
            return;
        var isEx = IsExWaveBattle();
        window.SetKickCount(battle.GetTotalShotCount(true));
        // Tiara mode goes before the extra wave. Both count the current wave alone, while other
        // waves show the crowns of the whole battle.
        window.SetCrownCount(CheckTiaraMode(nowWaveIndex) ? wave.totalTiaraCount : isEx ? wave.totalCrownCount : battle.GetTotalCrownCount());
        if (Run.IsDamageTrialStage())
            window.SetDamageCount(wave.totalDamage);
        // The gauge of the anniversary has its boxes from the record already.
        if (!Run.IsAnniv17Gauge)
            window.SetHp(wave.nowHp);
    }
}
