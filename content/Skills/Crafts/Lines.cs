/*
 * Gives a battle controller what it needs to fly on a line: its settings, the skills it calls and
 * the line's model. Hooks fills the controller and names four skills, which Swings builds under
 * the same names, so the two must change together. Those four carry no hit of their own; the blow
 * comes from Lands, used by the SwingsOver knack and by the thrown net of SwingsAndNets. Line
 * wraps Weave into a template, and Weave joins the nodes, the clips and the wire component.
 */
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Companions who fly on lines.</summary>
internal static class Lines
{
    const float Middle = CompanionSkills.Middle;

    /// <summary>Seconds from a blow at the hook until others may act: the skill there begins with it.</summary>
    public const float Seen = .35f;

    /// <summary>Length of a line's model.</summary>
    const float Length = 10;

    /// <summary>Her class moves her; the skill contains only the hit at the hook.</summary>
    public static readonly Knack SwingsOver = Ways.SwingsOver with
    {
        Note = Whom.NearestAndAround,
        Moves = move =>
        {
            // The blow falls at 0, so the whole interval is time after it, in which the hit can be
            // seen.
            move.Skill.Get<QorSkill2>()!.intervalTime = Seen;
            Lands(move, 0);
        },
        Needs = null,
    };

    /// <summary>
    /// Shared by the swing, which lands at 0 because the flight is already over, and the net, which
    /// lands at .3. Radius and strength scale with the move: a Reach of 1.2 gives 1.9 * 1.2 = 2.28.
    /// </summary>
    static void Lands(CompanionMove move, float time)
    {
        move.Skill.At<QorSkillSphereHitElement2>(time, feet =>
        {
            feet.hitRadius = 1.9f * move.Reach;
            feet.atkPowerRate = 1.5f * move.Power;
            feet.normalHitSkillAssetName = move.StruckHard;
            feet.weakHitSkillAssetName = move.StruckWeak;
            feet.hitSkillPosition = HitSkillPos.HitPoint;
        });
        move.Skill.Shows(time, "Knock");
        move.Skill.Quake(time, .25f);
    }

    public static void Hooks(QorRozorizPlayerBattleController2 unit, UnitDef who)
    {
        (unit.wirePrefab, unit.wireAttachTarget, unit.offsetX) = (Line(who), unit.Object.Child("Hand").At(0, 1, .3f).Transform, 3);
        unit.wireHandName = "Grip";
        // These four names must match the skills in Swings; a name changed on one side alone
        // points to nothing.
        unit.hookShotSkillName = Wards.Own(who, "Throws");
        unit.deviceMoveSkillName = Wards.Own(who, "Pulled");
        unit.attackSkillName = Wards.Own(who, "Dives");
        unit.dropSkillName = Wards.Own(who, "Drops");
        // As long as the "out" clip in Weave, so that the band is fully grown when the shot's time
        // is up.
        unit.hookShotTime = .16f;
        unit.pullTime = .5f;
        unit.autoMoveTargetDistMin = 3.6f;
        unit.autoMoveTargetDistMax = 4.4f;
        unit.autoMoveTargetUpAngle = -24;
        unit.autoMoveTargetDownAngle = -14;
        unit.autoJetTargetAngle = 70;
        unit.jetPower = 2;
        unit.attackDist = 2.4f;
        unit.attackTime = .24f;
        unit.attackSkillTime = .1f;
        unit.landingExtensionLength = 6;
        unit.rotatoinAttackEndTime = .25f;
        unit.skillEndWaitTime = .3f;
        unit.enableEscapeCollider = true;
        unit.attackDistSkillScale = true;
        // Does nothing for a companion without a weapon of her own.
        Arms(unit.Object, who);
    }

    /// <summary>A companion's own weapon knows all skills of the trade, larger.</summary>
    public static void Arms(SceneObject unit, UnitDef who)
    {
        if (who.OwnWeapon == null)
            return;
        unit.With<QorSpecialWeaponData>(own => (own.m_TapSkillNames, own.m_AttackSkillNames) =
            ([.. who.SkillNames(CompanionSkills.OwnSkill)], [.. who.SkillNames(CompanionSkills.OwnTurn)]));
    }

    public static IEnumerable<Template> Swings(UnitDef unit) =>
    [
        SkillKit.Skill("Throws", .3f, skill =>
        {
            skill.Face(0, QorAvatar.LooksType.Attack, 1.2f);
            skill.Motion(0, "attack1");
            skill.Sound(0, "P_SE_Whoosh_1");
        }),
        SkillKit.Skill("Pulled", .7f, skill =>
        {
            // Loops, so that the pose lasts through the skill however short the clip is.
            skill.Motion(0, "jump", WrapMode.Loop);
            skill.Shows(0, "Puff", .1f);
            skill.At<QorSkillTrailElement>(0, wind => (wind.trailEffectPrefab, wind.linkMode, wind.linkTime) =
                (BattleEffects.Wind(unit.Attribute), QorSkillTrailElement.TrailLinkMode.CenterTrace, .7f));
        }),
        SkillKit.Skill("Dives", .3f, skill =>
        {
            skill.Motion(0, "attack2", blend: 0);
            skill.Sound(0, "P_SE_Whoosh_3");
        }),
        SkillKit.Skill("Drops", .5f, skill =>
        {
            // All starts .1 s in, and the look then lasts .4 s, just to the end of the skill at
            // .5.
            skill.Motion(.1f, "land");
            skill.Shows(.1f, "Puff", .1f);
            skill.Face(.1f, QorAvatar.LooksType.Joy, .4f);
        }),
    ];

    /// <summary>With that of her old neighbour, who doesn't swing: she throws the whole net from where she stands.</summary>
    public static IEnumerable<Template> SwingsAndNets(UnitDef unit) => Swings(unit).Concat(CompanionSkills.FromAfar(unit, 4, move =>
    {
        move.Skill.TurnsToTarget();
        move.Skill.Motion(0, "attack1");
        move.Skill.Sound(.1f, "P_SE_Whoosh_1");
        // Later than the throwing motion and its sound at .1, so that the net has time to arrive.
        Lands(move, .3f);
    }));

    /// <summary>A woven band that grows out of the hand, with the thing of its owner's trade as its hook.</summary>
    public static Template Line(UnitDef unit) => Line(unit.Name.En);

    /// <param name="thing">Model at the end of the line.</param>
    public static Template Line(string thing) => Author.Template($"Line of {thing}", o => Weave(o, thing));

    public static QorRozorizWire Weave(SceneObject o, string thing)
    {
        // The clips find their node by the path Root/Rope/Shot, so renaming one of these nodes
        // stops the band from growing.
        var root = o.Child("Root");
        var rope = root.Child("Rope");
        // The clips scale Shot along z, and End moves with it: at scale .5 it is 5 from the root,
        // at 1 the full 10.
        var end = rope.Child("Shot").Child("End").At(0, 0, Length);
        // Beside Root, not below it, or the scale of the band would squash the hook as well.
        var hook = o.Child("Hook");
        SkillScore.Model(hook, thing, .4f);
        o.With<ClipPlayer>(player => (player.PlayAtStart, player.Clips) = (false, [Grows("out", .16f, 0, 1), Grows("in", .1f, 1, 0)]));
        return o.With<QorRozorizWire>(line =>
        {
            line.myTransform = root.Transform;
            // The clips drive Shot, one node further down, so a scale set on Rope multiplies with
            // theirs and neither overwrites the other.
            line.wireScalingTarget = rope.Transform;
            line.hookNode = end.Transform;
            line.hookBodyTransform = hook.Transform;
            line.myRenderer = HookedBand.Weave(o, root.Transform, end.Transform);
            // Looked up below the hook, so the model must have been put there before; likewise the
            // clip player must exist before it is fetched below.
            line.hookRenderer = hook.GetBelow<MeshRenderer>();
            line.myAnimation = o.Get<ClipPlayer>();
            line.wireStartAnimationName = "out";
            line.wireEndAnimationName = "in";
            line.wireBaseLength = Length;
            line.hookOffsetX = SkillKit.Front;
        });

        // ClampForever holds the last value: after "out" the band stays long, after "in" it stays
        // at 0. Just z changes, so its width remains.
        static Clip Grows(string name, float seconds, float from, float to) => new()
        {
            Name = name, Length = seconds, Wrap = WrapMode.ClampForever,
            Tracks = [new()
            {
                Path = "Root/Rope/Shot",
                Target = "scale",
                Curves = [Curve.Constant(1), Curve.Constant(1), Curve.Line(0, from, seconds, to)],
            }],
        };
    }
}
