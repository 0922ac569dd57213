/*
 * Turns the stopped wheel into coins and boxes, and saves the drawn jackpot flags. Each payment
 * uses up one flag of turnJackPotList; a set flag overrides the player's shot as long as the
 * jackpot limit allows it. Rewards are booked in the roulette record of the battle data, which
 * also tells how many boxes the limits still leave. Resume writes flags and position under the
 * given key, and Recovery reads them back.
 */
namespace Vantoria.Game.Battle.Families.Terraces;

// Rewards of the wheel, and what of them a snapshot of the battle keeps.
public partial class QorGekiChitoseBattleController
{
    /// <summary>Called by her skill when it pays.</summary>
    public void OnSkillTimeNotifyReceiver()
    {
        if (Body is not { } body || Battle is not { } battle)
            return;
        var record = IsPreview ? null : QorDynamicStatusManager.Instance.Alive()?.BattleData?.GekiChitoseRouletteData;
        // Returns before the flag is used up, so a payment over the limit doesn't move the
        // position.
        if (record != null && body.skillLimit > 0 && nowRouletteRunCount >= body.skillLimit)
            return;

        // Read before the index moves on, because IsJackPotNext looks at the flag under the
        // current index. After flag 15 comes flag 0 again.
        var isJackPot = IsJackPotNext;
        currentJackPotFlagIndex = (currentJackPotFlagIndex + 1) % Flags;
        var result = isJackPot ? GamblerSlotType.GEKI_C_JACK_POT : fixedShotRouletteResult switch
        {
            ShotRouletteResult.Excellent => GamblerSlotType.GEKI_C_FANTASTIC,
            ShotRouletteResult.Good => GamblerSlotType.GEKI_C_LUCKY,
            _ => GamblerSlotType.GEKI_C_MISS,
        };
        record?.AddResultCount(result);
        // In a preview there is no record, so no coins fall, though a jackpot still shows its
        // boxes.
        if (record != null)
            PayCoins(battle, record, body.GetCoinValue(result), body.GetDropCoinNum(result));
        if (!isJackPot)
            return;

        // MayHitJackPot compares this count with the limit, so flags still set for this turn stop
        // counting once it is reached.
        nowJackPotCount++;
        var isExWave = battle.IsExWaveBattle();
        // Both amounts are fixed before anything is booked, since Left needs the boxes won before
        // this jackpot.
        var platinums = Left(body.GetPlutinumBoxDropCount(currentSkillIndex), body.platinumBoxDropMax, record?.GetPlatinumBoxCount());
        var golds = Left(body.GetGoldBoxDropCount(currentSkillIndex), body.goldBoxDropMax, record?.GetGoldBoxCount());
        battle.NotifyGambleSlotItem((int)GamblerSlotType.G_PLATINUM_BOX, platinums, Transform.Position);
        battle.NotifyGambleSlotItem((int)GamblerSlotType.ROYAL_BOX, golds, Transform.Position);
        record?.AddPlatinumBoxCount(result, platinums, isExWave);
        record?.AddGoldBoxCount(result, golds, isExWave);
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        if (QorBattleResume.Instance.Alive() is not { } stored)
            return;
        stored.SetInt(key + "_jp_cnt", Flags);
        for (var i = 0; i < Flags; i++)
            stored.SetBool($"{key}_jp_{i}", turnJackPotList[i]);
        stored.SetInt(key + "_jpcurrent", currentJackPotFlagIndex);
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        if (QorBattleResume.Instance.Alive() is not { } stored)
            return;
        var count = stored.GetInt(key + "_jp_cnt");
        // Flags past the stored count become false, and a stored position outside 0 to 15 becomes
        // 0, so the list is never read out of range.
        for (var i = 0; i < Flags; i++)
            turnJackPotList[i] = i < count && stored.GetBool($"{key}_jp_{i}");
        currentJackPotFlagIndex = stored.GetInt(key + "_jpcurrent") is >= 0 and < Flags and var next ? next : 0;
    }

    /// <summary>
    /// With 97 of 99 won, a count of 5 gives 2; with no record the whole count is given.
    /// </summary>
    static int Left(int count, int most, int? won) => won is { } soFar ? Math.Clamp(most - soFar, 0, count) : count;

    /// <summary>Coins fall in equal pieces and a remainder. A battle can't give more coins than its counter shows.</summary>
    void PayCoins(QorBattleManager battle, QorGekiChitoseRouletteData record, long coins, int pieces)
    {
        if (coins <= 0 || coins + (battle.battleStageGUI.Alive()?.coinGUI.Alive()?.GetNowNumber() ?? 0) > int.MaxValue)
            return;
        var place = Transform.Position + new Vector3(GetAvatar()?.modelOffsetX ?? 0, 0, 0);
        // 1005 coins in 100 pieces fall as 100 times 10 and one 5; 30 coins in 50 pieces fall as a
        // single 30. GetDropCoinNum gives at least 1, so pieces is never 0 here.
        var (each, rest) = ((int)(coins / pieces), (int)(coins % pieces));
        if (each > 0)
            battle.NotifyAddCoin(pieces, each, place);
        if (rest > 0)
            battle.NotifyAddCoin(1, rest, place);
        record.AddCoinValue(coins);
    }
}
