namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Asks before the map changes to the planets and back.</summary>
[StillToCome]
public class QorMoveWorldConfirmPopup : Component
{
    public void Setup(bool isLock, bool goUnivers, bool fromWorld) { }

    public void ClosePopup() { }

    public void ClosePopupFromResume() { }

    /// <summary>The tutorial has asked already.</summary>
    public void SetPopupSkip() { }
}
