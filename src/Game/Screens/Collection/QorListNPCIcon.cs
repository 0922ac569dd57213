/*
 * Fills one row of the companion list from its entry and passes taps on to the page. An entry
 * without the player's own item gives a tinted picture, a placeholder name and no values; an owned
 * one gets its level, attack and health.
 */
namespace Vantoria.Game.Screens.Collection;

/// <summary>A companion in the book.</summary>
public class QorListNPCIcon : Component
{
    const int UnknownText = 4000217, LevelText = 2095608;

    static readonly Color missing = new(0.36f, 0.28f, 0.2f, 0.3f);

    public Sprite Icon;

    /// <summary>The badge of the attribute.</summary>
    public Sprite Sign;
    public Label labelNpcName, labelNpcJobName, labelLv, labelPower, labelHeart;
    public BoxCollider npcButtonCollider;

    QorListNPCCollection page;
    /// <summary>
    /// Null for a missing companion; set anew with each entry, and read again when the row is
    /// tapped.
    /// </summary>
    QorInventoryInfo? member;

    public void SettingIconList(QorCollectionObjectInfo entry, QorListNPCCollection page)
    {
        (this.page, member) = (page, entry.dataObject);
        // Worked out before the cases part, because the picture needs it in both; a missing
        // companion gets 0.
        var weapon = member == null ? 0 : Rules.GetNPCWeapon(member.itemId, member.itemLevel);
        QorIconManager2.Instance.Alive()?.ApplyMemberIcon(Icon, entry.dataId, weapon);
        Icon.Color = member != null ? Color.White : missing;
        npcButtonCollider.Enabled = member != null;
        Sign.Enabled = member != null && Rules.CheckOpenRank6();
        // Both cases write all five labels, so a row that is filled again keeps no words of its
        // former companion.
        if (member == null)
        {
            // Only the job is shown, as a hint.
            (labelNpcName.Text, labelNpcJobName.Text) = (Tables.GetText(UnknownText), Rules.GetJobCategoryText(entry.dataId));
            labelLv.Text = "";
            labelPower.Text = labelHeart.Text = "–";
            return;
        }
        var (job, level) = (member.itemId, member.itemLevel);
        User.GetCharacterBaseStatus(job, level, out var attack, out _, out var health, Rules.CheckTransmigrationItem(weapon));
        (labelNpcName.Text, labelNpcJobName.Text) = (Tables.GetItemNameFromID(job), Rules.GetJobCategoryText(job));
        // The badge depends on the weapon as well as the job, so it uses the same weapon as the
        // picture.
        Sign.SpriteName = Rules.GetCharaAttributeIconByJobAndWeapon(job, weapon);
        labelLv.Text = Tables.GetText(LevelText).Replace("%d", level.ToString());
        (labelPower.Text, labelHeart.Text) = ($"{attack:N0}", $"{health:N0}");
    }

    public void TapNpcIcon()
    {
        if (member != null)
            page.EnablePreview(member);
    }
}
