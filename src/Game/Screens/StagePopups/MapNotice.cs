namespace Vantoria.Game.Screens.StagePopups;

/// <summary>
/// A card over the locked map. It slides in, waits for an answer and slides out again; then the map goes on with what comes next. The map opens it
/// in the phase for which it is named in <see cref="QorStageSelectController"/>, and leads the back key to it.
/// </summary>
public abstract class MapNotice : Component
{
    public MapBase Map;
    public PositionTween tPosition;

    /// <summary>For cards that only the map in use shows.</summary>
    protected QorStageSelectManager sManager => (QorStageSelectManager)Map;

    protected QorStageSelectPopUpController Ways => sManager.sPopUpController;

    protected QorStageSelectController Phases => sManager.sController;

    /// <summary>Of several cards the one that opens.</summary>
    protected virtual PositionTween Front => tPosition;

    /// <summary>What moves can't be answered.</summary>
    protected bool IsMoving => tPosition.Enabled;

    protected override void CreationStep() => SetShown(false);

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

    /// <returns>Whether there is anything to tell.</returns>
    protected virtual bool Fill() => true;

    internal void SetShown(bool on) => Object.SetActive(on);

    /// <summary>The map's next effect follows, unless this leads elsewhere.</summary>
    protected void Close(Action? next = null) => Close(tPosition, next);

    /// <param name="slide">Of several cards the one in front.</param>
    protected void Close(PositionTween slide, Action? next)
    {
        if (!slide.Enabled)
            Map.Close(slide, () => SetShown(false), next);
    }
}
