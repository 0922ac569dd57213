namespace Vantoria.Game.Battle.Units.Princess;

/// <summary>Sits on the body of a dress in which the princess moves differently.</summary>
public partial class QorPrincessExDressBodyData : Component
{
    /// <summary>Speed ratio of her way back while the player pulls; with 0 or less she stays.</summary>
    public float pullMoveRatio = 1;

    public string pullAnimationName = "";

    /// <summary>Speed ratio of her run to the kick.</summary>
    public float shotMoveRatio = 1;

    /// <summary>Seconds that she stands after the kick.</summary>
    public float shotWaitTime;

    /// <summary>Below 0 she wins like any other.</summary>
    public int winMotionEventSkillIndex = -1;

    /// <summary>She walks in skill clips.</summary>
    public bool isWalkSkillAnimation;

    public float walkSkillAnimationFadeTime = 0.05f;
    public bool isPullMoveDirectionLock;
    public string pullWalkAnimationName = "";
    public bool enableWinRotation = true;

    public float PullMoveRatio { get => pullMoveRatio; set => pullMoveRatio = value; }

    public string PullAnimationName { get => pullAnimationName; set => pullAnimationName = value; }

    public float ShotMoveRatio { get => shotMoveRatio; set => shotMoveRatio = value; }

    public float ShotWaitTime { get => shotWaitTime; set => shotWaitTime = value; }

    public int WinMotionEventSkillIndex { get => winMotionEventSkillIndex; set => winMotionEventSkillIndex = value; }

    public bool IsWalkSkillAnimation { get => isWalkSkillAnimation; set => isWalkSkillAnimation = value; }

    public float WalkSkillAnimationFadeTime { get => walkSkillAnimationFadeTime; set => walkSkillAnimationFadeTime = value; }

    public bool IsPullMoveDirectionLock { get => isPullMoveDirectionLock; set => isPullMoveDirectionLock = value; }

    public string PullWalkAnimationName { get => pullWalkAnimationName; set => pullWalkAnimationName = value; }

    public bool EnableWinRotation { get => enableWinRotation; set => enableWinRotation = value; }
}
