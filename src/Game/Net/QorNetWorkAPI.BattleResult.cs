/*
 * Turns the battle held in Run.BattleData into the members of one "battleresult" request. A first
 * table takes what each report has; after it come members that depend on the battle, such as
 * slots, score, second token, hunt, frontier and boxes. Tickets, retries, shots, waves and drops
 * come from the caller, the rest from Run, User and the managers, so the finished battle must
 * still be in Run when the members are made. Lists become text through CommaList or BracketList,
 * mostly before they are scrambled.
 */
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
            // completeMissions must be set by now, as a null throws. Each mission shrinks to a
            // flag: 3, 0, 7 gives 1, 0, 1. Null drops or directs are sent as a single 0. The four
            // numbers in "marks" are told apart only by their order: heaviest blow, longest chain,
            // shots with the extra wave, and the clear time rounded up, so that 61.2 becomes 62.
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
            // A list of lists: each inner one is put in brackets first, then the whole. Null
            // leaves "ths" out.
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
            // AddBattleType isn't called here, since "battle_type" is already in the table; the
            // same two types need the second token.
            if (type is BattleType.ChaseTreasureShip or BattleType.DamageTrial)
            {
                // The enemies are left out when null or empty, but the token below is sent either
                // way.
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
            // Matches an array of exactly two numbers, both above 0: [2, 1] is sent, while [2, 0],
            // [3] and null are not.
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
        // The total is sent as at least 1, so a score of 0 goes as 1. The four parts above go
        // unchanged and can then add up to less.
        members["sc"] = Scrambled(Math.Max(score.TotalScore, 1));
    }

    static void AddFrontier(JsonTable members, QorBattleData2 battle)
    {
        var attack = User.GetAtk();
        // A battle without a counted shot is taken as one kick, both for the rating and for "fkc".
        var kicks = Math.Max(battle.GetTotalShotCount(includeEx: true), 1);
        // Rated from the same attack and kicks that are sent below as "fpatk" and "fkc". Keep them
        // the same values, or the flags no longer fit the numbers beside them.
        var flags = QorBattleManager.Instance.Frontier.Rate(attack, kicks);

        members["pid"] = Rules.GetPlanetIdFromStageId(Run.SelectStageID);
        members["bfc"] = Scrambled(battle.FrontierFriendCount);
        members["fpatk"] = Scrambled(attack);
        members["fkc"] = Scrambled(kicks);
        members["fctt"] = Scrambled(CommaList(flags));
        members["fssbv"] = Scrambled(battle.FrontierStageSweetsBaseVal);
        members["psll"] = Scrambled(battle.FrontierPowerStageLowerLimit);
        members["psul"] = Scrambled(battle.FrontierPowerStageUpperLimit);
        // Without a bonus list an empty one is used, so the member is present in each frontier
        // report.
        members["fsbl"] = Scrambled(CommaList(battle.FrontierStageBonusList ?? []));
    }
}
