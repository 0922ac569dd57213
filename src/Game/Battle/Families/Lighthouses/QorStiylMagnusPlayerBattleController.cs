using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Lighthouses;

/// <summary>Trimmer: Has something with it that fights in its place when a foe is near.</summary>
public partial class QorStiylMagnusPlayerBattleController : QorPlayerBattleController2
{
    /// <summary>How it calls it, when it was tapped and in later turns.</summary>
    public string m_InnocentiusSummonTapSkillName = "", m_InnocentiusSummonNormalSkillName = "";

    public string m_InnocentiusAssetName = "";

    /// <summary>Offset of the summoned unit; z is ahead.</summary>
    public Vector3 m_InnocentiusSummonOffsetPosition;

    /// <summary>It appears with its face to the eye, and turns to the foe after so many seconds, for so many.</summary>
    public float m_InnocentiusRotationDelayTime, m_InnocentiusRotationTime;
    public EaseType m_InnocentiusRotationEaseType = EaseType.linear;

    /// <summary>Farther foes are struck as by any companion.</summary>
    public float m_InnocentiusAttackDistance;

    /// <summary>Seconds from the call until it is there, and from then on until the unit's attack is over.</summary>
    public float m_DelayTimeInnocentiusSummon, m_WaitTimeInnocentiusAttack;

    /// <summary>Node of its body that carries the summoned unit's model until it is called.</summary>
    public string CarryingNode = "";

    /// <summary>Turns to its target first.</summary>
    public bool m_EnabledAttentionToTarget;

    /// <summary>Seconds after which it has surely gone.</summary>
    const float LongestFight = 3;

    QorBattleController2? helper;
    Routine? takesItBack;

    public override void GoTapSkill(int index)
    {
        if (IsInnocentiusAttack())
            Begin(m_InnocentiusSummonTapSkillName);
        else
            base.GoTapSkill(index);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (IsInnocentiusAttack())
            Begin(m_InnocentiusSummonNormalSkillName);
        else
            base.GoNormalSkill(index, isMain);
    }

    /// <summary>Distance between the two surfaces.</summary>
    float GetDistanceToTarget()
    {
        if (UnitOf(GetEnemyTargetID()) is not { } target)
            return float.MaxValue;
        GetTargetPointAndRadius(out _, out var own);
        target.GetTargetPointAndRadius(out var place, out var radius);
        return Vector3.Distance(Transform.Position, place) - own - radius;
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += () => takesItBack = StartRoutine(TakeItBack());
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, [m_InnocentiusAssetName]);
    }

    bool IsInnocentiusAttack()
    {
        if (m_EnabledAttentionToTarget && GetEnemyTargetID() is not 0 and var id)
        {
            SetEnemyTargetData(id);
            FixedTargetLeftRightTransform(targetPos);
        }
        return GetDistanceToTarget() < m_InnocentiusAttackDistance;
    }

    void Begin(string call)
    {
        Attack.End();
        Attack.Play(Call(call));
        if (nowMode == CharaMode.TapSkill)
            adjustTapSkillCamera();
    }

    IEnumerator Call(string call)
    {
        goSkill(call, true, false);
        var (isRight, offset) = (CheckRightDirection(), m_InnocentiusSummonOffsetPosition * SkillScale);
        var place = Transform.Position + (isRight ? offset : offset with { Z = -offset.Z });
        place = LevelWithAim(place, m_InnocentiusAttackDistance, offset.Y);
        // When somebody else fells that foe meanwhile, it goes on from there to the next one.
        var target = GetEnemyTargetID();
        yield return Attack.WaitTime(m_DelayTimeInnocentiusSummon);
        SummonInnocentius(place + Chase, isRight, target);
        StopRoutine(takesItBack);
        ShowCarried(false);
        yield return Attack.WaitTime(m_WaitTimeInnocentiusAttack);
    }

    void SummonInnocentius(Vector3 place, bool isRight, int target)
    {
        if (spawnBullet(m_InnocentiusAssetName, place, Maths.Look(Vector3.UnitX), copyAtkPower: true, usePowerUp: true) is not { } helper)
            return;
        this.helper = helper;
        helper.SetEnemyTargetData(target);
        Tween.Rotate(helper.Object, new()
        {
            To = new Vector3(0, isRight ? 0 : 180, 0), Time = m_InnocentiusRotationTime, Delay = m_InnocentiusRotationDelayTime,
            Ease = m_InnocentiusRotationEaseType,
        });
    }

    /// <summary>The blow that wins the wave ends the steps while it still fights.</summary>
    IEnumerator TakeItBack()
    {
        try
        {
            for (var late = Time.Now + LongestFight; helper.Alive()?.Object.Active == true && Time.Now < late;)
                yield return null;
        }
        finally
        {
            helper = null;
            ShowCarried(true);
        }
    }

    void ShowCarried(bool on) => GetAvatar()?.GetNode(CarryingNode)?.LocalScale = on ? Vector3.One : Vector3.Zero;
}
