using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Trades of one trick.</summary>
internal static class SmallTrades
{
    /// <summary>The camera follows its owner.</summary>
    public static readonly Knack WantsToBeSeen = new()
    {
        Adds = (skill, _) =>
            skill.At<QorSkillTimeNotifyElement>(0, look => look.methodName = nameof(QorPerformerPlayerBattleController2.adjustCamera)),
    };

    /// <summary>The value by which her class knows the chance.</summary>
    const int LidOff = 800000940;

    /// <summary>Told, but done by another skill than the usual one.</summary>
    public static readonly Knack SometimesRolls = Sent.RollingDown with
    {
        Note = Words.Around(("Sometimes ({0}%) puddings roll to both sides instead, and strike all foes on the ground.",
            "ときどき（{0}%）、代わりにプディングが左右にころがり、地上の敵をすべて攻撃。"), EffectWords.Setting(LidOff)),
        Moves = null,
        Sight = Knack.Near,
    };

    public static readonly Knack OnlyOnce =
        new(("Goes off at the first thing it touches, and is gone until the next wave.", "最初に何かにふれたとき発動し、次のウェーブまで退場。"));

    public static readonly Knack DryAfterwards = new(OnlyOnce.Note);

    /// <summary>It goes to the friend farthest away, since the friend in need is rarely the nearest one.</summary>
    public static readonly Knack HoldsALife = new(Words.Around(("The farthest friend gets up {0} more time(s) when felled.", "いちばん遠い仲間が、倒れてもあと{0}回起き上がる。"), Lives.Once))
    {
        Adds = (skill, unit) =>
            skill.At<QorSkillSpawnElement2>(CompanionMove.BlowOf(unit.Pattern) + .2f, last => last.spawnAssetNames = [Wards.Own(unit, "LastGift")]),
        Needs = unit =>
        [
            SkillKit.Skill("LastGift", .3f, gift => gift.At<QorSkillAreaTargetElement2>(0, finds =>
            {
                finds.areaLength = 30;
                // The last in the line is seldom thrown, and needs no life before that.
                finds.isForOthers = true;
                finds.targetSelectMode = QorSkillAreaTargetElement2.TargetSelectMode.FarToNear;
                finds.generateSkillAssetNames = [Wards.Own(unit, "Falls")];
            }), gift => gift.hitFriend = true),
            SkillKit.Skill("Falls", .9f, gift =>
            {
                gift.Shows(0, "Shower");
                gift.At<QorSkillSphereHitElement2>(CompanionSkills.Falling, friend =>
                {
                    (friend.hitRadius, friend.reachesWaiting) = (.6f, true);
                    friend.normalHitSkillAssetName = Wards.Own(unit, "Life");
                    friend.weakHitSkillAssetName = Wards.Own(unit, "Life");
                    friend.hitSkillPosition = HitSkillPos.HitCharacterCenter;
                });
            }, gift => gift.hitFriend = true),
            SkillKit.Skill("Life", 1, life =>
            {
                life.At<QorSkillAddReviveCountElement>(0, more =>
                {
                    more.addCount = Lives.Once;
                    more.isOverwriteIcon = false;
                    more.addReviveSkillName = Wards.Own(unit, "Lives");
                });
            }),
            SkillKit.Skill("Lives", 1, glad =>
            {
                glad.Shows(0, "Heal", .4f);
                glad.Sound(0, "P_SE_Gift_3");
                glad.Face(0, QorAvatar.LooksType.Joy, 1);
            }),
        ],
    };

    /// <summary>Nodes of a body, at which a flock follows it.</summary>
    public const string Follower = "Follower";

    /// <summary>Behind him and before him, and the last ones on the backs of the others.</summary>
    public static void IsFollowed(SceneObject body)
    {
        foreach (var (i, (y, z)) in new[] { (.2f, -.85f), (.2f, -1.35f), (.2f, .95f), (.2f, -1.85f), (.62f, -1.1f), (.2f, 1.45f), (.62f, -1.6f),
            (.62f, 1.2f), (1.02f, -1.35f) }.Index())
            body.Child($"{Follower}{i + 1:D2}").At(0, y, z);
    }

    public static IEnumerable<Template> Lids(UnitDef unit) => CompanionSkills.Again(unit, "Lid", 2, 1.2f, move =>
    {
        Sent.RollingDown.Moves!(move);
        // The puddings roll with a strength of their own, and the skill's level does not reach them.
        move.Skill.Get<QorSkill2>()!.sentShare = 1.3f * CompanionSkills.Grown(move.Level);
    });

    /// <summary>The puck goes all the way up: heavier than a lucky blow for which no bell rings.</summary>
    public static IEnumerable<Template> Bells(UnitDef unit)
    {
        const float strength = 2, larger = 1.35f;
        var (power, reach) = SkillWeights.WithOwnWeapon(unit);
        return [.. CompanionSkills.Again(unit, "Bell", strength, larger), .. CompanionSkills.Again(unit, "OwnBell", strength * power, larger * reach)];
    }

    /// <summary>All that it has for a whole wave.</summary>
    public static IEnumerable<Template> Once(UnitDef unit) => CompanionSkills.Again(unit, "Once", 2.6f, 1.35f);

    /// <summary>The skill of a bird that sweets have made large.</summary>
    public static IEnumerable<Template> Sweets(UnitDef unit) => CompanionSkills.Again(unit, "Grown", 1.6f, 1.3f);
}
