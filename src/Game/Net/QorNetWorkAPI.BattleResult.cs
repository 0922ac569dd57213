namespace Vantoria.Game.Net;

// The report of a won battle.
public partial class QorNetWorkAPI
{
    /// <param name="_totalStageCoinA">Number of small coins taken.</param>
    /// <param name="_totalStageCoinB">Number of big ones.</param>
    /// <param name="_getDrops">Not reported.</param>
    /// <param name="_continue">Continues paid with red tickets; <paramref name="_continueticket"/> those paid with continue tickets.</param>
    /// <param name="_thiefGets">Items taken back from thieves, by wave; null without a thief in the party.</param>
    /// <param name="ep">The experience pools.</param>
    /// <param name="ebd">This and the following parameters are lists of the contents of the battle's boxes. Empty ones are not reported.</param>
    public void BattleResult(int _token, int _otr_token, long _totalDamage, long _totalStageCoinA, long _totalStageCoinB, int[] _missions,
        int[]? _getDrops, int _retry, int _zubo, int _continue, int _continueticket, bool _exWave, int[]? _gets, int[]? _dis, int _totalStageTiara,
        int _clearWave, int _useticket, int _useNavigatingTicket, int _t_bet, List<List<int>>? _thiefGets, int[]? slotSummary, int numOfGamblerAtk,
        int[] ep, string? ebd, string? ejbd, string? ebbd, string? mtn, string? _mtb, string? _ptb, string? ebdEx, string? ejbdEx, string? ebbdEx,
        string? _ftbd, string? _abd, string? _rtddi, string? _deids, NetWorkCallBack _cb) => Ask("battleresult", ConnectType.BattleResult, _cb, () =>
        {
            var (type, battle) = (Run.SelectBattleType, Run.BattleData);
            var members = new JsonTable
            {
                ["token"] = _token,
                ["total_damage"] = Scrambled(_totalDamage),
                ["small_coin"] = Scrambled(_totalStageCoinA),
                ["big_coin"] = Scrambled(_totalStageCoinB),
                ["missions"] = CommaList(_missions.Select(mission => mission > 0 ? 1 : 0)),
                ["retry"] = Scrambled(_retry),
                ["zubo"] = Scrambled(_zubo),
                ["ex"] = _exWave ? 1 : 0,
                ["gets"] = Scrambled(CommaList(_gets ?? [0])),
                ["dis"] = Scrambled(CommaList(_dis ?? [0])),
                ["con"] = Scrambled(_continue),
                ["t_con"] = Scrambled(_continueticket),
                ["tiara"] = Scrambled(_totalStageTiara),
                ["clear_wave"] = _clearWave,
                ["useticket"] = Scrambled(_useticket),
                ["t_bet"] = Scrambled(_t_bet),
                ["ep"] = BracketList(ep),
                ["rt"] = (int)QorSceneManager.Instance.ScreenAcpect,
                ["battle_type"] = (int)type,
                ["untn"] = Scrambled(_useNavigatingTicket),
                ["ppstc"] = battle.PlayerPrincessSkillCount,
                ["hpstc"] = battle.FriendPrincessSkillCount,
                ["ppdi"] = User.GetPrincessItemId(),
                ["hpdi"] = battle.GetFriendPrincessItemId(),
                ["pl"] = User.GetLevel(),
                ["hl"] = battle.GetFriendLevel(),
                ["prtdc"] = Scrambled(battle.PlayerPrincessDreamCount),
                ["hrtdc"] = Scrambled(battle.FriendPrincessDreamCount),
                ["marks"] = Scrambled(CommaList([battle.HeaviestBlow, battle.LongestChain])),
            };
            if (_thiefGets != null)
                members["ths"] = Scrambled(BracketList(_thiefGets.Select(BracketList)));
            if (numOfGamblerAtk >= 1)
            {
                members["ssum"] = Scrambled(CommaList(slotSummary ?? []));
                members["noga"] = Scrambled(numOfGamblerAtk);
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
                members["otr_token"] = _otr_token;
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

            (string Key, string? List)[] boxes =
            [
                ("ebd", ebd), ("ebdex", ebdEx), ("ejbd", ejbd), ("ejbdex", ejbdEx), ("ebbd", ebbd), ("ebbdex", ebbdEx), ("ftbd", _ftbd),
                ("mtn", mtn), ("mtb", _mtb), ("ptb", _ptb), ("abd", _abd), ("rtddi", _rtddi), ("defeated_enemy_ids", _deids),
            ];
            foreach (var (key, list) in boxes)
                if (!string.IsNullOrEmpty(list))
                    members[key] = Scrambled(list);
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
