/*
 * Reads the current aspect and a height factor in the parameterless overload, then hands both to
 * the other, which moves, turns and scales the object.
 */
namespace Vantoria.Game.Ui.Turning;

/// <summary>Gives an object another place, turn and size when the screen is turned.</summary>
public class QorScreenRotationStretch : TurnedPlace
{
    public override void ChangeScreenRotationStretch()
    {
        if (QorSceneManager.Instance is { } scenes)
            ChangeScreenRotationStretch(scenes.ScreenAcpect, HeightFactor(aspectFit ? UiRoot.Of(Transform) : null, IsUpright(scenes.ScreenAcpect)));
    }

    public override void ChangeScreenRotationStretch(QorSceneManager.SCREEN_ACPECT sa, float hscl)
    {
        var isUpright = IsUpright(sa);
        // A false result leaves place, turn and size as they were.
        if (!SwitchTarget(isUpright))
            return;
        if (positoinStretch)
            Transform.LocalPosition = PlaceIn(isUpright, hscl);
        TurnAndScale(isUpright);
    }
}
