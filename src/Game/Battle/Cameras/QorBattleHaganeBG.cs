namespace Vantoria.Game.Battle.Cameras;

/// <summary>A background that tints the stage but not the units. Available to template authors; no template uses it yet.</summary>
public class QorBattleHaganeBG : PlaneBG
{
    public Color bgColor = Color.White;

    /// <summary>Colours the stage.</summary>
    public bool bgAnime = true;

    public ColorInfo dispOnInfo = new(), dispOffInfo = new();

    protected override void LateStep() => FollowCamera();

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
        FadePlane(sw ? 1 : 0, info.planeAlphaTime, 0, info.planeAlphaEaseType);
        if (!bgAnime || QorBattleUltimateBG.WaveStage is not { } stage)
            return;
        if (sw)
            stage.StartBgValueAnimation(Id, QorAvatarManager.BgShaderType.Ambient, 1, info.bgAnimeTime, bgColor,
                info.bgAnimeDelayTime, info.bgAnimeEaseType);
        else
            stage.EndBgValueAnimation(Id, info.bgAnimeTime, info.bgAnimeDelayTime, info.bgAnimeEaseType);
    }

    /// <summary>Colours of the plane and the stage; all times in seconds.</summary>
    public class ColorInfo
    {
        public float planeAlphaTime = 1;
        public EaseType planeAlphaEaseType = EaseType.linear;

        public float bgAnimeDelayTime, bgAnimeTime = 1;
        public EaseType bgAnimeEaseType = EaseType.linear;
    }
}
