using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Vantoria.Content.Preview.Trials.Lasting;

/// <summary>
/// All that makes up the units of a battle at one moment. Two portraits are compared by rules and not by a list of names: places, times, texts and
/// references are no state; neither is what changes while nobody acts, nor what the class of the unit declares as <see cref="PassingAttribute"/>.
/// </summary>
internal sealed partial class Portrait
{
    /// <summary>Steps from a component to a value that still belongs to it.</summary>
    const int Depth = 3;

    /// <summary>More entries are a table and no state.</summary>
    const int LongestList = 30;

    /// <summary>Seconds for which a unit plans ahead.</summary>
    const float Foresight = 60;

    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>What the player sees of a unit, or feels.</summary>
    static readonly (string Name, Func<QorBattleController2, object> Of)[] figures =
    [
        ("hit points", unit => MathF.Floor(unit.hpPower)),
        ("most hit points", unit => unit.GetMaxHp()),
        ("attack", unit => unit.GetAtkPower()),
        ("defence", unit => unit.GetDefPower()),
        ("chance of critical hits", unit => unit.GetAtkCriticalPower()),
        ("chance to dodge", unit => unit.GetDefBlockPower()),
        ("chance to hit", unit => unit.GetAtkHitRitu()),
        ("attribute", unit => unit.GetAtkAttribute()),
        ("size", unit => unit.Transform.WorldScale.Y),
        ("shield of its own", unit => unit.GetOwnBehemothShield()),
    ];

    /// <summary>Of those who have fallen nothing else is compared.</summary>
    static readonly Trait there = new("in the battle", null);

    static readonly string[] stateSpaces = ["Vantoria.Game.Battle.Units", "Vantoria.Game.Battle.Families", "Vantoria.Game.Battle.Stage"];
    static readonly ConcurrentDictionary<Type, FieldInfo[]> fields = [];

    readonly Dictionary<(string Who, Trait What), object> values = [];
    readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);
    readonly float now = Time.Now;

    /// <param name="Field">Class and field; null for a figure or an effect.</param>
    internal readonly record struct Trait(string Name, string? Field)
    {
        public override string ToString() => Field == null ? Name : $"{Name} ({Field})";
    }

    /// <param name="Turns">0 for no end.</param>
    internal sealed record Effect(float Value, int Repeats, int Turns)
    {
        public override string ToString() => string.Create(CultureInfo.InvariantCulture,
            $"{Value:0.##}{(Repeats > 1 ? $" {Repeats} times" : "")}{(Turns > 0 ? $" for {Turns} turns" : " for good")}");
    }

    public void Add(string who, QorBattleController2 unit)
    {
        values[(who, there)] = unit.IsRunning();
        if (!unit.IsRunning())
            return;
        foreach (var (name, of) in figures)
            values[(who, new(name, null))] = of(unit);
        foreach (var effect in unit.buffStatus)
            values[(who, new($"effect {effect.buffType}", null))] = new Effect(effect.BuffValue, effect.repeatCount, effect.restTurn);
        foreach (var component in unit.Object.GetAllBelow<Component>(inactive: true))
        {
            if (component != null && Array.Exists(stateSpaces, space => component.GetType().Namespace?.StartsWith(space, StringComparison.Ordinal) == true))
                Read(who, component, Depth);
        }
    }

    /// <summary>Leaves out what has changed although nobody has acted.</summary>
    public Portrait Without(Portrait later)
    {
        foreach (var key in values.Keys.Where(key => !Equals(values[key], later.values.GetValueOrDefault(key))).ToArray())
            values.Remove(key);
        return this;
    }

    /// <summary>What has changed since the other portrait, with the words for it.</summary>
    public IEnumerable<(string Who, Trait What, object? Before, object? Now)> ChangesSince(Portrait before)
    {
        foreach (var key in before.values.Keys.Union(values.Keys))
        {
            if (key.What != there && !(before.IsThere(key.Who) && IsThere(key.Who)))
                continue;
            var (old, current) = (before.values.GetValueOrDefault(key), values.GetValueOrDefault(key));
            if (!IsSame(old, current) && !(IsHour(old, before.now) && IsHour(current, now)))
                yield return (key.Who, key.What, old, current);
        }
    }

    bool IsThere(string who) => values.GetValueOrDefault((who, there)) is true;

    /// <summary>One unit of the portrait, to be compared with another one.</summary>
    public Portrait Only(string who, string name)
    {
        var one = new Portrait();
        foreach (var (key, value) in values)
        {
            if (key.Who == who)
                one.values[(name, key.What)] = value;
        }
        return one;
    }

    public static string Words(object? value) => value switch
    {
        null => "none",
        float number => number.ToString("#,0.##", CultureInfo.InvariantCulture),
        int number => number.ToString("#,0", CultureInfo.InvariantCulture),
        bool isSo => isSo ? "yes" : "no",
        _ => value.ToString()!,
    };

    static bool IsSame(object? old, object? current) => (old, current) switch
    {
        (float one, float other) => one.Equals(other) || MathF.Abs(one - other) <= MathF.Max(.05f, MathF.Abs(one) * .005f),
        // Turns pass, and the shortest effects end meanwhile.
        (Effect { Turns: > 0 }, null) => true,
        (Effect { Turns: > 0 } one, Effect { Turns: > 0 } other) => one with { Turns = other.Turns } == other,
        // One of them was not there at all.
        (null, false) or (false, null) => true,
        _ => Equals(old, current),
    };

    /// <summary>Times of the battle's clock, or none yet.</summary>
    static bool IsHour(object? value, float now) => value is float time && (time <= 0 || !float.IsFinite(time) || time > 3 && time < now + Foresight);

    void Read(string who, object owner, int depth)
    {
        if (!seen.Add(owner) || owner.GetType().IsDefined(typeof(PassingAttribute)))
            return;
        foreach (var field in FieldsOf(owner.GetType()))
            Note(who, NameOf(field), field.GetValue(owner), depth);
    }

    void Note(string who, Trait what, object? value, int depth)
    {
        switch (value)
        {
            case null or string or EngineObject or IEnumerator or Delegate or Type or Vector2 or Vector3 or Quaternion or Color or List<QorBuff2>:
                break;
            case Enum:
                values[(who, what)] = value;
                break;
            case ICollection many:
                values[(who, what with { Name = "number of " + what.Name })] = many.Count;
                if (depth == 0 || many.Count > LongestList)
                    break;
                var place = 0;
                foreach (var one in many)
                    Note(who, what with { Name = $"{what.Name} {++place}" }, one, depth - 1);
                break;
            default:
                if (value.GetType().IsPrimitive)
                    values[(who, what)] = value;
                else if (depth > 0 && value.GetType().Namespace?.StartsWith("Vantoria.Game.Battle", StringComparison.Ordinal) == true)
                    Read(who, value, depth - 1);
                break;
        }
    }

    static Trait NameOf(FieldInfo field)
    {
        var name = AutoProperty().Replace(field.Name, "$1");
        return new(NewWord().Replace(name, " $0").ToLowerInvariant().Trim(), $"{field.DeclaringType!.Name}.{name}");
    }

    static FieldInfo[] FieldsOf(Type type) => fields.GetOrAdd(type, static type =>
    {
        List<FieldInfo> all = [];
        for (var one = type; one?.Namespace?.StartsWith("Vantoria.Game.Battle", StringComparison.Ordinal) == true; one = one.BaseType)
            all.AddRange(one.GetFields(Own).Where(field => field.GetCustomAttribute<PassingAttribute>() == null));
        return [.. all];
    });

    [GeneratedRegex("^<(.+)>.*$")]
    private static partial Regex AutoProperty();

    [GeneratedRegex("(?<=[a-z0-9])[A-Z]")]
    private static partial Regex NewWord();
}
