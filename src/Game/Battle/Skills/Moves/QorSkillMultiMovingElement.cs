using System.Collections;

namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Lets the skill's owner dash along several straight lines, one after another.</summary>
public class QorSkillMultiMovingElement : QorSkillBaseElement2
{
    public MoveInfo[] moveInfoArray = [];

    /// <summary>Starts on the owner at each line.</summary>
    public string movingSkillName = "";

    bool isRightDirStart;
    bool isMoving;

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.Add(movingSkillName);
    }

    public override void RunElement()
    {
        if (!recoveryFlag && !onceFlag && !isMoving && parentBattleController.Alive() is { } owner)
            StartMove(owner);
    }

    public override void StopElement()
    {
        base.StopElement();
        StopMove();
    }

    protected override void DestructionStep()
    {
        if (isMoving)
            StopMove();
        base.DestructionStep();
    }

    void StartMove(QorBattleController2 owner)
    {
        isMoving = true;
        isRightDirStart = owner.CheckRightDirection();
        owner.SetColliderHit(false);
        SetFree(owner, true);
        StartRoutine(nameof(ExecMove));
    }

    void StopMove()
    {
        StopRoutine(nameof(ExecMove));
        if (isMoving)
            EndMove();
    }

    IEnumerator ExecMove()
    {
        foreach (var info in moveInfoArray)
        {
            if (info != null && parentBattleController.Alive() is { } owner)
                yield return ExecMoveOnce(owner, info);
        }
        EndMove();
    }

    IEnumerator ExecMoveOnce(QorBattleController2 owner, MoveInfo info)
    {
        var isRight = owner.CheckRightDirection();
        var start = info.startPosition;
        var from = Transform.Position + (isRight ? start : start with { Z = -start.Z });
        var to = info.GetDestinationPos(from, isRight);

        owner.Transform.Position = from;
        owner.Transform.LookAt(to);
        owner.SetDirLock(info.duration);
        owner.GoDirectSkill(movingSkillName, false, false);

        for (var left = info.duration; left > 0 && owner != null;)
        {
            if (owner.mySkillManager.Alive()?.IsHitStop() != true)
            {
                owner.Transform.Position = Maths.Lerp(from, to, 1 - left / info.duration) with { X = 0 };
                left -= Time.Frame;
            }
            yield return Wait.FrameEnd;
        }
    }

    void EndMove()
    {
        isMoving = false;
        if (parentBattleController.Alive() is not { } owner)
            return;
        SetFree(owner, false);
        // A dead one stays out of reach and lies as it fell.
        if (!owner.IsRunning())
            return;
        owner.EndCarrying();
        if (isRightDirStart)
            owner.FixedRightTransform();
        else
            owner.FixedLeftTransform();
    }

    /// <summary>Neither its weight nor the stage's border holds the owner.</summary>
    static void SetFree(QorBattleController2 owner, bool free)
    {
        owner.disableOutCheck = free;
        if (owner.myRigidbody.Alive() is { } body)
            body.UseGravity = !free;
    }

    /// <summary>One straight part of the move.</summary>
    public class MoveInfo
    {
        /// <summary>Offset from the element, with Z ahead of the owner.</summary>
        public Vector3 startPosition;

        /// <summary>0 leads ahead, 90 up.</summary>
        public float dirAngle;

        /// <summary>Only X is a setting; the rest follows from the angle.</summary>
        public Vector3 moveDirection;

        public float length;

        /// <summary>Seconds.</summary>
        public float duration;

        public Vector3 GetDestinationPos(Vector3 startPos, bool isRight)
        {
            var (up, ahead) = MathF.SinCos(float.DegreesToRadians(dirAngle));
            return startPos + new Vector3(moveDirection.X, up, isRight ? ahead : -ahead) * length;
        }
    }
}
