/*
 * Checks the show that presents an item won in battle, from Init to the message that it has
 * finished. The constructor writes three items to the table, builds the show and names a
 * Listener's method as the receiver. That message matters most: it must come once, whether the
 * show ran until a touch or couldn't start, and the show must be gone afterwards.
 */
using Vantoria.Content.Hud;
using Vantoria.Game.Battle.Hud;

namespace Vantoria.Game.Tests.Battle.Hud;

public sealed class GiftShowTests : IDisposable
{
    readonly RulesRun rules = new();
    readonly QorTicketGetPerform show;
    readonly Listener owner;

    public GiftShowTests()
    {
        rules.Table("itemdatas", "id category rank clearance icon text", "940001 94 4 12 1 7", "940002 94 0 1200 1 7", "10001 1 3 5 1 7");
        show = Objects.Instantiate(GiftShow.Template())!.Get<QorTicketGetPerform>()!;
        // No skills, since they would need a bundle.
        (show.starSkillAssetPath, show.rankSkillManager) = ("", null);
        owner = rules.Run.Make<Listener>();
        show.SetFinishEventReceiver(owner.Object, nameof(Listener.Hear));
    }

    sealed class Listener : Component
    {
        public int Heard;

        /// <summary>
        /// Found by its name through SetFinishEventReceiver.
        /// </summary>
        public void Hear() => Heard++;
    }

    public void Dispose() => rules.Dispose();

    [Theory]
    [InlineData(0, "1")]
    [InlineData(3, "2 3 1 4")]
    [InlineData(4, "3 2 4 1 5")]
    [InlineData(8, "5 4 6 3 7 2 8 1 9")]
    public void Stars_appear_from_the_middle(int rank, string order) =>
        Assert.Equal(order, string.Join(' ', Enumerable.Range(0, rank + 1).Select(turn => QorTicketGetPerform.StarAt(rank, turn) + 1)));

    /// <summary>
    /// StarAt counts from zero, hence the added 1. Rank 3 has four stars: the left one of the
    /// middle pair comes first, then 3, 1 and 4.
    /// </summary>
    [Theory]
    [InlineData(940001, "×12", 60, 5)]
    [InlineData(940002, "×1200", 50, 1)]
    [InlineData(10001, "", 60, 4)]
    public void It_stays_until_it_is_touched(int item, string amount, float size, int stars)
    {
        Assert.True(show.Init(item, true));
        rules.Run.Seconds(0.2f);
        // A touch this early must not end the show, which still plays 3 seconds later.
        show.Touch(default);
        rules.Run.Seconds(3);
        Assert.Equal((true, 0), (show.IsPlay(), owner.Heard));
        // Four digits are set smaller, 50 and not 60, and the item of category 1 shows no amount
        // despite its clearance of 5.
        Assert.Equal((amount, size), (show.itemClearanceLabel!.Text, show.itemClearanceLabel.Transform.LocalScale.X));
        Assert.Equal(stars, show.starObjects.Count(star => star!.Active));
        // The places of the visible stars add up to zero, so they are centred whatever their
        // count.
        Assert.Equal(0, show.starObjects.Where(star => star!.Active).Sum(star => star!.Transform.LocalPosition.X), 0.01f);

        show.Touch(default);
        rules.Run.Seconds(2);
        Assert.Equal((1, true), (owner.Heard, show.Alive() == null));
        Assert.Empty(rules.Run.Errors);
    }

    [Theory]
    [InlineData(5)]
    [InlineData(940001)]
    public void A_show_that_cannot_begin_lets_the_battle_go_on(int item)
    {
        // Item 5 isn't in the table. This one is, but lacks the sprite for its icon.
        if (item == 940001)
            show.itemIconSprite = null;
        show.Init(item, true);
        rules.Run.Frames(3);
        Assert.Equal((1, true), (owner.Heard, show.Alive() == null));
    }
}
