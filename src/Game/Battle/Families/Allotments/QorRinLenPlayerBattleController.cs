using System.Collections;

namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>Peasy and Posy: Two peas spring out of their pod to both sides of a foe, both strike, and the pod shuts again.</summary>
public class QorRinLenPlayerBattleController : QorHatsunePlayerBattleController
{
    const float SteepestGround = 0.866f;

    /// <summary>The peas in the body, seen only while they are out of their pod.</summary>
    public string rinNodeName = "root_rin", lenNodeName = "root_len";

    /// <summary>Seconds until they spring, of the spring, until they come back, and of the way back.</summary>
    public float moveStartTime = 0.175f, moveDuration = 0.4f, attackEndTime, backDuration = 0.4f;

    /// <summary>How far the two move to each side, and how high.</summary>
    public float moveLength, moveHeight = 2;

    public Vector3 landingSearchPos = new(0, 5, -1);
    public float landingSearchHeight = 20;
    public Vector2 landingSearchWidth = new(-7, 3);

    /// <summary>Skill with which the pod first rolls to a foe that is farther off.</summary>
    public string longMoveSkillName = "";
    public float longMoveDistance = 3, longMoveSpeed = 2;

    Transform? rootRin, rootLen;
    float nowApart;
    Routine? wayHome;

    public override void GoTapSkill(int index) => Attack.Play(StartRinLenMove(index, isTap: true, isMain: true));

    public override void GoNormalSkill(int index, bool isMain) => Attack.Play(StartRinLenMove(index, isTap: false, isMain));

    public override void NortifyLoaded()
    {
        base.NortifyLoaded();
        (rootRin, rootLen) = (GetAvatar()?.GetNode(rinNodeName), GetAvatar()?.GetNode(lenNodeName));
        ShowApart(0, 0);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        // A blow that wins the wave ends the steps while both are still out.
        Attack.Ended += () =>
        {
            if (nowApart > 0 && (wayHome = Object.Active ? StartRoutine(ComeHome()) : null) == null)
                ShowApart(0, 0);
        };
    }

    IEnumerator ComeHome()
    {
        try
        {
            yield return Spring(nowApart, 0, backDuration);
        }
        finally
        {
            // Also when the pod was put away meanwhile.
            ShowApart(0, 0);
        }
    }

    IEnumerator StartRinLenMove(int index, bool isTap, bool isMain)
    {
        StopRoutine(wayHome);
        Attack.LeavePlane(takeGravity: true, takeCollider: true);
        SetDirMode(DirMode.Free, true);
        SearchingTarget();
        var isFar = isTargetPos && Way > longMoveDistance;
        if (isFar)
        {
            goSkill(longMoveSkillName, true, false);
            for (float share = 0; Way > longMoveDistance && share < 1;)
            {
                share += Time.Frame * longMoveSpeed * 0.1f;
                if (!IsInHitStop())
                    Transform.Position = Maths.Lerp(Transform.Position, targetPos, Math.Min(share, 1));
                yield return null;
            }
        }
        if (isTap)
            base.GoTapSkill(index);
        else
            base.GoNormalSkill(index, isMain);
        yield return waitTime(isFar ? 0 : moveStartTime);
        if (isTargetPos)
            Attack.Mover.Move(Transform.Position, targetPos, moveDuration, EaseType.easeOutCirc);
        yield return Spring(0, 1, moveDuration);
        for (var left = attackEndTime - moveDuration; left > 0 && IsBattle() && GetSkillManager()?.nowSkillFlag == true; left -= Time.Frame)
            yield return null;

        // Others may act while the two come home.
        Attack.IsAwaited = false;
        var from = landingSearchPos with { Z = landingSearchPos.Z - targetR };
        if (Battle?.CalcLandingPosition(GetSkillManager(), colliderHeight, from, landingSearchWidth.X, landingSearchWidth.Y,
            hitOther: true, landingSearchHeight,
            out var place, retry: true, clamp: false, SteepestGround, checkScreenArea: true) == true)
        {
            Attack.Mover.Move(Transform.Position, place, backDuration, EaseType.easeOutCirc);
        }
        yield return Spring(1, 0, backDuration);
        SetDirMode(DirMode.TargetEnemy, false);
    }

    /// <summary>Distance to the target's surface.</summary>
    float Way => Vector3.Distance(Transform.Position, targetPos) - targetR;

    IEnumerator Spring(float from, float to, float seconds)
    {
        for (float time = 0; time < seconds; time += IsInHitStop() ? 0 : Time.Frame)
        {
            var share = time / seconds;
            // Fast at first: they have waited for it.
            ShowApart(Maths.Lerp(from, to, MathF.Sqrt(1 - (1 - share) * (1 - share))), MathF.Sin(share * MathF.PI));
            yield return null;
        }
        ShowApart(to, 0);
    }

    /// <param name="apart">Distance between the two: 0 in the pod, 1 at the farthest.</param>
    void ShowApart(float apart, float high)
    {
        nowApart = apart;
        Put(rootRin, 1);
        Put(rootLen, -1);

        void Put(Transform? pea, int side)
        {
            if (pea == null)
                return;
            pea.Object.SetActive(apart > 0);
            pea.LocalPosition = pea.LocalPosition with { Y = high * moveHeight, Z = side * apart * moveLength };
        }
    }
}
