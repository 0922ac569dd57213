namespace Vantoria.Game.Screens.Party;

/// <summary>A row of the member lists: a companion, with his strength including opened gifts.</summary>
public class QorNPCUpgradeEquipMenu : Component
{
    public BoxCollider npcButtonCollider;
    public Label labelNpcJobName, labelNpcName, labelLv, labelPower, labelHeart;

    /// <summary>Addition by one more gift.</summary>
    public Label labelPowerPlus, labelHeartPlus;

    public Sprite Icon;

    Action<int> tapped;
    int member;

    public void SetAllChildrenLayer(int _layer)
    {
        if (Object.Layer != _layer)
            Object.SetLayerTree(_layer);
    }

    public void TapNpcIcon() => tapped(member);

    /// <param name="doubleUp">Calculates with one more opened gift, and shows its addition.</param>
    /// <param name="plusBoxId">Gift with its own limit; 0 for the general one.</param>
    internal void SettingIconList(QorNPCSortClass shown, bool doubleUp, int plusBoxId, Action<int> tapped)
    {
        (member, this.tapped) = (shown.JobID, tapped);
        var now = PlusValue.Of(member, plusBoxId, oneMore: false);
        var then = PlusValue.Of(member, plusBoxId, oneMore: true);
        var seen = doubleUp ? then : now;
        var name = Tables.GetItemNameFromID(shown.ID);
        labelNpcName.Text = seen.Plus > 0 ? $"{name}[f05f05]+{seen.Plus}[-]" : name;
        labelNpcJobName.Text = Rules.GetJobCategoryText(member);
        labelLv.Text = $"Lv{(Rules.IsEvolvedJob(member) ? shown.tLV : shown.LV)}";
        (labelPower.Text, labelHeart.Text) = ($"{seen.Atk:N0}", $"{seen.Hp:N0}");
        (labelPowerPlus.Text, labelHeartPlus.Text) = ($"+{then.Atk - now.Atk}", $"+{then.Hp - now.Hp}");
        QorIconManager2.Instance.Alive()?.ApplyMemberIcon(Icon, shown.ID, shown.Weapon);
    }
}
