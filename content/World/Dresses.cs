/*
 * Holds one flat table of things to wear: dresses first, then her accessories, then those of the
 * player. A row gives the id, names in two languages, a main effect with its values, a second
 * effect and a few words on the looks; some dresses add a spoken line, a tone or a dream. Rows of
 * Dreams, Patchworks and FlowerCrowns are spread in between, so filling All makes those classes
 * fill their own arrays on the way. An initialiser there that read All at that moment would find
 * null.
 */
using static Vantoria.Content.World.DressEffect;

namespace Vantoria.Content.World;

/// <summary>Dresses and accessories of the bell-warden and the player.</summary>
internal static class Dresses
{
    /// <summary>
    /// The row in All takes its id from this constant, as the Warm Button does from its own, so
    /// code that asks for one of them cannot drift away from the table. Among her accessories the
    /// third digit of the id tells the kind, in the order hand, head, back, light, instrument:
    /// 2050002 is an instrument.
    /// </summary>
    public const int SilverHandbell = 2050002;

    /// <summary>Only the first soup makes it, so that nobody cooks there what they wear already.</summary>
    public const int WarmButton = 970011;

    /// <summary>
    /// The unit of a value depends on the effect beside it. Health and Attack are added as they
    /// are. SoftKnocks, Dodges, Criticals and TiredFoes count ten-thousandths, so the 1000 of the
    /// Reed Rain Cape takes 10% off recoil, while the 60 of the Compass is plain percent.
    /// Experience as a second effect is a factor in hundredths: 120 means ×1.2, and 100 would
    /// change nothing. Where a row has 0, 0 the first zero becomes DressSubEffect.None, for which
    /// TextId gives 0 and so no text.
    /// </summary>
    public static readonly DressDef[] All =
    [
        // Dresses
        new(980001, ("Warden's Smock", "鐘守の上っ張り"), 0, Health, 80, 20, 0, 0, "moss smock, small bell"),
        new(980002, ("Quay Coat", "港の外套"), 0, Attack, 8, 2, 0, 0, "blue coat, rope belt"),
        new(980003, ("Orchard Pinafore", "果樹園の前かけ"), 1, Coins, 5, 2, DressSubEffect.DressExperience, 120, "red apron, lantern"),
        new(980004, ("Reed Rain Cape", "葦の雨よけ"), 1, SoftKnocks, 1000, 200, DressSubEffect.AccessoryExperience, 120, "reed cape, wide hat"),
        new(980005, ("Kiln Jacket", "窯の上着"), 2, Attack, 15, 4, DressSubEffect.WeaponExperience, 130, "black jacket, ember hem"),
        new(980006, ("Kite Dress", "凧のドレス"), 2, Dodges, 500, 100, DressSubEffect.Coins, 5, "striped skirt, paper tail") { Tone = Tone.Busy },
        new(980007, ("Lantern Gown", "灯のガウン"), 3, Coins, 12, 4, DressSubEffect.GoldBoxes, 1, "amber gown, three lights", ("Light the way", "道を照らして"), 4),
        new(980008, ("Glasswater Gown", "硝子水のガウン"), 3, TiredFoes, 800, 100, DressSubEffect.DressExperience, 140, "pale blue gown, glass beads", ("Still water", "静かな水"), 10)
            { Tone = Tone.Quiet },
        new(980009, ("Thunder Robe", "雷のローブ"), 3, Attack, 28, 7, DressSubEffect.WeaponExperience, 150, "dark robe, yellow zigzag", ("One thunderclap", "雷ひとつ"), 9)
            { Tone = Tone.Grand },
        new(980010, ("Honey Mantle", "蜂蜜のマント"), 4, GoldBoxes, 1, .5f, DressSubEffect.Coins, 10, "honey mantle, comb pattern", ("Sweet summer", "甘い夏"),
            15) { Second = (Doughnuts, 11, .2f) },
        new(980011, ("Quiet Sea Dress", "静かな海のドレス"), 4, Health, 600, 120, DressSubEffect.GoodsExperience, 150, "deep blue dress, long waves",
            ("The tide turns", "潮が変わる"), 22)
        {
            IsHelperHushed = true,
            Tone = Tone.Quiet,
            Second = (Dodges, 500, 100),
        },
        new(980012, ("Three-Bell Regalia", "三つ鐘の正装"), 5, Attack, 60, 12, DressSubEffect.Coins, 15, "white dress, three bells",
            ("All three bells", "三つの鐘"), 12) { Second = (Criticals, 600, 100), Dream = Dreams.OfBells, Tone = Tone.Grand },
        new(980013, ("Fitting Gown", "仮縫いのドレス"), 4, Attack, 38, 9, DressSubEffect.DressExperience, 150, "half-sewn gown, chalk lines, pins",
            ("Stand in for me", "身代わりをお願い"), 342) { Second = (Health, 300, 60), Tone = Tone.Busy },
        .. Dreams.Dresses,
        .. Patchworks.All,

        // Her accessories: hand, head, back, light, instrument
        new(2010001, ("Rope Mitten", "綱の手袋"), 0, Attack, 6, 1, 0, 0, "wool mitten"),
        new(2010002, ("Compass", "羅針盤"), 2, RareFoes, 60, 15, 0, 0, "brass compass"),
        new(2020001, ("Moss Ribbon", "苔のリボン"), 0, Health, 40, 10, 0, 0, "green ribbon"),
        new(2020002, ("Paper Crown", "紙の冠"), 2, Criticals, 500, 100, 0, 0, "paper crown"),
        .. FlowerCrowns.All,
        new(2030001, ("Little Basket", "小さな籠"), 1, WoodBoxes, 1, .5f, 0, 0, "reed basket"),
        new(2030002, ("Kite Wings", "凧の羽"), 3, Dodges, 600, 100, 0, 0, "striped wings"),
        new(2040001, ("Firefly Ring", "蛍の輪"), 1, Health, 90, 20, 0, 0, "ring of small lights"),
        new(2040002, ("Soft Rain", "やわらかな雨"), 3, SoftKnocks, 1200, 200, 0, 0, "falling drops"),
        new(2050001, ("Wooden Clapper", "木の鳴子"), 1, Attack, 9, 2, 0, 0, "wooden clapper"),
        new(SilverHandbell, ("Silver Handbell", "銀の手鐘"), 4, Attack, 25, 5, 0, 0, "silver bell"),

        // The player's accessories
        new(970001, ("Ferry Token", "渡しの札"), 0, Health, 50, 15, 0, 0, "wooden token"),
        new(970002, ("Button of Felt", "フェルトのボタン"), 0, Attack, 6, 1, 0, 0, "round button"),
        new(970003, ("Acorn Whistle", "どんぐり笛"), 1, Coins, 3, 1, DressSubEffect.GoodsExperience, 120, "acorn whistle"),
        new(970004, ("Orchard Seal", "果樹園の印"), 1, Health, 120, 30, DressSubEffect.AccessoryExperience, 120, "red seal"),
        new(970005, ("Glass Marble", "硝子玉"), 2, SoftKnocks, 1000, 150, DressSubEffect.DressExperience, 130, "blue marble"),
        new(970006, ("Kiln Brick", "窯のれんが"), 2, Attack, 12, 3, DressSubEffect.WeaponExperience, 130, "small brick"),
        new(970007, ("Lock Key", "水門の鍵"), 2, WoodBoxes, 2, .5f, DressSubEffect.Coins, 4, "iron key"),
        new(970008, ("Thunder Bean", "雷豆"), 3, Criticals, 600, 100, DressSubEffect.WeaponExperience, 140, "yellow bean"),
        new(970009, ("Comb of Wax", "蜜蝋の櫛"), 3, Health, 280, 60, DressSubEffect.AccessoryExperience, 140, "wax comb"),
        new(970010, ("Oriane's Knot", "オリアンの結び"), 4, Attack, 30, 6, DressSubEffect.Coins, 8, "red knot"),
        new(WarmButton, ("Warm Button", "ほかほかボタン"), 0, Health, 60, 15, 0, 0, "amber button"),
    ];
}
