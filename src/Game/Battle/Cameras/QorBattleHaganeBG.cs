namespace Vantoria.Game.Battle.Cameras;

/// <summary>A background that colours the stage and leaves the units as they are.</summary>
public class QorBattleHaganeBG : QorBattleCameraBG
{
    const string PlaneFade = "PlaneAlpha";

    public Color bgColor = Color.White;
    public Renderer? planeRenderer;

    /// <summary>How much of the camera's zoom the plane follows, from the size at which it was made.</summary>
    public float scalingRatio = 1, scalingBaseCameraSize = 20;

    /// <summary>Where the plane begins to slide, and how far for each unit that the camera travels.</summary>
    public float startPlaneX, slidePlaneXSize = 1;

    /// <summary>Colours the stage.</summary>
    public bool bgAnime = true;

    public ColorInfo dispOnInfo = new(), dispOffInfo = new();

    Vector3 nowScl;
    float nowPosX, startZ;

    protected override void CreationStep()
    {
        nowScl = Transform.LocalScale;
        nowPosX = Transform.Position.X;
        CameraBgPlane.SetAlpha(planeRenderer, 0);
    }

    protected override void LateStep()
    {
        if (targetCamera == null)
            return;
        if (targetCameraTransform == null)
        {
            targetCameraTransform = targetCamera.Transform;
            startZ = targetCameraTransform.Position.Z;
        }
        CameraBgPlane.Zoom(Transform, targetCamera, scalingRatio, scalingBaseCameraSize, ref nowScl);
        CameraBgPlane.Slide(Transform, startPlaneX, slidePlaneXSize, targetCameraTransform.Position.Z - startZ, ref nowPosX);
    }

    public override void DispOn(float time, QorSkillManager2? sm, bool destroy)
    {
        base.DispOn(time, sm, destroy);
        setBgColor(true, dispOnInfo);
    }

    public override void DispOff(bool destroy)
    {
        base.DispOff(destroy);
        setBgColor(false, dispOffInfo);
    }

    void setBgColor(bool sw, ColorInfo info)
    {
        var alpha = sw ? 1 : 0;
        if (info.planeAlphaTime < 0.01f)
        {
            Tween.Stop(Object, PlaneFade);
            updatePlaneAlpha(alpha);
        }
        else
        {
            Fade(PlaneFade, CameraBgPlane.ColorOf(planeRenderer).A, alpha, info.planeAlphaTime, 0, info.planeAlphaEaseType, nameof(updatePlaneAlpha));
        }

        if (!bgAnime || QorBattleUltimateBG.WaveStage is not { } stage)
            return;
        if (sw)
            stage.StartBgValueAnimation(Id, QorAvatarManager.BgShaderType.Ambient, 1, info.bgAnimeTime, bgColor, info.bgAnimeDelayTime, info.bgAnimeEaseType);
        else
            stage.EndBgValueAnimation(Id, info.bgAnimeTime, info.bgAnimeDelayTime, info.bgAnimeEaseType);
    }

    void updatePlaneAlpha(float value) => CameraBgPlane.SetAlpha(planeRenderer, value);

    /// <summary>How the plane and the stage change; all times in seconds.</summary>
    public class ColorInfo
    {
        public float planeAlphaTime = 1;
        public EaseType planeAlphaEaseType = EaseType.linear;

        public float bgAnimeDelayTime, bgAnimeTime = 1;
        public EaseType bgAnimeEaseType = EaseType.linear;
    }
}
