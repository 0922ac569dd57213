using Vantoria.Engine.Physics;

namespace Vantoria.Game.Battle.Stage;

/// <summary>Sits on an area of the stage: notifies a gimmick of the player's units that fly through it.</summary>
public class QorSendColliderTrigger : Component
{
    public QorGimmickBattleController2? targetGimmick;
    public bool hitPlayer = true;

    protected override void TriggerStep(Collider other)
    {
        if (!hitPlayer || other.Object.Layer != (int)Layer.Player || other.Body is not { } body || targetGimmick.Alive() is not { } gimmick)
            return;
        if (QorSkillPoolManager.Instance.Alive()?.GetBattleController(body.Object.Id) is { myUnitType: UnitType.Player })
            gimmick.NotifyTriggerEnter(other);
    }
}
