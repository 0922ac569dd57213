using Vantoria.Content.Skills;
using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Content.Art.Gimmicks;

// Gimmicks of the temporary isles.
internal static partial class StageGimmicks
{
    static Dictionary<string, Part> Visiting => new()
    {
        ["Lantern Fly 1"] = LanternFly(1, 1.8f),
        ["Lantern Fly 2"] = LanternFly(2, -1.8f),
        ["Lantern Fly 3"] = LanternFly(3, 1.1f),
        ["Greasy Pole"] = new(Is<QorPuripuriPoleGimmickBattleController2>(pole =>
        {
            (pole.playerAttackSkillName, pole.enemyAttackSkillName) = (VisitorSkills.Of("PolePays"), VisitorSkills.Of("PoleScolds"));
            (pole.getDownSkillName, pole.poleHeigth) = (VisitorSkills.Of("PoleSlides"), 3.5f);
        }), (1.2f, 1.2f, .35f))
        {
            // A kick brings the climber up by one or two, and by the third the first wave may be over.
            Steps = 4,
            // Seven prizes fall.
            Kicks = .45f,
            IsStill = true,
            // The battle moves the steps, which carry the climber along.
            Finish = (unit, nodes) =>
            {
                var steps = nodes[Skeleton.Root].Child("Steps").Transform;
                nodes["Climber"].Transform.SetParent(steps, keepWorld: true);
                // Soon he is above the part of the pole that stops throws, and players aim at him.
                unit.Child("Climber").On((int)Layer.Gimmick).At(0, 1.6f).With<BoxCollider>(figure => figure.Size = new(Depth, 1.3f, .8f))
                    .Transform.SetParent(steps, keepWorld: true);
                unit.Get<QorPuripuriPoleGimmickBattleController2>()!.butaRoot = steps;
            },
        },
    };

    /// <summary>It flies to and fro while the player aims, faster with each shot.</summary>
    static Part LanternFly(int number, float way) => new(Is<QorOrderedObjectNumbersGimmickBattleController>(fly =>
    {
        fly.priorityNumber = number;
        fly.deadSkillName = GimmickSkills.Of("Lights");
        fly.mutekiEffectSkillAssetName = VisitorSkills.Of("FlyGoesOut");
        fly.isMoveEnemy = true;
        fly.setEndX = way;
        fly.setEndY = .5f;
        fly.SetMoveSpeed = .5f;
        fly.isUpSpeed = true;
        fly.upSpeed = .2f;
    }), (3.1f, .6f, .5f));
}
