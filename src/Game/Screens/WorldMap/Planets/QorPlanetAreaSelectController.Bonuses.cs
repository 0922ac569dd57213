using System.Collections;

namespace Vantoria.Game.Screens.WorldMap.Planets;

// The bonus stage that honey opens on the planet, and the helpers' bonus.
public partial class QorPlanetAreaSelectController
{
    const int HelpersTitle = 2002466, HelpersText = 2002480, RangeText = 2002481, CountText = 2002482, MoreText = 2095979,
        ChamberTitle = 2002478, ChamberText = 2002463, MinutesText = 2002085;

    /// <summary>Seconds after which the land is shown without an answer.</summary>
    const float LongestWait = 10;

    /// <summary>Seconds for which an answer holds.</summary>
    public float APIRequestIntervalTime = 600;

    public QorFriendBonusInfo friendBonusInfo;

    /// <summary>Until the bonus stage opens or closes: in parts, and in seconds.</summary>
    internal readonly QorUtilClass.RemineTime remineTime = new();

    internal int countTime;

    /// <summary>The chamber has opened or closed, or a battle has added honey: the known data is out of date.</summary>
    bool forcedBonusUpdate;

    int bonusStageId, requests;
    Routine? timer;

    QorSSSBonusStageInfoClass? Bonus => Run.PlanetBonuses.ChamberOf(bonusStageId);

    /// <summary>Name of the planet's honey.</summary>
    internal string Sweets => Tables.GetText(Tables.GetIntFromLabel("planet_datas", Rules.GetPlanetIdFromStageId(bonusStageId), "sweets_text_id"));

    /// <summary>To be cleared before the player comes to the bonus stage.</summary>
    internal int StagesOnTheWay =>
        land.Alive()?.Stages.Count(stage => stage.Kind != FrontierBattleType.Bonus && User.GetStageClearData(stage.StageID) is not { Clear: 1 }) ?? 0;

    /// <summary>Also called after an absence.</summary>
    public IEnumerator WaitGetBonusInfoFromStageId()
    {
        if (land == null)
            yield break;
        yield return AskForBonuses();
        TellOfBonuses();
    }

    void CallFriendBonusDialog()
    {
        if (sManager.IsResume || sManager.StagePhase != STAGE_PHASE.SELECT_STAGE)
            return;
        sManager.SetTask(STAGE_PHASE.FRONTIER_FRIEND_BONUS_INFO);
        sManager.sController.CheckEffectCount();
    }

    /// <summary>Shows the bonus for each number of friends, on the card of this phase.</summary>
    internal void OpenFriendBonusDialog()
    {
        var helpers = Run.PlanetBonuses.HelpersAt(bonusStageId);
        if (helpers == null || Tables.GetTableData("mst_sss_friendbonus") is not { } steps
            || sManager.FrontierStageCloseNotifyPopup.Alive() is not { } card)
        {
            sManager.sController.NothingToShow();
            return;
        }
        var planet = Rules.GetPlanetIdFromStageId(bonusStageId);
        int[] rows = [.. Enumerable.Range(0, steps.dataCount).Where(row => steps.GetIntFromIndex(row, "planet_id") == planet)];
        var lines = rows.Select(row =>
        {
            int low = steps.GetIntFromIndex(row, "low"), up = steps.GetIntFromIndex(row, "up"), percent = steps.GetIntFromIndex(row, "bonus") / 100;
            // The last step ends at a number that nobody reaches.
            if (row == rows[^1])
                return string.Format(Tables.GetText(MoreText), low, Sign(percent), percent);
            return low == up ? Particles.Choose(string.Format(Tables.GetText(CountText), low, Sign(percent), percent))
                : string.Format(Tables.GetText(RangeText), low, up, Sign(percent), percent);
        });
        var now = (int)helpers.GetBonus;
        sManager.sController.LockMap();
        card.Show(string.Join('\n', lines.Prepend(Particles.Choose(string.Format(Tables.GetText(HelpersText), helpers.bonus_friend_count, Sign(now), now)))),
            Tables.GetText(HelpersTitle));

        // A number below 0 brings its own.
        static string Sign(int percent) => percent < 0 ? "" : "+";
    }

    IEnumerator AskForBonuses()
    {
        requests = 0;
        // Before the player reaches the chamber its bonuses are hidden.
        if (User.GetStageClearData(bonusStageId) != null && (forcedBonusUpdate || !IsFresh(Bonus?.get_time)))
        {
            forcedBonusUpdate = false;
            requests++;
            QorNetWorkAPI.Instance.GetBonusStageInfo(bonusStageId, Answered);
        }
        if (!IsFresh(Run.PlanetBonuses.HelpersAt(bonusStageId)?.get_time))
        {
            requests++;
            QorNetWorkAPI.Instance.GetSSSFriendBonus(bonusStageId / 1000, Answered);
        }
        for (var end = Time.SteadyNow + LongestWait; requests > 0 && Time.SteadyNow < end;)
            yield return null;
        // Its times count from the answer, which may be an older one.
        if (Bonus is { } bonus)
            sManager.FrontierMapInitStartTime = Rules.GetOffsetNowClientTime().AddSeconds(bonus.get_time - Clock.Unix);

        void Answered(ErrorCode code) => requests--;
        // The game's time stands still while its window is minimised or the machine sleeps; a chamber's hour doesn't.
        bool IsFresh(int? answered) => answered > 0 && Math.Abs(Clock.Unix - answered.Value) < APIRequestIntervalTime;
    }

    void TellOfBonuses()
    {
        if (land == null)
            return;
        Stage(bonusStageId)?.Draw();
        BonusStageEffect();
        friendBonusInfo.Init(bonusStageId, CallFriendBonusDialog);
        land.Guide.InitAlienData(this, Bonus);
        StopTimer();
        if (Bonus is { } bonus)
            timer = StartRoutine(CountTime(bonus.release_remaining_time == -1 ? bonus.closed_remaining_time : bonus.release_remaining_time));
    }

    /// <summary>Once for each opening, as its sleeper wakes.</summary>
    void AnnounceChamber()
    {
        if (Bonus is { CanBeEntered: true } bonus
            && !Run.PlanetBonuses.Awake.Contains(bonusStageId) && !sManager.CheckTask(STAGE_PHASE.FRONTIER_CLOSE_STAGE_NOTIFY))
            sManager.FrontierStageCloseNotifyPopup.Alive()?.Queue(
                // The seconds go on while it waits for other windows, and below it.
                Tables.GetText(ChamberText).Replace("%d", (bonus.closed_remaining_time + 59) / 60 + Tables.GetText(MinutesText)), ChamberTitle);
    }

    /// <summary>The sleeper of the chamber wakes when it opens, after the rewards of the last battle were shown.</summary>
    internal void BonusStageEffect() =>
        Stage(bonusStageId)?.Sleeper.Alive()?.StartInSessionEffect(Bonus, isLocked: sManager.CheckTask(STAGE_PHASE.FRONTIER_SWEET_RESULT));

    void StopTimer()
    {
        if (timer != null)
            StopRoutine(timer);
        timer = null;
    }

    IEnumerator CountTime(int seconds)
    {
        do
        {
            var passed = (int)(Rules.GetOffsetNowClientTime() - sManager.FrontierMapInitStartTime).TotalSeconds;
            countTime = Math.Max(seconds - passed, 0);
            (remineTime.dayTime, remineTime.hourTime) = (countTime / 86400, countTime / 3600);
            (remineTime.minutesTime, remineTime.secondTime) = (countTime / 60 % 60, countTime % 60);
            Stage(bonusStageId)?.TimeLeft.Alive()?.Text = $"{countTime / 60}:{countTime % 60:00}";
            land!.Guide.ChangeTimeText();
            sManager.sBattle.ChangeBonusText();
            yield return Wait.Seconds(1);
        } while (countTime > 0);
        while (sManager.StagePhase != STAGE_PHASE.SELECT_STAGE)
            yield return null;
        timer = null;
        forcedBonusUpdate = true;
        StartRoutine(WaitGetBonusInfoFromStageId());
    }
}
