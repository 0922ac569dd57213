namespace Vantoria.Game.Ui.Frame;

/// <summary>The back button with the screen's title. A new title is set while the old one is out of sight.</summary>
public class QorBackButton : Component
{
    public PositionTween? Tween;
    public Label? TitleLabel;

    /// <summary>The plate behind the title; as wide as the title needs.</summary>
    public Sprite? TitleBase;

    /// <summary>What follows the plate while the screen lies.</summary>
    public TurnedPlace? Beside;

    /// <summary>Width of the plate's ends, and of a narrow letter.</summary>
    public int DefaultTitleSize = 100, DefaultTitleNum = 17;

    /// <summary>The button is out of sight, and on its way back.</summary>
    bool isReturn;

    int TitleID;

    public void SetTitleLabel(int titleID) => SetTitle(Tables.GetText(titleID));

    public void SetTitle(string title)
    {
        QorGenericFunction.UpdateLabelAndSpriteBase(title, TitleLabel, TitleBase.Alive()?.Transform, DefaultTitleSize, DefaultTitleNum);
        if (Beside == null || TitleBase == null)
            return;
        const float gap = 28;
        var plate = TitleBase.Transform;
        Beside.positionH.X = Transform.LocalPosition.X + plate.LocalPosition.X + plate.LocalScale.X + gap;
        Beside.ChangeScreenRotationStretch();
    }

    public void StartChangeEffect(int titleID)
    {
        TitleID = titleID;
        Tween.Alive()?.Play();
    }

    /// <summary>Called by the tween at its end.</summary>
    public void EventReceiver()
    {
        isReturn = !isReturn;
        if (!isReturn)
            return;
        SetTitleLabel(TitleID);
        Tween.Alive()?.Play(forward: false);
    }

    protected override void CreationStep() => isReturn = false;

    /// <summary>The layout's own title may have come in another language than the plate was made for.</summary>
    protected override void StartStep()
    {
        if (TitleLabel.Alive() is { } title && TitleBase != null)
            SetTitle(title.Text);
    }
}
