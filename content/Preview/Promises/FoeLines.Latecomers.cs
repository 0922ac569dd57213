/*
 * Plays out lines about foes and measures whether they hold, mostly by doing the same thing twice
 * with one change between. Trials with a breakable part or a toll use a Meeting, which holds foe,
 * companion and field; the others join a field and act on its gimmicks or on the foe. BreakPart
 * makes the change for the first kind, and PlayInItsPlace then repeats the same act by its index.
 * Amounts are differences in hit points, so the starting value has to be set or read anew before a
 * measured act.
 */
using Vantoria.Content.Preview.Trials;
using Vantoria.Game.Battle.Families.Trades;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Content.Preview.Promises;

// What is said of those who wait behind a last wave, and of the guardians and sweets of the first planets.
internal static partial class FoeLines
{
    static readonly Dictionary<string, Func<Scene, (string Seen, bool IsKept)>> latecomers = new()
    {
        ["The crab's mother! Knock off her big claw!"] = scene =>
        {
            using var meeting = scene.Meet();
            var whole = LostBy(meeting, 0);
            BreakPart(meeting);
            // The second act runs while the arguments are evaluated, after the part is broken. If
            // she took 100 before, 79 passes and 80 does not.
            return Compare("with it she takes", whole, "without it", LostBy(meeting, 0), (more, less) => less < more * .8f);
        },
        ["The press drinks to heal: smash its jug!"] = scene =>
        {
            using var meeting = scene.Meet();
            var whole = Healed();
            BreakPart(meeting);
            return Compare("from its jug it gets back", whole, "without it", Healed(), (more, none) => more > 0 && none <= 0);

            float Healed()
            {
                // Half of its hit points both times: there is room to heal, and the two results
                // start from the same value. A loss comes out negative and counts as no healing.
                var before = meeting.Foe.hpPower = meeting.Foe.GetMaxHp() / 2;
                PlayInItsPlace(meeting, 1);
                return meeting.Foe.hpPower - before;
            }
        },
        ["One blow takes a third of his HP at most!"] = TakesAThird,
        ["Each toll cracks it: later blows do more!"] = scene =>
        {
            using var meeting = scene.Meet();
            var whole = meeting.Hit(.05f);
            meeting.Act(0);
            return Compare("before its toll a blow takes", whole, "after it", meeting.Hit(.05f), (less, more) => more > less * 1.1f);
        },
        ["Knock the kettle onto Dame Latchkey!"] = scene =>
        {
            using var field = scene.Join(out var dame);
            var before = dame.hpPower;
            // Matched by the start of its name, so anything appended to the name does no harm.
            var kettle = field.Battle.gimmickUnits.First(unit => unit!.Object.Name.StartsWith("Hanging Kettle", StringComparison.Ordinal));
            ((QorGimmickBattleController2)kettle!).SetGimmickDead();
            field.Seconds(4);
            return ($"the kettle takes {(before - dame.hpPower) / dame.GetMaxHp():0%} of her hit points", dame.hpPower < before * .95f);
        },
        ["Nougat on your friends hurts it: knock the pot!"] = scene => SoftensWith(scene, "Nougat Pot", "nougat"),
        ["Catch the fruit before the giant eats it!"] = scene =>
        {
            using var field = scene.Join(out var giant);
            var half = giant.hpPower = giant.GetMaxHp() / 2;
            Acts();
            var hungry = giant.hpPower - half;
            // Only ten above its defence, so that the blow costs the giant little.
            field.Strike(giant, attack: giant.GetDefPower() + 10);
            field.Seconds(2);
            // The party has a kick to catch it.
            Acts();
            field.Battle.battleTurn++;
            // Read again after the act in between, so that only the last act counts as healing
            // with a fruit.
            half = giant.hpPower;
            Acts();
            return Compare("with nothing on the ground it gets back", hungry, "with a fruit", giant.hpPower - half, (none, some) => none <= 0 && some > 0);

            // Hides the Acts that takes a field and a foe for the whole of this trial, and waits
            // 2.5 seconds instead of 3.
            void Acts()
            {
                giant.SetNowMode(CharaMode.SecondSkill);
                ((QorEnemyBattleController2)giant).GoNormalSkill(0, true);
                field.Seconds(2.5f);
            }
        },
    };

    static void BreakPart(Meeting meeting)
    {
        var (foe, part) = (meeting.Foe, meeting.Foe.PartGroup(1)!);
        // Gives up after 20 blows without an error; if the part still holds, it is the caller's
        // comparison that has to show it.
        for (var blow = 0; blow < 20 && !part.IsDead(); blow++)
        {
            // Refilled before each blow, so that the foe itself does not fall before its part.
            foe.hpPower = foe.GetMaxHp();
            foe.AddDamage(new(meeting.Companion, foe.GetDefPower() + 200, AttributeType.None, PartsType.Parts1, foe.Transform.Position, false, 1, null,
                Field.Sure, false, false, true, AttackFeature.None, false, 0));
            meeting.Field.Seconds(.3f);
        }
    }

    /// <summary>The act, or what it plays instead by now.</summary>
    static void PlayInItsPlace(Meeting meeting, int act)
    {
        var foe = (QorExEnemyBattleController2)meeting.Foe;
        foe.SetNowMode(CharaMode.SecondSkill);
        foe.goSkill(foe.checkSwitchSkill(foe.normalSkillNames[act])!, true, false);
        meeting.Field.Seconds(2.5f);
    }

    /// <summary>
    /// The companion is reset and healed first, so an earlier act does not count: with 500 at most
    /// and 380 left, it returns 120.
    /// </summary>
    static float LostBy(Meeting meeting, int act)
    {
        var companion = meeting.Companion;
        companion.SetNowMode(CharaMode.Standby);
        companion.GetAvatar()!.SetColliderLayer((int)Layer.Player);
        companion.hpPower = companion.GetMaxHp();
        PlayInItsPlace(meeting, act);
        return companion.GetMaxHp() - companion.hpPower;
    }
}
