/*
 * Sets up a crate, a crab that starts asleep, a group of sunny spots and a crate that slides
 * between two ends. The first two need only settings and colliders. The sun spot is bare, so
 * AddUnit gives it neither collider nor look and its lambda must make both. The sliding crate is
 * completed in Finish, because its ends and arrows are placed by the model's crate node.
 */
using Vantoria.Content.Skills;
using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Content.Art.Gimmicks;

// Gimmicks on the quay and at the locks.
internal static partial class StageGimmicks
{
    /// <summary>Where the sun may come through, from the middle of the gimmick.</summary>
    static readonly (float Y, float Z)[] sunny = [(3.6f, -2.6f), (5, .4f), (3.4f, 3)];

    static Dictionary<string, Part> Shore => new()
    {
        ["Crate"] = new(Is<QorDummyGimmick>(crate =>
        {
            crate.deadSkillName = GimmickSkills.Of("CrateBreaks");
            crate.recoveryDeadSkill = GimmickSkills.Of("CrateIsBroken");
        }),
            (.62f, .6f, .6f), Hits: .7f),
        ["Sleeping Crab"] = new(Is<QorHiddenGimmickBattleController2>(crab =>
        {
            (crab.normalSkillNames, crab.charaName) = ([GimmickSkills.Of("CrabPinches")], GimmickSkills.Crab);
            (crab.startSleepMode, crab.triggerColliderMode) = (true, QorGimmickBattleController2.TriggerColliderMode.SetStandby);
            (crab.sleepToStandbySkillName, crab.standbytoSleepSkillName) = (GimmickSkills.Of("CrabWakes"), GimmickSkills.Of("CrabSleeps"));
            // Nothing is won by felling it, so no number promises that, and no skill aims at it.
            crab.Object.With<QorGimmickAttachData>(shell => shell.m_Unbreakable = true);
            // Above its dream.
            crab.Object.Child("Dream").On((int)Layer.Gimmick).At(0, 3.2f).With<BoxCollider>(box =>
            {
                // Centred 3.2 up and 4.4 high, it reaches from 1 to 5.4 and so overlaps the top of
                // the crab's own collider, which ends at 1.3.
                box.Size = new(Depth, 4.4f, 2.2f);
                box.IsTrigger = true;
            })
                .Object.With<QorSendColliderTrigger>(dream => dream.targetGimmick = crab);
        }), (.7f, .6f, .8f), Power: .7f),
        ["Sun Spot"] = new(Is<QorAreaTapAndMoveGimmick>(sun =>
        {
            sun.buffResetSkillAssetName = GimmickSkills.Of("SunWashes");
            // The child is named after its Z, so two spots with the same Z would share a name.
            foreach (var (y, z) in sunny)
            {
                var spot = sun.Object.Child($"Spot {z}").On((int)Layer.Gimmick).At(0, y, z);
                // With this radius the spots stay apart: they cover -3.55 to -1.65, -.55 to 1.35
                // and 2.05 to 3.95 along Z.
                spot.With<SphereCollider>(area => (area.Radius, area.IsTrigger) = (.95f, true));
                spot.With<QorAreaTapAndMoveGimmickCollider>(area =>
                {
                    area.isRotateEnable = true;
                    area.radiusX = .5f;
                    area.radiusY = .35f;
                    area.rotationSpeed = 70;
                });
                GimmickParts.Add(spot, "Sun Spot", "shines", 0).Transform.LocalPosition = new(-1.2f, 0, 0);
                sun.areaObjectList.Add(spot);
            }
        }), default) { IsBare = true },
        ["Sliding Crate"] = new(Is<QorMoveBlockGimmick>(), (3.2f, .6f, .66f), Moves: "Crate")
        {
            Finish = (unit, nodes) =>
            {
                var slides = unit.Get<QorMoveBlockGimmick>()!;
                // AddUnit has already moved this node under the unit, so its local position below
                // is relative to the unit.
                var crate = nodes["Crate"].Transform;
                slides.moveBlockRoot = crate;
                // The collider was made under the unit, which stays where it is; under the crate
                // it slides along, and keepWorld leaves it in place now.
                unit.Transform.Find("Collider")!.SetParent(crate, keepWorld: true);
                (slides.goToPosition1, slides.goToPosition2) = (End(-1), End(1));
                (slides.sign1, slides.sign2) = (Arrow(0), Arrow(180));

                // The ends belong to the unit, not to the crate, or they would move away with it.
                // Side -1 gives -SlideEnd, side 1 gives +SlideEnd.
                Transform End(int side) => unit.Child(side < 0 ? "Left End" : "Right End")
                    .At(crate.LocalPosition.X, crate.LocalPosition.Y, side * Gimmicks.SlideEnd).Transform;

                SceneObject Arrow(float turn)
                {
                    var arrow = GimmickParts.Add(unit, "Arrow", "points", 0, id: turn == 0 ? "To The Left" : "To The Right");
                    // Placed and turned in the world before it joins the crate; keepWorld then
                    // preserves both.
                    arrow.Transform.Position = crate.Position + new Vector3(.8f, .95f, 0);
                    arrow.Turned(turn, 0, 0);
                    arrow.Transform.SetParent(crate, keepWorld: true);
                    return arrow;
                }
            },
        },
    };
}
