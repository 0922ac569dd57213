using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.Belfries;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Companions behind walls of their own, and their skills when they come out.</summary>
internal static class Walls
{
    /// <summary>Strength of one piece of a wall. The classes of the owners translate it into hit points.</summary>
    const int Unit = 1000;

    const float Middle = CompanionSkills.Middle;

    /// <summary>Pieces around those who have much to hide behind, and around the others.</summary>
    public const int Many = 3, Few = 2;

    public static readonly Knack HasMany = Stops(Many), HasFew = Stops(Few);

    /// <summary>By skill level: what takes one blow each, and is there again before each kick of its owner.</summary>
    public static readonly int[] Hurdles = [1, 2, 3, 4, 5], Rails = [2, 2, 2, 2, 2], Charms = [1, 1, 2, 2, 3];

    /// <summary>Layers that are whole again before each kick.</summary>
    public const int Crust = 2;

    public static readonly Knack HasHurdles = StopsEachTime(Hurdles), HasCrust = StopsEachTime([Crust]), HasCharms = StopsEachTime(Charms);

    /// <summary>Of whoever gets one of them back with each attack, also in later turns.</summary>
    public static readonly Knack GetsCharmsBack = StopsEachTime(Charms,
        ("Shield: stops {0} blow(s), anew with each own kick; each of his attacks brings one back.", "盾：自分がキックされるたび、攻撃を{0}回防ぐ。自分が攻撃するたび、1回分戻る。"));

    /// <summary>Rails that each of his attacks brings, and the most that he carries.</summary>
    public const int NewRails = 2, MostRails = 6;

    public static readonly Knack HasRails = new(Words.Around(("Shield: stops {0} blow(s), and {1} more after each of his attacks, at most {2}.",
        "盾：攻撃を{0}回防ぐ。自分が攻撃するたび{1}回増え、最大{2}回。"), Rails[0], NewRails, MostRails));

    /// <summary>The node of the tree that Bracken puts on.</summary>
    public const string Tree = "Tree";

    /// <summary>His blows in the tree with the shield that is made for him.</summary>
    public const string OwnFells = "OwnFells";

    static Knack Stops(int pieces) => new(Words.Around(("Shield: stops {0} blows in each wave.", "盾：ウェーブごとに攻撃を{0}回防ぐ。"), pieces));

    static Knack StopsEachTime(int[] blows, Words? note = null) =>
        new(Words.Around(note ?? ("Shield: stops {0} blow(s), anew with each own kick.", "盾：自分がキックされるたび、攻撃を{0}回防ぐ。"), blows[0]))
        {
            Levels = blows[0] == blows[^1] ? null : (EffectWords.Shields, blows),
        };

    public static void Build(QorEvaATFieldSystem wall, UnitDef who, int pieces)
    {
        wall.limitDamageByLevel = [Unit];
        wall.maxCountByLevel = [pieces];
        wall.damageCutSkillName = Wards.Own(who, "Holds");
        wall.breakFieldSkillName = Wards.Own(who, "Piece");
    }

    /// <summary>Pieces of the thing in a companion's hand stand around it. Light blows do not hurt them.</summary>
    /// <param name="thing">If they are of something else.</param>
    public static void Around(QorPlayerBattleController2 unit, UnitDef who, int pieces, bool isProof = false, string? thing = null) =>
        unit.Object.With<ATFieldComponent>(own =>
        {
            Wards.Surround(unit.Object, own.pieces, thing ?? who.Name.En, .34f, 1.45f, 30);
            Build(own.ATFieldSys, who, pieces);
            (own.FieldLimitDamageRate, own.isProofAgainstDeath) = (.06f, isProof);
        });

    /// <summary>A loaf falls out of the wall. With his own drum he rolls through them crosswise, and beats it when he is home.</summary>
    public static IEnumerable<Template> Loaves(UnitDef unit) =>
    [
        .. Pieces(unit, "Barley loaf", "P_SE_Bounce_Felt_1"),
        SkillKit.Skill("Rolls", 2.2f, skill =>
        {
            skill.Face(0, QorAvatar.LooksType.Attack, 2);
            skill.Motion(0, "charge", WrapMode.Loop);
            skill.Motion(.3f, "jump", WrapMode.Loop);
            skill.Sound(0, "P_SE_Skill_" + (int)unit.Attribute);
            skill.Sound(.3f, "P_SE_Whoosh_2");
            skill.Every<QorSkillParticleElement2>(.05f, 34, .3f, way => way.particleName = BattleEffects.Bundle + ":Trail").From(.7f);
            CompanionMove.AddKnacks(skill, unit);
        }, skill => (skill.intervalTime, skill.stopAnimationAtTheEnd) = (.3f, true)),
        .. ByLevel("Cross", .7f, (skill, power, reach) =>
        {
            skill.Shows(0, "Ring").offsetX = 3;
            skill.Sound(0, "P_SE_Hit_Heavy_2");
            skill.Quake(0, .3f);
            skill.Every<QorSkillSphereHitElement2>(.22f, 2, 0, roll =>
            {
                roll.hitRadius = 2.6f * reach;
                roll.atkPowerRate = .9f * power;
                roll.normalHitSkillAssetName = CommonSkills.StruckHard;
                roll.weakHitSkillAssetName = CommonSkills.StruckWeak;
                roll.hitSkillPosition = HitSkillPos.HitPoint;
            });
        }),
        .. ByLevel("Beat", 1, (skill, power, reach) =>
        {
            skill.Get<QorSkill2>()!.intervalTime = .5f;
            skill.Shows(.1f, "Toll").offsetX = 3;
            skill.Sound(.1f, "P_SE_Skill_" + (int)unit.Attribute);
            skill.Quake(.1f, .2f);
            skill.Strikes(.15f, 4.2f * reach, .5f * power, CommonSkills.Struck);
        }),
    ];

    /// <summary>Rings of bark. In the tree he comes down with all of it.</summary>
    public static IEnumerable<Template> Barks(UnitDef unit) =>
    [
        .. Pieces(unit, "Bracken bark", "P_SE_Bounce_Wood_1"),
        SkillKit.Skill("Creaks", .6f, skill =>
        {
            skill.Motion(0, "hurt");
            skill.Shows(0, "Leaf", 1.4f);
            skill.Sound(0, "P_SE_Bounce_Wood_3");
        }),
        SkillKit.Skill("Rustles", 3, skill =>
        {
            skill.Motion(0, "win", WrapMode.Loop);
            skill.Face(0, QorAvatar.LooksType.Joy, 3);
            skill.Every<QorSkillParticleElement2>(.25f, 11, 0, leaves => leaves.particleName = BattleEffects.Bundle + ":Leaf").From(1.4f);
            skill.Shows(.1f, "Confetti", 2.4f);
        }, skill => skill.stopAnimationAtTheEnd = true),
        .. Fells(unit, "Fells", (1, 1)),
        .. Fells(unit, OwnFells, SkillWeights.WithOwnWeapon(unit)),
    ];

    static IEnumerable<Template> Fells(UnitDef unit, string name, (float Power, float Reach) more) => ByLevel(name, 1.5f, (skill, power, reach) =>
    {
        const float lands = .58f;
        skill.Face(0, QorAvatar.LooksType.Attack, 1.2f);
        skill.Motion(0, "attack2");
        skill.Sound(lands - .1f, "P_SE_Whoosh_3");
        skill.Sound(lands, "P_SE_Hit_Heavy_3");
        skill.Shows(lands, "Wave", .2f, 1.4f * more.Reach);
        skill.Shows(lands, "Leaf", 0, 1.4f);
        skill.Quake(lands, .4f);
        skill.Strikes(lands, 3.4f * reach * more.Reach, 1.95f * power * more.Power, CommonSkills.StruckHard).From(Middle, 1.2f);
        CompanionMove.AddKnacks(skill, unit);
    });

    /// <summary>A hollow oak around him, which is there only while he wears it.</summary>
    public static void PutsOnTree(SceneObject body)
    {
        var model = new Model(null, 1500);
        model.Wood(0x9A6238).Skirt(V(0, .78f, -.05f), .76f, .74f, .56f, .12f).Ball(V(0, .98f, .62f), V(.44f, .46f, .52f), .05f).Cut();
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
        {
            model.Wood(0x8A5230).Cone(V(x * .40f, .10f, .22f), V(x * .86f, .04f, .42f), .17f, .07f, .1f)
                .Strand(.15f, .08f, V(x * .42f, 1.30f, 0), V(x * .92f, 1.62f, 0), V(x * 1.12f, 2.10f, 0));
            model.Yarn(0x5FA83E).Ball(V(x * 1.02f, 2.36f, 0), V(.52f, .44f, .48f), .12f).Ball(V(x * .52f, 2.72f, -.05f), V(.54f, .46f, .52f), .12f);
            model.Felt(0xC98A3E).Ball(V(x * .98f, 2.10f, .46f), V(.09f, .12f, .09f)).Ball(V(x * .34f, 2.46f, .50f), V(.09f, .12f, .09f));
        }
        model.Yarn(0x74BC4A).Ball(V(0, 2.42f, 0), V(.66f, .60f, .58f), .12f).Ball(V(0, 2.98f, -.05f), V(.46f, .36f, .42f), .12f);
        model.Metal(0xF6BE3E).Ring(V(0, .52f, -.03f), .70f, .05f);

        var tree = body.Transform.Find("Stand/Felt/Ball/Turn")!.Object.Child(Tree);
        tree.With<MeshHolder>(holder => holder.SharedMesh = model.Build().ToMesh(Tree));
        tree.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
        tree.SetActive(false);
    }

    static IEnumerable<Template> Pieces(UnitDef unit, string thing, string sound) =>
    [
        SkillKit.Skill("Holds", .4f, skill =>
        {
            skill.Shows(0, "Puff", Middle, .8f);
            skill.Sound(0, sound);
        }),
        Wards.Shown(unit, "Piece", sound, .8f, skill => skill.Quake(0, .1f)), Wards.Leaps(unit, "PieceShown", .75f, 1.4f, 1.4f, thing),
    ];

    /// <param name="elements">For a skill, how strong it is and how far it reaches.</param>
    static IEnumerable<Template> ByLevel(string name, float seconds, Action<SceneObject, float, float> elements) =>
        Enumerable.Range(1, 5).Select(level =>
            SkillKit.Skill(name + level, seconds, skill => elements(skill, 1.45f + .25f * level, 1 + .06f * level),
                skill => (skill.hitEnemy, skill.hitGimmick, skill.intervalTime) = (true, true, .8f)));
}
