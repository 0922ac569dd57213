/*
 * Checks the cover that hides the screen during a change and the tips shown on it. Each fade is
 * started on the shared fades object, then time is run on and the visible and the touch-blocking
 * objects are looked at. The tips come as JSON from the Tip helper and are filtered by date, level
 * and switch before one is drawn by weight.
 */
using Vantoria.Game.Tests.Screens;

namespace Vantoria.Game.Tests;

public sealed class FadeTests : IDisposable
{
    readonly HeadlessRun run = new();
    readonly QorFadeSingleton fades;

    public FadeTests() => fades = run.MakeFades();

    public void Dispose() => run.Dispose();

    [Fact]
    public void The_screen_is_covered_takes_no_touches_and_is_given_back()
    {
        run.Frames(1);
        Assert.False(fades.fadeCollisionObject.Active);

        var covered = fades.StartRoutine(fades.WaitBlackOut(0.3f))!;
        run.Frames(2);
        // Touches are blocked from the start of the fade, not only when the screen is black.
        Assert.True(fades.fadeCollisionObject.Active);
        run.Until(() => covered.Done, 0.5f);
        Assert.True(fades.CheckFadeOut());
        Assert.Equal(1, fades.fadeRenderer.Material!.Color.A);

        fades.FadeIn(0.3f);
        // Counts as uncovered as soon as the fade begins, although the cover is still visible.
        Assert.False(fades.CheckFadeOut());
        // What shows through can be touched.
        run.Seconds(0.2f);
        Assert.Equal((true, false), (fades.fadeMainObject.Active, fades.fadeCollisionObject.Active));
        run.Seconds(0.2f);
        Assert.False(fades.isFade || fades.fadeMainObject.Active || fades.fadeCollisionObject.Active);
    }

    [Fact]
    public void A_tip_comes_over_the_screen_even_without_its_picture()
    {
        fades.UpdateTipsTable($"[{Tip(7, "A bell wakes what sleeps.")}]");
        // The screen is black already when the tip is asked for, and the tip must still appear.
        fades.BlackOut(0);
        run.Frames(1);

        var covered = fades.StartRoutine(fades.WaitTipsOut(0.3f, waitEnd: true))!;
        run.Until(() => covered.Done, 1);

        Assert.True(fades.CheckFadeOut() && fades.TipsDrawFlag && fades.mainPanelObject.Active);
        Assert.Equal("A bell wakes what sleeps.", fades.messageLabel.Text);
        fades.FadeIn(0);
        run.Frames(1);
        Assert.False(fades.TipsDrawFlag || fades.mainPanelObject.Active);

        // Without any tip that fits, the screen is covered all the same.
        fades.UpdateTipsTable($"[{Tip(7, "", on: 0)}]");
        fades.TipsOut(0.1f);
        run.Seconds(0.2f);
        Assert.True(fades.CheckFadeOut() && !fades.mainPanelObject.Active);
    }

    /// <summary>
    /// The run's clock stands at 2024-04-01 12:00:00, so the first tip is in its last second and
    /// the second starts a second too late. The level limits include both ends: 5 to 5 fits level
    /// 5. A date that can't be read excludes the tip without an exception.
    /// </summary>
    [Theory]
    [InlineData("2020-01-01", "2024-04-01 12:00:00", 5, 5, true)]    // the last moment counts
    [InlineData("2024-04-01 12:00:01", "2030-01-01", 1, 99, false)]
    [InlineData("2020-01-01", "2030-01-01", 6, 9, false)]
    [InlineData("soon", "2030-01-01", 1, 99, false)]
    public void A_tip_has_its_time_and_its_players(string from, string until, int low, int high, bool fits)
    {
        // Makes the dates mean the same moment on machines in any time zone.
        Clock.Zone = TimeZoneInfo.Utc;
        fades.UpdateTipsTable($"[{Tip(1, "", 1, from, until, low, high)}]");
        var fitting = new List<string>();
        Assert.Equal(fits ? 0 : -1, QorFadeSingleton.choiceTips(fades.GetTipsTable()!, fitting, level: 5));
        Assert.Equal(fits ? ["1"] : [], fitting);
    }

    [Fact]
    public void Tips_come_as_often_as_they_weigh()
    {
        fades.UpdateTipsTable($"[{Tip(1, "", weight: 1)}, {Tip(2, "", weight: 0)}, {Tip(3, "", weight: 3)}]");
        var times = new int[3];
        for (var i = 0; i < 1000; i++)
            times[QorFadeSingleton.choiceTips(fades.GetTipsTable()!, [], 1)]++;
        // Weight 1 of 4 in all gives about 250 of 1000 draws, with some room for chance. A weight
        // of zero is never drawn.
        Assert.InRange(times[0], 200, 300);
        Assert.Equal(0, times[1]);
    }

    /// <summary>
    /// Asking is what takes note of a new time: after 6 has replaced 5, the first answer is no and
    /// the next one yes. A caller therefore has to act on the first no.
    /// </summary>
    [Fact]
    public void New_tips_are_fetched_once()
    {
        fades.SetChachedTime(new() { ["tips_time"] = 5 });
        Assert.True(fades.isCurrent());
        fades.SetChachedTime(new() { ["tips_time"] = 6 });
        Assert.False(fades.isCurrent());
        Assert.True(fades.isCurrent());
    }

    /// <summary>
    /// A screen wider than the narrowest ratio keeps the height. Otherwise the height grows until
    /// the width is filled: 1024 × 0.5996 / 0.5625 = 1091.6, cut to 1091. The 767 comes from a
    /// product just below 768.
    /// </summary>
    [Theory]
    [InlineData(614, 1.6677524f, 1280f / 720, 614)]
    [InlineData(614, 1.6677524f, 1024f / 768, 767)]
    [InlineData(1024, 0.599609375f, 720f / 1280, 1091)]
    public void The_cover_fits_every_screen(int height, float narrowest, float ratio, int fitting) =>
        Assert.Equal(fitting, QorFadeSingleton.FittingHeight(height, narrowest, ratio));

    /// <summary>
    /// Makes the JSON of one tip, by default one that suits each level up to 99 and the whole
    /// decade. The message is inserted without escaping, so it must not contain quotation marks or
    /// backslashes.
    /// </summary>
    static string Tip(int id, string message, int on = 1, string from = "2020-01-01", string until = "2030-01-01", int low = 1,
        int high = 99, int weight = 1) =>
            $$"""{"tips_id":{{id}},"enable_flg":{{on}},"start_date":"{{from}}","end_date":"{{until}}","display_minlv":{{low}},"display_maxlv":{{high}},"prob":{{weight}},"pict_no":1,"tips_title":"","tips_message":"{{message}}"}""";
}
