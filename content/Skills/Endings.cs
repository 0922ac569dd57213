/*
 * Holds the look of each ending and packs them all into one template for the battle. Textures are
 * drawn by code: `Around` repeats a piece in a circle, `Rough` makes a broken outline, and `Flash`
 * and `Scrap` turn the results into materials. This happens while the static fields are set, so
 * the first use of the class pays for every texture. `Make` adds the sound names to the same
 * `Look` objects that `LookOf` hands out, so their sounds are filled in only once `Make` has run.
 */
using Vantoria.Content.Art;
using static System.MathF;

namespace Vantoria.Content.Skills;

/// <summary>
/// Effects of hits by their attacker: the shape and the edge of the flash, the light on the target, and the scraps that fly off. To add one, paint a
/// texture or two, add a few numbers here, and a line in Endings.Strikers.cs. <c>content -- blows endings</c> shows them side by side.
/// </summary>
internal static partial class Endings
{
    /// <summary>Number of variants of each sound.</summary>
    public const int Takes = 2;

    /// <summary>
    /// The part after the colon has to match the name that `Make` gives its template, or the
    /// address leads nowhere.
    /// </summary>
    public const string Asset = $"{BattleEffects.Bundle}:Endings";

    /// <summary>
    /// Each value of `BlowEnding` needs an entry, because `Make` looks up every one and throws on a
    /// gap. Shapes are drawn around 0, 0, and `-` binds tighter than `|`: the feather has its two
    /// slits cut first and its quill added after, so the slits don't cut the quill. Where pieces
    /// alternate by `i % 2`, an odd count puts two long ones side by side: of nine feathers,
    /// numbers 8 and 0 both reach 41. Steam and Chimes set `rise`, and the others `gravity`.
    /// Drawings are filled in white; their colours come from the numbers beside them.
    /// </summary>
    static readonly Dictionary<BlowEnding, BlowEndings.Look> looks = new()
    {
        [BlowEnding.Stars] = new()
        {
            flash = Blows.Star, scrap = BattleEffects.Star, edge = new(1, .8f, .34f), light = new(2.3f, 2.2f, 1.9f), scraps = new(1, .8f, .34f),
            otherScraps = new(1, .8f, .34f),
            life = MinMax.Between(.5f, .85f), spin = MinMax.Between(-300, 300), gravity = .5f, drag = 2.2f,
        },
        // The scraps sink long after the hit.
        [BlowEnding.Feathers] = new()
        {
            flash = Flash("feathers", Around(9, i => Shape.Line(0, 15, 0, i % 2 == 0 ? 41 : 33, 5.5f, 2.5f)) | Shape.Circle(0, 0, 17)),
            scrap = Scrap("feather",
                c => c.Fill(Shape.Oval(0, 3, 4.6f, 11) - Shape.Line(0, 3, 9, 8, .4f, 1.2f) - Shape.Line(0, -3, -9, 0, .4f, 1.2f)
                    | Shape.Line(0, 8, 0, -14, .7f, .9f), 0xFFFFFF, 1, .8f)),
            edge = new(.45f, .72f, .95f), light = new(1.8f, 2, 2.3f), scraps = Color.White, otherScraps = new(.62f, .8f, .96f), breadth = .78f,
            number = 1.1f, size = 1.5f, speed = 1.1f,
            life = MinMax.Between(.9f, 1.3f), spin = MinMax.Between(-150, 150), gravity = .12f, drag = 4.2f,
        },
        [BlowEnding.Splash] = new()
        {
            flash = Flash("splash",
                Around(8, i => Shape.Line(0, 0, 0, i % 2 == 0 ? 34 : 25, 9, 2.2f) | Shape.Circle(0, i % 2 == 0 ? 38 : 28, i % 2 == 0 ? 5.5f : 4))
                    | Shape.Circle(0, 0, 15)),
            scrap = Scrap("drop", c => c.Fill(Shape.Line(0, 5, 0, -9, 6, 1), 0xFFFFFF, 1, .8f)),
            edge = new(.16f, .6f, .95f), light = new(1.2f, 1.9f, 2.6f), scraps = new(.3f, .74f, 1), otherScraps = new(.78f, .95f, 1), breadth = .86f,
            number = 1.4f, size = .95f, speed = 1.25f,
            life = MinMax.Between(.45f, .75f), gravity = 1.9f, drag = .6f, stretch = 1.5f,
        },
        [BlowEnding.Sparks] = new()
        {
            flash = Flash("sparks", Around(15, i => Shape.Line(0, 0, 0, i % 3 == 0 ? 45 : i % 3 == 1 ? 27 : 36, 3.4f, .2f)) | Shape.Circle(0, 0, 8)),
            scrap = Blows.Inks[1], edge = new(1, .42f, .1f), light = new(2.8f, 1.7f, .8f), scraps = new(1, .78f, .3f),
            otherScraps = new(1, .42f, .12f), breadth = 1.1f,
            number = 2.2f, size = .6f, speed = 1.9f, life = MinMax.Between(.3f, .6f), gravity = .8f, drag = 3.4f, stretch = 4,
            growth = BattleEffects.Shrinks(),
        },
        // Baked, burnt or of stone: heavy in any case.
        [BlowEnding.Crumbs] = new()
        {
            flash = Flash("crumbs", Rough(0, 0, 21, 9) | Around(7, i => Rough(0, i % 2 == 0 ? 35 : 29, i % 2 == 0 ? 8 : 5.5f, 5 + i % 2))),
            scrap = Scrap("crumb", c => c.Fill(Rough(0, 0, 11, 6), 0xFFFFFF, 1, .8f)),
            edge = new(.86f, .5f, .2f), light = new(2.2f, 1.8f, 1.3f), scraps = new(.95f, .72f, .4f), otherScraps = new(.7f, .42f, .22f),
            breadth = .9f, number = 1.5f, size = .85f, speed = .9f,
            life = MinMax.Between(.5f, .8f), spin = MinMax.Between(-500, 500), gravity = 2.4f, drag = .8f,
        },
        [BlowEnding.Petals] = new()
        {
            flash = Flash("petals", Around(6, _ => Shape.Oval(0, 25, 9.5f, 17)) - Shape.Circle(0, 0, 9).Outline(1.6f) | Shape.Circle(0, 0, 7)),
            scrap = Scrap("petal", c => c.Fill(Shape.Oval(0, 0, 7, 12) - Shape.Circle(0, 13, 3.4f), 0xFFFFFF, 1, .8f)),
            edge = new(.96f, .42f, .62f), light = new(2.3f, 1.7f, 1.9f), scraps = new(1, .6f, .74f), otherScraps = new(.56f, .82f, .4f),
            breadth = .77f, number = 1.5f, size = .95f, speed = 1.15f,
            life = MinMax.Between(.8f, 1.2f), spin = MinMax.Between(-260, 260), gravity = .22f, drag = 3.6f,
        },
        // Nothing falls: it all goes up, and gets larger.
        [BlowEnding.Steam] = new()
        {
            flash = Flash("steam", Around(7, i => Shape.Circle(0, 24, i % 2 == 0 ? 13 : 10)) - Around(7, _ => Shape.Circle(0, 13, 2.4f)), 3),
            scrap = BattleEffects.Wool, edge = new(.62f, .7f, .82f), light = new(1.9f, 1.9f, 2), scraps = new(1, 1, 1, .9f),
            otherScraps = new(.8f, .87f, .95f, .8f), breadth = .74f,
            number = 1.4f, size = 2, speed = .7f, life = MinMax.Between(.7f, 1.1f), rise = 6, drag = 3, growth = BattleEffects.Grows(),
        },
        [BlowEnding.Paper] = new()
        {
            flash = Flash("paper",
                Around(6, i => Shape.Polygon(0, new(-3, 8), new(-11, 33 - i % 2 * 5), new(-2, 42 - i % 3 * 4), new(9, 35), new(5, 9)))
                    | Rough(0, 0, 11, 5)),
            scrap = Scrap("sheet",
                c => c.Fill(Shape.Polygon(0, new(-9, -10), new(-7, 11), new(9, 9), new(7, -12)) - Shape.Line(-4, 4, 4, 3, .9f, .9f)
                    - Shape.Line(-4, -1, 4, -2, .9f, .9f), 0xFFFFFF, 1, .8f)),
            edge = new(.5f, .46f, .76f), light = new(2, 2, 2.1f), scraps = new(1, .98f, .9f), otherScraps = new(.98f, .84f, .56f), breadth = .79f,
            number = 1.2f, size = 1.1f, speed = 1.3f,
            life = MinMax.Between(.8f, 1.25f), spin = MinMax.Between(-420, 420), gravity = .3f, drag = 3.8f,
        },
        // Rings within rings; the scraps fly up.
        [BlowEnding.Chimes] = new()
        {
            flash = Flash("chimes", Shape.Circle(0, 0, 11) | Shape.Circle(0, 0, 23).Outline(3.2f) | Shape.Circle(0, 0, 38).Outline(2.4f)),
            scrap = Scrap("chime", c => c.Fill(Canvas.BellShape(0, 0, 12), 0xFFFFFF, 1, .8f)),
            edge = new(.96f, .68f, .12f), light = new(2.4f, 2, 1.1f), scraps = new(1, .82f, .3f), otherScraps = new(1, .94f, .66f), breadth = .84f,
            number = 1, size = 1.05f, speed = 1.1f,
            life = MinMax.Between(.6f, 1), spin = MinMax.Between(-140, 140), rise = 7, drag = 3,
        },
        [BlowEnding.Wool] = new()
        {
            flash = Flash("wool",
                (Around(9, _ => Shape.Circle(0, 24, 9)) | Shape.Circle(0, 0, 24)) - Shape.Circle(-3, 2, 17)
                    .Outline(1.5f) - Shape.Circle(4, -2, 8).Outline(1.5f)),
            scrap = Scrap("curl",
                c => c.Fill(Shape.Path(2.2f, 1.4f, new(-11, -5), new(-6, 5), new(1, 6), new(4, 0), new(0, -4), new(-3, 0), new(3, 9), new(11, 7)),
                    0xFFFFFF, 1, .8f)),
            edge = new(.74f, .5f, .8f), light = new(2, 1.8f, 2), scraps = new(.96f, .74f, .84f), otherScraps = new(1, .96f, .86f), breadth = .8f,
            number = 1.2f, size = 1.2f, speed = .95f,
            life = MinMax.Between(.6f, 1), spin = MinMax.Between(-220, 220), gravity = .7f, drag = 3,
        },
        [BlowEnding.Chips] = new()
        {
            flash = Flash("chips",
                Around(10, i => Shape.Polygon(0, new(-4.6f, 9), new(i % 2 * 5 - 3, i % 3 == 0 ? 45 : 33 + i % 2 * 5), new(4.6f, 11)))),
            scrap = Scrap("chip", c => c.Fill(Shape.Polygon(0, new(-3, -13), new(-4, 6), new(0, 13), new(4, 2), new(2, -11)), 0xFFFFFF, 1, .8f)),
            edge = new(.84f, .56f, .24f), light = new(2.2f, 1.95f, 1.5f), scraps = new(.96f, .76f, .46f), otherScraps = new(.76f, .5f, .28f),
            breadth = 1.05f, number = 1.4f, size = 1.1f, speed = 1,
            life = MinMax.Between(.5f, .85f), spin = MinMax.Between(-720, 720), gravity = 1.5f, drag = 1.6f,
        },
        [BlowEnding.Snow] = new()
        {
            flash = Flash("snow", Around(6, _ => Shape.Line(0, 0, 0, 43, 3, 2) | Shape.Line(0, 19, 10, 29, 2.2f, 1.6f)
                | Shape.Line(0, 19, -10, 29, 2.2f, 1.6f) | Shape.Line(0, 32, 6, 38, 1.8f, 1.4f)
                | Shape.Line(0, 32, -6, 38, 1.8f, 1.4f)) | Shape.Star(0, 0, 13, 8, 6, 0)),
            scrap = Scrap("flake",
                c => c.Fill(Around(6,
                    _ => Shape.Line(0, 0, 0, 13, 1.5f, 1.2f) | Shape.Line(0, 7, 4, 11, 1.2f, 1) | Shape.Line(0, 7, -4, 11, 1.2f, 1)), 0xFFFFFF, 1,
                    .8f)),
            edge = new(.36f, .74f, .96f), light = new(1.7f, 2.1f, 2.5f), scraps = Color.White, otherScraps = new(.66f, .9f, 1), breadth = .95f,
            number = 1.4f, size = 1, speed = 1.05f,
            life = MinMax.Between(.8f, 1.25f), spin = MinMax.Between(-120, 120), gravity = .3f, drag = 3.4f,
        },
    };

    /// <summary>Materials that only these effects use.</summary>
    public static IEnumerable<Material> Inks => looks.Values.SelectMany(look => (Material[])[look.flash!, look.scrap!]).Distinct();

    /// <summary>
    /// Looks up the ending by unit, then its look: "Tam" gives `Splash`. The result is the shared
    /// object and not a copy, so a change to it would show in every later hit with that ending. A
    /// unit that `Of` can't place throws here as well.
    /// </summary>
    public static BlowEndings.Look LookOf(World.Kinds.UnitDef who) => looks[Of(who)];

    /// <summary>
    /// Builds the template with a single `BlowEndings` that carries all looks. They follow the
    /// ascending values of the enum, not the order in which `looks` is written, so entries up there
    /// can be moved freely, while renumbering the enum changes the order of this array.
    /// </summary>
    public static Template Make() =>
        Author.Template("Endings", o => o.With<BlowEndings>(endings => endings.looks = [.. Enum.GetValues<BlowEnding>().Select(ending =>
        {
            // Counts from 1, so `Sparks` gets "P_SE_End_Sparks_1" and "P_SE_End_Sparks_2". The
            // names are put together from the enum, so renaming a value or raising `Takes` asks
            // for sounds under the new names. `Stars` gets an empty list. The list is replaced and
            // not added to, so a second run changes nothing.
            looks[ending].sounds = ending == BlowEnding.Stars ? [] : [.. Enumerable.Range(1, Takes).Select(take => $"P_SE_End_{ending}_{take}")];
            return looks[ending];
        })]));

    /// <summary>
    /// The prefix keeps flashes and scraps apart even when both use the same word. `soft` is passed
    /// on to the fill; only Steam asks for more than the usual 1.2, with 3.
    /// </summary>
    static Material Flash(string name, Shape shape, float soft = 1.2f) =>
        BattleEffects.Common("flash_" + name, false, c => c.Fill(shape, 0xFFFFFF, 1, soft), 48);

    /// <summary>
    /// Takes a painter instead of a finished shape, so each scrap chooses its own fill; those above
    /// all use white and .8.
    /// </summary>
    static Material Scrap(string name, Action<Canvas> paint) => BattleEffects.Common("scrap_" + name, false, paint);

    /// <summary>The same, or nearly the same, on all sides.</summary>
    static Shape Around(int count, Func<int, Shape> one) =>
        Enumerable.Range(0, count).Select(i => one(i).Turned(i * 360f / count, 0, 0)).Aggregate((all, next) => all | next);

    /// <summary>Broken off somewhere.</summary>
    static Shape Rough(float x, float y, float size, int corners)
    {
        // Seeded with the number of corners, so the same call draws the same outline in every
        // build, and two calls with equal corners differ only in place and size. The single crumb,
        // of size 11 with six corners, thus has the corners of the flash's small pieces of size
        // 5.5, twice as far out.
        var dice = new RandState(corners);
        // Each corner draws two numbers, first for its angle and then for its distance. Another
        // draw in between, or a different order, would change all rough shapes.
        return Shape.Polygon(.6f, [.. Enumerable.Range(0, corners).Select(i =>
        {
            // A corner strays by at most a quarter of a step, so neighbours stay at least half a
            // step apart and never change places, which would make the outline cross itself. With
            // six corners a step is 60 degrees, and the gaps lie between 30 and 90.
            var (sin, cos) = SinCos((i + dice.Range(-.25f, .25f)) * Tau / corners);
            // The distance varies from .72 to 1.1 times the size, so a piece can reach a little
            // beyond it: size 21 gives corners between about 15.1 and 23.1 from its middle.
            return new Vector2(x, y) + new Vector2(cos, sin) * size * dice.Range(.72f, 1.1f);
        })]);
    }
}
