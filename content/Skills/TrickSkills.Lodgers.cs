/*
 * Builds skills around sparks, a blow to the surroundings and thrown buttons, by putting effects,
 * sounds and hits on a timeline in seconds. ThrowsButtons and Buttons are joined by asset names
 * alone: the throw spawns Button, and the end of its flight starts ButtonHits. Whoever renames one
 * of these templates must change the string that calls it as well, since the compiler does not see
 * the link.
 */
using Order = Vantoria.Game.Battle.Skills.Targets.Search.QorSkillAreaTargetElement2.TargetSelectMode;
using Flight = Vantoria.Game.Battle.Units.Projectiles.QorExBulletBattleController;

namespace Vantoria.Content.Skills;

// Tricks of the enemies that came in with the guests of the All-Night Inn and of the Moth-Eaten Guard.
internal static partial class TrickSkills
{
    /// <summary>It rubs itself until it sparks, without damage yet.</summary>
    public static void Charges(SceneObject skill)
    {
        // Interval, count and start: sparks come at .2, .35, .5 and .65 seconds.
        skill.Every<QorSkillParticleElement2>(.15f, 4, .2f, rubs => rubs.particleName = BattleEffects.Bundle + ":Spark").From(.9f);
        skill.Sound(.2f, "P_SE_Buff");
    }

    /// <summary>All at once, at all units nearby.</summary>
    public static void LetsGo(SceneObject skill)
    {
        skill.Shows(FoeSkills.Touch, "Ring", .8f);
        skill.Quake(FoeSkills.Touch, .3f);
        skill.Sound(FoeSkills.Touch, "P_SE_Hit_Critical_1");
        skill.Strikes(FoeSkills.Touch, 6.5f, 1.6f, CommonSkills.StruckHard).From(.8f);
    }

    /// <summary>One button out of each sleeve.</summary>
    public static void ThrowsButtons(SceneObject skill)
    {
        skill.Sound(FoeSkills.Touch - .1f, "P_SE_Whoosh_2");
        // Four throws, at Touch and .12, .24 and .36 seconds after it.
        skill.Every<QorSkillAreaTargetSpawnElement>(.12f, 4, FoeSkills.Touch, throws =>
        {
            throws.areaLength = 16;
            throws.targetSelectMode = Order.Random2;
            throws.generateSkillAssetNames = [CommonSkills.Foes + ":Button"];
        }).From(1.5f, .6f);
    }

    public static IEnumerable<Template> Buttons =>
    [
        Author.Template("Button", o =>
        {
            o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
            o.With<QorSkillManager2>();
            SkillScore.Model(o, "Coat button", .34f);
            o.With<Flight>(flight =>
            {
                flight.moveType = Flight.MoveType.Homing100;
                // At this speed, 2 seconds of flight cover 24, more than the 16 within which a
                // target is sought, so a target may move away a little.
                flight.moveSpeed = 12;
                flight.maxMoveTime = 2;
                flight.moveEndRadius = .6f;
                flight.stopMovingAtTheEnd = true;
                flight.enterWaitTime = 0;
                flight.exitFadeOutTime = -1;
                // As long as ButtonHits lasts, which destroys its owner, the button, when it ends.
                flight.exitWaitTime = .5f;
                flight.moveEndSkillName = CommonSkills.Foes + ":ButtonHits";
            });
        }),
        SkillKit.Skill("ButtonHits", .5f, skill =>
        {
            skill.Shows(0, "Knock");
            skill.Strikes(0, 1, .22f, CommonSkills.Scratched, CommonSkills.Scratched);
        }, skill => (skill.hitEnemy, skill.ownerDestroyAtTheEnd) = (true, true)),
    ];
}
