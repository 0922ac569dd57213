namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Hands over tickets won in a battle.</summary>
[StillToCome]
public class QorBonusPopUp : Component
{
    public PositionTween tPosition;

    public enum BONUS_TYPE
    {
        FREE = 0,
        CHARGED = 1,
    }

    public void EnabledBonusPopUp() { }

    public void DisabledBonusPopUp() { }

    public void SetUp(BONUS_TYPE kind) { }
}
