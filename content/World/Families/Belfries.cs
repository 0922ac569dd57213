/*
 * Declares the walking towers and sets up the controller of each. All entries but Verger's give By
 * a method, and each of those methods begins with Bells.Wrap and then adds what is particular to
 * the tower; Buttress needs nothing more and passes Bells.Wrap itself. Gable and Steeple Ringing
 * also share Home, which fills in the jump that takes them back. Skills are tied to the
 * controllers by names made from the UnitDef and a key, so a key has to agree with the skill's
 * definition.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.Belfries;
using static Vantoria.Content.Art.Clothing.AroundTheBody;
using static Vantoria.Content.Art.Clothing.BellTowers;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.OnTheHead;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The Walking Belfries: towers that left to look for their bells.</summary>
internal static class Belfries
{
    /// <summary>
    /// Buttress, Weathercock, Alder and Red Gable share Bells.Rings as their additional skills, so
    /// a change there reaches four towers. Verger has neither additional skills nor a setup method.
    /// </summary>
    public static readonly Family Family = Family.OfGuests("Belfries", Blow.Toll,
    [
        new(222, ("Steeple", "スティープル"), ("Walking tower", "歩く塔"), Water, 2, Strong, ("Clapper", "鐘の舌"), ("The Missing Bell", "なくした鐘"), Blast)
        {
            // Steeple Ringing, id 226, repeats these five colours; recolour both or they no longer
            // match. Steeple and Cupola are the two whose looks have no Quilt.
            Look = As(Build.Common with { Chest = .38f }, Faces.Shy, new(0x4E7A9A, 0xF0DCC0, 0xD8705A, Dye.Rosy, 0x6A4A3A),
                Manner.Common.In(AtEase, Rock), Clapper, Tights, Crop, Tower, Spire(1.5f)),
            Plays = By<QorEva1stPlayerBattleController>(ThrowsClappers), MoreSkills = Bells.Clappers, Body = Bells.HasBell,
        },
        new(223, ("Cupola", "クーポラ"), ("Walking roof", "歩く丸屋根"), Wood, 1, Tough, ("Weather Ball", "風見の玉"), ("The Roof Itself", "屋根ごと"), Leap)
        {
            Look = Whole(Build.Round with { Legs = .16f, Torso = .18f, Chest = .4f, Head = new(.84f, .62f, .80f) }, Faces.Merry,
                new(0x4EA898, 0xF4E4C8, 0xB86A4A), Manner.Round.In(AtEase, Rock), WeatherBall, Tights, WholeShapes.Cupola),
            Plays = By<QorEva0thPlayerBattleController>(IsTheShot), MoreSkills = Bells.Bursts,
        },
        new(224, ("Gable", "ゲーブル"), ("Step gable", "階段破風"), Flame, 3, Strong, ("Coping Stone", "笠石"), ("The Whole House", "家まるごと"), Blast, Drop)
        {
            Look = As(Build.Broad, Faces.Bold, new(0xC86A4A, 0x5A7A9A, 0xF0C060, Dye.Tan, 0x4A3A3A), Manner.Broad.In(Proud, Stretch), CopingStone,
                Tights, Crop, Quilt, StepGable),
            Plays = By<QorEva2ndPlayerBattleController>(LandsOnThem), MoreSkills = Bells.Lands,
        },
        new(225, ("Buttress", "バットレス"), ("Flying buttress", "飛び梁"), Wood, 1, Tough, ("Oak Prop", "支え柱"), ("Lean on Me", "よりかかる"), Shove, Drop)
        {
            Look = As(Build.Tall, Faces.Sleepy, new(0x8A9AB0, 0x7A9A6A, 0xE0A04A, Dye.Olive, 0x6A5A4A), Manner.Tall.In(Leaning, Yawn), Prop, Tights,
                Whiskers, Quilt, LeaningArch),
            Plays = By<QorEva5thPlayerBattleController>(Bells.Wrap), MoreSkills = Bells.Rings,
        },
        new(226, ("Steeple Ringing", "鳴るスティープル"), ("Open belfry", "ひらいた鐘楼"), Water, 4, Slow, ("Bell Rope", "鐘の綱"),
            ("For Everybody to Hear", "みんなに聞こえるように"), Ring)
        {
            Look = As(Build.Common with { Chest = .34f }, Faces.Merry, new(0x4E7A9A, 0xF0DCC0, 0xD8705A, Dye.Rosy, 0x6A4A3A),
                Manner.Common.In(Spread, RingBell), BellRope, Tights, Crop, Quilt, OpenBelfry),
            Plays = By<QorEvaAwaked1stPlayerBattleController>(HangsOverThem), MoreSkills = Bells.Hangs, Body = Bells.HasPlace,
        },
        new(227, ("Weathercock", "風見鶏"), ("Weather vane", "風見役"), Flame, 2, Swift, ("Wind Arrow", "風の矢"), ("All Points", "東西南北"), Ring, Swing)
        {
            Look = As(Build.Small, Faces.Amazed, new(0xE0A83A, 0xC8604A, 0xE8483E, Dye.Fair, 0xA86A3A), Manner.Small.In(Ready, LookAbout), Arrow,
                Gown(.10f, 0), Bob, Quilt, GreatCock),
            Plays = By<QorEva8thPlayerBattleController>(TurnsAbout), MoreSkills = Bells.Rings,
        },
        new(228, ("Alder", "オルダ"), ("Wooden belfry", "木の鐘楼"), Wood, 3, Even, ("Small Hand Bell", "手鐘"), ("In Time", "拍子どおり"), Rain, Orbit)
        {
            Look = As(Build.Tall, Faces.Stern, new(0xB8845A, 0x5A8A7A, 0xD8A04A, Dye.Brown, 0x3A2E2A), Manner.Tall.In(AtEase, Tick), HandBell,
                Smock, Curls, Quilt, Scaffold),
            Plays = By<QorEva13thPlayerBattleController>(IsFollowed), MoreSkills = Bells.Rings,
        },
        new(332, ("Red Gable", "赤いゲーブル"), ("New roof", "ふきたての屋根"), Flame, 3, Swift, ("Roof Tile", "屋根瓦"), ("Mind Your Head", "頭上注意"), Rain, Close)
        {
            Look = As(Build.Common, Faces.Winking, new(0xE0503E, 0xF0DCC0, 0x4E8A9A, Dye.Tan, 0x4A2E2A), Manner.Common.In(Proud, Shuffle), RoofTile,
                Tights, Braids, Quilt, TiledRoof),
            Plays = By<QorEva2nd777PlayerBattleController>(RingsTwoWays), MoreSkills = Bells.Rings,
        },
        new(333, ("Verger", "バージャー"), ("Keeper of the keys", "鍵の番人"), Water, 2, Even, ("Great Key", "大きな鍵"),
            ("One of These", "このうちのどれか"), Shove, Guard)
        {
            Look = As(Build.Small, Faces.Sly, new(0x5A5A7A, 0x5A5A7A, 0xD8A83A, Dye.Rosy, 0xD8D0D8), Manner.Small.In(Shouldered, Count), Key, Suit,
                Whiskers, Quilt, KeyRing),
            Plays = By<QorEvaMisatoPlayerBattleController>(),
        },
    ]);

    static void ThrowsClappers(QorEva1stPlayerBattleController tower, UnitDef who)
    {
        // Wrapping comes first in each of these methods, so that whatever the tower sets
        // afterwards has the last word.
        Bells.Wrap(tower, who);
        tower.extraStepLength = 3.5f;
        // Back and front have skills of their own here, unlike the steps of the rampage at the end
        // of this method.
        tower.extraBackStepSkillName = Wards.Own(who, "StepsBack");
        tower.extraFrontStepSkillName = Wards.Own(who, "StepsUp");
        (tower.gatlingSkillName, tower.itemCheckData.m_Mode) = (who.SkillNames("Throws"), QorPlayerBattleController2.ItemCheckMode.Line);
        // The exit has two halves, GoesUp and ComesDown. The offset set below lifts him by 12
        // along y, with an exit time of .4.
        tower.exitSkillName = Wards.Own(who, "GoesUp");
        tower.exitEndSkillName = Wards.Own(who, "ComesDown");
        // The field's name is singular, yet it takes a set of names from who.SkillNames, as do the
        // gatling and the rampage attack. The fields filled by Wards.Own take one name.
        tower.rifleAttackSkillName = who.SkillNames("Great");
        (tower.rifleExitOffset, tower.rifleExitTime) = (new(0, 12, 0), .4f);
        (tower.rampageAttackSkillName, tower.rampageTapSkillName) = (who.SkillNames("Rages"), who.SkillNames("Rages"));
        // From here on come the names for the rampage: the change into it, damage, death and
        // victory each get one.
        tower.rampageChangeSKillName = Wards.Own(who, "GetsUp");
        tower.rampageDamageSkillName = Wards.Own(who, "Clangs");
        tower.rampageDeadSkillName = Wards.Own(who, "LastToll");
        tower.rampageWinSkillName = Wards.Own(who, "Peals");
        // Both directions use StepsUp, so a step back in the rampage doesn't run StepsBack.
        tower.rampageFrontStepSkill = tower.rampageBackStepSkill = Wards.Own(who, "StepsUp");
    }

    static void IsTheShot(QorEva0thPlayerBattleController tower, UnitDef who)
    {
        // Cupola's shot is split below into a single name, Rolls, and a set of names, Once.
        Bells.Wrap(tower, who);
        (tower.N2ShotSkillName, tower.N2AttackSkillName) = (Wards.Own(who, "Rolls"), who.SkillNames("Once"));
    }

    static void LandsOnThem(QorEva2ndPlayerBattleController tower, UnitDef who)
    {
        Bells.Wrap(tower, who);
        // His skills run where he lands.
        (tower.tapSkillNames, tower.normalSkillNames) = (who.SkillNames("Crouches"), [.. who.SkillNames("Crouches")]);
        // The blow hangs on the kick and not on the tap: tap and turn both run only Crouches,
        // which comes before the leap. Putting Tap among the tap names would strike from where he
        // stands.
        tower.kickSkillNames = who.SkillNames("Tap");
        // Written with Skills. in front because the using list leaves out Vantoria.Content.Skills;
        // the name is found through the enclosing namespace Vantoria.Content.
        tower.thunderSpearSkillNames = who.SkillNames(Skills.CompanionSkills.OwnSkill);
        tower.endKickSkillName = Wards.Own(who, "GetsOff");
        // Up by 1.6 and back by .8 along z, in the .2 set on the next line.
        tower.backJumpOffset = new(0, 1.6f, -.8f);
        tower.backJumpTime = .2f;
        tower.readyWaitTime = .05f;
        // Five ranges in rising order, from 7 to 15. Position decides which level gets which, so a
        // value put in the middle moves all later ones.
        tower.kickRangeByLevel = [7, 8, 10, 12, 15];
        tower.jumpHeight = 3;
        tower.jumpTime = .5f;
        tower.jumpWaitTime = .42f;
        tower.adjustPosition = new(0, .6f, -.6f);
        tower.itemCheckData.m_Mode = QorPlayerBattleController2.ItemCheckMode.Line;
        // Sets only the jump home; the leap towards the foes keeps the height of 3 and the time of
        // .5 given above.
        Home(tower.Home, who);
    }

    static void HangsOverThem(QorEvaAwaked1stPlayerBattleController tower, UnitDef who)
    {
        Bells.Wrap(tower, who);
        Home(tower.Home, who);
        // Home doesn't touch this flag, so it is set here for Steeple Ringing alone and Gable's
        // jump keeps its default.
        tower.Home.leavesHeads = true;
    }

    static void TurnsAbout(QorEva8thPlayerBattleController tower, UnitDef who)
    {
        Bells.Wrap(tower, who);
        (tower.offsetX, tower.tapEndTime) = (4, 2);
    }

    static void IsFollowed(QorEva13thPlayerBattleController tower, UnitDef who)
    {
        Bells.Wrap(tower, who);
        // This is what Alder has beyond the wrapping, together with the two flags below, which are
        // switched on as a pair.
        Bells.FollowHim(tower);
        // His blows don't go through quilts: they take them off.
        tower.disabledATFieldNeutralize = tower.enabledSuicideAttackToEvaAngel = true;
    }

    static void RingsTwoWays(QorEva2nd777PlayerBattleController tower, UnitDef who)
    {
        Bells.Wrap(tower, who);
        // In spite of its plural name the field takes one name, hence Wards.Own and not
        // who.SkillNames.
        tower.cutInAtNormalSkillNames = Wards.Own(who, "Quilted");
    }

    /// <summary>
    /// Writes straight into the jump object it is given and returns nothing. Both callers pass
    /// their tower's Home, so a change to these values alters the way back of both towers.
    /// </summary>
    static void Home(Game.Battle.Units.Traits.Attacks.SafeJump jump, UnitDef who)
    {
        jump.safeJumpSkillName = Wards.Own(who, "JumpsHome");
        jump.safeJumpEndSkillName = Wards.Own(who, "IsHome");
        jump.safeJumpWait = .05f;
        jump.safeJumpTime = .4f;
        // Lower than Gable's leap, 2 against 3, and with a time of .4 against .5.
        jump.safeJumpHeight = 2;
        // Not onto a board above the foes.
        jump.landingSearchPos = new(0, 1, 5);
    }
}
