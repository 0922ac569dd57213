/*
 * Times the crowded battle of ThickOfBattle with ten summoned units added. Party puts the caller
 * among the companions, and Prepare finds that unit by its job once the base class has opened the
 * battle. It runs a spawning skill on it and steps frames until the ten are there.
 */
using Vantoria.Content.Skills;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Content.World;

namespace Vantoria.Bench.Battle;

/// <summary>The same with ten shadows that Yarrow has called: nothing but their strength limits how many there are.</summary>
sealed class ThickOfShadows() : ThickOfBattle("Frame in the thick of a battle, ten shadows in it")
{
    const int Shadows = 10;

    static readonly UnitDef caller = Units.Named("Yarrow");

    protected override int[] Party => [caller.Job, .. ((string[])["Tam", "Pell", "Odo"]).Select(name => Units.Named(name).Job)];

    public override void Prepare()
    {
        base.Prepare();
        // Single throws unless exactly one unit has this job, so no companion may share it.
        var yarrow = Battle.playerUnits.Single(unit => unit.GetJob() == caller.Job);
        var skill = SkillKit.Skill("All", 1,
            lamp => lamp.Every<QorSkillSpawnElement2>(.02f, Shadows, 0, shadow => shadow.spawnAssetNames = [Wards.Own(caller, "Shadow")]).From(0, 2));
        skill.Prepare();
        yarrow.mySkillManager!.ExecParallelSkill(skill);
        while (Battle.summonUnits.Count < Shadows)
            Host.StepFrame();
    }
}
