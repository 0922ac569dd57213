namespace Vantoria.Game.Battle.Skills.Views;

/// <summary>Turns the battle's camera to the owner. The offset is from its middle, in its own space; a size of 0 keeps the camera's.</summary>
public class QorSkillCameraFocusElement : FocusElement
{
    const float LeastSize = 0.01f;

    protected override bool Turn(Qor2DCameraController camera, QorBattleController2 unit, float time)
    {
        var place = unit.GetTargetPoint() + unit.Transform.DirectionToWorld(focusOffset);
        camera.SetAutoCameraToPosition(place with { X = 0 }, focusSize >= LeastSize ? focusSize : camera.nowCameraSize, time);
        return true;
    }
}
