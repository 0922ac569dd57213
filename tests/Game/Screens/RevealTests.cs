/*
 * Checks the screens that present items one at a time and the screen that compares an improved
 * item's old and new values. A test opens a screen from its template, registers the Listener,
 * calls Init and then plays the player by letting time pass and tapping. The Listener notes each
 * message in the order it arrives, which shows when the screen is free and when it is over. Timing
 * matters throughout, because a tap does something different during an entrance, just after it and
 * later on.
 */
using Vantoria.Content.Screens;
using Vantoria.Game.Screens.Draws.Reveal;
using Vantoria.Game.Screens.Upgrade;

namespace Vantoria.Game.Tests.Screens;

/// <summary>Reveals of the items from bells, boxes and letters.</summary>
public sealed class RevealTests : IDisposable
{
    /// <summary>
    /// Missing is the one id that gets no row in itemdatas.
    /// </summary>
    const int Member = 25, Ticket = 900001, Stone = 1000001, Missing = 77;

    /// <summary>Longer than any thing takes to lay itself out.</summary>
    const float Enough = 5;

    readonly RulesRun world = new();
    readonly Listener listener;

    public RevealTests()
    {
        world.Run.Make<QorInputManager>();
        // The Ticket's clearance gives the ×5, and the Stone's refining_value gives the 20 in its
        // text. Ranks 0 and 1 give them one and two stars.
        world.Table("itemdatas", "item_id category icon rank text clearance refining_value", $"{Member} 0 1 2 0 10 0", $"{Ticket} 90 1 0 0 5 0",
            $"{Stone} 100 1 1 0 60 20");
        world.Text(2095602, "Worth %d");
        world.Rules.UpgradeCategory.Add(100);
        listener = world.Run.Make<Listener>();
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void Everything_is_shown_in_its_order_and_only_what_has_no_row_is_left_out()
    {
        // Both 77 and 0 are skipped, so the Stone follows the Ticket directly.
        QorItemGetInfo[] given = [new(Ticket, true), new(Missing, true), new(0, true), new(Stone, true)];
        var reveal = Open();
        Assert.True(reveal.Init([.. given], true, true, true));

        Assert.Equal(Ticket, reveal.ItemInfo.itemId);
        Assert.Equal("×5", reveal.itemClearanceLabel.Text);
        world.Run.Seconds(Enough);
        Touch();
        world.Run.Seconds(1);
        Assert.Equal(Stone, reveal.ItemInfo.itemId);
        Assert.Equal("Worth 20", reveal.infoLabels[0].Text);
        // Nothing may be reported while the last item is still to be tapped away.
        Assert.Empty(listener.Heard);
        world.Run.Seconds(Enough);
        Touch();
        world.Run.Seconds(1);

        // First the screen is free, then all is over; each is notified once.
        Assert.Equal(["free", "over"], listener.Heard);
        // The variable still holds its reference; the comparison is true because a destroyed
        // component counts as equal to null.
        Assert.True(reveal == null);
        Assert.Contains(world.Run.Errors, error => error.Contains($"{Missing}"));
        // Showing an item must leave the caller's own list entries as they were.
        Assert.All(given, item => Assert.True(item.newFlag));
    }

    [Fact]
    public void One_tap_lays_everything_out_and_the_next_goes_on()
    {
        var reveal = Open();
        reveal.Init([new(Stone, true), new(Ticket, true)], true, true, true);
        world.Run.Seconds(0.6f);
        Touch();
        world.Run.Seconds(0.1f);
        // The Stone has rank 1 and so two stars; the tap made both appear at once instead of one
        // after the other.
        Assert.Equal(2, reveal.stars.StarSprite.Count(star => star.Object.Active));
        // A double tap must not skip the item.
        Touch();
        Assert.Equal(Stone, reveal.ItemInfo.itemId);
        world.Run.Seconds(0.5f);
        Touch();
        world.Run.Until(() => reveal.ItemInfo.itemId == Ticket);
        // Who has tapped one entrance away doesn't wait for the next, and still sees what came.
        world.Run.Frames(2);
        Assert.True(reveal.stars.StarSprite[0].Object.Active);
        Touch();
        Assert.Equal(Ticket, reveal.ItemInfo.itemId);
    }

    [Fact]
    public void At_the_bells_each_thing_has_its_own_entrance()
    {
        var reveal = Open();
        // This overload takes the kinds of slot. The taps are much like those of the test above,
        // but here the second item starts its entrance from the beginning, with no star shown yet.
        reveal.Init([new(Stone, true), new(Ticket, true)], false, true, QorSlotTypes.PremiumSlot, true, QorSlotTypes.PremiumSlot, null);
        world.Run.Seconds(0.6f);
        Touch();
        world.Run.Seconds(0.5f);
        Touch();
        world.Run.Until(() => reveal.ItemInfo.itemId == Ticket);
        world.Run.Frames(2);
        Assert.DoesNotContain(reveal.stars.StarSprite, star => star.Object.Active);
    }

    [Fact]
    public void Without_anything_to_show_the_caller_goes_on_at_once()
    {
        var reveal = Open();
        // Init answers false, yet both messages still come, so a caller that waits for them isn't
        // left hanging.
        Assert.False(reveal.Init([], true, true, true));
        world.Run.Frames(2);
        Assert.Equal(["free", "over"], listener.Heard);
        Assert.True(reveal == null);
    }

    /// <summary>
    /// Outside a roll, the number owned already holds this copy and those waiting: 3 owned with 1
    /// waiting leave 1 before this one, so the old text is empty and the new one +1. In a roll
    /// nothing is taken off. With 12 owned the texts stop at +10 and +11.
    /// </summary>
    [Theory]
    [InlineData(1, 0, false, "", "")]        // the first one is no further copy
    [InlineData(3, 0, false, "+1", "+2")]
    [InlineData(3, 1, false, "", "+1")]      // one more is still to come
    [InlineData(1, 0, true, "", "+1")]       // nothing of a roll is owned yet
    [InlineData(12, 0, true, "+10", "+11")]
    public void A_companion_that_was_known_counts_its_copies(int owned, int waiting, bool isRoll, string before, string now)
    {
        world.Own(Member, owned);
        var reveal = Open();
        reveal.Init([.. Enumerable.Repeat(new QorItemGetInfo(Member, false), 1 + waiting)], false, true, QorSlotTypes.PremiumSlot, true,
            isRoll ? QorSlotTypes.RedrawSlotPlus : QorSlotTypes.PremiumSlot, null);
        // The old label is switched on even when its text is empty; only a first copy leaves it
        // off.
        Assert.Equal(now != "", reveal.oldLevelLabel.Enabled);
        if (now == "")
            return;
        Assert.Equal((before, now), (reveal.oldLevelLabel.Text, reveal.newLevelLabel.Text));
        // The old number is shown during the entrance and gives way to the new one at its end.
        world.Run.Seconds(Enough);
        Assert.Equal((false, true), (reveal.oldLevelLabel.Enabled, reveal.newLevelLabel.Enabled));
    }

    /// <summary>
    /// StarAt counts from 0, so 1 is added for reading. Rank 4 has five stars and starts at the
    /// third, then goes left and right in turn. Rank 9 has ten, starts at the fifth and goes right
    /// first.
    /// </summary>
    [Theory]
    [InlineData(0, "1")]
    [InlineData(4, "3 2 4 1 5")]
    [InlineData(9, "5 6 4 7 3 8 2 9 1 10")]
    [InlineData(10, "6 5 7 4 8 3 9 2 10 1 11")]
    public void Stars_knock_in_from_the_middle(int rank, string order) =>
        Assert.Equal(order, string.Join(' ', Enumerable.Range(0, rank + 1).Select(turn => QorTicketGetPerform.StarAt(rank, turn) + 1)));

    [Fact]
    public void What_has_improved_shows_old_beside_new_values()
    {
        const int weapon = 10001;
        world.Rules.WeaponCategory.Add(1);
        world.Table("itemdatas", "item_id category rank text power_lv2 power_lv3 expball_lv2 expball_lv3", $"{weapon} 1 1 0 32 38 3200 6400");
        world.Text(2095600, "Attack %d");
        world.Text(2095601, "Learned %d");
        var show = Objects.Instantiate(UpgradeShow.Template)!.Get<QorUpgradePerform>()!;
        show.SetFinishEventReceiver(listener.Object, nameof(Listener.Improved));
        Assert.True(show.Init(weapon, 4, 3, true, 0));
        // The old side is level 2 with its learning full, 3,200 of 3,200; the new side is level 3
        // and starts again at 0 of 6,400.
        Assert.Equal(["Attack 32", "Learned 3,200/3,200", ""], show.oldLabels.Select(label => label.Text));
        Assert.Equal(["Attack 38", "Learned 0/6,400", ""], show.newLabels.Select(label => label.Text));

        // The first moment is no time to skip: a second tap on the button may follow.
        Touch();
        world.Run.Seconds(1);
        Assert.Empty(listener.Heard);
        Touch();
        world.Run.Seconds(1);
        Assert.Equal(["improved"], listener.Heard);
        Assert.True(show == null);
    }

    [Fact]
    public void The_show_leaves_no_garbage_while_it_is_looked_at()
    {
        Open().Init([new(Stone, true)], false, true, true);
        world.Run.Seconds(Enough);
        // The wait before this keeps what the entrance allocates out of the count.
        Assert.Equal(0, Garbage.Of(() => world.Run.Frames(20)));
    }

    QorNewItemGet Open()
    {
        // The receivers are set before Init because with an empty list the messages follow within
        // two frames. They are found by method name, so nameof keeps them right when a method is
        // renamed.
        var reveal = Objects.Instantiate(RevealScreen.Template)!.Get<QorNewItemGet>()!;
        reveal.SetFinishEventReceiver(listener.Object, nameof(Listener.Over));
        reveal.SetMaskFadeEventReceiver(listener.Object, nameof(Listener.Free));
        return reveal;
    }

    /// <summary>
    /// A tap takes four frames, two held and two released, so that the screen sees both the press
    /// and the release. Tests that measure time have to allow for them.
    /// </summary>
    void Touch()
    {
        Input.Press(new(5, 5));
        world.Run.Frames(2);
        Input.Release();
        world.Run.Frames(2);
    }

    public class Listener : Component
    {
        public List<string> Heard = [];

        public void Improved(QorUpgradePerform show) => Heard.Add("improved");

        public void Over(QorNewItemGet reveal) => Heard.Add("over");

        public void Free(QorNewItemGet reveal) => Heard.Add("free");
    }
}
