/*
 * Declares the countdown and end checks of an effect, with a separate pair for dead turns. The
 * countdowns return nothing, so the end is asked for in its own call; CheckAttackBreak answers
 * with a BuffChangeState instead of a bool.
 */
namespace Vantoria.Game.Battle.Units;

// How an effect ends. Each check tells whether it did.
public partial class QorBuff2
{
    public void DecrementTurn() => throw new NotImplementedException();

    public bool CheckEndTurn() => throw new NotImplementedException();

    public void DecrementDeadTurn() => throw new NotImplementedException();

    public bool CheckDeadEndTurn() => throw new NotImplementedException();

    public bool CheckEndTurnImmediate() => throw new NotImplementedException();

    public bool CheckLossWhenAttack() => throw new NotImplementedException();

    public bool CheckLossWhenShot() => throw new NotImplementedException();

    public BuffChangeState CheckAttackBreak(QorSkillManager2? sm) => throw new NotImplementedException();
}
