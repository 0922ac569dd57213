using System.Collections;
using Vantoria.Game.Battle.Stage;

namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>Watches after an attack until its enemy had to step back, however long that takes. From where it can't stand it jumps.</summary>
public class QorElsaBackPositionOverLine : QorBackPositionOverLine
{
    public SafeJump safeJump = new() { safeJumpWait = 0 };

    /// <summary>There it was safe when it was asked last.</summary>
    Vector3 safePlace = new(float.NaN);

    protected override bool GoBack() => m_BattleController.Attack.IsRunning || base.GoBack();

    protected override bool StaysHere()
    {
        var place = m_BattleController.Transform.Position;
        if (place == safePlace)
            return true;
        if (safeJump.IsSafe(m_BattleController))
            safePlace = place;
        else
            m_BattleController.Attack.Play(Leave(), isAwaited: false);
        return true;
    }

    IEnumerator Leave()
    {
        m_BattleController.Attack.LeavePlane(takeGravity: true, takeCollider: true);
        yield return safeJump.Leave(m_BattleController);
        // Where there is no better place it stays, and does not ask again.
        safePlace = m_BattleController.Transform.Position;
    }
}
