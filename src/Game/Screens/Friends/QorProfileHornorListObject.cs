/*
 * Shows one title with the achievement behind it, and writes its id into the ChangeTitleNameId of
 * the owning list when chosen; sending it to the server is left to that list.
 */
namespace Vantoria.Game.Screens.Friends;

/// <summary>One row in the list of titles.</summary>
public class QorProfileHornorListObject : Component
{
    public CheckBox checkBox;
    public Label textNameLabel;

    /// <summary>What the player has it for.</summary>
    public Label Feat;

    int QuestId;

    QorProfileHornor? profileHornor;

    public void Init(QorProfileHornor list, int questId, string title)
    {
        (profileHornor, QuestId, textNameLabel.Text) = (list, questId, title);
        Feat.Text = Tables.GetText(Tables.GetIntFromLabel("mst_achievements", questId, "mQuestInfoTxtID"));
        checkBox.RadioGroup = list.Transform;
        // Compared with the pending choice, so a row filled later still shows the latest tick.
        checkBox.IsChecked = questId == list.ChangeTitleNameId;
    }

    public void ChangeTitleName() => profileHornor!.ChangeTitleNameId = QuestId;
}
