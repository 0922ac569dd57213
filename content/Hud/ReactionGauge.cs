/*
 * Builds the template of a boss gauge whose parts react to a hit with motions of their own.
 * Template nests the left end in a body: the body takes the shake and the left end holds frame,
 * fills, face and sparks, so the shake can count its positions from zero. Shaking, Glowing and
 * Face turn small tables into steps tagged with an ActionType, while the steps from Shadows carry
 * no tag. Some tables get their ActionType from the index, so their order must follow the enum's
 * values.
 */
using Vantoria.Content.Art.Pictures;
using ActionType = Vantoria.Game.Battle.Hud.Life.QorTotalHPGauge.ActionType;

namespace Vantoria.Content.Hud;

/// <summary>The gauge of a wave with a boss: it shakes when it is hit, and one of the Hush at its end winces.</summary>
internal static class ReactionGauge
{
    const float Height = 17, Rim = 2 * (HudArt.GaugeRim + HudArt.Margin);

    /// <summary>Built this wide; a battle makes it as wide as the screen allows.</summary>
    const float Width = 300;

    const float FaceSize = 52 + 2 * HudArt.Margin;

    /// <summary>Names of the wave and of the boss lie over the gauge, at depth 3.</summary>
    const int Over = 4;

    public static Template Template() => HudKit.Template("ReactionGauge", o => o.With<QorTotalHPGauge>(gauge =>
    {
        // Shorter than the plain one, for the face at its end.
        (gauge.rootAdjustOffset, gauge.leftSpaceLength, gauge.smallestSeen) = (0, 26, .04f);
        var body = o.Child("Body");
        var leftEnd = body.Child("LeftEnd").At(-Width, 0);
        gauge.adjustRoot = leftEnd.Transform;

        var frame = Wide(leftEnd, "Frame", -1);
        // Lost has to stay behind Left, or the part just lost would hide what remains; Flash lies
        // over both.
        var lost = leftEnd.Fill("Lost", 0, Height, 0xF2E4D8, 0);
        gauge.tweenDamageScale = lost.Object.With<ScaleTween>(t => (t.Duration, t.Method, t.Enabled) = (0.35f, TweenMethod.EaseInOut, false));
        var left = leftEnd.Fill("Left", 0, Height, 0xE8473F);
        var flash = leftEnd.Fill("Flash", 0, Height, 0xFFF6DC, 2);
        flash.Alpha = 0;
        gauge.flashTweenAlpha = flash.Object.Fades(0.85f, 0, 0.25f);
        gauge.hpSlider = o.With<Slider>(s => (s.Foreground, s.FullSize, s.Value) = (left.Transform, new(Width, Height), 1));

        // The call to Shadows also builds the three coloured planks and fills shadowMotions. Their
        // transforms join the frame's here, so that all four planks are resized as one.
        gauge.sizeAdjustTargets = [frame.Transform, .. Shadows(gauge, leftEnd)];
        Face(gauge, leftEnd);
        Sparks(gauge, leftEnd);
        // Face has already put its swelling into this list. Each of the three motions drives a
        // tween on an object of its own, body, frame or face, so they don't overwrite one another.
        gauge.actionMotions.Add(Shaking(body));
        gauge.actionMotions.Add(Glowing(frame));
    }));

    static SlicedSprite Wide(SceneObject o, string name, int depth)
    {
        // The margins cancel out, so the width passed on is Width + 2 * GaugeRim.
        var plank = o.Long("gauge", -Rim / 2, 0, Width + Rim - 2 * HudArt.Margin, 34, depth, name);
        // With its pivot at the left, the plank keeps this end in place when its width changes.
        plank.Pivot = Pivot.Left;
        return plank;
    }

    /// <summary>The harder the hit, the farther and the longer.</summary>
    static GaugeMotion Shaking(SceneObject body)
    {
        var steps = new List<GaugeStep>();
        foreach (var (kind, height, times) in ((ActionType, float, int)[])[(ActionType.Small, 2, 2), (ActionType.Medium, 5, 4),
            (ActionType.Large, 9, 6)])
        {
            var from = Vector3.Zero;
            // Runs times + 1 steps, the last of which has height zero. Medium, with 5 and 4, goes
            // to -5, 3.75, -2.5, 1.25 and 0, which takes 5 * 0.04 = 0.2 s.
            for (var i = 0; i <= times; i++)
            {
                // Less each time, and at last back at its place.
                var to = new Vector3(0, (i % 2 == 0 ? -height : height) * (times - i) / times, 0);
                // Each step starts where the one before ended, so the body doesn't jump between
                // them.
                steps.Add(new() { from = from, to = to, duration = 0.04f, usageType = kind });
                from = to;
            }
        }
        return new() { tween = body.With<PositionTween>(t => t.Enabled = false), steps = [.. steps] };
    }

    /// <summary>The frame gets hot, from yellow to red, and cools down.</summary>
    static GaugeMotion Glowing(Sprite frame)
    {
        (Vector3 Color, float Seconds)[] heats = [(new(1, .92f, .5f), .25f), (new(1, .66f, .3f), .45f), (new(1, .3f, .24f), .8f)];
        // Each kind has a single step that starts at its heat and ends at Vector3.One, the frame's
        // untinted colour. The index is cast to the kind: 0 cools in 0.25 s, 2 in 0.8 s.
        return new()
        {
            tween = frame.Object.With<ColorTween>(t => (t.Method, t.Enabled) = (TweenMethod.EaseIn, false)),
            steps = [.. heats.Select((heat, kind) =>
                new GaugeStep { from = heat.Color, to = Vector3.One, duration = heat.Seconds, usageType = (ActionType)kind })],
        };
    }

    static void Face(QorTotalHPGauge gauge, SceneObject leftEnd)
    {
        var face = leftEnd.Bare<Sprite>("hush_calm", -18, 0, FaceSize, FaceSize, Over, "Face");
        gauge.normalFace = new()
        {
            picture = face, steps = [new() { sprite = "hush_calm", duration = 2.6f }, new() { sprite = "hush_blink", duration = 0.14f }],
        };
        // Lengths gives each step its time and kind, and the picture is added here: kind 0 looks
        // hurt for 0.3 s, kind 2 for 1.1 s.
        gauge.damageFace = new()
            { picture = face, steps = [.. Lengths(0.3f, 0.6f, 1.1f).Select(step => { step.sprite = "hush_hurt"; return step; })] };
        gauge.deadFaceSpriteName = "hush_gone";
        // A sprite's scale holds its size, so the swelling multiplies this size; a plain 1.08
        // would shrink the face to about one unit.
        var size = new Vector3(FaceSize, FaceSize, 1);
        gauge.actionMotions.Add(new()
        {
            tween = face.Object.With<ScaleTween>(t => (t.Method, t.Enabled) = (TweenMethod.EaseOut, false)),
            steps = [.. new[] { 1.08f, 1.2f, 1.4f }.SelectMany((swell, kind) => new GaugeStep[]
            {
                new() { from = size, to = size * swell, duration = 0.06f, usageType = (ActionType)kind },
                new() { from = size * swell, to = size, duration = 0.2f, usageType = (ActionType)kind },
            })],
        });
    }

    static GaugeStep[] Lengths(params ReadOnlySpan<float> seconds)
    {
        // The position of a number becomes its kind, so callers must pass the times in the enum's
        // order.
        var steps = new GaugeStep[seconds.Length];
        for (var i = 0; i < steps.Length; i++)
            steps[i] = new() { duration = seconds[i], usageType = (ActionType)i };
        return steps;
    }

    /// <summary>For the hardest hits: the plank is seen three times, in red, green and blue.</summary>
    static List<Transform> Shadows(QorTotalHPGauge gauge, SceneObject leftEnd)
    {
        var shadows = new List<Transform>();
        var root = gauge.objectRootShadow = leftEnd.Child("Shadows");
        foreach (var (name, color, x, y, turn) in ((string, int, float, float, float)[])
            [("Red", 0xFF5A4A, -9, 5, 1.6f), ("Green", 0x7AE06A, 8, -6, -1.2f), ("Blue", 0x5AB0FF, 4, 7, -1.8f)])
        {
            var shadow = Wide(root, name, -2);
            shadow.Color = Kit.Rgb(color) with { A = 0 };
            // This replaces the place set by Wide, so half the rim has to be taken off again. Red
            // thus lies 9 to the left of the frame and 5 above it.
            shadow.Object.At(x - Rim / 2, y);
            shadows.Add(shadow.Transform);
            // The opacity is in the vector's first number. Its steps last 0.15 + 0.35 s and those
            // of the turn below 0.25 + 0.25 s, so both end after 0.5 s.
            gauge.shadowMotions.Add(new()
            {
                tween = shadow.Object.With<AlphaTween>(t => t.Enabled = false),
                steps = [new() { from = new(0.7f, 0, 0), to = new(0.5f, 0, 0), duration = 0.15f },
                    new() { from = new(0.5f, 0, 0), duration = 0.35f }],
            });
            gauge.shadowMotions.Add(new()
            {
                tween = shadow.Object.With<RotationTween>(t => t.Enabled = false),
                steps = [new() { from = new(0, 0, turn), to = new(0, 0, -turn), duration = 0.25f },
                    new() { from = new(0, 0, -turn), duration = 0.25f }],
            });
        }
        return shadows;
    }

    static void Sparks(QorTotalHPGauge gauge, SceneObject leftEnd)
    {
        // Pattern uses the position of an angle as the index of a spark, so there must be at least
        // as many sparks as angles in the longest pattern below, which is five.
        const int count = 5;
        // The same point as the face's centre, since Pattern measures its places from there.
        gauge.rootDamageAction = leftEnd.Child("Sparks").At(-18, 0, -2);
        gauge.hitEffects = new QorTotalHPHitEffect[count];
        for (var i = 0; i < count; i++)
        {
            var spark = gauge.rootDamageAction.Child("Spark" + i).Off();
            var (picture, light) =
                (spark.Bare<Sprite>("hit", 0, 0, 52, 52, Over + 1, "Star"), spark.Bare<Sprite>("hit", 0, 0, 70, 70, Over + 1, "Light"));
            light.Color = Kit.Rgb(0xFFF6DC);
            gauge.hitEffects[i] = spark.With<QorTotalHPHitEffect>(effect =>
            {
                effect.rootScale.tween = spark.With<ScaleTween>(t => t.Enabled = false);
                effect.spriteAlpha.tween = picture.Object.With<AlphaTween>(t => t.Enabled = false);
                effect.flashAlpha.tween = light.Object.With<AlphaTween>(t => t.Enabled = false);
                effect.SetDefaultData(i % 2);
            });
        }
        gauge.hitEffectShowSetting = Pattern(20, 140, 260, 80, 200);
        gauge.hitEffectShowSetting_B = Pattern(310, 110, 220, 30, 160);
        gauge.hitEffectShowSetting_C = Pattern(200, 60, 330, 130, 270);
    }

    /// <summary>Around the face: one for every hit, two more for a middling one, and all for the hardest.</summary>
    static QorTotalHPGauge.HitEffectData[] Pattern(params ReadOnlySpan<float> degrees)
    {
        var sparks = new List<QorTotalHPGauge.HitEffectData>();
        for (var i = 0; i < degrees.Length; i++)
        {
            // Places the spark on a circle of radius 24: 140 degrees gives about (-18.4, 15.4).
            var (sin, cos) = MathF.SinCos(degrees[i] * MathF.PI / 180);
            // Five angles give seven entries: one Common for the first, Medium and Large for the
            // second and third, and Large alone for the last two. A Large hit therefore has four
            // of its own besides the Common one.
            var kinds = i == 0 ? [ActionType.Common] : i < 3 ? new[] { ActionType.Medium, ActionType.Large } : [ActionType.Large];
            foreach (var kind in kinds)
            {
                sparks.Add(new()
                {
                    useIndex = i, startTime = i == 0 ? 0 : 0.05f, usageType = kind, position = new(cos * 24, sin * 24, 0),
                    direction = new(0, 0, degrees[i]),
                });
            }
        }
        return [.. sparks];
    }
}
