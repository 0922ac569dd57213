/*
 * Drives the mask of a dark plane through four shader properties, which updateBG writes anew on
 * each late step. The light's place is worked out from the linked unit, while its size, turn and
 * move come from fields that clips change. DispOn and DispOff form a pair guarded by maskDispFlag,
 * and each starts a routine that waits its delay and then plays its clip.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Cameras;

/// <summary>Darkness with a spotlight that follows the attacking unit.</summary>
public class QorBattleSpotMaskBG : QorBattleUltimateBG
{
    static readonly int target = Shader.PropertyId("_MaskTexTarget");
    static readonly int scale = Shader.PropertyId("_MaskTexScale");
    static readonly int rotation = Shader.PropertyId("_MaskTexRotation");
    static readonly int move = Shader.PropertyId("_MaskTexMove");

    /// <summary>Node of the unit's body; without one the light follows the unit's target point.</summary>
    public string bodyLinkNode = "";

    /// <summary>Moves, grows and turns the mask.</summary>
    public ClipPlayer? myAnimation;

    public string maskOutAnimationName = "";

    /// <summary>Seconds.</summary>
    public float maskOutDelayTime;

    public string maskInAnimationName = "";

    /// <summary>Seconds.</summary>
    public float maskInDelayTime;

    public bool useMaskMove = true;

    /// <summary>Clips drive these; the turn is in degrees.</summary>
    public float maskMove, maskScale, maskRotation;

    /// <summary>
    /// True from DispOn to DispOff. A second DispOn in between is ignored, its time included, and
    /// so is a DispOff without a DispOn.
    /// </summary>
    bool maskDispFlag;

    protected override void CreationStep()
    {
        base.CreationStep();
        maskMove = maskScale = maskRotation = 0;
    }

    public override void DispOn(float time, QorSkillManager2? sm, bool destroy)
    {
        if (maskDispFlag)
            return;
        maskDispFlag = true;
        base.DispOn(time, sm, destroy);
        PlayMask(maskOutAnimationName, maskOutDelayTime);
    }

    public override void DispOff(bool destroy)
    {
        if (!maskDispFlag)
            return;
        maskDispFlag = false;
        base.DispOff(destroy);
        PlayMask(maskInAnimationName, maskInDelayTime);
    }

    protected override void ChangePause()
    {
        base.ChangePause();
        if (myAnimation == null)
            return;
        // Resuming sets the speed of every clip to 1, whatever it was before the pause.
        foreach (var state in myAnimation.States)
            state.Speed = pause ? StageLook.StoppedSpeed : 1;
    }

    void PlayMask(string clip, float delay)
    {
        // Drops a clip that still waits. Otherwise a DispOff during the first delay could be
        // followed by the late mask-out clip.
        StopRoutine(nameof(StartMask));
        StartRoutine(nameof(StartMask), StartMask(clip, delay));
    }

    IEnumerator StartMask(string clip, float delay)
    {
        // This wait stands still during a hit stop, so the clip keeps step with the attack.
        yield return StartRoutine(WaitInBattle(delay));
        if (clip != "")
            myAnimation.Alive()?.Play(clip);
    }

    protected override void updateBG()
    {
        base.updateBG();
        var material = planeRenderer.Alive()?.Material;
        if (material == null)
            return;
        material.SetVector(target, CalcLinkNodeViewportPosition());
        material.SetFloat(scale, maskScale);
        // The field is in degrees and the shader gets radians: 90 becomes about 1.571.
        material.SetFloat(rotation, maskRotation * MathF.PI / 180);
        // When this is off, the material keeps the move value it already has.
        if (useMaskMove)
            material.SetFloat(move, maskMove);
    }

    /// <summary>Position on the plane, which is larger than the screen: 0 to 1 from its lower left.</summary>
    Vector4 CalcLinkNodeViewportPosition()
    {
        if (linkBattleController == null || targetCamera == null || planeRenderer == null)
            return Vector4.Zero;
        var avatar = linkBattleController.myAvatar;
        var node = avatar.Alive()?.GetNode(bodyLinkNode) ?? avatar.Alive()?.GetTargetTransform() ?? linkBattleController.Transform;

        var (at, center) = (targetCamera.WorldToViewport(node.Position), targetCamera.WorldToViewport(Transform.Position));
        var plane = planeRenderer.Transform.LocalScale;
        // Height of the plane as a share of the view's, with Size as half the view's height. A
        // plane 20 high at scale 1 and a Size of 5 give 2, so a unit at the top edge of the view
        // (1) lands at 0.5 / 2 + 0.5 = 0.75 on a centred plane.
        var height = plane.Y * Transform.LocalScale.Y * 0.5f / targetCamera.Size;
        var aspect = targetCamera.Aspect / (plane.X / plane.Y);
        // Clamping keeps the light at the plane's edge when the unit is beyond it.
        return new(
            Math.Clamp((at.X - 0.5f) / height * aspect + 0.5f - aspect * (center.X - 0.5f), 0, 1),
            Math.Clamp((at.Y - 0.5f) / height + 0.5f - (center.Y - 0.5f), 0, 1),
            at.Z / height - center.Z,
            0);
    }
}
