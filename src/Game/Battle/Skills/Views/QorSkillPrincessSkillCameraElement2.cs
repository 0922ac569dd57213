/*
 * Hands the battle's view to the unit's camera named by cameraName, hides the panels and plays one
 * clip on that camera. EndElement takes this back: the battle camera is reset, the panels return
 * and the clip player is switched off. Both ways go through ShowPanels, which skips each camera or
 * manager that is not alive.
 */
namespace Vantoria.Game.Battle.Skills.Views;

/// <summary>The princess has the screen to herself: a camera of her own, and nothing of the battle's panels.</summary>
public class QorSkillPrincessSkillCameraElement2 : CameraElement
{
    public string playAnimationName = "";
    public WrapMode wrapMode;

    protected override void Show(QorBattleManager battle, QorBattleController2 unit)
    {
        var camera = unit.SearchCamera(cameraName).Alive();
        if (camera != null)
            TakePlace(camera, battle);
        battle.SetBattleCamera(camera, true);
        ShowPanels(false);
        if (camera == null || camera.Object.Get<ClipPlayer>() is not { Enabled: false, PlayAtStart: false } clips)
            return;
        clips.Enabled = true;
        clips.Wrap = wrapMode;
        clips.Stop();
        clips.Play(playAnimationName);
    }

    public override void EndElement()
    {
        base.EndElement();
        QorBattleManager.Instance.Alive()?.ResetBattleCamera(true);
        ShowPanels(true);
        // Show plays the clip only on a player that is disabled, so one left enabled here would
        // make the next showing skip its animation.
        parentSkillManagerScr.Alive()?.GetBattleController()?.SearchCamera(cameraName).Alive()?.Object.Get<ClipPlayer>()?.Enabled = false;
    }

    static void ShowPanels(bool sw)
    {
        QorSceneManager.Instance.Alive()?.UICamera.Alive()?.Enabled = sw;
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;
        battle.battle2DCamera.Alive()?.Enabled = sw;
        battle.nowWaveScr.Alive()?.SetCameraParticleCameraVisible(sw);
    }
}
