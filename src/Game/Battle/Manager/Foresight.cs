using System.Runtime;

namespace Vantoria.Game.Battle.Manager;

/// <summary>
/// Some methods can only be compiled while the game runs, as those of lists of its own values, and a battle meets dozens of them at once. What
/// the first seconds of a state needed is remembered on the disk and compiled beside the game in the next run, before it is called.
/// </summary>
public static class Foresight
{
    static readonly HashSet<QorBattleManager.BattleState> begun = [];

    static bool isOpen;

    /// <summary>Without it, as in a run that keeps everything in memory, nothing is remembered.</summary>
    public static void Open()
    {
        try
        {
            ProfileOptimization.SetProfileRoot(Directory.CreateDirectory(Path.Combine(App.CacheFolder, "compiled")).FullName);
            isOpen = true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // On a full or locked disk the game goes on without.
        }
    }

    /// <summary>Once in a run: later there is nothing to compile, and that would be remembered.</summary>
    internal static void Begin(QorBattleManager.BattleState state)
    {
        // While a battle is loaded all threads have enough to do.
        if (isOpen && state is (QorBattleManager.BattleState.Enter or QorBattleManager.BattleState.Win) && begun.Add(state))
            ThreadPool.QueueUserWorkItem(_ => ProfileOptimization.StartProfile(state.ToString()));
    }
}
