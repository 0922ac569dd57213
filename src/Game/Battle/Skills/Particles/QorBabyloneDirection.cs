namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Lets a node cut off figures that come through it: nothing is drawn behind its plane.</summary>
public class QorBabyloneDirection : Component
{
    /// <summary>Node whose position and forward direction define the plane.</summary>
    public Transform? targetNode;

    public Renderer?[] targetRenderer = [];
    public float cutOffset;

    /// <summary>Gives the plane as the battle's camera sees it.</summary>
    public bool cameraSpace;

    protected override void LateStep()
    {
        if (targetNode == null || QorBattleManager.Instance is not { } battle)
            return;
        var (place, direction) = (targetNode.Position, targetNode.Forward);
        if (cameraSpace)
        {
            var camera = battle.battleCameraScr.myTransform;
            (place, direction) = (camera.ToLocal(place), camera.DirectionToLocal(direction));
        }
        foreach (var renderer in targetRenderer)
        {
            if (renderer != null && renderer.Material.Alive() is { } material)
                CutPlane.Set(material, place, direction, cutOffset);
        }
    }
}
