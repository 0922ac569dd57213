namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>Settings on the body of a tower that hangs over its foes: its place there.</summary>
public partial class QorEvaAwaked1stPlayerBodyData : Component
{
    /// <summary>Seconds.</summary>
    public float m_WaitTimeStartMoveToPosition;

    /// <summary>Offset from the centre of all foes.</summary>
    public Vector3 m_MoveToOffsetPosition;

    /// <summary>A tap stops its flight.</summary>
    public bool m_EnableInitializeRigidbodyStartTapSkill;

    /// <summary>Above the princess; 0: as high as may be.</summary>
    public float m_UpperLimitHeight;

    public float WaitTimeStartMoveToPosition => m_WaitTimeStartMoveToPosition;

    public Vector3 MoveToOffsetPosition => m_MoveToOffsetPosition;

    public bool EnableInitializeRigidbodyStartTapSkill => m_EnableInitializeRigidbodyStartTapSkill;

    public float UpperLimitHeight => m_UpperLimitHeight;
}
