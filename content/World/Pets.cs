/*
 * Lists the pets as fixed data, found and evolved ones together in a single array. Nothing is
 * computed here: whoever goes through the array meets both sorts, and an entry doesn't say which
 * pet evolves into which.
 */
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.DressEffect;

namespace Vantoria.Content.World;

internal static class Pets
{
    /// <summary>
    /// Named because an id alone tells a reader nothing; the entries below use the same constants,
    /// so id and pet can't drift apart.
    /// </summary>
    public const int CastleSnail = 2600011, EmberCockerel = 2600012, LanternFox = 2600013;

    /// <summary>
    /// The two figures after an effect are on that effect's own scale: 400 and 100 for Dodges, but
    /// 1 and .5 for SilverBoxes. Take the measure for a new pet from others with the same effect,
    /// not from its neighbours. Names and effect titles come in English and Japanese, while the
    /// closing description is English alone. IsFree and IsTasty are set by name on the few pets
    /// that have them and otherwise keep their default.
    /// </summary>
    public static readonly PetDef[] All =
    [
        new(2500001, ("Pocket Snail", "ポケットかたつむり"), 0, Water, 2, 10, DressEffect.None, 0, 0, ("Here for company", "いっしょにいるだけ"), 100, "small snail, blue shell"),
        new(2500002, ("Moss Mouse", "苔ねずみ"), 0, Wood, 3, 8, Coins, 2, 1, ("Coin nose", "コインの鼻"), 300, "green mouse"),
        new(2500003, ("Coal Chick", "炭ひよこ"), 0, Flame, 4, 6, Attack, 7, 1, ("Warm feathers", "あたたかい羽"), 200, "black chick, red comb"),
        new(2500004, ("Reed Duckling", "葦の子がも"), 1, Water, 4, 16, Health, 40, 15, ("Dry feathers", "ぬれない羽"), 300, "reed duckling"),
        new(2500005, ("Bark Puppy", "木の皮の子犬"), 1, Wood, 6, 12, WoodBoxes, 1, .5f, ("Dig here", "ここほれ"), 500, "brown puppy, leaf ears"),
        new(2500006, ("Lantern Bat", "灯こうもり"), 1, Flame, 7, 10, Dodges, 400, 100, ("Dark corners", "暗がり上手"), 600, "amber bat") { IsFree = true },
        new(2500007, ("Felt Fox", "フェルトきつね"), 2, Flame, 9, 18, SilverBoxes, 1, .5f, ("Sly find", "ずるい見つけ方"), 800, "red felt fox"),
        new(2500008, ("Glass Carp", "硝子の鯉"), 2, Water, 8, 26, SoftKnocks, 1000, 200, ("Smooth scales", "なめらかな鱗"), 700, "clear carp, floats"),
        new(2500009, ("Bell Owl", "鐘ふくろう"), 3, Wood, 13, 24, Criticals, 500, 100, ("Wise word", "賢いひと言"), 1000, "grey owl, bell on the chest"),
        new(2500010, ("Honey Cub", "蜂蜜の子熊"), 3, Flame, 12, 34, GoldBoxes, 1, .5f, ("Sweet tooth", "甘いもの好き"), 1200, "golden cub") { IsTasty = true },

        // Evolved pets.
        new(CastleSnail, ("Castle Snail", "お城かたつむり"), 1, Water, 6, 30, Health, 60, 20, ("Home is a castle", "わが家はお城"), 900, "snail under a castle"),
        new(EmberCockerel, ("Ember Cockerel", "残り火の雄鶏"), 1, Flame, 11, 16, Attack, 12, 3, ("First call", "一番鶏"), 1000, "black cock with burning feathers"),
        new(LanternFox, ("Lantern Fox", "灯籠ぎつね"), 3, Flame, 18, 36, GoldBoxes, 2, .5f, ("Three lights", "三つの灯"), 1500, "fox with three lit tails"),
        new(2600050, ("Meadow Mouse", "野原ねずみ"), 1, Wood, 6, 16, Coins, 5, 2, ("Deep pockets", "深いポケット"), 700, "mouse with a meadow on its back"),
        new(2600051, ("Acorn Knight", "どんぐりの騎士"), 1, Wood, 10, 14, Criticals, 400, 100, ("On guard!", "いざ、勝負"), 350, "mouse with an acorn helmet and a needle"),
        new(2600052, ("Root Hound", "根っこの猟犬"), 2, Wood, 10, 20, SilverBoxes, 2, .5f, ("Dig deeper", "もっと深くほれ"), 1100, "dog with roots and antlers of twigs"),
        new(2600053, ("Ferry Duck", "渡し船のかも"), 2, Water, 8, 32, Health, 100, 30, ("All aboard", "さあ乗って"), 700, "duck as a boat with a lantern"),
        new(2600054, ("Snowdrift Fox", "雪だまりぎつね"), 3, Water, 16, 42, Dodges, 600, 120, ("No tracks", "足あとなし"), 1000, "fox under a cap of snow"),
    ];
}
