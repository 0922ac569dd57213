using System.Diagnostics;
using System.Runtime;
using Vantoria.Window.Tests.Players;

namespace Vantoria.Bench
{
    /// <summary>
    /// Plays the started program automatically: touches each button on the way into a battle as soon as it reacts, and prints the name of the reached
    /// place, the seconds since the start, and the work of the processor and the compiler until then.
    /// </summary>
    static class HastyPlayer
    {
        public const string Mark = "Reached: ", Title = "title", Start = "start", Map = "map", Enter = "enter", Shot = "shot", Retry = "retry",
            ShotAgain = "shotAgain", EnterNext = "enterNext", ShotNext = "shotNext", Taken = "taken", MapSeen = "mapSeen";

        /// <summary>The first battle, the same once more, and the next one from the map: how each begins, and when it can be played.</summary>
        static readonly (string Begin, string End)[] battles = [(Enter, Shot), (Retry, ShotAgain), (EnterNext, ShotNext)];

        const string Leave = "TapNo", Back = "TapBackButton", SecondRank = "LevelBase2";

        // The third record has won before, so no story comes between the player and the battle.
        static readonly string[] waysOn =
            [
                "TapAgree", "TapYes", "Button3", "TapMask", "getAllAction", "TapOKButton", "TapSkipListOkButton", "TapCloseButton", "101Button",
                "LevelBase1", "HelperRow(Clone)", "Kick",
            ];

        static readonly HashSet<string> told = [];

        /// <summary>The run ends where the map can be touched.</summary>
        static readonly bool staysOnMap = Environment.GetEnvironmentVariable(MapWatch.Variable) != null;

        static int battle;
        static bool hasWon;

        /// <summary>The last touch was for the first shot. Between two attempts the game may show an explanation.</summary>
        static bool hasTried;

        public static void Begin() => Host.On(FramePhase.End, Play);

        static void Play()
        {
            if (QorSceneManager.Instance?.DrawScene is QorStageSelectManager { StagePhase: STAGE_PHASE.GOTO_BATTLE })
                Tell(battles[battle].Begin);
            // The finger is still down: as soon as it lifts, the pull is given up.
            if (QorBattleManager.Instance?.nowShotPlayer.Alive() is { nowMode: CharaMode.Pull })
            {
                Tell(battles[battle].End);
                LeaveBattle();
                return;
            }
            if (hasWon && WatchesResult() || !HastyFinger.IsFree())
                return;
            if (!hasTried && Eyes.FindShot(out var mark, out _, rest: 0))
            {
                hasTried = true;
                HastyFinger.Touch(mark);
            }
            else if (HastyFinger.CutShort())
                hasTried = false;
            else if (HastyFinger.FindStart(out var call))
            {
                Tell(Title);
                HastyFinger.Touch(call);
                Tell(Start);
            }
            else
                GoOn();
        }

        static void LeaveBattle()
        {
            Input.Release();
            // The last one is won at once, to come back from its result.
            if (++battle == battles.Length)
            {
                (hasWon, battle) = (true, battle - 1);
                (QorBattleManager.Instance.resultWin, QorBattleManager.Instance.clearWaveCount) = (true, 1);
                QorDynamicStatusManager.Instance.SelectBattleResult = QorDynamicStatusManager.BattleResult.Win;
                QorBattleManager.Instance.EndBattle();
                return;
            }
            hasTried = false;
            var isRetry = battles[battle].Begin == Retry;
            if (isRetry)
                Tell(Retry);
            QorBattleManager.Instance.NortifyMenuButton(isRetry ? BattleMenu.MenuRetry : BattleMenu.MenuWorld, 0);
        }

        /// <summary>True when the map is seen again, which ends the run.</summary>
        static bool WatchesResult()
        {
            var fades = QorFadeSingleton.Instance;
            var isCovered = fades.isFade || fades.CheckFadeOut();
            if (isCovered && QorSceneManager.Instance?.DrawScene is QorBattleResultScene { FinishResultSceneInit: true })
                Tell(Taken);
            if (isCovered || QorSceneManager.Instance?.DrawScene is not QorStageSelectManager)
                return false;
            Tell(MapSeen);
            App.Quit();
            return true;
        }

        static void GoOn()
        {
            hasTried = false;
            if (QorSceneManager.Instance?.DrawScene is QorStageSelectManager { StagePhase: STAGE_PHASE.SELECT_STAGE })
            {
                Tell(Map);
                if (staysOnMap)
                {
                    App.Quit();
                    return;
                }
            }
            // Once a day letters open automatically.
            if (Objects.First<QorInfoList>() is { } letters)
            {
                letters.TapBack();
                return;
            }
            string[] ways = waysOn;
            // Only the first rank has a story, which is skipped but takes its time: the next battle shows how long a player waits without one.
            if (battles[battle].Begin == EnterNext)
                ways = [SecondRank, .. waysOn];
            // The last run left in the middle of a battle: this one begins a new one.
            if (QorSceneManager.Instance?.DrawScene is QorLoginScene)
                ways = [Leave, .. ways];
            // Some notices on the map lead to another screen, as to the bells.
            else if (QorSceneManager.Instance?.AddScene != null)
                ways = [Back, .. ways];
            foreach (var way in ways)
            {
                if (!Taps.FindButton(way, out var place))
                    continue;
                HastyFinger.Touch(place);
                Tell(way);
                return;
            }
            // News between the pages.
            if (QorSceneManager.Instance?.DrawScene is QorBattleResultScene)
                HastyFinger.TouchAnywhere();
        }

        static void Tell(string place)
        {
            if (!told.Add(place))
                return;
            using var program = Process.GetCurrentProcess();
            var passed = (Clock.Local - program.StartTime).TotalSeconds;
            Console.WriteLine(FormattableString.Invariant(
                $"{Mark}{place} {passed:0.00} s, processor {program.TotalProcessorTime.TotalSeconds:0.00}, compiler {JitInfo.GetCompilationTime().TotalSeconds:0.00} for {JitInfo.GetCompiledMethodCount()}, memory {program.WorkingSet64 >> 20} MB"));
        }
    }
}

/// <summary>Begins in the program before its first line; the runtime finds it by this name.</summary>
static class StartupHook
{
    public static void Initialize()
    {
        // With this option there is neither title nor map.
        if (Environment.GetCommandLineArgs().Contains("--battle"))
        {
            Vantoria.Bench.FrameWatch.Begin();
            return;
        }
        if (Environment.GetEnvironmentVariable(Vantoria.Bench.MapWatch.Variable) != null)
            Vantoria.Bench.MapWatch.Begin();
        if (Environment.GetEnvironmentVariable(Vantoria.Bench.NextBattle.Variable) != null)
            Vantoria.Bench.NextBattle.Begin();
        else
            Vantoria.Bench.HastyPlayer.Begin();
    }
}
