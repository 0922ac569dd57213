namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Asks before the map changes to the planets and back.</summary>
public class QorMoveWorldConfirmPopup : Component
{
    public void Setup(bool isLock, bool goUnivers, bool fromWorld) => throw new NotImplementedException();

    public void ClosePopup() => throw new NotImplementedException();

    public void ClosePopupFromResume() => throw new NotImplementedException();

    /// <summary>The tutorial has asked already.</summary>
    public void SetPopupSkip() => throw new NotImplementedException();
}
