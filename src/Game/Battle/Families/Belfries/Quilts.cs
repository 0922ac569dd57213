namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>Wraps its unit up when a battle begins, and shows the quilts that are left.</summary>
public class Quilts : QorCharacterComponentBase, IRinged
{
    public ThingRing ring = new();

    int IRinged.ThingsInRing => userBC.Alive()?.IsRunning() == true ? Wearer?.ATFieldSystem.FieldCount ?? 0 : 0;

    IQuilted? Wearer => userBC.Alive() as IQuilted;

    void WrapUp() => Wearer?.ATFieldSystem.Init(userBC, Wearer.fieldLevel);

    protected override void CreationStep()
    {
        base.CreationStep();
        if (userBC.Alive() is not { } unit || Wearer is not { ATFieldSystem: var quilts })
            return;
        if (unit is not QorPlayerBattleController2 member)
            return;
        member.OnBattleInitialize.Add(WrapUp);
        member.OnBattleRetry.Add(WrapUp);
        member.OnSkillPreView.Add(WrapUp);
        member.OnContinue.Add(_ => WrapUp());
    }

    /// <summary>The level of an enemy is that of its stage, which is known by now.</summary>
    protected override void StartStep()
    {
        if (userBC.Alive() is QorEnemyBattleController2)
            WrapUp();
    }
}
