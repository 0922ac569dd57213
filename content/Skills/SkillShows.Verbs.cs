/*
 * Turns ten of a skill's verbs, and the object that falls on single targets, into timed
 * animations. Make picks the method for the unit's verb and hands it the object to fill, the dye
 * and the blow, the second at which the pattern strikes. The method writes key lists for its
 * pieces, hangs effects on child objects and ends with Play on its SkillScore. Opening times are
 * fixed and many later ones count from the blow, so the lists rise in time only while the blow is
 * late enough.
 */
using Vantoria.Content.World;
using static System.MathF;
using Dye = Vantoria.Content.Skills.BattleEffects.Dye;
using Key = Vantoria.Content.Skills.SkillScore.Key;

namespace Vantoria.Content.Skills;

// Each verb as a list of keys: (seconds, ahead, above the ground, size, degrees, squash). The moving piece is where the pattern hits at that time.
internal static partial class SkillShows
{
    /// <summary>Behind all toys, before the place.</summary>
    const float Behind = -SkillKit.Front - .45f;

    /// <summary>From here no picture shows a thing that has flown off.</summary>
    const float Outside = 28;

    static readonly Color lamp = new(1, .88f, .5f);

    /// <summary>Through the foes in corners, as fast as the blow that runs ahead.</summary>
    static void Dash(SceneObject o, UnitDef unit, Dye dye, float blow)
    {
        // Corners lie .11 × 21 = 2.31 units apart: 2.31 ahead at blow + .11, 11.55 at blow + .55.
        // Changing step moves times and places together, so the pace stays at 21 units a second.
        const float step = .11f, speed = 21;
        var score = new SkillScore(o, dye);
        // The key at blow - .08 has to follow the one at Seen, so the list rises in time only for
        // a blow later than .22.
        List<Key> keys = [new(0, 0, 1.9f, 0), new(.08f, .3f, 2.8f, 1.3f, -14), new(Seen, .3f, 2.7f, 1, -8), new(blow - .08f, .2f, 2.75f, 1, -6),
            new(blow - .01f, -.7f, 2.9f, .95f, 24)];
        for (var i = 0; i < 5; i++)
        {
            var (time, isLow) = (blow + (i + 1) * step, i % 2 == 0);
            var at = (Z: (i + 1) * step * speed, Y: isLow ? .7f : 3.1f);
            // Two keys .015 seconds apart flip the tilt at the corner, from 48 to -48 at a low
            // one. With a single key the thing would turn slowly along the whole leg.
            keys.Add(new(time - .015f, at.Z, at.Y, .72f, isLow ? 48 : -48));
            keys.Add(new(time, at.Z + .05f, at.Y, .72f, isLow ? -48 : 48));
            if (i < 4)
                Tick(o.Child("Corner" + i).At(0, at.Y, at.Z), unit, dye, time - .02f, .62f);
        }
        keys.Add(new(blow + 8 * step, 8 * step * speed, 22, .72f, -40));
        score.Ribbon(score.Piece("Thing", unit.Name.En, 1.35f, [.. keys], straight: true), blow - .02f, 1.2f, .42f);
        score.Play(1.2f);
    }

    /// <summary>Leaves its owner in a bow, bites, and comes home in a higher one.</summary>
    static void Return(SceneObject o, UnitDef unit, Dye dye, float blow)
    {
        var score = new SkillScore(o, dye);
        // Whoever strikes early takes less time to swing it.
        var haste = Min((blow - Seen) / (.66f - Seen), 1);
        // Only the way out goes through Until. The keys after the blow are plain offsets, so the
        // way home takes the same time for any blow. The turn ends at -360, upright again.
        score.Ribbon(score.Piece("Thing", unit.Name.En, Radius, [new(0, 0, 2, 0), new(.08f, 0, 3.3f, 1.2f, 0, 1.2f), new(Seen, 0, 3, 1, 0, .9f),
            new(Until(.3f), 0, 3.05f), new(Until(.4f), -.3f, 2.8f, 1, -10, .8f), new(Until(.5f), .9f, 4.3f, 1, -35, 1.1f),
            new(Until(.6f), 2.2f, 3.4f, 1, 20, 1.1f), new(blow, 2.8f, 1, 1.15f, 40, .72f), new(blow + .07f, 3.2f, .95f, 1.1f, 20, .85f),
            new(blow + .18f, 4.9f, 2.6f, .95f, -60, 1.1f), new(blow + .3f, 3.4f, 4.7f, .85f, -170), new(blow + .42f, 1.1f, 4.3f, .75f, -290),
            new(blow + .52f, 0, 2.7f, .6f, -360, .8f), new(blow + .62f, 0, 2.7f, .6f, -360), new(blow + .72f, 0, 2.5f, 0, -360)]),
            Until(.42f), .8f, .4f);
        Burst(o.Child("Bite").At(0, .5f, 2.8f), unit, dye, blow, .8f);
        score.Play(1.5f);

        // Squeezes the span from Seen to .66 into the span from Seen to the blow. For a blow at
        // .40 haste is .26 / .52 = .5, and Until(.6) is .14 + .46 × .5 = .37, still before the
        // blow. From .66 on haste is 1 and times stay as written.
        float Until(float time) => Seen + (time - Seen) * haste;
    }

    /// <summary>Hangs from above, swings through the foes and takes them along on its way back.</summary>
    static void Swing(SceneObject o, UnitDef unit, Dye dye, float blow)
    {
        // The pivot is at 7.9 and the hook 6.6 below it, so at 0 degrees the hook passes 1.3 above
        // the ground. At the blow the angle is 17: the hook is then 6.6 × sin 17 = 1.9 behind the
        // pivot, about 2.8 ahead, where the Burst sits.
        const float length = 6.6f, above = 7.9f, ahead = 4.7f;
        var score = new SkillScore(o, dye);
        // Backwards is the owner's side.
        var line = score.Piece("Line", "", 1, [new(0, ahead, above + 7, 1, 46), new(.09f, ahead, above - .3f, 1, 48),
            new(Seen, ahead, above, 1, 46), new(blow - .1f, ahead, above, 1, 50), new(blow, ahead, above, 1, 17),
            new(blow + .08f, ahead, above, 1, -8), new(blow + .16f, ahead, above, 1, -14), new(blow + .34f, ahead, above, 1, 10),
            new(blow + .53f, ahead, above, 1, 30), new(blow + .64f, ahead, above + 1, 1, 32), new(blow + .9f, ahead, above + 18, 1, 10)]);
        // The Line model reaches from -1 to 1, so scaling by half the length gives 6.6 units.
        // Shifted up by .6, the yarn ends at -6, just short of the hook's centre at -6.6.
        line.Child("Yarn").At(0, -length / 2 + .6f).Scaled(1, length / 2, 1).With<MeshHolder>(holder => holder.SharedMesh = SkillThings.Of("Line"))
            .Object.With<MeshRenderer>(renderer => renderer.SharedMaterials = [Art.Toys.ToyParts.Felt()]);
        var hook = line.Child("Hook").At(0, -length);
        SkillScore.Model(hook, unit.Name.En, Radius);
        Trail(hook.Child("Trail"), dye);
        // The path has to spell the child names used above. Keys .01 apart act as a switch: the
        // trail is on only from blow - .05 to blow + .5, while the hook is fast.
        score.Track("Line/Hook/Trail", "active", Curve.Of((0, 0), (blow - .06f, 0), (blow - .05f, 1), (blow + .5f, 1), (blow + .51f, 0)));
        Burst(o.Child("Hooked").At(0, .8f, 2.8f), unit, dye, blow + .02f, .75f);
        score.Play(1.3f);
    }

    /// <summary>Five circle about their owner, and one by one they leave for their targets.</summary>
    static void Orbit(SceneObject o, UnitDef unit, Dye dye, float blow)
    {
        const int count = 5;
        const float radius = 2.15f, middle = 1.5f, still = .3f;
        var score = new SkillScore(o, dye);
        for (var i = 0; i < count; i++)
        {
            // A falling object needs Falling seconds to reach its target, so piece i leaves that
            // much before blow + i × CallEvery.
            var leaves = blow - CompanionSkills.Falling + i * CompanionMove.CallEvery;
            List<Key> keys = [new(0, 0, middle, 0)];
            keys.Add(Around(.06f + i * .015f, i, 1.25f));
            keys.Add(Around(Seen + .04f, i, 1));
            // Keys hold points and not arcs, so the circle is sampled every .06 seconds, about 17
            // degrees. The loop stops .02 short of leaves, which keeps the last sample off the key
            // for leaving.
            for (var time = still; time < leaves - .02f; time += .06f)
                keys.Add(Around(time, i, 1));
            var last = Around(leaves, i, 1);
            keys.Add(last);
            keys.Add(last with { Time = leaves + .07f, Z = last.Z + 1.2f, Y = last.Y + 3.5f, Squash = 1.35f });
            keys.Add(last with { Time = leaves + .28f, Z = last.Z + 6, Y = Outside, Squash = 1.35f });
            score.Ribbon(score.Piece("Thing" + i, $"{unit.Name.En} {i}", .74f, [.. keys]), still, .42f, .2f);
        }
        BattleEffects.Add(o.Child("Way").At(-.5f, middle), "Ring", BattleEffects.Loop, 1, .9f, radius * 2.2f, p =>
            (p.StartColor, p.StartColor2, p.ColorOverLife) = (dye.Light, dye.Light, BattleEffects.Fades()));
        score.Play(1.2f);

        static Key Around(float time, int i, float size)
        {
            // Piece i waits at i × 72 degrees from the top until still, then all turn by .8 of a
            // circle a second. Piece 1 starts 2.15 × sin 72 = 2.04 ahead and 1.5 + 2.15 × cos 72 =
            // 2.16 above the ground.
            var angle = i * Tau / count + Tau * .8f * Max(0, time - still);
            return new(time, Sin(angle) * radius, middle + Cos(angle) * radius, size, 0);
        }
    }

    /// <summary>One opens before all eyes, and its likes fly off to all sides, from where they will come.</summary>
    static void Close(SceneObject o, UnitDef unit, Dye dye, float blow)
    {
        // It has to be seen, also when nothing falls and the blow comes early.
        var leaves = Max(blow - CompanionSkills.Falling - .02f, Seen + .04f);
        var score = new SkillScore(o, dye);
        List<Key> keys = [new(0, .4f, 1.6f, 0), new(.08f, .4f, 3.5f, 1.2f, 0, .7f), new(Seen, .4f, 3.3f, 1, 6)];
        // For an early blow leaves is .18, and this key would fall at .12, before the one at Seen;
        // then it is left out.
        if (leaves - .06f > Seen)
            keys.Add(new(leaves - .06f, .4f, 3.35f, 1, -4));
        score.Piece("Thing", unit.Name.En, 1.75f, [.. keys, new(leaves, .4f, 3.3f, 1.2f, 0, .8f), new(leaves + .04f, .4f, 3.3f, 0)]);
        Tick(o.Child("Opens").At(0, 3.3f, .4f), unit, dye, leaves, .9f);
        for (var i = 0; i < 6; i++)
        {
            // The half step puts the first at 30 degrees instead of straight up. They wait at size
            // 0 inside the large one, so they seem to come out of it when it vanishes.
            var (sin, cos) = SinCos((i + .5f) * Tau / 6);
            var small = score.Piece("Small" + i, unit.Name.En, .6f, [new(0, .4f, 3.3f, 0), new(leaves, .4f, 3.3f, 0),
                new(leaves + .03f, .4f + sin * 1.2f, 3.3f + cos * 1.2f, 1.2f, i * 60),
                new(leaves + .25f, .4f + sin * 13, 3.3f + cos * 13, 1, i * 60 + 300),
                new(leaves + .5f, .4f + sin * Outside, 3.3f + cos * Outside, 1, i * 60 + 600)]);
            score.Ribbon(small, leaves + .02f, .4f, .16f);
        }
        score.Play(1);
    }

    /// <summary>The player has picked another card than the usual one.</summary>
    public static Template Deals(UnitDef unit, string name, int card) =>
        SkillKit.Effect(name, 0, o => Deal(o, unit, Dye.Of(unit.Attribute), CompanionMove.BlowOf(unit.Pattern), card));

    /// <summary>Three lie in the air; two are put away, the third is turned and rings.</summary>
    static void Deal(SceneObject o, UnitDef unit, Dye dye, float blow, int turned = 1)
    {
        var score = new SkillScore(o, dye);
        for (var i = 0; i < 3; i++)
        {
            // i - 1 is -1, 0 or 1 and mirrors the outer cards around the middle one: places -1.25,
            // .5 and 2.25, turns -13, 0 and 13.
            var (z, turn, dealt) = (.5f + (i - 1) * 1.75f, (i - 1) * 13f, .035f + i * .03f);
            var y = 3.1f - Abs(i - 1) * .2f;
            List<Key> keys = [new(0, 0, 1, 0, -60), new(dealt, .1f, 1.2f, .3f, -60), new(dealt + .06f, z, y + .25f, 1.1f, turn),
                new(.17f, z, y, 1, turn), new(.25f, z, y, 1, turn)];
            // The middle card swells at blow + .23 and blow + .41, together with the second and
            // third Rings below. The outer two slide off to their own sides and shrink to nothing.
            if (i == 1)
                keys.AddRange([new(blow, 1.2f, 3.3f, 1.45f, 0, 1.08f), new(blow + .05f, 1.3f, 3.2f, 1.3f), new(blow + .17f, 1.3f, 3.2f, 1.3f, -9),
                    new(blow + .23f, 1.3f, 3.2f, 1.42f, 9), new(blow + .35f, 1.3f, 3.2f, 1.3f, -7), new(blow + .41f, 1.3f, 3.2f, 1.42f, 7),
                    new(blow + .47f, 1.3f, 3.2f, 1.3f), new(blow + .57f, .2f, 1.4f, 0)]);
            else
                keys.AddRange([new(.3f, z, y + .2f, 1, turn), new(blow + .12f, z + (i - 1) * 1.6f, 1.2f, .35f, turn * 9),
                    new(blow + .16f, z + (i - 1) * 1.7f, .8f, 0, turn * 9)]);
            // The turned card takes the middle place and card 1 the place it left, so each number
            // shows once. For turned = 2 the row is 0, 2, 1.
            score.Piece("Card" + i, $"{unit.Name.En} {(i == 1 ? turned : i == turned ? 1 : i)}", 1.18f, [.. keys]);
        }
        // As many strokes as the pattern has hits.
        for (var i = 0; i < 3; i++)
            Rings(o.Child("Rings" + i).At(-.5f, 3.2f, 1.3f), dye, blow + .05f + i * .18f, 8.5f);
        Burst(o.Child("Below").At(0, .6f, 2.4f), unit, dye, blow + .05f, .6f);
        score.Play(1.2f);
    }

    /// <summary>Three reels in a box. When the last one has stopped, the box opens with the result.</summary>
    static void Spin(SceneObject o, UnitDef unit, Dye dye, float blow)
    {
        const float ahead = 2.3f, height = 4.1f, radius = 1.7f;
        // The coin starts .1 early so that it lands at the blow. The box still shakes at .38,
        // before its key at falls - .03, so the blow has to be later than .51.
        var falls = blow - .1f;
        var score = new SkillScore(o, dye);
        var box = score.Piece("Box", unit.Name.En + " box", radius, [new(0, ahead, height - 1, 0), new(.07f, ahead, height + .2f, 1.2f),
            new(Seen, ahead, height), new(.22f, ahead, height), new(.3f, ahead, height - .05f, 1, 2), new(.38f, ahead, height + .05f, 1, -2),
            new(falls - .03f, ahead, height, 1, 0, .9f), new(falls + .03f, ahead, height + .3f, 1.05f, 0, 1.15f),
            new(blow + .06f, ahead, height), new(blow + .36f, ahead, height), new(blow + .46f, ahead, height + .3f, 0)]);
        for (var i = 0; i < 3; i++)
        {
            // Reels stop at .30, .37 and .44. Each runs past to 732 degrees, back to 716 and rests
            // at 720, two full turns, so all end with the same side in front.
            var (reel, stops) = ("Reel" + i, .3f + i * .07f);
            SkillScore.Model(box.Child(reel).At(0, 0, (i - 1) * .6f * radius), unit.Name.En + " reel", radius);
            score.Track($"Box/{reel}", "euler", Curve.Constant(0), Curve.Constant(0), Curve.Of((0, 40 + i * 25), (.13f, 40 + i * 25),
                (stops - .06f, 640 + i * 40), (stops, 732), (stops + .04f, 716), (stops + .08f, 720), (1, 720)));
        }
        // Hidden at size 0 until the box opens. At the blow its centre is at .8 × 1.25 = 1.0 with
        // a squash of .84, so the flattened coin stays about on the ground; then it hops and rests
        // at Radius.
        score.Ribbon(score.Piece("Coin", unit.Name.En, Radius, [new(0, ahead, height - .4f, 0), new(falls - .02f, ahead, height - .4f, 0),
            new(falls + .01f, ahead, height - .9f, .7f), new(blow, ahead, Radius * .8f, 1, 0, .84f),
            new(blow + .09f, ahead, Radius + .35f, 1, 8, 1.1f), new(blow + .18f, ahead, Radius), new(blow + .4f, ahead, Radius),
            new(blow + .5f, ahead, Radius, 0)]), falls, 1.2f, .12f);
        Burst(o.Child("Ground").At(0, .25f, ahead), unit, dye, blow, 1);
        score.Play(1.2f);
    }

    /// <summary>They open around their owner like a fan, stand, and pop off one after another, ahead.</summary>
    static void Guard(SceneObject o, UnitDef unit, Dye dye, float blow)
    {
        const int count = 5;
        var score = new SkillScore(o, dye);
        for (var i = 0; i < count; i++)
        {
            // The foremost pops first.
            var (angle, up, pops) = ((2 - i) * 44f, .02f + i * .022f, blow - .03f + i * .05f);
            // 0 degrees is straight up and positive is ahead: the angles are 88, 44, 0, -44 and
            // -88, so piece 0 stands 2.15 ahead and the middle one 3 above the ground.
            var (sin, cos) = SinCos(angle * PI / 180);
            var (z, y) = (sin * 2.15f, 1.25f + cos * 1.75f);
            // Piece 0 has the tightest times: it has settled at .2 and draws back at blow - .11,
            // so the blow has to be later than .31.
            var piece = score.Piece("Thing" + i, unit.Name.En, .92f, [new(0, 0, 1, 0, angle), new(up, 0, 1, 0, angle),
                new(up + .06f, z * 1.2f, y + cos * .4f, 1.15f, angle, 1.2f), new(up + .12f, z, y, 1, angle, .92f),
                new(up + .18f, z, y, 1, angle), new(pops - .08f, z, y, 1, angle), new(pops - .02f, z * .85f, y - cos * .3f, 1.08f, angle, .85f),
                new(pops + .06f, z + 1.6f, y + .3f, 1, angle + 60), new(pops + .2f, z + 5.4f, y * .6f + 1 + i * .3f, .9f, angle + 330),
                new(pops + .42f, z + 11, y + 1, .8f, angle + 700), new(pops + .46f, z + 11, y, 0, angle + 700)]);
            score.Ribbon(piece, pops, .5f, .16f);
            Tick(o.Child("Pop" + i).At(0, y, z + .5f), unit, dye, pops, .65f);
        }
        Burst(o.Child("Ahead").At(0, .6f, 3), unit, dye, blow, .7f);
        score.Play(1.2f);
    }

    /// <summary>A flat shape on the ground stands up, bows, tramples one foe after another, and lies down again.</summary>
    static void Summon(SceneObject o, UnitDef unit, Dye dye, float blow)
    {
        const float size = 2.3f, ground = 2.15f, stands = .9f;
        var score = new SkillScore(o, dye);
        List<Key> keys = [new(0, stands, .2f, .4f, 0, .6f), new(.05f, stands, .6f, .8f, 0, .7f), new(.12f, stands, ground + .4f, 1.05f, 0, 1.12f),
            new(.19f, stands, ground), new(.32f, stands, ground), new(.42f, stands - .5f, ground - .3f, 1, 14, .86f)];
        for (var i = 0; i < 3; i++)
        {
            var time = blow + i * CompanionMove.CallEvery;
            var z = 2.5f + i * 1.1f;
            // Each step is a lift to 3.9 and, .06 seconds later, a flattened landing. The landings
            // are at 2.5, 3.6 and 4.7 ahead.
            keys.AddRange([new(time - .06f, z - .7f, 3.9f, .9f, -22, 1.1f), new(time, z, ground - .5f, .9f, 12, .84f)]);
            Tick(o.Child("Step" + i).At(0, .4f, z), unit, dye, time, .8f);
        }
        var end = blow + 2 * CompanionMove.CallEvery;
        keys.AddRange([new(end + .12f, 4.8f, ground, .9f), new(end + .22f, 4.8f, ground, .9f), new(end + .32f, 4.8f, .6f, .7f, 0, .6f),
            new(end + .38f, 4.8f, .2f, 0)]);
        // Behind its owner, as shadows are.
        score.Ribbon(score.Piece("Thing", unit.Name.En, size, [.. keys], x: Behind), .44f, .9f, .2f);
        // Out of the light.
        BattleEffects.Add(o.Child("Light").At(Behind - .3f, 2.2f, stands), "Glow", BattleEffects.Glow, 1, .62f, 10, p =>
            (p.StartColor, p.StartColor2, p.ColorOverLife) = (lamp, lamp, BattleEffects.Fades()));
        score.Play(1.3f);
    }

    /// <summary>It turns, it stops, and with it everything else. Then all that hung in the air drops.</summary>
    static void Still(SceneObject o, UnitDef unit, Dye dye, float blow)
    {
        // until is a fixed second and doesn't follow the blow: the later the blow, the shorter the
        // stillness. The held pieces need blow + .11 to come before it.
        const float ahead = 1.9f, height = 3.5f, until = .88f;
        var score = new SkillScore(o, dye);
        score.Piece("Thing", unit.Name.En, 1.9f, [new(0, 0, 1.4f, 0, -500), new(.09f, ahead * .8f, height + .2f, 1.15f, -330),
            new(Seen, ahead, height, 1, -230), new(.22f, ahead, height, 1, -110), new(blow - .02f, ahead, height, 1, 0),
            new(blow + .02f, ahead, height, 1.2f, 6), new(blow + .07f, ahead, height, 1.1f, 0), new(until, ahead, height, 1.1f, 0),
            new(until + .06f, ahead, height + .2f, 1.15f, -12), new(until + .22f, ahead, -2, .9f, 60), new(until + .24f, ahead, -2, 0, 60)]);
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = SinCos((i + .3f) * Tau / 9);
            var reach = i % 2 == 0 ? 3.3f : 4.4f;
            var (z, y) = (ahead + sin * reach * 1.25f, height + cos * reach * .8f);
            // i * 4 % 9 gives 0, 4, 8, 3, 7, 2, 6, 1, 5: each delay once, but neighbours far
            // apart, so the pieces drop scattered over .16 seconds.
            var drop = until + .02f * (i * 4 % 9);
            score.Piece("Held" + i, unit.Name.En, i % 2 == 0 ? .42f : .3f, [new(0, ahead, height, 0), new(blow - .02f, ahead, height, 0),
                new(blow + .03f, ahead + sin * 2, height + cos * 1.6f, 1, i * 40), new(blow + .09f, z, y, 1, i * 40 + 70),
                new(blow + .11f, z, y, 1, i * 40 + 70), new(drop, z, y, 1, i * 40 + 70), new(drop + .25f, z, y - 7, 1, i * 40 + 130),
                new(drop + .26f, z, y - 7, 0)]);
        }
        // No ring runs out: they stay where they are.
        for (var i = 0; i < 3; i++)
            BattleEffects.Add(o.Child("Ring" + i).At(-.5f, height, ahead), "Held", BattleEffects.Loop, 1, until - blow, 5.5f + i * 3, p =>
            {
                // The ring lives for until - blow seconds, so starting at the blow makes it end at
                // until, when the drop begins.
                p.StartDelay = blow;
                p.StartColor = dye.Light;
                p.StartColor2 = dye.Light;
                p.SizeOverLife = new() { Enabled = true, Curve = Curve.Of((0, .3f), (.08f, 1), (1, 1)), XMultiplier = 1 };
                p.ColorOverLife = BattleEffects.Fades();
            });
        score.Play(1.4f);
    }

    /// <summary>The object that falls on each target.</summary>
    static Template Fall(UnitDef unit) => SkillKit.Effect("Fall", 0, o =>
    {
        // Contact comes after exactly this time, which Orbit and Close subtract when they send
        // their pieces off.
        const float time = CompanionSkills.Falling;
        var dye = Dye.Of(unit.Attribute);
        var score = new SkillScore(o, dye);
        (float Z, float Y, string Thing)[] from = unit.Verb == SkillVerb.Close
            ? [(-9, 2, unit.Name.En), (-5, 9, unit.Name.En), (5, 9, unit.Name.En), (9, 2, unit.Name.En)] : [(-3, 11, unit.Name.En + " 0")];
        foreach (var (i, way) in from.Index())
        {
            // They stay around it with their points inwards, and don't lie on one heap.
            var side = Vector2.Normalize(new(way.Z, way.Y - .9f)) * (from.Length > 1 ? 1.15f : .3f);
            // Contact lies on the line of approach. From (-9, 2) the direction is (-.99, .12),
            // times 1.15, so z = -1.14 and y = 1.04. The later keys go out along the same line,
            // like a rebound.
            var (z, y) = (side.X, .9f + side.Y);
            var piece = score.Piece("Thing" + i, way.Thing, from.Length > 1 ? .62f : .85f, [new(0, way.Z, way.Y, 1, i * 90),
                new(time - .02f, z, y, 1, i * 90 + 400, .85f), new(time + .03f, z * 1.25f, y + side.Y * .25f, 1, i * 90 + 415),
                new(time + .09f, z * 1.5f, y + side.Y * .5f, 0, i * 90 + 430)], straight: true);
            score.Ribbon(piece, .01f, .55f, .14f);
        }
        Tick(o.Child("Meet").At(0, .9f), unit, dye, time, .8f);
        score.Play(.6f);
    });

    /// <summary>A small blow among several: a star and a few scraps.</summary>
    static void Tick(SceneObject o, UnitDef unit, Dye dye, float time, float size)
    {
        BattleEffects.Add(o, "Star", Blows.Star, 1, .16f, 4.6f * size, p =>
        {
            p.StartDelay = time;
            p.StartColor = dye.Light;
            p.StartColor2 = dye.Light;
            p.SizeOverLife = BattleEffects.Shrinks();
        });
        BattleEffects.Add(o, "Scraps", BattleEffects.Wool, 5, .5f, .4f, p =>
        {
            BattleEffects.Scatter(p, size, SkillThings.ScrapsOf(unit.Name.En));
            p.StartDelay = time;
        });
    }

    /// <summary>
    /// The deep ring starts .06 seconds after the light one and is a unit smaller, so it runs
    /// inside the first.
    /// </summary>
    static void Rings(SceneObject o, Dye dye, float time, float size)
    {
        for (var i = 0; i < 2; i++)
        {
            var (delay, color) = (time + i * .06f, i == 0 ? dye.Light : dye.Deep);
            BattleEffects.Add(o, "Ring" + i, BattleEffects.Loop, 1, .42f, size - i, p =>
            {
                p.StartDelay = delay;
                p.StartColor = color;
                p.StartColor2 = color;
                p.SizeOverLife = BattleEffects.Grows();
                p.ColorOverLife = BattleEffects.Fades();
            });
        }
    }
}
