/*
 * Holds three empty methods of a component marked StillToCome, so calling them changes nothing.
 */
namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Hands over a subjugation's reward.</summary>
[StillToCome]
public class QorRewardClearPopUp : Component
{
    public void EnabledRewardClearPopUp() { }

    public void SetUpRewardClearPopUp() { }

    public void TapSalariesOKButton() { }
}
