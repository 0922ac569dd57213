using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.OnTheBack;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The Washing-Line Company: acrobats with pegs.</summary>
internal static class WashingLine
{
    public static readonly Family Family = Family.OfGuests("WashingLine", Blow.Swing,
    [
        new(252, ("Peg", "ペグ"), ("Line acrobat", "物干しの軽業師"), Wood, 2, Swift, ("Line Spool", "綱の糸巻き"), ("Swing and Pinch", "ゆれてつまむ"), Pull)
        { Look = Whole(Build.Tall with { Chest = .34f }, Faces.Bold, new(0xE8B878, 0xE8B878, 0xD8483F), Manner.Tall.In(Proud, Tick), Spool, WholeShapes.Peg) },
        new(336, ("Suds", "サッズ"), ("Washer", "洗い手"), Water, 1, Even, ("Wash Paddle", "洗い板"), ("Foam First", "まず泡から"), Ring, Roll)
        { Look = As(Build.Common, Faces.Winking, new(0x5A9AD0, 0xE87A6A, 0xF6D06A, Dye.Brown, 0x4A2E2A), Manner.Common.In(Spread, Drip), Spatula, Smock, Foam, Tub) },
    ]);
}
