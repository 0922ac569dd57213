/*
 * Drives a counting window for stones by its arrows, slider, text input and reel, and checks that
 * they agree on one count. The constructor makes the input and sound managers first, then the
 * window, and gives it a second to open. The count starts at 3, and each step goes on from the one
 * before.
 */
using Vantoria.Content.Preview.Rooms;

namespace Vantoria.Game.Tests.Ui;

public sealed class CountWindowTests : IDisposable
{
    readonly RulesRun world = new();
    readonly StoneCount count;

    /// <summary>The player has nine stones and needs seven.</summary>
    public CountWindowTests()
    {
        world.Run.Make<QorInputManager>();
        world.Run.Make<QorSoundManager2>(sounds => sounds.debugMute = true);
        count = Objects.Instantiate(Author.Template("Room", o => StoneCount.AddTo(o))).GetBelow<StoneCount>()!;
        world.Run.Seconds(1);
    }

    public void Dispose() => world.Dispose();

    /// <summary>
    /// The slider spans the nine stones owned, but the count stops at the seven needed: 1 means 9
    /// and is cut to 7, .5 means 4.5 and becomes 4. NaN changes nothing, an empty text gives 1,
    /// other text the highest count.
    /// </summary>
    [Fact]
    public void Every_way_leads_to_the_same_number_within_its_limits()
    {
        (Action Does, int Expected)[] steps =
        [
            (() => Arrow("ArrowButtonR"), 4),
            (() => count.OnSliderUseNumberChange(1), 7),
            (() => Arrow("ArrowButtonR"), 7),
            // Halves go to the even neighbour.
            (() => count.OnSliderUseNumberChange(.5f), 4),
            (() => count.OnSliderUseNumberChange(float.NaN), 4),
            (() => count.OnItemNumToNuseSubmit(""), 1),
            (() => count.OnItemNumToNuseSubmit("many"), 7),
            (() => count.OnItemNumToNuseSubmit("-3"), 0),
            (() => Arrow("ArrowButtonL"), 0),
            (() => Dial(5), 5),
        ];
        foreach (var (does, expected) in steps)
        {
            does();
            Assert.Equal((expected, expected.ToString(), expected / 9f), (count.Count, count.InputLabel.Text, count.ItemNumSetSlider.Value));
        }
        // The result and the price are updated.
        Assert.NotEqual("198", count.Change.After.Text);
        world.Run.Seconds(0.7f);
        Assert.Equal(("198", "1,100"), (count.Change.After.Text, count.Total.Count.Text));
    }

    [Fact]
    public void The_back_key_closes_the_reel_and_then_the_window()
    {
        count.TapNumInput();
        world.Run.Seconds(1);
        // Has no effect while the reel is open: the window stays and the count is still 3.
        count.TapOKButton();
        Assert.True(count.GoBack());
        world.Run.Seconds(1);
        Assert.Equal((true, 3), (count.DrawDialog, count.Count));
        Assert.True(count.GoBack());
        // GoBack is called only if the window is gone, and then has nothing left to close.
        Assert.False(count.DrawDialog || count.GoBack());
    }

    void Arrow(string name) => count.TapArrowButton(count.Object.GetAllBelow<ButtonMessage>().First(button => button.Object.Name == name).Object);

    void Dial(int number)
    {
        count.TapNumInput();
        world.Run.Seconds(1);
        // The wheel at index 1 holds the ones, so this dials a single digit.
        count.DramReel!.ReelScr[1].NowIndex = number;
        count.DramReel.TapOKButton();
    }
}
