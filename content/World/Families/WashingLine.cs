/*
 * Builds one family of five guest companions, all from data, when the type is first used. Each
 * entry names its look and its battle controller, and some add further skills or a body component
 * taken from the crafts Lines and Laundry. The finished entries go through Family.OfGuests, which
 * returns changed copies, so what other code reads from here is not quite what each entry spells
 * out.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.WashingLine;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.OnTheBack;
using static Vantoria.Content.Art.Clothing.WashingDay;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The Washing-Line Company: acrobats with pegs.</summary>
internal static class WashingLine
{
    /// <summary>
    /// OfGuests sets IsGuest on each member and replaces the Blow inside its Look.Manner with
    /// Blow.Swing. A blow written into a single entry's manner would therefore be lost. It reads
    /// unit.Look without a null check, so an entry without a Look fails while this type is being
    /// initialised.
    /// </summary>
    public static readonly Family Family = Family.OfGuests("WashingLine", Blow.Swing,
    [
        new(252, ("Peg", "ペグ"), ("Line acrobat", "物干しの軽業師"), Wood, 2, Swift, ("Line Spool", "綱の糸巻き"), ("Swing and Pinch", "ゆれてつまむ"), Pull)
        {
            // The with expression changes the chest only in a copy, so other users of Build.Tall
            // keep their own measure. Peg and Starch are made by Whole with three colours, the
            // other three by As with five; keep the palette in step with the method when copying
            // an entry.
            Look = Whole(Build.Tall with { Chest = .34f }, Faces.Bold, new(0xE8B878, 0xE8B878, 0xD8483F),
                Manner.Tall.In(Proud, Tick), Spool, WholeShapes.Peg),
            Plays = By<QorArminHarlertPlayerBattleController>(Lines.Hooks),
            MoreSkills = Lines.Swings,
        },
        new(336, ("Suds", "サッズ"), ("Washer", "洗い手"), Water, 1, Even, ("Wash Paddle", "洗い板"), ("Foam First", "まず泡から"), Ring, Roll)
        {
            Look = As(Build.Common, Faces.Winking, new(0x5A9AD0, 0xE87A6A, 0xF6D06A, Dye.Brown, 0x4A2E2A), Manner.Common.In(Spread, Drip),
                Spatula, Smock, Foam, Tub),
            Plays = By<QorKristaPlayerBattleController>(Laundry.Foams),
            MoreSkills = Laundry.Foam,
        },
        new(334, ("Starch", "スターチ"), ("Pressed shirt", "のりのきいたシャツ"), Flame, 3, Strong, ("Collar Iron", "襟ごて"), ("Sharp Crease", "折り目正しく"), Pull)
        {
            Look = Whole(Build.Common with { Chest = .46f }, Faces.Stern, new(0xF6F0FF, 0xF8E8D0, 0xD8483F), Manner.Common.In(Proud, Stretch),
                CollarIron, Feet, Shirt),
            Plays = By<QorErwinSmithPlayerBattleController>(Laundry.Irons),
            MoreSkills = Laundry.Pressed,
        },
        new(335, ("Mangle", "マングル"), ("Wringer", "しぼり係"), Water, 2, Tough, ("Crank Handle", "手回しの柄"), ("Thin as a Towel", "手ぬぐいのように"), Line, Roll)
        {
            Look = As(Build.Broad with { Chest = .30f }, Faces.Bold, new(0xF0C890, 0x4E8AA8, 0xE85A4A, Dye.Tan, 0x4A2E2A),
                Manner.Broad.In(Ready, WindUp), CrankHandle, Smock, Crop, Rollers),
            Plays = By<QorCleanerLeviAckermanPlayerBattleController>(),
            Body = Laundry.HasRollers,
        },
        new(337, ("Prop", "プロップ"), ("Line pole", "物干しの支え"), Wood, 1, Even, ("Forked Stick", "叉木の杖"), ("Until It Is Tight", "綱が張るまで"), Shove)
        {
            Look = As(Build.Tall, Faces.Shy, new(0xB88A5A, 0x6A9A8A, 0xE8705A, Dye.Fair, 0xC8843E), Manner.Tall.In(Leaning, Sway),
                ForkedStick, Suit, Curls, LinePole),
            Plays = By<QorRizirerHooverPlayerBattleController>(Laundry.Props),
            MoreSkills = Lines.Swings,
        },
    ]);
}
