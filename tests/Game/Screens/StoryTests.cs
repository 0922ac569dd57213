/*
 * Plays a story of two parts and checks when each appears, where it ends up and what a tap does.
 * Nothing is shown until SceneInit; after that, NowTween counts the parts that are done. The
 * positions are read from the instantiated story, not from its template.
 */
using Vantoria.Game.Screens.Title;

namespace Vantoria.Game.Tests.Screens;

public sealed class StoryTests : IDisposable
{
    readonly HeadlessRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void Parts_are_shown_one_after_the_other_and_stay_where_they_arrived()
    {
        var story = Objects.Instantiate(Author.Template("Story", o => o.With<QorStoryManager>(s => s.Tween =
        [
            new() { Parts = Part(o), PositionEndTime = 0.3f, TotalEndTime = 0.5f },
            // A movement that ends before it begins never starts.
            new() { Parts = Part(o), PositionStartTime = 0.2f, PositionEndTime = 0.1f, TotalEndTime = 0.5f },
        ]))).Get<QorStoryManager>()!;
        SceneObject first = story.Tween[0].Parts!, second = story.Tween[1].Parts!;
        run.Frames(1);
        Assert.Equal((false, false), (first.ActiveSelf, second.ActiveSelf));

        story.SceneInit(null);
        run.Seconds(0.4f);
        // At 0.4 seconds the first movement is past its end at 0.3 and the part stands at its
        // goal, though the tween was given a Duration of 1. The second part waits for 0.5.
        Assert.Equal((true, false, 100f), (first.ActiveSelf, second.ActiveSelf, first.Transform.LocalPosition.X));
        run.Seconds(0.8f);
        // Both parts take 1 second and 1.2 have passed, so NowTween is 2, one past the last index.
        Assert.Equal((true, 0f, 2, false), (second.ActiveSelf, second.Transform.LocalPosition.X, story.NowTween, story.TweenCounting));
    }

    [Fact]
    public void A_tap_ends_a_part_with_everything_in_its_place()
    {
        var story = Objects.Instantiate(Author.Template("Story", o => o.With<QorStoryManager>(s => s.Tween =
            [
                new() { Parts = Part(o), PositionEndTime = 0.3f, TotalEndTime = 5 }, new() { Parts = Part(o), TotalEndTime = 5 },
            ]))).Get<QorStoryManager>()!;
        story.SceneInit(null);
        run.Frames(2);
        // Comes two frames in, long before the movement ends, so 100 can only come from the tap.
        story.TurnPage();
        run.Frames(2);
        Assert.Equal((1, 100f), (story.NowTween, story.Tween[0].Parts!.Transform.LocalPosition.X));
    }

    /// <summary>
    /// The tween starts disabled, so a part does not move before the story manager sets it going.
    /// </summary>
    static SceneObject Part(SceneObject o) =>
        o.Child("Part").With<PositionTween>(tween => (tween.To, tween.Duration, tween.Enabled) = (new(100, 0, 0), 1, false)).Object;
}
