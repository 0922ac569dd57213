using System.Collections.Concurrent;
using System.Reflection;

namespace Vantoria.Game.Battle.Units;

/// <summary>Stores the fields of a unit or of a <see cref="UnitPart"/> that last, and takes them back.</summary>
static class LastingFields
{
    static readonly ConcurrentDictionary<Type, LastingField[]> known = [];

    internal readonly record struct LastingField(FieldInfo Field, string Name, bool IsLate);

    /// <param name="key">Begins the names of all values of the unit.</param>
    public static void Store(object owner, string key)
    {
        if (QorBattleResume.Instance.Alive() is not { } store)
            return;
        foreach (var (field, name, _) in Of(owner.GetType()))
            store.SetValue(JoinedNames.Of(key, name), field.GetValue(owner));
    }

    public static void TakeBack(object owner, string key, bool isLate = false)
    {
        if (QorBattleResume.Instance.Alive() is not { } store)
            return;
        foreach (var (field, name, late) in Of(owner.GetType()))
        {
            var stored = JoinedNames.Of(key, name);
            // A battle that was interrupted before an update doesn't know what has come with it: that is as at the beginning.
            if (late == isLate && store.Has(stored))
                field.SetValue(owner, store.GetValue(stored, field.FieldType));
        }
    }

    /// <summary>Found once for each class, and there for all that come from it.</summary>
    internal static LastingField[] Of(Type type) => known.GetOrAdd(type, static type => type.BaseType is not { } parent ? [] :
    [
        .. Of(parent),
        .. from field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
           let lasts = field.GetCustomAttribute<LastsAttribute>()
           where lasts != null
           select new LastingField(field, lasts.Name ?? field.Name, lasts.Late),
    ]);
}
