namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Places for what a thing of the princess gives.</summary>
public class QorPrincessParam : Component
{
    public Sprite MainIcon, MainIcon2, SubIcon;
    public Label MainLabel, MainLabel2, SubLabel;
}
