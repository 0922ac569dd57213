namespace Vantoria.Game.Screens.Equipment.Lists;

/// <summary>Asks whether a thing or a pet that was just improved shall be worn.</summary>
[StillToCome]
public partial class QorItemEquipCheckDialog : Component
{
    public QorItemEquipUpgrade TopScene;
    public QorItemEquipChange EquipChange;

    internal bool DrawItemEquipCheckDialog { get; private set; }

    public void SetItemEquipCheckDialog(int id) { }

    public void TapOKButton() { }

    public void TapCancelButton() { }
}
