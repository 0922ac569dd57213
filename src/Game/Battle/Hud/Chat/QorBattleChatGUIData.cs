namespace Vantoria.Game.Battle.Hud.Chat;

/// <summary>A unit's message, and how it is shown.</summary>
public partial class QorBattleChatGUIData
{
    public QorDialogBoxTypes m_DialogBoxType;
    public QorBalloonEmotionTypes m_BalloonEmotionType;

    /// <summary>Height of the letters in units of the screen.</summary>
    public Vector2 m_TextSize = new(16, 16);

    /// <summary>One text id for each line.</summary>
    public List<int> m_TextIds = [];

    /// <summary>Seconds.</summary>
    public float m_DespawnTime;

    /// <summary>The balloon is on the side to which the unit looks; otherwise behind it.</summary>
    public bool m_IsForward = true;

    /// <summary>Offset from the unit in world space.</summary>
    public Vector3 m_BalloonEmotionOffsetPosition;

    public bool m_IsTraceTarget = true;
    public bool m_IsBalloonEmotionAnimation = true;

    /// <summary>Share by which it shrinks at most when the camera is far away.</summary>
    public float m_MaxReduceScaleSize = 0.7f;

    /// <summary>Transform of the speaker.</summary>
    public Transform? m_Target;

    internal QorBattleController2? m_battleController;

    Vector3 m_TargetDirection;

    public QorBattleChatGUIData() { }

    public QorBattleChatGUIData(QorDialogBoxTypes dialogBoxType, QorBalloonEmotionTypes balloonEmotionType, List<int> textIds, float despawnTime,
        Vector3 offsetPosition, Transform? target)
    {
        (m_DialogBoxType, m_BalloonEmotionType, m_TextIds) = (dialogBoxType, balloonEmotionType, textIds);
        (m_DespawnTime, m_BalloonEmotionOffsetPosition, m_Target) = (despawnTime, offsetPosition, target);
    }

    public void SetTarget(QorBattleController2? battleController)
    {
        if (battleController != null)
            (m_Target, m_TargetDirection, m_battleController) = (battleController.Transform, battleController.direction, battleController);
    }

    /// <summary>The offset on the side that the unit's direction asks for.</summary>
    public Vector3 GetBalloonEmotionOffsetPositionByDirection() => (m_IsForward ? m_TargetDirection.Z < 0 : m_TargetDirection.Z > 0)
        ? m_BalloonEmotionOffsetPosition with { Z = -m_BalloonEmotionOffsetPosition.Z } : m_BalloonEmotionOffsetPosition;
}
