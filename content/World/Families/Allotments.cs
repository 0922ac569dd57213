using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using static Vantoria.Content.Art.Clothing.AroundTheBody;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.FamilyMarks;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.OnTheHead;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The Allotments: the vegetables of Nether Bean have opinions.</summary>
internal static class Allotments
{
    static readonly Build tub = Build.Round with { Chest = .56f };

    public static readonly Family Family = Family.OfGuests("Allotments", Blow.Ram,
    [
        new(309, ("Marrow", "マロウカボチャ"), ("Plot warden", "畑の番人"), Wood, 2, Tough, ("Dibber", "穴あけ棒"), ("Slices for Shields", "輪切りの盾"), Shove, Guard)
        { Look = As(tub, Faces.Stern, new(0x4E9A4A, 0xC87A4A, 0x8A5A3A, Dye.Tan), Manner.Round.In(Ready, Rock), Dibber, Tights, WholeShapes.Marrow, Label) },
        new(328, ("Neep", "ニープ"), ("Turnip squire", "かぶの旦那"), Wood, 1, Even, ("Silver Trowel", "銀の移植ごて"), ("Small Turnip Rolling", "小かぶころがし"), Ring)
        { Look = As(Build.Round, Faces.Stern, new(0xA84E9A, 0xC8843A, 0x5AA848, 0xFFF0DC), Manner.Round.In(Proud, Polish), Trowel, Tights, Waistcoat, WholeShapes.Turnip, Leaves(5, 1.22f), Label) },
        new(210, ("Peasy and Posy", "ピージーとポージー"), ("Pod twins", "さやの双子"), Wood, 1, Swift, ("Pea Shooter", "豆鉄砲"), ("Out of the Pod", "さやから飛び出し"), Leap)
        { Look = Whole(Build.Small with { Legs = .24f, Torso = .72f, Chest = .50f }, Faces.Merry, new(0x4E9E3E, 0xA8DC5A, 0x7AC04A), Manner.Small.In(AtEase, Rock), PeaShooter, Tights, WholeShapes.Pod) },
    ]);
}
