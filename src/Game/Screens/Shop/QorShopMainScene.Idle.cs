namespace Vantoria.Game.Screens.Shop;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorShopMainScene
{
    /// <summary>The player was away, and the shop may have changed meanwhile.</summary>
    public void NotifyFinishResumeUpdate()
    {
        if (!IsBusy)
            QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ =>
            {
                QorPopUpManager.Instance.RemoveDialog();
                GoTo(SCENE.STAGE_SELECT);
            }, DataUpdated, null);
    }
}
