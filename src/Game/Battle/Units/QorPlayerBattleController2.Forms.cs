namespace Vantoria.Game.Battle.Units;

// Units with two forms; each form is a unit of its own.
public partial class QorPlayerBattleController2
{
    public virtual void StartTransform(bool invisibleStart, string? afterSkillName, float offsetY) => throw new NotImplementedException();

    /// <summary>The other form.</summary>
    public QorPlayerBattleController2? GetTransformPlayerBattleController() => throw new NotImplementedException();

    /// <summary>The form that was brought into battle.</summary>
    public QorPlayerBattleController2? GetTransformOwnerPlayerBattleController() => throw new NotImplementedException();

    /// <summary>Takes over from the form that leaves.</summary>
    public void CopyBattleParamater(QorPlayerBattleController2 bc, float offsetY) => throw new NotImplementedException();

    public void CopyBattleParamaterTransform(QorPlayerBattleController2 bc) => throw new NotImplementedException();

    /// <summary>It is hit as a unit in flight is.</summary>
    public void SetLiveMode() => throw new NotImplementedException();
}
