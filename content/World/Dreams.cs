/*
 * Gives two dresses a dream each and holds a third dream, OfBells, which Dresses gives to the
 * Three-Bell Regalia. A dream is made of two conditions, each with a deed, a count and a dress
 * call, and of a short list of items. Dresses.All spreads the array from here into its own.
 */
using Vantoria.Content.Skills;
using static Vantoria.Content.World.DressEffect;
using static Vantoria.Game.Data.Player.QorPrincessDressSkillData.Rare10DressConditionsType;

namespace Vantoria.Content.World;

/// <summary>The finest dresses. Each dreams of something else, and wants to be woken in another way.</summary>
internal static class Dreams
{
    public static readonly DreamDef OfBells = new(
        new(KickNum, 6, DressCall.Dream),
        new(GetCoinNum, 3, DressCall.GreatDream),
        [Items.BellStone, 2550002, Items.FairButton]);

    static readonly DreamDef ofTheMoon = new(
        new(GetCoinNum, 2, DressCall.MoonDream),
        new(KickNum, 9, DressCall.GreatMoonDream),
        [Items.BigStone, 1020002, 2550002, 2510003]);

    static readonly DreamDef ofHarvest = new(
        new(KickNum, 4, DressCall.HarvestDream),
        new(GetDonutNum, 1, DressCall.GreatHarvestDream),
        [Items.BellStone, 2510003, 2510003, Items.LuckyClover]);

    /// <summary>
    /// Both private dreams have to be declared above this array: static fields are filled in the
    /// order of the text, so a dream moved below would still be null when its dress takes it.
    /// </summary>
    public static readonly DressDef[] Dresses =
    [
        new(980014, ("Moon-Thread Gown", "月糸のドレス"), 5, Health, 900, 180, DressSubEffect.DressExperience, 160, "midnight gown, silver moon",
            ("The night holds its breath", "夜が息をひそめる"), 22) { Second = (Dodges, 600, 100), Dream = ofTheMoon, Tone = Tone.Quiet },
        new(980015, ("Harvest Crown Dress", "実りの冠ドレス"), 5, Coins, 18, 5, DressSubEffect.GoldBoxes, 1, "golden dress, leaves, apples",
            ("Everything ripens", "すべてが実る"), 9) { Second = (Attack, 40, 8), Dream = ofHarvest, Tone = Tone.Grand },
    ];
}
