using System.Collections;
using QuestAchievementCondition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;

namespace Vantoria.Game.Screens.Equipment.Skill;

/// <summary>
/// A small theatre that plays the skill of the player's trade as it would be at the next level. Who buys that level sees the curtain rise anew.
/// </summary>
public class QorItemEquipSkillUpGrade : SkillPreview, ILoftPanel
{
    const int TooFewCoins = 20000002;

    /// <summary>Seconds until a battle that was started says that it is not loaded.</summary>
    const float Settling = 0.2f;

    public QorItemEquipUpgrade EquipScene;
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

    float started;

    internal int JobID { get; private set; }

    protected override Label NameLabel => SkillName;

    protected override int ShownJob => JobID;

    /// <summary>Also when the level is bought, and not only seen.</summary>
    int NowLevel => User.GetSkillLevel(JobID - 1);

    int ShownLevel => CanLearn(JobID) ? NowLevel + 1 : NowLevel;

    int Weapon => EquipScene.SelectDeckInfo.WeaponID;

    bool ILoftPanel.IsAtWork => !IsLoaded;

    /// <summary>Heroes know all of their skill from the start.</summary>
    internal static bool CanLearn(int job) => !Rules.IsSSSHeroJobID(job) && User.GetSkillLevel(job - 1) < Run.MaxSkillLevel;

    /// <summary>Of the level above this one.</summary>
    internal static long PriceOf(int job, int level)
    {
        long price = Tables.GetIntFromLabel("skilldatas", level + job * 100, "price");
        // What the texts announce is taken off by the tables already.
        return Run is { SkillUpGradeCostOff: true, SkillUpGradeCostOffPatch: false } ? price - price * Run.SkillUpGradeCostOffValGM / 100 : price;
    }

    /// <summary>The panel has opened.</summary>
    internal void Init(int job)
    {
        JobID = job;
        // The curtain and the words of the skill lie over the picture, which the first camera can't draw over.
        QorSceneManager.Instance.UICamera2.Alive()?.SetActive(true);
        foreach (var half in Curtain)
            half.Transform.LocalScale = half.To;
        UpdateBuyButton();
        StartPreView();
    }

    /// <summary>Each level is bought at once: what the player has seen and paid is his, whatever happens next.</summary>
    public void ButtonTap()
    {
        if (EquipScene.IsBusy || !IsLoaded || SkillDetail != null)
            return;
        if (User.Gold >= PriceOf(JobID, NowLevel))
        {
            StartRoutine(Learn());
            return;
        }
        QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ => QorPopUpManager.Instance.RemoveDialog(), TooFewCoins, null);
    }

    bool ILoftPanel.CloseWindow()
    {
        if (SkillDetail.Alive() is not { } words)
            return false;
        words.TapOK();
        return true;
    }

    public void TapBackButton() => EndSkillUpGrade();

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

    void MoveCurtain(bool closes)
    {
        foreach (var half in Curtain)
            half.Play(closes);
    }

    void UpdateBuyButton()
    {
        var canLearn = CanLearn(JobID);
        LVUPButton.Object.SetActive(canLearn);
        Highest.SetActive(!canLearn);
        LVUPButton.Show(PriceOf(JobID, NowLevel), User.Gold);
        ShowSkillName(Weapon, 0, ShownLevel);
        if (!Run.SkillUpGradeCostOff || !canLearn)
            CostOffPopUp.ErasePercent();
        else
            CostOffPopUp.SetPercent(Percent(), false);
    }

    int Percent()
    {
        const int byJob = 999;
        if (!Run.SkillUpGradeCostOffPatch)
            return Run.SkillUpGradeCostOffValGM;
        return Run.SkillUpGradeCostOffVal == byJob ? Tables.GetIntFromLabel("levelups_ratio", JobID, "skill_ratio") : Run.SkillUpGradeCostOffVal;
    }

    void StartPreView()
    {
        (waitsForShow, started) = (true, Time.Now);
        Battle?.StartSkillPreview(JobID, ShownLevel, false, Weapon, PreViewColider, SkillPreviewType.ITEM_EQUIP_SKILL_UP_GRADE);
    }

    IEnumerator Learn()
    {
        var (price, level) = (PriceOf(JobID, NowLevel), NowLevel + 1);
        var answer = EquipScene.Ask(reply =>
            QorNetWorkAPI.Instance.LearnSkill(price, User.Gold - price, JobID, level, Run.SkillUpGradeCostOffValGM, reply));
        yield return answer;
        UpdateBuyButton();
        if (!answer.IsGranted)
            yield break;
        QuestCheck(level);
        EquipScene.UpdateStatus();

        MoveCurtain(closes: true);
        yield return Wait.Seconds(Curtain[0].Duration);
        Battle?.DestroyBattle(true);
        yield return Wait.FrameEnd;
        StartPreView();
    }

    void QuestCheck(int level)
    {
        if (QorQuestAchievementManager.Instance.Alive() is not { } quests)
            return;
        quests.CheckQuestNewClearedByCondition(QuestAchievementCondition.SkillLevel1 + JobID - 1, level, QorQuestAchievementManagerParamater.CompareType.MoreThanAndEqual);
        quests.RequestUpdateQuestListData(null);
    }

    void EndSkillUpGrade()
    {
        if (JobID == 0)
            return;
        JobID = 0;
        Battle?.DestroyBattle(true);
        QorSceneManager.Instance.Alive()?.UICamera2.Alive()?.SetActive(false);
    }
}
