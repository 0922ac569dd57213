using Vantoria.Engine.Drawing;

namespace Vantoria.Bench;

/// <summary>
/// Sits in the started program and tells what the way from the title to the map, or from a battle to the next one, is made of: for each stretch the
/// screen and what it is doing, the cover, the request on its way and the number of running loads, how long it took, and how much of that was work of
/// the main thread, by phase.
/// </summary>
static class MapWatch
{
    public const string Mark = "Way: ", Variable = "VANTORIA_WATCHES_WAY";

    static readonly FramePhase[] phases = Enum.GetValues<FramePhase>();

    static double[] times = new double[phases.Length];
    static double last;
    static string stretch = "";
    static float began, start;
    static int frames;

    public static void Begin()
    {
        foreach (var phase in phases)
            Host.On(phase, () => Enter(phase));
    }

    /// <summary>A touch of the automatic player, between the stretches that it leads to.</summary>
    public static void TellTouch(string what)
    {
        if (start > 0)
            Console.WriteLine(FormattableString.Invariant($"{Mark}{Time.RealNow - start,6:0.00} touches {what}"));
    }

    static void Enter(FramePhase phase)
    {
        var now = ThreadClock.Milliseconds;
        // The last phase lasts until the next frame begins.
        times[((int)phase + phases.Length - 1) % phases.Length] += now - last;
        last = now;
        if (phase == FramePhase.Input && QorSceneManager.Instance.Alive() is { DrawScene: { } screen })
            Note(screen);
    }

    static void Note(QorSceneBase screen)
    {
        frames++;
        var fades = QorFadeSingleton.Instance;
        var request = QorNetWorkVariable.Instance.Pending is [{ Action: var action }, ..] ? action : "";
        var loads = QorPatchManager.Instance.GetProgressCount();
        var name = $"{screen.GetType().Name[3..],-20} {PhaseOf(screen),-18} {(fades.isFade ? "fades"
            : fades.CheckFadeOut() ? "covered" : ""),-8} {request,-22} {(loads > 0 ? "loads" : "")}";
        if (name == stretch)
            return;
        var now = Time.RealNow;
        if (start == 0)
            start = now;
        else
            Tell(now);
        (stretch, began, frames, times) = (name, now, 0, new double[phases.Length]);
    }

    static string PhaseOf(QorSceneBase screen) => screen switch
    {
        QorBattleScene => $"{QorBattleManager.Instance.battleState}",
        QorBattleResultScene result => result.cuntInController.Alive() is { isAnimation: true } ? "card"
            : QorBattleResultManager.Instance.Alive() is { isMovedTreasure: true } ? "treasures" : "experience",
        QorStageSelectManager map => $"{map.StagePhase}",
        _ => "",
    };

    static void Tell(float now)
    {
        var work = phases.Where(phase => times[(int)phase] >= 5).Select(phase => FormattableString.Invariant($"{phase} {times[(int)phase]:0}"));
        Console.WriteLine(FormattableString.Invariant(
            $"{Mark}{began - start,6:0.00} {stretch,-79} {(now - began) * 1000,5:0} ms, {frames,3} frames, work {times.Sum(),5:0}: {string.Join(", ", work)}"));
    }
}
