namespace Vantoria.Game.Net;

// The draws, also those repeated until the player keeps one result.
public partial class QorNetWorkAPI
{
    public void SlotView(NetWorkCallBack _cb) => Ask("SlotView", ConnectType.SlotView, _cb);

    /// <param name="repeat">Number of draws at once.</param>
    /// <param name="slot_btn">The button pressed.</param>
    public void SlotRun(int slot_type, int slot_id, int repeat, int slot_btn, NetWorkCallBack _cb, bool isEnjoy) =>
        Ask("SlotRun", ConnectType.SlotRun, _cb, () => Draw(slot_type, slot_id, repeat, slot_btn, isEnjoy));

    /// <param name="_hash">Hash of the client's line-up.</param>
    public void SlotLineup(string _hash, int slot_id, NetWorkCallBack _cb) => Ask("slot_lineup", ConnectType.SlotLineup, _cb, () => new()
    {
        ["hash"] = _hash,
        ["slot_id"] = slot_id,
    });

    /// <inheritdoc cref="SlotLineup"/>
    public void SlotRedrawLineup(string _hash, int slot_id, NetWorkCallBack _cb) =>
        Ask("slot_redraw_lineup", ConnectType.SlotRedrawLineup, _cb, () => new()
        {
            ["hash"] = _hash,
            ["slot_id"] = slot_id,
        });

    /// <inheritdoc cref="SlotRun"/>
    /// <param name="slot_redraw_redume_token">Ties the further draws to the first, which has none yet.</param>
    public void SlotRedrawRun(int slot_type, int slot_id, int repeat, int slot_btn, int slot_redraw_redume_token, NetWorkCallBack _cb, bool isEnjoy,
        bool isFirstDraw) => Ask("SlotRedrawRun", ConnectType.SlotRedrawRun, _cb, () =>
        {
            var members = Draw(slot_type, slot_id, repeat, slot_btn, isEnjoy);
            if (!isFirstDraw)
                members["srrt"] = slot_redraw_redume_token;
            return members;
        });

    /// <param name="slot_redraw_decide_number">The result that the player keeps.</param>
    public void SlotRedrawDecide(int slot_id, int slot_redraw_decide_number, int slot_redraw_redume_token, NetWorkCallBack _cb) =>
        Ask("SlotRedrawDecide", ConnectType.SlotRedrawDecide, _cb, () => new()
        {
            ["slot_id"] = slot_id,
            ["srdn"] = slot_redraw_decide_number,
            ["srrt"] = slot_redraw_redume_token,
            ["srdm"] = Filler(100000, 1500000),
        });

    /// <summary>Asks for the results of draws between which the player hasn't chosen yet.</summary>
    public void SlotRedrawRedume(NetWorkCallBack _cb) => Ask("SlotRedrawRedume", ConnectType.SlotRedrawRedume, _cb);

    static JsonTable Draw(int type, int id, int repeat, int button, bool isEnjoy)
    {
        var members = new JsonTable
        {
            ["slot_id"] = id,
            ["slot_type"] = type,
            ["repeat"] = repeat,
            ["btn_id"] = button,
        };
        if (isEnjoy)
            members["a_id"] = Rules.GetEnjoySlotAchienvementID();
        return members;
    }
}
