/*
 * Holds one queued cut-in as plain values, with the closing callback beside them. The constructor
 * chosen decides the kind: those given a level make a level-up, the one given a ResultType makes a
 * master cut-in.
 */
using ResultType = Vantoria.Game.Battle.Results.QorBattleResultConst.ResultType;

namespace Vantoria.Game.Battle.Results;

/// <summary>Hears that a cut-in was closed.</summary>
public delegate void ClosedCutInDelegate();

/// <summary>A cut-in that waits for its turn.</summary>
public struct ST_BATTLE_RESULT_CUTIN_DATA
{
    public QorBattleResultCutInConst.animationTye animationType;
    public int level;
    public ResultType type;
    public ClosedCutInDelegate? message;
    public bool isMax;
    public int addLevel;

    public ST_BATTLE_RESULT_CUTIN_DATA(int level, ClosedCutInDelegate? message)
        : this(level, 1, message) { }

    /// <summary>
    /// Leaves type and isMax at their defaults, which carry no meaning for a level-up.
    /// </summary>
    public ST_BATTLE_RESULT_CUTIN_DATA(int level, int addLevel, ClosedCutInDelegate? message) =>
        (animationType, this.level, this.addLevel, this.message) = (QorBattleResultCutInConst.animationTye.levelUp, level, addLevel, message);

    /// <summary>
    /// A master cut-in has no level of its own, so both level fields get 1.
    /// </summary>
    public ST_BATTLE_RESULT_CUTIN_DATA(ResultType type, ClosedCutInDelegate? message, bool isMax) =>
        (animationType, this.type, this.message, this.isMax, level, addLevel) =
            (QorBattleResultCutInConst.animationTye.master, type, message, isMax, 1, 1);
}
