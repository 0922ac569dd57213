namespace Vantoria.Game.Battle.Cameras;

/// <summary>The background of a great attack that rises or sinks into the picture. Available to template authors; no template uses it yet.</summary>
public class QorBattleMoveUltimateBG : QorBattleUltimateBG
{
    public float m_FromPositionY, m_ToPositionY;

    /// <summary>Seconds.</summary>
    public float m_MoveTime;

    public EaseType m_EaseType = EaseType.linear;

    public override void DispOn(float time, QorSkillManager2? sm, bool destroy)
    {
        base.DispOn(time, sm, destroy);
        Fade("PlaneMove", 0, 1, m_MoveTime, 0, m_EaseType, nameof(UpdatePlaneMove));
    }

    void UpdatePlaneMove(float value) =>
        Transform.LocalPosition = Transform.LocalPosition with { Y = Maths.Lerp(m_FromPositionY, m_ToPositionY, value) };
}
