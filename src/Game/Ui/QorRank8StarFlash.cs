/*
 * Runs two independent effects on a star: a flash that steps through named frames, and a fade that
 * brings an image in and out. Each is a routine started and stopped by its name, with an
 * Initialize method that sets the first frame or alpha. CreationStep hides both images, and the
 * running effects show them again. The fade also uses a tween, which reports its values to
 * updateFadeImageAlpha.
 */
using System.Collections;

namespace Vantoria.Game.Ui;

/// <summary>Light that runs over a star of the highest ranks.</summary>
public class QorRank8StarFlash : Component
{
    /// <summary>
    /// Alpha below which the sprite is switched off. SetAlpha also takes it as the shortest time,
    /// in seconds, that is worth a tween.
    /// </summary>
    const float Invisible = 0.01f;

    /// <summary>Shows the frames one after the other.</summary>
    public Sprite? FlashImage;

    public string[] FlashImageName = [.. Enumerable.Range(1, 5).Select(i => $"img_rank8_star_flash_{i}")];

    /// <summary>Seconds of a frame, and between two runs.</summary>
    public float ChangeTime = 0.1f, WaitTime = 0.5f;

    public EFFECT_TYPE EffectType;

    /// <summary>Comes and goes once.</summary>
    public Sprite? FadeImage;

    public FadeInfo dispFadeImageOnInfo = new(), dispFadeImageOffInfo = new() { planeStartAlpha = 1, planeeEndAlpha = 0 };

    internal int NowFlashIndex;

    public enum EFFECT_TYPE
    {
        ONCE = 0,
        LOOP = 1,
    }

    public class FadeInfo
    {
        public float planeStartAlpha, planeeEndAlpha = 1;

        /// <summary>Seconds.</summary>
        public float planeAlphaDelayTime, planeAlphaTime;

        public EaseType planeAlphaEaseType = EaseType.linear;
    }

    /// <summary>
    /// Guards both entries to the flash, since ShowFrame uses FlashImage unchecked and would fail
    /// on an empty list of names.
    /// </summary>
    bool CanFlash => FlashImage != null && FlashImageName.Length > 0 && ChangeTime > 0;

    protected override void CreationStep()
    {
        FlashImage.Alive()?.Enabled = false;
        FadeImage.Alive()?.Enabled = false;
    }

    public void InitializeFlashEffect()
    {
        if (CanFlash)
            ShowFrame(0);
    }

    public void StartFlashEffect()
    {
        if (CanFlash && Object.Active)
            StartRoutine(nameof(StartFlashEffectfunction), StartFlashEffectfunction());
    }

    public void StopFlashEffect() => StopRoutine(nameof(StartFlashEffectfunction));

    public void InitializeFadeEffect() => FadeImage.Alive()?.Alpha = dispFadeImageOnInfo.planeStartAlpha;

    public void StartFadeEffect()
    {
        if (FadeImage == null || !Object.Active)
            return;
        InitializeFadeEffect();
        StartRoutine(nameof(StartFadeEffectFunction), StartFadeEffectFunction());
    }

    public void StopFadeEffect()
    {
        // Both have to stop: the tween runs on its own, and the routine would still start the
        // fade-out.
        Tween.Stop(Object);
        StopRoutine(nameof(StartFadeEffectFunction));
    }

    void updateFadeImageAlpha(float value)
    {
        if (FadeImage == null)
            return;
        FadeImage.Enabled = value >= Invisible;
        if (FadeImage.Enabled)
            FadeImage.Alpha = value;
    }

    /// <summary>
    /// With the default five frames a run takes 5 × 0.1 = 0.5 seconds. ONCE ends there; LOOP waits
    /// another 0.5 and begins anew, once a second.
    /// </summary>
    IEnumerator StartFlashEffectfunction()
    {
        while (true)
        {
            for (var i = 0; i < FlashImageName.Length; i++)
            {
                ShowFrame(i);
                FlashImage!.Enabled = true;
                yield return Wait.Seconds(ChangeTime);
            }
            FlashImage!.Enabled = false;
            if (EffectType == EFFECT_TYPE.ONCE)
                yield break;
            yield return Wait.Seconds(WaitTime);
        }
    }

    IEnumerator StartFadeEffectFunction()
    {
        SetAlpha(dispFadeImageOnInfo);
        // Covers delay and fade: 0.2 and 0.3 let the fade-out begin after 0.5 seconds.
        yield return Wait.Seconds(dispFadeImageOnInfo.planeAlphaDelayTime + dispFadeImageOnInfo.planeAlphaTime);
        SetAlpha(dispFadeImageOffInfo);
    }

    /// <summary>
    /// Goes from the sprite's present alpha, so the fade-out carries on where the fade-in ended. A
    /// time under 0.01 sets the end value at once and skips the delay.
    /// </summary>
    void SetAlpha(FadeInfo fade)
    {
        Tween.Stop(Object);
        if (fade.planeAlphaTime < Invisible)
        {
            updateFadeImageAlpha(fade.planeeEndAlpha);
            return;
        }
        Tween.Value(Object, new()
        {
            From = FadeImage.Alive()?.Alpha ?? 0, To = fade.planeeEndAlpha, Delay = fade.planeAlphaDelayTime, Time = fade.planeAlphaTime,
            Ease = fade.planeAlphaEaseType, OnUpdate = nameof(updateFadeImageAlpha),
        });
    }

    void ShowFrame(int index)
    {
        NowFlashIndex = index;
        FlashImage!.SpriteName = FlashImageName[index];
    }
}
