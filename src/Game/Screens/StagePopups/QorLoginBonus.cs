namespace Vantoria.Game.Screens.StagePopups;

/// <summary>The calendar of the login bonus.</summary>
public class QorLoginBonus : Component
{
    public PositionTween tweenPosition;

    internal bool DrawNewGetEffect;

    public void EnabledLoginBonus() => throw new NotImplementedException();

    public void DisabledLoginBonus() => throw new NotImplementedException();

    public void UpdateLoginBonus() => throw new NotImplementedException();
}
