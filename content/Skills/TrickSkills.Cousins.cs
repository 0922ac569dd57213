/*
 * Builds tricks for enemies in two layers. The methods at the top add timed steps to a skill that
 * is being made, and Cousins supplies the templates that those steps name. Soap is spawned by
 * LosesItsSoap and strikes through Skids; the two snowballs are spawned by RollsSnow and strike
 * through Snow1 to Snow4, with further skills for landing and bursting. The layers meet only in
 * strings made of CommonSkills.Foes, a colon and the short name, so a template and its mentions
 * must be renamed together.
 */
using Vantoria.Content.Art.Toys;
using Flight = Vantoria.Game.Battle.Units.Projectiles.QorExBulletBattleController;

namespace Vantoria.Content.Skills;

// Tricks of the cousins of the usual enemies.
internal static partial class TrickSkills
{
    /// <summary>Of a snowball: as it is thrown, and after each bounce.</summary>
    const int Sizes = 4;

    /// <summary>It skids along the ground through all units there, and out at the other side.</summary>
    public static void LosesItsSoap(SceneObject skill)
    {
        // The sound starts .1 before the soap appears, so both this line and the next count from
        // FoeSkills.Touch and move together with it.
        skill.Sound(FoeSkills.Touch - .1f, "P_SE_Whoosh_1");
        skill.At<QorSkillSpawnElement2>(FoeSkills.Touch, soap => soap.spawnAssetNames = [CommonSkills.Foes + ":Soap"]).From(.35f, .8f);
    }

    /// <summary>With each bounce the snowball grows and slows down.</summary>
    public static void RollsSnow(SceneObject skill)
    {
        skill.Sound(FoeSkills.Touch - .1f, "P_SE_Whoosh_2");
        skill.Shows(FoeSkills.Touch, "Puff", 1.6f, .6f);
        // To both sides: snow does not know on which one the party stands.
        skill.Every<QorSkillSpawnElement2>(.02f, 2, FoeSkills.Touch, snow => snow.spawnAssetNames =
            [CommonSkills.Foes + ":Snowball", CommonSkills.Foes + ":SnowballBack"]).From(1.8f);
    }

    /// <summary>After its own skill the enemy waits, and counter-attacks.</summary>
    public static Action<SceneObject> Listens(Action<SceneObject> habit) => skill =>
    {
        // The habit adds its own steps to the same skill first; the buff comes on top, .3 after
        // the touch. A habit with steps later than that would overlap with it.
        habit(skill);
        skill.At<QorSkillBuffElement2>(FoeSkills.Touch + .3f, ear => ear.Lays(BuffType.Revenge, 1));
        skill.Shows(FoeSkills.Touch + .3f, "Rise", .6f);
    };

    /// <summary>
    /// Each read builds all the templates anew, so keep the result if it is needed twice.
    /// </summary>
    public static IEnumerable<Template> Cousins =>
    [
        // One counter-attack at a time: blows that fall meanwhile are not answered.
        SkillKit.Skill("Answers", .9f, skill =>
        {
            skill.With<QorSkill2Revenge>(answer => answer.isRevenge = true);
            skill.Motion(0, "hurt");
            skill.Shows(.1f, "Wave", 1.2f);
            skill.Sound(.1f, "P_SE_Star_1");
            // Answers deals no blow itself. At .2 it starts ComesBack at the target, and the
            // strike is in there.
            skill.StartsAtTarget(.2f, CommonSkills.Foes + ":ComesBack");
        }),
        SkillKit.Skill("ComesBack", .7f, skill =>
        {
            skill.Shows(0, "Ring");
            skill.Strikes(.1f, .9f, .2f, CommonSkills.Scratched, CommonSkills.Scratched);
        }, skill => skill.hitEnemy = true),
        SkillKit.Skill("Slips", .6f, skill =>
        {
            skill.Motion(0, "hop");
            skill.Shows(0, "Splash", .3f);
            skill.Sound(0, "P_SE_Splash_1");
        }),
        SkillKit.Skill("Drips", .5f, skill =>
        {
            skill.Shows(0, "Splash", .8f);
            skill.Sound(0, "P_SE_Splash_1");
        }),
        SkillKit.Skill("StillWet", -1,
            skill => skill.Every<QorSkillParticleElement2>(1.6f, -1, 0, drop => drop.particleName = BattleEffects.Bundle + ":Sink").From(.4f)),
        SkillKit.Skill("Bends", .6f, skill =>
        {
            skill.Motion(0, "hurt");
            skill.Shows(0, "Spark", .9f);
            skill.Sound(0, "P_SE_Bounce_Brass_3");
        }),
        SkillKit.Skill("Padded", -1,
            skill => skill.Every<QorSkillParticleElement2>(1.2f, -1, .2f, thick => thick.particleName = BattleEffects.Bundle + ":Rise").From(.3f)),
        // Two of them, one over the other. It does nothing else meanwhile.
        SkillKit.Skill("SewsPatches", 1.3f, skill =>
        {
            skill.Motion(0, "hop");
            skill.Sound(.1f, "P_SE_Whoosh_1");
            // The patches come at .4 and .6, and the Confetti and Rise below are timed to match.
            // The limit of 2 equals the number of repeats: for a third patch raise both, and add
            // an effect at .8.
            skill.Every<QorSkillLimitRepeatBuffElement>(.2f, 2, .4f, patch =>
            {
                patch.Lays(BuffType.ATField, 1);
                patch.defaultlimitbufftype = [new() { bufftype = BuffType.ATField, maxrepeat = 2 }];
            });
            skill.Shows(.4f, "Confetti", .9f);
            skill.Shows(.6f, "Rise", .4f);
            skill.Sound(.4f, "P_SE_Buff");
        }, skill => skill.intervalTime = 1),
        Author.Template("Soap", o =>
        {
            Thing(o, "Soap", .38f);
            o.With<QorStageOutDestroyExBulletBattleController>(soap =>
            {
                soap.moveType = Flight.MoveType.StraightZ;
                soap.moveSpeed = 11;
                // Skids is made with the same 6 seconds. If the soap may fly longer than that, its
                // last stretch would strike nobody.
                soap.maxMoveTime = 6;
                soap.isOutOfStage = true;
                soap.stageOutOffset = 1;
                soap.enterWaitTime = 0;
                soap.exitFadeOutTime = -1;
                soap.exitWaitTime = .2f;
                soap.normalSkillNames = [CommonSkills.Foes + ":Skids"];
            });
        }),
        Flies("Skids", .9f, .55f, "Trail", 6),
        .. (((string Name, float Way)[])[("Snowball", 1.1f), ("SnowballBack", -1.1f)]).Select(side => Author.Template(side.Name, o =>
        {
            Thing(o, "Snowball", .5f);
            o.With<QorFugumecaBulletBattleController>(snow =>
            {
                (snow.moveType, snow.bouncesAhead) = (Flight.MoveType.Bound, true);
                snow.moveSpeed = 9;
                // The sign is the only difference between the two snowballs: 1.1 for one, -1.1 for
                // the other.
                snow.movePower = side.Way;
                snow.bounce = 1.9f;
                snow.Lean = 1.65f;
                snow.boundLossSpeed = .6f;
                snow.scaleUpRate = 1.4f;
                snow.maxScale = 2.4f;
                snow.scaleUpTime = .25f;
                snow.maxMoveTime = 1.75f;
                snow.enterWaitTime = 0;
                snow.exitFadeOutTime = -1;
                snow.exitWaitTime = .5f;
                snow.moveEndSkillName = CommonSkills.Foes + ":SnowBursts";
                // The names run from Snow1 to Snow4, and the skills below are made from the same
                // range, so a change of Sizes keeps both in step. Radius and power grow with the
                // number: .8 and .6 for Snow1, 1.7 and 1.2 for Snow4.
                snow.attackSkillNames = [.. Enumerable.Range(1, Sizes).Select(size => $"{CommonSkills.Foes}:Snow{size}")];
                snow.boundSkillName = CommonSkills.Foes + ":SnowLands";
            });
        })),
        .. Enumerable.Range(1, Sizes).Select(size => Flies("Snow" + size, .5f + .3f * size, .4f + .2f * size, "Puff", 3)),
        SkillKit.Skill("SnowLands", .4f, skill =>
        {
            skill.Shows(0, "Puff");
            skill.Sound(0, "P_SE_Bounce_Felt_2");
        }),
        SkillKit.Skill("SnowBursts", .5f, skill =>
        {
            skill.Shows(0, "Dust");
            skill.Sound(0, "P_SE_Bounce_Felt_3");
        }),
    ];

    static void Thing(SceneObject o, string thing, float size)
    {
        // Kinematic and without gravity, so physics does not move the body; the flight comes from
        // the controller that the caller adds afterwards.
        o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
        o.With<QorSkillManager2>();
        SkillScore.Model(o, thing, size);
    }

    /// <summary>A unit in its way is struck once.</summary>
    static Template Flies(string name, float radius, float power, string trace, float seconds) => SkillKit.Skill(name, seconds, skill =>
    {
        skill.At<QorSkillMovingHitElement2>(0, hit =>
        {
            // The hit lasts as long as the skill. For a snowball that is 3 seconds, more than its
            // 1.75 of flight.
            hit.keepTime = seconds;
            hit.hitRadius = radius;
            hit.atkPowerRate = power;
            hit.normalHitSkillAssetName = CommonSkills.Struck;
            hit.weakHitSkillAssetName = CommonSkills.StruckWeak;
            hit.hitSkillPosition = HitSkillPos.HitPoint;
        });
        // The count is cut to a whole number: 6 seconds give 24 traces, the last at .1 + 23 × .25
        // = 5.85, just before the skill ends.
        skill.Every<QorSkillParticleElement2>(.25f, (int)(seconds / .25f), .1f, left => left.particleName = $"{BattleEffects.Bundle}:{trace}");
    }, skill => (skill.hitEnemy, skill.linkMode) = (true, LinkMode.RootTrace));
}
