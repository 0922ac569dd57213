/*
 * Plays the bell screen through a headless game and its own local server, checking tickets and
 * inventory after pulls that succeed and one that is refused. Enter must come first, since it sets
 * the loft that Ring and SeeReveals use. Ring starts and confirms a pull, and SeeReveals then
 * drives the frames until the menu is back.
 */
using Vantoria.Game.Screens.Draws.Reveal;
using Vantoria.Game.Screens.Draws.Scene;
using SlotMode = Vantoria.Game.Screens.Draws.Scene.QorSlotScene2Paramater.SlotMode;

namespace Vantoria.Window.Tests;

/// <summary>Bells are rung, with all replies of the server.</summary>
public sealed class PullWalkTests : IDisposable
{
    /// <summary>
    /// Enter logs in with the third account, which hasDemo fills.
    /// </summary>
    readonly WalkedGame game = new(hasDemo: true);
    QorSlotScene2 loft = null!;

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_bell_is_rung_once_and_ten_times_and_what_came_is_seen()
    {
        Enter();
        var tickets = Player.ChargedTicketNum;
        Ring("Tap1RunButton");
        game.Until(() => loft.SlotRun.slotItemList.Count == 1);
        SeeReveals();
        Assert.Equal((tickets - 5, SlotMode.SlotMenu), (Player.ChargedTicketNum, loft.slotMode));

        // Counted after the single pull, so only the next ten add to it.
        var things = Things();
        Ring("Tap10RunButton", skips: true);
        game.Until(() => loft.SlotRun.NowRotationEffect);
        game.Run.Seconds(1);
        // Enough of the turning.
        game.TouchAt(new(300, 300));
        SeeReveals();
        // Five tickets for the first pull and fifty for the ten: 5 + 50 = 55.
        Assert.Equal((tickets - 55, things + 10), (Player.ChargedTicketNum, Things()));

        game.Touch("TapBackButton");
        game.Until(() => WalkedGame.Shown is QorStageSelectManager);
        Assert.Empty(game.Run.Errors);
    }

    [Fact]
    public void A_refused_pull_gives_the_loft_back_and_shows_no_success()
    {
        Enter();
        var tickets = Player.ChargedTicketNum;
        // Null lets other requests through to the server. The hook removes itself before it
        // answers, so the second ring below gets a real reply.
        WebRequest.Answer = call =>
        {
            if (!call.Address.EndsWith("/SlotRun"))
                return null;
            WebRequest.Answer = null;
            return new() { Body = """{"stat":0,"errcode":10000103}"""u8.ToArray() };
        };
        Ring("Tap1RunButton");
        game.Touch("TapOK");
        game.Until(() => loft.IsIdle);
        Assert.Equal((tickets, 0, false), (Player.ChargedTicketNum, loft.SlotRun.shown.Count, loft.Stage.IsPulled));

        Ring("Tap1RunButton");
        SeeReveals();
        Assert.Equal(tickets - 5, Player.ChargedTicketNum);
    }

    /// <summary>
    /// Adds up amounts, not entries, so a further copy of a thing already owned counts too.
    /// </summary>
    int Things() => Player.InventoryInfoDict.Values.Sum(thing => thing.itemNum);

    /// <summary>Enters with the account that owns everything.</summary>
    void Enter()
    {
        game.EnterRichMap();
        game.Touch("TapSlotButton");
        game.Until(() => Objects.First<QorSlotScene2>() is { SceneMove: false, slotMode: SlotMode.SlotMenu });
        loft = Objects.First<QorSlotScene2>()!;
        // The first bell takes other tickets.
        game.Touch("TapArrowR");
    }

    void Ring(string button, bool skips = false)
    {
        game.Touch(button);
        // Both flags are written on each ring before it is confirmed, so a skipping ring leaves
        // nothing behind for the next.
        game.Until(() => loft.finalMessagePopUp.showDlg);
        (loft.isSlotSkip, loft.isDispSlotResult) = (skips, skips);
        game.Touch("TapSlotOK");
    }

    /// <summary>Watches the reveals while a finger moves all the time.</summary>
    void SeeReveals() => game.Until(() =>
    {
        if (Objects.First<QorNewItemGet>() != null || loft.slotResultDialog.showDlg)
            game.TouchAt(new(480, 320));
        // Asked again, because the touch above runs frames in which the dialog may change.
        if (loft.slotResultDialog.showDlg)
            loft.slotResultDialog.OnNextButton();
        return loft.slotMode == SlotMode.SlotMenu;
    });
}
