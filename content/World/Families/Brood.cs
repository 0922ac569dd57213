/*
 * Describes a single guest, a broody hen, whose battle side comes in two halves that belong
 * together: Henhouse.HasChicks sets up her controller, and Henhouse.Chicks gives the further
 * skills.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.Brood;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.ToyBox;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;

namespace Vantoria.Content.World.Families;

/// <summary>She lives under every hedge for a while, until the eggs are chicks.</summary>
internal static class Brood
{
    /// <summary>
    /// One row, built once when the class is first used. Its number, 62, is repeated by no other
    /// family here. Her look goes through Whole, which takes plain colours, without the Dye that
    /// the rows with As carry.
    /// </summary>
    public static readonly Family Family = Family.OfGuests("Brood", Blow.Peck,
    [
        new(62, ("Mother Brood", "抱き親"), ("Broody hen", "抱きどり"), Wood, 3, Tough, ("Knitting Basket", "編みものかご"), ("One Peck Each", "ひとつつきずつ"), Homing)
        {
            Knows = Craft.Sewing,
            Look = Whole(Build.Round, Faces.Sleepy, new(0xF0D8B0, 0xA8506E, 0xF2B84A), Manner.Round.In(AtEase, Rock),
                KnittingBasket, BroodyHen, Shawl),
            Plays = By<QorVadedezAvevedBattleController>(Henhouse.HasChicks), MoreSkills = Henhouse.Chicks,
        },
    ]);
}
