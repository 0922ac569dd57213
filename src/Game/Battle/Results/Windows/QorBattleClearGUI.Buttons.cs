using System.Collections;

namespace Vantoria.Game.Battle.Results.Windows;

// The ways on: next, again, and more of everything for tickets.
public partial class QorBattleClearGUI
{
    const string OfferedSprite = "result_brack02", DeadSprite = "result_brack", HoverSprite = "result_red02";
    const int IncreasedText = 2005110;

    /// <summary>Seconds between the end of a fade and changes behind the cover: only then is it whole.</summary>
    const float BehindCover = 0.05f;

    /// <summary>Number from which a counter needs smaller digits.</summary>
    const int LongNumber = 9999;

    public SceneObject? nextButton, dropIncreaseButton, retryButton;

    /// <summary>Carries the three, the way on in its middle.</summary>
    public Transform? buttonRow;

    public ScaleTween? nextButtonScaleTween, dropIncreaseButtonScaleTween, retryButtonScaleTween;
    public Sprite? dropIncreaseButtonBg, retryButtonBg;
    public ImageButton? retryImageButton;

    public SceneObject? dIButtonObject, dICrossObject;

    /// <summary>Rate by which the drops were increased.</summary>
    public Label? dIAfterLabel;

    public QorBattleDropIncrease? dropIncreaseMain;
    public SceneObject? dropIncreaseBackButton, dropIncreaseBG;

    internal bool DropIncreaseOpenFlag;

    /// <summary>The drop increase was paid for and is no longer offered.</summary>
    internal bool EndDropIncreaseFlag;

    bool nextButtonPermitFlag;

    /// <summary>This win offers more drops for tickets.</summary>
    bool StageDropIncreaseFlag;

    /// <summary>This win offers to play the stage again.</summary>
    bool retryDispFlag;

    static float FadeTime => Run.FadeTime;

    bool IsReady => nextButtonPermitFlag && !DropIncreaseOpenFlag;

    bool HasItems =>
        dropIncreaseMain.Alive() is { } page && page.cheapList.Count + page.normalList.Count + page.richList.Count + page.rainbowList.Count > 0;

    public void EnableNextButton(bool flag, bool anim)
    {
        nextButton.Alive()?.SetActiveTree(flag);
        Show(nextButton, nextButtonScaleTween, flag, anim);
        SetDIButtonAccess(StageDropIncreaseFlag && !EndDropIncreaseFlag);
        nextButtonPermitFlag = flag;
        Show(dropIncreaseButton, dropIncreaseButtonScaleTween, flag, anim);
        var isWanted = QorOptionSettings.Instance?.GetOptionRetryButtonDisply() != false;
        SetRetryButtonAccess(isWanted);
        if (isWanted && retryDispFlag)
            Show(retryButton, retryButtonScaleTween, flag, anim);
        CenterButtons();
    }

    public void TapNextButton()
    {
        if (!IsReady)
            return;
        EndProcess();
        pushButton(BattleMenu.ClearNext, 0);
    }

    public void TapRetryButton()
    {
        if (!IsReady || !retryDispFlag)
            return;
        EndProcess();
        Run.SetRetryStage(Run.SelectStageID, Run.SelectStageLV);
        pushButton(BattleMenu.ClearNext, 0);
    }

    public void TapDropIncereaseButton()
    {
        if (!IsReady || !StageDropIncreaseFlag || EndDropIncreaseFlag || dropIncreaseMain.Alive() is not { } page)
            return;
        // The window may not have counted the coins yet.
        page.SetResultExpAndGold(WeaponGUI.GetNowNumber(), AccseGUI.GetNowNumber(), DressGUI.GetNowNumber(), GoodsGUI.GetNowNumber(),
            BattleRecord.GetTotalCoinValue() + missionGetCoin, missionGetCoin);
        page.SetResultExpPow(WeaponPow.Text, WeaponPow.Color, AccsePow.Text, AccsePow.Color, DressPow.Text, DressPow.Color,
            GoodsPow.Text, GoodsPow.Color);
        pushButton(BattleMenu.DropIncreaseOpen, 0);
    }

    public void TapDropIncereaseBackButton()
    {
        if (DropIncreaseOpenFlag)
            pushButton(BattleMenu.DropIncreaseBack, 0);
    }

    public void OpenDropIncerease(int ticketNum)
    {
        QorFadeSingleton.Instance.Alive()?.BlackOut(FadeTime);
        dropIncreaseMain.Alive()?.SetOpenDispInit();
        DropIncreaseOpenFlag = true;
        dropIncreaseMain.Alive()?.StartTutrial();
        StartRoutine(ShowDropIncreaseBehindCover(true));
    }

    public void CloseDropIncerease()
    {
        QorFadeSingleton.Instance.Alive()?.BlackOut(FadeTime);
        DropIncreaseOpenFlag = false;
        StartRoutine(ShowDropIncreaseBehindCover(false));
    }

    public int GetDropIncreaseUseTicket() => dropIncreaseMain.Alive()?.useTicketNum ?? 0;

    /// <summary>The tickets are paid: everything that was won is multiplied.</summary>
    public void UpdateDropIncreaseEnd()
    {
        EndDropIncreaseFlag = true;
        dropIncreaseButtonBg.Alive()?.SpriteName = DeadSprite;
        dIButtonObject.Alive()?.SetActiveTree(false);

        var increase = BattleRecord.dropIncreaseData;
        var rate = increase.isUse() ? increase.GetUseTicketData()!.rate : 1;
        // The bonus for the missions is no drop.
        var coins = coinGUI.GetNowNumber() - missionGetCoin;
        coinGUI.SetNumber(coins * rate + missionGetCoin, true);
        if (rate > 1)
        {
            User.SetGold(coins * (rate - 1));
            AddRankingCoins(coins * (rate - 1));
        }
        foreach (var counter in ExpCounters)
        {
            var exp = counter.GetNowNumber() * rate;
            counter.SetNumber(exp, true);
            counter.Transform.LocalScale = exp > LongNumber ? new(21, 21, 1) : new(25, 25, 1);
        }
        dIAfterLabel.Alive()?.Text = MissionText.Put(Tables.GetText(IncreasedText), rate);
    }

    /// <summary>The shop that lay over the page is closed.</summary>
    public void ticketShopCancel() => EnableButton();

    /// <summary>The first tickets are for the first bell, which would otherwise have to wait.</summary>
    bool CheckStageDropIncreaseOpen() => Battle is { } battle && battle.CheckForceTutorialFinish() && User.GetTutorialsList(TutorialsType2.SlotRun)
        && (BattleRecord.GetTotalCoinValue() >= 1 || HasExperience || HasItems)
        && BattleRecord.dropIncreaseData?.GetSetting(1) != null;

    /// <summary>
    /// Whether the stage can be played again from here: only after a win that has brought nothing but coins. Others show their result first.
    /// </summary>
    internal bool CheckRetryButton()
    {
        var isOffered = !IsRetryForbidden(Run, Battle) && BattleRecord.GetDropItemCount(true) < 1 && !HasExperience && !HasItems && !IsGetOK();
        SlotMark.RetryOffered.Value = isOffered ? 1 : 0;
        Preferences.Save();
        return isOffered;
    }

    /// <summary>Battles that are not played twice in a row.</summary>
    internal static bool IsRetryForbidden(QorDynamicStatusManager run, QorBattleManager? battle) =>
        battle.Alive()?.CheckForceTutorialFinish() == false || run.Hunt.IsOn || run.SelectBattleType switch
        {
            BattleType.NormalBattle or BattleType.TreasureShip or BattleType.Guerrilla
                or BattleType.ExTreasureShip or BattleType.Casino
                or BattleType.ChaseTreasureShip or BattleType.TowerCollapse
                or BattleType.FrontierStage or BattleType.FrontierOneTime => true,
            // Bought by time: while some is left it can be entered again.
            BattleType.CoinDungeon => !(run.PurchaseCoinDungeonData?.Int("time_limit") > 0),
            _ => false,
        };

    bool HasExperience => Array.Exists(ExpCounters, counter => counter.GetNowNumber() >= 1);

    /// <summary>Something that the player wears still takes experience from the pool.</summary>
    static bool IsGetOK()
    {
        int[] worn = [User.GetWeaponItemId(), User.GetAcceItemId(), User.GetPrincessItemId(), User.GetPrincessAcceItemId(0)];
        for (var i = 0; i < worn.Length; i++)
        {
            if (BattleRecord.poolEXP[i] > 0 && worn[i] > 0 && User.GetItemInfo(worn[i]) is { } owned
                && owned.itemExp < Tables.GetIntFromLabel("itemdatas", worn[i], "expball_lv" + owned.itemLevel))
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>Centres the visible buttons on the screen.</summary>
    void CenterButtons()
    {
        if (buttonRow == null)
            return;
        var left = StageDropIncreaseFlag ? dropIncreaseButton.Alive()?.Transform.LocalPosition.X ?? 0 : 0;
        var right = retryButton.Alive() is { ActiveSelf: true } retry ? retry.Transform.LocalPosition.X : 0;
        buttonRow.LocalPosition = new(-(left + right) / 2, 0, 0);
    }

    static void Show(SceneObject? button, ScaleTween? tween, bool sw, bool counts)
    {
        button.Alive()?.SetActive(sw);
        if (counts)
            tween.Alive()?.Restart();
    }

    void SetDIButtonAccess(bool sw)
    {
        dICrossObject.Alive()?.SetActiveTree(!sw);
        dIButtonObject.Alive()?.SetActiveTree(sw);
        dropIncreaseButtonBg.Alive()?.SpriteName = sw ? OfferedSprite : DeadSprite;
    }

    void SetRetryButtonAccess(bool isWanted)
    {
        if (isWanted)
        {
            retryButtonBg.Alive()?.SpriteName = OfferedSprite;
            if (retryImageButton.Alive() is { } image)
                (image.NormalSprite, image.HoverSprite) = (OfferedSprite, HoverSprite);
        }
        retryButton.Alive()?.SetActive(isWanted && retryDispFlag);
    }

    IEnumerator ShowDropIncreaseBehindCover(bool sw)
    {
        yield return Wait.Seconds(FadeTime + BehindCover);
        QorFadeSingleton.Instance.Alive()?.FadeIn(FadeTime);
        ShowDropIncrease(sw);
    }

    void ShowDropIncrease(bool sw)
    {
        if (dropIncreaseMain.Alive() is { } page)
        {
            if (sw)
                page.Show();
            else
                page.Hide();
            page.Active(sw);
        }
        dropIncreaseBackButton.Alive()?.SetActiveTree(sw);
        dropIncreaseBG.Alive()?.SetActiveTree(sw);
    }
}
