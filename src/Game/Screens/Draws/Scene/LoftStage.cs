using System.Collections;

namespace Vantoria.Game.Screens.Draws.Scene;

/// <summary>
/// The loft in depth, where bells hang and are rung, and where parcels fall out of them. It is a space of its own behind the screens, because solid things need the scale of a battle; its
/// lens agrees with the screens' own camera at depth 0.
/// </summary>
public partial class LoftStage : Component
{
    /// <summary>Design units for one unit of this space.</summary>
    public const float Unit = 65;

    /// <summary>Seconds from the pull to the stroke, and until the bell has been drawn up and parcels may fall.</summary>
    public const float StrokeAt = .53f, OpenAt = .9f;

    /// <summary>From the lens to depth 0.</summary>
    const float Distance = 17.6f;

    public Camera Eye;

    /// <summary>Parcels are put below it: 0 is the depth at which sizes are those of the screen.</summary>
    public Transform Floor;

    /// <summary>Sky and wall, which still fill an upright screen.</summary>
    public Transform Walls;

    /// <summary>Small bells around the great one, each below the knot from which it swings, with its place to the side.</summary>
    public Transform[] Others = [];
    public float[] Sides = [];

    /// <summary>What the player rings with.</summary>
    public Transform Rope;

    /// <summary>A sheet of darkness between what is golden and everything else, and a ring of light that spreads from a stroke.</summary>
    public MeshRenderer Dark, Wave;

    /// <summary>Half of the picture's height.</summary>
    float halfHeight;

    bool IsUpright => halfHeight > 6;

    /// <summary>Fits the lens to the screen.</summary>
    /// <param name="height">Of the screen, in design units.</param>
    internal void Fit(float height)
    {
        halfHeight = height / 2 / Unit;
        Eye.FieldOfView = MathF.Atan(halfHeight / Distance) * 360 / MathF.PI;
        Walls.LocalScale = new(IsUpright ? 1.26f : 1);
        for (var i = 0; i < Others.Length; i++)
            Others[i].LocalPosition = At(Sides[i], halfHeight, 4);
        Arrange();
    }

    /// <summary>Everything but what is golden steps back behind a dark sheet; 0 takes it away.</summary>
    public void Darken(float alpha, float seconds)
    {
        StopRoutine(nameof(FadeDark));
        StartRoutine(nameof(FadeDark), FadeDark(alpha, seconds));
    }

    /// <summary>The picture trembles.</summary>
    public void Shake(float strength) => (shake, shakenFor) = (strength, 0);

    protected override void FrameStep()
    {
        pulledFor += IsPulled ? Time.Frame : 0;
        celebratedFor += Time.Frame;
        Swing();
        Arrange();
        shakenFor += Time.Frame;
        var tremble = shake * MathF.Exp(-9 * shakenFor);
        Eye.Transform.LocalPosition = new(tremble * .5f * MathF.Sin(shakenFor * 71), tremble * MathF.Sin(shakenFor * 57), -Distance + tremble * 2.2f);
    }

    /// <summary>What is seen at this place of the picture, at any depth.</summary>
    static Vector3 At(float x, float y, float z) => new Vector3(x, y, 0) * ((Distance + z) / Distance) + new Vector3(0, 0, z);

    static float Smooth(float t)
    {
        t = Math.Clamp(t, 0, 1);
        return t * t * (3 - 2 * t);
    }

    IEnumerator FadeDark(float to, float seconds)
    {
        var sheet = Dark.Material!;
        var from = Dark.Object.ActiveSelf ? sheet.Color.A : 0;
        Dark.Object.SetActive(true);
        for (var t = 0f; t < seconds; t += Time.Frame)
        {
            sheet.Color = sheet.Color with { A = Maths.Lerp(from, to, t / seconds) };
            yield return null;
        }
        sheet.Color = sheet.Color with { A = to };
        Dark.Object.SetActive(to > 0);
    }
}
