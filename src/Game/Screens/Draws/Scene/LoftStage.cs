using System.Collections;

namespace Vantoria.Game.Screens.Draws.Scene;

/// <summary>
/// The loft in depth, where bells hang and are rung, and where parcels fall out of them. It is a space of its own behind the screens, because solid
/// things need the scale of a battle; its lens agrees with the screens' own camera at depth 0.
/// </summary>
public partial class LoftStage : Component
{
    /// <summary>Design units for one unit of this space.</summary>
    public const float Unit = 65;

    /// <summary>Seconds from the pull to the stroke, and until the bell has been drawn up and parcels may fall.</summary>
    public const float StrokeAt = .53f, OpenAt = .9f;

    /// <summary>Distance from the camera to depth 0.</summary>
    const float Distance = 17.6f;

    public Camera Eye;

    /// <summary>Parent of the parcels. At depth 0 its units are those of the screen.</summary>
    public Transform Floor;

    /// <summary>Sky and wall, which still fill an upright screen.</summary>
    public Transform Walls;

    /// <summary>Small bells around the great one, each below the knot from which it swings, with its place to the side.</summary>
    public Transform[] Others = [];
    public float[] Sides = [];

    /// <summary>The rope that the player pulls.</summary>
    public Transform Rope;

    /// <summary>A dark sheet between golden objects and all others, and a ring of light for each stroke.</summary>
    public MeshRenderer Dark, Wave;

    /// <summary>Half of the picture's height.</summary>
    float halfHeight;

    bool IsUpright => halfHeight > 6;

    /// <summary>Adjusts the camera to the screen.</summary>
    /// <param name="height">Height of the screen in design units.</param>
    internal void Fit(float height)
    {
        halfHeight = height / 2 / Unit;
        Eye.FieldOfView = MathF.Atan(halfHeight / Distance) * 360 / MathF.PI;
        Walls.LocalScale = new(IsUpright ? 1.26f : 1);
        for (var i = 0; i < Others.Length; i++)
            Others[i].LocalPosition = At(Sides[i], halfHeight, 4);
        Arrange();
    }

    /// <summary>Darkens everything except golden objects; 0 removes the sheet.</summary>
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

    /// <summary>Position in the world for a place of the picture, at any depth.</summary>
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
