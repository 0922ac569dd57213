using static Vantoria.Game.Data.Player.QorPrincessEquipItem;

namespace Vantoria.Content.World;

/// <summary>Main effects of dresses, accessories and pets. Attack and HP are added as they are.</summary>
internal enum DressEffect
{
    None = 0,
    Health = MainEffectType.HpUp,
    Coins = MainEffectType.CoinUp,
    Attack = MainEffectType.AttackUp,
    GoldBoxes = MainEffectType.GoldBoxUp,

    /// <summary>Critical chances of the party's hits and of hits against it; ten-thousandths.</summary>
    Criticals = MainEffectType.CriticalUp,
    Dodges = MainEffectType.BlockUp,

    /// <summary>Less damage from knocks off enemies; ten-thousandths.</summary>
    SoftKnocks = MainEffectType.ReflectDamageReduction,

    /// <summary>How much more often rare foes stand where they may; percent.</summary>
    RareFoes = MainEffectType.RareMonsterUp,

    WoodBoxes = MainEffectType.WoodenBoxUp,
    SilverBoxes = MainEffectType.RedBoxUp,

    /// <summary>Hit points that all enemies lack from the beginning; ten-thousandths.</summary>
    TiredFoes = MainEffectType.EnemyHPDown,

    /// <summary>
    /// Attack of the whole party, in tenths of the usual one. The values of both princesses are added, and the neighbours wear none.
    /// </summary>
    Doughnuts = MainEffectType.DonutUp,
}

/// <summary>Second effects. Experience is a factor in hundredths, the others are added.</summary>
internal enum DressSubEffect
{
    None = 0,
    WeaponExperience = SubEffectType.WeaponExperienceUp,
    AccessoryExperience = SubEffectType.AccessoryExperienceUp,
    DressExperience = SubEffectType.DressExperienceUp,
    GoodsExperience = SubEffectType.GoodsExperienceUp,
    GoldBoxes = SubEffectType.GoldBoxUp,
    Coins = SubEffectType.CoinUp,
}

internal static class DressEffects
{
    const int MainTexts = 1600000000;
    const int SubTexts = 1600000100;

    public static int TextId(this DressEffect effect) => effect == 0 ? 0 : MainTexts + (int)effect;

    public static int TextId(this DressSubEffect effect) => effect == 0 ? 0 : SubTexts + (int)effect;

    public static readonly (DressEffect Effect, Words Words)[] Texts =
    [
        (DressEffect.Health, ("Party HP +%d", "全員のHP+%d")),
        (DressEffect.Coins, ("Coins +%g%, at least %d", "コインの価値+%g%、最低%d")),
        (DressEffect.Attack, ("Party attack +%d", "全員の攻撃+%d")),
        (DressEffect.GoldBoxes, ("Gold boxes +%d", "金の箱+%d")),
        (DressEffect.Criticals, ("Critical hits +%c%", "クリティカル+%c%")),
        (DressEffect.Dodges, ("Dodges +%c%", "回避+%c%")),
        (DressEffect.SoftKnocks, ("Recoil damage -%c%", "はね返りダメージ-%c%")),
        (DressEffect.WoodBoxes, ("Wood boxes +%d", "木の箱+%d")),
        (DressEffect.TiredFoes, ("Foes' HP -%c%", "敵のHP-%c%")),
        (DressEffect.Doughnuts, ("Party attack +%t0%", "全員の攻撃+%t0%")),
        (DressEffect.RareFoes, ("Rare foes +%d%", "レア敵の出現+%d%")),
        (DressEffect.SilverBoxes, ("Silver boxes +%d", "銀の箱+%d")),
    ];

    /// <summary>Name of the raised value, to stand before a number.</summary>
    public static Words NameOf(DressEffect effect)
    {
        var words = Array.Find(Texts, text => text.Effect == effect).Words;
        return (Name(words.En), Name(words.Ja));

        static string Name(string text) => text[..text.AsSpan().IndexOfAny('+', '-')].TrimEnd();
    }

    public static readonly (DressSubEffect Effect, Words Words)[] SubTextsOf =
    [
        (DressSubEffect.WeaponExperience, ("Weapon experience ×%c", "武器の経験値×%c")),
        (DressSubEffect.AccessoryExperience, ("Accessory experience ×%c", "アクセサリーの経験値×%c")),
        (DressSubEffect.DressExperience, ("Dress experience ×%c", "衣装の経験値×%c")),
        (DressSubEffect.GoodsExperience, ("Goods experience ×%c", "小物の経験値×%c")),
        (DressSubEffect.GoldBoxes, ("Gold boxes +%d", "金の箱+%d")),
        (DressSubEffect.Coins, ("Coins +%g%, at least %d", "コインの価値+%g%、最低%d")),
    ];
}
