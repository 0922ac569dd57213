using Vantoria.Content.Skills;
using static Vantoria.Content.World.DressEffect;
using static Vantoria.Game.Data.Player.QorPrincessDressSkillData.Rare10DressConditionsType;

namespace Vantoria.Content.World;

/// <summary>The finest dresses. Each dreams of something else, and wants to be woken in another way.</summary>
internal static class Dreams
{
    public static readonly DreamDef OfBells = new(
        ("After some kicks the whole party is well again; whoever takes coins dreams more.", "キックをかさねると全員が元気になる。コインをとれば、夢はもっと大きくなる。"),
        new(KickNum, 6, DressCall.Dream, ("All get half of their HP back.", "全員のHPが半分回復する。")),
        new(GetCoinNum, 3, DressCall.GreatDream, ("All get all of their HP back, and hit harder.", "全員のHPが全回復し、攻撃が上がる。")),
        [Items.BellStone, 2550002, Items.FairButton]);

    static readonly DreamDef ofTheMoon = new(
        ("Coins wake it, as bright as the moon: then blows hardly hurt. Whoever kicks on dreams deeper.", "月のように光るコインで目ざめ、痛みをやわらげる。キックをかさねれば、夢はもっと深くなる。"),
        new(GetCoinNum, 2, DressCall.MoonDream, ("Blows hurt everybody less.", "全員が受けるダメージが減る。")),
        new(KickNum, 9, DressCall.GreatMoonDream, ("Blows hurt much less, and all get half of their HP back.", "受けるダメージが大きく減り、全員のHPが半分回復する。")),
        [Items.BigStone, 1020002, 2550002, 2510003]);

    static readonly DreamDef ofHarvest = new(
        ("Whoever kicks in time reaps: all strike harder. A doughnut makes it a feast.", "キックをかさねれば実りの時。全員の攻撃が上がる。ドーナツがあれば、ごちそうに。"),
        new(KickNum, 4, DressCall.HarvestDream, ("All hit harder.", "全員の攻撃が上がる。")),
        new(GetDonutNum, 1, DressCall.GreatHarvestDream, ("All hit twice as hard.", "全員の攻撃が二倍になる。")),
        [Items.BellStone, 2510003, 2510003, Items.LuckyClover]);

    public static readonly DressDef[] Dresses =
    [
        new(980014, ("Moon-Thread Gown", "月糸のドレス"), 5, Health, 900, 180, DressSubEffect.DressExperience, 160, "midnight gown, silver moon",
            ("The night holds its breath", "夜が息をひそめる"), 22) { Second = (Dodges, 600, 100), Dream = ofTheMoon, Tone = Tone.Quiet },
        new(980015, ("Harvest Crown Dress", "実りの冠ドレス"), 5, Coins, 18, 5, DressSubEffect.GoldBoxes, 1, "golden dress, leaves, apples",
            ("Everything ripens", "すべてが実る"), 9) { Second = (Attack, 40, 8), Dream = ofHarvest, Tone = Tone.Grand },
    ];
}
