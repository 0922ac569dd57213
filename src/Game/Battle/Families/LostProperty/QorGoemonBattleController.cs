using System.Collections;

namespace Vantoria.Game.Battle.Families.LostProperty;

/// <summary>Crosses somebody out; then the next one.</summary>
public class QorGoemonBattleController : QorLT3BattleController
{
    const float LongestFollowUp = 5;

    public string killedSkillName = "";

    internal bool isKilling;

    /// <summary>His skill calls this when somebody is crossed out.</summary>
    public void NotifyExecDeathDamage()
    {
        if (!isKilling)
            StartRoutine(ExecKilledSkill());
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, [killedSkillName]);
    }

    IEnumerator ExecKilledSkill()
    {
        isKilling = true;
        goSkill(killedSkillName, true, false);
        var (skill, end) = (GetSkillManager()?.nowSkillScr, Time.Now + LongestFollowUp);
        while (skill.Alive() is { } next && GetSkillManager()?.nowSkillScr == next && Time.Now < end)
            yield return null;
        isKilling = false;
    }
}
