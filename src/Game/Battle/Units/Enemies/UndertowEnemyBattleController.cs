using System.Collections;

namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>The Undertow: Each ebb draws everybody one place back from the others. Bare sand is the only place where it can be got hold of.</summary>
public class UndertowEnemyBattleController : TidalEnemyBattleController, ITidal
{
    const float DrawTime = .7f;

    /// <summary>How far it draws, and where the water ends, counted from the middle of the wave.</summary>
    public float way = 1.9f, first, last;

    public string drawsSkillName = "";

    public bool Awaits(TideClock tide) => tide.HasFallen;

    public IEnumerator MeetTide(TideClock tide)
    {
        if (!tide.HasFallen)
            yield break;
        GoDirectSkill(drawsSkillName, false, false);
        var middle = tide.Transform.Position.Z;
        var drawn = new List<(QorBattleController2 Unit, float From, float To)>();
        foreach (var unit in QorBattleManager.Instance.playerUnits)
            Take(unit, -way);
        foreach (var unit in QorBattleManager.Instance.enemyUnits)
            Take(unit, way);
        for (var time = 0f; time < DrawTime; time += Time.Frame)
        {
            yield return null;
            var share = MathF.Min((time + Time.Frame) / DrawTime, 1);
            foreach (var (unit, from, to) in drawn)
            {
                if (unit.Alive() is { } one && one.IsRunning())
                    one.Transform.Position = one.Transform.Position with { Z = from + (to - from) * share * (2 - share) };
            }
        }

        void Take(QorBattleController2? entry, float by)
        {
            if (entry.Alive() is not { } unit || unit == this || !unit.IsRunning() || unit.Transform.Position.Z - middle is var z && (z < first || z > last))
                return;
            drawn.Add((unit, unit.Transform.Position.Z, middle + Math.Clamp(z + by, first, last)));
        }
    }
}
