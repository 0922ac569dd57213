/*
 * Loads two independent options for the map into their check boxes when the page starts. Each
 * handler stores just its own box, as 1 or 0, so neither choice affects the other.
 */
namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Options for information on the map.</summary>
public class QorOptionStageSelectUISetting : OptionBoxPage
{
    public CheckBox checkBoxSystem, checkBoxRetryButton;

    public override void ProcessStart()
    {
        checkBoxSystem.IsChecked = Options.GetOptionTicketGuideDisply();
        checkBoxRetryButton.IsChecked = Options.GetOptionRetryButtonDisply();
    }

    public void CheckSystem() => Options.SetOptionTicketGuideDisply(Number(checkBoxSystem));

    public void CheckRetruButton() => Options.SetOptionRetryButtonDisply(Number(checkBoxRetryButton));
}
