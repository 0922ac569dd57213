using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Cobb: Does not walk to a foe: one jump, as far as it stands. With his own weapon the strongest ones get another blow.</summary>
public partial class QorKnightPlayerBattleController : QorEvolvedPlayerBattleController
{
    const float CameraTime = 0.3f, CameraRoom = 5;

    /// <summary>Height, distance and seconds of the longest jump. Shorter ones are as much lower and quicker.</summary>
    public float maxJumpHeight, maxJumpDistance, jumpTime;

    /// <summary>Shortest jump, as a share of the longest one.</summary>
    public float minJumpRate;

    /// <summary>Seconds from the step until he is off the ground, and until he is at the top.</summary>
    public float jumpStartTime, riseTime;
    public EaseType horizonEase = EaseType.easeOutQuad, verticalEase = EaseType.easeOutQuad;

    /// <summary>Distance before the foe's surface in which he lands.</summary>
    public float stepLength, frontAdjust;

    /// <summary>Seconds after which he stays where he is.</summary>
    public float jumpEndLimit = 5;

    public override void GoTapSkill(int index)
    {
        if (IsEquippedSpecialWeapon())
            SearchingTarget();
        base.GoTapSkill(index);
    }

    public override string GetTapSKillName(int index) => ForStrong(0, index) ?? base.GetTapSKillName(index);

    public override string? GetNormalSkillName(int index) => ForStrong(1, index) ?? base.GetNormalSkillName(index);

    public override void GoStepSkill()
    {
        if (!isTargetPos || SearchBox is not { } box)
            return;
        var (distance, scale) = (MathF.Max(MathF.Abs(targetPos.Z - Transform.Position.Z) - targetR, 0), SkillScale);
        if (box.maxSearchLength >= 0.01f && distance >= scale * box.maxSearchLength)
            Attack.Play(ExecJump(distance));
        else if (box.minSearchLength >= 0.01f && distance <= scale * box.minSearchLength)
            GoBackStepSkill();
    }

    /// <summary>Null for others, and without such a skill.</summary>
    string? ForStrong(int list, int index) => UnitOf(GetEnemyTargetID()) is { } target && (QorBattleHpGUI.RareType)target.rare
        is QorBattleHpGUI.RareType.Boss or QorBattleHpGUI.RareType.ExBoss or QorBattleHpGUI.RareType.ZakoBoss or QorBattleHpGUI.RareType.MVPBoss
            or QorBattleHpGUI.RareType.RaidBoss ? NameOf(weapon => weapon.GetExpantionSkillName(list, index)) : null;

    IEnumerator ExecJump(float distance)
    {
        if (Battle is { battleMode: QorBattleManager.BattleMode.Game } battle)
            battle.battleCameraScr.Alive()?.SetAutoCameraToCharacterLock(Object, CameraRoom, CameraTime, CameraTime, false, 0);
        FixedTargetLeftRightTransform(targetPos);
        GoForwardStepSkill();
        yield return Attack.WaitTime(jumpStartTime);

        var rate = Math.Clamp((distance - stepLength - frontAdjust) / maxJumpDistance, minJumpRate, 1);
        var (start, way) = (Transform.Position, maxJumpDistance * rate * (targetPos.Z < Transform.Position.Z ? -1 : 1));
        var wholeTime = MathF.Max(jumpTime * rate, 2 * riseTime);
        Attack.SetGravity(false);
        for (float time = 0; time < MathF.Min(wholeTime, jumpEndLimit);)
        {
            yield return null;
            time += Time.Frame;
            var place = Transform.Position with { Z = start.Z + way * Tween.Ease(horizonEase, time / wholeTime) };
            if (time < riseTime)
                place.Y = start.Y + maxJumpHeight * rate * Tween.Ease(verticalEase, time / riseTime);
            else
                Attack.SetGravity(true);
            // A wall, or ground after the top.
            if (RayToForward(MathF.Abs(place.Z - Transform.Position.Z), landMask) || time > riseTime && IsLanded())
                break;
            Transform.Position = place;
        }
    }
}
