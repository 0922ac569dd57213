namespace Vantoria.Game.Screens.Party.Members;

/// <summary>Tells about the weapon that a companion tries on, and how strong he would be with it.</summary>
public class QorNPCItemConfirmationDialog : Component
{
    public IconPlace ItemIcon;
    public Label ItemName, Param;

    /// <summary>Change of the companion's attack.</summary>
    public ValueChange DiffParam;
    public ValueChange Health;

    /// <summary>Hidden when it would change nothing.</summary>
    public SceneObject EquipButton;

    internal int Item { get; private set; }

    /// <summary>He does not carry it yet.</summary>
    internal bool CanEquip { get; private set; }

    internal void SetSelectItem(Trainee member, int weapon, bool isCarried)
    {
        (Item, CanEquip) = (weapon, weapon != 0 && !isCarried);
        EquipButton.SetActive(CanEquip);
        member.StatusAt(member.Level, out var attack, out var health);
        DiffParam.Show(attack);
        Health.Show(health);
        if (weapon == 0)
        {
            ItemIcon.Clear();
            (ItemName.Text, Param.Text) = ("–", "");
            return;
        }
        var thing = isCarried ? member.Carried : User.GetItemInfo(weapon);
        ItemIcon.Show(weapon, thing);
        ItemName.Text = Tables.GetItemNameFromID(weapon);
        Param.Text = member.PowerAndLearned(weapon, thing?.itemLevel ?? 0);
        if (isCarried)
            return;
        member.StatusWith(weapon, out var newAttack, out var newHealth);
        DiffParam.Show(attack, newAttack);
        if (newHealth != health)
            Health.Show(health, newHealth);
    }
}
