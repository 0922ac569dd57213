namespace Vantoria.Game.Battle.Results;

/// <summary>The pause menu.</summary>
public partial class QorBattleMenuGUI : QorBattleGUIBase
{
    public QorFrontierBattleBonusListPopup? FrontierBonusPopup;

    internal bool HowToPlayOpenFlag;

    public void OpenHowToPlay() => throw new NotImplementedException();

    public void CloseHowToPlay() => throw new NotImplementedException();

    public void ReCreateNPCBuffList() => throw new NotImplementedException();
}
