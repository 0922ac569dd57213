namespace Vantoria.Game.Battle.Results;

/// <summary>Lists what a stage of the frontier is rated by.</summary>
public partial class QorFrontierBattleBonusListPopup : Component
{
    internal bool isShowPopup;

    public void ClosePopup() => throw new NotImplementedException();
}
