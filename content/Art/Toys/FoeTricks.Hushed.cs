using Vantoria.Content.Skills.Crafts;
using Vantoria.Content.World;

namespace Vantoria.Content.Art.Toys;

// Those who took a companion's voice, and its trade with it.
internal static partial class FoeTricks
{
    static readonly Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> hushed = new()
    {
        ["P_HushedOtter"] = Is<QorAcceleratorEnemyBattleController2>(otter => otter.reflectDamageSkillName = Wards.Own(Units.Named("Otter"), "Splash")),
        ["P_HushedBramble"] = Is<QorBehemothEnemyBattleController2>(hedge =>
        {
            Wards.Surround(hedge.Object, hedge.shields, "Bramble", .42f, 1.6f, 0, from: -90);
            hedge.maxShieldCount = 3;
            (hedge.shields.buffDamageSkillName, hedge.shields.buffDamageBreakSkillName) =
                (Wards.Own(Units.Named("Bramble"), "Hurdle"), Wards.Own(Units.Named("Bramble"), "LastHurdle"));
        }),
    };
}
