using System.Collections;

namespace Vantoria.Game.Ui.Frame;

/// <summary>The one panel for long notices: a text to scroll over a dimmed screen.</summary>
public class QorKaiTokuDialogManager : SingletonComponent<QorKaiTokuDialogManager>
{
    const float MaskAlpha = 0.78f, MaskSeconds = 0.2f;

    public Label _textPopupLabel;

    /// <summary>Cuts the text and moves with it.</summary>
    public Panel _textPopupPanel;

    public ScrollBar _cautionScrollBar;

    /// <summary>Slides the panel in and out; meanwhile it can be neither opened nor closed.</summary>
    public PositionTween _cautionTween;

    /// <summary>Slides the close button in and out.</summary>
    public PositionTween _cautionBackButtonTween;

    public QorMaskAnimation _cautionma;

    /// <summary>The whole sheet, its paper and the place of the close button: upright they are as high as the text needs.</summary>
    public Transform sheet, paper, corner;

    /// <summary>Height of the text for which the paper of an upright screen is made, and the least one.</summary>
    public float uprightHeight, leastHeight;

    bool _isClose, _reqCloseFlg, _disableBackBtn;
    Action? _actionFinish;

    /// <summary>No text was asked for yet.</summary>
    bool isNew;

    /// <summary>Whether the panel is enabled for a text.</summary>
    public static bool isDraw { get; private set; }

    /// <summary>Shows a text; ignored while the panel is open.</summary>
    public void InitTextPanel(string txt, Action? actionFinish)
    {
        if (Object.ActiveSelf || _cautionTween.Enabled)
            return;

        Object.SetActive(true);
        _textPopupLabel.Text = txt;
        _textPopupPanel.ClipRange = new(430, -236, 890, 474);
        _textPopupPanel.Transform.LocalPosition = new(-430, 196, 0);
        // While hidden it gets no event about a change of the aspect. An upright screen shows more of the text.
        ChangeScreenRotation();
        _cautionScrollBar.Value = 0;
        _textPopupPanel.Get<DraggablePanel>()?.UpdateBars();

        _isClose = false;
        _cautionTween.To = new(0, -10, -2000);
        _cautionTween.Play();
        _cautionBackButtonTween.Play();
        QorMaskManager.Instance.OpenMask(_cautionma, MaskSeconds, MaskAlpha);
        _actionFinish = actionFinish;
    }

    internal void ChangeScreenRotation()
    {
        Object.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
        CutPaper(QorSceneManager.IsUpright);
    }

    public void TapCautionBackButton() => TapCautionBackButtonLocal(playSE: true);

    public void TapBackButton()
    {
        if (Object.Active && !_cautionTween.Enabled && !_disableBackBtn)
            TapCautionBackButtonLocal(playSE: true);
    }

    /// <summary>Closes without a sound as soon as no slide runs.</summary>
    public void RequestClose() => _reqCloseFlg = true;

    /// <summary>Disables the back button until the panel is next enabled.</summary>
    public void DisableBackBtn() => _disableBackBtn = true;

    public void OnFinishTween()
    {
        if (!_isClose)
            return;
        _actionFinish?.Invoke();
        Object.SetActive(false);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        // It is made active, so that it can be found, and then waits hidden for its first text.
        isNew = true;
        StartRoutine(HideLater());
    }

    protected override void EnableStep()
    {
        QorInputManager.inputBackButtonEvent += TapBackButton;
        // While it only waits to be hidden it is no pop-up: a screen that opens meanwhile would keep its mask.
        isDraw = !isNew;
        _reqCloseFlg = _disableBackBtn = false;
    }

    protected override void FrameStep()
    {
        if (!_reqCloseFlg || _cautionTween.Enabled || _isClose)
            return;
        TapCautionBackButtonLocal(playSE: false);
        _reqCloseFlg = false;
    }

    protected override void DisableStep()
    {
        QorInputManager.inputBackButtonEvent -= TapBackButton;
        isDraw = false;
    }

    void TapCautionBackButtonLocal(bool playSE)
    {
        if (_cautionTween.Enabled)
            return;
        if (playSE && QorSoundManager2.Instance is { } sounds)
            sounds.PlayAssetSe(ButtonSounds.No, 1, 1);
        _isClose = true;
        _cautionTween.Play(forward: false);
        _cautionBackButtonTween.Play(forward: false);
        QorMaskManager.Instance.CloseMask(_cautionma, MaskSeconds);
    }

    /// <summary>A short text leaves no empty paper below it; the sheet stays in the middle.</summary>
    void CutPaper(bool isUpright)
    {
        var text = _textPopupLabel.RelativeSize.Y * _textPopupLabel.Transform.LocalScale.Y;
        // Above and below the text.
        const float margin = 16;
        var spare = isUpright ? uprightHeight - Math.Clamp(text + 2 * margin, leastHeight, uprightHeight) : 0;
        paper.LocalScale -= new Vector3(0, spare, 0);
        paper.LocalPosition = paper.LocalPosition with { Y = spare / 2 };
        var shift = new Vector3(0, sheet.LocalScale.Y * spare / 2, 0);
        sheet.LocalPosition -= shift;
        corner.LocalPosition += shift;
    }

    IEnumerator HideLater()
    {
        yield return Wait.Seconds(0.5f);
        isNew = false;
        Object.SetActive(false);
    }
}
