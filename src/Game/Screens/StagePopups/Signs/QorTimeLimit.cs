namespace Vantoria.Game.Screens.StagePopups.Signs;

/// <summary>Counts down how long a stage stays open.</summary>
public class QorTimeLimit : Component
{
    /// <summary>Height of the label's movement.</summary>
    const float Bobbing = 10;

    public Label LimitLabel;
    public Sprite LimitBG;
    public PositionTween tPosition;

    /// <summary>1: the time of a play-time stage is counted like any other.</summary>
    internal int SecondTime;

    /// <summary>Minutes, as shown.</summary>
    internal int NowRemainingTime;

    StageTime? time;
    MapBase sManager;
    EventStageType type;
    string end = "";

    /// <summary>Minutes for which the stage is open each time.</summary>
    int playTime;

    protected override void DestructionStep() => MapBase.TimerUpdateEvent -= TimerUpdateEvent;

    /// <param name="stage">The server's data of the stage.</param>
    internal void SetTimeLimit(JsonTable stage, EventStageType type, MapBase manager) => SetTimeLimit(
        stage.Int("time_limit"), type, stage.Int("event_playtime", 60), stage.Int("second_time"), manager, stage.Text("end_time") ?? "");

    public void SetTimeLimit(int remaining, EventStageType type, int maxTime, int secondTime, MapBase manager, string endTime)
    {
        (this.type, playTime, SecondTime, sManager, end) = (type, maxTime, secondTime, manager, endTime);
        var isCoin = type == EventStageType.CoinDungeon;
        // A bought stage begins now; the time of all others counts from the loading of the map.
        time = new(remaining, type, maxTime, secondTime == 1, endTime, isCoin ? Rules.GetOffsetNowClientTime() : manager.WorldMapInitStartTime);
        LimitBG.Transform.LocalEuler = new(0, isCoin ? -180 : 0, 0);
        TimerUpdateEvent();
        Bob();
        MapBase.TimerUpdateEvent -= TimerUpdateEvent;
        MapBase.TimerUpdateEvent += TimerUpdateEvent;
    }

    /// <summary>Shows the remaining plays of the stage.</summary>
    public void SetPlayCount(string text)
    {
        LimitLabel.Text = text;
        Bob();
    }

    /// <summary>Each minute.</summary>
    public void TimerUpdateEvent()
    {
        if (time == null)
            return;
        NowRemainingTime = time.Minutes;
        LimitLabel.Text = time.Words;
    }

    /// <summary>Seconds.</summary>
    public int GetSelectStageRemainingTime()
    {
        if (type == EventStageType.PlayTimeLimit && SecondTime != 1)
            return Rules.CheckDifferenceEndTimeAndNowTime(end, playTime, out _, out var seconds) ? seconds : playTime * 60;
        return Math.Max(NowRemainingTime * 60 - (int)sManager.Timer, 0);
    }

    void Bob()
    {
        tPosition.From = Transform.LocalPosition;
        tPosition.To = tPosition.From + new Vector3(0, Bobbing, 0);
        tPosition.Enabled = true;
    }
}
