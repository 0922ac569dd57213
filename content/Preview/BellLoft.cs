using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Toys;
using static System.MathF;

namespace Vantoria.Content.Preview;

/// <summary>
/// The loft with its seven bells and the rope, seen with depth by a camera that agrees with the screens' own: what lies at z 0 stands where
/// its design units say.
/// </summary>
internal sealed class BellLoft
{
    /// <summary>Design units of a unit here; a companion is as tall as in a battle, so that its felt gives as it does there.</summary>
    public const float Unit = 65;

    public const float Distance = 17.6f;

    /// <summary>Each bell of the others: place to the side, size, and how far it hangs down.</summary>
    static readonly (float Side, float Size, float Low)[] others =
        [(-2.9f, .92f, .1f), (2.9f, .92f, .25f), (-5.4f, .78f, .45f), (5.4f, .78f, .0f), (-7.7f, .66f, .1f), (7.7f, .66f, .4f)];

    readonly List<Transform> bells = [];
    readonly float halfHeight;
    readonly Transform rope, great;
    readonly Vector3 high;

    public BellLoft(Transform root, int width, int height)
    {
        halfHeight = 614f * height / Math.Min(width, height) / 2 / Unit;
        Eye = Look(root, width, height);
        // Held upright, the window still fills the width.
        var larger = height > width ? 1.26f : 1;
        Paint(root, "Sky", LoftArt.Sky(.8f), 10, larger);
        Paint(root, "Room", LoftArt.Room(1), 7, larger);
        foreach (var (side, size, low) in others)
            Hang(root, At(side * Unit, halfHeight * Unit, 4), size, 1.1f + low);
        high = At(0, (halfHeight - .2f) * Unit, 2.4f);
        great = Hang(root, high, 2.3f, 0);
        rope = root.Object.Child("Pull").At(3.7f, 0).Transform;
        rope.Object.Shape("Rope", Parcels.RopePiece, 0xFFFFFF).Scaled(1.6f, 12, 1.6f).At(0, 11.9f);
        rope.Object.Shape("Grip", Parcels.Grip, 0xFFFFFF).Scaled(1.25f, 1.25f, 1.25f);
        Set(-1);
    }

    public Camera Eye { get; }

    /// <summary>Where parcels come from.</summary>
    public Vector3 Mouth => great.ToWorld(new(0, -.6f, 0));

    /// <summary>Agrees with the screens' own camera at z 0.</summary>
    public static Camera Look(Transform root, int width, int height) => root.Object.Child("Eye").At(0, 0, -Distance).With<Camera>(camera =>
        (camera.FieldOfView, camera.Clear, camera.Background, camera.Far, camera.IsMain) =
        (Atan(614f * height / Math.Min(width, height) / 2 / Unit / Distance) * 360 / PI, ClearMode.Color, Color.Black, 100, true));

    /// <summary>What is seen at this place of the screen, at any depth.</summary>
    public static Vector3 At(float x, float y, float z) => new Vector3(x / Unit, y / Unit, 0) * ((Distance + z) / Distance) + new Vector3(0, 0, z);

    /// <summary>Seconds since the player's tap: the rope resists, the bell swings, then it is drawn up to make room.</summary>
    public void Set(float time, float jubilee = -1)
    {
        const float give = .33f;
        var pull = time < 0 ? 0 : time < give ? 1.5f * Pow(time / give, 2.2f) : 1.5f * Exp(-4 * (time - give)) * Cos(9 * (time - give));
        var away = time < .8f ? 0 : Smooth((time - .8f) / .55f);
        rope.LocalPosition = new(3.7f + away * 1.5f, .9f - pull + away * 8, -1.2f);
        var swing = time < 0 ? 0 : time < give ? -13 * Pow(time / give, 2) : -13 * Cos(6.2f * (time - give)) * (1 + 1.1f * Min(1, time - give))
            * Exp(-.75f * (time - give));
        var up = Smooth((time - .55f) / .5f);
        great.Parent!.LocalPosition = Maths.LerpFree(new(0, 4.5f, 1), high, up) + new Vector3(0, .35f * Sin(up * PI), 0);
        great.LocalPosition = new(0, Maths.LerpFree(-3.9f, -1.15f, up), 0);
        great.LocalScale = new(Maths.LerpFree(2.55f, 1.5f, up));
        for (var i = 0; i < bells.Count; i++)
        {
            var own = i == bells.Count - 1 ? swing : time < give ? 0 : 3.5f * Sin(4 * (time - give) + i) * Exp(-.5f * (time - give));
            if (jubilee >= 0)
                own += 20 * Sin(7.5f * jubilee + i * 1.1f) * Min(1, jubilee * 4) * Exp(-.5f * jubilee);
            bells[i].LocalEuler = new(0, 0, own);
        }
    }

    public static float Smooth(float t)
    {
        t = Math.Clamp(t, 0, 1);
        return t * t * (3 - 2 * t);
    }

    static void Paint(Transform root, string name, Art.Canvas canvas, float z, float larger)
    {
        var size = larger * 2 * LoftArt.Half / Unit * (Distance + z) / Distance;
        root.Object.Sheet(name, canvas.ToPicture().ToTexture(), "Paper/Layer").At(0, 0, z).Scaled(size, size);
    }

    Transform Hang(Transform root, Vector3 from, float size, float length)
    {
        var beam = root.Object.Child("Bell").At(from.X, from.Y, from.Z);
        bells.Add(beam.Transform);
        var bell = beam.Shape("Body", Parcels.Bell, 0xFFFFFF).Scaled(size, size, size).At(0, -length);
        bell.Shape("Rope", Parcels.RopePiece, 0xFFFFFF).Scaled(1.1f, 9, 1.1f).At(0, 9.95f);
        return bell.Transform;
    }
}
