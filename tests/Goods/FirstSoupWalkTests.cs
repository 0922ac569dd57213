/*
 * Follows the cooking lesson from the message on the map through the kitchen to the equipped
 * accessory. Each wait names the state that the next touch needs.
 */
namespace Vantoria.Goods.Tests;

/// <summary>The lesson in cooking, from the card on the map to the thing that is worn.</summary>
public sealed class FirstSoupWalkTests : IDisposable
{
    readonly WalkedGame game = new();

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Whoever_has_never_cooked_is_led_to_the_first_soup()
    {
        const int button = 970011;
        game.EnterMap();
        var (gold, buttons) = (Player.Gold, Player.GetItemNumInfo(button));
        // Set before the map is loaded again, which then has to greet the player with the message.
        QorDynamicStatusManager.Instance.ItemMixedLevel = 1;
        QorSceneManager.Instance.ChangeScene(SCENE.STAGE_SELECT);
        game.Until(() => Objects.First<QorStageSelectManager>() is { StagePhase: STAGE_PHASE.GENERIC_MESSAGE });
        game.Touch("TapOKButton");
        game.Until(() => Objects.First<QorMixedScene>() is { SceneMove: false });
        var kitchen = Objects.First<QorMixedScene>()!;

        // There is no way back yet.
        game.Touch("TapBack");
        // These touches find their buttons only if the one on the back button has changed nothing.
        game.Touch("TapCard");
        game.Touch("TapMixedItemButton");
        game.Touch("TapOK");
        game.Until(() => Player.GetItemNumInfo(button) == buttons + 1);
        // TapReveal returns false each time, so it never ends the wait; it only taps the reveal
        // between two looks at the dialog.
        game.Until(() => kitchen.qorMixedCheck.EquipDialog.CanTap || KitchenWalkTests.TapReveal(game));
        // The gold is the same as before: the first soup costs nothing, and the lesson counts as
        // done.
        Assert.Equal((gold, true, false), (Player.Gold, Player.GetTutorialsList(TutorialsType2.ItemMixed), kitchen.getTutorialsFlag()));

        game.Touch("TapOKButton");
        game.Until(() => !kitchen.qorMixedCheck.IsOpen);
        Assert.Equal(button, Player.GetAcceItemId());
        game.Touch("TapBack");
        game.Until(() => Objects.First<QorStageSelectManager>() is { StagePhase: STAGE_PHASE.SELECT_STAGE or STAGE_PHASE.MENU_OPEN });
        Assert.Empty(game.Run.Errors);
    }
}
