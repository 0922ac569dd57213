using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>
/// Takes an enemy that has come forward with its attack back to its own side, in a hop: away from the princess, away from the edge of the view, or
/// down from the air, and to a free place.
/// </summary>
[Passing]
public class QorBackPositionOverLine
{
    /// <summary>Distance to the goal at which the enemy lands.</summary>
    const float LandingDistance = 0.6f;

    public bool m_Enabled;

    /// <summary>The first two while the enemy looks to the right.</summary>
    public string m_StartFrontStepSkillName = "", m_EndFrontStepSkillName = "", m_StartBackStepSkillName = "", m_EndBackStepSkillName = "";

    /// <summary>Distance from the princess to the line behind which the enemy belongs.</summary>
    public float m_OffsetDistanceFromPrincessLine = 18;

    /// <summary>Largest distance behind the line at which it lands.</summary>
    public float m_MaxDistance = 10;

    public float m_Speed = 20;

    /// <summary>An enemy that stands higher than before its attack comes down.</summary>
    public bool m_OnGround = true;

    /// <summary>Height of the hop.</summary>
    public float m_MaxHeight = 1;

    /// <summary>Distance kept free on both sides of the new place; 0 to allow overlaps.</summary>
    public float m_RadiusOverlapping = 5;

    /// <summary>Shorter ways have no step skills.</summary>
    public float m_UseStepSkillMinDistance = 0.1f;

    /// <summary>Goes back from the right edge of the view, too.</summary>
    public bool m_CheckRightSide;

    public float m_OffsetDistanceFromRightSide = 30;

    internal IEnumerator? m_CurrentCoroutine;

    protected QorEnemyBattleController2 m_BattleController = null!;

    StateType m_StateType;
    Vector3 m_StartPosition, m_FromPosition, m_ToPosition;
    bool m_Landed = true, m_UseStepSkillFlag;
    DirMode m_OriginalDirMode;

    TweenArgs m_ArgsForTween = null!;

    public enum StateType
    {
        None = 0,
        WaitForSkill = 1,
        CheckOverLine = 2,
        WaitForTween = 3,
    }

    /// <summary>False: the enemy's skill counts as running, even if its skill manager has finished it.</summary>
    [field: NotStored]
    public bool ManualSkillEndFlag { get; set; }

    public void Initialize(QorEnemyBattleController2 battleController)
    {
        (m_BattleController, m_OriginalDirMode, ManualSkillEndFlag) = (battleController, battleController.GetDirMode(), true);
        m_ArgsForTween = new()
        {
            Name = "BackPosition" + GetHashCode(),
            From = 0,
            To = 1,
            Ease = EaseType.easeOutQuart,
            OnUpdate = nameof(BackSteppingEnemy.OnUpdateForBackPositionOverLine),
            OnComplete = nameof(BackSteppingEnemy.OnCompleteForBackPositionOverLine),
        };
    }

    public void GetAssetBundleNames(List<string> list) => list.AddRange(
        new[] { m_StartFrontStepSkillName, m_EndFrontStepSkillName, m_StartBackStepSkillName, m_EndBackStepSkillName }.Where(name => name != ""));

    public void SetStartPosition(Vector3 position) => m_StartPosition = position;

    /// <summary>The enemy starts this coroutine when its attack has begun.</summary>
    public IEnumerator GetCoroutine() => m_CurrentCoroutine = Start();

    public IEnumerator Start()
    {
        if (!m_Enabled)
            yield break;
        m_StateType = StateType.WaitForSkill;
        while (Update())
            yield return Wait.FrameEnd;
    }

    /// <summary>Does one step; false when the move is over.</summary>
    public bool Update()
    {
        if (!m_BattleController.IsBattle())
            Finish();
        switch (m_StateType)
        {
            case StateType.WaitForSkill:
                if (ManualSkillEndFlag && m_BattleController.GetSkillManager()?.CheckSkillRun() != true)
                    m_StateType = StateType.CheckOverLine;
                return true;
            case StateType.CheckOverLine:
                return GoBack();
            default:
                return m_StateType == StateType.WaitForTween;
        }
    }

    public void Finish()
    {
        m_BattleController.SetDirMode(m_OriginalDirMode, false);
        m_BattleController.SetColliderHit(true);
        m_BattleController.StopSkillAnimation(false);
        Tween.Stop(m_BattleController.Object, m_ArgsForTween.Name);
        (m_StateType, m_Landed) = (StateType.None, true);
    }

    /// <summary>A new attack does not begin in the air.</summary>
    internal void EndHop()
    {
        if (m_StateType == StateType.WaitForTween)
            NotifyCompleteForTween();
    }

    bool CheckOverPrincessLine() => Battle?.princessUnit.Alive() is { } princess && m_BattleController.Transform.Position.Z <= LineOf(princess);

    void StartStepSkill() => Step(m_StartFrontStepSkillName, m_StartBackStepSkillName);

    void EndStepSkill() => Step(m_EndFrontStepSkillName, m_EndBackStepSkillName);

    public void NotifyUpdateForTween(float value)
    {
        var height = m_MaxHeight * (value < 0.5f ? 2 * value : 2 - 2 * value);
        var place = Maths.Lerp(m_FromPosition, m_ToPosition, Math.Clamp(value, 0, 1)) + new Vector3(0, height, 0);
        m_BattleController.Transform.Position = place;
        if (m_Landed || Vector3.Distance(place, m_ToPosition) > LandingDistance)
            return;
        m_Landed = true;
        EndStepSkill();
    }

    public void NotifyCompleteForTween()
    {
        m_BattleController.Transform.Position = m_ToPosition;
        Finish();
    }

    protected static QorBattleManager? Battle => QorBattleManager.Instance.Alive();

    float LineOf(QorPrincessBattleController2 princess) => princess.basePosition.Z + m_OffsetDistanceFromPrincessLine;

    /// <summary>Right edge of the view, less the margin that the enemy keeps.</summary>
    float RightLine => m_CheckRightSide && Battle?.nowStageScr.Alive()?.cameraScreenObject.Alive()?.Get<Collider>() is { } view
        ? view.Bounds.Max.Z - m_OffsetDistanceFromRightSide : float.PositiveInfinity;

    /// <returns>False when there is nothing left to do.</returns>
    protected virtual bool GoBack()
    {
        var place = m_BattleController.Transform.Position;
        if (CheckOverPrincessLine())
            return Hop(LineOf(Battle!.princessUnit!) + Rand.Range(0, m_MaxDistance), toRight: true, isHit: false);
        if (RightLine is var line && place.Z > line)
            return Hop(line - Rand.Range(0, m_MaxDistance), toRight: false, isHit: false);
        if (m_OnGround && place.Y > m_StartPosition.Y)
            return Hop(place.Z, toRight: !m_BattleController.CheckRightDirection(), isHit: true);
        return StaysHere();
    }

    /// <summary>Nothing drives the enemy away.</summary>
    /// <returns>True when it has to be asked again.</returns>
    protected virtual bool StaysHere()
    {
        Finish();
        return false;
    }

    /// <param name="isHit">Also hits units on its way.</param>
    bool Hop(float z, bool toRight, bool isHit)
    {
        m_FromPosition = m_BattleController.Transform.Position;
        m_ToPosition = FindRoom(new(0, m_StartPosition.Y, z), toRight);
        var distance = Vector3.Distance(m_FromPosition, m_ToPosition);
        m_UseStepSkillFlag = distance > m_UseStepSkillMinDistance;
        m_BattleController.SetDirMode(DirMode.Free, false);
        StartStepSkill();
        if (!isHit)
            m_BattleController.SetColliderHit(false);
        m_ArgsForTween.Time = distance / m_Speed;
        (m_Landed, m_StateType) = (false, StateType.WaitForTween);
        Tween.Value(m_BattleController.Object, m_ArgsForTween);
        return true;
    }

    /// <summary>Moves the place past all units in the way, but not out of the field: with many enemies there may be no room.</summary>
    Vector3 FindRoom(Vector3 place, bool toRight)
    {
        if (Battle is not { } battle)
            return place;
        for (var others = battle.enemyUnits.Count; others > 0 && m_RadiusOverlapping > 0; others--)
        {
            if (battle.IsHitEnemys(m_BattleController.Id, place, m_RadiusOverlapping) is not { } other)
                break;
            place.Z = toRight ? other.Bounds.Max.Z + m_RadiusOverlapping : other.Bounds.Min.Z - m_RadiusOverlapping;
        }
        return battle.ClampStageOutZ(place);
    }

    void Step(string front, string back)
    {
        if (m_UseStepSkillFlag)
            m_BattleController.GoDirectSkill(m_BattleController.CheckRightDirection() ? front : back, true, false);
    }
}
