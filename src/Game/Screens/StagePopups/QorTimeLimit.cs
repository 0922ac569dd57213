namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Counts down how long a stage stays open.</summary>
public partial class QorTimeLimit : Component
{
    const int PrefixText = 2002082, DaysText = 2002083, HoursText = 2002084, MinutesText = 2002085;

    /// <summary>How far the label bobs.</summary>
    const float Bobbing = 10;

    public Label LimitLabel;
    public Sprite LimitBG;
    public PositionTween tPosition;

    internal QorStageSelectManager sManager;

    /// <summary>Minutes for which the stage is open each time.</summary>
    internal int MaxTime = 60;

    /// <summary>1: the time of a play-time stage is counted like any other.</summary>
    internal int SecondTime;

    internal string EndTime = "";
    internal bool isGuerrilla, isPlayTimeLimit, isCoinDungeon, isUpdate;

    /// <summary>Second since 1970, by the clock of the schedules.</summary>
    internal int StartTime;

    // Minutes: left at the start, and shown now.
    internal int StartLimit, NowRemainingTime;

    /// <summary>The end comes before the stage's time is used up.</summary>
    internal bool NearTheEndTime;

    static int Now => (int)QorGenericFunction.Seconds(Rules.GetOffsetNowClientTime());

    bool IsOpenWhilePlayed => isPlayTimeLimit && SecondTime != 1;

    protected override void DestructionStep() => QorStageSelectManager.TimerUpdateEvent -= TimerUpdateEvent;

    /// <param name="stage">As the server tells it.</param>
    internal void SetTimeLimit(JsonTable stage, EventStageType type, QorStageSelectManager manager) => SetTimeLimit(
        stage.Int("time_limit"), type, stage.Int("event_playtime", MaxTime), stage.Int("second_time"), manager, stage.Text("end_time") ?? "");

    public void SetTimeLimit(int remaining, EventStageType type, int maxTime, int secondTime, QorStageSelectManager manager, string endTime)
    {
        (MaxTime, SecondTime, sManager, EndTime) = (maxTime, secondTime, manager, endTime);
        isGuerrilla = type == EventStageType.Guerrilla;
        isPlayTimeLimit = type == EventStageType.PlayTimeLimit;
        isCoinDungeon = type == EventStageType.CoinDungeon;
        LimitBG.Transform.LocalEuler = new(0, isCoinDungeon ? -180 : 0, 0);

        isUpdate = true;
        StartTime = Now;
        StartLimit = Corrected(remaining);
        SetText(StartLimit);
        Bob();
        QorStageSelectManager.TimerUpdateEvent -= TimerUpdateEvent;
        QorStageSelectManager.TimerUpdateEvent += TimerUpdateEvent;
    }

    /// <summary>How often the stage can still be played.</summary>
    public void SetPlayCount(string text)
    {
        LimitLabel.Text = text;
        Bob();
    }

    /// <summary>Each minute.</summary>
    public void TimerUpdateEvent()
    {
        if (!isUpdate || isGuerrilla)
            return;
        if (!IsOpenWhilePlayed)
            SetText(StartLimit - (Now - StartTime) / 60);
        else if (CheckEnd(out var minutes, out _))
            SetText(minutes);
    }

    public void ForceUpdateTimerCount() => TimerUpdateEvent();

    /// <summary>Seconds.</summary>
    public int GetSelectStageRemainingTime()
    {
        if (IsOpenWhilePlayed)
            return CheckEnd(out _, out var seconds) ? seconds : MaxTime * 60;
        return Math.Max(NowRemainingTime * 60 - (int)sManager.Timer, 0);
    }

    public bool GetNearTheEndTime() => NearTheEndTime;

    public int GetSecondTime() => SecondTime;

    public int GetStartTime() => StartTime;

    int Corrected(int remaining)
    {
        if (isGuerrilla || isCoinDungeon)
            return remaining;
        if (isPlayTimeLimit && CheckEnd(out var minutes, out _))
            return minutes;
        // The server counted when the map began to load.
        return IsOpenWhilePlayed ? remaining : remaining - (StartTime - (int)QorGenericFunction.Seconds(sManager.WorldMapInitStartTime)) / 60;
    }

    bool CheckEnd(out int minutes, out int seconds) =>
        NearTheEndTime = Rules.CheckDifferenceEndTimeAndNowTime(EndTime, MaxTime, out minutes, out seconds);

    void SetText(int minutes)
    {
        NowRemainingTime = minutes = Math.Max(minutes, 0);
        LimitLabel.Color = isGuerrilla && minutes == 0 ? new(1, 0, 0) : Color.White;
        LimitLabel.Text = isGuerrilla ? $"{minutes}/{MaxTime}{Text(MinutesText)}" : Text(PrefixText) + minutes switch
        {
            >= 1440 => minutes / 1440 + Text(DaysText),
            >= 60 => minutes / 60 + Text(HoursText),
            _ => minutes + Text(MinutesText),
        };
    }

    void Bob()
    {
        tPosition.From = Transform.LocalPosition;
        tPosition.To = tPosition.From + new Vector3(0, Bobbing, 0);
        tPosition.Enabled = true;
    }

    static string Text(int id) => Tables.GetText(id);
}
