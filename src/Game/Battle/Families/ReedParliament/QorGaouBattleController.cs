/*
 * Plays a chain of skills, one for each entry in the body's SkillMoveDatas, and flies in an arc to
 * a foe at each. A tap or normal skill ends the running attack and plays Visit, which takes its
 * foes from row and waits for flight and skill before the next step. While isAttacking is set, the
 * damage reaction has an empty name. Apart from that, mode changes can swap the capsule's shape,
 * and the body's Landing gets the first say when the unit goes out.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.ReedParliament;

/// <summary>Goes from foe to foe, the nearest first, and it can't be interrupted meanwhile. Thrown out of the stage, it comes back.</summary>
public partial class QorGaouBattleController : QorZedurePlayerBattleController
{
    public int overCriticalPower = 10000;

    /// <summary>Towards the eye, while it is on its way.</summary>
    public float xDefault;

    /// <summary>Another collider is used during its flight.</summary>
    public bool changedColliderWhileJumping;
    public BodyShape ShotCollider = new();

    readonly QorITweenSystem m_ITweenSystem = new();
    BodyShape? usualCollider;
    TargetRow row = null!;

    /// <summary>From foe to foe; its way back into the stage is no attack.</summary>
    bool isAttacking;

    public QorGaouBodyData? Body => GetAvatar()?.GetAvatarBody()?.Object.Get<QorGaouBodyData>();

    public override int GetOverCriticalPower() => overCriticalPower;

    public override void GoTapSkill(int index) => Begin(index, isTap: true);

    public override void GoNormalSkill(int index, bool isMain) => Begin(index, isTap: false);

    /// <summary>No reaction during its attack, because that would end the attack.</summary>
    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC) =>
        isAttacking ? "" : base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);

    public override void SetOutMode(bool deadHeart)
    {
        if (Body?.Landing.Catch(this) != true)
            base.SetOutMode(deadHeart);
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (!changedColliderWhileJumping || FirstCapsule is not { } body)
            return;
        // Kept once, before ShotCollider is first given, so that Standby restores the shape from
        // before the flight.
        usualCollider ??= BodyShape.Of(body);
        if (nowMode == CharaMode.Shot)
            ShotCollider.Give(body);
        else if (nowMode == CharaMode.Standby || nowMode.IsInLine())
            usualCollider.Give(body);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        row = new(this);
        Attack.Ended += () =>
        {
            isAttacking = false;
            row.Clear();
        };
    }

    void Begin(int index, bool isTap)
    {
        // The old attack goes first, because the Ended handler clears the isAttacking and row that
        // the new one relies on.
        Attack.End();
        Attack.Play(Visit(index, isTap));
    }

    IEnumerator Visit(int index, bool isTap)
    {
        if (Body is not { } body)
            yield break;
        isAttacking = true;
        m_ITweenSystem.Initialize(this, body.HeightFromValueForITweenSystem);
        Attack.LeavePlane(takeGravity: true, takeCollider: true, xDefault);
        SetDirMode(DirMode.Free, true);
        // Steps or foes, whichever run out first, end the chain: with 3 steps, if row.At(2) finds
        // nobody, the third is left out.
        for (var i = 0; i < body.SkillMoveDatas.Count && row.At(i) is { } foe; i++)
        {
            var step = body.SkillMoveDatas[i];
            SetEnemyTargetData(foe.GetID());
            FixedTargetLeftRightTransform(targetPos);
            // A skill that doesn't start ends only the chain; the end skill below still plays.
            if (Start(ByLevel(isTap ? step.m_TapSkillNames : step.m_AttackSkillNames, index)) is not { } skill)
                break;
            // The goal is fixed before the wait, so a foe that moves during m_WaitTime isn't
            // followed.
            var place = Before(foe, body);
            yield return Attack.WaitTime(step.m_WaitTime);
            m_ITweenSystem.Start(place, step.m_MoveTime, step.m_MoveEaseType, step.m_Height, step.m_HeightEaseType);
            // Counted from take-off, and the longer one wins: a move of 0.5 with an endTime of 1.2
            // waits 1.2 seconds.
            yield return Attack.WaitTime(MathF.Max(step.m_MoveTime, skill.endTime));
            m_ITweenSystem.Stop();
        }
        // It sits down on the ground, and nobody waits for that.
        Start(body.endSkillName);
        SetDirMode(DirMode.TargetEnemy, true);
        if (body.EnableEscapeCollider && Battle?.ElbowRoom.PlaceFor(this) is { } ground)
            Onward.HopTo(ground);
    }

    Vector3 Before(QorBattleController2 foe, QorGaouBodyData body)
    {
        var offset = body.Offset.ElementAtOrDefault(foe.GetModelSizeType());
        // Mirrors the offset to stay on the unit's side: with z -2.5 and a target at 4, it lands
        // at 1.5 coming from 0, but at 6.5 coming from 10.
        if (Transform.Position.Z > targetPos.Z)
            offset.Z = -offset.Z;
        var place = targetPos + offset;
        return (Battle is { } battle ? battle.ClampStageOut(battle.GetBoundsStageOut(), place) : place) with { X = 0 };
    }

    QorSkill2? Start(string skill) => goSkill(skill, true, false).Alive()?.Get<QorSkill2>();
}
