namespace Vantoria.Game.Data.BattleRecord;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorNpcBuff
{
    string GetExpUpBuffText() => GetExpUpBuffText(Value);

    float CalcExpUpBuffRate() => CalcExpUpBuffRate(Value);
}
