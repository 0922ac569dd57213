using System.Collections;

namespace Vantoria.Game.Screens.StageSelect;

// The tutorial of the planets: a message, a story, the first planet, a reward.
public partial class QorStageSelectTutorialManager
{
    const int UniversePage = 1115, PlanetPage = 1107, PlanetAchievement = 12200000;

    const string PlanetStory = "P_S1_1";

    /// <summary>Position in front of the map and its windows.</summary>
    static readonly Vector3 rewardPlace = new(0, 0, -1500);

    void HideForPlanets()
    {
        HideNews();
        sManager.WorldMapEventBanner.Alive()?.Object.SetActive(true);
        sManager.SubjugationRoot.Alive()?.SetActive(true);
        sManager.LvUpAchievementListButton.Alive()?.UpdateButton();
        ShowOnlyMenuButton(-1);
        sManager.SetMoveUniversButtonEnable(false, TutorialStep == 1);
        // The signs over the isles leave now, and not when the player touches the map.
        Phases.UpdateAreaWidgets();
    }

    public void StartDrawFrontierPopUp()
    {
        sManager.sBattle.InitSpecialBattleData();
        if (sManager.FirstBillingCampaignInfoPopUp.Alive() is not { } popUp)
        {
            sManager.sPopUpController.RemoveNowEffect();
            CloseFrontierPopUp();
            return;
        }
        Phases.LockMap();
        popUp.Show();
    }

    public void CloseFrontierPopUp()
    {
        TutorialStep++;
        SetArrow();
        SetTutorialUI();
        sManager.UpdateMask(false);
        sManager.MoveWorldConfirmPopup.Alive()?.SetPopupSkip();
        QorPopUpManager.Instance.DrawHelp(UniversePage, Phases.CheckEffectCount);
    }

    public void StartDrawTutorialStory()
    {
        Run.SelectStory = PlanetStory;
        Run.isFrontierTutorial = true;
        StartRoutine(Go());

        static IEnumerator Go()
        {
            var fades = QorFadeSingleton.Instance;
            yield return fades.StartRoutine(fades.WaitTipsOut(Run.FadeTime, true));
            QorSceneManager.Instance.ChangeScene(SCENE.STORY);
        }
    }

    /// <summary>The player has reached the first planet.</summary>
    public void SendFinishFrontireTutorial()
    {
        sManager.ArrowScript.Alive()?.DisabledArrow();
        TutorialsType = TutorialsType2.None;
        Novelties.NoteLesson();
        // Ships have kept away until now, and are there when the player comes back to the isles.
        Phases.StartRoutine(Phases.CreateVisitors());
        sManager.StageIconBaseScript.UpdateAreaDrawState(true);
        ShowMenuButtons();
        sManager.FrontierExchangeButton.Alive()?.SetActive(true);
        sManager.SetMoveUniversButtonEnable(false, true);
        sManager.sMenuController.UpdateCampaignMark();
        foreach (var area in sManager.Areas)
            area.ForceUpdateEventBuffIcon(true);
        sManager.LvUpAchievementListButton.Alive()?.UpdateButton();
        QorPopUpManager.Instance.UpdateCollider(false);
        var challenges = sManager.TreasureChallengeSystemController;
        challenges.Alive()?.LimitedTimeOfferButton.Alive()?.Object.SetActive(Run.LimitedTimeOfferTreausreChallengeAchievementIDList.Count > 0);
        challenges.Alive()?.NewUserButton.Alive()?.Object.SetActive(Run.NewUserTreausreChallengeAchievementIDList.Count > 0);
        QorPopUpManager.Instance.DrawHelp(PlanetPage, RewardPlanet);
        sManager.UpdateTicketGuideButton();
    }

    void RewardPlanet()
    {
        User.SetTutorialsList(TutorialsType2.FinFrontierTutorial);
        // Whoever has sailed there alone was given it then: shown once more, it would look like a second one.
        if (User.GetClearAchievementList(PlanetAchievement))
            ItemGetPerformEnd();
        else
        {
            User.SetClearAchievementList(PlanetAchievement);
            Net.AchievementClear(PlanetAchievement.ToString(), eCode =>
            {
                if (eCode == ErrorCode.s_OK)
                    ShowReward();
                else
                    ItemGetPerformEnd();
            });
        }
        // Not after the reward: the player may leave the game while he looks at it.
        Net.SaveUserTutorial(_ => { });
    }

    void ShowReward()
    {
        if (newItemGetPrefab == null || Instantiate(newItemGetPrefab, Transform).Get<QorNewItemGet>() is not { } reveal)
        {
            ItemGetPerformEnd();
            return;
        }
        reveal.Transform.LocalPosition = rewardPlace;
        reveal.SetFinishEventReceiver(Object, nameof(ItemGetPerformEnd));
        reveal.Init(Tables.GetIntFromLabel("mst_achievements", PlanetAchievement, "item_id_1"), true, true, true);
    }

    public void ItemGetPerformEnd()
    {
        isTutorial = false;
        Phases.CheckEffectCount();
    }
}
