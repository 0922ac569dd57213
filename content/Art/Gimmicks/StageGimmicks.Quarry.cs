/*
 * Describes the scales, sprung weights and terraces of the quarry as entries that AddUnit turns
 * into units. The lambda given to Is runs first and sets skills and flags; the model is made after
 * that, and only then does Finish hand its nodes to the class, so no lambda can use a node. The
 * entries are merged into one dictionary with the other tables, so a key that is used twice would
 * throw there.
 */
using Vantoria.Content.Skills;
using Vantoria.Game.Battle.Stage.Gimmicks;
using static Vantoria.Content.Art.Gimmicks.Gimmick;

namespace Vantoria.Content.Art.Gimmicks;

// Scales, what is weighed on them, and the steps of the Button Quarry.
internal static partial class StageGimmicks
{
    /// <summary>What whoever flies up from the scales feels on coming down, in kicks; and whoever is run into on a terrace.</summary>
    const float FlungKicks = 1.5f, BumpedKicks = .8f;

    static Dictionary<string, Part> Quarry => new()
    {
        ["Great Scales"] = new(Is<GreatScales>(scales =>
        {
            (scales.tipsSkillName, scales.landsSkillName) = (GimmickSkills.Of("ScalesTip"), GimmickSkills.Of("ComesDown"));
            (scales.arm, scales.isNoSkillTarget) = (Gimmicks.HalfBeam, true);
            scales.Object.With<QorGimmickAttachData>(post => post.m_Unbreakable = true);
        }), (Gimmicks.ScalesHeight, .3f, .5f))
        {
            // AddUnit takes the larger of these kicks and the spot's own, and ignores Power.
            IsArea = true, IsStill = true, Kicks = FlungKicks,
            Finish = (unit, nodes) =>
            {
                var scales = unit.Get<GreatScales>()!;
                (scales.beam, scales.near, scales.far) = (nodes["Beam"].Transform, nodes["Near Pan"].Transform, nodes["Far Pan"].Transform);
                // Index 0 holds Filling 1. The levels below are read from the pans, so they must
                // come after the line that sets near and far.
                scales.fillings = [.. Enumerable.Range(1, Gimmicks.Holes).Select(i => nodes[$"Filling {i}"].Transform)];
                (scales.nearLevel, scales.farLevel) = (scales.near.LocalPosition, scales.far.LocalPosition);
            },
        },
        ["Feather Pillow"] = Sprung(0, .86f), ["Cork"] = Sprung(1, .5f), ["Button Crate"] = Sprung(2, .56f), ["Lead Button"] = Sprung(3, .42f),
        ["Flour Bag"] = Sprung(1, .52f, "FlourBursts"),
        ["Low Terrace"] = Steps(1), ["Terrace"] = Steps(2), ["High Terrace"] = Steps(3),
    };

    static Part Sprung(int weight, float half, string bursts = "") => new(Is<SprungWeight>(thing =>
    {
        (thing.weight, thing.isNoSkillTarget, thing.burstsSkillName) = (weight, true, bursts == "" ? "" : GimmickSkills.Of(bursts));
        (thing.deadSkillName, thing.recoveryDeadSkill) = (GimmickSkills.Of("ComesOffSpring"), "");
    }), (0, .46f, half))
    {
        // One step makes its health 1 at every rank, not a multiple of an enemy's.
        IsStill = true, Steps = 1,
        Finish = (unit, nodes) => (unit.Get<SprungWeight>()!.thing, unit.Get<SprungWeight>()!.spring) = (nodes["Thing"].Transform, nodes["Spring"].Transform),
    };

    static Part Steps(int count)
    {
        // Used as centre and as half height, so the collider stands on the ground: three steps
        // reach from 0 to 3 * TerraceStep.
        var half = count * Gimmicks.TerraceStep / 2;
        return new(Is<ButtonTerrace>(terrace =>
        {
            (terrace.bumpSkillName, terrace.disablePlayerHitAttack, terrace.isNoSkillTarget) = (GimmickSkills.Of("RunsInto"), true, true);
            terrace.Object.With<QorGimmickAttachData>(step => step.m_Unbreakable = true);
        }), (half, half, .93f)) { IsStill = true, Kicks = BumpedKicks };
    }
}
