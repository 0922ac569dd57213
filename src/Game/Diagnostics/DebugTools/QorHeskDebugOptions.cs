using static Vantoria.Game.Diagnostics.DebugTools.DebugOptions;
using CategoryAttribute = System.ComponentModel.CategoryAttribute;

namespace Vantoria.Game.Diagnostics.DebugTools;

/// <summary>Provokes failures; only development builds offer it.</summary>
public class QorHeskDebugOptions
{
    public static QorHeskDebugOptions Current { get; } = new();

    [Category("Hesk"), DisplayName("Crash"), Sort(0)]
    public void OnCrashButton()
    {
        Log.Write(nameof(OnCrashButton));
        CrashTestManager.crash();
    }

    [Category("Hesk"), DisplayName("Leak"), Sort(2)]
    public void OnLeakButton()
    {
        Log.Write(nameof(OnLeakButton));
        CrashTestManager.leak();
    }
}
