using System.Collections;

namespace Vantoria.Game.Battle.Families.FrostFair;

/// <summary>A line that flies at one foe and slows it down as long as both exist. Items on its way are collected.</summary>
public class QorWireExBulletBattleController : QorExBulletBattleController
{
    public QorRozorizWire? myWireScr;

    /// <summary>Units a second.</summary>
    public float wireSpeed;

    /// <summary>Played when the line is pulled in.</summary>
    public string wireRemoveSkillName = "";

    /// <summary>Drag that is added to its foe.</summary>
    public float hitAddDrag = 10;

    /// <summary>It may fly at coins, and collects the items on its way for its owner.</summary>
    public bool isUseCoinSearch, isItemHit;

    QorWireSystem? wireSystem;

    /// <summary>The drag has been added.</summary>
    bool addDragFlag;

    public override void setStatus(Status newStatus)
    {
        if (newStatus == Status.Move)
            StartRoutine(LaunchWire());
        else if (newStatus == Status.Dead)
            EndWire();
        base.setStatus(newStatus);
    }

    protected override void LateStep()
    {
        base.LateStep();
        if (wireSystem == null)
            return;
        if (myWireScr.Alive()?.wireLinking == true)
            wireSystem.UpdateWire(Transform.LocalScale.Z);
        if (!CheckTarget(UnitOf(targetId)))
            SetForceEndFlag();
    }

    bool CheckTarget(QorBattleController2? target) =>
        target != null && (isUseCoinSearch && target.myUnitType == UnitType.Coin ? target.IsRunning() : target.IsBattle());

    IEnumerator LaunchWire()
    {
        if (myWireScr == null || UnitOf(targetId) is not { } target || !CheckTarget(target))
        {
            SetForceEndFlag();
            yield break;
        }
        wireSystem = new();
        wireSystem.Setup(myWireScr);
        wireSystem.SetWireTarget(target.GetTargetTransform(), targetId);
        if (isItemHit)
            wireSystem.parent = GetParentBattleController();
        wireSystem.SetWireLink(true);
        yield return waitTime(wireSystem.StartWireShot(target.GetTargetPoint(), Transform, wireSpeed));

        if (wireSystem.GetWireTargetPosition(out var place))
            goTargetSkill(targetHitSkillName, place with { X = 0 }, Quaternion.Identity, targetHitSkillAtkPowerRate, forceExecMyself: true);
        if (!CheckTarget(target.Alive()))
        {
            SetForceEndFlag();
            yield break;
        }
        target.AddRigidbodyDrag(hitAddDrag);
        addDragFlag = true;
    }

    void EndWire()
    {
        GoDirectSkill(wireRemoveSkillName, false, false);
        wireSystem?.EndWireShot();
        if (addDragFlag)
            UnitOf(targetId)?.AddRigidbodyDrag(-hitAddDrag);
        addDragFlag = false;
    }
}
