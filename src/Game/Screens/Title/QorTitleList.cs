/*
 * Gives the honor list a screen of its own and leaves the work to the QorProfileHornor on
 * gameObjectTop, whose running request also makes this screen busy.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Title;

/// <summary>The list of the player's titles as a screen of its own.</summary>
public partial class QorTitleList : RoomScreen
{
    const int TEXT_ID_HONOR = 2014022;

    public QorBackButton backButtonScr;

    /// <summary>Holds the list.</summary>
    public SceneObject? gameObjectTop;

    internal override bool IsBusy => base.IsBusy || profileHonor is { NetworkFlag: true };

    QorProfileHornor? profileHonor => gameObjectTop.Alive()?.Get<QorProfileHornor>();

    public void TapBackTopButton() => TapBack();

    protected override IEnumerator Prepare()
    {
        backButtonScr.SetTitleLabel(TEXT_ID_HONOR);
        profileHonor?.endCallObject = Object;
        yield break;
    }

    protected override void GoBack()
    {
        // The list hears of the way back first, while the screen is still there.
        profileHonor?.TapBackButton();
        Leave();
    }
}
