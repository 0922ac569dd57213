using System.Reflection;
using System.Runtime;
using System.Runtime.CompilerServices;

namespace Vantoria.Game.Battle.Manager;

/// <summary>
/// Some generic methods, for example those of lists of the game's own structs, can only be compiled at run time, and a battle calls dozens of them
/// for the first time at once. The methods that the first seconds of a state needed are stored in a profile; the next run compiles them in the
/// background before they are called.
/// </summary>
public static class Foresight
{
    /// <summary>Types that are first used when a battle is won, and then all at once.</summary>
    static readonly Type[] resultLists =
        [typeof(List<ST_BATTLE_RESULT_ITEM_DATA>), typeof(List<ST_BATTLE_RESULT_ITEM_DATA>.Enumerator), typeof(Queue<ST_BATTLE_RESULT_ITEM_DATA>)];

    static readonly HashSet<QorBattleManager.BattleState> begun = [];

    static bool isOpen;

    /// <summary>Turns the profile on. Without it, as in a run that keeps everything in memory, nothing is compiled ahead.</summary>
    public static void Open()
    {
        try
        {
            ProfileOptimization.SetProfileRoot(Directory.CreateDirectory(Path.Combine(App.CacheFolder, "compiled")).FullName);
            isOpen = true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // Without the profile the game runs as usual.
        }
    }

    /// <summary>Runs once per state: later there is nothing to compile, and the empty result would replace the profile.</summary>
    internal static void Begin(QorBattleManager.BattleState state)
    {
        // Not while a battle is loading: all threads are busy then.
        if (isOpen && state is (QorBattleManager.BattleState.Enter or QorBattleManager.BattleState.Win) && begun.Add(state))
            ThreadPool.QueueUserWorkItem(_ =>
            {
                ProfileOptimization.StartProfile(state.ToString());
                if (state == QorBattleManager.BattleState.Enter)
                    CompileResults();
            });
    }

    /// <summary>Compiles the types of the result screen; needs no profile, so it helps the first run, too.</summary>
    static void CompileResults()
    {
        RuntimeTypeHandle[] drop = [typeof(ST_BATTLE_RESULT_ITEM_DATA).TypeHandle];
        foreach (var list in resultLists)
            foreach (var method in list.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (!method.IsGenericMethodDefinition)
                    RuntimeHelpers.PrepareMethod(method.MethodHandle, drop);
    }
}
