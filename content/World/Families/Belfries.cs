using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using static Vantoria.Content.Art.Clothing.AroundTheBody;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.OnTheHead;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The Walking Belfries: towers that left to look for their bells.</summary>
internal static class Belfries
{
    public static readonly Family Family = Family.OfGuests("Belfries", Blow.Toll,
    [
        new(222, ("Steeple", "スティープル"), ("Walking tower", "歩く塔"), Water, 2, Strong, ("Clapper", "鐘の舌"), ("The Missing Bell", "なくした鐘"), Blast)
        { Look = As(Build.Common with { Chest = .38f }, Faces.Shy, new(0x4E7A9A, 0xF0DCC0, 0xD8705A, Dye.Rosy, 0x6A4A3A), Manner.Common.In(AtEase, Rock), Clapper, Tights, Crop, Tower, Spire(1.5f)) },
        new(223, ("Cupola", "クーポラ"), ("Walking roof", "歩く丸屋根"), Wood, 1, Tough, ("Weather Ball", "風見の玉"), ("The Roof Itself", "屋根ごと"), Leap)
        { Look = Whole(Build.Round with { Legs = .16f, Torso = .18f, Chest = .4f, Head = new(.84f, .62f, .80f) }, Faces.Merry, new(0x4EA898, 0xF4E4C8, 0xB86A4A), Manner.Round.In(AtEase, Rock), WeatherBall, Tights, WholeShapes.Cupola) },
    ]);
}
