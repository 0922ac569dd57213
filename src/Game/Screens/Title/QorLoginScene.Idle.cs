namespace Vantoria.Game.Screens.Title;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorLoginScene
{
    public Panel? MaskPanel;

    public void UpdateRotation(bool isH)
    {
        foreach (var part in Object.GetAllBelow<QorScreenRotationStretch>(inactive: true))
            part.ChangeScreenRotationStretch(isH ? SCREEN_ACPECT.HORIZONTAL : SCREEN_ACPECT.VERTICAL);
    }

    public void TapGooglePlayAchievements() => QorGooglePlayGameServiceManager.Instance.ShowAchievements();

    public void TapGooglePlayLeaderBoard() => QorGooglePlayGameServiceManager.Instance.ShowLeaderBoard();
}
