/*
 * Drives the bell loft through the buttons that a player touches, from the map and, in two of the
 * tests, back to it. Each test opens the loft and waits until it is idle; LeafTo then turns to a
 * bell, and Ring pays, sits through the reveals and compares tickets and count with those before.
 * Most steps wait for the scene to be ready again before the next touch.
 */
using Vantoria.Engine.Ui;
using static Vantoria.Game.Screens.Draws.Scene.QorSlotScene2Paramater;

namespace Vantoria.Rooms.Tests;

/// <summary>Walks to the bells, rings them and returns with the items.</summary>
public sealed class BellLoftWalkTests : IDisposable
{
    readonly WalkedGame game = new();
    /// <summary>
    /// Set by the tests that leaf or ring, once the scene is idle; LeafTo and Ring need it.
    /// </summary>
    QorSlotScene2 loft = null!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Bells_are_leafed_through_and_rung_for_what_their_boards_say()
    {
        game.EnterMap();
        game.Touch("TapSlotButton");
        game.Until(() => Objects.First<QorSlotScene2>()?.IsIdle == true);
        loft = Objects.First<QorSlotScene2>()!;

        // The list of bells is a ring.
        var names = new List<string>();
        // Goes one step beyond the full round: with a MaxIndex of 4, five names are read, the
        // fifth equals the first, and four are distinct.
        for (var i = 0; i <= loft.TapManager.MaxIndex; i++)
        {
            names.Add(loft.FrameManager!.ItemName.Text);
            game.Touch("TapArrowR");
            game.Until(() => loft.CanTap);
        }
        Assert.Equal(names[0], names[^1]);
        Assert.Equal(loft.TapManager.MaxIndex, names.Distinct().Count());

        LeafTo(QorSlotTypes.FriendSlot);
        Ring("TapFreeRunButton", price: 0);
        Ring("Tap1RunButton", price: 5);
        LeafTo(QorSlotTypes.PremiumSlot);
        // This ring has to use up the tickets for the bell, because the next touch expects to be
        // refused with a price of 5 and 0 left.
        Ring("Tap1RunButton", price: 5);

        // Now nothing is left for it: the player is told so, and nothing is asked.
        game.Touch("Tap1RunButton");
        game.Run.Seconds(1);
        Assert.Contains(Eyes.Texts(), text => text.Contains("5") && text.Contains("0") && (text.Contains("red tickets") || text.Contains("赤チケット")));
        Assert.False(loft.finalMessagePopUp.isShowMove);
        game.Touch("TapOK");
        game.Run.Seconds(1);

        Input.Type(Key.Escape);
        game.Until(Eyes.IsOnMap);
        Assert.Empty(game.Run.Errors);
    }

    [Fact]
    public void Whoever_knows_all_companions_of_a_bell_is_told_before_he_pays()
    {
        game.EnterMap();
        game.Touch("TapSlotButton");
        game.Until(() => Objects.First<QorSlotScene2>()?.IsIdle == true);
        loft = Objects.First<QorSlotScene2>()!;
        LeafTo(QorSlotTypes.PremiumSlot);
        var player = QorUserStatusManager.Instance;
        // Only companions that the player lacks are added, so existing records stay as they are.
        foreach (var member in Enumerable.Range(1, 999).Where(job => player.GetItemCategory(job) == 0))
            player.SetItemInfo(member, new(member, 1, 12, 0, 0, 0));
        game.Touch("Tap1RunButton");
        game.Until(() => loft.finalMessagePopUp.showDlg);
        // Compared with the game's own text table, so the check holds in whichever language the
        // game runs. The notice stands in the question, before anything is confirmed.
        Assert.Contains(QorDataTableManager.Instance.GetText(2015172), loft.finalMessagePopUp.CheckSlotLabel.Text);

        // One more of them would still count.
        game.Touch("TapSlotNO");
        // The question is closed first, then one companion from this bell's lineup is lowered by
        // one. That alone must make the notice disappear when the question is opened again.
        player.GetItemInfo(loft.FrameManager!.Lineup![0].ItemID)!.itemNum--;
        game.Touch("Tap1RunButton");
        game.Until(() => loft.finalMessagePopUp.showDlg);
        Assert.DoesNotContain(QorDataTableManager.Instance.GetText(2015172), loft.finalMessagePopUp.CheckSlotLabel.Text);
    }

    [Fact]
    public void The_bell_that_costs_nothing_is_rung_and_leads_back_to_the_map()
    {
        game.EnterMap();
        // Chosen before the loft opens, so that the scene starts with this kind of bell.
        QorDynamicStatusManager.Instance.SlotType = SLOT_TYPE.ENJOY;
        game.Touch("TapSlotButton");
        game.Until(() => Objects.First<QorSlotScene2>()?.IsIdle == true);
        game.Touch("TapEnjoyRunButton");
        game.Touch("TapSlotOK");
        game.Until(() =>
        {
            // Each check also taps on while a new item is shown; the wait ends when the button to
            // go on appears.
            if (Objects.First<QorNewItemGet>() != null)
                game.TouchAt(new(480, 320));
            return Taps.FindButton("OnNextButton", out _);
        });
        game.Touch("OnNextButton");
        game.Until(Eyes.IsOnMap);
        Assert.Empty(game.Run.Errors);
    }

    void LeafTo(QorSlotTypes kind)
    {
        // The bells form a ring, so going left reaches any of them. A kind that is not in the ring
        // would keep this loop going without end.
        while (loft.FrameManager!.SlotType != (int)kind)
        {
            game.Touch("TapArrowL");
            game.Until(() => loft.CanTap);
        }
    }

    /// <summary>The server takes the price in the question, and the board shows it.</summary>
    void Ring(string button, int price)
    {
        // Read before the touch, as both change with the ring. A free ring leaves the tickets
        // alone but still adds one to the count.
        var (owned, rings) = (QorSlotFrameManager.getTicket(loft.FrameManager!.SlotType), loft.FrameManager.info.SlotRunTotalCount);
        game.Touch(button);
        game.Run.Seconds(1);
        Assert.Equal(price, loft.PriceOf(loft.FrameManager));
        game.Touch("TapSlotOK");
        // Waits for the start first: CanTap may still be true right after the confirmation, and
        // the next wait would then end before the bell has rung.
        game.Until(() => loft.slotMode == SlotMode.SlotRunning);
        game.Until(() =>
        {
            // All reveals are closed by a tap; a skill has a button for that.
            if (loft.slotMode == SlotMode.SlotRunning)
                game.TouchAt(Taps.FindButton("TouchSkillPreviewPause", out var end) ? end : new(Screen.Width / 2f, 20));
            return loft.CanTap;
        });
        Assert.Equal(owned - price, QorSlotFrameManager.getTicket(loft.FrameManager.SlotType));
        Assert.Equal(rings + 1, loft.FrameManager.info.SlotRunTotalCount);
    }
}
