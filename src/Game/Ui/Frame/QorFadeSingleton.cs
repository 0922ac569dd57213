using System.Collections;

namespace Vantoria.Game.Ui.Frame;

/// <summary>Covers the screen while it changes: black, white, or with a picture and a tip.</summary>
public partial class QorFadeSingleton : Component
{
    /// <summary>Opacity up to which the cover is disabled.</summary>
    const float Invisible = 0.01f;

    const float Complete = 0.99f;

    /// <summary>A cover that goes lets touches through from here on: whoever sees a button wants to press it.</summary>
    const float Sheer = 0.5f;

    /// <summary>Height of the cover's layout in each aspect, and the narrowest screens that it fills.</summary>
    const int HorizonHeight = 614, VerticalHeight = 1024;
    const float HorizonRatio = 1.6677524f, VerticalRatio = 0.599609375f;

    public UiRoot fadeUIRoot;
    public Texture blackTexture, whiteTexture;

    /// <summary>The cover, black strips around it for other aspects, and a collider that blocks touches.</summary>
    public SceneObject fadeMainObject, fadeLeftObject, fadeRightObject, fadeTopObject, fadeBottomObject, fadeCollisionObject;

    public Renderer fadeRenderer;
    public Renderer?[] fadeBlackRenderers = [];

    /// <summary>Holds title and message of a tip.</summary>
    public SceneObject mainPanelObject;

    public Label titleLabel, messageLabel;
    public Tweener?[] textColorTweens = [];
    public Vector3 titlePosH, titlePosV, messagePosH, messagePosV;

    /// <summary>A fade runs or waits for its picture.</summary>
    internal bool isFade;

    static QorFadeSingleton? instance;

    /// <summary>White: the texture gives the colour. Alpha is the cover's opacity.</summary>
    Color fadeColor = Color.White with { A = 0 };

    QorAnimeFloatBase? fadeAnime;

    bool isGoing;
    Camera? eye;
    Cover fadeType;

    /// <summary>Way in which the screen was held when the cover was laid out.</summary>
    Orientation laidOutFor;

    enum Cover
    {
        Black,
        White,
        Tips,
    }

    public static QorFadeSingleton Instance => Objects.Only(ref instance);

    public void BlackOut(float time)
    {
        StopRoutines();
        setBlackOut(time);
    }

    public IEnumerator WaitBlackOut(float time)
    {
        setBlackOut(time);
        yield return WaitCover();
    }

    public IEnumerator WaitWhiteOut(float time)
    {
        setWhiteOut(time);
        yield return WaitCover();
    }

    public void FadeIn(float time)
    {
        StopRoutines();
        StartFade(1, 0, time);
        PlayTexts(time, forward: false);
        if (!TipsDrawFlag)
            return;
        TipsDrawFlag = false;
        if (QorPopUpManager.Instance is { } popUps)
            popUps.DrawCircleOnTips(false);
        ExpectTip();
    }

    /// <summary>The screen is fully covered and stays so.</summary>
    public bool CheckFadeOut() => !isFade && fadeColor.A > Complete;

    protected override void CreationStep()
    {
        eye = Object.GetBelow<Camera>();
        updateActive();
    }

    protected override void FrameStep()
    {
        // The screens only turn once their switch is over; the cover is seen before that.
        if (TipsDrawFlag && Screen.Orientation != laidOutFor)
            setAspect();
        if (TipsDrawFlag && QorPatchManager.Instance is { } patches && QorPopUpManager.Instance is { } popUps)
        {
            popUps.DrawPatchCount(patches.completeDownloadCount, patches.totalDownloadCount);
            MakeRoomForDialog(popUps);
        }
        if (fadeAnime == null)
            return;

        var goesOn = fadeAnime.Update();
        fadeColor.A = fadeAnime.getValue();
        if (!goesOn)
        {
            isFade = false;
            fadeAnime = null;
            eye.Alive()?.IsCover = CheckFadeOut();
        }
        ShowOpacity(fadeRenderer);
        foreach (var renderer in fadeBlackRenderers)
            ShowOpacity(renderer);
        updateActive();
    }

    void setBlackOut(float time) => SetOut(Cover.Black, blackTexture, time);

    void setWhiteOut(float time) => SetOut(Cover.White, whiteTexture, time);

    void SetOut(Cover type, Texture texture, float time)
    {
        fadeType = type;
        StartFade(0, 1, time);
        setAspect();
        SetTexture(texture);
    }

    void StartFade(float from, float to, float time)
    {
        isFade = true;
        eye.Alive()?.IsCover = false;
        isGoing = to == 0;
        fadeColor.A = from;
        fadeAnime = new QorAnimeLinearFloat(null, from, to, time, QorAnimeBase.LoopMode.None);
    }

    IEnumerator WaitCover()
    {
        do
            yield return Wait.FrameEnd;
        while (isFade);
        yield return null;
    }

    void updateActive()
    {
        var covers = fadeColor.A > Invisible;
        if (fadeMainObject.ActiveSelf != covers)
        {
            fadeMainObject.SetActive(covers);
            fadeLeftObject.SetActive(covers);
            fadeRightObject.SetActive(covers);
            fadeTopObject.SetActive(covers);
            fadeBottomObject.SetActive(covers);
            if (!covers)
                SetTexture(fadeRenderer, blackTexture);
        }
        var blocks = covers && !(isGoing && fadeColor.A < Sheer);
        if (fadeCollisionObject.ActiveSelf != blocks)
        {
            fadeCollisionObject.SetActive(blocks);
            if (QorPopUpManager.Instance is { } popUps)
                popUps.UpdateCollider(blocks);
        }

        // By itself: a tip may come over a screen that is black already.
        var hasText = covers && fadeType == Cover.Tips;
        if (mainPanelObject.ActiveSelf != hasText)
        {
            mainPanelObject.SetActiveTree(hasText);
            titleLabel.Enabled = messageLabel.Enabled = hasText;
        }
    }

    /// <summary>Fits the cover to the way the screen is held.</summary>
    void setAspect()
    {
        laidOutFor = Screen.Orientation;
        if (QorGenericFunction.Instance is not { Display: var screen })
            return;
        if (laidOutFor is Orientation.Portrait or Orientation.UpsideDown)
        {
            fadeUIRoot.ManualHeight = FittingHeight(VerticalHeight, VerticalRatio, screen.UprightAspect);
            (titleLabel.Transform.LocalPosition, messageLabel.Transform.LocalPosition) = (titlePosV, messagePosV);
        }
        else
        {
            fadeUIRoot.ManualHeight = FittingHeight(HorizonHeight, HorizonRatio, screen.Aspect);
            (titleLabel.Transform.LocalPosition, messageLabel.Transform.LocalPosition) = (titlePosH, messagePosH);
        }
    }

    /// <summary>More units on a narrower screen, so that the whole width is seen.</summary>
    internal static int FittingHeight(int height, float narrowest, float ratio) => ratio >= narrowest ? height : (int)(narrowest / ratio * height);

    void SetTexture(Texture texture)
    {
        SetTexture(fadeRenderer, texture);
        foreach (var renderer in fadeBlackRenderers)
            SetTexture(renderer, texture);
    }

    static void SetTexture(Renderer? renderer, Texture texture)
    {
        if (renderer != null && renderer.Material is var material && material != null)
            material.MainTexture = texture;
    }

    void ShowOpacity(Renderer? renderer)
    {
        if (renderer != null && renderer.Material is var material && material != null)
            material.Color = fadeColor;
    }

    /// <param name="delay">Seconds until they begin to come.</param>
    void PlayTexts(float time, bool forward, float delay = 0)
    {
        foreach (var tween in textColorTweens)
        {
            if (tween == null)
                continue;
            (tween.Duration, tween.Delay) = (time, delay);
            tween.Play(forward);
        }
    }
}
