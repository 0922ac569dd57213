using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills;
using static Vantoria.Content.Art.Clothing.AroundTheBody;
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
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The Terraces: gardens that hang on ropes below the isles. Each woman there carries her stall on her back.</summary>
internal static class Terraces
{
    public static readonly Family Family = Family.OfGuests("Terraces", Blow.Swing,
    [
        new(563, ("Lilac", "ライラック"), ("Shade keeper", "日かげ屋"), Water, 3, Slow, ("Lilac Branch", "リラの枝"), ("Three Storeys of Shade", "三階ぶんの日かげ"), TimeStop)
        { Look = As(Build.Tall, Faces.Dreamy, new(0xA87EE0, 0x7A9A5A, 0xF6D06A, Dye.Fair, 0x6A4A8A), Manner.Tall.In(AtEase, Sway), Branch, Gown(.16f, .10f), Bob, Rope, Parasol(3)) },
        new(561, ("Saffron", "サフラン"), ("Spice seller", "香辛料売り"), Flame, 2, Swift, ("Spice Scoop", "香辛料のさじ"), ("Four Pinches", "四つまみ"), Rain, Close)
        { Look = As(Build.Common, Faces.Sly, new(0xF0A030, 0xD8584A, 0x3E7E86, Dye.Brown, 0x3A2430), Manner.Common.In(Proud, Sniff), Scoop, Gown(.10f), Bun, Rope, Drawers) },
        new(502, ("Damson", "ダムソン"), ("Jam maker", "ジャム作り"), Water, 1, Even, ("Jam Spoon", "ジャムのさじ"), ("A Spoonful Each", "ひとさじずつ"), Heal)
        { Look = As(Build.Small, Faces.Merry, new(0x8A3E8E, 0x5E8AC0, 0xE8506A, Dye.Rosy, 0x4A2A3A), Manner.Small.In(AtEase, Polish), Spoon, Gown(.16f, .04f), Braids, Rope, JamCloth, Jar) },
        new(506, ("Dahlia", "ダリア"), ("Wheel turner", "花車回し"), Flame, 3, Even, ("Petal Fan", "花びらの扇"), ("Round She Goes", "回れ花車"), Ring, Roll)
        { Look = As(Build.Common, Faces.Bold, new(0xE83E5E, 0x4E8A6A, 0xFFB83E, Dye.Tan, 0x2E2030), Manner.Common.In(Proud, FanSelf), Fan, Gown(.20f), Crop, Rope, PetalWheel(10, 1.30f)) },
        new(565, ("Clover", "クローバー"), ("Luck seller", "幸運売り"), Wood, 1, Swift, ("Lucky Shoe", "幸運の蹄鉄"), ("Four Kinds of Luck", "四つの幸運"), Ring, Deal)
        { Look = As(Build.Common, Faces.Winking, new(0x4EA040, 0xE8A84A, 0xE8604A, Dye.Fair, 0xC8642E), Manner.Common.In(Spread, Count), Horseshoe, Gown(.12f), Braids, Rope, CloverLeaf) },
        new(564, ("Celandine", "セランディン"), ("Scarf weaver", "襟巻き織り"), Flame, 2, Swift, ("Scarf Spool", "襟巻きの糸巻き"), ("To the Far End", "あの端まで"), Line, Dash)
        { Look = As(Build.Tall, Faces.Sleepy, new(0xF6C62E, 0x5A8A5A, 0xE8703A, Dye.Olive, 0x6A4A2E), Manner.Tall.In(Leaning, Twirl), Spool, Suit, Bun, Rope, LongScarf) },
        new(559, ("Zinnia", "ジニア"), ("Hat seller", "帽子売り"), Flame, 2, Strong, ("Hat Cane", "帽子屋の杖"), ("One Hat More", "もうひとつ帽子"), Blast)
        { Look = As(Build.Small, Faces.Amazed, new(0xE8643A, 0x7A5AA8, 0xF6C84A, Dye.Dark, 0x2A1E2A), Manner.Small.In(AtEase, LookAbout), Cane, Gown(.18f, .04f), Bob, Rope, Hats(3)) },
        new(569, ("Campion", "カンピオン"), ("Lamp swinger", "灯ふり"), Wood, 1, Even, ("Night Light", "夜の灯"), ("Lamp in a Circle", "灯の輪"), Ring)
        { Look = As(Build.Tall, Faces.Bright, new(0xF27AAA, 0x6A9A58, 0xFFD86A, Dye.Fair, 0x8A4A2E), Manner.Tall.In(Spread, RingBell), NightLight, Gown(.02f, 0), Bun, Lantern) },
        new(507, ("Marjo", "マルジョ"), ("Hay carter", "干し草運び"), Flame, 2, Strong, ("Hay Fork", "干し草の熊手"), ("The Bale Flies", "飛ぶ干し草"), Blast)
        { Look = As(Build.Tall, Faces.Bold, new(0xE8C060, 0x4E7EA8, 0xD8503A, Dye.Tan, 0x9A6A3A), Manner.Tall.In(Shouldered, Stretch), Hayfork, Smock, Braids, Rope, Kerchief) },
        new(511, ("Rue", "ルー"), ("Rain gardener", "雨の庭師"), Water, 1, Even, ("Long Can", "長いじょうろ"), ("Thin Long Rain", "細く長い雨"), Rain)
        { Look = As(Build.Small, Faces.Shy, new(0x5EA0A8, 0xC8A04A, 0xE8703A, Dye.Tan, 0x5A3A2A), Manner.Small.In(AtEase, Drip), WateringCan, Gown(.14f, .04f), Bun, Rope) },
        new(566, ("Mallow", "マロウ"), ("Cushion maker", "座布団屋"), Wood, 1, Tough, ("Soft Pillow", "やわらか枕"), ("Softest Hardest", "やわらかいほど強く"), Blast)
        { Look = As(Build.Common with { Chest = .42f }, Faces.Merry, new(0xE88AB0, 0x8A6AA8, 0x6ABAB0, Dye.Brown, 0x3A2430), Manner.Round.In(Spread, CurlUp), Pillow, Tights, Curls, Cushions) },
        new(573, ("Heather", "ヘザー"), ("Broom binder", "ほうき作り"), Wood, 2, Tough, ("Heather Twig", "ヒースの枝"), ("Swept Up", "はき集め"), Pull, Swing)
        { Look = As(Build.Tall, Faces.Bold, new(0xB070C8, 0xE8B050, 0x5A8A5A, Dye.Fair, 0xA85A2E), Manner.Tall.In(Proud, Shuffle), Branch, Gown(0, 0), Braids, Rope, Broom) },
        new(523, ("Jonquil", "ジョンキル"), ("Trumpet gardener", "らっぱ花の庭師"), Flame, 2, Even, ("Garden Wand", "庭の杖"), ("Wave First", "まず手をふって"), Ring, Roll)
        { Look = As(Build.Small, Faces.Merry, new(0xFFE06A, 0x5A9A7A, 0xF08A2E, Dye.Dark, 0x2A1E2A), Manner.Small.In(Proud, RingBell), Wand, Gown(.16f, .04f), Bob, Rope, Trumpet) },
    ]).PlayedBy(By<QorGirlsPlayerBattleController>(Gardens), RoleSkills.Blossoms);

    static void Gardens(QorGirlsPlayerBattleController unit, UnitDef who) =>
        (unit.useFlight, unit.Girls.powerUpEffectName, unit.Girls.m_IdleEffectName) = (false, RoleSkills.Bloom, RoleSkills.Petals);
}
