/*
 * Calls to the three methods here return at once and change nothing, since their bodies are empty.
 */
namespace Vantoria.Game.Screens.StagePopups;

/// <summary>The calendar of the login bonus.</summary>
[StillToCome]
public class QorLoginBonus : Component
{
    public PositionTween tweenPosition;

    internal bool DrawNewGetEffect;

    public void EnabledLoginBonus() { }

    public void DisabledLoginBonus() { }

    public void UpdateLoginBonus() { }
}
