using System.Collections;

namespace Vantoria.Game.Battle.Families.FrostFair;

/// <summary>Whittle: Carves a tool, flies at his foe with it, and carves the next one, also after a mere contact.</summary>
public class QorFateShirouPlayerBattleController : FairRunner
{
    const float ShortestFlight = .01f;

    /// <summary>How he carves before a blow, and by skill level after it.</summary>
    public string m_TraceOnSkillName = "";
    public string[] m_RegenerateSkillNames = [];

    /// <summary>Units a second.</summary>
    public float m_MoveSpeed;

    /// <summary>Seconds before the arrival in which he raises his knife.</summary>
    public float m_ActionAnimationLength = .2f;

    /// <summary>Seconds at the end of his blow in which he falls already.</summary>
    public float m_RollUpAttackEndTime = .6f;
    public Vector3 m_VelocityAfterAttack = new(0, -2, 0);

    public override void GoHitSkill() => Begin(Bump());

    protected override IEnumerator Strike(int index, bool isTap)
    {
        if (FindsFoe())
            yield return Throw(index, isTap);
        else
            FixedLeftRightTransform();
        yield return CarveAnew();
    }

    string? NextCarving => m_RegenerateSkillNames.ElementAtOrDefault(skillLevel - 1);

    IEnumerator Bump()
    {
        Attack.OwedSkill = NextCarving;
        yield return Whole(hitSkillName);
        yield return CarveAnew();
    }

    IEnumerator Throw(int index, bool isTap)
    {
        FixedTargetLeftRightTransform(Attack.Hook.Position);
        yield return Whole(m_TraceOnSkillName);
        Start(m_DashSkillName);
        yield return Attack.WaitTime(m_WaitTimeAfterDashSkill);
        TakeOff();
        var time = m_MoveSpeed > 0 ? MathF.Max(Vector3.Distance(Transform.Position, FindGoal()) / m_MoveSpeed, ShortestFlight) : ShortestFlight;
        Fly(time);
        yield return Attack.WaitTime(time - m_ActionAnimationLength);
        Attack.OwedSkill = NextCarving;
        // Until the blow was seen: he carves while its last scraps fly.
        var blow = Start(isTap ? GetTapSKillName(index) : GetNormalSkillName(index))?.intervalTime ?? 0;
        if (isTap)
            adjustTapSkillCamera();
        yield return Attack.WaitTime(blow - m_RollUpAttackEndTime);
        Battle?.EscaleColisionCharacter(this);
        TouchDown();
        if (GetRigidbody() is { IsKinematic: false } body)
            body.Velocity = m_VelocityAfterAttack;
    }

    IEnumerator CarveAnew()
    {
        yield return Attack.WaitTime(m_RollUpAttackEndTime);
        // Others may act while he carves.
        Attack.IsAwaited = false;
        Attack.OwedSkill = null;
        yield return Whole(NextCarving);
    }

    IEnumerator Whole(string? skill) => Attack.WaitTime(Start(skill)?.endTime ?? 0);
}
