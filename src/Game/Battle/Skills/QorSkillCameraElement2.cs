/*
 * Shows the battle through a camera looked up on the skill's unit. RunElement finds that camera,
 * switches it on, hands it to the battle manager and starts its clips; routines then check the
 * clips at each frame's end, for hit stops and, if asked, for the end of the animation. The camera
 * stays in targetCamera, so that EndElement can switch it off through ResetSkillCamera.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Skills;

/// <summary>Shows the battle with a camera of the unit's own. An element without a camera gives the view back.</summary>
public class QorSkillCameraElement2 : QorSkillBaseElement2
{
    public string cameraName = "";

    /// <summary>Another one while the unit faces left.</summary>
    public bool useLeftCamera;
    public string leftCameraName = "";

    /// <summary>It takes the place on the screen that the present one has.</summary>
    public bool useMainCameraSetting;

    /// <summary>Its clips are switched off once they are over.</summary>
    public bool setDisableAtAnimationEnd;

    internal Camera? targetCamera;

    /// <summary>By a hit stop.</summary>
    internal bool animationPause;

    public override void RunElement()
    {
        if (onceFlag || recoveryFlag || QorBattleManager.Instance.Alive() is not { } battle)
            return;
        // Checked before the unit is looked up, so the view can be given back without one.
        if (string.IsNullOrEmpty(cameraName))
        {
            battle.ResetBattleCamera(true);
            return;
        }
        if (parentSkillManagerScr.Alive()?.GetBattleController() is not { } unit)
            return;
        // With an empty leftCameraName, a unit that faces left still gets cameraName.
        var isLeft = useLeftCamera && !string.IsNullOrEmpty(leftCameraName) && !unit.CheckRightDirection();
        targetCamera = unit.SearchCamera(isLeft ? leftCameraName : cameraName).Alive();
        if (targetCamera == null)
            return;
        targetCamera.Object.SetActive(true);
        if (useMainCameraSetting)
            TakePlace(targetCamera, battle.mainBattleCamera.Alive());
        battle.SetBattleCamera(targetCamera, true);
        // Only clips that are disabled and don't play at start are driven from here; with others,
        // or none, the camera is shown but neither routine starts.
        if (targetCamera.Object.Get<ClipPlayer>() is not { Enabled: false, PlayAtStart: false } clips)
            return;
        clips.Enabled = true;
        clips.Play();
        if (setDisableAtAnimationEnd)
            StartRoutine(StartAnimationEndCheck(clips));
        StartRoutine(HitStopCheck(clips));
    }

    public override void EndElement()
    {
        base.EndElement();
        ResetSkillCamera();
    }

    public void ResetSkillCamera()
    {
        if (string.IsNullOrEmpty(cameraName))
            QorBattleManager.Instance.Alive()?.ResetBattleCamera(true);
        // Null when no run has found a camera; then there is nothing to switch off.
        if (targetCamera.Alive() is not { } camera)
            return;
        if (camera.Object.Get<ClipPlayer>() is { } clips)
        {
            clips.Stop();
            clips.Enabled = false;
        }
        camera.Enabled = false;
        camera.Object.SetActive(false);
    }

    /// <summary>Two cameras that show the same part of the screen.</summary>
    internal static void TakePlace(Camera camera, Camera? main)
    {
        if (main != null)
            (camera.Rect, camera.Depth) = (main.Rect, main.Depth);
    }

    internal IEnumerator StartAnimationEndCheck(ClipPlayer anime)
    {
        // Waits a frame before the first look. A destroyed player does not count as playing, which
        // ends the loop too.
        do
            yield return Wait.FrameEnd;
        while (anime.Alive()?.Playing == true);
        anime.Alive()?.Enabled = false;
    }

    internal IEnumerator HitStopCheck(ClipPlayer anime)
    {
        animationPause = false;
        do
        {
            yield return Wait.FrameEnd;
            var isHeld = parentSkillManagerScr.Alive()?.IsHitStop() == true;
            // Speeds are written only when a hit stop begins or ends, not in each frame. The
            // continue still passes the loop's condition, which ends the routine once the player
            // is gone.
            if (isHeld == animationPause || anime == null)
                continue;
            animationPause = isHeld;
            foreach (var clip in anime.States)
                clip.Speed = isHeld ? 0 : 1;
        }
        while (anime.Alive()?.Playing == true);
    }
}
