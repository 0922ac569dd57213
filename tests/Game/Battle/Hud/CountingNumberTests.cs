/*
 * Checks a number label that counts up or down to a new value. Each test sets a starting number,
 * begins a count with SetNumberAnime1 and lets time run, then looks at the shown value, the sound,
 * the limit callback or the label's place. The waits are chosen to fall clearly before or after
 * the end of a count, so changing a duration means changing the waits with it.
 */
using Vantoria.Game.Battle.Hud;

namespace Vantoria.Game.Tests.Battle.Hud;

public class CountingNumberTests
{
    static QorNumberAnimationGUI Number(HeadlessRun run) => run.Make<QorNumberAnimationGUI>(number =>
        (number.label, number.myTransform) = (number.Object.With<Label>(), number.Transform));

    [Theory]
    [InlineData(10, 1010, 11)]    // the first step comes at once
    [InlineData(1000, 0, 999)]
    [InlineData(3, 2, 2)]
    public void A_number_counts_to_its_value_in_half_a_second(long from, long to, long afterOneFrame)
    {
        using var run = new HeadlessRun();
        var number = Number(run);
        number.SetNumber(from, true);

        Assert.True(number.SetNumberAnime1(to, true));
        run.Frames(1);
        // One frame moves the number by one, whatever the distance: 10 to 1010 shows 11, and 3 to
        // 2 has already arrived.
        Assert.Equal(afterOneFrame, number.GetDispNumber());
        run.Seconds(0.3f);
        // After 0.3 seconds a longer way must still be under way, while a way of one step is done.
        // The next 0.3 seconds pass the half second.
        Assert.Equal(to < from - 1 || to > from + 1, number.GetDispNumber() != to);
        run.Seconds(0.3f);
        Assert.Equal(to.ToString(), number.label!.Text);
        // A count to the value that is already shown is refused.
        Assert.False(number.SetNumberAnime1(to, true));
    }

    [Theory]
    [InlineData("arrives")]
    [InlineData("is overtaken")]
    [InlineData("is hidden")]
    public void The_sound_of_a_count_ends_when_it(string how)
    {
        using var run = new HeadlessRun();
        var source = Author.Template("Sound", o => o.With<AudioSource>());
        var sounds = run.Make<QorSoundManager2>(sounds => (sounds.audioAssetObj, sounds.presetAudios) = (source, [SoundTests.Clip("count", 0.2f)]));
        var number = Number(run);
        number.soundAssetPath = "count";
        number.SetNumber(0, false);
        // An arriving count takes 0.5 seconds, so it sounds at 0.4 and is silent at 0.9. The
        // others would go on for 5 seconds, so their silence at 0.9 can come only from being
        // overtaken or hidden.
        number.SetNumberAnime1(1000, how == "arrives" ? 0.5f : 5, false);
        run.Seconds(0.4f);
        Assert.Contains(sounds.GetAllBelow<AudioSource>(), sound => sound.Playing);

        if (how == "is overtaken")
            number.SetNumber(1000, false);
        else if (how == "is hidden")
            number.Object.SetActive(false);
        run.Seconds(0.5f);
        Assert.DoesNotContain(sounds.GetAllBelow<AudioSource>(), sound => sound.Playing);
    }

    [Fact]
    public void The_limit_is_told_each_time_it_is_reached()
    {
        using var run = new HeadlessRun();
        var number = Number(run);
        var told = 0;
        number.onValueLimit.Add(() => told++);
        number.SetLimitNumber(100);

        // With the limit at 100, the counts to 120 and 100 reach it from below. The one to 50
        // falls under it, and 110 starts from the limit and so isn't told again: two calls.
        foreach (var value in (ReadOnlySpan<long>)[120, 50, 100, 110])
        {
            number.SetNumberAnime1(value, true);
            run.Seconds(0.7f);
        }
        Assert.Equal(2, told);
    }

    /// <summary>A pooled row gets its numbers before it is shown.</summary>
    [Fact]
    public void A_number_that_was_hidden_when_it_was_set_keeps_its_place()
    {
        using var run = new HeadlessRun();
        var row = new SceneObject("Row").Off();
        var label = row.Child("Count").At(50, 0).Scaled(20, 20).With<Label>();
        var number = label.Object.With<QorNumberAnimationGUI>(n => (n.label, n.myTransform) = (label, label.Transform));
        number.SetNumber(1234, true);
        var shown = label.Transform.LocalPosition.X;

        row.SetActive(true);
        number.SetNumber(7, true);
        number.SetNumber(1234, true);
        // Setting a number moves the label right from its place at 50. If the moved place were
        // taken for the starting place once the row is shown, the shift would be added twice.
        Assert.Equal(shown, label.Transform.LocalPosition.X, 0.01f);
        Assert.InRange(shown, 51, 100);
    }
}
