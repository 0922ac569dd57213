using System.Collections;

namespace Vantoria.Game.Screens.StageMap;

/// <summary>Flags on a line over the harbour, one after the other: each tells of an event and leads to it.</summary>
public class QorWorldMapEventBanner : Component
{
    /// <summary>Seconds until the next flag comes, and in which the cloth turns half around.</summary>
    const float PageTime = 4, TurnTime = 0.15f;

    public QorStageSelectManager sManager;
    public Sprite Picture;
    public Label Title, Date, ProgressRate;

    /// <summary>The cloth turns around its line.</summary>
    public ScaleTween BannerTween;

    int NowIndex;

    /// <summary>In words, by banner: they are shown again and again.</summary>
    readonly Dictionary<int, string> progress = [];

    Vector2 pressedAt;
    bool isPressed;

    /// <summary>Banners of the events that this player can reach.</summary>
    List<EventBanner> Banners = [];

    EventBanner Now => Banners[NowIndex];

    bool IsFree => !sManager.IsResume && sManager.StagePhase == STAGE_PHASE.SELECT_STAGE && sManager.PopUpPhase == STAGE_PHASE.NONE
        && !sManager.sTutorialManager.IsTutorial && !QorPopUpManager.Instance.CheckDrawPopUp();

    protected override void EnableStep() => QorInputManager.inputTouchFlickEvent += Flick;

    protected override void DisableStep() => QorInputManager.inputTouchFlickEvent -= Flick;

    public void SetUpWorldMapEventBanner()
    {
        NowIndex = 0;
        Banners = [.. Run.WorldMapBannerDataIDList.Select(row => new EventBanner(row.ID)).Where(banner => banner.IsThere)];
        UpdateProgressRateList();
        ResetEventBanner();
        UpdateAutoBannerMove(true);
    }

    public void UpdateProgressRateList()
    {
        progress.Clear();
        foreach (var banner in Banners)
            progress[banner.ID] = banner.HasFeats ? banner.ProgressInWords(banner.Progress) : "";
    }

    public void ResetEventBanner()
    {
        if (NowIndex >= Banners.Count)
            return;
        var banner = Now;
        (Picture.SpriteName, Title.Text, Date.Text) = (banner.Picture, banner.Title, banner.Date);
        ProgressRate.Text = progress.GetValueOrDefault(banner.ID, "");
    }

    public void UpdateAutoBannerMove(bool _start)
    {
        StopRoutine(nameof(AutoBannerMove));
        if (_start && Object.Active && Banners.Count > 1 && sManager.DrawMapType == DRAW_MAP_TYPE.WORLD_MAP)
            StartRoutine(nameof(AutoBannerMove), AutoBannerMove());
    }

    /// <summary>The map goes away while the cloth turns.</summary>
    public void StopWaitBannerMove()
    {
        StopRoutine(nameof(Turn));
        BannerTween.Transform.LocalScale = Vector3.One;
    }

    public void PressEventBanner()
    {
        (isPressed, pressedAt) = (IsFree, Input.Pointer);
        // The finger may leave the cloth, and then nothing tells of its release.
        UpdateAutoBannerMove(true);
        // The banner may still be folding.
        BannerTween.Play(forward: false);
    }

    public void TapEventBanner()
    {
        UpdateAutoBannerMove(true);
        var isTap = isPressed && !UiInput.IsDrag;
        // Pulled aside, however slowly.
        if (!isTap)
            Flick(Input.Pointer - pressedAt);
        isPressed = false;
        if (!isTap || !IsFree || sManager.sMenuController.CheckWaitTap())
            return;
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.Yes, 1, 1);
        Run.SelectEventBannerDataID = Now.ID;
        Now.Open(sManager);
    }

    void Flick(Vector2 velocity)
    {
        if (!isPressed || !IsFree || Banners.Count < 2)
            return;
        isPressed = false;
        StartRoutine(nameof(Turn), Turn(velocity.X < 0 ? 1 : -1));
    }

    IEnumerator AutoBannerMove()
    {
        while (true)
        {
            yield return Wait.Seconds(PageTime);
            BannerTween.Play();
            yield return Wait.Seconds(TurnTime);
            Show(1);
            yield return Wait.Seconds(TurnTime);
        }
    }

    IEnumerator Turn(int step)
    {
        BannerTween.Play();
        yield return Wait.Seconds(TurnTime);
        Show(step);
        UpdateAutoBannerMove(true);
    }

    /// <summary>Shows the banner this many places further on, and unfolds the cloth.</summary>
    void Show(int step)
    {
        NowIndex = (NowIndex + step + Banners.Count) % Banners.Count;
        ResetEventBanner();
        BannerTween.Play(forward: false);
    }
}
