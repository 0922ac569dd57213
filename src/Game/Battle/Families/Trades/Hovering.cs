namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Keeps a unit in the air and plays a skill meanwhile. The unit's class decides when it hovers.</summary>
static class Hovering
{
    /// <summary>Skills switch gravity and drag, too, and do not know that the unit hovers: it is told again in each frame.</summary>
    public static void Keep(RigidBody body, bool hovers, float drag)
    {
        if (body.UseGravity == hovers)
            body.UseGravity = !hovers;
        if (body.Drag != drag)
            body.Drag = drag;
    }

    /// <summary>Does nothing while it plays already.</summary>
    public static void Start(QorBattleController2 unit, string? skillName, ref SceneObject? skill)
    {
        if (skill == null && !string.IsNullOrEmpty(skillName))
            skill = unit.GetSkillManager()?.ExecParallelAssetPoolSkill(skillName);
    }

    public static void End(ref SceneObject? skill)
    {
        skill.Alive()?.Get<QorSkill2>()?.EndSkill();
        skill = null;
    }
}
