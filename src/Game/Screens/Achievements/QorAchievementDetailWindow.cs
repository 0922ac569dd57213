/*
 * Fills the window from the tables and from the progress that the base class works out, then asks
 * the server when that progress needs a count with no fresh copy in the cache. The answer is
 * stored first and drawn only if the same achievement is still the latest one opened. isEnable is
 * true from Init until a back tap is accepted, and the list and the screens around it read it to
 * hold back their own taps.
 */
using System.Globalization;
using Vantoria.Game.Screens.StageMap.Lists;

namespace Vantoria.Game.Screens.Achievements;

/// <summary>
/// The details of an achievement: progress, all rewards, end date, and the achievement that must come before. The window opens with local data; a
/// count from the server is added when it arrives.
/// </summary>
public class QorAchievementDetailWindow : QorAchivementStateController
{
    const string Achievements = "mst_achievements";

    const int NoneText = 4000052;

    /// <summary>Seconds, and how dark it becomes behind the window.</summary>
    const float MaskTime = 0.2f, Dark = 0.5f;

    public QorMaskAnimation ma;
    public PositionTween mainTween;
    public Label Task, AchivementNum, TimeLabel, BeforeText;
    public GrowthGauge EXPBar;
    public RowList Rewards;

    internal bool isEnable { get; private set; }

    AchievementListContents? shown;

    internal void Init(AchievementListContents achievement)
    {
        (shown, isEnable) = (achievement, true);
        ma.StartMask(MaskTime, Dark);
        mainTween.Play();
        Task.Text = achievement.conditionText;
        UpdateAchivementNum(achievement);
        ShowRewards(achievement.ID, achievement.Title);
        TimeLabel.Text = TimeLeft(achievement.ID);
        var before = Tables.GetIntFromLabel(Achievements, achievement.ID, "mNeedAchievementID");
        BeforeText.Text = Tables.GetText(before == 0 ? NoneText : Tables.GetIntFromLabel(Achievements, before, "mQuestInfoTxtID"));
        // No request for a completed achievement, for a condition counted locally, or while the
        // cached count is younger than 300 seconds.
        if (achievement.isCleared || !CheckNeedAPIAchievementCategory(achievement.conditionType) || CheckSavedNumberOfAchievement(achievement.ID))
            return;
        QorNetWorkAPI.Instance.GetNumberOfAchievement(achievement.ID, code =>
        {
            if (code != ErrorCode.s_OK)
                return;
            SavedNumberOfAchievement(achievement.ID);
            // The answer may come after the component is gone or another achievement was opened;
            // the count stays cached, but the labels are left alone.
            if (this != null && shown == achievement)
                UpdateAchivementNum(achievement);
        });
    }

    public void TapBackButton()
    {
        // Taps during the slide in or out are dropped, so a closing cannot start twice.
        if (!isEnable || mainTween.Enabled)
            return;
        isEnable = false;
        ma.CloseMask(MaskTime);
        mainTween.Play(forward: false);
    }

    void UpdateAchivementNum(AchievementListContents achievement)
    {
        AchivementNum.Text = AchivementStateCHeck(achievement, out var per);
        EXPBar.Show(0, per, atOnce: true);
    }

    void ShowRewards(int id, string title)
    {
        List<(int Item, int Count)> rewards = [];
        // Columns count from 1 and the first 0 ends the list: with item_id_1 set and item_id_2 at
        // 0, item_id_3 is not read.
        while (Tables.GetIntFromLabel(Achievements, id, "item_id_" + (rewards.Count + 1)) is not 0 and var item)
            rewards.Add((item, Tables.GetIntFromLabel(Achievements, id, "item_num_" + (rewards.Count + 1))));
        Rewards.Make = place =>
        {
            var row = Rewards.Take<QorAchievementDetailContents>();
            if (place < rewards.Count)
                row.Init(rewards[place].Item, rewards[place].Count);
            else
                row.InitTitle(title);
            return row;
        };
        // Two rewards and a title make three rows: places 0 and 1 are items, place 2 is the title.
        Rewards.Show(rewards.Count + (title == "" ? 0 : 1), fromTop: true);
    }

    static string TimeLeft(int id)
    {
        if (Tables.GetIntFromLabel(Achievements, id, "mDisplayTime") == 0
            || !DateTime.TryParse(Tables.GetStringFromLabel(Achievements, id, "mClient_end_date"), CultureInfo.InvariantCulture, out var end))
            return Tables.GetText(NoneText);
        // Less than one second counts as over. Otherwise minutes are rounded up: 60 seconds give
        // 1, and 61 give (61 + 59) / 60 = 2.
        var left = (long)(end - Rules.GetOffsetNowClientTime()).TotalSeconds;
        // The last minute is one, too.
        return left < 1 ? Tables.GetText(NoneText) : StageTime.LeftInWords((int)((left + 59) / 60));
    }
}
