namespace Vantoria.Game.Screens.Party.Members;

/// <summary>A ribbon with a companion's new skill level or weapon. A tap closes it.</summary>
public class RaisedMessage : SlidingDialog
{
    const int StrongerText = 4000133, WeaponText = 4000134, SkillText = 4000135;

    public Label LVUPLabel;

    /// <param name="weapon">The new weapon; 0 for none.</param>
    /// <param name="skill">The new skill level; 0 when it hasn't changed.</param>
    internal void Show(Trainee member, int weapon, int skill)
    {
        List<string> lines = [Tables.GetText(StrongerText).Put("%s", member.Name)];
        if (weapon != 0)
            lines.Add(Tables.GetText(WeaponText).Put("%s", Tables.GetItemNameFromID(weapon)));
        if (skill != 0)
            lines.Add(Tables.GetText(SkillText).Put("%s", Rules.GetSkillName(member.JobID, member.Weapon)).Replace("%d", $"{skill}"));
        LVUPLabel.Text = string.Join('\n', lines);
        Open();
    }

    public void TapOK()
    {
        if (CanTap)
            Close();
    }
}
