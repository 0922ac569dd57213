using Vantoria.Content.World;
using static Vantoria.Content.World.DressEffect;
using Sub = Vantoria.Content.World.DressSubEffect;

namespace Vantoria.Content.Screens;

/// <summary>Filters of worn items by what they do. Only those that find something are offered.</summary>
/// <param name="Dress">Names of the buttons in the lists of dresses, of the player's accessories and of the princess's goods; empty where the list
/// has none.</param>
internal sealed record EffectFilter(ScreenText Text, DressEffect Main, Sub Second, string Dress, string Accessory, string Goods)
{
    static readonly EffectFilter[] all =
    [
        new(("Gold boxes", "金の箱"), GoldBoxes, Sub.GoldBoxes, "GoldBoxUp", "", ""),
        new(("Wood boxes", "木の箱"), WoodBoxes, Sub.None, "", "BoxUp_ACCSE", "BoxUp_GOODS"),
        new(("Coins", "コイン"), Coins, Sub.Coins, "CoinUp", "CoinUp_ACCSE", "CoinUp_GOODS"),
        new(("Attack", "攻撃"), Attack, Sub.None, "AtkUp", "ATKUp_ACCSE", "ATKUP_GOODS"),
        new(("HP", "HP"), Health, Sub.None, "HPUp", "HPUp_ACCSE", "HPUp_GOODS"),
        new(("Critical hits", "クリティカル"), Criticals, Sub.None, "CriticalUp", "CriticalUp_ACCSE", "CriticalUp_GOODS"),
        new(("Dodges", "回避"), Dodges, Sub.None, "AvoidanceUp", "", "AvoidanceUp_GOODS"),
        new(("Less recoil", "はね返り軽減"), SoftKnocks, Sub.None, "ReflectionDown", "ReflectionDown_ACCSE", "ReflectionDown_GOODS"),
        new(("Rare foes", "レア敵"), RareFoes, Sub.None, "RareEnemyUp", "", "RareEnemyUp_GOODS"),
        new(("Foes' HP down", "敵のHP減"), TiredFoes, Sub.None, "EnemyHPDown", "", ""),
        new(("Attack in %", "攻撃%"), Doughnuts, Sub.None, "DonutUp", "", ""),
        new(("Weapon EXP", "武器経験値"), DressEffect.None, Sub.WeaponExperience, "WeaponEXPUp", "", ""),
        new(("Accessory EXP", "アクセサリー経験値"), DressEffect.None, Sub.AccessoryExperience, "AccseEXPUp", "AccseEXPUp_ACCSE", ""),
        new(("Dress EXP", "衣装経験値"), DressEffect.None, Sub.DressExperience, "DressEXPUp", "", ""),
        new(("Goods EXP", "小物経験値"), DressEffect.None, Sub.GoodsExperience, "GoodsEXPUp", "", ""),
    ];

    /// <summary>What the dresses of helpers do by themselves.</summary>
    public static IEnumerable<EffectFilter> OfHelpers =>
        all.Where(filter => filter.Main != 0 && Dresses.All.Any(item => item.IsDress && filter.FindsMain(item)));

    /// <summary>Buttons for a list, with the one for all first.</summary>
    public static (string, ScreenText)[] In(string everything, Func<DressDef, bool> belongs, Func<EffectFilter, string> button) =>
    [
        (everything, ("All", "すべて")),
        .. all.Where(filter => button(filter) != "" && Dresses.All.Any(item => belongs(item) && filter.Finds(item)))
            .Select(filter => (button(filter), filter.Text)),
    ];

    bool Finds(DressDef item) => Main != 0 && FindsMain(item) || Second != 0 && item.Sub == Second;

    bool FindsMain(DressDef item) => item.Main == Main || item.Second.Effect == Main;
}
