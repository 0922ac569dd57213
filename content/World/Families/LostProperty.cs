using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The Lost Property Office, which brings back what nobody asked for.</summary>
internal static class LostProperty
{
    public static readonly Family Family = Family.OfGuests("LostProperty", Blow.Stamp,
    [
        new(77, ("Odd Glove", "片手袋"), ("Lost glove", "落とし物の手袋"), Flame, 2, Even, ("Pocket Watch", "懐中時計"), ("And the Other Hand", "もう片方の手"), Shove)
        { Look = Whole(Build.Common with { Chest = .50f }, Faces.Winking, new(0xC84A5E, 0x6A5A7A, 0xF6C85A), Manner.Common.In(AtEase, Count), PocketWatch, Feet, WholeShapes.Glove) },
    ]);
}
