using System.Globalization;

namespace Vantoria.Game.Screens.StagePopups.Signs;

/// <summary>One of the two chains of seven boxes. Each box can be opened some time after the one before; the button calls when it is time.</summary>
public class QorTreasureChallengeButton : Component
{
    const string Chains = "mst_treasure_system_datas", Feats = "mst_achievements", TimeFormat = "yyyy/MM/dd HH:mm:ssZ";

    const int Boxes = 7;

    const int ColonText = 2015034;

    /// <summary>Seconds by which the server's clock may be behind this one's: before its midnight it has no new boxes.</summary>
    const int ClockGap = 2;

    /// <summary>No notification comes earlier in the day.</summary>
    const int FirstHour = 7;

    public QorStageSelectManager sManager;
    public TreasureChallengType Type;

    /// <summary>On the map. The boxes of new players are found by their flag, or open by themselves.</summary>
    public SceneObject? ImageButton, Mark;

    /// <summary>All boxes are open. The button stays until there are new ones.</summary>
    public SceneObject? Done;

    /// <summary>Time until the next box, below the button.</summary>
    public Label? TextLabel;

    internal bool nowCanOpen;

    /// <summary>Boxes that are open.</summary>
    internal int AchievementIndex;

    DateTime opensAt;

    /// <summary>The last second for these boxes. Those of a month leave with it, and new ones come.</summary>
    DateTime endsAt = DateTime.MaxValue;

    float checkedAt;
    int shownSeconds;

    internal int[] Chain { get; private set; } = [];

    internal bool IsHeld => Chain.Length > 0;

    /// <summary>These boxes have left, and the server has others.</summary>
    internal bool IsOver => IsHeld && endsAt < DateTime.MaxValue && Rules.GetOffsetNowClientTime() > endsAt.AddSeconds(ClockGap);

    internal bool IsFinished => AchievementIndex >= Chain.Length;

    internal int Next => Chain[AchievementIndex];

    /// <summary>The next box would open when all seven have left.</summary>
    internal bool IsTooLate => opensAt > endsAt;

    /// <summary>Until the next box opens, or else until there are new ones.</summary>
    internal TimeSpan Left => (IsTooLate ? endsAt : opensAt) - Rules.GetOffsetNowClientTime() is { Ticks: > 0 } left ? left : TimeSpan.Zero;

    string TimeKey => (Type == TreasureChallengType.NewUser ? "nutcnot" : "ltotcnot") + User.SelectSlot;

    /// <summary>The box that waits for the stored time.</summary>
    string BoxKey => TimeKey + "_box";

    List<int> Offered =>
        Type == TreasureChallengType.NewUser ? Run.NewUserTreausreChallengeAchievementIDList : Run.LimitedTimeOfferTreausreChallengeAchievementIDList;

    protected override void FrameStep()
    {
        // At the same moment as in the window of the boxes, which is seen beside it.
        if (!IsHeld || Time.RealNow - checkedAt < 1 && (int)Left.TotalSeconds == shownSeconds)
            return;
        (checkedAt, shownSeconds) = (Time.RealNow, (int)Left.TotalSeconds);
        if (IsOver)
            sManager.TreasureChallengeSystemController.Alive()?.BringNewBoxes();
        else if (!nowCanOpen)
            Show();
    }

    public void TapTreasureChallengeButton() => sManager.TreasureChallengeSystemController.Alive()?.TapTreasureChallengeButton(this);

    internal void SetUp()
    {
        Chain = User.GetTutorialsList(TutorialsType2.FinishTutorial) && Novelties.IsThere(Novelties.Thing.Boxes) && FindChain() is > 0 and var id
            ? [.. Enumerable.Range(1, Boxes).Select(n => Tables.GetIntFromLabel(Chains, id, "aID" + n)).Where(box => box > 0)] : [];
        AchievementIndex = Chain.TakeWhile(User.GetClearAchievementList().Contains).Count();
        if (IsHeld && !IsFinished)
        {
            FindTime();
            Remind();
        }
        Show();
    }

    /// <summary>The next box begins to wait.</summary>
    internal void ForgetTime()
    {
        QorCryptPlayerPrefs.Instance.SetString(TimeKey, "");
        SetUp();
    }

    /// <summary>The server counts otherwise than this device, whose clock may have been changed.</summary>
    internal void WaitFor(int seconds)
    {
        KeepTime(Rules.GetOffsetNowClientTime().AddSeconds(seconds));
        SetUp();
    }

    void Show()
    {
        nowCanOpen = IsHeld && !IsFinished && !IsTooLate && Left == TimeSpan.Zero;
        ImageButton.Alive()?.SetActive(IsHeld);
        Done.Alive()?.SetActive(IsFinished);
        Mark.Alive()?.SetActive(nowCanOpen && !sManager.sTutorialManager.IsAboutBells);
        if (TextLabel.Alive() is { } text && IsHeld)
            text.Text = nowCanOpen || IsFinished ? "" : Written(Left);
    }

    /// <summary>Hours, minutes and seconds.</summary>
    internal static string Written(TimeSpan left) =>
        $"{(int)left.TotalHours}{Tables.GetText(ColonText)}{left.Minutes:D2}{Tables.GetText(ColonText)}{left.Seconds:D2}";

    void Remind()
    {
        if (QorOptionSettings.Instance.GetNoticeTreasureChallenge() && opensAt.Hour >= FirstHour && !IsTooLate)
            sManager.sMiscellaneous.SetNoticeTreasureChallenge((int)Math.Ceiling(Left.TotalSeconds),
                Tables.GetIntFromLabel(Feats, Next, "item_id_1"));
    }

    int FindChain()
    {
        if (Tables.GetTableData(Chains) is not { } chains)
            return 0;
        for (var row = 0; row < chains.dataCount; row++)
            if (chains.GetIntFromIndex(row, "mflg") != 0 && chains.GetIntFromIndex(row, "type") == (int)Type
                && Offered.Contains(chains.GetIntFromIndex(row, "aID1"))
                && (Type == TreasureChallengType.NewUser || IsRunning(chains, row)))
                return chains.GetIntFromIndex(row, "id");
        return 0;
    }

    bool IsRunning(QorTableData chains, int row) => Rules.GetOffsetNowClientTime() is var now
        && DateTime.TryParse(chains.GetStringFromIndex(row, "start_date"), CultureInfo.InvariantCulture, out var start) && start <= now
        && DateTime.TryParse(chains.GetStringFromIndex(row, "end_date"), CultureInfo.InvariantCulture, out endsAt) && now <= endsAt;

    /// <summary>It is kept for each slot: the game may be closed while a box waits.</summary>
    void FindTime()
    {
        var store = QorCryptPlayerPrefs.Instance;
        var latest = Rules.GetOffsetNowClientTime().AddMinutes(AchievementIndex == 0 ? 0 : Tables.GetIntFromLabel(Feats, Next, "condition1_num_1"));
        // The time of an earlier box, which was perhaps opened on another device, is over: the server would refuse this one.
        if (store.GetInt(BoxKey, Next) == Next
            && DateTimeOffset.TryParse(store.GetString(TimeKey, ""), CultureInfo.InvariantCulture, out var time))
        {
            opensAt = Rules.GetOffsetNowClientTime() + (time.UtcDateTime - Clock.Utc);
            // Later than that it was told by a clock that was ahead, and has been corrected.
            if (opensAt <= latest)
                return;
        }
        KeepTime(latest);
    }

    void KeepTime(DateTime time)
    {
        var store = QorCryptPlayerPrefs.Instance;
        opensAt = time;
        // Not by the player's clock: a journey or the end of summer would make him wait for hours more.
        store.SetString(TimeKey, (Clock.Utc + (time - Rules.GetOffsetNowClientTime())).ToString(TimeFormat, CultureInfo.InvariantCulture));
        store.SetInt(BoxKey, Next);
        store.Flash();
    }
}
