/*
 * Checks the bodies and animations of units, enemies and pets as they are generated, without a
 * battle. The first test builds each toy's node tree and looks up what its clips move, and how
 * loops end. The second draws companions as black outlines in bit masks and compares each pair by
 * the share of pixels they have in common.
 */
using System.Numerics;
using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Motion;
using Vantoria.Content.World;
using Vantoria.Content.World.Families;

namespace Vantoria.Content.Tests;

public class ToyTests
{
    /// <summary>
    /// People are built by Figure with clips for toys, creatures by Creature with clips of their
    /// own kind. Enemies that have a Voice are left out.
    /// </summary>
    static IEnumerable<(string Name, Skeleton Skeleton, Clip[] Clips)> Toys =>
    [
        .. Units.All.Select(unit => Trades.Of(unit.Name.En)).Append(Warden.In(980001))
            .Select(trade => (trade.Face.ToString(), Figure.Make(trade).Skeleton, ClipMaker.ForToy(trade.Manner))),
        .. Enemies.All.Where(enemy => enemy.Voice == null).Select(enemy => Hush.Of(enemy.Model))
            .Concat(Pets.All.Select(pet => Friends.Of(pet.Name.En)))
            .Select(kind => (kind.Face.ToString(), Creature.Make(kind).Skeleton, ClipMaker.ForCreature(kind.Manner))),
    ];

    /// <summary>A track without its node is skipped in silence: a limb would stay stiff. A loop that does not close jerks at each turn.</summary>
    [Fact]
    public void Clips_move_nodes_that_are_there_and_loops_close()
    {
        // The texts name clip and track but not the toy, so a fault in a clip that many toys share
        // is listed once.
        var faults = new SortedSet<string>();
        foreach (var (name, skeleton, clips) in Toys)
        {
            var body = Author.Template(name, o => ToyParts.AddBody(o, skeleton, 2, clips)).Transform;
            foreach (var clip in clips)
                foreach (var track in clip.Tracks)
                {
                    if (body.Find(track.Path) == null)
                        faults.Add($"{clip.Name}: there is no {track.Path}");
                    // The ends are compared as rotations and not curve by curve, so a track that
                    // finishes a full circle further on still closes.
                    if (clip.Wrap == WrapMode.Loop && track.Target == "euler" && Maths.Angle(Turn(track, 0), Turn(track, clip.Length)) > 1)
                        faults.Add($"{clip.Name}: {track.Path} jumps");
                }
        }
        Assert.Empty(faults);

        static Quaternion Turn(Track track, float time) => Maths.Euler(track.Curves[0].At(time), track.Curves[1].At(time), track.Curves[2].At(time));
    }

    /// <summary>In a crowded battle colour alone does not distinguish the units.</summary>
    [Fact]
    public void Companions_differ_in_their_black_shapes()
    {
        const int side = 60;
        // The highest share of common pixels among those that either shape covers. With 700 in
        // common out of 800, the share is 0.875 and the pair is reported.
        const float alike = .80f;
        // Sun and soot change only the colours.
        string[] names = [.. Units.All.Except(SunAndSoot.Family.Members).Select(unit => unit.Name.En)];
        var shapes = new ulong[names.Length][];
        // Each run writes only the slot of its own index, so the parallel loop needs no lock.
        Parallel.For(0, names.Length, i => shapes[i] = Portrait.Figure(Trades.Of(names[i]), isDraft: true).Outline(new(-1.8f, -.2f), 3.6f, side));

        // b stays below a, so each pair comes up once and nobody is compared with himself.
        var pairs = from a in Enumerable.Range(0, shapes.Length)
                    from b in Enumerable.Range(0, a)
                    let both = Pixels(a, b, (x, y) => x & y)
                    let either = Pixels(a, b, (x, y) => x | y)
                    where both > alike * either
                    select $"{names[a]} and {names[b]}: {both / (float)either:0.00}";
        var found = string.Join("\n", pairs);
        Assert.True(found == "", found);

        int Pixels(int a, int b, Func<ulong, ulong, ulong> join) => shapes[a].Zip(shapes[b], (x, y) => BitOperations.PopCount(join(x, y))).Sum();
    }
}
