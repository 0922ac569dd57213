using Vantoria.Content.Art.Toys;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Companions who fly on lines.</summary>
internal static class Lines
{
    const float Middle = CompanionSkills.Middle;

    /// <summary>Length of a line's model.</summary>
    const float Length = 10;

    /// <summary>Her class moves her; the skill contains only the hit at the hook.</summary>
    public static readonly Knack SwingsOver = Ways.SwingsOver with
    {
        Moves = move =>
        {
            move.Skill.At<QorSkillSphereHitElement2>(0, feet => (feet.hitRadius, feet.atkPowerRate, feet.normalHitSkillAssetName, feet.weakHitSkillAssetName,
                feet.hitSkillPosition) = (1.9f * move.Reach, 1.5f * move.Power, move.StruckHard, move.StruckWeak, HitSkillPos.HitPoint));
            move.Skill.Shows(0, "Knock");
            move.Skill.Quake(0, .25f);
        },
        Needs = null,
    };

    public static void Hooks(QorRozorizPlayerBattleController2 unit, UnitDef who)
    {
        (unit.wirePrefab, unit.wireAttachTarget, unit.offsetX) = (Line(who), unit.Object.Child("Hand").At(0, 1, .3f).Transform, 3);
        (unit.hookShotSkillName, unit.deviceMoveSkillName, unit.attackSkillName, unit.dropSkillName) =
            (Wards.Own(who, "Throws"), Wards.Own(who, "Pulled"), Wards.Own(who, "Dives"), Wards.Own(who, "Drops"));
        (unit.hookShotTime, unit.pullTime, unit.autoMoveTargetDistMin, unit.autoMoveTargetDistMax) = (.16f, .5f, 3.6f, 4.4f);
        (unit.autoMoveTargetUpAngle, unit.autoMoveTargetDownAngle, unit.autoJetTargetAngle, unit.jetPower) = (-24, -14, 70, 2);
        (unit.attackDist, unit.attackTime, unit.attackSkillTime, unit.landingExtensionLength) = (2.4f, .24f, .1f, 6);
        (unit.rotatoinAttackEndTime, unit.skillEndWaitTime, unit.enableEscapeCollider, unit.attackDistSkillScale) = (.25f, .3f, true, true);
        Arms(unit.Object, who);
    }

    /// <summary>A companion's own weapon knows all skills of the trade, larger.</summary>
    public static void Arms(SceneObject unit, UnitDef who)
    {
        if (who.OwnWeapon == null)
            return;
        string[] skills = who.SkillNames(CompanionSkills.OwnSkill);
        unit.With<QorSpecialWeaponData>(own => (own.m_TapSkillNames, own.m_AttackSkillNames) = ([.. skills], [.. skills]));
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
            skill.Motion(.1f, "land");
            skill.Shows(.1f, "Puff", .1f);
            skill.Face(.1f, QorAvatar.LooksType.Joy, .4f);
        }),
    ];

    /// <summary>A woven band that grows out of the hand, with the thing of its owner's trade as its hook.</summary>
    public static Template Line(UnitDef unit) => Line(unit.Name.En);

    /// <param name="thing">Model at the end of the line.</param>
    public static Template Line(string thing) => Author.Template($"Line of {thing}", o => Weave(o, thing));

    public static QorRozorizWire Weave(SceneObject o, string thing)
    {
        var root = o.Child("Root");
        var rope = root.Child("Rope");
        var end = rope.Child("Shot").Child("End").At(0, 0, Length);
        var hook = o.Child("Hook");
        SkillScore.Model(hook, thing, .4f);
        o.With<ClipPlayer>(player => (player.PlayAtStart, player.Clips) = (false, [Grows("out", .16f, 0, 1), Grows("in", .1f, 1, 0)]));
        return o.With<QorRozorizWire>(line =>
        {
            (line.myTransform, line.wireScalingTarget, line.hookNode, line.hookBodyTransform) = (root.Transform, rope.Transform, end.Transform, hook.Transform);
            (line.myRenderer, line.hookRenderer, line.myAnimation) = (HookedBand.Weave(o, root.Transform, end.Transform), hook.GetBelow<MeshRenderer>(), o.Get<ClipPlayer>());
            (line.wireStartAnimationName, line.wireEndAnimationName, line.wireBaseLength, line.hookOffsetX) = ("out", "in", Length, SkillKit.Front);
        });

        static Clip Grows(string name, float seconds, float from, float to) => new()
        {
            Name = name, Length = seconds, Wrap = WrapMode.ClampForever,
            Tracks = [new() { Path = "Root/Rope/Shot", Target = "scale", Curves = [Curve.Constant(1), Curve.Constant(1), Curve.Line(0, from, seconds, to)] }],
        };
    }
}
