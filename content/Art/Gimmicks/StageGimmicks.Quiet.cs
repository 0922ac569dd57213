/*
 * Holds the settings of four gimmicks that deal with units by kind or by job: a stone and a lamp
 * that target players, and a jelly and a coat rack with lists of jobs that can see them. AddUnit
 * applies its common settings before the lambda of an entry, so whatever is assigned here wins.
 * That is how the stone replaces the "Hurt" skill that every unit gets first.
 */
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Skills;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.AllNightInn;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Content.Art.Gimmicks;

// Gimmicks that wait until a unit comes near.
internal static partial class StageGimmicks
{
    /// <summary>Companions who can see through clear water.</summary>
    static readonly string[] wellKeepers = ["Rill", "Rill of the Fountains"];

    /// <summary>
    /// WatchmanOf looks for the key "Lamp Beam" by its text, so renaming it here alone would leave
    /// the stage without the colleague that the lamp names. Its collider ends .4 to the left of the
    /// lamp: a beam 6 long would have its centre at -3.4 and reach from -6.4 to -.4.
    /// </summary>
    static Dictionary<string, Part> Quiet => new()
    {
        ["Old Stone"] = new(Is<QorGraveGimmick>(stone =>
        {
            (stone.revengeSkillName, stone.targetType) = (GimmickSkills.Of("KnocksBack"), [UnitType.Player]);
            // Flinching would cut its answer short.
            stone.normalDamageSkillName = "";
            (stone.deadSkillName, stone.recoveryDeadSkill) = (GimmickSkills.Of("StoneFalls"), GimmickSkills.Of("StoneLies"));
        }), (1.1f, 1.1f, .6f), Hits: 3, Power: .6f),
        ["Glass Jelly"] = new(Is<QorInvisibleGimmickBattleController>(jelly =>
        {
            // Read when the unit is built, not when the table is, so it does not matter which
            // static field is initialised first.
            jelly.m_VisibleByJobs = [.. wellKeepers.Select(name => (Job)Units.Named(name).Job)];
            (jelly.normalSkillNames, jelly.enterSkillName) = ([GimmickSkills.Of("Stings")], GimmickSkills.Of("Drifts"));
            (jelly.deadSkillName, jelly.recoveryDeadSkill) = (GimmickSkills.Of("JellyBursts"), GimmickSkills.Of("JellyIsGone"));
            // A seen companion aims badly.
            (jelly.m_AccuracyRateWhenVisible, jelly.m_IsFadeTarget) = (4000, true);
        }), (2.8f, .6f, .7f), Hits: 1, Power: .7f),
        // The first of its renderers, the sheer sleeves, is visible only to tailors.
        ["Coat Rack"] = new(Is<QorBetelgeuseGimmickBattleController>(rack =>
        {
            (rack.m_VisibleByJobs, rack.m_DestroyRendererIndexsWhenInvisible, rack.m_IsFadeTarget) = (FoeTricks.WhoKnow(Craft.Sewing), [0], true);
            (rack.deadSkillName, rack.recoveryDeadSkill) = (GimmickSkills.Of("CoatsFall"), GimmickSkills.Of("RackIsBare"));
            (rack.normalSkillNames, rack.m_FadeTargetOption) = ([GimmickSkills.Of("HangsUp")], QorGimmickBattleController2.FadeTargetOption.AsEnemy);
        }), (1.3f, 1.2f, .8f), Hits: 1.2f, Power: .7f),
        ["Lamp Beam"] = new(Is<QorSearchSensorGimmick>(lamp =>
        {
            (lamp.m_TargetUnitTypes, lamp.m_ToAutoNPCName) = ([UnitType.Player], GimmickSkills.Of(Colleague));
            (lamp.m_FoundSkillName, lamp.m_MarkSkillName) = (GimmickSkills.Of("LampSees"), GimmickSkills.Of("Seen"));
        }), (Gimmicks.BeamHeight, .5f, Gimmicks.BeamLength / 2)) { IsArea = true, Ahead = -Gimmicks.BeamLength / 2 - .4f },
    };
}
