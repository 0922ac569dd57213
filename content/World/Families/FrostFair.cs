using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using static Vantoria.Content.Art.Clothing.AroundTheBody;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The Frost Fair on the frozen river, where everything stands on runners.</summary>
internal static class FrostFair
{
    static readonly Build tub = Build.Round with { Chest = .56f };

    public static readonly Family Family = Family.OfGuests("FrostFair", Blow.Glide,
    [
        new(218, ("Flurry", "フラリー"), ("Snow shaker", "雪ふらし"), Water, 2, Swift, ("Ice Mallet", "氷の木槌"), ("Here, There and There", "ここ、そこ、あそこ"), Rain)
        { Look = As(tub with { Legs = .46f }, Faces.Merry, new(0xA8D8F0, 0x5A7AB8, 0x9A5A44, Dye.Fair, 0xE8D8B0), Manner.Round.In(AtEase, Twirl), Mallet, Tights, Bob, SnowGlobe) },
    ]);
}
