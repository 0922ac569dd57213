namespace Vantoria.Game.Battle.Results;

/// <summary>The score of a score attack.</summary>
public partial class QorBattleScoreGUI : QorBattleGUIBase
{
    public void Init() => throw new NotImplementedException();
}
