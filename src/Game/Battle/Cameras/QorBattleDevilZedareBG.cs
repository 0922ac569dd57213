/*
 * Steps a background plane through a list of pictures, with a fading flash at each step. DispOn
 * starts a routine that puts each entry's textures into the plane's material, flashes, and waits
 * for that entry's time; DispOff ends the routine. Independently of it, updateBG fits the plane to
 * the camera's size and shifts it sideways as the camera travels.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Cameras;

/// <summary>
/// The background of a great attack that changes its picture several times, with a flash each.
/// Available to template authors; no template uses it yet.
/// </summary>
public class QorBattleDevilZedareBG : QorBattleUltimateBG
{
    const string FlashFade = "flash";

    public BgMaterialInfo[] bgMaterialInfos = [];
    public Renderer? flashPlaneRenderer;

    /// <summary>Seconds.</summary>
    public float flashTime = 0.3f;

    public EaseType flashEaseType = EaseType.linear;
    public float flashStartAlpha = 1;

    public override void DispOn(float time, QorSkillManager2? sm, bool destroy)
    {
        base.DispOn(time, sm, destroy);
        StartRoutine(nameof(StartBgTexture), StartBgTexture());
    }

    public override void DispOff(bool destroy)
    {
        base.DispOff(destroy);
        // Stops the routine under the name DispOn gave it, so the picture no longer changes while
        // the object waits to be destroyed.
        StopRoutine(nameof(StartBgTexture));
    }

    IEnumerator StartBgTexture()
    {
        // The first picture is set before the delay, so the plane doesn't show its old texture
        // meanwhile; the loop sets it again, now with a flash.
        SetBgTexture(0);
        yield return StartRoutine(WaitInBattle(dispOnInfo.planeAlphaDelayTime));
        // Ends at the first index past the array, leaving the last picture in place. With a delay
        // of 0.5 and times 1 and 2, flashes come at 0.5 and 1.5.
        for (var i = 0; SetBgTexture(i) is { } shown; i++)
        {
            Flash();
            yield return StartRoutine(WaitInBattle(shown.dispTime));
        }
    }

    BgMaterialInfo? SetBgTexture(int index)
    {
        if (index >= bgMaterialInfos.Length)
            return null;
        var info = bgMaterialInfos[index];
        var material = planeRenderer.Alive()?.Material;
        // Null would end the loop, so a missing material still returns the entry and the timing
        // goes on.
        if (material == null)
            return info;
        material.MainTexture = info.mainTexture;
        material.SetScale("_MainTex", info.tiling);
        material.SetOffset("_MainTex", info.offset);
        material.SetTexture("_AlphaTex", info.alphaTexture);
        material.SetScale("_AlphaTex", info.alphaTiling);
        material.SetOffset("_AlphaTex", info.alphaOffset);
        material.SetColor("_AlphaMask", info.alphaTextureMask);
        return info;
    }

    void Flash()
    {
        if (flashPlaneRenderer != null)
            Fade(FlashFade, flashStartAlpha, 0, flashTime, 0, flashEaseType, nameof(updateFlash));
    }

    void updateFlash(float value)
    {
        if (flashPlaneRenderer == null)
            return;
        // A fully faded flash is not drawn at all.
        flashPlaneRenderer.Enabled = value > 0;
        flashPlaneRenderer.Material.Alive()?.Color = Color.White with { A = value };
    }

    protected override void updateBG()
    {
        if (!FindCamera())
            return;
        CameraBgPlane.Zoom(Transform, targetCamera!, scalingRatio, scalingBaseCameraSize, ref nowScl);
        // With startPlaneX 0, startZ 10, slidePlaneXSize 0.5 and the camera at z 12, x is -1.
        var x = startPlaneX + (startZ - targetCameraTransform!.Position.Z) * slidePlaneXSize;
        Transform.LocalPosition = Transform.LocalPosition with { X = x };
    }

    /// <summary>One of the pictures.</summary>
    public class BgMaterialInfo
    {
        /// <summary>Seconds.</summary>
        public float dispTime;

        public Texture? mainTexture;
        public Vector2 tiling = Vector2.One, offset;

        public Texture? alphaTexture;
        public Color alphaTextureMask;
        public Vector2 alphaTiling = Vector2.One, alphaOffset;
    }
}
