/*
 * Adds a tutorial call to what the pause button inherits.
 */
namespace Vantoria.Game.Battle.Results;

/// <summary>The pause button.</summary>
public partial class QorBattlePauseGUI : QorBattleGUIBase
{
    public void TutorialsSet() => throw new NotImplementedException();
}
