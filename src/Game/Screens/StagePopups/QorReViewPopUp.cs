namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Asks for a review in the store.</summary>
public class QorReViewPopUp : MapNotice
{
    /// <summary>With the slot: the isle after which the player was asked.</summary>
    const string AskedIsle = "reviewasked";

    /// <summary>By then the player knows what there is to like.</summary>
    const int FirstIsle = 2;

    bool isSent;

    static string Key => AskedIsle + User.SelectSlot;

    /// <summary>Whether to ask after a win on this isle: once on each, until there is a review.</summary>
    internal static bool IsDue(int isle) => User.GetPreReviewed() == 0 && isle >= FirstIsle && isle > Preferences.GetInt(Key);

    public override void GoBack(TapBackButtonType type)
    {
        if (!isSent)
            Close();
    }

    protected override bool Fill()
    {
        Preferences.SetInt(Key, Run.SelectStageID / 100);
        return true;
    }

    public void TapOKButton()
    {
        if (IsMoving || isSent)
            return;
        isSent = true;
        QorStageSelectNetwork.PostReView(isDone =>
        {
            isSent = false;
            if (!isDone)
                return;
            // The server thanks with a ticket.
            sManager.MenuPanelController.Alive()?.UpdateParamater();
            Close();
        });
    }
}
