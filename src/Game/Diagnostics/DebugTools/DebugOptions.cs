/*
 * Holds the general options, namely game speed, safe area guide and report, and the attributes
 * that describe options to the console. Current is the shared object whose members DebugConsole
 * finds by reflection; a press there calls a method or sets a property, and the setter or method
 * applies the change at once. Range, step, place and label come from the attributes and are
 * applied by the console, not by the options.
 */
using CategoryAttribute = System.ComponentModel.CategoryAttribute;

namespace Vantoria.Game.Diagnostics.DebugTools;

/// <summary>Options that developers may change while they play; <see cref="DebugConsole"/> shows them.</summary>
public partial class DebugOptions
{
    /// <summary>In tenths.</summary>
    const int UsualSpeed = 10;

    const string Machine = "System";

    /// <summary>
    /// The places in this array are the cases of the switch in SetSafeAreaLine, so both must change
    /// together.
    /// </summary>
    static readonly string[] SafeAreaAnchor = ["AnchorL", "AnchorR", "AnchorB"];

    int timeSpeed = UsualSpeed;
    bool SafeAreaFlg;

    public static DebugOptions Current { get; } = new();

    /// <summary>
    /// The setter does not check the range; the console clamps the value before setting it.
    /// </summary>
    [Category(Machine), DisplayName("TimeSpeed"), Sort(0), NumberRange(0, 100), Increment(1)]
    public int TimeSpeed
    {
        get => timeSpeed;
        set
        {
            timeSpeed = value;
            ChangeTimeScale();
        }
    }

    /// <summary>
    /// Sets the property and not the field, so that the time scale follows.
    /// </summary>
    [Category(Machine), DisplayName("Reset Time Speed "), Sort(1)]
    public void ResetTimeScale() => TimeSpeed = UsualSpeed;

    /// <summary>Shows how far a long display may be used.</summary>
    [Category(Machine), DisplayName("SafeArea Line "), Sort(2)]
    public void SafeAreaLine() => SetSafeAreaLine(SafeAreaFlg = !SafeAreaFlg);

    /// <summary>To the store that the developer has named: the log, a picture of the screen, and the battle as it was last kept.</summary>
    [Category(Machine), DisplayName("Send Report"), Sort(3)]
    public void SendReport()
    {
        // Comes before SendLog, so that the battle is handed over by the time the report goes out.
        // Without a kept battle the report is sent all the same.
        if (QorBattleResume.Instance.Alive() is { } kept && kept.ToText() is { } battle)
            TdConsole.Instance.setBinary(Encoding.UTF8.GetBytes(battle));
        TdConsole.Instance.SendLog("Report", reqSS: true, reqLog: true, stackTrace: null, meta0: TdGameStatus.Instance.SceneName, null, null);
    }

    /// <summary>
    /// 10 gives 1, 5 gives 0.5 and 0 stops time. Without the cast, whole-number division would turn
    /// 5 into 0.
    /// </summary>
    void ChangeTimeScale() => Time.Scale = timeSpeed / (float)UsualSpeed;

    static void SetSafeAreaLine(bool flg)
    {
        if (QorSceneManager.Instance.Alive()?.SafeAreaLine.Alive() is not { } guide)
            return;
        // On a display that is not long, the guide is hidden even when it was asked for.
        flg &= QorGenericFunction.Instance.Display.IsLong;
        if (flg)
        {
            var area = QorDynamicStatusManager.Instance.GetSafeArea();
            // Most devices report none.
            var (side, below) = (area.X > 0 ? area.X / area.Width : 0, area.Y > 0 ? area.Y / area.Height : 0);
            // Inactive anchors are included because the guide may still be hidden; it is shown
            // only after they are placed. An area with X 100 and Width 2000 moves the left anchor
            // by 0.05 and the right one by -0.05.
            foreach (var anchor in guide.GetAllBelow<Anchor>(inactive: true))
                anchor.RelativeOffset = Array.IndexOf(SafeAreaAnchor, anchor.Object.Name) switch
                {
                    0 => anchor.RelativeOffset with { X = side },
                    1 => anchor.RelativeOffset with { X = -side },
                    2 => anchor.RelativeOffset with { Y = below },
                    _ => anchor.RelativeOffset,
                };
        }
        guide.SetActive(flg);
    }

    [AttributeUsage(AttributeTargets.Property)]
    public sealed class NumberRangeAttribute(double min, double max) : Attribute
    {
        public double Min => min;

        public double Max => max;
    }

    /// <summary>
    /// Without it, the console changes a value by 1.
    /// </summary>
    [AttributeUsage(AttributeTargets.Property)]
    public sealed class IncrementAttribute(double increment) : Attribute
    {
        public double Increment => increment;
    }

    /// <summary>Lower ones stand further up.</summary>
    [AttributeUsage(AttributeTargets.Property | AttributeTargets.Method)]
    public sealed class SortAttribute(int priority) : Attribute
    {
        public int SortPriority => priority;
    }

    /// <summary>
    /// Without it, the console shows the name of the member.
    /// </summary>
    [AttributeUsage(AttributeTargets.Property | AttributeTargets.Method)]
    public sealed class DisplayNameAttribute(string name) : Attribute
    {
        public string Name => name;
    }
}
