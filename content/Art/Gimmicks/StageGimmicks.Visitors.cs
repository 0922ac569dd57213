using Vantoria.Content.Skills;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Content.Art.Gimmicks;

// Those of the isles that come and go.
internal static partial class StageGimmicks
{
    static Dictionary<string, Part> Visiting => new()
    {
        ["Greasy Pole"] = new(Is<QorPuripuriPoleGimmickBattleController2>(pole =>
        {
            (pole.playerAttackSkillName, pole.enemyAttackSkillName) = (VisitorSkills.Of("PolePays"), VisitorSkills.Of("PoleScolds"));
            (pole.getDownSkillName, pole.poleHeigth) = (VisitorSkills.Of("PoleSlides"), 3.5f);
        }), (1.2f, 1.2f, .35f))
        {
            Steps = 12,
            IsStill = true,
            // It climbs from where it holds on at first.
            Finish = (unit, nodes) =>
            {
                var steps = nodes[Skeleton.Root].Child("Steps").Transform;
                nodes["Climber"].Transform.SetParent(steps, keepWorld: true);
                unit.Get<QorPuripuriPoleGimmickBattleController2>()!.butaRoot = steps;
            },
        },
    };
}
