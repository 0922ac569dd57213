namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Hands over tickets won in a battle.</summary>
public class QorBonusPopUp : Component
{
    public PositionTween tPosition;

    public enum BONUS_TYPE
    {
        FREE = 0,
        CHARGED = 1,
    }

    public void EnabledBonusPopUp() => throw new NotImplementedException();

    public void DisabledBonusPopUp() => throw new NotImplementedException();

    public void SetUp(BONUS_TYPE kind) => throw new NotImplementedException();
}
