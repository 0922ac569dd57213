using System.Collections;

namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>The Star: Has a better trick with each rehearsal.</summary>
public class QorBC320BattleController : CastMember
{
    /// <summary>
    /// Attacks by the number of rehearsals; the last one counts for all higher numbers. The second list is for a star that has eaten.
    /// </summary>
    public CopySkills[] attackSkills = [], powerUpAttackSkills = [];

    public override void GoTapSkill(int index) => Perform(Trick?.m_TapSkillNames, index, isMain: false);

    public override void GoNormalSkill(int index, bool isMain) => Perform(Trick?.m_AttackSkillNames, index, isMain);

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        foreach (var trick in attackSkills.Concat(powerUpAttackSkills))
            AddSkillNames(abnames, trick.m_TapSkillNames, trick.m_AttackSkillNames);
    }

    CopySkills? Trick => CopySkills.Of(powerUpSweets && powerUpAttackSkills.Length > 0 ? powerUpAttackSkills : attackSkills, Rehearsals);

    void Perform(string[]? trick, int index, bool isMain)
    {
        if (trick != null && IsRunning())
            Attack.Play(SkillStartTrigger(ByLevel(trick, index), isMain));
    }

    IEnumerator SkillStartTrigger(string skill, bool isMain)
    {
        if (goSkill(skill, isMain, false).Alive()?.Get<QorSkill2>() is { } trick)
            yield return Attack.WaitTime(trick.intervalTime);
    }
}
