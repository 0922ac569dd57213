using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Vantoria.Engine;

/// <summary>Puts the class-wide fields of the game back to their first values, so that each run of a test process begins alike.</summary>
static class ClassState
{
    const BindingFlags Static = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly HashSet<Assembly> known = [];
    static readonly List<(FieldInfo Field, object? Value)> fields = [];
    static readonly List<Action> refills = [];

    internal static void Restore(IEnumerable<Assembly> game)
    {
        foreach (var (field, value) in fields)
            field.SetValue(null, value);
        foreach (var refill in refills)
            refill();
        foreach (var assembly in game)
            if (known.Add(assembly))
                Remember(assembly);
    }

    static void Remember(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
        {
            // Names with a bracket belong to classes that the compiler generates; they only cache constants.
            if (type.ContainsGenericParameters || type.Name.StartsWith('<') || type.IsEnum)
                continue;
            // If a class constructor ran later, during a run, the initial values would be taken from then.
            RuntimeHelpers.RunClassConstructor(type.TypeHandle);
            foreach (var field in type.GetFields(Static))
            {
                if (field.IsLiteral)
                    continue;
                var value = field.GetValue(null);
                if (!field.IsInitOnly)
                    fields.Add((field, value));
                if (value != null && RefillOf(value) is { } refill)
                    refills.Add(refill);
            }
        }
    }

    // Null when it isn't a collection, or is immutable.
    static Action? RefillOf(object collection)
    {
        switch (collection)
        {
            case Array array:
                if (array.Length == 0)
                    return null;
                var elements = (Array)array.Clone();
                return () => Array.Copy(elements, array, elements.Length);
            case IDictionary { IsReadOnly: false } table:
                var entries = new DictionaryEntry[table.Count];
                table.CopyTo(entries, 0);
                return () =>
                {
                    table.Clear();
                    foreach (var entry in entries)
                        table.Add(entry.Key, entry.Value);
                };
            case IList { IsReadOnly: false, IsFixedSize: false } list:
                var items = list.Cast<object?>().ToArray();
                return () =>
                {
                    list.Clear();
                    foreach (var item in items)
                        list.Add(item);
                };
            case IEnumerable others when collection.GetType().GetMethod("Clear", []) is { } clear:
                // Sets, queues and stacks have no common form.
                var add = AdderOf(collection.GetType());
                var content = others.Cast<object?>().ToArray();
                if (add?.Name == "Push")
                    Array.Reverse(content);
                return () =>
                {
                    clear.Invoke(collection, null);
                    foreach (var item in content)
                        add?.Invoke(collection, [item]);
                };
            default:
                return null;
        }
    }

    static MethodInfo? AdderOf(Type type) =>
        type.GetMethods().FirstOrDefault(m => m.Name is "Add" or "Enqueue" or "Push" && m.GetParameters().Length == 1);
}
