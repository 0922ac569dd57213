namespace Vantoria.Game.Screens.StagePopups.Days;

/// <summary>A word before the player goes on: into a stage that is open only for a while, to a special bell, or beyond the isles.</summary>
public class QorFirstBillingCampaignInfoPopUp : MapNotice
{
    const int FirstText = 750000000;

    /// <summary>Kind of companions whose awakened form is named after the first trade.</summary>
    const int FirstTrade = 1;

    public Label TitleLabel, MainLabel;

    /// <summary>One button to continue, or two with a way back.</summary>
    public SceneObject OnlyButton, CloseButton, GoButton;

    INFO_TYPE infoType;

    public enum INFO_TYPE
    {
        TUTORIAL = 1,
        LIMIT_STAGE = 2,
        ENJOY_SLOT = 3,
        FRONTIRE_TUTORIAL = 4,
        KAKUSEI_MATERIAL = 5,
    }

    bool IsQuestion => infoType is INFO_TYPE.LIMIT_STAGE or INFO_TYPE.KAKUSEI_MATERIAL;

    static string AwakenedName
    {
        get
        {
            var job = User.CharaInfo?.charaJob ?? 0;
            var named = Rules.IsSSSHeroJobID(job) || Rules.IsDouwaJobID(job) ? FirstTrade : job;
            return Tables.GetItemNameFromID(Rules.GetEvolvedJobID(named));
        }
    }

    /// <summary>The way back leads into the list from which the stage was chosen; a tap beside the card doesn't.</summary>
    public override void GoBack(TapBackButtonType type)
    {
        if (IsQuestion)
            Close(() => Map.LeaveStage(type));
    }

    public void TapOKButton() => Close(infoType switch
    {
        INFO_TYPE.LIMIT_STAGE => Map.GoOnWithStage,
        INFO_TYPE.KAKUSEI_MATERIAL => sManager.sBattle.CloseKakuseiMaterialFloorCheckPopup,
        INFO_TYPE.ENJOY_SLOT => () =>
        {
            Ways.RemoveNowEffect();
            sManager.sMenuController.VisitBells();
        },
        INFO_TYPE.FRONTIRE_TUTORIAL => () =>
        {
            Ways.RemoveNowEffect();
            sManager.sTutorialManager.CloseFrontierPopUp();
        },
        _ => null,
    });

    protected override bool Fill()
    {
        infoType = Map.InFront switch
        {
            STAGE_PHASE.LIMIT_STAGE_CHECK => INFO_TYPE.LIMIT_STAGE,
            STAGE_PHASE.KAKUSEI_MATERIAL_FLOOR_CHECK => INFO_TYPE.KAKUSEI_MATERIAL,
            STAGE_PHASE.ENJOY_SLOT_POPUP => INFO_TYPE.ENJOY_SLOT,
            STAGE_PHASE.TICKET_TUTORIAL => INFO_TYPE.TUTORIAL,
            _ => INFO_TYPE.FRONTIRE_TUTORIAL,
        };
        // Titles have even numbers, and their words follow.
        var title = FirstText + 2 * (int)infoType;
        TitleLabel.Text = Tables.GetText(title).Put("%s", User.AppVersion);
        MainLabel.Text = Tables.GetText(title + 1).Put("%s", User.AppVersion);
        if (infoType == INFO_TYPE.KAKUSEI_MATERIAL)
            MainLabel.Text = MainLabel.Text.Put("%d", AwakenedName);
        OnlyButton.SetActive(!IsQuestion);
        CloseButton.SetActive(IsQuestion);
        GoButton.SetActive(IsQuestion);
        if (TitleLabel.Text == "")
            return false;
        if (infoType == INFO_TYPE.ENJOY_SLOT)
        {
            GiftBell.Invite();
            sManager.sMenuController.UpdateCampaignMark();
        }
        return true;
    }
}
