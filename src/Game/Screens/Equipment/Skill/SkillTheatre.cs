using System.Collections;
using QuestAchievementCondition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;

namespace Vantoria.Game.Screens.Equipment.Skill;

/// <summary>
/// A small theatre that plays the skill of the player's trade as it would be at the next level. Buying the level restarts the preview.
/// </summary>
public abstract class SkillTheatre : SkillPreview
{
    const int TooFewCoins = 20000002;

    /// <summary>Seconds until a battle that was started says that it is not loaded.</summary>
    const float Settling = 0.2f;

    public Label SkillName;

    /// <summary>The part of the screen that the battle fills.</summary>
    public BoxCollider PreViewColider;

    public PriceButton LVUPButton;

    /// <summary>In place of the button, when there is nothing more to learn.</summary>
    public SceneObject Highest;

    public QorCostOffPopUp CostOffPopUp;

    /// <summary>Both halves; they close when played.</summary>
    public ScaleTween[] Curtain = [];

    /// <summary>The curtain is closed until there is something to see.</summary>
    bool waitsForShow;

    /// <summary>Nothing can be learned behind a closed curtain.</summary>
    bool isOpen;

    float started;

    internal int JobID { get; private set; }

    protected override Label NameLabel => SkillName;

    protected override int ShownJob => JobID;

    protected abstract bool IsBusy { get; }

    /// <summary>Includes levels that were just bought.</summary>
    protected abstract int NowLevel { get; }

    protected abstract long NowGold { get; }

    /// <summary>That the player carries: some play the skill in another way.</summary>
    protected abstract int Weapon { get; }

    bool CanLearnMore => CanLearn(JobID, NowLevel);

    int ShownLevel => CanLearnMore ? NowLevel + 1 : NowLevel;

    /// <summary>Heroes know all of their skill from the start.</summary>
    internal static bool CanLearn(int job, int level) => !Rules.IsSSSHeroJobID(job) && level < Run.MaxSkillLevel;

    /// <summary>Price of the next level.</summary>
    internal static long PriceOf(int job, int level)
    {
        long price = Tables.GetIntFromLabel("skilldatas", level + job * 100, "price");
        return price - price * Run.SkillUpGradeCostOff.OffPrice / 100;
    }

    /// <summary>The theatre is seen from now on.</summary>
    internal void Init(int job)
    {
        Announce(job);
        // The curtain and the words of the skill lie over the picture, which the first camera can't draw over.
        QorSceneManager.Instance.UICamera2.Alive()?.SetActive(true);
        StartPreView();
    }

    /// <summary>Shows the name of the skill before a closed curtain.</summary>
    internal void Announce(int job)
    {
        (JobID, isOpen) = (job, false);
        foreach (var half in Curtain)
        {
            half.Factor = 1;
            half.Settle();
        }
        UpdateBuyButton();
    }

    public void ButtonTap()
    {
        if (IsBusy || !isOpen || SkillDetail != null || !CanLearnMore)
            return;
        if (NowGold >= PriceOf(JobID, NowLevel))
            Buy(PriceOf(JobID, NowLevel), NowLevel + 1);
        else
            RoomScreen.Say(TooFewCoins);
    }

    /// <summary>The words of the skill; false when they are not open.</summary>
    public bool CloseWindow()
    {
        if (SkillDetail.Alive() is not { } words)
            return false;
        words.TapOK();
        return true;
    }

    /// <summary>Called when the price can be paid.</summary>
    protected abstract void Buy(long price, int level);

    /// <summary>Reports the learned levels to the server, and pays for them.</summary>
    internal ServerAnswer Post(RoomScreen screen, long price, int level) => screen.Ask(reply =>
        QorNetWorkAPI.Instance.LearnSkill(price, User.Gold - price, JobID, level, Run.SkillUpGradeCostOff.Granted, code =>
        {
            if (code == ErrorCode.s_OK)
                QuestCheck(level);
            reply(code);
        }));

    protected override void DisableStep()
    {
        base.DisableStep();
        EndSkillUpGrade();
    }

    protected override void FrameStep()
    {
        if (!waitsForShow || !IsLoaded || Time.Now < started + Settling)
            return;
        waitsForShow = false;
        MoveCurtain(closes: false);
    }

    /// <summary>Shows the price and the next level on the button.</summary>
    protected void UpdateBuyButton()
    {
        LVUPButton.Object.SetActive(CanLearnMore);
        Highest.SetActive(!CanLearnMore);
        LVUPButton.Show(PriceOf(JobID, NowLevel), NowGold, isOpen);
        ShowSkillName(Weapon, 0, ShownLevel);
        if (!Run.SkillUpGradeCostOff.IsOn || !CanLearnMore)
            CostOffPopUp.ErasePercent();
        else
            CostOffPopUp.SetPercent(Percent(), false);
    }

    /// <summary>The curtain falls, and rises before a stronger skill.</summary>
    protected IEnumerator PlayAnew()
    {
        MoveCurtain(closes: true);
        yield return Wait.Seconds(Curtain[0].Duration);
        Battle?.DestroyBattle(true);
        yield return Wait.FrameEnd;
        // The player may have left while the curtain fell.
        if (JobID != 0)
            StartPreView();
    }

    /// <summary>The shown level is not learned yet.</summary>
    protected override string LevelText(int level) => level > NowLevel ? $"Lv.{NowLevel} → {level}" : base.LevelText(level);

    protected void EndSkillUpGrade()
    {
        if (JobID == 0)
            return;
        (JobID, waitsForShow) = (0, false);
        Battle?.DestroyBattle(true);
        QorSceneManager.Instance.Alive()?.UICamera2.Alive()?.SetActive(false);
    }

    void MoveCurtain(bool closes)
    {
        isOpen = !closes;
        UpdateBuyButton();
        foreach (var half in Curtain)
            half.Play(closes);
    }

    int Percent() => Run.SkillUpGradeCostOff is { Announced: CostOff.Varies }
        ? Tables.GetIntFromLabel("levelups_ratio", JobID, "skill_ratio")
        : Run.SkillUpGradeCostOff.Percent;

    void StartPreView()
    {
        (waitsForShow, started) = (true, Time.Now);
        Battle?.StartSkillPreview(JobID, ShownLevel, false, Weapon, PreViewColider, SkillPreviewType.ITEM_EQUIP_SKILL_UP_GRADE);
    }

    void QuestCheck(int level)
    {
        if (QorQuestAchievementManager.Instance.Alive() is not { } quests)
            return;
        quests.CheckQuestNewClearedByCondition(QuestAchievementCondition.SkillLevel1 + JobID - 1, level,
            QorQuestAchievementManagerParamater.CompareType.MoreThanAndEqual);
        quests.RequestUpdateQuestListData(null);
    }
}
