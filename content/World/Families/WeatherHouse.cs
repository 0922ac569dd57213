using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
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

/// <summary>The Weather House: people who live in a barometer, with one pointer each.</summary>
internal static class WeatherHouse
{
    public static readonly Family Family = Family.OfGuests("WeatherHouse", Blow.Door,
    [
        new(291, ("Noon", "ヌーン"), ("Fair weather", "晴れ担当"), Flame, 3, Even, ("Rolled Umbrella", "たたんだ傘"), ("As Promised", "予報どおり"), Rain, Orbit)
        { Look = As(Build.Common, Faces.Merry, new(0xFFD04A, 0x4EA0C0, 0xF08A3A, Dye.Tan, 0x8A4A2A), Manner.Common.In(Proud, FanSelf), Umbrella, Gown(.18f), Braids, Sun) },
    ]);
}
