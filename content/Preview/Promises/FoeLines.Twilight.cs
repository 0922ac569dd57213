/*
 * Plays the lines about foes that the blows of one side hurt most. `BothSides` lets two companions
 * tap the foe, each alone in a fresh battle on its usual stage, and compares what they take. A
 * line holds if the first takes something and the second more than 1.5 times as much: 100 and 160
 * keep it, 100 and 140 do not.
 */
using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Promises;

// What is said of those who are made of light, or of none: a companion of each side taps beside them.
internal static partial class FoeLines
{
    static readonly Dictionary<string, Func<Scene, (string Seen, bool IsKept)>> twilight = new()
    {
        ["Dark blows hurt it most!"] = scene => BothSides(scene, "Sooty Tam", "Bleached Tam"),
        ["Light blows hurt it most!"] = scene => BothSides(scene, "Bleached Tam", "Sooty Tam"),
    };

    static (string, bool) BothSides(Scene scene, string other, string same)
    {
        return Compare(same, Tapped(same), other, Tapped(other), (less, more) => less > 0 && more > less * 1.5f);

        float Tapped(string name)
        {
            const float health = 1e6f;
            var who = Units.Named(name);
            using var field = new Field(scene.OutFolder, scene.Usual.Stage.Id, scene.Usual.Wave, party: [who.Job], hasHelper: false);
            Rehearsal.HideWeakSpots(field.Battle);
            var foe = field.Battle.enemyUnits.OfType<QorEnemyBattleController2>().First(unit => unit.popEnemyID == scene.Who.Id);
            (foe.hpMaxPower, foe.hpPower) = (health, health);
            var rehearsal = new Rehearsal(field.Battle);
            rehearsal.PlayAt(rehearsal.Member(who), true, foe.Transform.Position - new Vector3(0, 0, 2), () => { });
            return health - foe.hpPower;
        }
    }
}
