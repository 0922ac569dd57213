using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.MendingStreet;

/// <summary>
/// Old Spool: Reels of thread on his belt, and a spare life or two on them. Near the ground he stitches; high up he drops on the foe below, and from
/// higher still he lets himself down first. Thrown out, he pulls himself back.
/// </summary>
public class QorHohenheimPlayerBattleController : QorVadiroPlayerBattleController
{
    /// <summary>Seconds after which a fall is over, however deep.</summary>
    const float LongestFall = 5;

    public LivesByLevel Reels = new();

    /// <summary>Without a reel left he can't return from outside the stage.</summary>
    public bool outDeadKenjaStoneZero;

    /// <summary>The way back takes one.</summary>
    public bool outLandingUseKenjaStone;

    /// <summary>Depths in which ground is looked for: before a blow, after it, and for a tap. Without ground he hangs in the air.</summary>
    public float attackHoverCheckHeight = 1, hoverCheckHeight = 2, tapHoverCheckHeight = 100;
    public float hoverCheckRadius = 0.7f;

    /// <summary>Seconds after a strike on the ground.</summary>
    public float dropLandingWaitTime;

    public OutLanding Landing = new() { fieldOutRecovery = true };

    /// <summary>His landing, on a thread.</summary>
    public SafeJump Thread = new();

    bool HasReel => Reels.ReviveController.CurrentRevivalCount > 0;

    public override QorReviveController GetReviveController() => Reels.ReviveController;

    public override void GoTapSkill(int index) => Begin(VadiroAttackType.TapSkill, index);

    public override void GoNormalSkill(int index, bool isMain) => Begin(VadiroAttackType.NormalSkill, index);

    public override void SetOutMode(bool deadHeart)
    {
        if (outDeadKenjaStoneZero && !HasReel || !Landing.Catch(this))
            base.SetOutMode(deadHeart);
        else if (outLandingUseKenjaStone && HasReel)
            Reels.ReviveController.DecrementRevivalCount(this, true);
    }

    void Begin(VadiroAttackType type, int index)
    {
        Attack.End();
        StartVadiroAttack(vadiroAttackType = type, vadiroAttackSkillIndex = index);
        Attack.Play(Strike(index));
    }

    IEnumerator Strike(int index)
    {
        FixedLeftRightTransform();
        if (CheckHover(attackHoverCheckHeight, hoverCheckRadius))
        {
            if (!CheckHover(tapHoverCheckHeight, hoverCheckRadius))
            {
                yield return Drop(index);
                yield break;
            }
            // His flight is over now, or he would wait for its end.
            GetSkillManager()?.EndSkill();
            yield return Thread.Leave(this);
        }
        base.GoNormalSkill(index, true);
        yield return WhileSkillRuns(LongestFall);
        if (CheckHover(hoverCheckHeight, hoverCheckRadius))
            yield return Thread.Leave(this);
        else
            yield return waitTime(dropLandingWaitTime);
    }

    IEnumerator Drop(int index)
    {
        const float body = .5f, speed = 20;
        // To his foe, or to the first in his way: from up there his thread would reach nobody.
        var (place, foe) = (Transform.Position with { X = 0 }, GetEnemyTargetPoint());
        var mask = GetHitLayerMask(hitFriend: false, hitEnemy: true, hitGimmick: true, includeWeakPoint: false) | 1 << (int)Layer.Default;
        if (isTargetPos && foe.Y < place.Y
            && PhysicsWorld.SphereCast(place, body, -Vector3.UnitY, out var below, tapHoverCheckHeight, mask, TriggerHits.Ignore))
        {
            var to = place with { Y = MathF.Max(below.Point.Y, foe.Y) };
            Attack.LeavePlane(takeGravity: true, takeCollider: true);
            Attack.Mover.Move(place, to, (place.Y - to.Y) / speed, EaseType.easeInQuad);
            yield return Attack.WaitMove();
            Attack.ReturnToPlane();
        }
        base.GoTapSkill(index);
        yield return WhileSkillRuns(LongestFall);
    }

    IEnumerator WhileSkillRuns(float longest)
    {
        for (var end = Time.Now + longest; Time.Now < end && GetSkillManager()?.IsSkillInterval() == true;)
            yield return null;
    }
}
