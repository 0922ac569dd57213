using System.Collections.Concurrent;
using Vantoria.Window.Tests.Players;

namespace Vantoria.Window.Tests.Players
{
    /// <summary>
    /// Runs inside the played program and answers the test's questions about the screen, one line each. The program doesn't know about it and is
    /// played by mouse and keys alone.
    /// </summary>
    static class Witness
    {
        public const string Answer = "Answer: ";

        static readonly ConcurrentQueue<string> questions = [];

        public static void Begin()
        {
            // A background thread doesn't delay the end of the program.
            new Thread(Listen) { IsBackground = true }.Start();
            Host.On(FramePhase.End, AnswerAll);
        }

        static void Listen()
        {
            while (Console.ReadLine() is { } question)
                questions.Enqueue(question);
        }

        static void AnswerAll()
        {
            while (questions.TryDequeue(out var question))
                Console.WriteLine(Answer + Look(question));
        }

        static string Look(string question) => question switch
        {
            "buttons" => string.Join(", ", Eyes.Buttons()),
            "texts" => string.Join(" | ", Eyes.Texts()).ReplaceLineEndings(" "),
            "shot" => Eyes.FindShot(out var from, out var to) ? $"{InWindow(from)} {InWindow(to)}" : "",
            "battle" => QorBattleManager.Instance is { } battle
                ? $"{battle.battleState} {battle.nowWaveIndex} {battle.battleTurn} {string.Join(' ',
                    battle.enemyUnits.Select(unit => (int)unit.hpPower))}"
                : "",
            "pointer" => InWindow(Input.Pointer),
            "" => "",
            _ => Taps.FindButton(question, out var place) ? InWindow(place) : "",
        };

        // The window's pixels count from above.
        static string InWindow(Vector2 place) => $"{place.X:0} {Screen.Height - place.Y:0}";
    }
}

/// <summary>Begins in the program before its first line; the runtime finds it by this name.</summary>
static class StartupHook
{
    public static void Initialize() => Witness.Begin();
}
