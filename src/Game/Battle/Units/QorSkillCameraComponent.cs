namespace Vantoria.Game.Battle.Units;

/// <summary>Holds the cameras that show a unit's skill from near.</summary>
public partial class QorSkillCameraComponent : QorCharacterComponentBase
{
    public Camera[]? myCameras;
    public Transform? skill3DCameraRoot;

    /// <summary>Scale of the cameras' frame for a unit of usual size, and for a grown one.</summary>
    public Vector3 normalScale = Vector3.One, powerUpScale = new(0.4f);

    public bool IsEnable() => userBC.Alive()?.IsRunning() == true;

    public void AdjustSkill3DCameraScale(bool powerUp)
    {
        if (skill3DCameraRoot.Alive() is { } root)
            root.LocalScale = powerUp ? powerUpScale : normalScale;
    }

    public void Updateskill3DCameraRootState(bool state)
    {
        if (skill3DCameraRoot.Alive() is { } root)
            root.Object.SetActive(state);
    }

    /// <summary>None when there are no cameras.</summary>
    public Camera[]? Getskill3DCamera() => myCameras is { Length: > 0 } ? myCameras : null;

    /// <summary>The cameras wait until a skill wants them.</summary>
    protected override void editorSetup()
    {
        base.editorSetup();
        myCameras = Object.GetAllBelow<Camera>(inactive: true);
        foreach (var camera in myCameras)
            camera.Enabled = false;
    }
}
