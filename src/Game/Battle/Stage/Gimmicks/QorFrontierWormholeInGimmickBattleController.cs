using System.Collections;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Teleports a thrown unit to the other end of the wormhole.</summary>
public class QorFrontierWormholeInGimmickBattleController : QorFrontierWormholeGimmickBattleController
{
    /// <summary>Seconds in which the camera finds the unit again.</summary>
    const float CameraTime = 0.1f;

    public QorFrontierWormholeOutGimmickBattleController? targetWormholeHoleOut;

    /// <summary>Stops either the whole battle during the teleport, or only the unit.</summary>
    public WarpTimeStopRange warpTimeStopRange = WarpTimeStopRange.World;

    /// <summary>Keeps drawing the unit's trail between the two ends.</summary>
    public bool isWarpNeedShotLine;

    /// <summary>The pet stays behind and catches up.</summary>
    public bool isNoWarpPet;

    /// <summary>From its middle to its rim.</summary>
    const float Reach = 0.75f;

    internal bool existWarp;

    public enum WarpTimeStopRange
    {
        TargetOnly = 0,
        World = 1,
    }

    /// <summary>A thrown unit of this size that comes here goes on elsewhere.</summary>
    public bool Swallows(Vector3 place, float radius) =>
        IsRunning() && targetWormholeHoleOut.Alive() != null && Vector3.Distance(place, Transform.Position) < Reach + radius;

    protected override void TriggerStep(Collider other)
    {
        if (existWarp || !IsRunning() || !IsWarpActiveStatus || !IsBattleMode() || targetWormholeHoleOut.Alive() is not { } exit
            || QorSkillPoolManager.Instance.GetBattleController(other.BodyId) is not QorPlayerBattleController2 { myUnitType: UnitType.Player } unit
            || unit != QorBattleManager.Instance.nowShotPlayer)
        {
            return;
        }
        existWarp = true;
        // Runs on the battle manager, so that the unit comes out even if the hole is destroyed.
        QorBattleManager.Instance.StartRoutine(Warp(unit, exit));
    }

    IEnumerator Warp(QorPlayerBattleController2 unit, QorFrontierWormholeOutGimmickBattleController exit)
    {
        var battle = QorBattleManager.Instance;
        var travellers = new List<Traveller> { new(unit) };
        var pet = unit.myPet.Alive();
        if (pet != null && !isNoWarpPet)
            travellers.Add(new(pet));
        else if (pet != null)
            pet.StopFollow(wormTime + exit.wormTime);
        // Searched before the unit shrinks: the search needs its full size.
        var goal = exit.FindExit(Transform.Position - unit.Transform.Position, unit);

        unit.LockTapSkill();
        unit.SetColliderHit(false);
        var dots = isWarpNeedShotLine ? null : battle.battleShotLineManagerGUI.Alive();
        dots.Alive()?.StopShotLine();
        unit.Get<ThrownToy>()?.DrawWay(false);
        if (warpTimeStopRange == WarpTimeStopRange.World)
        {
            battle.StartTimeStop();
            GetSkillManager()?.EndZedareTimeStop();
            exit.GetSkillManager()?.EndZedareTimeStop();
        }
        else
        {
            unit.GetSkillManager()?.StartHitStop(wormTime + exit.wormTime);
        }

        GoDirectSkill(wormEffectName, true, false);
        for (var share = 0f; share < 1 && IsBattleMode(); share += Time.Frame / wormTime)
        {
            Put(travellers, traveller => Maths.Lerp(traveller.Start, Transform.Position, share), 1 - share);
            yield return Wait.FrameEnd;
        }
        GoDirectSkill(teleportEffectName, true, false);
        exit.GoDirectSkill(exit.wormEffectName, true, false);
        exit.GoDirectSkill(exit.teleportEffectName, false, false);
        for (var share = 0f; share < 1 && IsBattleMode(); share += Time.Frame / exit.wormTime)
        {
            Put(travellers, _ => Maths.Lerp(exit.Transform.Position, goal, share), share);
            yield return Wait.FrameEnd;
        }

        // A battle that is over waits for them at their marks.
        if (!IsBattleMode() && battle.Alive()?.nowStageScr.Alive()?.playerComaAreaObject.Alive() is { } marks)
            goal = marks.Transform.Position;
        Put(travellers, _ => goal, 1);
        EndWarp(unit, battle, dots, goal);
        if (unit != null && exit != null && IsBattleMode())
            unit.GoDirectSkill(exit.guestSkillName, false, false);
    }

    void EndWarp(QorPlayerBattleController2 unit, QorBattleManager battle, QorBattleShotLineManagerGUI? dots, Vector3 goal)
    {
        existWarp = false;
        if (warpTimeStopRange == WarpTimeStopRange.World)
            battle.Alive()?.EndTimeStop();
        if (dots != null)
        {
            dots.SetShotLinePos(goal.X, goal.Y, goal.Z);
            dots.ReStartShotLine();
        }
        if (unit == null)
            return;
        unit.Get<ThrownToy>()?.DrawWay(unit.nowMode == CharaMode.Shot);
        unit.UnLockTapSkill();
        unit.SetColliderHit(true);
        if (IsBattleMode())
            unit.AdjustBattleCamera(QorBattleCameraFocusInfo.CameraMode.CharacterLock, CameraTime, 0, null, false, false,
                Qor2DCameraController.EndLimitMode.None, false);
    }

    static void Put(List<Traveller> travellers, Func<Traveller, Vector3> place, float size)
    {
        foreach (var traveller in travellers)
        {
            if (traveller.Unit == null)
                continue;
            traveller.Unit.Transform.Position = place(traveller) with { X = traveller.Start.X };
            traveller.Unit.Transform.LocalScale = traveller.Scale * size;
        }
    }

    sealed record Traveller(QorBattleController2 Unit)
    {
        public Vector3 Start { get; } = Unit.Transform.Position;

        public Vector3 Scale { get; } = Unit.Transform.LocalScale;
    }
}
