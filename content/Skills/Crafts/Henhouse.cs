/*
 * Gives a hen five chicks that do her fighting. SendsHerChicks makes her own skill a mere cluck,
 * HasChicks fills her controller with one entry for each of the places, and Chicks builds the
 * templates which those entries name. A chick flits to its foe with Flits, strikes with the Peck
 * of its level, and carries a controller and a body of its own. The number of chicks, their delays
 * and the words shown all follow from the length of places.
 */
using Vantoria.Content.Art;
using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.Brood;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>A hen clucks, and her chicks do the rest.</summary>
internal static class Henhouse
{
    /// <summary>Where she does not hide them: ahead, behind, on her back and on her head.</summary>
    static readonly Vector3[] places = [new(0, .02f, 1.2f), new(0, .02f, 1.75f), new(0, .02f, -1.3f), new(0, 1.22f, -.5f), new(0, 1.72f, .1f)];

    /// <summary>
    /// Reads places.Length while the class is being initialised. Static fields are set in the order
    /// they are written, so places has to stay above this one, or it would still be null here.
    /// </summary>
    public static readonly Knack SendsHerChicks = new(Words.Around(("Her {0} chicks strike the nearest foe and all around it.",
        "ひよこ{0}羽が、いちばん近い敵とそのまわりを攻撃。"), places.Length))
    {
        Sight = 12,
        Worth = PeckOf,
        Moves = move =>
        {
            // Shortens the skill that the move already has, because she only clucks: the blows
            // come from the chicks' Peck skills.
            var cluck = move.Skill.Get<QorSkill2>()!;
            (cluck.endTime, cluck.intervalTime) = (.45f, .4f);
            move.Skill.Motion(0, "attack1");
            move.Skill.Shows(.1f, "Ring", CompanionSkills.Middle, .4f);
            move.Skill.Sound(.1f, "P_SE_Bounce_Felt_2");
        },
    };

    /// <summary>Strength of a chick, by level.</summary>
    static float PeckOf(int level) => .55f + .1f * level;

    public static readonly Knack HasLivesToSpare =
        new(Words.Joined([Words.Around(Lives.GetsUpAgain, Lives.Once), ("Sweets make the chicks grow.", "お菓子を取ると、ひよこが大きくなる。")]));

    static readonly Kind chick = new(700, .26f, .42f, .22f, .72f, Manner.Small, new(0x5A3A2A, Eyes: Eyes.Bead, Mouth: Mouth.None, Tilt: 6), c =>
    {
        var down = c.Body(c.M.Yarn(0xFFD45A), .10f, .40f).Ball(V(0, .28f, -.02f), V(.23f, .21f, .25f))
            .Ball(V(0, .50f, .06f), V(.19f, .18f, .18f), .06f);
        c.Face(down, V(0, .50f, 0), 2.0f, 1.5f);
        c.M.At("Head").Felt(0xF0903A).Cone(V(0, .47f, .22f), V(0, .44f, .35f), .05f, .012f);
        c.M.At("HairTip").Felt(0xFFC03A).Cone(V(0, .66f, .04f), V(.04f, .80f, -.02f), .035f, .012f);
        // The sign of x picks the wing's node and also mirrors its place, so one line makes both
        // wings.
        foreach (var x in Creature.Sides)
            c.M.At(x < 0 ? "WingL" : "WingR").Felt(0xFFC03A).Ball(V(x * .22f, .30f, -.03f), V(.06f, .10f, .14f));
        c.Feet(0xF0903A, .10f, .5f);
    });

    /// <summary>
    /// Sets up the hen and her brood. Chick, Flits and Rises, named here, are built by Chicks for
    /// the same unit.
    /// </summary>
    public static void HasChicks(QorVadedezAvevedBattleController hen, UnitDef who)
    {
        hen.useFlight = false;
        // The same constant as in the words of HasLivesToSpare.
        hen.RevivalCount = Lives.Once;
        hen.RevivalValue = 50;
        hen.m_LittleCharacterAtkRate = 1;
        (hen.m_ReviveController.m_RevivalSkillName, hen.m_ReviveController.m_SpriteRevivalType) =
            (Wards.Own(who, "Rises"), QorReviveController.SpriteRevivalTypes.VadedezAveved);
        var brood = hen.chicks;
        (brood.m_WaitTimeForMoveAfterPose, brood.m_SpreadDistanceLittleCharacters, brood.m_SpreadTimeLittleCharacters) = (.1f, .6f, .2f);
        // For five chicks, i - 2 times .42 puts them in a row from -.84 to .84 when they win, with
        // the middle one at 0. They set off .13 apart, at 0, .13, .26, .39 and .52, so the pecks
        // come as a patter and not as one blow.
        brood.m_LittleCharacters = [.. Enumerable.Range(0, places.Length).Select(i =>
        {
            var place = places[i];
            var one = new QorVadedezAvevedBattleController.LittleCharacterData
            {
                m_PrefabName = Wards.Own(who, "Chick"), m_SortIndex = i, m_IdleOffsetPosition = place,
                m_WinOffsetPosition = new((i - (places.Length - 1) / 2f) * .42f, .02f, 1.2f),
                m_WaitTimeForStartAttack = i * .13f,
            };
            var flits = one.m_TeleportSystem;
            flits.startMoveSkillName = Wards.Own(who, "Flits");
            flits.endMoveSkillName = Wards.Own(who, "Flits");
            // The height repeats after three chicks: -.3, .1, .5, -.3, .1. Neighbours thus don't
            // arrive in the same spot.
            flits.offsetPos = new(.6f, -.3f + i % 3 * .4f, -1);
            (flits.fadeOutTime, flits.teleportTime, flits.fadeInTime) = (.06f, .04f, .06f);
            return one;
        })];
    }

    /// <summary>
    /// Yields the chick itself, its flit, a Peck for each of five levels, and the two skills for
    /// the hen's getting up.
    /// </summary>
    public static IEnumerable<Template> Chicks(UnitDef unit) =>
    [
        UnitRoots.Make("Chick", body =>
        {
            var creature = Creature.Make(chick);
            // Keeps just the clips that are wanted. Flits plays "hop" and Peck plays "attack", so
            // a skill with another motion needs its clip let through here as well.
            var nodes = ToyParts.AddBody(body, creature.Skeleton, chick.Height,
                Array.FindAll(ClipMaker.ForCreature(chick.Manner), clip => clip.Name is "idle" or "attack" or "hop"));
            ToyParts.AddSkin(body, creature.M.Build(), nodes, ToyParts.Felt(), ToyParts.Face(ToyParts.Faces(chick.Face)[0]));
        }, o =>
        {
            o.Layer = (int)Layer.Player;
            // Kinematic and without gravity, so physics doesn't push the chick or let it drop, and
            // its controller can place it.
            o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
            o.With<QorSkillManager2>();
            o.With<QorPlayerBattleController2>(one =>
            {
                one.tapSkillNames = unit.SkillNames("Peck");
                // Copied into a new list, so that a change to one of the two doesn't reach the
                // other.
                one.normalSkillNames = [.. one.tapSkillNames];
                (one.sweetsShieldSkillName, one.sweetsShieldBreakSkillName, one.enemySeartchBoxs) = ("", "", new QorEnemySearchBox?[6]);
            });
        }),
        SkillKit.Skill("Flits", .3f, skill =>
        {
            skill.Motion(0, "hop");
            skill.Shows(0, "Puff", .3f, 0);
        }),
        .. Enumerable.Range(1, 5).Select(level => SkillKit.Skill("Peck" + level, .3f, skill =>
        {
            // No blending, because the strike comes after only .12 seconds and the movement has to
            // be seen by then.
            skill.Motion(0, "attack", blend: 0);
            skill.Sound(.08f, "P_SE_Hit_Light_1");
            // PeckOf gives .65 at level 1 and 1.05 at level 5, for one chick. All five together,
            // if each hits, deal five times that.
            skill.Strikes(.12f, 1.5f, PeckOf(level) * SkillWeights.Of(unit), CommonSkills.Struck).From(.4f, .6f);
        }, skill =>
        {
            skill.hitEnemy = true;
            skill.hitGimmick = true;
            skill.linkMode = LinkMode.RootTrace;
            skill.intervalTime = .25f;
        })),
        Wards.Shown(unit, "Rises", "P_SE_Bounce_Felt_3", 1, skill => skill.Face(0, QorAvatar.LooksType.Attack, 1)),
        Wards.Leaps(unit, "RisesShown", .5f, 2, 0),
    ];
}
