/*
 * Builds a panel for developers from the attributes on the members of option objects. Open creates
 * the console, and Offer collects the members with a category into one sorted list. While the
 * panel is open, DebugPanelStep walks through that list, and each Option draws itself, reads its
 * value anew and returns its height, from which the next position follows. Presses act on the
 * option object directly, by calling the method or setting the property.
 */
using System.Reflection;
using static Vantoria.Game.Diagnostics.DebugTools.DebugOptions;
using CategoryAttribute = System.ComponentModel.CategoryAttribute;

namespace Vantoria.Game.Diagnostics.DebugTools;

/// <summary>Shows the options of its objects as buttons, numbers and texts; F8 opens and closes it.</summary>
public class DebugConsole : Component
{
    const float Margin = 12, Column = 440, Row = 44, Gap = 6, Step = 52, TextLine = 28;

    static DebugConsole? instance;

    readonly List<Option> options = [];
    bool isOpen;

    /// <summary>Hangs it up once for the whole run.</summary>
    public static void Open()
    {
        if (instance.Alive() != null)
            return;
        instance = new SceneObject(nameof(DebugConsole)) { KeepOverScenes = true }.Add<DebugConsole>();
        instance.Offer(DebugOptions.Current);
        if (App.IsDebugBuild)
            instance.Offer(QorHeskDebugOptions.Current);
    }

    protected override void FrameStep()
    {
        if (Input.KeyDown(Key.F8))
            isOpen = !isOpen;
    }

    protected override void DebugPanelStep()
    {
        if (!isOpen)
            return;
        var (x, y, category) = (Margin, Margin, "");
        foreach (var option in options)
        {
            // Works because the list is sorted: options of one category stand together, so its
            // heading appears once.
            if (option.Category != category)
            {
                category = option.Category;
                // Checked only at a heading, so a category is never split between columns. On a
                // screen 1000 high, a heading that would start below 600 moves to the top of the
                // next column, at x 464.
                if (y > Screen.Height * 0.6f)
                    (x, y) = (x + Column + Margin, Margin);
                DebugPanel.Label(x, y, Column, TextLine, category);
                y += TextLine + Gap;
            }
            y += option.Draw(x, y) + Gap;
        }
    }

    void Offer(object source)
    {
        // Inherited members are left out. Called once for each object; equal categories of two
        // objects share a heading, since the whole list is sorted again.
        foreach (var member in source.GetType().GetMembers(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
            if (member.GetCustomAttribute<CategoryAttribute>() is { } category)
                options.Add(new(source, member, category.Category));
        // Sorted by category, then by place within it.
        options.Sort((a, b) => string.CompareOrdinal(a.Category, b.Category) is not 0 and var order ? order : a.Place.CompareTo(b.Place));
    }

    /// <summary>A method becomes a button, a number or a choice one with two ends, anything else a text.</summary>
    sealed class Option(object source, MemberInfo member, string category)
    {
        readonly string name = member.GetCustomAttribute<DisplayNameAttribute>()?.Name ?? member.Name;
        readonly double step = member.GetCustomAttribute<IncrementAttribute>()?.Increment ?? 1;
        readonly (double Min, double Max) range = Range(member);

        public string Category => category;

        /// <summary>
        /// Members without a priority count as 0. Those with equal places have no settled order,
        /// because List.Sort is not stable.
        /// </summary>
        public int Place { get; } = member.GetCustomAttribute<SortAttribute>()?.SortPriority ?? 0;

        /// <returns>Its height.</returns>
        public float Draw(float x, float y)
        {
            if (member is MethodInfo method)
            {
                // The method must return nothing and take no parameters, or creating the delegate
                // throws when the button is pressed.
                if (DebugPanel.Button(x, y, Column, Row, name))
                    method.CreateDelegate<Action>(source)();
                return Row;
            }
            // A category on a field would fail here; only methods and properties can be shown.
            var property = (PropertyInfo)member;
            var value = property.GetValue(source);
            if (!property.CanWrite)
            {
                var text = value?.ToString()?.TrimEnd() ?? "";
                // The final line break is trimmed first, so a status of five lines has four breaks
                // and takes 5 * 28 = 140.
                var height = TextLine * (text.Count(letter => letter == '\n') + 1);
                DebugPanel.Label(x, y, Column, height, text);
                return height;
            }
            DebugPanel.Label(x + Step, y, Column - 2 * Step, Row, $"{name}: {value}");
            if (DebugPanel.Button(x, y, Step - Gap, Row, "-"))
                Change(property, value, -step);
            if (DebugPanel.Button(x + Column - Step + Gap, y, Step - Gap, Row, "+"))
                Change(property, value, step);
            return Row;
        }

        void Change(PropertyInfo property, object? value, double by)
        {
            // At the end of the range the value stays: 100 plus 1 in a range from 0 to 100 is
            // still 100.
            var changed = (int)Math.Clamp(Convert.ToInt32(value) + by, range.Min, range.Max);
            property.SetValue(source, property.PropertyType.IsEnum ? Enum.ToObject(property.PropertyType, changed) : changed);
        }

        /// <summary>
        /// A given range comes first. The one for enums expects values that run from 0 without
        /// gaps, so ten members allow 0 to 9.
        /// </summary>
        static (double, double) Range(MemberInfo member) =>
            member.GetCustomAttribute<NumberRangeAttribute>() is { } given ? (given.Min, given.Max)
            : member is PropertyInfo { PropertyType: { IsEnum: true } choice } ? (0, Enum.GetValues(choice).Length - 1)
            : (int.MinValue, int.MaxValue);
    }
}
