using Vantoria.Content.Skills;
using Vantoria.Game.Battle.Families.BottlePost;
using Vantoria.Game.Battle.Families.WashingLine;
using Vantoria.Game.Battle.Families.WeatherHouse;

namespace Vantoria.Content.Art.Toys;

// What followed the guests of a barometer, a washing line and a post bag.
internal static partial class FoeTricks
{
    static readonly Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> followers = new()
    {
        ["P_WetBlanket"] = Is<QorGriamoreEnemyBattleController>(blanket =>
        {
            // Two blows run off it, and then it turns inside out.
            var umbrella = blanket.Object.Child("Umbrella").At(0, 1.9f);
            SkillScore.Model(umbrella, "Umber", .9f);
            umbrella.SetActive(false);
            (blanket.shieldObject, blanket.shieldBrokenSkillName) = (umbrella, Cracks);
            blanket.Object.With<QorATFieldData>(drips => (drips.m_ShieldSkillName, drips.m_BreakShieldSkillName) = (CommonSkills.Foes + ":Muffled", CommonSkills.Foes + ":Muffled"));
        }),
        // Something over its head is nothing new to it.
        ["P_StraySheet"] = Is<QorBeastTitanEnemyBattleController>(sheet => sheet.m_DownHitPowerRate = .2f),
        ["P_Undelivered"] = Is<QorYorishiroEnemyBattleController>(parcel =>
            (parcel.m_IndexMaterialForBodyLight, parcel.PropertyNameForBodyLight, parcel.m_StartDelayTimeForBodyLight, parcel.m_AnimationTimeForBodyLight) = (0, "_EdgeCol", .1f, .35f)),
    };
}
