using Vantoria.Content.World;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Content.Preview.Trials;

// What the game tells whoever reads: what to do on the way to the enemies, and whom not to send.
internal sealed partial class Marksman
{
    /// <summary>How near the middle of a companion has to come to a coin, or to a cell that swallows it.</summary>
    const float Grasp = .9f;

    const int StepOfAngle = 4, Steepest = 84;

    /// <summary>
    /// First of all catches the coins of a mission and flies through the cell of a feat, as long as they are missing; and feeds no enemy with its
    /// favourite attribute.
    /// </summary>
    public bool IsAttentive { get; init; }

    static QorBattleController2? WhoFeedsNobody(QorBattleManager battle) =>
        battle.enemyUnits.Find(foe => foe.Alive()?.IsRunning() == true && foe is QorSSSAlienEnemyBattleController) is QorSSSAlienEnemyBattleController eater
            ? battle.playerUnits.Find(unit => IsWaiting(unit) && !eater.IsRecoveryAttribute(unit.GetAtkAttribute())) : null;

    /// <returns>The throw that passes most of it; null when nothing is missing, or out of reach.</returns>
    static (float Length, float Angle)? WayThroughMissing(QorBattleManager battle, Vector3 from)
    {
        Vector3[] missing = [.. MissingCoins(battle).Concat(MissingCells(battle)).Select(thing => thing.Transform.Position)];
        var (most, best) = (0, default((float, float)?));
        if (missing.Length == 0)
            return null;
        foreach (var pull in pulls)
        {
            for (var degrees = 0; degrees <= Steepest; degrees += StepOfAngle)
            {
                var (length, angle) = (pull * battle.maxPullDistance, degrees * MathF.PI / 180);
                var launch = angle + battle.shotHoseiAngle * MathF.PI / 180;
                var passed = Passed(missing, from, new Vector3(0, MathF.Sin(launch), MathF.Cos(launch)) * length * battle.shotPower);
                if (passed > most)
                    (most, best) = (passed, (length, angle));
            }
        }
        return best;
    }

    static IEnumerable<QorBattleController2> MissingCoins(QorBattleManager battle)
    {
        var record = Run.BattleData;
        return Array.IndexOf(record.missions ?? [], (int)Mission.GetCoin) is >= 0 and var place
            && record.GetTotalCrownCount() < record.missionValues![place]
            ? battle.coinUnits.Where(coin => coin.Alive() is QorCoinBattleController2 { isHit: false }) : [];
    }

    static IEnumerable<QorBattleController2> MissingCells(QorBattleManager battle) =>
        battle.Frontier.Kind is FrontierBattleType.Technic or FrontierBattleType.Boss && battle.GetFrontierAchieveFlagList()[Planets.ThroughCell] == 0
            ? battle.gimmickUnits.OfType<QorFrontierWormholeInGimmickBattleController>().Where(cell => cell != null) : [];

    /// <returns>Number of things that a flight passes before it meets anybody, or a wall.</returns>
    static int Passed(Vector3[] things, Vector3 from, Vector3 velocity)
    {
        var passed = new HashSet<int>();
        var (last, ends) = (from, walls | Layers.Mask((int)Layer.Enemy));
        for (var time = SampleTime; time < LongestFlight; time += SampleTime)
        {
            var next = from + velocity * time + PhysicsWorld.Gravity * (time * time / 2);
            if (PhysicsWorld.SphereCast(last, Slim, next - last, out _, Vector3.Distance(last, next), ends, TriggerHits.Ignore))
                break;
            for (var i = 0; i < things.Length; i++)
            {
                if (Vector3.Distance(things[i], next) < Grasp)
                    passed.Add(i);
            }
            last = next;
        }
        return passed.Count;
    }
}
