namespace Vantoria.Game.Figures.Wearing;

/// <summary>A thing that stands beside its owner instead of moving with the body.</summary>
public class QorAvatarNormalInstallationEquip : QorAvatarNormalEquip
{
    public Vector3 OffsetPosition;

    /// <summary>Degrees.</summary>
    public Vector3 SetAngle;

    public Vector3 WorldMapOffsetPosition;

    /// <summary>Degrees.</summary>
    public Vector3 WorldMapSetAngle;

    bool isBattle;
    Vector3 worldMyPos, worldWorldMapMyPos;
    Quaternion worldRotation = Quaternion.Identity, worldWorldMapRotation = Quaternion.Identity;

    protected override void CreationStep()
    {
        base.CreationStep();
        isBattle = false;
    }

    // After the owner's move and clips, which would take it along.
    protected override void LateStep()
    {
        if (!isBattle)
            return;
        Transform.Position = worldMyPos with { Y = CheckPrincessYPositionPlusOffset() };
        Transform.Rotation = worldRotation;
    }

    /// <summary>Fixes its position in the battle; from then on it only follows its owner's height.</summary>
    public void InitParam()
    {
        AllReset();
        isBattle = true;
    }

    void AllReset()
    {
        SetPosition();
        SaveRotation();
    }

    public void SetPosition()
    {
        Transform.LocalPosition = Vector3.Zero;
        worldMyPos = Transform.Position + OffsetPosition;
    }

    void SaveRotation() => worldRotation = Maths.Euler(SetAngle);

    /// <summary>Height of the node at which it was put on, with its own offset.</summary>
    float CheckPrincessYPositionPlusOffset()
    {
        Transform.LocalPosition = Vector3.Zero;
        return Transform.Position.Y + OffsetPosition.Y;
    }

    /// <summary>Places it beside the owner on the world map, once.</summary>
    public void WorldMapInitParam()
    {
        SetWorldMapPosition();
        SaveWorldMapRotation();
    }

    public void AllWorldMapReset() => WorldMapInitParam();

    void SetWorldMapPosition()
    {
        Transform.LocalPosition = Vector3.Zero;
        worldWorldMapMyPos = Transform.Position + WorldMapOffsetPosition;
        Transform.Position = worldWorldMapMyPos;
    }

    void SaveWorldMapRotation()
    {
        worldWorldMapRotation = Maths.Euler(WorldMapSetAngle);
        Transform.Rotation = worldWorldMapRotation;
    }
}
