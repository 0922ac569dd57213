/*
 * Configures what drifts on the tide, the wheel of the lock and a crab that starts asleep. The
 * jelly and the gravy boat each carry an OnTheTide, while the wheel and the crab stay without one.
 * Contacts reach the wheel and the crab through a QorSendColliderTrigger, which names the gimmick
 * it serves: the wheel's sits on its ordinary collider, the crab's on an additional box above it.
 */
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Skills;
using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Stage.Gimmicks;
using Vantoria.Game.Battle.Stage.Scenery;

namespace Vantoria.Content.Art.Gimmicks;

// What the tide of the Tide Marble carries, and what holds the tide.
internal static partial class StageGimmicks
{
    /// <summary>Whoever has waited for the right moment hardly needs a second one.</summary>
    const float StingKicks = 2.2f;

    /// <summary>
    /// Kicks become attack in WorthKicks: with a highest defence of 20, a party attack of 100 and
    /// one hit per kick, 2.2 kicks give 20 + 2.2 * 80 = 196.
    /// </summary>
    static Dictionary<string, Part> Tides => new()
    {
        ["Tide Jelly"] = new(Is<DriftingJelly>(jelly =>
        {
            (jelly.stingsSkillName, jelly.driftsSkillName, jelly.stuckSkillName) =
                (GimmickSkills.Of("EbbStings"), GimmickSkills.Of("JellyDrifts"), GimmickSkills.Of("JellyIsStuck"));
            (jelly.first, jelly.last, jelly.isNoSkillTarget) = (Tidal.FirstPlace, Tidal.LastPlace, true);
            // The jelly keeps a reference to the component, which the boat below does not.
            jelly.swims = jelly.Object.With<OnTheTide>();
        }), (.46f, .42f, .62f)) { Kicks = StingKicks, Finish = (unit, nodes) => unit.Get<DriftingJelly>()!.arms = nodes["Folds"].Transform },
        ["Lock Wheel"] = new(Is<LockWheel>(wheel =>
        {
            (wheel.shutsSkillName, wheel.opensSkillName) = (GimmickSkills.Of("LockShuts"), GimmickSkills.Of("LockOpens"));
            (wheel.isNoSkillTarget, wheel.triggerColliderMode) = (true, QorGimmickBattleController2.TriggerColliderMode.SetStandby);
        }), (Gimmicks.LockWheelHeight, .4f, .4f))
        {
            // Relies on the child that AddUnit names "Collider", which is a trigger because of
            // IsArea.
            IsArea = true, Finish = (unit, _) => unit.Transform.Find("Collider")!.Object.With<QorSendColliderTrigger>(way => way.targetGimmick = unit.Get<LockWheel>()),
        },
        ["Tide Crab"] = new(Is<TideCrab>(crab =>
        {
            crab.pinchesSkillName = GimmickSkills.Of("TideCrabPinches");
            (crab.startSleepMode, crab.triggerColliderMode) = (true, QorGimmickBattleController2.TriggerColliderMode.SetStandby);
            (crab.sleepToStandbySkillName, crab.standbytoSleepSkillName) = (GimmickSkills.Of("TideCrabWakes"), GimmickSkills.Of("TideCrabSleeps"));
            // Nothing is won by felling it, so no number promises that, and no skill aims at it.
            crab.Object.With<QorGimmickAttachData>(shell => shell.m_Unbreakable = true);
            // Reaches from 1 to 5.4 above the crab's place, and 1.1 to either side.
            crab.Object.Child("Dream").On((int)Layer.Gimmick).At(0, 3.2f).With<BoxCollider>(box => (box.Size, box.IsTrigger) = (new(Depth, 4.4f, 2.2f), true))
                .Object.With<QorSendColliderTrigger>(dream => dream.targetGimmick = crab);
        }), (.7f, .6f, .8f)) { Kicks = FallKicks },
        ["Gravy Boat"] = new(Is<QorDummyGimmick>(boat =>
        {
            (boat.deadSkillName, boat.recoveryDeadSkill) = (GimmickSkills.Of("GravyPours"), GimmickSkills.Of("GravyIsGone"));
            boat.Object.With<OnTheTide>();
        }), (.46f, .40f, .60f), Hits: .4f),
    };
}
