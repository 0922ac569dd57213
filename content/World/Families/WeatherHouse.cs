/*
 * Describes seven guest companions and prepares their controllers for battle. Each entry's Plays
 * goes through Lodges, which gives By a single callback: it sets the flags common to the house,
 * then the fields for an own weapon if there is one, and last calls the method for that one
 * companion. That order lets the last method replace what the common part has set. FarSight is
 * open to other families and builds the search boxes for a longer reach.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.WeatherHouse;
using static Vantoria.Content.Art.Clothing.Barometer;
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

/// <summary>The Weather House: people who live in a barometer, with one pointer each.</summary>
internal static class WeatherHouse
{
    /// <summary>
    /// OfGuests marks all seven as guests and gives them Blow.Door, whatever manner their entry
    /// names. Noon's TurnsInto holds Umber's number as a plain literal, so renumbering 292 means
    /// changing both entries.
    /// </summary>
    public static readonly Family Family = Family.OfGuests("WeatherHouse", Blow.Door,
    [
        new(291, ("Noon", "ヌーン"), ("Fair weather", "晴れ担当"), Flame, 3, Even, ("Rolled Umbrella", "たたんだ傘"), ("As Promised", "予報どおり"), Rain, Close)
        {
            // Umber's look repeats this build, the last three colours, the braids and the pointer.
            // Change those in both entries if the two shall go on matching.
            Look = As(Build.Common, Faces.Merry, new(0xFFD04A, 0x4EA0C0, 0xF08A3A, Dye.Tan, 0x8A4A2A), Manner.Common.In(Proud, FanSelf), Umbrella,
                Gown(.18f), Braids, Pointer, Sun),
            Plays = Lodges<QorNightRuzidozPlayerBattleController>(KeepsPromises), MoreSkills = Forecasts.Promises,
            Choice = QorBattleShotUIManager.ShotUIType.RouletteRuzidoz, TurnsInto = 292,
        },
        // Only one of these two is in the battle at a time.
        new(292, ("Umber", "アンバー"), ("Foul weather", "雨担当"), Water, 3, Tough, ("Open Umbrella", "ひらいた傘"), ("Told You So", "言ったとおり"), Rain, Close)
        {
            Look = As(Build.Common, Faces.Sly, new(0x3E7A8E, 0xE8B84A, 0xF08A3A, Dye.Tan, 0x8A4A2A), Manner.Common.In(AtEase, Drip), OpenUmbrella,
                Gown(.12f), Braids, Pointer, RainCape, RainHat),
            Plays = Lodges<QorDayRuzidozPlayerBattleController>(LetsItRunOff), MoreSkills = Forecasts.Showers, Body = Forecasts.HasCloud,
        },
        new(290, ("Mizzle", "ミズル"), ("Drizzle", "霧雨担当"), Water, 3, Swift, ("Rain Sieve", "雨のふるい"), ("Hardly There", "いるかいないか"), Ring)
        {
            Look = As(Build.Tall, Faces.Dreamy, new(0xB8C4D8, 0x6A7AA8, 0x7AC4F0, Dye.Fair, 0x8A8AA0), Manner.Tall.In(AtEase, Sway), Sieve,
                Gown(.10f), Bob, Pointer, VeiledFrame),
            Plays = Lodges<QorMerlinPlayerBattleController>(IsMist), MoreSkills = Forecasts.Mist,
        },
        new(248, ("Thaw", "ソー"), ("Change of weather", "雪どけ担当"), Water, 2, Tough, ("Spare Icicle", "予備のつらら"), ("Back by Morning", "朝には元どおり"), Line)
        {
            Look = As(Build.Small, Faces.Sleepy, new(0x7AC0E0, 0x5A6A9A, 0xE8704A, Dye.Rosy, 0xF0F0F8), Manner.Small.In(AtEase, Drip), Icicle, Suit,
                Whiskers, Pointer, IcicleHat, Puddles),
            Plays = Lodges<QorBanPlayerBattleController>(GetsUp), MoreSkills = Forecasts.Ice,
        },
        new(289, ("Rumble", "ランブル"), ("Thunder", "雷担当"), Flame, 3, Strong, ("Thunder Stick", "雷のばち"), ("The Next Clap", "次のひと鳴り"), Blast)
        {
            Look = As(Build.Broad, Faces.Bold, new(0xA8603E, 0x4A4A78, 0xF0C040, Dye.Olive, 0x2E2A3A), Manner.Broad.In(Ready, Hop), ThunderStick,
                Smock, Curls, Pointer, ThunderBarrels),
            Plays = Lodges<QorMajinMeliodasPlayerBattleController>(GetsUp), MoreSkills = Forecasts.Thunder,
        },
        new(247, ("Hail", "ヘイル"), ("Hail", "ひょう担当"), Wood, 2, Strong, ("Hail Ladle", "ひょうの杓子"), ("Mind the Windows", "窓に気をつけて"), Rain)
        {
            Look = As(Build.Common, Faces.Winking, new(0xA8B878, 0x7A5A8A, 0xE86A5A, Dye.Brown, 0x3A2A2A), Manner.Common.In(Shouldered, Shuffle),
                HailLadle, Smock, Bun, Pointer, HailSack),
            Plays = Lodges<QorDianePlayerBattleController>(SeesFar),
        },
        new(246, ("Gust", "ガスト"), ("Wind", "風担当"), Wood, 2, Swift, ("Bellows", "ふいご"), ("Return to Sender", "差出人へ返送"), Shove)
        {
            Look = As(Build.Tall, Faces.Amazed, new(0x5A9A7A, 0xD8B070, 0xE8704A, Dye.Fair, 0xA85A2E), Manner.Tall.In(Leaning, Flutter), Bellows,
                Suit, Crop, Pointer, CoatTails, TiedHat),
            Plays = Lodges<QorMeliodasPlayerBattleController>(SendsBack), MoreSkills = Forecasts.Returns,
        },
    ]);

    /// <summary>All of them stand on the ground, also when their attack comes from above.</summary>
    static Role Lodges<T>(Action<T, UnitDef> more) where T : Qor7SinPlayerBattleController => By<T>((unit, who) =>
    {
        // No wind blows them out while they strike, and changes of attribute by their skill end with the turn.
        (unit.useFlight, unit.noOutOnSkill, unit.initCostumeAfterRouletteWait) = (false, true, true);
        // Without an own weapon these three fields keep the values that the controller already
        // has; nothing here clears them.
        if (who.OwnWeapon != null)
        {
            unit.specialWeaponID = who.OwnWeaponId;
            unit.exNormalSkillNames = who.SkillNames(CompanionSkills.OwnTurn);
            unit.exTapSkillNames = who.SkillNames(CompanionSkills.OwnSkill);
        }
        // Has to stay last. LetsItRunOff replaces the exTapSkillNames set just above, and if it
        // ran earlier, Umber with her own weapon would get the OwnSkill list back.
        more(unit, who);
    });

    /// <summary>
    /// Fills the three tap lists, one for each grade of result, and leaves exTapSkillNames alone.
    /// With her own weapon Noon so keeps the OwnSkill list from Lodges, unlike Umber.
    /// </summary>
    static void KeepsPromises(QorNightRuzidozPlayerBattleController unit, UnitDef who)
    {
        unit.tapSkillNames = who.SkillNames("Fair");
        unit.goodTapSkillNames = who.SkillNames("Fine");
        unit.excellentTapSkillNames = who.SkillNames("Glorious");
        unit.rouletteLapTime = 2;
    }

    /// <summary>
    /// One call of SkillNames serves both tap lists, so they cannot differ. The fields for an own
    /// weapon are filled here even if she has none, as this runs outside the check in Lodges.
    /// </summary>
    static void LetsItRunOff(QorDayRuzidozPlayerBattleController unit, UnitDef who)
    {
        // Whatever umbrella she holds, it is Noon's turn after a throw.
        unit.tapSkillNames = unit.exTapSkillNames = who.SkillNames("Pours");
        unit.excellentNormalSkillNames = who.SkillNames("Floods");
        unit.excellentEffectName = Forecasts.Cloud;
        unit.excellentExNormalSkillNames = who.SkillNames("Deluge");
        (unit.Oilskin.shieldRates, unit.Oilskin.shieldSkillName) = (Forecasts.Oilskin, Wards.Own(who, "RunsOff"));
    }

    /// <summary>
    /// The start, wait and end times add up to .12 + .25 + .2 = .57, just under the
    /// TeleportMutekiTime of .6. Lengthening them by more than .03 in all takes the sum past it, so
    /// change these numbers together.
    /// </summary>
    static void IsMist(QorMerlinPlayerBattleController unit, UnitDef who)
    {
        unit.Mist.TeleportStartSkillName = Wards.Own(who, "Gone");
        unit.Mist.TeleportEndSkillName = Wards.Own(who, "There");
        unit.Mist.EnableEscapeCollider = true;
        (unit.Mist.TeleportStartIntervalTime, unit.Mist.TeleportWaitTime, unit.Mist.TeleportEndIntervalTime) = (.12f, .25f, .2f);
        (unit.Mist.TeleportIntervalTime, unit.Mist.TeleportMutekiTime) = (Parliament.BeforeNextFoe, .6f);
        // Replaces the whole EscapePlace: whatever is not named here falls back to the defaults of
        // its type. The search along Z runs evenly to both sides, from -5 to 5.
        unit.Mist.EscapePlace = new() { StartOffset = new(0, 4, -3), RandomZ = 2, Above = new(.2f, 1), FirstSearchZ = -5, SecondSearchZ = 5 };
    }

    /// <summary>
    /// Takes the base class, so that one method serves the controllers of both Thaw and Rumble.
    /// Each of them needs an own skill called “GetsUp”, since Wards.Own looks it up by the
    /// companion.
    /// </summary>
    static void GetsUp(ReturningPlayerBattleController unit, UnitDef who)
    {
        unit.Return.reviveSkillName = Wards.Own(who, "GetsUp");
        unit.Return.reviveIntervalTime = .2f;
    }

    /// <summary>No farther than her hail falls, or she would stop where she strikes nobody.</summary>
    static void SeesFar(QorDianePlayerBattleController unit, UnitDef who) => unit.exEnemySearchBox = FarSight(unit, 10);

    /// <summary>For companions that search farther with a weapon.</summary>
    public static QorEnemySearchBox[] FarSight(QorPlayerBattleController2 unit, float length) =>
        [.. Enumerable.Repeat(unit.Object.Child("FarSearch").At(0, .7f).With<QorEnemySearchBox>(box =>
        {
            // This runs once, not six times: Repeat gets one finished box and the array holds it
            // in all six places. A later change through one place shows in the others.
            box.enemySearchStartZ = 0;
            box.enemySearchStartY = 1;
            box.enemySsearchHeight = 14;
            box.minSearchLength = 0;
            // The only measure left to the caller. SeesFar passes 10, so Hail's box reaches from 0
            // to 10.
            box.maxSearchLength = length;
        }), 6)];

    static void SendsBack(QorMeliodasPlayerBattleController unit, UnitDef who)
    {
        Lives.Answers(unit.fullCounter, who.SkillNames("Returns"));
        // Sets the whole list anew, so a rare type that shall be excluded has to be named here.
        unit.fullCounter.m_CannotUseCounterByRareTypes = [QorBattleHpGUI.RareType.None, QorBattleHpGUI.RareType.TreasureBox];
    }
}
