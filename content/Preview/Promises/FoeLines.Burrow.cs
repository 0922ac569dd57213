/*
 * Tests what is said about foes by playing it out: the key is the line, and its function joins a
 * battle, acts on foe or lamps, and returns what was seen and whether the line held. Most trials
 * compare hit points taken by one throw before a lamp changes and one after it. DarkAndLit does
 * this for two of them, while Acts plays a foe's own skill; both work on the field that the trial
 * has joined. That field is disposed when the function returns.
 */
using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Stage.Gimmicks;
using Vantoria.Game.Battle.Units.Enemies;

namespace Vantoria.Content.Preview.Promises;

// What is said of the Hush of the Lantern Burrow: each blow once by lamplight and once without.
internal static partial class FoeLines
{
    static readonly Dictionary<string, Func<Scene, (string Seen, bool IsKept)>> burrow = new()
    {
        ["Most blows miss it in the dark: light it up!"] = scene =>
        {
            using var field = scene.Join(out var mole);
            return DarkAndLit(field, mole);
        },
        ["Each sneeze puts out a lamp: fell it first!"] = scene =>
        {
            using var field = scene.Join(out var cold);
            var lamp = field.Battle.gimmickUnits.OfType<HillLamp>().First();
            // The lamp has to burn before the skill is played, or one that was dark anyway would
            // count as put out.
            if (!Shines())
                lamp.OnSwitch(true, true, false);
            Acts(field, cold);
            return ($"after its turn the lamp {(Shines() ? "still burns" : "is out")}", !Shines());

            bool Shines() => lamp.light!.Object.ActiveSelf;
        },
        ["Her lamps last two kicks: light her again!"] = scene =>
        {
            using var field = scene.Join(out var hen);
            var lamp = field.Battle.gimmickUnits.OfType<HillLamp>().First(lamp => lamp.light!.Covers(hen.Transform.Position));
            lamp.OnSwitch(true, true, false);
            Acts(field, hen);
            var lasts = lamp.IsOn;
            // Acts only plays the skill and lets time run, so the turn is counted up by hand
            // between her two acts.
            field.Battle.battleTurn++;
            Acts(field, hen);
            var isOut = !lamp.IsOn;
            // Comes last, as it switches the lamps itself and raises her hit points tenfold.
            var (seen, isKept) = DarkAndLit(field, hen);
            return ($"after her turn the lamp {(lasts ? "still burns" : "is out")}, after the next it {(isOut ? "is out" : "still burns")}; {seen}",
                lasts && isOut && isKept);
        },
        ["It shines for all around it: fell it last!"] = scene =>
        {
            using var field = scene.Join(out var bud);
            field.Seconds(.2f);
            var mole = field.Battle.enemyUnits.OfType<LightShyEnemyBattleController>()
                .MinBy(mole => MathF.Abs(mole.Transform.Position.Z - bud.Transform.Position.Z))!;
            // Read before the blow: a mole unseen from the start would prove nothing, so the
            // result demands seen first and unseen afterwards.
            var before = mole.IsSeen;
            field.Strike(bud, attack: 1e9f);
            field.Seconds(1);
            return ($"with it its neighbour is {(before ? "seen" : "not seen")}, without it {(mole.IsSeen ? "seen" : "not seen")}", before && !mole.IsSeen);
        },
        ["Syrup on your friends hurts it: light the loaf!"] = scene =>
        {
            using var field = scene.Join(out var twist);
            twist.hpPower *= 10;
            // This throw is not measured. The same is done after the syrup, so both measured
            // throws follow another one.
            ThrownFrom(field, twist, -2, 0);
            var hard = ThrownFrom(field, twist, -2, 0);
            var loaf = field.Battle.gimmickUnits.OfType<SugarLoaf>().Single();
            field.Battle.gimmickUnits.OfType<HillLamp>().First(lamp => lamp.light!.Covers(loaf.Transform.Position)).OnSwitch(true, true, false);
            field.Seconds(5);
            ThrownFrom(field, twist, -2, 0);
            return Compare("without syrup", hard, "with syrup", ThrownFrom(field, twist, -2, 0), (less, more) => less < more * .5f);
        },
        ["Struck, it goes out: light another lamp!"] = scene =>
        {
            using var field = scene.Join(out var light);
            light.hpPower *= 10;
            var burning = ThrownFrom(field, light, -3, 0);
            field.Seconds(.2f);
            var dark = ThrownFrom(field, light, -3, 0);
            field.Battle.gimmickUnits.OfType<HillLamp>().First().OnSwitch(true, true, false);
            field.Seconds(.2f);
            var lit = ThrownFrom(field, light, -3, 0);
            // With 100 while burning, 50 in the dark passes (below 60), and the other lamp must
            // then bring more than 75.
            return ($"burning {burning:0}, then {dark:0}, by another lamp {lit:0}", dark < burning * .6f && lit > dark * 1.5f);
        },
    };

    static (string, bool) DarkAndLit(Field field, QorBattleController2 foe)
    {
        // Ten times the hit points leave room for both throws, so that the first does not fell it
        // and cut the second short.
        foe.hpPower *= 10;
        var lamps = field.Battle.gimmickUnits.OfType<HillLamp>().ToArray();
        foreach (var lamp in lamps)
            lamp.OnSwitch(false, true, false);
        field.Seconds(.2f);
        var dark = ThrownFrom(field, foe, -2, 0);
        // First throws an exception if no lamp covers the place where the foe stands after the
        // dark throw.
        lamps.First(lamp => lamp.light!.Covers(foe.Transform.Position)).OnSwitch(true, true, false);
        field.Seconds(.2f);
        return Compare("in the dark", dark, "by lamplight", ThrownFrom(field, foe, -2, 0), (less, more) => less < more * .5f);
    }

    static void Acts(Field field, QorBattleController2 foe)
    {
        foe.SetNowMode(CharaMode.SecondSkill);
        ((QorEnemyBattleController2)foe).GoNormalSkill(0, true);
        // A fixed time, not a wait for the skill's end: a longer skill would still be running when
        // the caller reads the result.
        field.Seconds(3);
    }
}
