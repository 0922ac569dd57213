/*
 * Replaces the tap and the normal skill with a scripted attack while the special weapon is
 * equipped. Both go through StartShinAttack, which picks a target with Strongest and lets Attack
 * play the CrossAttack coroutine. That coroutine moves him through Go and Roll, while CrossHit
 * runs beside a dash to time its hit. The Attack.Ended handler takes back the state that
 * CrossAttack sets, so a new state set there needs its counterpart in the handler.
 */
using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Isles;

// With the weapon that is made for him he looks for the strongest foe, leaps up, comes through it twice in a cross, and is home again.
public partial class QorAssaultCaptainPlayerBattleController
{
    /// <summary>Seconds in which the last skill ends that does not tell.</summary>
    const float LastSkillTime = 3;

    public string _shinTapOpeningSkillName = "", _shinNormalOpeningSkillName = "";

    /// <summary>By skill level: at the crossing of his two dashes, and after his return.</summary>
    public string[] _shinCrossHitSkillNames = [], _shinMissileSkillNames = [];

    public float _jumpBeforeWaitTap, _jumpBeforeWaitNormal;

    /// <summary>Above where he stood before the kick.</summary>
    public float _jumpTargetHeight;

    public float _jumpMoveTime, _crossMoveTime, _downMoveTime;
    public EaseType _jumpMoveEaseType = EaseType.easeInOutQuart, _crossMoveEaseType = EaseType.easeInOutQuart,
        _downMoveEaseType = EaseType.easeInOutQuart;

    /// <summary>Out of reach before the first way, and between the two.</summary>
    public float _crossMoveBeforeWaitTap, _crossMoveBeforeWaitNormal, _crossMoveAfterWait1;

    /// <summary>Length of each dash, and the angle between them in degrees.</summary>
    public float _crossLen, _crossAng = 60;

    /// <summary>
    /// Taken on entering CharaMode.Set. Only its height is used, so the top of the leap does not
    /// depend on how high he is when the attack starts.
    /// </summary>
    Vector3 _beforeKickPos;

    public override void GoTapSkill(int index)
    {
        if (IsEquippedSpecialWeapon())
            StartShinAttack(index, isTapAtk: true);
        else
            base.GoTapSkill(index);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (IsEquippedSpecialWeapon())
            StartShinAttack(index, isTapAtk: false);
        else
            base.GoNormalSkill(index, isMain);
    }

    /// <summary>
    /// The attack changes his height itself, so the lock is off for as long as it runs.
    /// </summary>
    public override bool IsAlwaysLockHorizon() => !Attack.IsRunning && base.IsAlwaysLockHorizon();

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode == CharaMode.Set)
            _beforeKickPos = Transform.Position;
    }

    public override bool searchTargetPoint(bool far, UnitType ttype, out Vector3 outpos, out float outr, out float outdist, out int outtargetid)
    {
        // Aiming uses the same choice as the attack, so far and ttype count only when the base has
        // to search.
        if (!IsEquippedSpecialWeapon() || Strongest() is not { } target)
            return base.searchTargetPoint(far, ttype, out outpos, out outr, out outdist, out outtargetid);
        target.GetTargetPointAndRadius(out outpos, out outr);
        (outdist, outtargetid) = (Vector3.Distance(outpos, Transform.Position), target.GetID());
        return true;
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        // CrossAttack never clears waitForSkillFinish itself, and when the battle is decided it
        // leaves before its own SetMuteki(false). Both rely on this handler.
        Attack.Ended += () =>
        {
            SetMuteki(false);
            waitForSkillFinish = false;
            GetAvatar()?.StopSkillAnimation(true);
            SetDirMode(DirMode.TargetEnemy, false);
        };
    }

    /// <summary>Searches coins when no enemies are left.</summary>
    QorBattleController2? Strongest()
    {
        if (Battle is not { } battle || IsDecided)
            return null;
        QorBattleController2? best = null;
        foreach (var unit in battle.CheckAliveEnemyCount() == 0 ? battle.coinUnits : battle.enemyUnits)
        {
            // A negative order means that unit goes before best. Equal strength is settled by the
            // distance along Z: of two equal foes 3 and 8 away, the one at 8 is taken. If that is
            // equal too, the earlier one in the list stays.
            if (unit != null && unit.IsRunning() && (best == null || QorSkillTargetSelector.CompareStrength(unit, best) is var order
                && (order < 0 || order == 0 && AwayFrom(unit) > AwayFrom(best))))
            {
                best = unit;
            }
        }
        return best;

        float AwayFrom(QorBattleController2 unit) => MathF.Abs(unit.GetTargetPoint().Z - Transform.Position.Z);
    }

    void StartShinAttack(int skillIdx, bool isTapAtk)
    {
        // Without a battle the comparison with false fails, so no attack starts.
        if (Battle?.CheckStageOut(Transform.Position) == false && Strongest() is { } target)
            Attack.Play(CrossAttack(target, skillIdx, isTapAtk));
    }

    IEnumerator CrossAttack(QorBattleController2 target, int skillIdx, bool isTapAtk)
    {
        var (home, point) = (Transform.Position, Vector3.Zero);
        Aim();
        SetMuteki(true);
        waitForSkillFinish = true;
        Attack.LeavePlane(takeGravity: true, takeCollider: false);
        FixedTargetLeftRightTransform(point);
        goSkill(isTapAtk ? _shinTapOpeningSkillName : _shinNormalOpeningSkillName, true, false);
        yield return Attack.WaitTime(isTapAtk ? _jumpBeforeWaitTap : _jumpBeforeWaitNormal);

        // With a height of 2 before the kick and a target height of 6 the top is at 8, straight
        // above or below home.
        var top = home with { Y = _beforeKickPos.Y + _jumpTargetHeight };
        yield return Go(home, top, _jumpMoveTime, _jumpMoveEaseType);
        // If the battle is decided during the leap, the dashes are left out, but he still has to
        // come back down to his place.
        if (!IsDecided)
        {
            Attack.SetCollider(false);
            yield return Attack.WaitTime(isTapAtk ? _crossMoveBeforeWaitTap : _crossMoveBeforeWaitNormal);
            Attack.SetCollider(true);

            FollowNext();
            SetDirMode(DirMode.Free, true);
            // Dividing by 360 turns degrees into radians and halves the angle, as each dash leans
            // half of it from the vertical. With 60 degrees and a length of 10 the arm is about
            // (0, 4.33, -2.5): the first dash runs downwards to higher Z, the second, with Y
            // turned round, upwards to higher Z.
            var (sin, cos) = MathF.SinCos(_crossAng * MathF.PI / 360);
            var arm = new Vector3(0, cos, -sin) * (_crossLen / 2);
            // Started before the dash so that both run side by side. It gets its own copy of the
            // point, which a later change of target does not move.
            StartRoutine(CrossHit(skillIdx, point));
            yield return Roll(point, arm);
            yield return Attack.WaitTime(_crossMoveAfterWait1);
            // Only a new target gets another CrossHit; otherwise the second dash crosses the old
            // point without one.
            if (FollowNext())
                StartRoutine(CrossHit(skillIdx, point));
            yield return Roll(point, arm with { Y = -arm.Y });
        }

        GetAvatar()?.StopSkillAnimation(true);
        FixedTargetLeftRightTransform(point);
        yield return Go(top, home, _downMoveTime, _downMoveEaseType);
        // A foe that he rolled through may have pushed him, and without weight he would float away.
        Halt();
        if (IsDecided)
            yield break;
        FollowNext();
        var last = goSkillTarget(_shinMissileSkillNames.ElementAtOrDefault(skillIdx), true, 0, 1, point, Quaternion.Identity);
        SetMuteki(false);
        // The wait keeps the attack running until the last skill has had its interval; if no skill
        // came up, LastSkillTime is used.
        yield return Attack.WaitTime(last.Alive()?.Get<QorSkill2>()?.intervalTime ?? LastSkillTime);

        void Aim()
        {
            // The arms have no X either, so the whole cross lies in the plane X = 0.
            point = target.GetTargetPoint() with { X = 0 };
            SetEnemyTargetData(target.GetID());
        }

        // The first way through it may have felled the target.
        bool FollowNext()
        {
            // False also when nobody is left to follow; target and point then stay as they were,
            // and the attack goes on at the old place.
            if (target.Alive()?.IsRunning() == true || Strongest() is not { } next)
                return false;
            target = next;
            Aim();
            return true;
        }
    }

    /// <summary>Through the middle, from one end of an arm to the other.</summary>
    IEnumerator Roll(Vector3 middle, Vector3 arm)
    {
        Transform.Rotation = Maths.Look(-arm);
        return Go(middle + arm, middle - arm, _crossMoveTime, _crossMoveEaseType);
    }

    /// <summary>
    /// Not an iterator itself: the move begins as soon as this is called, and only the waiting is
    /// left to the caller's yield. The same holds for the turn in Roll.
    /// </summary>
    IEnumerator Go(Vector3 from, Vector3 to, float time, EaseType ease)
    {
        Attack.Mover.Move(from, to, time, ease);
        return Attack.WaitMove();
    }

    IEnumerator CrossHit(int skillIdx, Vector3 point)
    {
        // Half the time is half the way only with an ease that is symmetric, such as
        // easeInOutQuart: a dash of 0.4 seconds is at the middle after 0.2.
        yield return Attack.WaitTime(_crossMoveTime * 0.5f);
        goSkillTarget(_shinCrossHitSkillNames.ElementAtOrDefault(skillIdx), false, 0, 1, point, Quaternion.Identity);
    }
}
