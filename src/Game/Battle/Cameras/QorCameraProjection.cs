namespace Vantoria.Game.Battle.Cameras;

/// <summary>Pushes its node along the view of each camera that draws it. For template authors; no template uses it yet.</summary>
public class QorCameraProjection : Component, IWillDraw
{
    /// <summary>Only z, the distance along the view, is used.</summary>
    public Vector3 offset = new(0, 0, 2);

    /// <summary>Times the length while the battle is shown.</summary>
    public float battleScale = 2;

    /// <summary>Whether the node also turns to the camera.</summary>
    public bool isBillBoard;

    Vector3 originLocalPosition;

    protected override void CreationStep() => originLocalPosition = Transform.LocalPosition;

    public void WillDraw(Camera camera)
    {
        var way = camera.Transform.Forward;
        if (isBillBoard)
            Transform.Rotation = Maths.Look(way);
        var length = offset.Z * (IsBattleShown() ? battleScale : 1);
        Transform.LocalPosition = originLocalPosition + Maths.Normal(Transform.DirectionToLocal(way)) * length;
    }

    static bool IsBattleShown() => QorBattleManager.Instance.Alive()?.battleCameraScr.Alive()?.Object.Active == true;
}
