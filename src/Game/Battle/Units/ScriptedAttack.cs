using System.Collections;
using Vantoria.Engine.Tweens;
using ItemCheckMode = Vantoria.Game.Battle.Units.Party.QorPlayerBattleController2.ItemCheckMode;

namespace Vantoria.Game.Battle.Units;

/// <summary>
/// An attack that a unit plays in steps, one routine each. The steps stand still during a hit stop and end when the unit falls or the wave is
/// decided. All temporary changes (gravity, collider, position in the plane, looks, time of other units) are reverted here, however the attack ended.
/// </summary>
[Passing]
public sealed class ScriptedAttack
{
    /// <summary>Farther towards the camera the model would leave the picture.</summary>
    const float LargestOffset = 30;

    readonly QorBattleController2 unit;

    Routine? step;

    /// <summary>Number of attacks played, by which an older coroutine notices that a newer one has taken over.</summary>
    int played;

    bool hasNoGravity, hasNoCollider, isOffPlane, hasStoppedTime;

    /// <summary>State before the attack, restored at its end.</summary>
    bool hadGravity;

    float offsetX;
    ItemCheckMode itemCheck;
    float itemRadius;
    Vector3 lastPlace;

    internal ScriptedAttack(QorBattleController2 unit) => (this.unit, Mover, Hook) = (unit, new(unit.Object), new(unit));

    /// <summary>Carries the unit; it stops with the attack.</summary>
    public Mover Mover { get; }

    /// <summary>Target that the unit is hooked to; released with the end of the attack.</summary>
    public Hook Hook { get; }

    /// <summary>What the unit does for itself at the end of the steps. When its blow wins the wave it comes beside the unit's joy.</summary>
    public string? OwedSkill { get; set; }

    /// <summary>Where the unit was when it began.</summary>
    public Vector3 Start { get; private set; }

    /// <summary>True from the first step until all changed state is restored.</summary>
    public bool IsRunning { get; private set; }

    public bool IsHidden { get; private set; }

    /// <summary>
    /// The steps are part of the unit's skill: nobody else acts before they are over. Steps that only go on beside it are played without that, such
    /// as a dodge, and others give it up as soon as the rest is only seen.
    /// </summary>
    public bool IsAwaited { get; set; }

    /// <summary>
    /// Nobody falls out of the stage meanwhile. Apart from the unit's own flag: skills and modes switch that one at moments of their own.
    /// </summary>
    internal bool MayLeaveStage => isOffPlane;

    /// <summary>The unit passes through others until the attack lets it be hit again.</summary>
    internal bool HasNoCollider => hasNoCollider;

    public bool IsInHitStop => unit.IsInHitStop();

    /// <summary>Raised when all changed state is restored; units reset the notes for their steps here.</summary>
    public event Action? Ended;

    /// <summary>Starts the attack or its next step, which ends the present one. The attack is over when a step runs to its end.</summary>
    public void Play(IEnumerator steps, bool isAwaited = true)
    {
        var number = ++played;
        IsAwaited = isAwaited;
        unit.StopRoutine(step);
        if (!IsRunning)
            Start = unit.Transform.Position;
        IsRunning = true;
        var begun = unit.StartRoutine(nameof(ScriptedAttack), Run(steps, number));
        // Its first lines may have gone on to the next step, or ended the attack.
        if (number != played)
            unit.StopRoutine(begun);
        else if (begun == null)
            End();
        else
            step = begun;
    }

    /// <summary>Stops the attack and reverts its changes.</summary>
    public void End()
    {
        played++;
        unit.StopRoutine(step);
        step = null;
        IsAwaited = false;
        OwedSkill = null;
        PutBack();
        if (!IsRunning)
            return;
        IsRunning = false;
        Ended?.Invoke();
    }

    /// <summary>Seconds in which the unit can move; for any routine of the unit, also beside the steps.</summary>
    public IEnumerator WaitTime(float time) => unit.WaitForSeconds(time);

    public IEnumerator WaitHitStop()
    {
        while (IsInHitStop)
            yield return Wait.FrameEnd;
    }

    /// <summary>Waits until the unit's last blow was seen.</summary>
    public IEnumerator WaitBlow()
    {
        while (unit.GetSkillManager()?.IsStriking == true)
            yield return null;
    }

    /// <summary>Waits until the unit has arrived.</summary>
    public IEnumerator WaitMove()
    {
        while (Mover.IsMoving)
            yield return null;
    }

    /// <summary>The unit may leave the stage and moves towards the camera. Gravity and collider stay as they are unless taken.</summary>
    public void LeavePlane(bool takeGravity, bool takeCollider, float modelOffsetX = 0)
    {
        if (takeGravity)
            SetGravity(false);
        if (takeCollider)
            SetCollider(false);
        isOffPlane = true;
        (offsetX, lastPlace) = (modelOffsetX, unit.Transform.Position);
    }

    public void ReturnToPlane(bool giveGravity = true, bool giveCollider = true)
    {
        if (giveGravity)
            SetGravity(true);
        if (giveCollider)
            SetCollider(true);
        if (!isOffPlane)
            return;
        isOffPlane = false;
        itemCheck = ItemCheckMode.None;
        unit.Transform.Position = unit.Transform.Position with { X = 0 };
        OffsetModel(0);
    }

    public void SetGravity(bool on)
    {
        if (on != hasNoGravity)
            return;
        if (!on)
            hadGravity = unit.GetRigidbody()?.UseGravity == true;
        hasNoGravity = !on;
        unit.GetRigidbody()?.UseGravity = on && hadGravity;
        if (!on)
            StandStill();
    }

    /// <summary>The foe was thrown away: on its way, or hanging in the air, the unit follows.</summary>
    internal void GoFarther(Vector3 way)
    {
        if (Mover.IsMoving)
            Mover.GoFarther(way);
        else if (hasNoGravity)
            unit.Transform.Position += way;
    }

    public void StandStill()
    {
        if (unit.GetRigidbody() is { IsKinematic: false } body)
            (body.Velocity, body.AngularVelocity) = (Vector3.Zero, Vector3.Zero);
    }

    public void SetCollider(bool on)
    {
        if (on != hasNoCollider)
            return;
        hasNoCollider = !on;
        // A fallen unit lies on a layer of its own.
        if (!on || unit.IsRunning())
            unit.SetColliderHit(on);
    }

    /// <summary>Collects items on the way until the unit returns to the plane.</summary>
    public void TakeItems(ItemCheckMode mode, float radius) => (itemCheck, itemRadius, lastPlace) = (mode, radius, unit.Transform.Position);

    public void SetVisible(bool on, float time = 0)
    {
        if (on != IsHidden)
            return;
        IsHidden = !on;
        unit.SetAlphaAnimation(on ? 1 : 0, time, false);
    }

    /// <summary>Stops everybody else, or lets them go on; the end of the attack does that, too.</summary>
    public void StopTime(bool on, bool instant = false)
    {
        if (on == hasStoppedTime || QorBattleManager.Instance.Alive() is not { } battle)
            return;
        hasStoppedTime = on;
        battle.EnableOverlayShader(on, instant);
        if (on)
        {
            battle.StartTimeStop();
            unit.GetSkillManager()?.EndZedareTimeStop();
        }
        else
            battle.EndTimeStop();
    }

    /// <summary>Pauses together with the unit's hit stops.</summary>
    internal void SetPaused(bool on)
    {
        step?.Paused = on;
        if (on)
            Tween.Pause(unit.Object);
        else
            Tween.Resume(unit.Object);
    }

    /// <summary>Called in every frame of the unit.</summary>
    internal void FrameStep()
    {
        // Skills of the unit may give it back its gravity.
        if (hasNoGravity && unit.GetRigidbody() is { UseGravity: true } body)
        {
            body.UseGravity = false;
            StandStill();
        }
        if (!isOffPlane)
            return;
        OffsetModel(MathF.Min(offsetX / MathF.Max(unit.Transform.LocalScale.Z, 0.01f), LargestOffset));
        if (itemCheck != ItemCheckMode.None && unit is QorPlayerBattleController2 player)
            player.updateItemHit(itemCheck, itemRadius, ref lastPlace);
    }

    internal void LateStep() => Hook.LateStep();

    IEnumerator Run(IEnumerator steps, int number)
    {
        try
        {
            while (IsInHitStop)
                yield return null;
            yield return steps;
        }
        finally
        {
            // Also runs when the unit was disabled or a step has failed.
            if (number == played)
                End();
        }
    }

    void PutBack()
    {
        StopTime(false);
        Hook.Release();
        Mover.StopAll();
        Mover.OffsetX = 0;
        ReturnToPlane();
        SetVisible(true);
    }

    void OffsetModel(float x)
    {
        if (unit.GetAvatar() is not { } avatar || avatar.modelOffsetX == x)
            return;
        avatar.modelOffsetX = x;
        avatar.UpdateOffsetX();
    }
}
