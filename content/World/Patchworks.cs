namespace Vantoria.Content.World;

/// <summary>A dress sewn out of things from the kettle. A great success dyes it, and its colour determines its effect.</summary>
internal static class Patchworks
{
    public const int Plain = 980100;

    public const int PlainCloth = 0xE8DCC0;

    const int Step = 4, Power = 14;

    /// <summary>Three colours for each effect that the cook can aim for, in the order of their ids.</summary>
    static readonly (Words Name, int Cloth, DressSubEffect Good, int Value)[] dyes =
    [
        (("Poppy", "ひなげし"), 0xE8503A, DressSubEffect.Coins, 12), (("Rose", "ばら"), 0xF07A92, DressSubEffect.Coins, 12),
        (("Berry", "木いちご"), 0xB83A6A, DressSubEffect.Coins, 12),
        (("Honey", "蜂蜜"), 0xF2AE3A, DressSubEffect.GoldBoxes, 1), (("Straw", "麦わら"), 0xE8D060, DressSubEffect.GoldBoxes, 1),
        (("Amber", "琥珀"), 0xD07A2A, DressSubEffect.GoldBoxes, 1),
        (("Sky", "空"), 0x6AB8E8, DressSubEffect.DressExperience, 150), (("Sea", "海"), 0x2E6AA8, DressSubEffect.DressExperience, 150),
        (("Plum", "すもも"), 0x7A4AA0, DressSubEffect.DressExperience, 150),
    ];

    public static IEnumerable<int> Dyed => Enumerable.Range(Plain + 1, dyes.Length);

    public static IEnumerable<DressDef> All =>
    [
        new(Plain, ("Patchwork Dress", "つぎはぎのドレス"), 2, DressEffect.Attack, Power - Step, Step, 0, 0, "patchwork dress"),
        .. dyes.Select((dye, i) => new DressDef(Plain + 1 + i, ($"{dye.Name.En} Patchwork", $"{dye.Name.Ja}のつぎはぎ"), 3,
            DressEffect.Attack, Power + Step, Step,
            dye.Good, dye.Value, "dyed patchwork dress")),
    ];

    public static int ClothOf(int dress) => dress == Plain ? PlainCloth : dyes[dress - Plain - 1].Cloth;
}
