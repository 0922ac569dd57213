using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using static Vantoria.Content.Art.Clothing.AroundTheBody;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.FamilyMarks;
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

/// <summary>A school play with a cast of cardboard. The costumes are not quite finished.</summary>
internal static class Matinee
{
    static readonly Build tub = Build.Round with { Chest = .56f };

    public static readonly Family Family = Family.OfGuests("Matinee", Blow.Stumble,
    [
        new(307, ("The Moon", "お月さま"), ("Paper moon", "紙の月"), Water, 2, Slow, ("Moon Lamp", "月の灯"), ("Shine on Me", "照らして"), Rain, Orbit)
        { Look = As(Build.Small, Faces.Sleepy, new(0xFFE48A, 0x5A5EA8, 0xFFF6D8, Dye.Olive, 0x3A2E4A), Manner.Small.In(AtEase, Yawn), NightLight, Suit, Crop, Moon, Label) },
        new(319, ("The Clock", "とけい"), ("Cardboard clock", "紙の時計"), Flame, 2, Even, ("Clock Key", "時計の鍵"), ("Strikes Twelve", "十二時"), TimeStop, Still)
        { Look = As(Build.Small with { Chest = .60f, Torso = .80f }, Faces.Amazed, new(0x3E8AA0, 0xE8A84A, 0xE8503F, Dye.Fair, 0xB8642E), Manner.Small.In(Spread, Tick), Key, Tights, Curls, WholeShapes.Clock, Label) },
        new(320, ("The Star", "ほし"), ("Cardboard star", "紙の星"), Flame, 2, Swift, ("Star Wand", "星の杖"), ("Once More From the Top", "もう一度はじめから"), Rain, Orbit)
        { Look = As(Build.Small, Faces.Merry, new(0xFFC83A, 0x4E7EC0, 0xE8603A, Dye.Brown, 0x2E2230), Manner.Small.In(Spread, Twirl), Wand, Suit, Curls, WholeShapes.Star, Label) },
        new(321, ("The Sheep", "ひつじ"), ("Real costume", "本物の衣装"), Water, 1, Tough, ("Crook", "羊飼いの杖"), ("Found in the Wool", "毛の中から"), Pull, Swing)
        { Look = As(tub, Faces.Shy, new(0xFFF6E4, 0x6A6A86, 0x4A3A4A, Dye.Rosy, 0x5A3A2A), Manner.Round.In(AtEase, Shuffle), Cane, Tights, Fleece, Label) },
        new(311, ("The Cloud", "くも"), ("Wool on a wire", "針金の毛糸"), Water, 1, Even, ("Felt Lightning", "フェルトの稲妻"), ("A Small Shower", "小さなにわか雨"), Rain)
        { Look = Whole(Build.Tall, Faces.Dreamy, new(0xEAF2FC, 0x8A92B0, 0x5AA8E0), Manner.Tall.In(Leaning, Drip), Lightning, Tights, WholeShapes.Cloud) },
        new(310, ("The Tree", "木"), ("Trunk with a view", "のぞき穴の幹"), Wood, 1, Tough, ("Twig in Flower", "花の小枝"), ("Leaves Everywhere", "葉っぱだらけ"), Rain)
        { Look = As(tub, Faces.Amazed, new(0x5EA848, 0x9A6A44, 0xE8483F, Dye.Tan), Manner.Round.In(AtEase, Sway), Branch, Tights, WholeShapes.Tree, Label) },
    ]);
}
