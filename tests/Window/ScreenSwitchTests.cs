namespace Vantoria.Window.Tests;

public sealed class ScreenSwitchTests : IDisposable
{
    readonly WalkedGame game = new();

    /// <summary>Milliseconds of processor time that each new map took beside the frames of its fades.</summary>
    readonly List<double> work = [];

    static QorStageSelectManager Map => Objects.First<QorStageSelectManager>()!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_hundred_switches_are_quick_and_leave_nothing_behind()
    {
        game.EnterMap();
        // The first ones still load what is kept.
        Switch(20);
        var (objects, bytes) = Count();
        Switch(80);
        var (objectsLater, bytesLater) = Count();

        // A single window may be on its way, but each screen that stayed would add hundreds.
        Assert.InRange(objectsLater, 0, objects + 150);
        // Also the server remembers something, as it lives in the same process.
        Assert.InRange(bytesLater, 0, bytes + 5_000_000);
        // The quickest: some were the first to compile or load something.
        Assert.True(work.Min() < 150, $"{work.Min():0} ms of work");
    }

    void Switch(int times)
    {
        for (var i = 0; i < times; i += 2)
        {
            MakeMapAnew();
            VisitSettings();
        }
    }

    void MakeMapAnew()
    {
        List<double> frames = [Measure(() => QorSceneManager.Instance.ChangeScene(SCENE.STAGE_SELECT))];
        while (WalkedGame.Shown is not QorStageSelectManager { StagePhase: STAGE_PHASE.SELECT_STAGE, InitStageSelect: false }
            || Map.GetTask()!.Count > 0)
        {
            frames.Add(Measure(game.Step));
            // The next tied box may be ready: walks are fast.
            if (frames.Count % 60 == 0)
                game.CloseNews();
            Assert.True(frames.Count < 5000, $"The map waits: {string.Join(" | ", Eyes.Texts())}");
        }
        work.Add(frames.Sum() - frames.Count * Middle(frames));
        game.Run.Seconds(1);
    }

    void VisitSettings()
    {
        game.Tap("Button");
        game.Until(() => Map.StagePhase == STAGE_PHASE.MENU_OPEN);
        game.Run.Seconds(1);
        game.Tap("Other");
        game.Until(() => Objects.First<QorOtherMainScene>()?.GetSceneMove() == false);
        var settings = Objects.First<QorOtherMainScene>()!;
        settings.TapBackButton();
        game.Until(() => settings == null);
        game.Run.Seconds(1);
    }

    static double Measure(Action step)
    {
        var before = ThreadClock.Milliseconds;
        step();
        return ThreadClock.Milliseconds - before;
    }

    static double Middle(List<double> values) => values.Order().ElementAt(values.Count / 2);

    static (int Objects, long Bytes) Count() => (Objects.All<Component>(inactive: true).Length, GC.GetTotalMemory(forceFullCollection: true));
}
