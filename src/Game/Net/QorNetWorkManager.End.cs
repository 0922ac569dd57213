using System.Collections;
using System.Diagnostics;

namespace Vantoria.Game.Net;

// The game ends or begins anew while requests wait: what the player has paid for or arranged still reaches the server.
public partial class QorNetWorkManager
{
    const string MissingKey = "ChangesMissing";

    const int MissingText = 2000000227, CloseText = 2000000217;

    /// <summary>The first may have lost only its reply, and the server knows a repeated request.</summary>
    const int Tries = 2;

    /// <summary>
    /// Actions that change nothing, or begin something that nobody would see any more. One that is missing here is sent in vain, which costs a
    /// moment.
    /// </summary>
    static readonly string[] leftOut =
    [
        "login", "regist", "slotchk", "getstartgamedata", "get_delpass_gp", "Takeover_View", "Takeover_View_Title", "post_apns_device",
        "battleplanning", "battle_recovery", "casino_slot_planning",
        "world_map", "getstageinfo", "getstagedetail", "getHelperList", "getbonusstageinfo", "getsssfriendbonus", "get_event_stage_push",
        "get_server_time", "tips", "character_movie", "user_popup", "admin_popup", "getnewslist", "quest_view", "get_clear_achievement",
        "get_number_of_achievement", "getuserdeck", "get_search_info", "get_blacksmith_info", "getticketdata", "SlotView", "slot_lineup",
        "slot_redraw_lineup", "SlotRedrawRedume", "casino_info", "casino_purchase_info", "casino_prize_exchange_info", "point_prize_exchange_info",
        "frontier_prize_exchange_info", "getfriendlist", "searchfriendcd", "getmutualfollower", "getfacebookfriend", "getrankingdata",
        "GetLimitRankingData", "getuserstatus",
    ];

    /// <summary>How long the end waits for the server.</summary>
    internal TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(5);

    protected override void QuitStep()
    {
        var start = Stopwatch.GetTimestamp();
        var rest = SendRest();
        // No frame follows that would bring an answer.
        while (rest.MoveNext())
            underWay!.Await(Patience - Stopwatch.GetElapsedTime(start));
    }

    /// <summary>
    /// Empties the queue without a word to the player or the screens. What the server hasn't confirmed by then, he is told at the next start.
    /// </summary>
    internal IEnumerator SendRest()
    {
        var start = Stopwatch.GetTimestamp();
        // Otherwise a failed request would soon be repeated, or renew the session.
        StopRoutines();
        // Whatever else is queued meanwhile waits for its turn here.
        NowConnect = true;
        var (tries, isMissing, isRenewed) = (0, false, false);
        while (Pending.Exists(IsKept) && Stopwatch.GetElapsedTime(start) < Patience)
        {
            var first = Pending[0];
            if (underWay == null && (IsKept(first) || IsReLogin))
            {
                underWay = Prepare(first, out _, out _).Send();
                tries++;
            }
            if (underWay is { Done: false })
            {
                yield return null;
                continue;
            }
            if (underWay != null)
            {
                // Of the reply only the session matters: the next login tells all else again.
                TakeReply(underWay, ConnectType.NonData);
                var isLost = underWay.Error != null;
                underWay = null;
                if (isLost && tries < Tries && IsKept(first))
                    continue;
                // Together with a lost reply the session's next token is lost, and nothing after it would be accepted.
                if (IsSessionOver && IsKept(first) && !isRenewed)
                {
                    (isRenewed, tries) = (true, 0);
                    ReLogin(ReLoginCallBack);
                    (Pending[0], Pending[1]) = (Pending[1], first);
                    continue;
                }
                isMissing |= ErrorCode != ErrorCode.s_OK && IsKept(first);
            }
            Pending.RemoveAt(0);
            tries = 0;
        }
        if (isMissing || Pending.Exists(IsKept))
        {
            Log.Warn("The server has not confirmed the last changes.");
            Preferences.SetInt(MissingKey, 1);
        }
        Pending.Clear();
    }

    static bool IsKept(PendingRequest request) => !leftOut.Contains(request.Action);

    static void TellMissing()
    {
        if (Preferences.Has(MissingKey))
            Device.Alerts.Show(Graphics.Title, Tables.GetText(MissingText), Tables.GetText(CloseText), null, _ =>
            {
                Preferences.Delete(MissingKey);
                Preferences.Save();
            });
    }
}
