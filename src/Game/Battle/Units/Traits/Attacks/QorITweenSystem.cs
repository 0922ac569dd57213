using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Units.Traits.Attacks;

/// <summary>Dashes and jumps of a unit from where it stands. They go through the unit's own mover, which stands still during hit stops.</summary>
public class QorITweenSystem
{
    QorBattleController2? m_Owner;

    /// <summary>Where in the arc a jump begins: from 0.5 it only falls.</summary>
    float m_HeightFromValue;

    public bool IsPause => m_Owner.Alive()?.IsInHitStop() == true;

    public void Initialize(QorBattleController2? owner, float heightFromValue = 0) => (m_Owner, m_HeightFromValue) = (owner, heightFromValue);

    public void Start(Vector3 toPosition, float time, EaseType easetype) => StartPosition(toPosition, time, easetype);

    public void Start(Vector3 toPosition, float time, EaseType easetype, float targetHeight) =>
        Start(toPosition, time, easetype, targetHeight, easetype);

    public void Start(Vector3 toPosition, float time, EaseType easeTypePosition, float targetHeight, EaseType easeTypeHeight)
    {
        StartPosition(toPosition, time, easeTypePosition);
        StartHeight(time, easeTypeHeight, targetHeight);
    }

    /// <summary>The unit arrives exactly there, at any phase of its arc.</summary>
    public void StartPosition(Vector3 toPosition, float time, EaseType easetype)
    {
        if (Mover is { } mover)
            mover.Move(m_Owner!.Transform.Position, toPosition, time, easetype, mover.Arrive);
    }

    void StartHeight(float time, EaseType easetype, float targetHeight) => Mover?.Arc(targetHeight, time, easetype, m_HeightFromValue);

    public void CompletePosition() => Mover?.Arrive();

    public void Stop() => Mover?.StopMove();

    public IEnumerator WaitForSeconds(float seconds) => m_Owner.Alive()?.WaitForSeconds(seconds) ?? Array.Empty<object>().GetEnumerator();

    Mover? Mover => m_Owner.Alive()?.Attack.Mover;
}
