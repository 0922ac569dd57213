namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Ebbling, Buoyback and others who live by the tide: at one hour they feel every blow, at the other hardly any.</summary>
public class TidalEnemyBattleController : QorEnemyBattleController2
{
    /// <summary>Shares of a blow that it feels under water, and on dry ground.</summary>
    public float deepFeels = .2f, dryFeels = 1.2f;

    /// <summary>Depth to which a floating one hangs in the water; 0 for one that stays on the ground.</summary>
    public float draught;

    /// <summary>Played in place of the usual pain while it hardly feels anything; and what a throw costs that is wasted on it.</summary>
    public string guardsSkillName = "", inVainSkillName = "";

    /// <summary>What of it is seen only while it is soft.</summary>
    public Transform[] comesOut = [];

    /// <summary>Share to which that has come out.</summary>
    float? outside;

    protected static bool IsDeep => TidalWaveStage.Tide.Alive()?.IsHigh == true;

    protected float Feels => IsDeep ? deepFeels : dryFeels;

    /// <summary>A throw at it would be wasted now.</summary>
    internal bool IsGuarded => Feels < 1;

    protected override void FrameStep()
    {
        base.FrameStep();
        if (draught <= 0 || nowMode != CharaMode.Standby || IsInHitStop() || mySkillManager.Alive()?.runMoving == true || TidalWaveStage.Tide.Alive() is not { } tide)
            return;
        var height = MathF.Max(tide.Surface - draught, 0);
        if (height != Transform.Position.Y)
            Transform.Position = Transform.Position with { Y = height };
    }

    /// <summary>After its clips, which move the same nodes.</summary>
    protected override void LateStep()
    {
        base.LateStep();
        if (comesOut.Length == 0)
            return;
        const float hidden = .12f, speed = 3;
        var (goal, step) = (IsGuarded ? hidden : 1, speed * Time.Frame);
        outside = outside is { } now ? now + Math.Clamp(goal - now, -step, step) : goal;
        foreach (var node in comesOut)
            node.Alive()?.LocalScale = new(outside.Value);
    }

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        if (damage <= 0)
            return null;
        if (IsGuarded && inVainSkillName != "" && hit.TopAssailantBc.Alive() is { nowMode: CharaMode.Shot } thrown
            && thrown == QorBattleManager.Instance.nowShotPlayer && IsFirstBlow())
        {
            GoDirectSkill(inVainSkillName, false, false);
        }
        Feel(Feels, ref damage, ref attributeDamage);
        return null;
    }

    public override string? getNormalDamageSkillName() => IsGuarded && guardsSkillName != "" ? guardsSkillName : base.getNormalDamageSkillName();
}
