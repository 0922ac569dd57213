namespace Vantoria.Game.Battle.Results;

/// <summary>The bonus of the best unit.</summary>
public partial class QorBattleMvpBounusGUI : QorBattleGUIBase
{
    public void Init(int nowscore, int addscore) => throw new NotImplementedException();

    public void Show(int addscore) => throw new NotImplementedException();
}
