/*
 * Builds the boat's template and the five skills it fires, one for each level. Make puts a
 * swinging, scaling hull under a kinematic root and gives the battle controller its lifetime,
 * weapon node and skill names. Broadsides makes the skills of those names, with Stars setting how
 * many shots each one has.
 */
using Vantoria.Content.Art.Toys;
using Vantoria.Content.World;
using Vantoria.Engine.Physics;

namespace Vantoria.Content.Skills;

/// <summary>A boat that comes at its skipper's call, hangs above the field and fires stars. The thing that he carries hangs below it.</summary>
internal static class MoonBoat
{
    /// <summary>
    /// Seconds, shared by the clip, the controller's lifetime and the skills' length. Below about
    /// 1.5 the fixed keys of the swing would fall after its last one.
    /// </summary>
    const float Stays = 2;

    public static Template Make(UnitDef unit) => Author.Template("Boat", o =>
    {
        o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
        // The clip moves this child and not the root, so the anchor below it sways and scales
        // along.
        var hull = o.Child("Hull");
        SkillScore.Model(hull, "Pike Boat", 1.5f);
        var anchor = hull.Child("Anchor").At(0, -1.1f).Turned(180, 90, 0).Scaled(1.7f, 1.7f, 1.7f);
        anchor.With<MeshHolder>();
        anchor.With<MeshRenderer>(renderer => renderer.Enabled = false);
        hull.With<ClipPlayer>(player => player.Clips = [player.Default = new()
        {
            Name = "hangs",
            Length = Stays,
            Wrap = WrapMode.ClampForever,
            Tracks =
            [
                new() { Target = "scale", Curves = [Size(), Size(), Size()] },
                new()
                {
                    Target = "euler",
                    Curves = [Curve.Of((0, -16), (.5f, 8), (1, -7), (1.5f, 6), (Stays, -12)), Curve.Constant(0), Curve.Constant(0)],
                },
            ],
        }]);
        o.With<QorSkillManager2>();
        o.With<QorShipBattleController2>(boat =>
        {
            boat.maxLifeTime = Stays;
            boat.weaponNodes = [anchor.Transform];
            boat.skillLevelWeaponCounts = [1, 1, 1, 1, 1];
            boat.normalSkillNames = [.. unit.SkillNames("Broadside")];
        });

        // Swells to 1.15, settles at 1 by .24 s, holds until 1.8 s and shrinks to nothing at 2 s.
        static Curve Size() => Curve.Of((0, 0), (.16f, 1.15f), (.24f, 1), (Stays - .2f, 1), (Stays, 0));
    });

    /// <summary>Each for another foe.</summary>
    public static int Stars(int level) => 2 + level;

    public static IEnumerable<Template> Broadsides(UnitDef unit) =>
        Enumerable.Range(1, 5).Select(level => SkillKit.Skill("Broadside" + level, Stays - .1f, skill =>
        {
            // Level 5 gives 7 stars: the last leaves at .3 + 6 * .14 = 1.14 s, well before the
            // skill ends at 1.9 s.
            var count = Stars(level);
            skill.Every<QorSkillTargetSpawnElement2>(.14f, count, .3f, star =>
            {
                (star.spawnAssetNames, star.rotationRandomAngle, star.isEnabledTargetSelector) =
                    ([$"{CompanionSkills.Bundle(unit.Job)}:Star"], 40, true);
                (star.setTargetType, star.upRangeAngle, star.downRangeAngle) = (QorSkillTargetSpawnElement2.SetTargetType.Transform, 180, 180);
            }).From(-.2f, 1.2f);
            // Flash and sound repeat the star's interval, count and start, so change all three
            // together or they drift apart.
            skill.Every<QorSkillParticleElement2>(.14f, count, .3f, flash => flash.particleName = BattleEffects.Bundle + ":Knock").From(-.2f, 1.2f);
            skill.Every<QorSkillSoundElement2>(.14f, count, .3f, star => star.audioName = "P_SE_Star_1");
        }, skill => skill.hitEnemy = true));
}
