namespace Vantoria.Game.Screens.StagePopups;

/// <summary>
/// A card over the locked map. It slides in, waits for an answer and slides out again; then the map continues. The map opens the card in its phase
/// (see <see cref="QorStageSelectController"/>), and forwards the back key to it.
/// </summary>
public abstract class MapNotice : Component
{
    public MapBase Map;
    public PositionTween tPosition;

    /// <summary>For cards that exist only on the newer map.</summary>
    protected QorStageSelectManager sManager => (QorStageSelectManager)Map;

    protected QorStageSelectPopUpController Ways => sManager.sPopUpController;

    protected QorStageSelectController Phases => sManager.sController;

    /// <summary>The card that opens, when there are several.</summary>
    protected virtual PositionTween Front => tPosition;

    /// <summary>A moving card doesn't react to taps, and none can leave while another does.</summary>
    protected bool IsMoving => tPosition.Enabled || Map.IsCardLeaving;

    protected override void CreationStep() => SetShown(false);

    protected override void EnableStep() => QorInputManager.inputReturnButtonEvent += PressOK;

    protected override void DisableStep() => QorInputManager.inputReturnButtonEvent -= PressOK;

    /// <summary>For the Enter key. Cards with a question have no button of this name: nobody agrees by mistake.</summary>
    void PressOK()
    {
        if (!QorPopUpManager.Instance.CheckDrawPopUp())
            Array.Find(Front.GetAllBelow<Button>(), button => button.Object.Name == "OK").Alive()?.Object.Send("OnClick");
    }

    internal void Show()
    {
        SetShown(true);
        if (Fill())
            Front.Play();
        else
        {
            SetShown(false);
            Map.NothingToShow();
        }
    }

    /// <summary>The back key, or a tap beside it.</summary>
    public virtual void GoBack(TapBackButtonType type) => Close();

    public void TapCloseButton() => GoBack(TapBackButtonType.NONE);

    /// <returns>False when there is nothing to show.</returns>
    protected virtual bool Fill() => true;

    internal void SetShown(bool on) => Object.SetActive(on);

    /// <summary>The map's next effect follows, unless this leads elsewhere.</summary>
    protected void Close(Action? next = null) => Close(tPosition, next);

    /// <param name="slide">The front card, when there are several.</param>
    protected void Close(PositionTween slide, Action? next)
    {
        if (!slide.Enabled)
            Map.Close(slide, () => SetShown(false), next);
    }
}
