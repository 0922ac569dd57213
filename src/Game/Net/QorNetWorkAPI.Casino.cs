/*
 * Builds the casino's requests: its state, slot rounds, purchases and prize exchanges. Every
 * method hands Ask a request name, a ConnectType, the callback and a function that builds the
 * members, so the members are put together when that function runs and not at the call itself. The
 * slot result and the prize list also read Run.casinoInfo, which must be filled by then.
 */
namespace Vantoria.Game.Net;

// The casino.
public partial class QorNetWorkAPI
{
    public void CasinoInfo(int stage_id, NetWorkCallBack _cb) =>
        Ask("casino_info", ConnectType.CasinoInfo, _cb, () => new() { ["stage_id"] = stage_id });

    public void CasinoSlotPlanning(int stage_id, NetWorkCallBack _cb) =>
        Ask("casino_slot_planning", ConnectType.CasinoSlotPlanning, _cb, () => new() { ["stage_id"] = stage_id });

    /// <summary>
    /// Reports a slot round from the kept casino state instead of from arguments. The execution
    /// count, the bet and the enemy's figures pass through Scrambled; the stage, token, slotCP,
    /// stamina and medals go out as they are.
    /// </summary>
    public void CasinoSlotResult(int stage_id, NetWorkCallBack _cb) => Ask("casino_slot_result", ConnectType.CasinoSlotResult, _cb, () =>
    {
        // Both casinoInfo and its casinoSlotData must exist when this runs, as their members are
        // read directly.
        var casino = Run.casinoInfo;
        var slot = casino.casinoSlotData;
        return new()
        {
            ["stage_id"] = stage_id,
            ["token"] = casino.token,
            ["ec"] = Scrambled(casino.executionCount),
            ["scp"] = casino.slotCP,
            ["cs"] = casino.stamina,
            ["bn"] = Scrambled(slot.GetBetNumberString()),
            ["cm"] = User.CasinoMedal,
            ["sei"] = Scrambled(slot.enemyId),
            ["seh"] = Scrambled(slot.enemyHp),
            ["sed"] = Scrambled(slot.enemyTotalDamage),
            ["sdc"] = Scrambled(slot.enemyAddDefeatCount),
            ["sevi"] = Scrambled(slot.defeatEventId),
        };
    });

    /// <summary>Buys medals, stamina or higher bets; -1 for currencies that the purchase doesn't use.</summary>
    /// <param name="men">Medals.</param>
    /// <param name="uc">Gold used; <paramref name="ac"/> is the remainder.</param>
    /// <param name="ut">Tickets used; <paramref name="at"/> is the remainder.</param>
    public void CasinoPurchase(int stage_id, int type, int men, long uc, long ac, int ut, int at, NetWorkCallBack _cb) =>
        Ask("casino_purchase", ConnectType.CasinoPurchase, _cb, () =>
        {
            var members = new JsonTable { ["stage_id"] = stage_id, ["type"] = type };
            // Leaves out unused currencies altogether. With uc 500, ac 0, ut -1 and at -1, the
            // request holds uc and ac but neither ut nor at; a remainder of 0 still goes out,
            // because only -1 counts as unused. The long entries make the whole array long, which
            // TextOf writes just like an int.
            foreach (var (key, value) in new[] { ("men", men), ("uc", uc), ("ac", ac), ("ut", ut), ("at", at) })
                if (value != -1)
                    members[key] = value;
            return members;
        });

    public void CasinoPurchaseInfo(int stage_id, NetWorkCallBack _cb) =>
        Ask("casino_purchase_info", ConnectType.CasinoPurchaseInfo, _cb, () => new() { ["stage_id"] = stage_id });

    /// <param name="um">Medals used; <paramref name="am"/> is the remainder.</param>
    public void CasinoPrizeExchange(int iid, int eid, int num, int um, long am, NetWorkCallBack _cb) =>
        Ask("casino_prize_exchange", ConnectType.CasinoPrizeExchange, _cb, () => new()
        {
            ["iid"] = iid,
            ["eid"] = eid,
            ["in"] = num,
            ["um"] = um,
            ["am"] = am,
        });

    /// <summary>
    /// Needs no stage, unlike the other casino queries. Prizes.Known is read when the members are
    /// built, so it is the value held at that moment.
    /// </summary>
    public void CasinoPrizeExchangeInfo(NetWorkCallBack _cb) =>
        Ask("casino_prize_exchange_info", ConnectType.CasinoPrizeExchangeInfo, _cb, () => new() { ["hash"] = Run.casinoInfo.Prizes.Known });
}
