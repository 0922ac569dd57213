namespace Vantoria.Game.Net;

// The report of a won battle.
public partial class QorNetWorkAPI
{
    /// <param name="gets">Drops taken from each enemy. Without them the server books all that the beaten waves held.</param>
    /// <param name="boxes">Contents of the battle's boxes, by the member that reports them. Empty ones are not reported.</param>
    internal void BattleResult(BattleTickets tickets, int retries, int shots, int clearedWaves, int[]? gets, int[]? directs,
        (string Member, string? Contents)[] boxes, NetWorkCallBack callback) => Ask("battleresult", ConnectType.BattleResult, callback, () =>
        {
            var (type, battle) = (Run.SelectBattleType, Run.BattleData);
            var members = new JsonTable
            {
                ["token"] = battle.token,
                ["total_damage"] = Scrambled(battle.GetTotalDamage()),
                ["small_coin"] = Scrambled(battle.GetTotalStageCoin(StageCoin.TypeA)),
                ["big_coin"] = Scrambled(battle.GetTotalStageCoin(StageCoin.TypeB)),
                ["missions"] = CommaList(battle.completeMissions!.Select(mission => mission > 0 ? 1 : 0)),
                ["retry"] = Scrambled(retries),
                ["zubo"] = Scrambled(shots),
                ["ex"] = battle.CheckSelectExWave() ? 1 : 0,
                ["gets"] = Scrambled(CommaList(gets ?? [0])),
                ["dis"] = Scrambled(CommaList(directs ?? [0])),
                ["con"] = Scrambled(tickets.RedToContinue),
                ["t_con"] = Scrambled(tickets.ContinueTicketsToContinue),
                ["tiara"] = Scrambled(battle.GetTotalStageTiara()),
                ["clear_wave"] = clearedWaves,
                ["useticket"] = Scrambled(tickets.WavePayment),
                ["t_bet"] = Scrambled(tickets.Bet),
                ["ep"] = BracketList(battle.poolEXP),
                ["rt"] = (int)QorSceneManager.Instance.ScreenAcpect,
                ["battle_type"] = (int)type,
                ["untn"] = Scrambled(tickets.AimingGuide),
                ["ppstc"] = battle.PlayerPrincessSkillCount,
                ["hpstc"] = battle.FriendPrincessSkillCount,
                ["ppdi"] = User.GetPrincessItemId(),
                ["hpdi"] = battle.GetFriendPrincessItemId(),
                ["pl"] = User.GetLevel(),
                ["hl"] = battle.GetFriendLevel(),
                ["prtdc"] = Scrambled(battle.PlayerPrincessDreamCount),
                ["hrtdc"] = Scrambled(battle.FriendPrincessDreamCount),
                ["marks"] = Scrambled(CommaList([battle.HeaviestBlow, battle.LongestChain, battle.GetTotalShotCount(includeEx: true),
                    (int)MathF.Ceiling(Run.SelectStageClearTime)])),
            };
            if (battle.CreateThiefGets() is { } thiefGets)
                members["ths"] = Scrambled(BracketList(thiefGets.Select(BracketList)));
            if (battle.IndexGamblerSlot >= 1)
            {
                members["ssum"] = Scrambled(CommaList(battle.summaryGamblerSlot));
                members["noga"] = Scrambled(battle.IndexGamblerSlot);
            }
            SetGamblerGirlsSlotData(members);
            SetEvoGamblerCardData(members);
            SetGekiChitoseRouletteData(members);

            if (Run.SelectStageLV == Run.ScoreBattleRank)
                AddScore(members, battle.ultimateInfo);
            if (type is BattleType.ChaseTreasureShip or BattleType.DamageTrial)
            {
                if (battle.GetEnemyPopInfosForServer() is { Length: > 0 } enemies)
                    members["uprep_infos"] = enemies;
                members["otr_token"] = battle.otr_token;
            }
            if (Run.Hunt.IsOn)
            {
                members["sei"] = Scrambled(CommaList(Run.subjugationData.SetBattleAllSubjugationEnemyIDList(Run.Hunt.Enemy)));
                members["sel"] = Scrambled(Run.Hunt.Level);
            }
            if (type == BattleType.FrontierStage)
                AddFrontier(members, battle);

            (string Key, int[]? Pair)[] pairs =
            [
                ("posc0", battle.PlayerPrincessOrderSkillCount), ("posc1", battle.FriendPrincessOrderSkillCount),
                ("csc", battle.PlayerPuchiHermeSkillCount),
            ];
            foreach (var (key, pair) in pairs)
                if (pair is [> 0, > 0])
                    members[key] = Scrambled(CommaList(pair));

            foreach (var (member, contents) in boxes)
                if (!string.IsNullOrEmpty(contents))
                    members[member] = Scrambled(contents);
            return members;
        });

    static void AddScore(JsonTable members, UltimateInfo score)
    {
        members["cr"] = Scrambled(score.CharacterRatioPoint);
        members["kc"] = Scrambled(score.ZuboCountPoint);
        members["cg"] = Scrambled(score.CoinPoint);
        members["ab"] = Scrambled(score.ActivityPoint);
        members["sc"] = Scrambled(Math.Max(score.TotalScore, 1));
    }

    static void AddFrontier(JsonTable members, QorBattleData2 battle)
    {
        var attack = User.GetAtk();
        var kicks = Math.Max(battle.GetTotalShotCount(includeEx: true), 1);
        var row = Run.SelectStageID * 100 + Run.SelectStageLV;
        var kind = (FrontierBattleType)QorDataTableManager.Instance.GetIntFromLabel("mst_frontier_stagedatas", row, "stage_type");
        var flags = kind is FrontierBattleType.Boss or FrontierBattleType.Bonus
            ? RateFrontierBoss(battle, attack, kicks)
            : QorBattleManager.Instance.FrontierAchiveFlagList;

        members["pid"] = Rules.GetPlanetIdFromStageId(Run.SelectStageID);
        members["bfc"] = Scrambled(battle.FrontierFriendCount);
        members["fpatk"] = Scrambled(attack);
        members["fkc"] = Scrambled(kicks);
        members["fctt"] = Scrambled(CommaList(flags));
        members["fssbv"] = Scrambled(battle.FrontierStageSweetsBaseVal);
        members["psll"] = Scrambled(battle.FrontierPowerStageLowerLimit);
        members["psul"] = Scrambled(battle.FrontierPowerStageUpperLimit);
        members["fsbl"] = Scrambled(CommaList(battle.FrontierStageBonusList ?? []));
    }

    /// <summary>
    /// A boss stage also counts the player's attack and the kicks. These two come first and push the stage's own conditions back, in the
    /// flags and in the bonuses that belong to them; the result screen reads both lists in that order.
    /// </summary>
    static int[] RateFrontierBoss(QorBattleData2 battle, int attack, int kicks)
    {
        var manager = QorBattleManager.Instance;
        var own = manager.FrontierAchiveFlagList;
        var bonuses = battle.FrontierStageBonusList ?? [];
        List<(bool IsMet, int Bonus)> conditions = [];
        if (battle.FrontierBossPoweBonus >= 1)
        {
            var isMet = battle.FrontierPowerStageLowerLimit <= attack && attack <= battle.FrontierPowerStageUpperLimit;
            conditions.Add((isMet, battle.FrontierBossPoweBonus));
        }
        // With several waves one kick is never enough, and the list begins later.
        if (battle.FrontierBossZuboBonusList is { } byKicks && byKicks.Any(bonus => bonus > 0))
        {
            var bonus = byKicks.ElementAtOrDefault(kicks - 1);
            conditions.Add((bonus > 0, bonus));
        }
        conditions.AddRange(own.Select((flag, i) => (flag == 1, i < bonuses.Length ? bonuses[i] : 0)));

        for (var i = 0; i < own.Length; i++)
        {
            manager.SetFrontierAchieveFlag(i, conditions[i].IsMet);
            if (i < bonuses.Length)
                bonuses[i] = conditions[i].Bonus;
        }
        return own;
    }
}
