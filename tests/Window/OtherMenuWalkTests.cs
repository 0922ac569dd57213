/*
 * Opens each entry of the other menu in turn and taps back until the top page shows again. All
 * pages share one game and one menu, so each has to return to the top before the next is opened.
 */
using STAGE_PHASE = Vantoria.Game.Screens.StageSelect.QorStageSelectController.STAGE_PHASE;
using OTHER_TYPE = Vantoria.Game.Screens.Title.QorOtherBase.OTHER_TYPE;

namespace Vantoria.Window.Tests;

public sealed class OtherMenuWalkTests : IDisposable
{
    readonly WalkedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Every_page_opens_and_leads_back_to_the_map()
    {
        game.EnterMap();
        game.Tap("Button");
        game.Until(() => Objects.First<QorStageSelectManager>()!.StagePhase == STAGE_PHASE.MENU_OPEN);
        game.Run.Seconds(1);
        game.Tap("Other");
        game.Until(() => Objects.First<QorOtherMainScene>()?.GetSceneMove() == false);
        var menu = Objects.First<QorOtherMainScene>()!;

        // The top page is left out because each walk starts and ends there.
        foreach (var type in menu.otherEntryArray.Select(entry => entry.otherType).Where(type => type != OTHER_TYPE.OT_TOP))
        {
            menu.Forward(OTHER_TYPE.OT_TOP, type);
            game.Run.Seconds(1);
            Assert.Equal(type, menu.ProcessOtherType);
            Assert.NotEqual("", menu.backButton.TitleLabel!.Text);
            // Five taps back are allowed: a page two levels deep needs two, and one still not at
            // the top after five fails.
            for (var step = 0; menu.ProcessOtherType != OTHER_TYPE.OT_TOP; step++)
            {
                Assert.True(step < 5, $"{type} does not lead back");
                menu.TapBackButton();
                game.Run.Seconds(1);
            }
        }
        Assert.Empty(game.Run.Errors);

        menu.TapBackButton();
        // The variable itself never changes; the menu compares equal to null once it is destroyed.
        game.Until(() => menu == null);
    }
}
