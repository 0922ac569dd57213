namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>Wraps its unit up when a battle begins, and shows the quilts that are left.</summary>
public class Quilts : QorCharacterComponentBase
{
    public ThingRing ring = new();

    IQuilted? Wearer => userBC.Alive() as IQuilted;

    void WrapUp() => Wearer?.ATFieldSystem.Init(userBC, Wearer.fieldLevel);

    protected override void CreationStep()
    {
        base.CreationStep();
        if (userBC.Alive() is not { } unit || Wearer is not { ATFieldSystem: var quilts })
            return;
        unit.OnResume.Add(quilts.Resume);
        // Late: by now those of a battle that begins are on.
        unit.OnLateRecovery.Add(quilts.Recovery);
        if (unit is not QorPlayerBattleController2 member)
            return;
        member.OnBattleInitialize.Add(WrapUp);
        member.OnBattleRetry.Add(WrapUp);
        member.OnContinue.Add(_ => WrapUp());
    }

    /// <summary>The level of an enemy is that of its stage, which is known by now.</summary>
    protected override void StartStep()
    {
        if (userBC.Alive() is QorEnemyBattleController2)
            WrapUp();
    }

    protected override void FrameStep() => ring.Show(userBC.Alive()?.IsRunning() == true ? Wearer?.ATFieldSystem.FieldCount ?? 0 : 0);

    protected override void LateStep()
    {
        if (userBC.Alive() is { } unit)
            ring.LateUpdate(unit);
    }

    protected override void DisableStep() => ring.OnDisable();
}
