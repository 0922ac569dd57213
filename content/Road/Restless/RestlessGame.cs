using System.Numerics;
using Vantoria.Content.Road.Returns;
using Vantoria.Content.World;
using Vantoria.Engine.Ui;
using Vantoria.Server.Players;

namespace Vantoria.Content.Road.Restless;

/// <summary>The real rooms on a server of their own. Each round begins with the same record on the same evening.</summary>
internal sealed class RestlessGame : IDisposable
{
    /// <summary>Some seconds after the last card the map is calm.</summary>
    const float Calm = 2;

    /// <summary>Seconds after which something hangs.</summary>
    const float LongestWay = 300;

    /// <summary>A Thursday, on which some isles visit and others leave.</summary>
    public static readonly DateTime Day = new(2026, 12, 24, 17, 0, 0, DateTimeKind.Utc);

    /// <summary>They only go on.</summary>
    static readonly string[] waysOn =
    [
        "TapSkipButton", "TapSkipListOkButton", "TapOK", "TapOKButton", "TapOkButton", "TapCloseButton", "TapCloseLevelBase", "TapMaskScreen", "TapMask",
        nameof(WebViewer.Close),
    ];

    readonly RoadGame game;
    readonly bool isYoung, isOlder;
    readonly int slot;
    readonly string? pictures;
    readonly Dictionary<string, byte[]> evening;
    Eye? eye;
    string? picture;

    /// <param name="isOlder">The map and the rooms are those that developers can still open.</param>
    public RestlessGame(string outFolder, bool isYoung, bool isSeen, bool isOlder)
    {
        (this.isYoung, this.isOlder, slot) = (isYoung, isOlder, isYoung ? 0 : 2);
        if (isSeen)
            pictures = Directory.CreateDirectory(Path.Combine(outFolder, "look", "restless")).FullName;
        game = new(outFolder, seed: 1, isRich: !isYoung, day: Day, isHalfWay: true, film: isSeen ? new(1280, 720) : null);
        if (isYoung)
            game.Begin("Robin");
        else
            game.BeginRich();
        // Each visit to the map has a window of its own to show, until there is none left.
        for (var visit = 0; visit < 3; visit++)
        {
            game.Restart();
            Enter();
        }
        evening = game.Remember();
    }

    /// <summary>Of the device, while they wait for an answer.</summary>
    public Questions Questions { get; private set; } = new();

    /// <summary>The record has just begun.</summary>
    public bool IsYoung => isYoung;

    public IEnumerable<string> Errors => game.Errors;

    /// <summary>The calm map, as it always is at that time.</summary>
    /// <param name="hasFingers">On a device with a touch screen, which asks in windows of its own.</param>
    public void Begin(DateTime time, bool hasFingers)
    {
        game.Return(evening, time, isYoung ? null : player => OpenChambers(player, time));
        Device.Alerts = Questions = new();
        if (hasFingers)
            Device.Kind = DeviceKind.Android;
        Enter();
    }

    /// <summary>Covered as on the way from the map, or the hand could touch what is still being loaded.</summary>
    public void SetOut(int stage, int rank, (int Foe, int Level) prey)
    {
        // They may have closed while he slept.
        if (Planets.Open.Any(planet => planet.BonusStage == stage))
            game.Arrange(player => OpenChambers(player, Clock.Utc));
        game.Wait(QorFadeSingleton.Instance.WaitTipsOut(Run.FadeTime, true));
        RoadBattle.SetOut(game, stage, rank, prey);
    }

    public void Step()
    {
        if (pictures == null)
        {
            game.Go();
            return;
        }
        if (eye == null)
            eye = new SceneObject("Eye").With<Eye>();
        // Frames without a picture needn't be drawn.
        Graphics.IsWaiting = picture == null;
        eye.IsOpen = picture != null;
        game.Go();
        if (picture == null || eye.Seen == null)
            return;
        File.WriteAllBytes(Path.Combine(pictures, picture), eye.Seen.ToPng());
        (picture, eye.Seen) = (null, null);
    }

    /// <summary>What the game believes the player to own, and the server has otherwise.</summary>
    public IEnumerable<string> Compare()
    {
        Dictionary<string, string> owned = Possessions.Of(User), booked = [];
        List<string> progress = [];
        game.Arrange(player =>
        {
            booked = Possessions.Of(player);
            progress = [.. CompareProgress(player)];
        });
        foreach (var what in owned.Keys.Union(booked.Keys))
            if ((owned.GetValueOrDefault(what, "0"), booked.GetValueOrDefault(what, "0")) is var (has, had) && has != had && (what != "medals" || has != "0"))
                yield return $"the game has {Possessions.NameOf(what)}: {has}, the server {had}";
        foreach (var difference in progress)
            yield return difference;
    }

    /// <summary>The same for what the player has done.</summary>
    IEnumerable<string> CompareProgress(Player player)
    {
        if (User.GetLevel() != player.Level)
            yield return $"the game has level {User.GetLevel()}, the server {player.Level}";
        if (User.getUserName() != player.Name)
            yield return $"the game has the name {User.getUserName()}, the server {player.Name}";
        foreach (var feat in User.GetClearAchievementList().Except(player.Achievements))
            yield return $"only the game has the feat {feat}";
        // The older map leaves them to their room.
        foreach (var feat in isOlder ? [] : player.Achievements.Except(User.GetClearAchievementList()))
            yield return $"only the server has the feat {feat}";
        foreach (var stage in Stages.Everywhere)
            if (User.GetStageClearData(stage.Id) is { } known && player.Stages.TryGetValue(stage.Id, out var booked)
                && (known.OpenRank, StarsOf(known)) is var has && (booked.OpenRank, booked.Missions.Sum(marks => BitOperations.PopCount((uint)marks))) is var had && has != had)
                yield return $"the game has stage {stage.Id} with ranks and stars {has}, the server {had}";

        static int StarsOf(StageStatusStr stage) => stage.Mission.Sum(rank => rank.Count(star => star != 0));
    }

    /// <summary>Of the next frame; the game goes on as it does without pictures.</summary>
    public void TakePicture(string name) => picture = name + ".png";

    public void Dispose() => game.Dispose();

    /// <summary>The button of the record among others, once it can be touched.</summary>
    public bool FindRecord(out Vector2 place)
    {
        place = default;
        return QorSceneManager.Instance?.DrawScene is QorLoginScene { SceneMove: false, StopAllTap: false } login && login.SLotName[slot].Text != ""
            && Taps.IsReached(login.Button[slot].Object, out place);
    }

    /// <summary>The bonus stages of all planets are open, as after many battles there.</summary>
    static void OpenChambers(Player player, DateTime time)
    {
        foreach (var planet in Planets.Open)
            player.Planets[planet.BonusStage / 1000] = new() { Openings = 1, OpenUntil = time.AddMinutes(50), Tries = 3 };
    }

    void Enter()
    {
        game.LeaveTitle();
        // A new run has forgotten it, and has made its main scene already.
        OlderScreens.AreShown = isOlder;
        QorSceneManager.Instance.ScenePrefab = OlderScreens.Among(QorSceneManager.Instance.ScenePrefab);
        game.Until(() => QorSceneManager.Instance?.DrawScene is QorLoginScene { SceneMove: false, StopAllTap: false } login && login.SLotName[slot].Text != "");
        var login = Objects.First<QorLoginScene>()!;
        login.TapSlotButton(login.Button[slot].Object);
        var end = Time.RealNow + LongestWay;
        for (var calmSince = Time.Now; Time.Now < calmSince + Calm; Step())
        {
            if (!Evening.IsOnMap | GoOn())
                calmSince = Time.Now;
            if (Time.RealNow > end)
                throw new TimeoutException($"The map does not come to rest: {Sights.Describe()}");
        }
    }

    /// <summary>Touches what only wants to be read.</summary>
    bool GoOn()
    {
        foreach (var way in waysOn)
            if (Taps.FindButton(way, out var place))
            {
                Input.Press(place);
                Step();
                Input.Release();
                Step();
                return true;
            }
        return false;
    }
}
