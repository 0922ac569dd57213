/*
 * Declares the two carriers of the Bottle Post and links each to its controller. Cork is set up by
 * ShowsHisLetter below, while Flask uses Office.Delivers and takes additional skills from
 * Office.Posts.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.BottlePost;
using static Vantoria.Content.Art.Clothing.AroundTheBody;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.LostThings;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The Bottle Post: carriers in glass.</summary>
internal static class BottlePost
{
    /// <summary>
    /// Has to stand above Family, since static fields are initialised from top to bottom and Cork's
    /// look reads it. Allotments has a tub with the same values, but it is a separate field: a
    /// change here doesn't reach it.
    /// </summary>
    static readonly Build tub = Build.Round with { Chest = .56f };

    public static readonly Family Family = Family.OfGuests("BottlePost", Blow.Deal,
    [
        new(260, ("Cork", "コーク"), ("Bottle carrier", "びんの配達人"), Water, 2, Tough, ("Rolled Letter", "巻いた手紙"), ("Another Ending", "べつの結末"), Ring)
        {
            // TallLetter isn't in the list of worn things but is added by Under, which only Cork's
            // look uses.
            Look = As(tub, Faces.Bright, new(0x5AB09A, 0x4E6A9A, 0xC8384A, Dye.Fair, 0xA86A3A), Manner.Round.In(AtEase, Rock), Letter, Tights, Crop,
                Bottle).Under([TallLetter]),
            Plays = By<QorAlibabaSalujaPlayerBattleController>(ShowsHisLetter),
        },
        new(261, ("Flask", "フラスク"), ("Express carrier", "速達の配達人"), Wood, 3, Swift, ("Wax Seal", "封蝋の印"), ("And the Next Address", "そして次の宛先"), Homing)
        {
            Look = As(Build.Tall with { Legs = .82f, Torso = .56f }, Faces.Bright, new(0x8AC07A, 0x7A5A9A, 0xE8504A, Dye.Olive, 0x3A2A3A),
                Manner.Tall.In(Ready, Hop), WaxSeal, Tights, Crop, ThinBottle),
            Plays = By<QorMorgianaPlayerBattleController>(Office.Delivers),
            MoreSkills = Office.Posts,
        },
    ]);

    /// <summary>The one that is made for him has no room for a cork above it.</summary>
    static void ShowsHisLetter(QorAlibabaSalujaPlayerBattleController unit, UnitDef who)
    {
        // The two lists set below go by position: the first renderer is on in both, the second
        // only with the weapon equipped. Keep them equally long, and change both when the order of
        // the renderers changes.
        Lines.Arms(unit.Object, who);
        (unit.m_SkinnedMeshRenderersForDefault, unit.m_SkinnedMeshRenderersForEquippedWeapon) = ([true, false], [true, true]);
    }
}
