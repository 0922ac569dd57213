namespace Vantoria.Game.Screens.Party.Members;

/// <summary>A ribbon that names what a companion has learned or got. A tap puts it away.</summary>
public class RaisedMessage : SlidingDialog
{
    const int StrongerText = 4000133, WeaponText = 4000134, SkillText = 4000135;

    public Label LVUPLabel;

    /// <param name="weapon">That is new; 0 for none.</param>
    /// <param name="skill">The new level of his skill; 0 for the old one.</param>
    internal void Show(Trainee member, int weapon, int skill)
    {
        List<string> lines = [Tables.GetText(StrongerText).Replace("%s", member.Name)];
        if (weapon != 0)
            lines.Add(Tables.GetText(WeaponText).Replace("%s", Tables.GetItemNameFromID(weapon)));
        if (skill != 0)
            lines.Add(Tables.GetText(SkillText).Replace("%s", Rules.GetSkillName(member.JobID, member.Weapon)).Replace("%d", $"{skill}"));
        LVUPLabel.Text = string.Join('\n', lines);
        Open();
    }

    public void TapOK()
    {
        if (CanTap)
            Close();
    }
}
