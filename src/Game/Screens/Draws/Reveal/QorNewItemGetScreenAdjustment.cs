namespace Vantoria.Game.Screens.Draws.Reveal;

/// <summary>What comes in from the side has another way, and another size, on a screen that stands.</summary>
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
        // It stands where it was on its way.
        tween.Sample(tween.Factor, false);
    }
}
