/*
 * Sets up two hanging units, both driven by QorHangedGimmick, which differ in their skills and in
 * that only the net passes FallKicks on.
 */
using Vantoria.Content.Skills;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Content.Art.Gimmicks;

// Units that hang in the orchard below.
internal static partial class StageGimmicks
{
    /// <summary>
    /// Each read builds a new dictionary, so a change to the result is lost.
    /// </summary>
    static Dictionary<string, Part> Below => new()
    {
        ["Apple Net"] = new(Is<QorHangedGimmick>(net =>
            (net.deadSkillName, net.recoveryDeadSkill) = (GimmickSkills.Of("NetFalls"), GimmickSkills.Of("NetIsSpilt"))),
            (4, .7f, .8f), Hits: .4f) { Kicks = FallKicks },
        ["Nougat Pot"] = new(Is<QorHangedGimmick>(pot =>
            (pot.deadSkillName, pot.recoveryDeadSkill) = (GimmickSkills.Of("PotTips"), GimmickSkills.Of("PotIsEmpty"))), (4, .7f, .8f), Hits: .4f),
    };
}
