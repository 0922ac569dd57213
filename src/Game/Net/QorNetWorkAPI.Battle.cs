/*
 * Builds the requests that plan, resume or abandon a battle, and those for helpers, coin stages
 * and bonus stages. The choice of stage, friend and battle type is read from Run, so it must be in
 * place when the members are made. Numbers that pass through Scrambled stand beside others that go
 * plainly, and which way a member goes is part of what the server is sent. The methods at the end
 * write into a table that their caller made: three serve the report of a won battle, and
 * AddBattleType serves BattleRecovery and BattleAbort.
 */
namespace Vantoria.Game.Net;

// A battle from its plan to its end, and the stages and helpers around it.
public partial class QorNetWorkAPI
{
    /// <summary>Asks for the chosen battle with the chosen friend.</summary>
    /// <param name="friend">His character as the player has seen it.</param>
    /// <param name="supporterItemId">-1 for none.</param>
    public void BattlePlanning(QorCharacterInfo friend, int supporterItemId, NetWorkCallBack _cb) =>
        Ask("battleplanning", ConnectType.BattlePlanning, _cb, () =>
        {
            // The friend's accessory arrays need at least two entries each, as index 0 fills
            // "hpai1" and "hpal1" and index 1 fills "hpai2" and "hpal2"; a shorter array throws.
            // The friend's code and supporter come from Run and not from the friend argument, so
            // both must belong to the same person.
            var members = new JsonTable
            {
                ["battle_type"] = (int)Run.SelectBattleType,
                ["stage_id"] = Run.SelectStageID,
                ["stage_rank"] = Run.SelectStageLV,
                ["friend_cd"] = Run.SelectFriendCode,
                ["weekday"] = Run.SelectStageWeek,
                ["ratio_ent"] = Scrambled(Run.SelectStageRatioEnt),
                ["ratio_coin"] = Scrambled(Run.SelectStageRatioCoin),
                ["hdi"] = Scrambled(friend.princessItemId),
                ["hdl"] = Scrambled(friend.princessItemLv),
                ["hcl"] = Scrambled(friend.charaLevel),
                ["hji"] = Scrambled(friend.charaJob),
                ["hpai1"] = Scrambled(friend.princessAcceItemId[0]),
                ["hpal1"] = Scrambled(friend.princessAcceItemLv[0]),
                ["hpai2"] = Scrambled(friend.princessAcceItemId[1]),
                ["hpal2"] = Scrambled(friend.princessAcceItemLv[1]),
                ["hjsl"] = Scrambled(friend.skillLevel),
                ["hsi"] = Scrambled(Run.SelectFrinedSupporter),
                ["hcai"] = Scrambled(friend.acceItemId),
                ["hcal"] = Scrambled(friend.acceItemLv),
                ["hcwi"] = Scrambled(friend.weaponItemId),
            };
            // 0 counts as an item here and is sent; a negative id leaves "sid" out altogether.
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
            // Token, stage and friend come from the caller, but the battle type comes from Run. It
            // must be that of the battle to resume before this runs, because it also decides
            // whether _otr_token is sent.
            AddBattleType(members, Run.SelectBattleType, _otr_token);
            return members;
        });

    public void BattleAbort(BattleAbortData abort, NetWorkCallBack _cb) =>
        Ask("battle_abort", ConnectType.BattleAbort, _cb, () =>
        {
            // The abort data holds tokens, tickets and waves, but the skill counts and the
            // friend's princess and level are read from here. Run must therefore still hold the
            // abandoned battle when the members are made.
            var battle = Run.BattleData;
            var members = new JsonTable
            {
                ["token"] = abort.Token,
                ["retry"] = abort.BattleRetryCount,
                ["wave"] = abort.NowWaveIndex,
                ["con"] = Scrambled(abort.UsePremiumTicketNum),
                ["t_con"] = Scrambled(abort.UserContinueTicketNum),
                ["useticket"] = Scrambled(abort.UsePayWaveTicket),
                ["t_bet"] = Scrambled(abort.UseTiaraTicketBetNum),
                ["untn"] = Scrambled(abort.UseNavigatingTicket),
                ["ppstc"] = battle.PlayerPrincessSkillCount,
                ["hpstc"] = battle.FriendPrincessSkillCount,
                ["ppdi"] = User.GetPrincessItemId(),
                ["hpdi"] = battle.GetFriendPrincessItemId(),
                ["pl"] = User.GetLevel(),
                ["hl"] = battle.GetFriendLevel(),
            };
            // Type and second token both come from the abort data, so they fit together even if
            // the selection in Run has changed.
            AddBattleType(members, abort.SelectBattleType, abort.OtrToken);
            // Only a hunt has a level to report; the report of a won battle adds "sel" under the
            // same condition.
            if (Run.Hunt.IsOn)
                members["sel"] = Scrambled(Run.Hunt.Level);
            return members;
        });

    public void GetHelperList(NetWorkCallBack _cb) => Ask("getHelperList", ConnectType.GetHelperList, _cb);

    /// <summary>
    /// Only "ntrhc" carries something from the caller; Filler makes the other two.
    /// </summary>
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
        // Adds nothing without a table, a run or slot data, nor at a LotResultIndex of 0; from 1
        // on both members are sent.
        if (ht == null || Run?.BattleData.GamblerGirlsSlotData is not { LotResultIndex: > 0 } slot)
            return;
        ht["gnoga"] = Scrambled(slot.LotResultIndex);
        ht["gssum"] = Scrambled(slot.GetDropItemCountsForServer());
    }

    void SetEvoGamblerCardData(JsonTable? ht)
    {
        if (ht == null || Run?.BattleData is not { } battle || !battle.EvolvedGamblerSlotData.IsUse())
            return;
        // The slot data writes its own members into the table. Its cards for the extra wave are
        // kept apart from the others, so the wave chosen decides which method writes them.
        if (battle.CheckSelectExWave())
            battle.EvolvedGamblerSlotData.SetExUseCards(ht);
        else
            battle.EvolvedGamblerSlotData.SetNomalUseCards(ht);
    }

    void SetGekiChitoseRouletteData(JsonTable? ht)
    {
        // Having roulette data isn't enough: "ggrsum" is added only if IsPlayRoulette also says
        // so.
        if (ht != null && Run?.BattleData.GekiChitoseRouletteData is { } roulette && roulette.IsPlayRoulette())
            ht["ggrsum"] = Scrambled(roulette.GetDataForServer());
    }

    static void AddBattleType(JsonTable members, BattleType type, int secondToken)
    {
        members["battle_type"] = (int)type;
        // For other types secondToken is dropped, whatever its value: a recovery with token 5
        // sends "otr_token" = 5 for DamageTrial, but no such member for FrontierStage.
        if (type is BattleType.ChaseTreasureShip or BattleType.DamageTrial)
            members["otr_token"] = secondToken;
    }
}
