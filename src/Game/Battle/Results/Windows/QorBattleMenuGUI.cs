/*
 * Drives the pause menu of a battle, with one instance for the upright and one for the sideways
 * screen, each registered with the battle manager in its own slot. Both listen to the back key and
 * keep their own state, and IsMyRotation decides which of them reacts to it and fades. Taps go
 * through Answer or, when they need confirming, through Ask, and leave as a BattleMenu value by
 * pushButton; OpenHowToPlay and CloseHowToPlay carry out the change to the help and back. While
 * the list of bonuses is open or moving, IsCovered holds the answers back.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>The pause menu; one is made for each way in which the screen is held.</summary>
public partial class QorBattleMenuGUI : QorBattleGUIBase
{
    internal const int GiveUpQuestion = 2005209, GiveUpHuntQuestion = 2005210, GiveUpChaseQuestion = 2005295;

    const int HelpTitle = 2090005;
    const int RetryQuestion = 2005208;

    /// <summary>Seconds between the end of a fade and changes behind the cover: only then is it whole.</summary>
    const float BehindCover = 0.05f;

    /// <summary>List of the party's bonuses.</summary>
    public QorBattlePauseBanner? banner;

    /// <summary>The help shown inside the menu.</summary>
    public QorOtherHowToPlay? howToPlay;
    public QorBackButton? howToPlayBackButton;
    public SceneObject? howToPlayBG;

    public SceneObject? retryCrossObject, worldCrossObject;
    public Collider? retryButtonCollider, worldButtonCollider;

    /// <summary>Button for the list of ratings of a frontier stage.</summary>
    public SceneObject? showFrontierBonus;
    public QorFrontierBattleBonusListPopup? FrontierBonusPopup;

    /// <summary>Place of that button where the attribute panel would cover it.</summary>
    public float bonusBesideAttributes = -90;

    /// <summary>The closed menu keeps its panels.</summary>
    public bool NonChangeActhive;

    public Label? RetryButtonLabel, WorldButtonLabel, HelpButtonLabel;

    /// <summary>The help is open or opening.</summary>
    internal bool HowToPlayOpenFlag;

    /// <summary>The help is still fading in.</summary>
    bool WaitTap;

    /// <summary>
    /// Set by BunnerInit; until then ReCreateNPCBuffList does nothing, so the list isn't rebuilt
    /// before its first set-up.
    /// </summary>
    bool initBuffList;

    /// <summary>
    /// Frame in which the menu went from closed to open; -1 matches no frame.
    /// </summary>
    int openedInFrame = -1;

    static QorBattleManager Battle => QorBattleManager.Instance;

    static float FadeTime => QorDynamicStatusManager.Instance.FadeTime;

    /// <summary>
    /// False too when there is no scene manager. Any aspect but VERTICAL counts as H.
    /// </summary>
    bool IsMyRotation => QorSceneManager.Instance is { } scenes && targetScreenRotation
        == (scenes.ScreenAcpect == QorSceneManager.SCREEN_ACPECT.VERTICAL ? ScreenRotation.V : ScreenRotation.H);

    bool IsBonusListMoving => FrontierBonusPopup.Alive()?.IsPopUpAnimation() == true;

    internal bool ShowsBonuses => FrontierBonusPopup.Alive()?.IsOpen == true;

    /// <summary>The list of bonuses lies over the buttons.</summary>
    bool IsCovered => FrontierBonusPopup.Alive()?.isShowPopup == true || IsBonusListMoving;

    public void Init()
    {
        howToPlay.Alive()?.Init(null);
        HideHelp();
        HowToPlayOpenFlag = false;
        var isFrontier = QorDynamicStatusManager.Instance.SelectBattleType == BattleType.FrontierStage;
        if (showFrontierBonus.Alive() is { } button)
        {
            button.SetActiveTree(isFrontier);
            var x = Battle?.IsAttributeBattle() == true ? bonusBesideAttributes : 0;
            if (isFrontier)
                button.Transform.LocalPosition = button.Transform.LocalPosition with { X = x };
        }
        if (isFrontier)
            FrontierBonusPopup.Alive()?.InitText();
    }

    public void BunnerInit()
    {
        initBuffList = true;
        banner.Alive()?.Init();
    }

    public void ReCreateNPCBuffList()
    {
        if (initBuffList)
            banner.Alive()?.Init();
    }

    public void SetRetryButtonAccess(bool sw) => BattleMenus.Allow(sw, retryCrossObject, retryButtonCollider);

    public void SetWorldButtonAccess(bool sw) => BattleMenus.Allow(sw, worldCrossObject, worldButtonCollider);

    public override void ShowWindow(bool sw)
    {
        // Compared before the base call, and noted only on the change from closed to open, so
        // showing an open menu again doesn't count as a new opening for the back key.
        if (sw && !isShow)
            openedInFrame = Time.FrameCount;
        base.ShowWindow(sw);
        if (!sw)
            FrontierBonusPopup.Alive()?.Leave();
        banner.Alive()?.Active(sw && IsMyRotation);
        HideHelp();
        HowToPlayOpenFlag = false;
    }

    public override void ChangeScreenRotation(ScreenRotation sr)
    {
        base.ChangeScreenRotation(sr);
        var isSeen = sr == targetScreenRotation && isShow;
        if (!isSeen)
            FrontierBonusPopup.Alive()?.Leave();
        banner.Alive()?.Active(isSeen);
        // An unseen menu keeps the flag too, so help that was opened while this one was out of
        // view appears at once, without a fade, when the screen turns to it.
        if (isSeen && HowToPlayOpenFlag)
            ShowHelp();
        else
            HideHelp();
    }

    public void TapResumeButton() => Answer(BattleMenu.MenuResume);

    public void TapRetryButton() => Ask(RetryQuestion, BattleMenu.MenuRetry);

    /// <summary>Leaves to the world map; in a shared hunt the others are notified.</summary>
    public void TapWorldButton()
    {
        // The questions are tried in order: a shared hunt that can cost levels, then the chase of
        // a treasure ship, then the usual one. A hunt that can't cost levels goes on to the later
        // two.
        if (!BattleMenus.IsCutOffFromHunt)
            Ask(Run.subjugationData.IsSubjugation() && ChosenHunt.CanCostLevels ? GiveUpHuntQuestion
                : Run.IsChaseTreasureShipBattle() ? GiveUpChaseQuestion : GiveUpQuestion, BattleMenu.MenuWorld);
    }

    public void TapHelpButton() => Answer(BattleMenu.MenuHelp);

    public void TapHelpBackButton() => pushButton(BattleMenu.MenuHelpBack, 0);

    public void ShowFrontierBonusPopup()
    {
        if (!BattleMenus.AreFree(Battle) || Battle.battleScene.Alive()?.CheckOpenWebView() == true || !isShow || !isWindow
            || HowToPlayOpenFlag || WaitTap)
            return;
        // The banner makes room for the list; HideFrontierBonusPopup brings it back.
        banner.Alive()?.Active(false);
        FrontierBonusPopup.Alive()?.ShowPopup();
    }

    /// <summary>At once, as the screen was turned under the open list.</summary>
    internal void ShowBonuses()
    {
        if (!isShow || !IsMyRotation)
            return;
        banner.Alive()?.Active(false);
        FrontierBonusPopup.Alive()?.ShowAtOnce();
    }

    /// <summary>Takes the list of bonuses away, and leaves the menu below it open.</summary>
    /// <returns>False when there is no list.</returns>
    internal bool CloseBonuses()
    {
        if (!IsCovered)
            return false;
        // A list already moving is left alone, yet true tells the caller that there was one.
        // IsCovered is true only with a live popup, hence no null check.
        if (!IsBonusListMoving)
            FrontierBonusPopup!.OnCloseButton();
        return true;
    }

    public void HideFrontierBonusPopup() => banner.Alive()?.Active(true);

    public void OpenHowToPlay()
    {
        // An unseen menu takes only the title and the flag; ChangeScreenRotation shows its help
        // later.
        if (IsMyRotation)
            StartRoutine(ChangeBehindCover(ActiveHowToPlayWindow));
        howToPlayBackButton.Alive()?.SetTitleLabel(HelpTitle);
        HowToPlayOpenFlag = true;
        // Only the visible menu fades and gets the callback at the end.
        WaitTap = IsMyRotation;
    }

    public void CloseHowToPlay()
    {
        if (IsMyRotation)
            StartRoutine(ChangeBehindCover(NonActiveHowToPlayWindow));
        // Falls at once, while the panels go only when the fade covers them.
        HowToPlayOpenFlag = false;
    }

    protected override void StartStep()
    {
        if (Battle is not { } battle)
            return;
        if (targetScreenRotation == ScreenRotation.V)
            battle.battleMenuGUI_V = this;
        else
            battle.battleMenuGUI_H = this;
    }

    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += TapBackButton;

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= TapBackButton;

    protected override void DestructionStep()
    {
        banner.Alive()?.Recycle();
        if (Battle is not { } battle)
            return;
        // Both slots are checked, and one is emptied only if it still holds this menu, so a newer
        // one keeps its place.
        if (battle.battleMenuGUI_V == this)
            battle.battleMenuGUI_V = null;
        if (battle.battleMenuGUI_H == this)
            battle.battleMenuGUI_H = null;
    }

    protected override void FrameStep()
    {
        if (isShow || !NonChangeActhive)
            base.FrameStep();
    }

    void Answer(BattleMenu answer)
    {
        // Tested again after a dialog, since the list may have come over the buttons meanwhile.
        if (!IsCovered)
            pushButton(answer, 0);
    }

    /// <summary>Both buttons lie between harmless ones, and what was won in the battle is lost with them.</summary>
    void Ask(int question, BattleMenu answer)
    {
        if (IsCovered || !isButton || !BattleMenus.AreFree(Battle))
            return;
        QorPopUpManager.Instance.CreateDialog(DialogType.YES_NO, reply =>
        {
            // The dialog goes before the answer is sent, and any reply but YES only closes it.
            QorPopUpManager.Instance.RemoveDialog();
            if (reply == CallBackType.YES)
                Answer(answer);
        }, question, null);
    }

    IEnumerator ChangeBehindCover(Action change)
    {
        QorFadeSingleton.Instance.Alive()?.BlackOut(FadeTime);
        // With a FadeTime of 0.5 the change comes after about 0.55 seconds and WaitTap falls after
        // about 1.05. The waits and the change happen even when there is no fade object.
        yield return Wait.Seconds(FadeTime + BehindCover);
        change();
        QorFadeSingleton.Instance.Alive()?.FadeIn(FadeTime);
        yield return Wait.Seconds(FadeTime);
        WaitTap = false;
    }

    void ActiveHowToPlayWindow()
    {
        banner.Alive()?.Active(false);
        ShowHelp();
    }

    void NonActiveHowToPlayWindow()
    {
        banner.Alive()?.Active(true);
        HideHelp();
    }

    void ShowHelp()
    {
        howToPlay.Alive()?.Show();
        howToPlay.Alive()?.Active(true);
        howToPlayBackButton.Alive()?.Object.SetActiveTree(true);
        howToPlayBG.Alive()?.SetActiveTree(true);
    }

    void HideHelp()
    {
        howToPlay.Alive()?.Hide();
        howToPlay.Alive()?.Active(false);
        howToPlayBackButton.Alive()?.Object.SetActiveTree(false);
        howToPlayBG.Alive()?.SetActiveTree(false);
    }

    void TapBackButton()
    {
        // Back closes one layer at a time: the list, then the help, then the menu. While the help
        // fades in, the list moves or a web view or mask is open, the key is ignored.
        if (!isShow || !IsMyRotation || WaitTap || !BattleMenus.AreFree(Battle) || Battle.battleScene.Alive()?.CheckOpenWebView() == true
            || BattleMenus.IsMaskOpen || IsBonusListMoving)
        {
            return;
        }
        if (FrontierBonusPopup.Alive() is { isShowPopup: true } bonuses)
        {
            bonuses.ClosePopup();
        }
        else if (HowToPlayOpenFlag)
        {
            // The key leaves the help only when neither it nor the nested one has an InfoType
            // other than 0. A missing object passes the test, so the key still works without it.
            if (howToPlay.Alive() is not { InfoType: not 0 } && howToPlay.Alive()?.OtherHowToPlay.Alive() is not { InfoType: not 0 })
                pushButton(BattleMenu.MenuHelpBack, 0);
        }
        else if (openedInFrame != Time.FrameCount)
        {
            // The key that has opened the menu must not close it.
            BattleMenus.PlaySe(ButtonSounds.No);
            pushButton(BattleMenu.MenuResume, 0);
        }
    }
}
