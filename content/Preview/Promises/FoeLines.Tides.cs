/*
 * Plays the lines about a foe whose softness turns with the tide. `tides` maps the exact wording
 * of a line to its trial, which `Play` looks up and runs. `DeepAndDry` throws the same blow at the
 * foe at high water and on the sand, and the line decides which must be less than half of the
 * other.
 */
using Vantoria.Content.Preview.Trials;
using Vantoria.Game.Battle.Stage;

namespace Vantoria.Content.Preview.Promises;

// What is said of the Hush of the Tide Marble: each blow once at high water and once on the sand.
internal static partial class FoeLines
{
    static readonly Dictionary<string, Func<Scene, (string Seen, bool IsKept)>> tides = new()
    {
        ["It hides under water: strike it at ebb!"] = scene => DeepAndDry(scene, (deep, dry) => deep < dry * .5f),
        ["The ebb draws it out of its horn: strike then!"] = scene => DeepAndDry(scene, (deep, dry) => deep < dry * .5f),
        ["Hard on the sand: strike it while it floats!"] = scene => DeepAndDry(scene, (deep, dry) => dry < deep * .5f),
        ["Gravy on your friends hurts it: tip the boat!"] = scene => SoftensWith(scene, "Gravy Boat", "gravy"),
        ["Strike at ebb: then it takes more damage!"] = scene =>
        {
            using var field = scene.Join(out _);
            var friend = field.Land(TidalWaveStage.Tide!.Transform.Position + new Vector3(0, 0, 4));
            var before = friend.Transform.Position.Z;
            // A turn is played before the water is looked at, so that `way` covers at least one;
            // it is positive when the friend has moved towards lower Z.
            do
            {
                field.Battle.StartRoutine("tide", field.Battle.nowWaveScr!.StartGimmickTurn(field.Battle.battleTurn, field.Battle.nowWaveIndex));
                field.Seconds(4);
            }
            while (TidalWaveStage.Tide!.IsHigh);
            var way = before - friend.Transform.Position.Z;
            var (seen, isBare) = DeepAndDry(scene, (deep, dry) => deep < dry * .5f);
            return ($"the ebb draws by {way:0.#}; {seen}", way > 1 && isBare);
        },
    };

    static (string, bool) DeepAndDry(Scene scene, Func<float, float, bool> isSo)
    {
        using var field = scene.Join(out var foe);
        // Enough hit points to measure the second blow after the first.
        foe.hpPower *= 10;
        return Compare("at high water", At(high: true), "on the sand", At(high: false), isSo);

        float At(bool high)
        {
            while (TidalWaveStage.Tide!.IsHigh != high)
                TidalWaveStage.Tide.NextLevel();
            return ThrownFrom(field, foe, -2, 0);
        }
    }
}
