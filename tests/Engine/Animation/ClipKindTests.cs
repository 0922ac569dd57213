/*
 * Sends a clip through a packed template and back, then checks that the player made from it plays
 * the clip and that its curves and events are unchanged.
 */
namespace Vantoria.Engine.Tests.Animation;

public class ClipKindTests
{
    [Fact]
    public void A_player_finds_its_packed_clips_by_their_short_names()
    {
        using var run = new HeadlessRun();
        var clip = new Clip
        {
            Name = "small/hop",
            Length = 0.5f,
            Wrap = WrapMode.Loop,
            Tracks = [new()
            {
                // Holds the awkward cases for storage: an infinite tangent, a curve without keys,
                // and below them events with a text, a number or no argument.
                Path = "Body",
                Target = "scale",
                Curves = [new(new(0, 1, 0, float.PositiveInfinity), new(0.25f, 2, -1, 3)), Curve.Constant(1), new()],
            }],
            Events =
            [
                new() { Time = 0.1f, Operation = "Step" }, new() { Time = 0.2f, Operation = "Say", Argument = "hop" },
                new() { Operation = "Count", Argument = 3 },
            ],
        };
        var writer = new BundleWriter("P_Hopper");
        // The clip is given both as default and in the list, yet must come back as a single one.
        writer.Add(Author.Template("P_Hopper", o => o.With<ClipPlayer>(p => (p.Default, p.Clips) = (clip, [clip]))));

        var player = Objects.Instantiate(Bundle.Open(writer.ToBytes()).Load<Template>("P_Hopper"))!.Get<ClipPlayer>()!;

        // The short name is what follows the slash in small/hop. Nobody called Play, so the
        // default clip has started by itself.
        Assert.True(player.IsPlaying("hop"));
        var read = Assert.Single(player.Clips);
        Assert.Equal((0.5f, WrapMode.Loop), (read.Length, read.Wrap));
        Assert.Equal(clip.Tracks[0].Curves.Select(c => c.Keys.ToArray()), read.Tracks[0].Curves.Select(c => c.Keys.ToArray()));
        Assert.Equal(clip.Events, read.Events);
    }
}
