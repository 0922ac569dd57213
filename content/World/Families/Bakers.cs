/*
 * Declares the three bakers and sets up the controller of each. Every entry gives By its own
 * method, and each of these calls Crusted first, which turns flight and the soul gem off and gives
 * the unit a shield with three layers. The method then puts its own layer count in place of that
 * three and adds its skills, so a call to Crusted further down would undo that count.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.Bakers;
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

/// <summary>Bakers from the Honeycomb Moon.</summary>
internal static class Bakers
{
    /// <summary>
    /// Knowing is applied to the finished family, so Craft.Stoking is given once for all three and
    /// not entry by entry.
    /// </summary>
    public static readonly Family Family = Family.OfGuests("Bakers", Blow.Pour,
    [
        new(901, ("Honeydew", "ハニデュ"), ("Honey pourer", "蜜注ぎ"), Flame, 4, Slow, ("Honey Dipper", "蜜のさじ"), ("All at Once", "いちどに流れて"), Blast, Drop)
        {
            // The build and the manner are both Tall; change them together, as in the other two
            // entries, where they are Round and Common.
            Look = As(Build.Tall, Faces.Dreamy, new(0xC8703A, 0xF0C85A, 0x7A4A34, Dye.Fair, 0xC8842E), Manner.Tall.In(AtEase, Sway),
                Dipper, Gown(.16f), HoneyPot),
            Plays = By<QorMacaroonHeroPlayerBattleController>(Flows),
            MoreSkills = Honey.Flows, Treat = 1,
        },
        new(902, ("Crumb", "クラム"), ("Biscuit guard", "ビスケットの番人"), Wood, 4, Tough, ("Round Biscuit", "丸いビスケット"),
            ("A Crumb for Each", "ひとかけずつ"), Shove, Guard)
        {
            Look = As(Build.Round, Faces.Stern, new(0xE0A45C, 0x6A8AB0, 0xC8503A, Dye.Rosy, 0x7A4A2E),
                Manner.Round.In(Ready, Count), Biscuit, Smock, Curls),
            Plays = By<QorCookieHeroPlayerBattleController>(StrikesBack),
            MoreSkills = Honey.Crumbles, Treat = 3,
        },
        new(903, ("Nougat", "ヌガー"), ("Tray hopper", "天板の住人"), Water, 4, Swift, ("Baking Tray", "天板"),
            ("Other End of the Tray", "天板の向こう端"), Ring, Swing)
        {
            Look = Whole(Build.Common with { Legs = .34f }, Faces.Sly, new(0xF8E6C8, 0xD89A5C, 0x8A4E3A), Manner.Common.In(Ready, Peek),
                BakingTray, WholeShapes.NougatBar),
            Plays = By<QorDonutHeroPlayerBattleController>(Hops),
            MoreSkills = Honey.Hops, Treat = 2,
        },
    ]).Knowing(Craft.Stoking);

    /// <summary>Light blows do not even chip the crust; each hard one takes a layer. What is light grows with them.</summary>
    static void Crusted(QorHeroPlayerBattleController unit)
    {
        (unit.useFlight, unit.enableSoulGem, unit.Landing.fieldOutRecovery) = (false, false, true);
        (unit.useShield, unit.startShieldCount, unit.shieldPower) = (true, 3, .06f);
    }

    static void Flows(QorMacaroonHeroPlayerBattleController unit, UnitDef who)
    {
        // Has to come before the tuple below, which lowers the three layers to one.
        Crusted(unit);
        // She can get out of the way, and keeps one layer for when she can't.
        (unit.startShieldCount, unit.escapeRandomOffsetZ) = (1, 4);
        // The same skill runs at both ends of the teleport, so a change to Slips shows twice.
        unit.beforeTeleportSkillName = unit.afterTeleportSkillName = Wards.Own(who, "Slips");
        (unit.macaroonFirstAttack, unit.skillWaitTime) = (Wards.Own(who, "Tips"), .05f);
        // Three stages, from Empty through Risen to Full. The first sets neither a count nor a
        // rate; the others name Honey.Risen with 1.2 and Honey.Full with 1.5. The blow changes
        // with them, from Turn to Tap to Flood. Keep the stages in rising order.
        unit.macaroonSystems =
        [
            new() { secondSkillNames = who.SkillNames("Turn"), auraSkillName = Wards.Own(who, "Empty") },
            new() { triggerCount = Honey.Risen, atkBuffRate = 1.2f, secondSkillNames = who.SkillNames("Tap"), auraSkillName = Wards.Own(who, "Risen") },
            new() { triggerCount = Honey.Full, atkBuffRate = 1.5f, secondSkillNames = who.SkillNames("Flood"), auraSkillName = Wards.Own(who, "Full") },
        ];
    }

    static void StrikesBack(QorCookieHeroPlayerBattleController unit, UnitDef who)
    {
        // From here useShield stays on and shieldPower stays at .06; only the starting count goes
        // from three to none.
        Crusted(unit);
        // Nothing fells a biscuit at once: it crumbles.
        (unit.startShieldCount, unit.myBuff, unit.otherSkillNames) = (0, BuffType.InvalidInstantDeath, who.SkillNames("Back"));
    }

    static void Hops(QorDonutHeroPlayerBattleController unit, UnitDef who)
    {
        // Its count gives way to Walls.Crust on the next line, where the reset type becomes Wave.
        Crusted(unit);
        (unit.startShieldCount, unit.shieldResetType) = (Walls.Crust, QorHeroPlayerBattleController.ShieldResetType.Wave);
        // Both kinds of start use Gone, and only the arrival has a skill of its own. The offsets
        // below both lie at negative z, and the weak attack's is .4 nearer and .1 lower than the
        // other.
        unit.TeleportStartSkillName = unit.TeleportStartNomalSkillName = Wards.Own(who, "Gone");
        unit.TeleportEndSkillName = Wards.Own(who, "There");
        (unit.TeleportStartIntervalTime, unit.TeleportWaitTime, unit.TeleportEndIntervalTime) = (.2f, .05f, .1f);
        (unit.attackTeleportOffset, unit.weakAttackTeleportOffset) = (new(0, .4f, -1.6f), new(0, .3f, -1.2f));
    }
}
