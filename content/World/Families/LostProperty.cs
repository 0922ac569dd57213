/*
 * Builds the guests of one family as a single static Family value, from entries that pair names
 * and a look with a battle controller type. Plays may carry a setup member of Office, which is
 * meant for the controller once there is a unit, and MoreSkills supplies the skills that go with
 * it. Both are optional, so an entry can also rest on its controller type alone. The list is data
 * only; the rules behind it are in Office and in the controllers.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.LostProperty;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.LostThings;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The Lost Property Office, which brings back what nobody asked for.</summary>
internal static class LostProperty
{
    /// <summary>
    /// Glove, Ledger and Rook pass a setup to By and also name MoreSkills, so take care to change
    /// the two together. Label passes no setup but hooks into Body with Office.KnowsShells, and
    /// Purse has neither hook. The list is not in the order of its numbers: 78 comes last, after 77
    /// down to 74.
    /// </summary>
    public static readonly Family Family = Family.OfGuests("LostProperty", Blow.Stamp,
    [
        new(77, ("Odd Glove", "片手袋"), ("Lost glove", "落とし物の手袋"), Flame, 2, Even, ("Pocket Watch", "懐中時計"), ("And the Other Hand", "もう片方の手"), Shove)
        {
            // The with expression makes a changed copy, so Build.Common itself stays as it is for
            // everyone else who uses it. The three figures made with Whole each set their own
            // Chest (.50, .50 and .58), while the two made with As take their Build unchanged.
            Look = Whole(Build.Common with { Chest = .50f }, Faces.Winking, new(0xC84A5E, 0x6A5A7A, 0xF6C85A), Manner.Common.In(AtEase, Count),
                PocketWatch, Feet, WholeShapes.Glove),
            Plays = By<QorFujikoBattleController>(Office.HasAnotherHand),
            MoreSkills = Office.OtherHand,
        },
        new(76, ("Ledger", "レジャー"), ("Keeper of the book", "台帳係"), Water, 3, Slow, ("Red Pencil", "赤鉛筆"), ("Crossed Out", "線を引いて消す"), Line)
        {
            Look = As(Build.Small, Faces.Stern, new(0x4A7A9A, 0x7A6A5A, 0xE8483E, Dye.Rosy, 0xD8D0D8), Manner.Small.In(AtEase, Count), RedPencil,
                Suit, Whiskers, GreatLedger),
            Plays = By<QorGoemonBattleController>(Office.GoesOn),
            MoreSkills = Office.NextOne,
        },
        new(75, ("Label", "レーベル"), ("Labeller", "札つけ係"), Wood, 2, Swift, ("Luggage Tag", "荷札"), ("Where It Hurts", "痛いところへ"), Homing)
        {
            Look = Whole(Build.Tall with { Chest = .50f }, Faces.Sly, new(0xC8D0DC, 0xF0C890, 0x3E7A6A),
                Manner.Tall.In(AtEase, Tick), LuggageTag, Tongs),
            Plays = By<QorJigenBattleController>(),
            Body = Office.KnowsShells,
        },
        new(74, ("Purse", "パース"), ("Lost purse", "落とし物の財布"), Flame, 1, Even, ("Odd Coin", "半端な小銭"), ("Finders Keepers", "拾った者のもの"), Ring)
        {
            Look = Whole(Build.Small with { Chest = .58f }, Faces.Merry, new(0xC8583E, 0xE8B070, 0x7A3A4A),
                Manner.Small.In(Proud, Count), Coin, Purse),
            Plays = By<QorLupinBattleController>(),
        },
        new(78, ("Rook", "ルーク"), ("Inspector of strings", "ひもの検査官"), Wood, 3, Tough, ("Office Stamp", "役所の判子"), ("Five at Once", "いちどに五つ"), Pull)
        {
            Look = As(Build.Tall, Faces.Stern, new(0x3A3A4E, 0x5A5A6E, 0xD8483F, Dye.Olive, 0x2A2430), Manner.Tall.In(Proud, LookAbout), OfficeStamp,
                Suit, Crop, TagCoat, OfficeHat),
            Plays = By<QorZenigataBattleController>(Office.Ties),
            MoreSkills = Office.Stamps,
        },
    ]);
}
