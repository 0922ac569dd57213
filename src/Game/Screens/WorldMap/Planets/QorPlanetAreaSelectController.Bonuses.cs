using System.Collections;

namespace Vantoria.Game.Screens.WorldMap.Planets;

// The bonus stage that the planet opens for what has been gathered, and what helpers add.
public partial class QorPlanetAreaSelectController
{
    const int HelpersTitle = 2002466, HelpersText = 2002480, RangeText = 2002481, CountText = 2002482;

    /// <summary>Seconds after which the land is shown without an answer.</summary>
    const float LongestWait = 10;

    public QorFriendBonusInfo friendBonusInfo;


    /// <summary>Until the bonus stage opens or closes: in parts, and in seconds.</summary>
    internal readonly QorUtilClass.RemineTime remineTime = new();

    internal int countTime;

    int bonusStageId, requests;
    Routine? timer;

    QorSSSBonusStageInfoClass? Bonus => Run.SSSBonusStageInfoList.GetValueOrDefault(bonusStageId);

    /// <summary>What the planet gives.</summary>
    internal string Sweets => Tables.GetText(Tables.GetIntFromLabel("planet_datas", Rules.GetPlanetIdFromStageId(bonusStageId), "sweets_text_id"));

    /// <summary>Also after the game was away for a while.</summary>
    public IEnumerator WaitGetBonusInfoFromStageId()
    {
        if (land == null)
            yield break;
        yield return AskForBonuses();
        TellOfBonuses();
    }

    void OpenFriendBonusDialog()
    {
        var helpers = Run.SSSFriendBonusInfoList.Values.FirstOrDefault(bonus => bonus.IsTagetStage(bonusStageId));
        if (helpers == null || Tables.GetTableData("mst_sss_friendbonus") is not { } steps)
            return;
        var planet = Rules.GetPlanetIdFromStageId(bonusStageId);
        var lines = Enumerable.Range(0, steps.dataCount).Where(row => steps.GetIntFromIndex(row, "planet_id") == planet).Select(row =>
        {
            int low = steps.GetIntFromIndex(row, "low"), up = steps.GetIntFromIndex(row, "up"), percent = steps.GetIntFromIndex(row, "bonus") / 100;
            return low == up ? string.Format(Tables.GetText(CountText), low, "+", percent) : string.Format(Tables.GetText(RangeText), low, up, "+", percent);
        });
        var now = string.Format(Tables.GetText(HelpersText), helpers.bonus_friend_count, "+", (int)helpers.GetBonus);
        sManager.FrontierStageCloseNotifyPopup.Alive()?.Tell(string.Join('\n', lines.Prepend(now)), Tables.GetText(HelpersTitle));
    }

    IEnumerator AskForBonuses()
    {
        sManager.FrontierMapInitStartTime = Rules.GetOffsetNowClientTime();
        requests = 2;
        QorNetWorkAPI.Instance.GetBonusStageInfo(bonusStageId, Answered);
        QorNetWorkAPI.Instance.GetSSSFriendBonus(bonusStageId / 1000, Answered);
        for (var end = Time.SteadyNow + LongestWait; requests > 0 && Time.SteadyNow < end;)
            yield return null;

        void Answered(ErrorCode code) => requests--;
    }

    void TellOfBonuses()
    {
        if (land == null)
            return;
        Stage(bonusStageId)?.Draw();
        friendBonusInfo.Init(bonusStageId, OpenFriendBonusDialog);
        land.Guide.InitAlienData(this, Bonus);
        StopTimer();
        if (Bonus is { } bonus)
            timer = StartRoutine(CountTime(bonus.release_remaining_time == -1 ? bonus.closed_remaining_time : bonus.release_remaining_time));
    }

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
        StartRoutine(WaitGetBonusInfoFromStageId());
    }
}
