namespace Vantoria.Game.Screens.Casino.Show;

/// <summary>
/// Bends a straight row of symbols around a drum and lets them blur while it runs: sits between a symbol, which moves up and down, and its
/// pictures.
/// </summary>
public class DrumBend : Component
{
    /// <summary>Radius of the drum, in the units of the row.</summary>
    public float radius;

    public Sprite? picture;

    QorCasinoSlotReel? reel;

    protected override void StartStep() => reel = Object.GetAbove<QorCasinoSlotReel>();

    protected override void LateStep()
    {
        var straight = Transform.Parent!.LocalPosition.Y;
        var angle = Math.Clamp(straight / radius, -MathF.PI / 2, MathF.PI / 2);
        // Faster than a symbol in a frame, the eye sees stripes.
        var blur = reel == null ? 0 : Math.Clamp(reel.Speed / 9000 - .1f, 0, 1);
        Transform.LocalPosition = new(0, MathF.Sin(angle) * radius - straight, 0);
        Transform.LocalScale = new(1, MathF.Cos(angle) * (1 + 1.3f * blur), 1);
        if (picture != null)
            picture.Color = picture.Color with { A = 1 - .5f * blur };
    }
}
