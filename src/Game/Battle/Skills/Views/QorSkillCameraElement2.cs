/*
 * Switches the battle's view to a camera found by name on the unit, and switches that camera off
 * when the element ends. The base class calls Show only when cameraName is set. Show keeps the
 * camera in targetCamera for EndElement, and may start its clips with routines that watch them
 * frame by frame.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Skills.Views;

/// <summary>Shows the battle with a camera of the unit's own.</summary>
public class QorSkillCameraElement2 : CameraElement
{
    /// <summary>Another one while the unit faces left.</summary>
    public bool useLeftCamera;
    public string leftCameraName = "";

    /// <summary>Disables its clips when they are over.</summary>
    public bool setDisableAtAnimationEnd;

    Camera? targetCamera;

    /// <summary>The animation is paused by a hit stop.</summary>
    bool animationPause;

    protected override void Show(QorBattleManager battle, QorBattleController2 unit)
    {
        var isLeft = useLeftCamera && !string.IsNullOrEmpty(leftCameraName) && !unit.CheckRightDirection();
        targetCamera = unit.SearchCamera(isLeft ? leftCameraName : cameraName).Alive();
        if (targetCamera == null)
            return;
        targetCamera.Object.SetActive(true);
        TakePlace(targetCamera, battle);
        battle.SetBattleCamera(targetCamera, true);
        // Only a player that is disabled and does not start by itself is started and watched here;
        // with any other, neither routine runs.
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

    void ResetSkillCamera()
    {
        if (string.IsNullOrEmpty(cameraName))
            QorBattleManager.Instance.Alive()?.ResetBattleCamera(true);
        if (targetCamera.Alive() is not { } camera)
            return;
        if (camera.Object.Get<ClipPlayer>() is { } clips)
        {
            clips.Stop();
            // Disabled again, so that Show can start it on the next run.
            clips.Enabled = false;
        }
        camera.Enabled = false;
        camera.Object.SetActive(false);
    }

    IEnumerator StartAnimationEndCheck(ClipPlayer anime)
    {
        do
            yield return Wait.FrameEnd;
        while (anime.Alive()?.Playing == true);
        anime.Alive()?.Enabled = false;
    }

    IEnumerator HitStopCheck(ClipPlayer anime)
    {
        animationPause = false;
        do
        {
            yield return Wait.FrameEnd;
            var isHeld = parentSkillManagerScr.Alive()?.IsHitStop() == true;
            // Speeds are written only when the hit stop begins or ends. The continue still goes to
            // the loop's condition, so the routine ends with the clips.
            if (isHeld == animationPause || anime == null)
                continue;
            animationPause = isHeld;
            // After a hit stop each speed becomes 1, whatever it was before.
            foreach (var clip in anime.States)
                clip.Speed = isHeld ? 0 : 1;
        }
        while (anime.Alive()?.Playing == true);
    }
}
