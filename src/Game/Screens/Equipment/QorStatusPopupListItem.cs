namespace Vantoria.Game.Screens.Equipment;

/// <summary>One reason in the window that explains somebody's strength.</summary>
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
