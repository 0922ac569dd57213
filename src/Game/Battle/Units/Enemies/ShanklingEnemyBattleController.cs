using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>
/// Shankling: Sits on a terrace. Under a heavy blow it stays where it is and bears it; a light one sends it sledging down, into all who stand below.
/// </summary>
public class ShanklingEnemyBattleController : QorEnemyBattleController2
{
    /// <summary>So high a terrace is at least, units.</summary>
    const float Step = .5f;

    /// <summary>Units a second, and from the foot of the terraces to where it stops.</summary>
    const float Speed = 7, Runs = 2.1f;

    /// <summary>So near it runs into somebody.</summary>
    const float Touch = .9f;

    /// <summary>From the middle of a step to whoever leans against it.</summary>
    const float Beside = 1.5f;

    /// <summary>Share of a light blow that it feels: the rest takes it along.</summary>
    public float feelsLight = .5f;

    public string sledgesSkillName = "";

    readonly List<QorBattleController2> bumped = [];

    ButtonTerrace? terrace;

    /// <summary>Along the stage; null while it sits.</summary>
    internal float? goal;

    /// <summary>Once it is down, the steps lie behind it.</summary>
    internal override float PushedAtMost =>
        Transform.Position.Y < Step && LowestStep() is { } step ? step.Transform.Position.Z - Beside : base.PushedAtMost;

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        if (sledgesSkillName != "")
            abnames.Add(sledgesSkillName);
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (goal is { } end && !IsInHitStop())
            Sledge(end);
    }

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        if (damage <= 0 || goal == null && Transform.Position.Y < Step || HeavyBlows.IsHeavy(hit.TopAssailantBc))
            return null;
        (damage, attributeDamage) = (MathF.Max(damage * feelsLight, 1), attributeDamage * feelsLight);
        if (goal == null)
            SetOff();
        return null;
    }

    static ButtonTerrace? LowestStep() => QorBattleManager.Instance.gimmickUnits.OfType<ButtonTerrace>().MinBy(step => step.Transform.Position.Z);

    void SetOff()
    {
        if ((terrace = LowestStep()) == null)
            return;
        bumped.Clear();
        (goal, isPerched) = (terrace.Transform.Position.Z - Runs - Touch, true);
        GoDirectSkill(sledgesSkillName, false, false);
    }

    /// <summary>It only goes ahead; down it falls by itself, from step to step.</summary>
    void Sledge(float end)
    {
        if (!IsRunning())
        {
            goal = null;
            return;
        }
        var z = MathF.Max(Transform.Position.Z - Speed * Time.Frame, end);
        Transform.Position = Transform.Position with { Z = z };
        foreach (var unit in QorBattleManager.Instance.enemyUnits)
        {
            if (unit == this || unit.Alive()?.IsRunning() != true || bumped.Contains(unit)
                || MathF.Abs(unit.Transform.Position.Z - z) > Touch || unit.Transform.Position.Y > Transform.Position.Y + Step * 2)
                continue;
            bumped.Add(unit);
            terrace.Alive()?.Bump(unit.GetTargetPoint());
        }
        if (z == end)
            goal = null;
    }
}
