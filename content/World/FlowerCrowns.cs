namespace Vantoria.Content.World;

/// <summary>Crowns of felt flowers, for the bell-warden's hair. A great success in the kitchen makes them bloom, and who wears one learns more.</summary>
internal static class FlowerCrowns
{
    public const int Buds = 2020050;

    const int Step = 30, Health = 110;

    /// <summary>Three flowers for each effect that the cook can aim for, in the order of their ids.</summary>
    static readonly (Words Name, int Felt, DressSubEffect Good)[] flowers =
    [
        (("Marigold", "きんせんか"), 0xF7A02E, DressSubEffect.WeaponExperience), (("Buttercup", "きんぽうげ"), 0xFFD94A, DressSubEffect.WeaponExperience),
        (("Sunflower", "ひまわり"), 0xF2C21E, DressSubEffect.WeaponExperience),
        (("Violet", "すみれ"), 0x8A5AC8, DressSubEffect.AccessoryExperience), (("Lavender", "ラベンダー"), 0xB8A0E8, DressSubEffect.AccessoryExperience),
        (("Cornflower", "矢車菊"), 0x4A78D8, DressSubEffect.AccessoryExperience),
        (("Daisy", "ひなぎく"), 0xFFFFFF, DressSubEffect.GoodsExperience), (("Peach Blossom", "桃の花"), 0xF8A8BC, DressSubEffect.GoodsExperience),
        (("Carnation", "なでしこ"), 0xE8607A, DressSubEffect.GoodsExperience),
    ];

    public static IEnumerable<int> Blooming => Enumerable.Range(Buds + 1, flowers.Length);

    public static IEnumerable<DressDef> All =>
    [
        new(Buds, ("Crown of Buds", "つぼみの冠"), 2, DressEffect.Health, Health, Step, 0, 0, "crown of green buds"),
        .. flowers.Select((flower, i) => new DressDef(Buds + 1 + i, ($"{flower.Name.En} Crown", $"{flower.Name.Ja}の冠"), 3, DressEffect.Health,
            Health + 2 * Step, Step, flower.Good, 120, "flower crown")),
    ];

    /// <summary>The felt of its flowers; null for other things.</summary>
    public static int? FeltOf(int item) => item == Buds ? 0xB8D878 : item - Buds - 1 is >= 0 and var flower && flower < flowers.Length ? flowers[flower].Felt : null;
}
