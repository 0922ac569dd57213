/*
 * Checks the rules that fit figures, places, texts and dialogs to the screen. All tests share a
 * world with a display of 1024 × 614, the design size, and those about other screens replace the
 * display before they ask for a result.
 */
namespace Vantoria.Game.Tests;

public sealed class DisplayRuleTests : IDisposable
{
    readonly RulesRun world = new(new HostOptions { Width = 1024, Height = 614 });

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_hidden_rope_makes_no_figure_wider()
    {
        var toy = world.Run.Make<QorAvatar>();
        var rope = new SceneObject("Rope").With<MeshRenderer>();
        // Without keepWorld the position below counts from the toy, so the rope reaches 4 to its
        // left.
        rope.Transform.SetParent(toy.Transform, keepWorld: false);
        rope.Transform.LocalPosition = new(-4, 0, 0);
        Assert.Equal(-4, FigureReach.Of(toy, withTools: true).Left);
        rope.Enabled = false;
        Assert.Equal(0, FigureReach.Of(toy, withTools: true).Left);
    }

    /// <summary>
    /// The measures are turned so that the longer side comes first, and a screen of twice the
    /// design size is halved. 2340 × 1080 is long, 1920 × 1080 is not.
    /// </summary>
    [Theory]
    [InlineData(2048, 1228, 1024, 614, false)]    // twice the design: counted in larger pixels
    [InlineData(1080, 1920, 1920, 1080, false)]
    [InlineData(2340, 1080, 2340, 1080, true)]
    public void The_screen_is_measured_long_side_first(int width, int height, int countedWidth, int countedHeight, bool isLong)
    {
        var screen = new ScreenMeasures(width, height);
        Assert.Equal((countedWidth, countedHeight, isLong), (screen.Width, screen.Height, screen.IsLong));
    }

    /// <summary>
    /// At 2048 × 1000 the design height of 614 makes the width 1257.5, which is 116.7 more than the
    /// design on each side: 100 becomes 216.7. Upright, the same amount goes to y. A screen
    /// narrower than the design moves the place inwards.
    /// </summary>
    [Theory]
    [InlineData(1060, 614, false, 100, 50)]    // nearly the design
    [InlineData(2048, 1000, false, 216.7f, 50)]
    [InlineData(2048, 1000, true, 100, 166.6f)]
    [InlineData(1024, 768, false, 18, 50)]
    public void Places_keep_their_distance_to_the_edge(int width, int height, bool isUpright, float x, float y)
    {
        world.Rules.Display = new(width, height);
        world.Scenes.ScreenAcpect = isUpright ? QorSceneManager.SCREEN_ACPECT.VERTICAL : QorSceneManager.SCREEN_ACPECT.HORIZONTAL;
        var place = new Vector3(100, 50, 7);
        var moved = world.Rules.DifferenceGUI(place);
        Assert.Equal(new Vector3(x, y, 7), moved, (a, b) => Vector3.Distance(a, b) < 0.1f);
        // Places on the opposite side move as a mirror image. The minus is applied before "with",
        // so Z is 7 on both sides.
        Assert.Equal(-moved with { Z = 7 }, world.Rules.DifferenceGUI(-place with { Z = 7 }));
    }

    /// <summary>
    /// A line holds 2 full-width letters or 4 narrow ones. Colour tags take no room, and a closing
    /// tag stays on the line that it ends. Text that ends with a full line gets no break after it,
    /// and an emoji counts as one full-width letter that is not torn apart. A bracket that never
    /// closes leaves the text as it is.
    /// </summary>
    [Theory]
    [InlineData("abcdef", "abcd\nef")]
    [InlineData("abcあd", "abc\nあd")]    // a full-width letter that does not fit
    [InlineData("abcd\nef", "abcd\nef")]
    [InlineData("[ff0000]abcd[-]ef", "[ff0000]abcd[-]\nef")]
    [InlineData("ab[ff0000]cd[-]", "ab[ff0000]cd[-]")]
    [InlineData("abc[def", "abc[def")]
    [InlineData("ab😀cd", "ab😀\ncd")]
    public void Help_texts_break_at_full_lines(string text, string broken) => Assert.Equal(broken, world.Rules.UpdateIndentionText(text, 2, 9));

    /// <summary>
    /// Switching on twice must not need two switches off, so the state is not a counter.
    /// </summary>
    [Fact]
    public void The_pop_up_camera_needs_one_switch_off()
    {
        var camera = world.Rules.PopUpCamera = world.Run.Make<Camera>();
        world.Rules.setPopUpCamera(true);
        world.Rules.setPopUpCameraOn();
        Assert.Equal(ClearMode.Depth, camera.Clear);
        world.Rules.setPopUpCamera(false);
        Assert.Equal(ClearMode.Nothing, camera.Clear);
    }

    [Fact]
    public void A_long_name_is_squeezed_but_stays_readable()
    {
        var label = world.Run.Make<Label>();
        label.Text = "[ff0000]MMMMMMMM[-]";
        // Measured without the colour tags, which the method must leave out of its own measurement
        // too.
        var width = Font.BuiltIn.PrintedSize("MMMMMMMM").X;

        world.Rules.AdjustmentTextFontSize(label, 20, width * 20, 15);
        Assert.Equal(new Vector3(20, 20, 1), label.Transform.LocalScale);
        world.Rules.AdjustmentTextFontSize(label, 20, width * 10, 15);
        // Half the room halves the width to 10, but the height stops at the minimum of 15.
        Assert.Equal(new Vector3(10, 15, 1), label.Transform.LocalScale);
    }

    [Fact]
    public void A_download_is_announced_once_for_each_version()
    {
        world.Text(800002074, "WorldMapWarning");
        world.Run.Make<QorPopUpManager>();
        Assert.True(Warns());
        Assert.False(Warns());
        // A new version makes the earlier announcement void.
        world.User.AppVersion = "9.9.9";
        Assert.True(Warns());

        // The dialog's answer ends the wait, which comes at the end of a frame.
        bool Warns()
        {
            // Reset before each try, so that true can only come from a dialog of this call.
            world.Rules.loadingWarningDialogClose = false;
            world.Rules.StartRoutine(world.Rules.WaitDownloadDialogCheck(QorGenericFunction.LOADING_TYPE.WORLD_MAP));
            world.Run.Frames(2);
            return world.Rules.loadingWarningDialogClose;
        }
    }
}
