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

/// <summary>The Nine Lighthouses, each of which flashes another word.</summary>
internal static class Lighthouses
{
    public static readonly Family Family = Family.OfGuests("Lighthouses", Blow.Toll,
    [
        new(206, ("Blink", "ブリンク"), ("Lighthouse keeper", "灯台守"), Flame, 3, Swift, ("Harbour Lamp", "港の灯"), ("Between Two Flashes", "二つの光の間"), Line)
        { Look = As(Build.Tall, Faces.Amazed, new(0xD8483F, 0xF0E8DC, 0x3E72A8, Dye.Fair, 0x3A3A5A), Manner.Tall.In(AtEase, Tick), NightLight, Gown(.10f, .06f), Bob, Beacon) },
    ]);
}
