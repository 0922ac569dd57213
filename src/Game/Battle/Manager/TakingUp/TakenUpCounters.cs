/*
 * Refills the stage window from the battle's record when a battle is taken up again. Show runs it
 * all: it first adds the boxes taken in the waves, the summed slot and skill boxes and the ancient
 * boxes, then lets three sets of slot and roulette data restore their own part. Only after that
 * are the boxes placed and listed, and the counters of the given wave set. Boxes added by this
 * class pass through ShowBoxes, which filters them by type.
 */
namespace Vantoria.Game.Battle.Manager;

/// <summary>The counters of a battle that is taken up again: what was collected until then.</summary>
internal sealed class TakenUpCounters(QorBattleStageGUI window, QorBattleData2 record)
{
    /// <summary>Boxes for each result of the gambler's slot, and for each kind that dropping skills have given.</summary>
    static readonly DropItemType[]
        slotBoxes =
        [
            DropItemType.GoldBox, DropItemType.GoldBox, DropItemType.ExpWeapon, DropItemType.ExpPrincess, DropItemType.ExpAcce,
            DropItemType.ExpPrincessAcce,
        ],
        systemBoxes = [DropItemType.None, DropItemType.ExpWeapon, DropItemType.ExpPrincess, DropItemType.ExpAcce, DropItemType.ExpPrincessAcce];

    /// <summary>
    /// The index matters only for the counters at the end; drops are gathered over all waves of the
    /// record.
    /// </summary>
    public void Show(int wave)
    {
        foreach (var pop in (record.waveDatas ?? []).SelectMany(wave => wave.enemyPops))
            ShowDropsOf(pop);
        window.SetCoin(record.GetTotalCoinValue());
        ShowSums(record.summaryGamblerSlot, slotBoxes);
        ShowSums(record.summaryDropItemSystem, systemBoxes);
        ShowAncientBoxes();
        // ShowDropsOf leaves this type out, so it is counted here by its ids. Only positive ids
        // count: [5, 0, 7] asks for two boxes.
        if (record.PrincessDreamDropGet > 0)
            ShowBoxes(DropItemType.rare10DressDrop, (record.rare_ten_dress_drop_id ?? []).Count(id => id > 0));
        record.GamblerGirlsSlotData.RecoveryGUI(window);
        record.GekiChitoseRouletteData.RecoveryGUI(window);
        record.EvolvedGamblerSlotData.RecoveryGUI(window);
        window.CalculateBoxPosition();
        window.UpdateDropItemList();
        ShowCounters(wave);
    }

    void ShowDropsOf(EnemyPopInfo2 pop)
    {
        for (var i = 0; i < Math.Min(EnemyPopInfo2.DROP_INFO_MAX, pop.getinfo.Length); i++)
        {
            // Only a flag of exactly 1 means taken. Coins are skipped because SetCoin shows their
            // total.
            if (pop.getinfo[i] == 1 && pop.GetDropItemType(i, addcount: false, isStolen: false) is var type
                && type is not (DropItemType.Coin or DropItemType.rare10DressDrop))
                ShowBoxes(type, 1);
        }
        ShowBoxes(DropItemType.ThiefBox, pop.getThiefCount);
        ShowBoxes(DropItemType.RagBag, Taken(QorBattleData2.INDEX_RAG_BAG));
        ShowBoxes(DropItemType.PlatinumBox, Taken(QorBattleData2.INDEX_PLATINUM));

        // An index beyond the array yields 0 and so no box.
        int Taken(int index) => pop.getinfo.ElementAtOrDefault(index) == 1 ? 1 : 0;
    }

    void ShowBoxes(DropItemType type, int count)
    {
        // The range goes by the numeric order of the enum, so a type placed outside these two ends
        // never gets a box here.
        if (type is < DropItemType.ExpWeapon or > DropItemType.AncientBoxEgg02)
            return;
        for (var i = 0; i < count; i++)
            window.AddBox(type);
    }

    void ShowSums(int[] sums, DropItemType[] types)
    {
        // A sum belongs to the type at the same position: slot sums [2, 1, 3] ask for three gold
        // boxes and three ExpWeapon boxes. Surplus entries on either side are ignored.
        for (var i = 0; i < Math.Min(sums.Length, types.Length); i++)
            ShowBoxes(types[i], sums[i]);
    }

    void ShowAncientBoxes()
    {
        if (record.ancient_box_drops_abd is not { } drops || record.ancient_box_drops_abd_get is not { } taken)
            return;
        for (var i = 0; i < Math.Min(drops.Length, taken.Length); i++)
        {
            // The taken value serves only as a flag; the number of boxes is the third element, and
            // an entry without exactly three is skipped.
            if (taken[i] > 0 && drops[i] is [_, _, var count])
                ShowBoxes(record.GetAncientBoxIconDropItemType(drops[i]), count);
        }
    }

    void ShowCounters(int index)
    {
        if (record.GetWaveData(index) is not { } wave)
            return;
        var isEx = record.CheckExWave(index);
        window.SetKickCount(record.GetTotalShotCount(true));
        // Tiara mode shows the wave's tiaras, an EX wave its own crowns, and any other wave the
        // crowns of the whole battle.
        window.SetCrownCount(QorBattleManager.CheckTiaraMode(index) ? wave.totalTiaraCount : isEx ? wave.totalCrownCount : record.GetTotalCrownCount());
        if (Run.IsDamageTrialStage())
            window.SetDamageCount(wave.totalDamage);
        // The gauge of the anniversary has its boxes from the record already.
        if (!Run.IsAnniv17Gauge)
            window.SetHp(wave.nowHp);
    }
}
