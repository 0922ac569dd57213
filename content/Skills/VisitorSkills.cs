using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Motion;
using Vantoria.Content.Packing;

namespace Vantoria.Content.Skills;

/// <summary>Skills that exist only on the visiting isles: a tide, a greasy pole, a troupe and its curtain.</summary>
internal static class VisitorSkills
{
    const string Bundle = "P_Skill_Visitors";

    /// <summary>Texts that are spoken on the stage.</summary>
    public const int LastLine = 600001001;

    /// <summary>Steps by which a snail pushes the figure on the pole, and hit points that a prize takes from a snail.</summary>
    const int Push = 1, Prize = 5;

    /// <summary>Percent of the hit points left that the tide takes.</summary>
    public const int Soaked = 20;

    /// <summary>Of the crumbs that fall on the party, as a share of the prizes: companions bear less than the Hush.</summary>
    const float CrumbPower = .4f;

    public static string Of(string skill) => $"{Bundle}:{skill}";

    public static PackStep Step => CommonSkills.Step(Bundle, () =>
    [
        .. HighWater, .. Pole, .. Troupe, .. Brood, .. Lullaby, GimmickSkills.Moment("FlyGoesOut", "Lantern Fly out", "P_SE_Debuff"),
    ], inputs => inputs.AddFiles("Art/Gimmicks", "*.cs"));

    static IEnumerable<Template> HighWater =>
    [
        SkillKit.Skill("Tide", 1.4f, skill =>
        {
            skill.Sound(0, "P_SE_Tide");
            skill.Quake(0, .08f, 1.1f);
        }),
        // It never fells a unit: it takes a share of the remaining hit points.
        SkillKit.Skill("Wet", .9f, skill =>
        {
            skill.At<QorSkillPercentDamageElement2>(0, soaks =>
            {
                soaks.percentType = PercentDamageType.NowHP;
                soaks.percentDamage = Soaked;
                soaks.useBlock = false;
                soaks.invalidReflect = true;
            });
            skill.Shows(0, "Wave", .3f);
            skill.Shows(0, "Splash", .2f);
            skill.Sound(0, "P_SE_Splash_1");
        }),
    ];

    static IEnumerable<Template> Pole =>
    [
        // The side that sent the figure up gets the prize, and the other side is hit by it.
        Pays("PolePays", "Prize"), Pays("PoleScolds", "Crumbs"),
        SkillKit.Skill("Prize", .9f, skill =>
        {
            skill.Shows(0, "Shower", .2f);
            // A few points are much to a snail, and nothing to any other foe.
            skill.Strikes(.35f, 1, 1, CommonSkills.StruckHard);
            skill.Strikes(.35f, 1, 1, Of("PrizeHits"), Of("PrizeHits"));
        }, skill => skill.hitEnemy = true),
        SkillKit.Skill("PrizeHits", .6f, skill =>
        {
            skill.At<QorSkillPercentDamageElement2>(0, falls =>
            {
                falls.percentType = PercentDamageType.Constant;
                falls.percentDamage = Prize;
                falls.useBlock = false;
            });
            skill.Shows(0, "Spark");
            skill.Sound(0, "P_SE_Hit_Heavy_2");
        }),
        SkillKit.Skill("Crumbs", .9f, skill =>
        {
            skill.Shows(0, "Blob", .2f);
            skill.Strikes(.35f, 1, CrumbPower, CommonSkills.Struck);
        }, skill => skill.hitFriend = true),
        SkillKit.Skill("PoleSlides", 1.2f, skill => skill.Sound(0, "P_SE_Whoosh_2")),
        SkillKit.Skill("Pushed", .4f, skill => skill.At<QorSkillPercentDamageElement2>(0, push =>
        {
            push.percentType = PercentDamageType.Constant;
            push.percentDamage = Push;
            push.useBlock = false;
        })),
    ];

    /// <summary>A snail leans against the pole of its stage, however far away that is.</summary>
    public static void Lean(SceneObject skill)
    {
        // Whoever of the party stands there is not in its way.
        var own = skill.Get<QorSkill2>()!;
        (own.hitGimmick, own.hitEnemy) = (true, false);
        skill.At<QorSkillSphereHitElement2>(.54f, push =>
        {
            push.hitRadius = 14;
            push.normalHitSkillAssetName = Of("Pushed");
            push.weakHitSkillAssetName = Of("Pushed");
        }).From(1);
    }

    static Template Pays(string name, string thing) => SkillKit.Skill(name, 1.6f, skill =>
    {
        skill.Sound(0, "P_SE_Gift_3");
        skill.Shows(0, "Confetti", 5.6f);
        skill.Every<QorSkillAreaTargetElement2>(.13f, 7, .35f, throws =>
        {
            // All crumbs together would fell whoever stands alone.
            (throws.areaLength, throws.limmitOfTargetHitCounts) = (30, thing == "Crumbs");
            throws.targetSelectMode = QorSkillAreaTargetElement2.TargetSelectMode.Random2;
            throws.generateSkillAssetNames = [Of(thing)];
        });
    }, skill => (skill.hitEnemy, skill.hitFriend) = (thing == "Prize", thing != "Prize"));

    static IEnumerable<Template> Troupe =>
    [
        SkillKit.Skill("ComesOn", 1.6f, skill =>
        {
            skill.Motion(0, "step", WrapMode.Loop);
            skill.Sound(0, "P_SE_Whoosh_1");
        }, skill => skill.stopAnimationAtTheEnd = true),
        SkillKit.Skill("Bows", 1.6f, skill =>
        {
            skill.Motion(0, "step", WrapMode.Loop);
            skill.Motion(1.1f, "hop");
            skill.Sound(0, "P_SE_Whoosh_3");
        }, skill => skill.stopAnimationAtTheEnd = true),
        SkillKit.Skill("Exits", .5f, skill =>
        {
            skill.Motion(0, "hop");
            skill.Shows(.1f, "Puff", .4f);
            skill.Sound(0, "P_SE_Whoosh_2");
        }, skill => skill.intervalTime = .25f),
        SkillKit.Skill("Tumbles", .8f, skill => skill.Sound(0, "P_SE_Whoosh_3")),
        SkillKit.Skill("Flutters", .8f, skill => skill.Sound(0, "P_SE_Whoosh_1")),
        Dashes("Sweeps", "P_SE_Whoosh_2"), Dashes("Swishes", "P_SE_Whoosh_3"),
        SkillKit.Skill("Slaps", .5f, skill =>
        {
            skill.Shows(0, "Puff");
            skill.Strikes(0, 1.4f, 1, CommonSkills.Struck);
        }, skill => skill.hitEnemy = true),
        // The last of all draws the curtain, and says so.
        SkillKit.Skill("Curtain", 3.4f, skill =>
        {
            skill.Motion(0, "yawn");
            skill.At<QorSkillBattleChatElement>(.1f, says => says.m_BattleChatGUIData =
                new(QorDialogBoxTypes.Balloon, QorBalloonEmotionTypes.Happy, [LastLine], 1.6f, new(0, 2.6f, 0), null)
                {
                    m_TextSize = new(24, 24),
                    m_MaxReduceScaleSize = .3f,
                });
            skill.Shows(1.1f, "Curtain", 2);
            skill.Sound(1.1f, "P_SE_Curtain");
            // No other music plays behind it.
            skill.At<QorSkillBgmElement>(1.1f, band => (band.bgmPlayMode, band.bgmFadeTime) = (QorSkillBgmElement.BgmPlayMode.Stop, 1));
            skill.Motion(1.9f, "dead", WrapMode.ClampForever);
            skill.Shows(2.5f, "Gone", .7f).offsetX = 6;
            skill.Sound(2.5f, "P_SE_Hush_Gone_1");
            skill.At<QorSkillAvatarAlphaFadeElement2>(2.5f, gone => (gone.targetAlpha, gone.alphaAnimationTime) = (0, .08f));
        }, skill => (skill.intervalTime, skill.ownerInvisibleAtTheEnd, skill.priority) = (3, true, 10)),
    ];

    static Template Dashes(string name, string sound) => SkillKit.Skill(name, .7f, skill =>
    {
        skill.Motion(0, "attack");
        skill.Every<QorSkillParticleElement2>(.07f, 7, .05f, trail => trail.particleName = BattleEffects.Bundle + ":Trail").From(.2f);
        skill.Sound(0, sound);
    });

    static IEnumerable<Template> Brood =>
    [
        UnitRoots.Make("ButtonChick", body =>
        {
            var (look, chick) = (Hush.ButtonChick, Creature.Make(Hush.ButtonChick));
            var nodes = ToyParts.AddBody(body, chick.Skeleton, look.Height, ClipMaker.ForCreature(look.Manner));
            ToyParts.AddSkin(body, chick.M.Build(), nodes, ToyParts.Felt());
        }, o =>
        {
            o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
            o.With<QorSkillManager2>();
            o.With<QorBattleController2>(chick => (chick.normalSkillNames, chick.dirMode) = ([Of("Pecks"), Of("Pecks")], DirMode.Free));
        }),
        SkillKit.Skill("Pecks", .5f, skill =>
        {
            skill.Motion(0, "attack", blend: 0);
            skill.Shows(.15f, "Spark", .4f);
            skill.Sound(.12f, "P_SE_Bounce_Wood_2");
            skill.Strikes(.15f, 1.5f, 1, CommonSkills.Struck).From(.4f);
        }, skill => skill.hitEnemy = true),
    ];

    /// <summary>The first is sung to its end. Then all sleep as long as the player may take to read that the battle is lost.</summary>
    static IEnumerable<Template> Lullaby =>
    [
        Lulls("LullsAll", 3, 2.6f), Lulls("LullsNobody", 2, 1.2f),
        SkillKit.Skill("Slumbers", 60, skill =>
        {
            skill.Motion(0, "sleep", WrapMode.Loop);
            skill.Face(0, QorAvatar.LooksType.Blink, 60);
        }, skill => skill.stopAnimationAtTheEnd = true),
    ];

    static Template Lulls(string name, float seconds, float sung) => SkillKit.Skill(name, seconds, skill =>
    {
        skill.Motion(0, "yawn", WrapMode.Loop);
        skill.Sound(0, "P_SE_Boss");
        skill.Every<QorSkillParticleElement2>(.3f, (int)(sung / .3f), 0, notes => notes.particleName = BattleEffects.Bundle + ":Toll")
            .From(2.4f).offsetX = 3;
        skill.Every<QorSkillParticleElement2>(.2f, (int)(sung / .2f), .1f, sleep => sleep.particleName = BattleEffects.Bundle + ":Sink")
            .From(1.6f, 4);
    }, skill => (skill.intervalTime, skill.stopAnimationAtTheEnd) = (sung, true));
}
