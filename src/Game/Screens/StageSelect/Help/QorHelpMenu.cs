namespace Vantoria.Game.Screens.StageSelect.Help;

/// <summary>A banner of the help list.</summary>
public class QorHelpMenu : Component
{
    /// <summary>Pages that need the device's own browser.</summary>
    static readonly int[] browserBanners = [3, 6];

    /// <summary>No address: the help on characters is a screen of the game.</summary>
    public string CharacterHelpURL = "help_character";

    public Label? TitleLabel;
    public Sprite? BannerSprite, CampaignIcon;
    public BoxCollider? bCollider;
    public DragContents? DragContents;

    internal string OpenURL = "";

    MapBase sManager;
    int BannerID;

    bool IsCharacterHelp => OpenURL == CharacterHelpURL;

    public void SetMenu(int textID, int bannerID, MapBase manager)
    {
        (BannerID, sManager) = (bannerID, manager);
        UpdateExcramation();
        TitleLabel.Alive()?.Text = Tables.GetText(textID);
    }

    public void EnabledEvenstStageList()
    {
        SetShown(true);
        UpdateExcramation();
    }

    public void DisabledEvenstStageList()
    {
        SetShown(false);
        CampaignIcon.Alive()?.Enabled = false;
    }

    void SetShown(bool on)
    {
        BannerSprite.Alive()?.Enabled = on;
        TitleLabel.Alive()?.Enabled = on;
        bCollider.Alive()?.Enabled = on;
    }

    /// <summary>New until it has been opened; the help on characters, until all of it has been seen.</summary>
    void UpdateExcramation() =>
        CampaignIcon.Alive()?.Enabled = IsCharacterHelp ? !User.AllViewedCharacterHelpPreView() : User.CheckExclamationMark(BannerID);

    public void TapHelpMenu()
    {
        if (IsCharacterHelp)
        {
            sManager.TapMenuButton("CharacterHelp");
            return;
        }
        Run.DrawCaptureInformationMark = false;
        User.SetExclamationMarkID(BannerID);
        CampaignIcon.Alive()?.Enabled = false;
        sManager.UpadteHelpButtonCampaignIcon(false);
        if (browserBanners.Contains(BannerID))
            App.OpenAddress(OpenURL);
        else
            sManager.DrawWebView(OpenURL);
    }
}
