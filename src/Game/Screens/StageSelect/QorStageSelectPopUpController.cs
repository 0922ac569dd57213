using System.Collections;
using INFO_TYPE = Vantoria.Game.Screens.StagePopups.QorFirstBillingCampaignInfoPopUp.INFO_TYPE;
using STAGE_TYPE = Vantoria.Game.Screens.StageMap.QorStageSelectList.STAGE_TYPE;

namespace Vantoria.Game.Screens.StageSelect;

/// <summary>
/// Opens and closes the small pop-ups over the map, and goes on with what comes next. A pop-up that the map lacks has nothing to
/// show.
/// </summary>
public partial class QorStageSelectPopUpController : Component
{
    /// <summary>A pop-up needs this long to slide out.</summary>
    const float SlideTime = 0.31f;

    /// <summary>In front of the map and its menu.</summary>
    static readonly Vector3 recipePlace = new(0, 0, -2000);

    public QorStageSelectManager sManager;

    /// <summary>A second tap on what slides out would skip the next effect unseen.</summary>
    bool isLeaving;

    QorStageSelectController Phases => sManager.sController;

    void Open<T>(T? popUp, Action<T> setUp) where T : Component
    {
        if (popUp == null)
        {
            Phases.NothingToShow();
            return;
        }
        Phases.LockMap();
        setUp(popUp);
    }

    /// <summary>Slides it out, hides it and goes on; with the next effect, unless the pop-up leads elsewhere.</summary>
    internal void Close(PositionTween? slide, Action hide, Action? next = null)
    {
        if (isLeaving)
            return;
        slide.Alive()?.Play(forward: false);
        sManager.sMenuController.SetWaitTapBackKey();
        StartRoutine(Leave(hide, next ?? Phases.CheckNextStageEffect));
    }

    IEnumerator Leave(Action hide, Action next)
    {
        isLeaving = true;
        yield return Wait.Seconds(SlideTime);
        isLeaving = false;
        hide();
        next();
    }

    public void StartDrawLoginBonus() => Open(sManager.LoginBonus, popUp =>
    {
        popUp.EnabledLoginBonus();
        popUp.UpdateLoginBonus();
    });

    public void TapLoginBonusdButton()
    {
        if (sManager.LoginBonus.Alive() is not { DrawNewGetEffect: false } popUp)
            return;
        Run.DrawLoginBonus = 0;
        Close(popUp.tweenPosition, popUp.DisabledLoginBonus);
    }

    public void startDrawCollabo() => Open(sManager.CollaborationPopUp, popUp =>
    {
        popUp.EnabledCollaborationPopUp();
        popUp.UpdatePopUp(Run.SelectStageID);
    });

    /// <summary>It slides out by itself.</summary>
    public void CloseDrawCollabo()
    {
        if (sManager.CollaborationPopUp.Alive() is { } popUp)
            Close(null, popUp.DisabledCollaborationPopUp);
    }

    public void startTicketTutorial() => OpenInformation(INFO_TYPE.TUTORIAL);

    public void startLimitStageCheckPopUp() => OpenInformation(INFO_TYPE.LIMIT_STAGE);

    public void startKakuseiMaterialFloorCheckPopUp() => OpenInformation(INFO_TYPE.KAKUSEI_MATERIAL);

    public void startEnjoySlotPopUp() => OpenInformation(INFO_TYPE.ENJOY_SLOT);

    void OpenInformation(INFO_TYPE type) => Open(sManager.FirstBillingCampaignInfoPopUp, popUp =>
    {
        popUp.EnabledFirstBillingCampaignInfoPopUp();
        popUp.SetUp(type);
    });

    /// <summary>The player wants to enter the stage all the same.</summary>
    public void TapCloseLimitStageCheckPopUp() => CloseInformation(sManager.sBattle.CloseLimitStageCheckPopup);

    public void TapCloseKakuseiMaterialFloorCheckPopUp() => CloseInformation(sManager.sBattle.CloseKakuseiMaterialFloorCheckPopup);

    /// <summary>The way back leads into the list from which the stage was chosen; a tap beside the pop-up doesn't.</summary>
    public void TapCloseFirstBillingInfo(TapBackButtonType type) => CloseInformation(() =>
    {
        if (type == TapBackButtonType.NONE && Phases.eventReturn.listStageType != STAGE_TYPE.NONE
            && sManager.StagePhase is STAGE_PHASE.KAKUSEI_MATERIAL_FLOOR_CHECK or STAGE_PHASE.LIMIT_STAGE_CHECK)
        {
            sManager.sMenuController.TakeListFromRecord();
            Phases.ChangeStagePhase(STAGE_PHASE.STAGE_SELECT_LIST, STAGE_PHASE.NONE);
        }
        else
            Phases.CheckNextStageEffect();
    });

    void CloseInformation(Action next)
    {
        if (sManager.FirstBillingCampaignInfoPopUp.Alive() is { } popUp)
            Close(popUp.tPosition, popUp.DisabledFirstBillingCampaignInfoPopUp, next);
    }

    public void startAdDisplayPopUp() => Open(sManager.AdDisplayPopUp, popUp =>
    {
        popUp.EnabledAdDisplayPopUp();
        popUp.SetUp();
    });

    /// <summary>A picture: it goes at once, and the back key is free.</summary>
    public void TapCloseAdDisplayPopUp()
    {
        if (!isLeaving && sManager.AdDisplayPopUp.Alive() is { } popUp)
            StartRoutine(Leave(popUp.DisabledAdDisplayPopUp, Phases.CheckNextStageEffect));
    }

    public void startTreasureChallengeListPopUp() => Open(sManager.TreasureChallengeSystemPopUp, popUp => popUp.OpenTreasureChallengeListPopUp());

    public void startRecipeList()
    {
        Destroy(sManager.RecipeList);
        sManager.RecipeList = Instantiate(sManager.RecipeListPrefab, sManager.CenterTrans.Alive()?.Transform);
        if (sManager.RecipeList == null)
        {
            Phases.ReturnToMap();
            return;
        }
        sManager.RecipeList.Transform.LocalPosition = recipePlace;
        sManager.RecipeList.Transform.LocalScale = Vector3.One;
        sManager.RecipeList.Get<QorRecipeList>()!.InitRecipeList(Object, nameof(CloseRecipeList));
    }

    public void CloseRecipeList()
    {
        Destroy(sManager.RecipeList);
        sManager.RecipeList = null;
        Phases.ChangeStagePhase(STAGE_PHASE.MENU_OPEN, STAGE_PHASE.MENU_OPEN);
        sManager.sMenuController.SetWaitTapBackKey();
    }

    /// <summary>For pop-ups that leave for another screen: the next effect comes after the return.</summary>
    public void RemoveNowEffect()
    {
        sManager.PopUpPhase = STAGE_PHASE.NONE;
        sManager.StagePhase = sManager.OldPhase = STAGE_PHASE.SELECT_STAGE;
        sManager.DropTopTask();
    }
}
