namespace Vantoria.Game.Battle.Skills.Moves.Forces;

/// <summary>
/// Pushes the unit at the top of the chain towards its target, whatever way it was flying: it may just have bounced off him. It looks there until the
/// skill is over.
/// </summary>
public class QorSkillTargetForceElement : QorSkillBaseElement2
{
    public float forcePower;

    DirMode? tempDirMode;

    public override void RunElement()
    {
        if (recoveryFlag || GetTopOwnerBattleController() is not { isTargetPos: true } unit || !unit.IsRunning())
            return;
        tempDirMode ??= unit.dirMode;
        unit.SetDirMode(DirMode.Free, true);
        var way = unit.GetEnemyTargetPoint() - unit.Transform.Position;
        unit.Transform.Rotation = Maths.Look(way);
        if (unit.myRigidbody.Alive() is not { } body)
            return;
        body.Stop();
        body.AddImpulse(Maths.Normal(way) * forcePower);
    }

    public override void StopElement()
    {
        base.StopElement();
        GiveBack();
    }

    public override void EndElement()
    {
        base.EndElement();
        GiveBack();
    }

    void GiveBack()
    {
        if (tempDirMode is { } mode)
            GetTopOwnerBattleController()?.SetDirMode(mode, true);
        tempDirMode = null;
    }
}
