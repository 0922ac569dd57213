namespace Vantoria.Game.Ui;

/// <summary>Conversions and small steps that screens and battle records share.</summary>
public static partial class UtilFunc
{
    /// <summary>True for a whole number of 32 or 64 bits; <paramref name="int_is"/> tells which of the two values holds it.</summary>
    public static bool getStringToIntOrLong(string? data_str, out int data, out long ldata, out bool int_is)
    {
        ldata = 0;
        int_is = int.TryParse(data_str, out data);
        return int_is || long.TryParse(data_str, out ldata);
    }

    public static long ClampLong(long value, long min, long max) => Math.Min(max, Math.Max(min, value));

    /// <summary>A stored whole number, which comes back as narrow as it fits.</summary>
    public static long ToLong(object? value)
    {
        switch (value)
        {
            case int narrow:
                return narrow;
            case long wide:
                return wide;
            case null:
                Log.Error("UtilFunc->ToLong value is null return 0");
                return 0;
            default:
                Log.Error($"UtilFunc->ToLong unknown type->{value.GetType().FullName}");
                return 0;
        }
    }

    /// <summary>Rounded down and limited to the range; NaN gives the largest number.</summary>
    public static long ToLong(float value) => float.IsNaN(value) ? long.MaxValue : (long)MathF.Floor(value);

    /// <inheritdoc cref="ToLong(float)"/>
    public static int ToInt(float value) => float.IsNaN(value) ? int.MaxValue : (int)MathF.Floor(value);

    public static string Connect(params string[] texts) => string.Concat(texts);

    /// <summary>Parameters of a help button, and the created button.</summary>
    public class HelpButtonParam
    {
        public SceneObject? help_button_template;
        public Transform? help_button_parent_trans;
        public int helpid;
        public QorUtilCollider? qor_util_collider;
        public SceneObject? out_help_button_object;
        public QorHelpButton? out_qor_help_button;

        /// <summary>Called when the help closes, and when the button is tapped.</summary>
        public TutorialCallBack? ccb, tcb;
    }
}
