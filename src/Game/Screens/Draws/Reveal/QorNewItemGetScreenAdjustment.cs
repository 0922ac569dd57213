namespace Vantoria.Game.Screens.Draws.Reveal;

/// <summary>Changes the path and size of a sliding part for the upright aspect.</summary>
public class QorNewItemGetScreenAdjustment : TurnedLayout
{
    public PositionTween tween;

    public float hScale = 1, vScale = 1;

    public Vector3 hFrom, hTo, vFrom, vTo;

    public override void ChangeScreenRotationStretch(SCREEN_ACPECT sa)
    {
        var isUpright = IsUpright(sa);
        (tween.From, tween.To) = isUpright ? (vFrom, vTo) : (hFrom, hTo);
        Transform.LocalScale = new(isUpright ? vScale : hScale);
        // Keeps the progress of the animation.
        tween.Sample(tween.Factor, false);
    }
}
