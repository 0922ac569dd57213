namespace Vantoria.Game.Net;

// A battle from its plan to its end, and the stages and helpers around it.
public partial class QorNetWorkAPI
{
    /// <param name="supporterItemId">-1 for none.</param>
    public void BattlePlanning(int _battletype, int _stageid, int _stagelv, int _friendcd, int _frienddressid, int _frienddresslv, int _friendlv,
        int _friendAccId1, int _friendAccLv1, int _friendAccId2, int _friendAccLv2, int _friendJobId, int _friendSkillLevel, int _friendSupporter,
        int _friendMyAccId, int _friendMyAccLv, int _friendWeaponItemId, int supporterItemId, NetWorkCallBack _cb) =>
        Ask("battleplanning", ConnectType.BattlePlanning, _cb, () =>
        {
            var members = new JsonTable
            {
                ["battle_type"] = _battletype,
                ["stage_id"] = _stageid,
                ["stage_rank"] = _stagelv,
                ["friend_cd"] = _friendcd,
                ["weekday"] = Run.SelectStageWeek,
                ["ratio_ent"] = Scrambled(Run.SelectStageRatioEnt),
                ["ratio_coin"] = Scrambled(Run.SelectStageRatioCoin),
                ["hdi"] = Scrambled(_frienddressid),
                ["hdl"] = Scrambled(_frienddresslv),
                ["hcl"] = Scrambled(_friendlv),
                ["hji"] = Scrambled(_friendJobId),
                ["hpai1"] = Scrambled(_friendAccId1),
                ["hpal1"] = Scrambled(_friendAccLv1),
                ["hpai2"] = Scrambled(_friendAccId2),
                ["hpal2"] = Scrambled(_friendAccLv2),
                ["hjsl"] = Scrambled(_friendSkillLevel),
                ["hsi"] = Scrambled(_friendSupporter),
                ["hcai"] = Scrambled(_friendMyAccId),
                ["hcal"] = Scrambled(_friendMyAccLv),
                ["hcwi"] = Scrambled(_friendWeaponItemId),
            };
            if (supporterItemId >= 0)
                members["sid"] = Scrambled(supporterItemId);
            return members;
        });

    public void BattleRecovery(int _token, int _otr_token, int _stageid, int _stagelv, int _friendcd, NetWorkCallBack _cb) =>
        Ask("battle_recovery", ConnectType.BattleRecovery, _cb, () =>
        {
            var members = new JsonTable
            {
                ["token"] = _token,
                ["stage_id"] = _stageid,
                ["stage_rank"] = _stagelv,
                ["friend_cd"] = _friendcd,
            };
            if (Run is { } run)
                AddBattleType(members, run.SelectBattleType, _otr_token);
            return members;
        });

    /// <param name="selectBattleType">A battle given up from its snapshot brings the kind that is stored there.</param>
    public void BattleAbort(int _token, int _otr_token, int _retry, int _wave, int _continue, int _continueticket, int _useticket,
        int _useNavigatingTicket, int _t_bet, int selectBattleType, int _playerprincessskillcount, int _friendprincessskillCount,
        int _playerdressid, int _frienddressid, int _playerlv, int _friendlv, NetWorkCallBack _cb) =>
        Ask("battle_abort", ConnectType.BattleAbort, _cb, () =>
        {
            var members = new JsonTable
            {
                ["token"] = _token,
                ["retry"] = _retry,
                ["wave"] = _wave,
                ["con"] = Scrambled(_continue),
                ["t_con"] = Scrambled(_continueticket),
                ["useticket"] = Scrambled(_useticket),
                ["t_bet"] = Scrambled(_t_bet),
                ["untn"] = Scrambled(_useNavigatingTicket),
                ["ppstc"] = _playerprincessskillcount,
                ["hpstc"] = _friendprincessskillCount,
                ["ppdi"] = _playerdressid,
                ["hpdi"] = _frienddressid,
                ["pl"] = _playerlv,
                ["hl"] = _friendlv,
            };
            if (Run is { } run)
            {
                AddBattleType(members, (BattleType)selectBattleType, _otr_token);
                if (run.Hunt.IsOn)
                    members["sel"] = Scrambled(run.Hunt.Level);
            }
            return members;
        });

    public void GetHelperList(NetWorkCallBack _cb) => Ask("getHelperList", ConnectType.GetHelperList, _cb);

    public void ResetNPCFriendCount(int ntrhc, NetWorkCallBack _cb) => Ask("clearhelper", ConnectType.Clearhelper, _cb, () => new()
    {
        ["ntrhc"] = ntrhc,
        ["ca_id"] = Filler(10000, 1500000),
        ["ha_id"] = Filler(10000, 3000000),
    });

    /// <param name="_bc">The stage's price.</param>
    /// <param name="_ac">The player's coins after paying it.</param>
    public void BuyCoinStage(int _stageID, int _bc, long _ac, NetWorkCallBack _cb) => Ask("buycoinstage", ConnectType.BuyCoinStage, _cb, () => new()
    {
        ["sid"] = _stageID,
        ["bc"] = _bc,
        ["ac"] = _ac,
        ["start_p"] = Filler(10000, 1000000),
        ["ppap"] = GenerateRandomString(14),
    });

    public void StopCoinStage(int _stageID, NetWorkCallBack _cb) => Ask("stopcoinstage", ConnectType.StopCoinStage, _cb, () => new()
    {
        ["sid"] = _stageID,
        ["at_id"] = Filler(10, 1000),
        ["xid"] = Filler(1000, 10000),
        ["use_str"] = GenerateRandomString(14),
    });

    public void GetBonusStageInfo(int _sid, NetWorkCallBack _cb) => Ask("getbonusstageinfo", ConnectType.GetBonusStageInfo, _cb, () => new()
    {
        ["sid"] = _sid,
        ["ppps"] = Filler(10, 2000),
        ["tfid"] = GenerateRandomString(6),
    });

    public void GetSSSFriendBonus(int _pid, NetWorkCallBack _cb) => Ask("getsssfriendbonus", ConnectType.GetSSSFriendBonus, _cb, () => new()
    {
        ["pid"] = _pid,
        ["ieq"] = Filler(100000, 1500000),
        ["id_pin"] = GenerateRandomString(10),
    });

    // Each adds its members to the report of a battle when the battle had its game.

    void SetGamblerGirlsSlotData(JsonTable? ht)
    {
        if (ht == null || Run?.BattleData.GamblerGirlsSlotData is not { LotResultIndex: > 0 } slot)
            return;
        ht["gnoga"] = Scrambled(slot.LotResultIndex);
        ht["gssum"] = Scrambled(slot.GetDropItemCountsForServer());
    }

    void SetEvoGamblerCardData(JsonTable? ht)
    {
        if (ht == null || Run?.BattleData is not { } battle || !battle.EvolvedGamblerSlotData.IsUse())
            return;
        if (battle.CheckSelectExWave())
            battle.EvolvedGamblerSlotData.SetExUseCards(ht);
        else
            battle.EvolvedGamblerSlotData.SetNomalUseCards(ht);
    }

    void SetGekiChitoseRouletteData(JsonTable? ht)
    {
        if (ht != null && Run?.BattleData.GekiChitoseRouletteData is { } roulette && roulette.IsPlayRoulette())
            ht["ggrsum"] = Scrambled(roulette.GetDataForServer());
    }

    static void AddBattleType(JsonTable members, BattleType type, int secondToken)
    {
        members["battle_type"] = (int)type;
        if (type is BattleType.ChaseTreasureShip or BattleType.DamageTrial)
            members["otr_token"] = secondToken;
    }
}
