using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>
/// Shankling: Sits on a terrace. Under a heavy blow it stays where it is and bears it; a light one sends it sledging down, away from whoever struck it,
/// and the knock goes on through all who stand on that side.
/// </summary>
public class ShanklingEnemyBattleController : QorEnemyBattleController2
{
    /// <summary>So high a terrace is at least, units.</summary>
    const float Step = .5f;

    /// <summary>Units a second.</summary>
    const float Speed = 8;

    /// <summary>How far it sledges where nobody is in its way, and how far the knock goes.</summary>
    const float Runs = 1.6f, Knocks = 8;

    /// <summary>Between it and whoever it has run into.</summary>
    const float Beside = 1.4f;

    /// <summary>Share of a light blow that it feels: the rest takes it along.</summary>
    public float feelsLight = .5f;

    public string sledgesSkillName = "";

    /// <summary>How far the knock has come; below 0 while it sits.</summary>
    float knocked = -1;

    float from, way, runs;

    internal bool IsSledging => knocked >= 0;

    bool SitsHigh => Transform.Position.Y >= Step;

    protected override void FrameStep()
    {
        base.FrameStep();
        if (IsSledging && !IsInHitStop())
            Sledge();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        // Down on the ground it is a button like any other.
        if (nowMode == CharaMode.Standby && !SitsHigh)
            hintText = 0;
    }

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        if (damage <= 0 || !IsSledging && !SitsHigh || !HeavyBlows.IsLight(hit.TopAssailantBc))
            return null;
        Feel(feelsLight, ref damage, ref attributeDamage);
        if (!IsSledging)
            SetOff(hit.TopAssailantBc!.Transform.Position.Z);
        return null;
    }

    void SetOff(float assailant)
    {
        (knocked, from, hintText) = (0, Transform.Position.Z, 0);
        way = assailant > from ? -1 : 1;
        runs = QorBattleManager.Instance.enemyUnits.Min(Between) ?? Runs;
        GoDirectSkill(sledgesSkillName, false, false);
    }

    /// <returns>How far it sledges until it touches the other; null for whoever isn't in its way.</returns>
    float? Between(QorBattleController2? unit) =>
        unit.Alive() is { } other && other != this && other.IsRunning() && (other.Transform.Position.Z - from) * way is > 0 and var ahead
            ? MathF.Max(ahead - Beside, 0) : null;

    /// <summary>It only goes ahead; down it falls by itself.</summary>
    void Sledge()
    {
        var before = knocked;
        knocked += Speed * Time.Frame;
        if (!IsRunning() || before > Knocks)
        {
            knocked = -1;
            return;
        }
        Transform.Position = Transform.Position with { Z = from + way * MathF.Min(knocked, runs) };
        var battle = QorBattleManager.Instance;
        var terrace = battle.gimmickUnits.OfType<ButtonTerrace>().FirstOrDefault();
        foreach (var unit in battle.enemyUnits)
        {
            // As soon as it touches the first, and from there on from one to the next.
            if (Between(unit) is { } touched && touched >= before && touched < knocked)
                terrace.Alive()?.Bump(unit!.GetTargetPoint());
        }
    }
}
