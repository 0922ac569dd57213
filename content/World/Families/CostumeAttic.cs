/*
 * Lists the four companions in disguise, each with a look and with a battle controller that By
 * binds to it. Where a costume changes in battle, three things have to agree: the pieces handed to
 * Under, the state names from Attic, and the Attic method that is given to By. The two companions
 * without Under keep one look, and one of them needs no more than a scale, set by a lambda in its
 * row.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.CostumeAttic;
using Vantoria.Game.Battle.Families.Dresses;
using static Vantoria.Content.Art.Clothing.AtticTrunks;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.FamilyMarks;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;

namespace Vantoria.Content.World.Families;

/// <summary>The Costume Attic: companions in disguise.</summary>
internal static class CostumeAttic
{
    /// <summary>
    /// The numbers after a state in Under are places in the list of pieces before it. Ruffle begins
    /// with 0, 1 and 2, so gown, hoop skirt and cape; at Attic.OneOff the cape, 2, is gone, and at
    /// Attic.TwoOff only the gown, 0, is left. Crank begins with an empty list, so no figure is on
    /// the lid until a state names one. Moving a piece in the list means renumbering its states.
    /// </summary>
    public static readonly Family Family = Family.OfGuests("CostumeAttic", Blow.Stumble,
    [
        new(241, ("Bustle", "バッスル"), ("Lamp lady", "灯りの貴婦人"), Water, 2, Strong, ("Glove Hook", "手袋の留め鉤"), ("Wait for It", "もう少し、もう少し"), Blast)
        {
            // Build and Manner go together, here Small with Small. A build changed by "with" keeps
            // the Manner of the build it came from, as the dress form does with Common.
            Look = As(Build.Small, Faces.Bright, new(0x4E9AB8, 0x8A5A8E, 0xF0A03E, Dye.Fair, 0xC8703A), Manner.Small.In(Proud, Hop), ButtonHook,
                Gown(.10f), Bun, HalfMask, GreatBustle),
            Plays = By<QorNatuDragneelPlayerBattleController>(),
        },
        new(243, ("Ruffle", "ラッフル"), ("Quick-change artist", "早着替え"), Flame, 3, Swift, ("Feather Duster", "羽根ばたき"),
            ("Nothing to Wear", "着るものがない"), Line)
        {
            Look = As(Build.Tall, Faces.Bold, new(0xD8486A, 0x4E5A9A, 0xF0B84A, Dye.Tan, 0x3A2A3A), Manner.Tall.In(Proud, Twirl), FeatherDuster,
                Leotard, Curls, HalfMask)
                .Under([ClownGown, HoopSkirt, RuffledCape], ("init", [0, 1, 2]), (Attic.OneOff, [0, 1]), (Attic.TwoOff, [0])),
            Plays = By<QorElzaScarletPlayerBattleController>(Attic.Undresses), MoreSkills = Attic.Costumes,
        },
        new(242, ("Crank", "クランク"), ("Box turner", "オルゴール回し"), Wood, 3, Even, ("Music-Box Key", "ぜんまいの鍵"), ("Somebody Else's Turn", "つぎの子の番"), Ring)
        {
            Look = As(Build.Small, Faces.Dreamy, new(0x5A9A6A, 0xB8607A, 0xF0C050, Dye.Rosy, 0x7A4440), Manner.Small.In(AtEase, WindUp), WindingKey,
                Smock, Braids, HalfMask, AtticTrunks.MusicBox)
                .Under([OnTheLid(Dancer), OnTheLid(Drummer), OnTheLid(Mouse)], ("init", []), (Attic.Dancer, [0]),
                    (Attic.Drummer, [1]), (Attic.Mouse, [2])),
            Plays = By<QorLucyHeartfiliaPlayerBattleController>(Attic.Turns), MoreSkills = Attic.Figures,
        },
        new(342, ("Dress Form", "ボディトルソー"), ("Tailor's dummy", "仕立て用人台"), Flame, 3, Tough, ("Tape Measure", "巻き尺"),
            ("Taken In, Let Out", "詰めたり、出したり"), Ring)
        {
            Knows = Craft.Sewing,
            Look = Whole(Build.Common with { Legs = .40f }, Faces.Dreamy, new(0xD9423C, 0x2F6E73, 0xF6BE3E, 0xEAD6B0), Manner.Common.In(Proud, Sway),
                TapeMeasure, TailorsDummy, HalfMask),
            Plays = By<QorPrincessDressDemonGirlsPlayerBattleController>((unit, _) => unit.m_PowerUpScale = 3.2f),
        },
    ]);
}
