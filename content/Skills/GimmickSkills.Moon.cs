/*
 * Lists the skills of levers, doors, lifts, the money box and the cells in Moon, and those of
 * crates, walls, the crab and the washing sun in Shore. Gimmicks that affect units do so in two
 * steps: their own skill plays the motion and reaches out, and a second skill, named through Of,
 * acts on whoever is reached. Treat, WholeField and the lift's measures are shared by these lists,
 * and Treat also serves the burrow.
 */
namespace Vantoria.Content.Skills;

// Levers, honey and the things on the quay.
internal static partial class GimmickSkills
{
    /// <summary>
    /// The last entries come from World.Planets.All: place 1 gives Honeyed and place 2 gives
    /// Treated2. Places must differ from planet to planet, or two skills would get one name.
    /// </summary>
    static IEnumerable<Template> Moon =>
    [
        Moment("LeverOn", "Comb Lever on", "P_SE_Bounce_Wood_1"), Moment("LeverOff", "Comb Lever off", "P_SE_Bounce_Wood_2"),
        SkillKit.Skill("DoorFolds", .8f, skill =>
        {
            skill.Sound(0, "P_SE_Window_Open");
            skill.Quake(0, .08f, .5f);
        }),
        Lift("LiftRises", 1), Lift("LiftSinks", -1),
        // Coins from all over the field roll to the nearest unit, and all units are sticky.
        SkillKit.Skill("BoxOpens", 1.6f, skill =>
        {
            skill.Motion(0, "Money Box open", WrapMode.ClampForever, .25f);
            skill.Sound(0, "P_SE_Chest");
            skill.Shows(.1f, "Shower", 1.5f);
            // The radius takes in the whole field, and Paid is named for both kinds of hit. Paid
            // then lays the treat of place 1 and collects items.
            skill.Strikes(.4f, WholeField, 0, Of("Paid"), Of("Paid")).From(1);
            skill.At<QorSkillItemSpawnElement>(.3f, heart =>
            {
                heart.putItemType = StageItem.HeartItem;
                heart.spawnAnimation = QorSkillItemSpawnElement.SpawnAnimation.ScaleIn;
            })
                .From(2.6f);
        }, skill => skill.hitFriend = true),
        Moment("BoxIsOpen", "Money Box open", "P_SE_Page"),
        SkillKit.Skill("Paid", 1, skill =>
        {
            Treat(skill, 1);
            // Starts from the unit that was paid, yet with the field's full radius, so coins need
            // not lie near it.
            skill.At<QorSkillItemHitElement2>(.1f, purse => purse.hitRadius = WholeField);
        }),
        SkillKit.Skill("CellSwallows", .6f, skill =>
        {
            skill.Motion(0, "Cell swallows", WrapMode.ClampForever, .3f);
            skill.Motion(.35f, "Cell turns", WrapMode.ClampForever, .2f);
            skill.Sound(0, "P_SE_Whoosh_2");
        }),
        SkillKit.Skill("CellLetsOut", 1.2f, skill =>
        {
            skill.Motion(0, "Far Cell swallows", WrapMode.ClampForever, .3f);
            skill.Motion(.35f, "Far Cell turns", WrapMode.ClampForever, .2f);
            skill.Sound(.1f, "P_SE_Whoosh_3");
            skill.Shows(.2f, "Blob");
            // Set when a unit comes out; CellSwallows leaves the flag alone.
            skill.At<QorFrontierAchieveSetSkillElement>(0, feat => feat.achiveFlagIndex = World.Planets.ThroughCell);
        }),
        // One for each planet with humbugs.
        .. World.Planets.All.Select(planet => World.Planets.PlaceOf(planet)).Select(place =>
            SkillKit.Skill(place == 1 ? "Honeyed" : "Treated" + place, 1, skill => Treat(skill, place))),
    ];

    static IEnumerable<Template> Shore =>
    [
        SkillKit.Skill("CrateBreaks", 1, skill =>
        {
            skill.Motion(0, "Crate broken", WrapMode.ClampForever, .15f);
            skill.Sound(0, "P_SE_Bounce_Wood_1");
            skill.Shows(0, "Puff", .6f);
            skill.At<QorSkillItemSpawnElement>(.2f, heart =>
            {
                heart.putItemType = StageItem.HeartItem;
                heart.spawnAnimation = QorSkillItemSpawnElement.SpawnAnimation.ScaleIn;
            })
                .From(.9f);
        }),
        SkillKit.Skill("WallTears", 1, skill =>
        {
            skill.Sound(0, "P_SE_Page");
            skill.Sound(.15f, "P_SE_Bounce_Wood_2");
            skill.Shows(0, "Puff", 1.6f);
            skill.At<QorSkillItemSpawnElement>(.5f, heart =>
            {
                heart.putItemType = StageItem.HeartItem;
                heart.spawnAnimation = QorSkillItemSpawnElement.SpawnAnimation.ScaleIn;
            })
                .From(1.2f);
        }),
        SkillKit.Skill("WallIsGone", .2f, skill => skill.Sound(0, "P_SE_Page")),
        Moment("CrateIsBroken", "Crate broken", "P_SE_Page"),
        Moment("CrabWakes", "Sleeping Crab wakes", "P_SE_Threat"), Moment("CrabSleeps", "Sleeping Crab asleep", "P_SE_Debuff"),
        // Units beside it, friends and foes.
        SkillKit.Skill("CrabPinches", 1.2f, skill =>
        {
            skill.Motion(0, "Sleeping Crab pinches", WrapMode.ClampForever, .3f);
            skill.Sound(.3f, "P_SE_Whoosh_3");
            // Hits at .45, after the pinch has begun and before the waking pose returns at .8. The
            // radius of 2.3 keeps it to units close by, and both sides are set to be hit below.
            skill.Strikes(.45f, 2.3f, 1, CommonSkills.Struck).From(.8f);
            skill.Motion(.8f, "Sleeping Crab wakes", WrapMode.ClampForever, .3f);
        }, skill => (skill.hitEnemy, skill.hitFriend, skill.intervalTime) = (true, true, 1)),
        SkillKit.Skill("SunWashes", 1.2f, skill =>
        {
            skill.Shows(0, "Rise");
            skill.Sound(0, "P_SE_Heal");
            ReachesParty(skill, .1f, Of("Washed"));
        }, skill => skill.hitFriend = true),
        SkillKit.Skill("Washed", 1, skill =>
        {
            // Bad states go first, at 0, and the healing follows at .1. The .12 is a share on the
            // same scale as the teas, where 50 percent is .5.
            skill.At<QorSkillBuffRemoveElement>(0, off =>
                (off.removeType, off.buffRemoveSKillName) = (QorSkillBuffRemoveElement.RemoveType.AllBadStatus, Knacks.Lasting.Cured));
            skill.At<QorSkillRecoveryElement2>(.1f, heal => heal.recoveryRitu = .12f);
            skill.Shows(0, "Heal", .6f);
        }),
    ];

    /// <summary>Covers the whole field.</summary>
    const float WholeField = 26;

    /// <summary>Covers whom it reaches with the treat of that planet.</summary>
    static void Treat(SceneObject skill, int planet)
    {
        // Callers pass a place on the ring, such as 1 for honey or 5 for sugar, and the buff type
        // is looked up from it.
        skill.At<QorSkillBuffElement2>(0, sweet => sweet.buffType = World.Treats.On(planet));
        skill.Shows(0, "Rise", .7f);
        skill.Sound(0, "P_SE_Buff");
    }

    /// <param name="way">Up or down.</param>
    static Template Lift(string name, int way) => SkillKit.Skill(name, LiftTime + .1f, skill =>
    {
        skill.Sound(0, way > 0 ? "P_SE_Whoosh_1" : "P_SE_Whoosh_2");
        skill.At<QorSkillMovingElement2>(0, move =>
        {
            // The sign of way sets the direction: 1 moves by +2.6 and -1 by -2.6, so a rise and a
            // sink cancel out. Other values would scale the distance.
            move.movingPosition = new(0, way * LiftHeight, 0);
            move.isWorld = true;
            move.hokanTime = LiftTime;
        });
    });

    /// <summary>
    /// Rising and sinking both use this, so they stay equal; it is public, so other code may rely
    /// on it too.
    /// </summary>
    public const float LiftHeight = 2.6f;

    /// <summary>
    /// The skill lasts .1 longer than this, 1.3 in all, so that the move can end before the skill
    /// does.
    /// </summary>
    const float LiftTime = 1.2f;
}
