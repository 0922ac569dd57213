/*
 * Sets up three guests as toy soldiers, each with a look, a battle role and further skills. Unlike
 * the Terraces, which go through helpers of their own, these entries call By directly with one
 * setup method each from Guardsmen. That class also supplies their skills, so an entry here mostly
 * decides which pieces belong together.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.ToyGuard;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.ToyBox;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The Moth-Eaten Guard: toy soldiers out of an old box, on their way to be mended.</summary>
internal static class ToyGuard
{
    /// <summary>
    /// Fray needs the most care: LooseArm in the look, Guardsmen.Arms and Guardsmen.HasLooseArm on
    /// the body all concern the same arm, so keep them together. No PlayedBy follows the table, so
    /// each entry has to name its own role in Plays.
    /// </summary>
    public static readonly Family Family = Family.OfGuests("ToyGuard", Blow.Stamp,
    [
        new(343, ("Tuft", "タフト"), ("Plume bearer", "羽かざり持ち"), Flame, 2, Tough, ("Button Brush", "ボタンブラシ"),
            ("As If Nothing Had Been", "何もなかったかのように"), Ring)
        {
            // MothHoles is worn by all three soldiers and ties the family together. A haircut may
            // be left out, as Nap does under his busby.
            Look = As(Build.Small, Faces.Stern, new(0xE8503F, 0x3E5A9A, 0xF0B83A, Dye.Rosy, 0x4A3048), Manner.Small.In(Proud, Polish), ButtonBrush,
                Suit, Crop, MothHoles, GreatPlume),
            Plays = By<QorVerozaGilBattleController>(Guardsmen.Polishes), MoreSkills = Guardsmen.Salutes,
        },
        new(344, ("Fray", "フレイ"), ("Drummer", "鼓手"), Wood, 2, Swift, ("Drumstick", "太鼓のばち"), ("Arms Away", "腕、投げ"), Line)
        {
            Look = As(Build.Common, Faces.Winking, new(0x3E9A8A, 0xC84A4A, 0xF0B83A, Dye.Fair, 0xB87A4A), Manner.Common.In(Ready, Shuffle), Drumstick,
                Suit, Crop, MothHoles, LooseArm, Drum, PaperHat),
            Plays = By<QorVerozaShirouBattleController>(Guardsmen.HangsByAThread), MoreSkills = Guardsmen.Arms, Body = Guardsmen.HasLooseArm,
        },
        new(345, ("Nap", "ナップ"), ("Sentry", "歩哨"), Water, 1, Strong, ("Cork Gun", "コルク銃"), ("Worn Smooth", "すりきれ"), Shove)
        {
            Look = As(Build.Broad, Faces.Sleepy, new(0x5A5A86, 0x4E8AC0, 0xE8A04A, Dye.Tan, 0x3A3048), Manner.Broad.In(Shouldered, Yawn), CorkGun,
                Suit, MothHoles, WornBusby),
            Plays = By<QorVerozaVadirolGirlBattleController>(Guardsmen.WearsThin), MoreSkills = Guardsmen.BrushesUp,
        },
    ]);
}
