namespace Vantoria.Game.Screens.Equipment;

/// <summary>One source of attack or hit points in the list of that window.</summary>
public class QorStatusPopupListItem : Component
{
    public Label lblBonusName, lblBonusAtk, lblBonusHp;

    internal QorStatusPopupListItem Show(StatusPart part)
    {
        (lblBonusName.Text, lblBonusAtk.Text, lblBonusHp.Text) = (part.Name, Gain(part.Atk), Gain(part.Hp));
        return this;
    }

    static string Gain(int value) => value == 0 ? "" : $"+{value:N0}";
}
