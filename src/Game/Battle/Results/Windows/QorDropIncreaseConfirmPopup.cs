/*
 * Asks a yes-or-no question in a moving window over a fading mask and hands the answer to
 * dropIncreaseMain. Setup opens it; a tap on a button or the mask ends in Answer, which only
 * stores the choice and plays the position tween back. When that tween ends, TweenMoveEnd starts
 * the closing fade, hides the roots and reports YES or CANCEL. Both tweens also call back after
 * opening, so isClosePopup and maskClose tell the two directions apart.
 */
namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>Asks whether tickets shall be paid for more of everything that a battle gave.</summary>
public class QorDropIncreaseConfirmPopup : Component
{
    const int TitleText = 2005113, MessageText = 2005108, IncreaseText = 2015116;

    public SceneObject?[] RootObjects = [];
    public QorBattleDropIncrease dropIncreaseMain;
    public Label titleLabel, messageLabel;

    /// <summary>Calls <see cref="TweenMoveEnd"/> at its end.</summary>
    public PositionTween tPosition;

    public SceneObject DropIncreaseConfirmMask;
    public Collider? DropIncreaseConfirmMaskCollider;

    /// <summary>Calls <see cref="MaskFinished"/> at its end.</summary>
    public ColorTween? DropIncreaseConfirmMaskAnime;

    public Sprite? DropIncreaseConfirmMaskSprite;
    public SceneObject? OpenBG;

    /// <summary>The window is closing or closed.</summary>
    internal bool isClosePopup = true;

    /// <summary>The answer was yes.</summary>
    bool isDropIncrease;

    /// <summary>
    /// maskClose holds the direction of the latest fade; isKaiToku blocks answers until the dialog
    /// with the purchase terms calls back.
    /// </summary>
    bool maskClose, isKaiToku;

    /// <summary>Until then a click was meant for what has opened the question.</summary>
    float restsUntil;

    /// <summary>
    /// isClosePopup starts as true, so taps do nothing before Setup, and a second answer is ignored
    /// after the first.
    /// </summary>
    bool IsBusy => tPosition.Enabled || isKaiToku || isClosePopup || Time.SteadyNow < restsUntil;

    public void Setup(int ratePow)
    {
        StartMask(true);
        ShowRoots(true);
        OpenBG.Alive()?.SetActive(true);
        titleLabel.Text = Tables.GetText(TitleText);
        messageLabel.Text = Tables.GetText(MessageText).Replace("%d", ratePow.ToString());
        // Cleared before the tween starts, because TweenMoveEnd takes a set isClosePopup for a
        // finished closing and would report an answer.
        isClosePopup = isDropIncrease = false;
        restsUntil = Time.SteadyNow + SecondClick.Seconds;
        tPosition.Play();
    }

    public void TapOKButton() => Answer(true);

    public void TapCancelButton() => Answer(false);

    public void TapMask()
    {
        if (IsBusy)
            return;
        // PressMask is silent, so the sound is played here, and only for a tap that counts.
        Play(ButtonSounds.No);
        Answer(false);
    }

    public void PressOKButton() => Play(ButtonSounds.Yes);

    public void PressCancelButton() => Play(ButtonSounds.No);

    public void PressMask() { }

    public void OnPressKaiTokuBtn()
    {
        if (!IsBusy)
            Play(ButtonSounds.Yes);
    }

    /// <summary>Shows the legally required information about the shop.</summary>
    public void OnClickKaiTokuBtn()
    {
        if (IsBusy)
            return;
        isKaiToku = true;
        QorKaiTokuDialogManager.Instance.Alive()?.InitTextPanel(string.Join('\n', PurchaseTerms.Lines(IncreaseText).Select(Words)),
            () => isKaiToku = false);
    }

    public bool getIsClose() => isClosePopup;

    public void TweenMoveEnd()
    {
        if (!isClosePopup)
            return;
        StartMask(false);
        ShowRoots(false);
        dropIncreaseMain.TicketCheckCallBack(isDropIncrease ? CallBackType.YES : CallBackType.CANCEL);
    }

    public void MaskFinished()
    {
        if (!maskClose)
            return;
        DropIncreaseConfirmMaskSprite.Alive()?.Enabled = false;
        DropIncreaseConfirmMask.SetActive(false);
    }

    protected override void CreationStep() => ShowRoots(false);

    static void Play(string sound) => QorSoundManager2.Instance.Alive()?.PlayAssetSe(sound, 1, 1);

    /// <summary>
    /// Only two of the texts carry a number; for the others %d is replaced by itself and stays as
    /// it is.
    /// </summary>
    string Words(int id) => Tables.GetText(id).Replace("%d", id switch
    {
        IncreaseText => dropIncreaseMain.ratePow.ToString(),
        PurchaseTerms.Tickets => dropIncreaseMain.useTicketNum.ToString(),
        _ => "%d",
    });

    void Answer(bool yes)
    {
        if (IsBusy)
            return;
        isDropIncrease = yes;
        isClosePopup = true;
        tPosition.Play(false);
    }

    void ShowRoots(bool sw)
    {
        foreach (var root in RootObjects)
            root.Alive()?.SetActive(sw);
    }

    void StartMask(bool isShow)
    {
        // Must be set before the branch without a tween, where MaskFinished runs at once and reads
        // it.
        maskClose = !isShow;
        if (isShow)
        {
            DropIncreaseConfirmMask.SetActive(true);
            DropIncreaseConfirmMaskSprite.Alive()?.Enabled = true;
        }
        // The collider switches at once in both directions, while the sprite stays enabled until
        // the closing fade has ended.
        DropIncreaseConfirmMaskCollider.Alive()?.Enabled = isShow;
        if (DropIncreaseConfirmMaskAnime.Alive() is not { } tween)
        {
            MaskFinished();
            return;
        }
        const int mask = (int)QorMaskManager.MaskType.StageSelectMask;
        // Without a mask manager the fade goes to an alpha of 0.5 and lasts 0.3 + 0.05 = 0.35
        // seconds.
        var (alpha, seconds) = QorMaskManager.Instance.Alive() is { } masks ? (masks.maskAlphas[mask], masks.maskFadeTimes[mask]) : (0.5f, 0.3f);
        (tween.From, tween.To, tween.Duration) = (new(0, 0, 0, 0), new(0, 0, 0, alpha), seconds + 0.05f);
        tween.Play(isShow);
    }
}
