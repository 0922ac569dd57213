using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.FamilyMarks;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.OnTheBack;
using static Vantoria.Content.Art.Clothing.OnTheHead;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The All-Night Inn, where there is always one more guest.</summary>
internal static class AllNightInn
{
    static readonly Build tub = Build.Round with { Chest = .56f };

    public static readonly Family Family = Family.OfGuests("AllNightInn", Blow.Deal,
    [
        new(347, ("Doze", "ドーズ"), ("Long sleeper", "寝ぼすけ"), Water, 1, Tough, ("Hotel Pillow", "宿の枕"), ("Slept Through It", "寝すごした"), TimeStop, Still)
        { Look = As(Build.Small, Faces.Sleepy, new(0x6A8AD0, 0xE8A0A8, 0xF6BE3E, Dye.Fair), Manner.Small.In(AtEase, CurlUp), Pillow, Gown(.14f, .06f), BedCap, RoomKey) },
        new(271, ("Griddle", "グリドル"), ("Night cook", "夜の料理番"), Flame, 2, Strong, ("Spatula", "フライ返し"), ("Another One", "もう一枚"), Ring, Deal)
        { Look = As(Build.Common, Faces.Winking, new(0x5A5A78, 0xE87A3A, 0xC83A4A, Dye.Brown, 0x3A2430), Manner.Common.In(Spread, FanSelf), Spatula, Smock, Kerchief, RoomKey, Pans) },
        new(272, ("Kettle", "ケトル"), ("Tea boiler", "湯わかし"), Flame, 1, Tough, ("Tea Cup", "茶わん"), ("It Whistles First", "まず笛が鳴る"), Blast)
        { Look = As(tub with { Chest = .50f }, Faces.Stern, new(0xE8A04A, 0x9A4A3A, 0x5A3A3A, Dye.Rosy, 0x9A4A2E), Manner.Round.In(AtEase, Rock), Cup, Tights, Crop, AroundTheBody.Kettle, Lid), Body = Skills.RoleSkills.Spout },
    ]);
}
