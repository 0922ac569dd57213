/*
 * Builds the moving decoration of an isle from its IsleLife: sprites and tweens are made once, and
 * no code here runs per frame. Life is the entry, called by Area and by Event, and it passes one
 * RandState on so that periods differ. Everything but the birds hangs below the object it returns,
 * which is stretched like the ground; the birds hang on the caller's object. Drift makes the
 * movements and Shine the changing light; kites and planets use Drift as well.
 */
using Vantoria.Content.Art.Pictures;

namespace Vantoria.Content.Screens.Map;

// Bells swing, chimneys smoke, birds pass: small things that let the isles look inhabited.
internal static partial class IsleMap
{
    const float LifeZ = 300, BirdZ = -500;

    static SceneObject Life(SceneObject o, Atlas marks, IsleLife life, int seed)
    {
        // Clouds seeds its own state with the same number, so 40 is added for another sequence.
        // The order of the draws counts: a new one shifts the values of those after it.
        var random = new RandState(seed + 40);
        // Places are in units of the painting: one at height 100 lies at 94 sideways and, with
        // Steep, at 141 upright.
        var isle = o.Child("Life").At(0, 0, LifeZ).AsHighAsIsle(Size, Size);
        Bell(isle, marks, life.Bell);
        foreach (var place in life.Smoke)
            Smoke(isle, marks, place);
        foreach (var place in life.Flags)
            Flag(isle, marks, place, random);
        foreach (var (x, y) in life.Lights ?? [])
            Shine(isle.Mark(marks, "glow", x, y, 84, 84, depth: 2, name: "Light"), Kit.Rgb(0xFFC66A), .15f, .75f, random.Range(1.4f, 2.6f));
        foreach (var (x, y) in life.Glints ?? [])
            Shine(isle.Mark(marks, "glint", x, y, 20, 20, depth: 2, name: "Glint"), Color.White, 0, .95f, random.Range(.9f, 2.2f));
        if (life.HasBoat)
            Drift(isle.Mark(marks, "boat", -609, -146, 100, 128).Object, 0, 7, 2.4f, TweenStyle.PingPong);
        // A cloud's shadow passes over land and ways.
        var shadow = isle.Mark(marks, "glow", -760, 40, 620, 260, depth: 3, name: "Shadow");
        shadow.Color = Kit.Rgb(0x16304E) with { A = .2f };
        // From -760 to 760, then again from the left.
        Drift(shadow.Object, 1520, -60, random.Range(34f, 46f), TweenStyle.Loop);
        Birds(o, marks, random);
        return isle;
    }

    static void Bell(SceneObject isle, Atlas marks, (float X, float Y, float Size) bell)
    {
        var size = bell.Size / IsleLife.BellSize;
        // The hook is the pivot, above the bell. With Size 50 and Y 100 it is at 160, and the
        // sprite 60 below it is back at 100.
        var hook = isle.Child("Bell").At(bell.X, bell.Y + bell.Size * 1.2f);
        hook.Mark(marks, "bell", 0, -bell.Size * 1.2f, 80 * size, 88 * size, depth: 2);
        hook.Swings(6, 1.7f);
    }

    static void Smoke(SceneObject isle, Atlas marks, (float X, float Y) place)
    {
        const int puffs = 3;
        const float seconds = 4.2f;
        for (var i = 0; i < puffs; i++)
        {
            var puff = isle.Mark(marks, "puff", place.X, place.Y, 26, 26, depth: 3, name: "Smoke" + i);
            // Unseen until its delay is over; otherwise puffs that wait would stand over the
            // chimney.
            puff.Alpha = 0;
            // Delays of 0, 1.4 and 2.8 seconds spread the puffs evenly. The three tweens of a puff
            // share delay and duration, so that it jumps back just when it has faded.
            var delay = seconds * i / puffs;
            Drift(puff.Object, 26, 74, seconds, TweenStyle.Loop).Delay = delay;
            puff.Object.With<AlphaTween>(fade =>
            {
                fade.From = .95f;
                fade.To = 0;
                fade.Duration = seconds;
                fade.Style = TweenStyle.Loop;
                fade.Delay = delay;
            });
            puff.Object.With<ScaleTween>(grow =>
            {
                grow.From = new(34, 34, 1);
                grow.To = new(96, 96, 1);
                grow.Duration = seconds;
                grow.Style = TweenStyle.Loop;
                grow.Delay = delay;
            });
        }
    }

    static void Flag(SceneObject isle, Atlas marks, (float X, float Y) place, RandState random)
    {
        isle.Mark(marks, "pole", place.X, place.Y + 31, 12, 66, depth: 1, name: "Pole");
        // An object without a size of its own, so that the tween below can scale by factors and
        // the cloth turns at the pole.
        var cloth = isle.Child("Flag").At(place.X + 2, place.Y + 46);
        cloth.Mark(marks, "flag", 19, 0, 42, 28, depth: 2);
        cloth.Swings(8, random.Range(.6f, .9f));
        cloth.With<ScaleTween>(wave =>
        {
            wave.From = Vector3.One;
            wave.To = new(.8f, 1.06f, 1);
            wave.Duration = random.Range(.35f, .5f);
            wave.Style = TweenStyle.PingPong;
            wave.Method = TweenMethod.EaseInOut;
        });
    }

    /// <summary>Three of them cross the sky, and come again.</summary>
    static void Birds(SceneObject o, Atlas marks, RandState random)
    {
        var flock = o.Child("Birds").At(-900, random.Range(60f, 180f), BirdZ);
        Drift(flock, 1800, 120, random.Range(24f, 34f), TweenStyle.Loop);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(0, 0, 1), (-46, 26, .8f), (-58, -18, .86f)])
        {
            var bird = flock.Mark(marks, "bird", x, y, 46 * size, 28 * size);
            // A sprite's scale is its size here, so the flap must start from it and not from one.
            var spread = bird.Transform.LocalScale;
            bird.Object.With<ScaleTween>(flap =>
            {
                flap.From = spread;
                // Negative, so the wings turn over: a height of 28 goes to -9.8 and back.
                flap.To = spread with { Y = spread.Y * -.35f };
                flap.Duration = random.Range(.22f, .3f);
                flap.Style = TweenStyle.PingPong;
                flap.Method = TweenMethod.EaseInOut;
            });
        }
    }

    static void Shine(Sprite light, Color color, float least, float most, float seconds)
    {
        light.Color = color with { A = least };
        light.Object.With<AlphaTween>(burn =>
        {
            burn.From = least;
            burn.To = most;
            burn.Duration = seconds;
            burn.Style = TweenStyle.PingPong;
            burn.Method = TweenMethod.EaseInOut;
        });
    }

    internal static PositionTween Drift(SceneObject o, float x, float y, float seconds, TweenStyle style) => o.With<PositionTween>(drift =>
    {
        // Starts where the object is now, so it must be placed before Drift is called.
        drift.From = o.Transform.LocalPosition;
        drift.To = drift.From + new Vector3(x, y, 0);
        (drift.Duration, drift.Style, drift.Method) = (seconds, style, style == TweenStyle.PingPong ? TweenMethod.EaseInOut : TweenMethod.Linear);
    });
}
