namespace Vantoria.Game.Screens.Collection;

/// <summary>A companion on the rug, with all that he or she has learned.</summary>
public class QorListNPCPreView : PocketSheet
{
    const int LevelText = 2095608, AttackText = 2095609, HealthText = 2095610, SkillText = 2095605;

    /// <summary>Explains the companion's strength.</summary>
    public QorStatusPopup Status;

    public Sprite SkillIcon;

    (int Job, int Level) shown;

    public void TapStatus()
    {
        if (IsOpen && !Skill.IsAtWork)
            Status.ShowWindow(shown.Job, shown.Level);
    }

    public void SettingNpcPreview(QorInventoryInfo member)
    {
        var (job, level) = shown = (member.itemId, member.itemLevel);
        var weapon = Rules.GetNPCWeapon(job, level);
        User.GetCharacterBaseStatus(job, level, out var attack, out _, out var health, Rules.CheckTransmigrationItem(weapon));
        var skill = Rules.GetNPCSkillLevelCollection(job, level);
        // Weapons of guests are seen in no other hands, also not in these.
        var carried = Rules.CheckCollaboCharaOnlyWeapon(weapon) ? -1 : weapon;
        Book.Figure.ShowMember(job, carried, skill);
        Skill.Offer(new(job, skill, IsMember: true, carried));
        Info.Show(job, 0, Rules.GetJobCategoryText(job),
        [
            Text(LevelText, level), Text(AttackText, attack), Text(HealthText, health),
            Text(SkillText, $"{Rules.GetSkillName(job, weapon)} Lv{skill}"),
        ], weapon);
        QorSkillIconManager.Instance.Alive()?.ApplyIcon(SkillIcon, job, weapon);
        Open();
    }

    protected override bool CloseWindow() => Status.GoBack() || base.CloseWindow();
}
