/*
 * Holds the entry points of a badge for a percentage or a message; each throws
 * NotImplementedException when called.
 */
namespace Vantoria.Game.Screens.StagePopups;

/// <summary>A badge that announces a discount.</summary>
public class QorCostOffPopUp : Component
{
    public void SetPercent(int per, bool flashing) => throw new NotImplementedException();

    public void SetMessage(bool flashing) => throw new NotImplementedException();

    public void ErasePercent() => throw new NotImplementedException();
}
