/*
 * Spends coins in the older training, lesson and upgrade screens and checks when the spending
 * reaches the player's data. The training room and the lessons keep a running amount and level of
 * their own and hand them over later, so the first test compares room and player before and after
 * leaving. The second test takes one accessory through choice, materials, upgrade and putting on.
 * Both restart the game and enter again, which shows that the result was really saved.
 */
namespace Vantoria.Rooms.Tests;

/// <summary>Behind the doors of the older halls things are bought, and the server has them.</summary>
public sealed class OlderHallWalkTests : IDisposable
{
    /// <summary>The server refuses one request, and the game goes on.</summary>
    readonly WalkedGame game = new(hasDemo: true, failOnce: "levelupnpc=10000087");

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Companions_and_skills_are_raised_for_coins_which_are_paid_when_the_room_is_left()
    {
        game.EnterRichMap();
        var shop = game.OpenOlder<QorShopScene>(SCENE.ITEMSELL);
        var gold = Player.Gold;
        game.Tap("ButtonHire");
        var room = game.Enter<QorShopHire>();
        var (who, level) = (room.Member.JobID, room.Member.Level);

        // The refused item was not bought, and the screen can be left.
        Climb();
        // The room has climbed one level, but the player's gold and level stay untouched until the
        // room is left.
        Assert.Equal((gold, level), (Player.Gold, Player.GetItemLevel(who)));
        // Leaving sends the raise, which the server refuses this once. The message is closed, and
        // the room stays open with its old gold and level.
        room.TapBack();
        game.Touch("TapOK");
        game.Until(() => !room.IsBusy);
        Assert.Equal((gold, level), (room.NowGold, room.Member.Level));

        Climb();
        Climb();
        var left = room.NowGold;
        room.TapBack();
        game.Until(() => !shop.SceneMove);
        // The second departure is accepted and books both climbs together.
        Assert.Equal((left, level + 2), (Player.Gold, Player.GetItemLevel(who)));

        game.Tap("ButtonLearn");
        var lessons = game.Enter<QorShopLearn>();
        game.Until(() => !lessons.IsBusy);
        var (job, skill) = (lessons.LearnFrame.JobID, lessons.NowLevel);
        game.Touch("ButtonTap");
        game.Until(() => !lessons.IsBusy);
        // As in the other room, the lesson has raised only the screen's own level so far. JobID
        // counts from 1 and GetSkillLevel from 0, so job 3 is looked up as 2.
        Assert.Equal((skill + 1, skill, left), (lessons.NowLevel, Player.GetSkillLevel(job - 1), Player.Gold));
        left = lessons.NowGold;
        // The lesson is also saved when the program is closed here.
        game.Restart();
        game.EnterRichMap();
        Assert.Equal((left, skill + 1, level + 2), (Player.Gold, Player.GetSkillLevel(job - 1), Player.GetItemLevel(who)));

        // The companion who has opened a gift is trained next.
        QorDynamicStatusManager.Instance.Handover.TrainAfterGift(4);
        Assert.Equal(4, game.OpenOlder<QorShopHire>(SCENE.MEMBER_UPGRADE).Member.Job);

        void Climb()
        {
            // The target is fixed before the touch, so the wait ends only when exactly one level
            // has been gained and the room is free again.
            var next = room.Member.Level + 1;
            game.Touch("ButtonTap");
            game.Until(() => room.Member.Level == next && !room.IsBusy);
        }
    }

    [Fact]
    public void A_thing_is_chosen_beaten_to_its_next_level_and_put_on()
    {
        game.EnterRichMap();
        game.OpenOlder<QorUpGradeMainScene>(SCENE.ITEM_UPGRADE);
        game.Tap("Item");
        var room = game.Enter<QorUpGradeScene>();
        // Needs an accessory at level 3 with rank above 2 that is ready for its next level; First
        // throws if the player owns none.
        var thing = Player.InventoryInfoDict.Values.First(owned => owned is { itemMaster: 1, itemLevel: 3 } && Player.GetItemRank(owned.itemId) > 2
            && Player.GetItemCategory(owned.itemId) == (int)ItemCategory.ACCSE).itemId;
        // Nothing lies on the anvil yet.
        Refuse();

        Choose(thing);
        game.Touch("GoToSelectItemSozai");
        game.Touch("TapRandomSelectionButton");
        // The price depends on the chosen materials, so it is read after the selection and before
        // the upgrade takes the gold.
        var left = Player.Gold - room.Anvil.Choice.Price;
        Assert.True(room.Anvil.Choice.IsFull);
        game.Touch("TapUpGradeButton");
        // The question may or may not appear, so it is answered whenever its button is found,
        // until the confirmation can be tapped.
        game.Until(() =>
        {
            // Many rare materials are asked about first.
            if (Taps.FindButton("TapYes", out var yes))
                game.TouchAt(yes);
            return room.Anvil.UpGradeConfirmationDialog.CanTap;
        });
        game.Touch("TapOkButton");
        game.Until(() => Player.GetItemLevel(thing) == 4);
        // Going back is repeated because the screen may not accept it at once; the offer to put
        // the thing on ends the loop.
        game.Until(() =>
        {
            room.inputBackButtonEvent();
            return room.QuickEquip.isShowMove;
        });
        game.Touch("TapOKButton");
        game.Until(() => Player.GetDeckInfo(0).AccesID == thing);
        Assert.Equal((left, 0), (Player.Gold, room.SelectedItem));
        // At its new level there is something to learn first.
        game.Until(() => !room.QuickEquip.isShowMove && !room.IsBusy);
        Choose(thing);
        Refuse();
        Assert.Empty(game.Run.Errors);

        game.Restart();
        game.EnterRichMap();
        Assert.Equal((left, 4, thing), (Player.Gold, Player.GetItemLevel(thing), Player.GetDeckInfo(0).AccesID));

        void Refuse()
        {
            // Asking for materials must bring a message and leave the room at the choice of the
            // item. This holds with nothing chosen as well as with a thing that cannot be raised
            // now.
            game.Touch("GoToSelectItemSozai");
            game.Touch("TapOK");
            game.Until(() => !room.IsBusy);
            Assert.Equal(QorUpGradeScene.UpgradeStatus.SelectMasterItem, room.progressStatus);
        }

        void Choose(int item)
        {
            // Pages are turned only to the right, so the item must lie on the front page or on a
            // later one.
            while (Place() < 0)
            {
                room.Pages.TapArrow(room.Pages.ArrowR!);
                game.Until(() => !room.IsBusy);
            }
            room.Pages.Front!.Tapped!(Place());

            // Places count from 0, so -1 has to stand for "not on this page"; the usual default of
            // 0 would look like the first place.
            int Place() => room.Pages.Front!.Shown.Where(shown => shown.Value.iconId == item).Select(shown => shown.Key).FirstOrDefault(-1);
        }
    }
}
