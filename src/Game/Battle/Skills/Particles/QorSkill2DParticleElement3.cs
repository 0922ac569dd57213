namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Makes an effect at a place of the screen.</summary>
public class QorSkill2DParticleElement3 : QorSkillParticleElement3
{
    /// <summary>Screen orientation in which the effect is shown.</summary>
    public ScreenRotationMode screenRotationMode;

    public enum ScreenRotationMode
    {
        All = 0,
        Horizon = 1,
        Vertical = 2,
    }

    bool IsMeant => screenRotationMode == ScreenRotationMode.All || QorSceneManager.Instance is not { } scenes
        || scenes.ScreenAcpect == (screenRotationMode == ScreenRotationMode.Horizon
            ? QorSceneManager.SCREEN_ACPECT.HORIZONTAL : QorSceneManager.SCREEN_ACPECT.VERTICAL);

    // Viewport coordinates from 0 to 1; the depth is in world space.
    protected override void playParticle()
    {
        if (!IsMeant || QorBattleManager.Instance.Alive()?.battle2DCamera.Alive() is not { } camera)
            return;
        var place = camera.ViewportToWorld(offsetPosition with { Z = 0 });
        MakeEffect(FindTemplate(particleName), place with { Z = offsetPosition.Z });
    }

    // The effect belongs to the screen and is not attached to the owner.
    protected override void Attach(SceneObject effect) { }
}
