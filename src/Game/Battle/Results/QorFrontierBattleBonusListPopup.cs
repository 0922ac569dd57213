namespace Vantoria.Game.Battle.Results;

/// <summary>Lists what a stage of the frontier is rated by.</summary>
public partial class QorFrontierBattleBonusListPopup : Component
{
    public PositionTween? tweenPosition;

    internal bool isShowPopup;

    public bool IsPopUpAnimation() => tweenPosition.Alive() is { Enabled: true, Object.Active: true };

    public void InitText() => throw new NotImplementedException();

    public void ShowPopup() => throw new NotImplementedException();

    public void ClosePopup() => throw new NotImplementedException();
}
