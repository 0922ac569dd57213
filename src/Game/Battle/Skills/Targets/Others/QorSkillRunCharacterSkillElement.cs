/*
 * Looks up a skill name on the owning unit by category and starts it through GoDirectSkill.
 * SkillOf does the lookup, and RunElement does nothing when the result is null or empty, so a unit
 * without such a skill is left alone.
 */
namespace Vantoria.Game.Battle.Skills.Targets.Others;

/// <summary>Lets the owner begin one of its own skills.</summary>
public class QorSkillRunCharacterSkillElement : QorSkillBaseElement2
{
    public SkillCategory runSkillCategory;

    /// <summary>Index for units with several such skills.</summary>
    public int runSkillIndex;
    public bool runMainSkill = true;

    public enum SkillCategory
    {
        None = 0,
        EnterSkill = 1,
        DeadSkill = 2,
        NormalSkill = 3,
        TapSkill = 4,
        Win = 5,
        Lose = 6,
        EventSkill = 7,
    }

    public override void RunElement()
    {
        if (IsLive && parentBattleController.Alive() is { } owner && SkillOf(owner) is { Length: > 0 } name)
            owner.GoDirectSkill(name, runMainSkill, false);
    }

    /// <summary>
    /// The index counts only for normal, tap and event skills. Past the end of the tap or event
    /// names it gives null: index 2 with two tap skills starts nothing. Tap skills also need a
    /// QorPlayerBattleController2.
    /// </summary>
    string? SkillOf(QorBattleController2 owner) => runSkillCategory switch
    {
        SkillCategory.EnterSkill => owner.enterSkillName,
        SkillCategory.DeadSkill => owner.deadSkillName,
        SkillCategory.NormalSkill => owner.GetNormalSkillName(runSkillIndex),
        SkillCategory.TapSkill => owner is QorPlayerBattleController2 member ? member.tapSkillNames?.ElementAtOrDefault(runSkillIndex) : null,
        SkillCategory.Win => owner.winSkillName,
        SkillCategory.Lose => owner.loseSkillName,
        SkillCategory.EventSkill => owner.eventSkillNames.ElementAtOrDefault(runSkillIndex),
        _ => null,
    };
}
