using Vantoria.Content.Skills;

namespace Vantoria.Content.Art.Toys;

// Those who come out behind the last wave.
internal static partial class FoeTricks
{
    static Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> Latecomers => new()
    {
        // Without the claw she only stamps, and without the jug there is nothing to drink.
        ["P_MotherPinch"] = Is<QorExEnemyBattleController2>(crab => Without(crab, "P_MotherPinch", lost: 0, instead: 2)),
        ["P_OldSqueeze"] = Is<QorExEnemyBattleController2>(press => Without(press, "P_OldSqueeze", lost: 1, instead: 2)),
        ["P_TollTaker"] = Is<QorStepGutsEnemyBattleController>(troll =>
        {
            troll.GutsHpRate = [66, 33];
            troll.MutekiTime = .4f;
            troll.MutekiStartSkillName = Hop;
            troll.MutekiDamageSkillName = Clink;
        }),
    };

    /// <summary>Once its first part is off, an act gives way to another.</summary>
    static void Without(QorExEnemyBattleController2 foe, string model, int lost, int instead)
    {
        string[] acts = [.. FoeSkills.Names(model)];
        foe.exNormalSkillSets = [new() { normalSkillSets = [.. acts.Select(act => Row(act))] }];
        foe.exSwitchSkillSets = [new()
        {
            skillSwitchType = EnemyAI.PartsBreake,
            skillSwitchParameter = 1,
            skillSwitchBefore = acts[lost],
            skillSwitchAfter = acts[instead],
        }];
    }
}
