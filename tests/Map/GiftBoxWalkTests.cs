/*
 * Drives the headless game through a visit to the gift boxes, from the training room and back
 * again. One walk opens a confirmation, leaves it by the back key at no cost, then opens a box for
 * good and follows the companion to the training, comparing item counts along the way. WalkedGame
 * carries the run, and room is filled only once the gift scene stands still, so the conditions
 * handed to GoBack may read it only after that.
 */
using Vantoria.Engine.Ui;
using SCENE_TYPE = Vantoria.Game.Screens.Party.Members.QorNPCUpgradeEquipScene.SCENE_TYPE;

namespace Vantoria.Map.Tests;

/// <summary>Walks from the training to the gift boxes, and back with the companion who has opened one.</summary>
public sealed class GiftBoxWalkTests : IDisposable
{
    const int SmallGift = 2570001;

    readonly WalkedGame game = new(hasDemo: true);
    QorMemberPlusOneScene room = null!;

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_companion_opens_a_box_gains_a_plus_and_goes_on_to_the_rope()
    {
        game.EnterRichMap();
        // Guests alone are listed; the one who gets the gift is none.
        Player.SetMemberUpgradFilterSettings([0, 0, 1]);
        game.OpenRoom<QorNPCUpgradeEquipScene>("MemberUpGrade");
        game.Touch("TapGiftButton");
        game.Until(() => Objects.First<QorMemberPlusOneScene>() is { SceneMove: false });
        room = Objects.First<QorMemberPlusOneScene>()!;
        // Both later checks are measured from these counts: unchanged after stepping back, then
        // one box less and one more of item 1.
        var (boxes, copies) = (Player.GetItemNumInfo(SmallGift), Player.GetItemNumInfo(1));

        game.Touch("TapRow");
        game.Touch("TapMemberListButton");
        game.Touch("TapCancelButton");
        game.Touch("TapNpcIcon");
        game.Touch("TapDetailButton");
        // The back key closes the windows one after the other, from the front.
        GoBack(() => !room.MemberPlusConfirmationDialog.Traits.IsShowDialog && room.MemberPlusConfirmationDialog.IsShowDialog);
        GoBack(() => !room.MemberPlusConfirmationDialog.IsShowDialog);
        Assert.Equal((boxes, copies), (Player.GetItemNumInfo(SmallGift), Player.GetItemNumInfo(1)));

        game.Touch("TapNpcIcon");
        game.Touch("TapPlusButton");
        // Until asks again and again, so any number of item windows is worked off before the
        // confirmation shows.
        game.Until(() =>
        {
            if (room.MemberUpGradeConfirmationDialog.IsShowDialog)
                return true;
            // Taps the received items away.
            if (Objects.First<QorNewItemGet>() != null)
                game.TouchAt(new(Screen.Width / 2f, 20));
            return false;
        });
        Assert.Equal((boxes - 1, copies + 1), (Player.GetItemNumInfo(SmallGift), Player.GetItemNumInfo(1)));

        game.Touch("TapOKButton");
        game.Until(() => Objects.First<QorNPCUpgradeEquipScene>() is { SceneMove: false });
        var training = Objects.First<QorNPCUpgradeEquipScene>()!;
        // Plus is expected one below the new count of item 1: with one copy before and two now, it
        // is 1.
        Assert.Equal((SCENE_TYPE.LVUP, 1, copies), (training.SceneType, training.Member.Job, training.Member.Plus));
        Assert.Empty(game.Run.Errors);
    }

    void GoBack(Func<bool> reached)
    {
        // The condition is checked once and not awaited, so the second after the key must be
        // enough for the window to close.
        game.Run.Seconds(1);
        Input.Type(Key.Escape);
        game.Run.Seconds(1);
        Assert.True(reached());
    }
}
