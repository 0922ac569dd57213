namespace Vantoria.Game.Screens.StagePopups;

/// <summary>A notice from which the player can go straight to another screen.</summary>
public abstract class LeadingNotice : MapNotice
{
    /// <summary>Distance of the buttons from the middle when there are two.</summary>
    const float ButtonPlace = 130;

    public SceneObject OkButton, WayButton;

    /// <summary>Name of the screen in the menu.</summary>
    protected abstract string Screen { get; }

    /// <summary>A way that leads nowhere isn't offered.</summary>
    protected void PlaceButtons()
    {
        var leads = QorStageSelectMenuController.CanOpen(Screen);
        WayButton.SetActive(leads);
        OkButton.Transform.LocalPosition = OkButton.Transform.LocalPosition with { X = leads ? ButtonPlace : 0 };
    }

    /// <summary>The map's next effects wait for the way back.</summary>
    protected void Leave() => Close(() => Map.LeaveFor(Screen));
}
