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

    const string HitPoints = "hit points", MostHitPoints = "most hit points", Attack = "attack", Defence = "defence";

    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>What the player sees of a unit, or feels.</summary>
    static readonly (string Name, Func<QorBattleController2, object> Of)[] figures =
    [
        // Whole ones are kept, and whoever stands has one.
        (HitPoints, unit => MathF.Max(MathF.Floor(unit.hpPower), 1)),
        (MostHitPoints, unit => unit.GetMaxHp()),
        // Some are stronger as the player when somebody helps.
        (Attack, unit => unit.GetAtkPower() / unit.GetHeroConnectAtkUpRate()),
        (Defence, unit => unit.GetDefPower()),
        // Some have another one in each attack, and so have their pets.
        ("chance of critical hits", unit => (unit is QorPetBattleController pet ? pet.masterBattleController : unit) is QorPlayerBattleController2 member
            ? member.GetAtkCriticalPower(useAddCriticalPower: true) : unit.GetAtkCriticalPower()),
        ("chance to dodge", unit => unit.GetDefBlockPower()),
        ("chance to hit", unit => unit.GetAtkHitRitu()),
        ("attribute", unit => unit.GetAtkAttribute()),
        ("size", unit => unit.Transform.WorldScale.Y),
        ("shield of its own", unit => unit.GetOwnBehemothShield()),
    ];

    /// <summary>Of those who have fallen nothing else is compared.</summary>
    static readonly Trait there = new("in the battle", null);

    static readonly string[] commonClasses = [nameof(QorBattleController2), nameof(QorPlayerBattleController2), nameof(QorAvatar)];
    static readonly string[] homes = ["Vantoria.Game.Battle", "Vantoria.Game.Data.BattleRecord"];
    static readonly string[] stateSpaces = ["Vantoria.Game.Battle.Units", "Vantoria.Game.Battle.Families", "Vantoria.Game.Battle.Stage"];
    static readonly ConcurrentDictionary<Type, FieldInfo[]> fields = [];

    readonly Dictionary<(string Who, Trait What), object> values = [];

    /// <summary>What changes although nobody acts: the moment decides what it is.</summary>
    readonly HashSet<(string Who, Trait What)> restless = [];

    readonly HashSet<string> waiting = [];

    readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);
    readonly float now = Time.Now;

    /// <param name="Field">Class and field; null for a figure or an effect.</param>
    /// <param name="GoesWithFall">As lives that are used up.</param>
    internal readonly record struct Trait(string Name, string? Field, bool GoesWithFall = false, bool GoesWithWave = false,
        bool GoesWithBattle = false)
    {
        /// <summary>All units have it.</summary>
        public bool IsCommon => Field != null && commonClasses.Contains(Field[..Field.IndexOf('.', StringComparison.Ordinal)]);

        public override string ToString() => Field == null ? Name : $"{Name} ({Field})";
    }

    /// <param name="Turns">0 for no end.</param>
    internal sealed record Effect(float Value, int Repeats, int Turns)
    {
        public override string ToString() => string.Create(CultureInfo.InvariantCulture,
            $"{Value:0.##}{(Repeats > 1 ? $" {Repeats} times" : "")}{(Turns > 0 ? $" for {Turns} turns" : " for good")}");
    }

    /// <param name="isWaiting">The form that a companion doesn't have now.</param>
    public void Add(string who, QorBattleController2 unit, bool isWaiting = false)
    {
        if (isWaiting)
        {
            // All else it takes from the form that leaves.
            var own = new Portrait();
            own.ReadAll(who, unit);
            foreach (var (key, value) in own.values.Where(one => !one.Key.What.IsCommon))
                values[key] = value;
            values[(who, there)] = true;
            waiting.Add(who);
            return;
        }
        values[(who, there)] = unit.IsRunning();
        if (!unit.IsRunning())
            return;
        foreach (var (name, of) in figures)
            values[(who, new(name, null))] = of(unit);
        foreach (var effect in unit.buffStatus)
            values[(who, new($"effect {effect.buffType}", null))] = new Effect(effect.BuffValue, effect.repeatCount, effect.restTurn);
        ReadAll(who, unit);
    }

    void ReadAll(string who, QorBattleController2 unit)
    {
        foreach (var component in unit.Object.GetAllBelow<Component>(inactive: true))
        {
            if (component.Alive()?.GetType().Namespace is { } home && Array.Exists(stateSpaces, space => home.StartsWith(space, StringComparison.Ordinal)))
                Read(who, component, Depth);
        }
    }

    public void Add(string who, object[] things)
    {
        values[(who, there)] = true;
        foreach (var thing in things)
            Read(who, thing, Depth);
    }

    public void Add(string who, string figure, object value) => values[(who, new(figure, null))] = value;

    /// <summary>Leaves out what has changed although nobody has acted.</summary>
    public Portrait Without(Portrait later)
    {
        restless.UnionWith(values.Keys.Union(later.values.Keys)
            .Where(key => !Equals(values.GetValueOrDefault(key), later.values.GetValueOrDefault(key))));
        return this;
    }

    /// <summary>What has changed since the other portrait.</summary>
    /// <param name="begun">
    /// For moments at which the party is lined up again: whoever has more than before, and as much as at the beginning, has lost nothing.
    /// </param>
    /// <param name="haveFallen">Then it is enough to be as at the beginning.</param>
    /// <param name="isSameTurn">Effects that count their turns last as long as before.</param>
    public IEnumerable<(string Who, Trait What, object? Before, object? Now)> ChangesSince(Portrait before, Portrait? begun = null,
        bool haveFallen = false, bool isSameTurn = false)
    {
        foreach (var key in before.values.Keys.Union(values.Keys))
        {
            if (key.What != there && !(before.IsThere(key.Who) && IsThere(key.Who)) || restless.Contains(key) || before.restless.Contains(key)
                || waiting.Contains(key.Who) != before.waiting.Contains(key.Who))
                continue;
            if (key.What is { Field: null, Name: not (HitPoints or MostHitPoints) } && !isSameTurn && EndsEffect(before, key.Who))
                continue;
            var (old, current) = (before.values.GetValueOrDefault(key), values.GetValueOrDefault(key));
            if (!(IsSame(old, current) && (!isSameTurn || TurnsOf(old) == TurnsOf(current)))
                && !(key.What.Field != null && IsHour(old, before.now) && IsHour(current, now))
                && !(begun != null && (haveFallen || AmountOf(current) > AmountOf(old))
                    // Some strike harder with the coins of the wave.
                    && (key.What.Name == Attack && AmountOf(current) > AmountOf(old) || IsSame(begun.values.GetValueOrDefault(key), current))))
                yield return (key.Who, key.What, old, current);
        }
    }

    /// <summary>An effect that counts its turns has come or gone, and with it what it does.</summary>
    bool EndsEffect(Portrait before, string who) => values.Concat(before.values).Any(one => one.Key.Who == who && one.Value is Effect { Turns: > 0 }
        && !(values.ContainsKey(one.Key) && before.values.ContainsKey(one.Key)));

    bool IsThere(string who) => values.GetValueOrDefault((who, there)) is true;

    /// <summary>One unit of the portrait, to be compared with another one.</summary>
    /// <param name="isLent">Only what others have given it: two forms of a companion differ in all else.</param>
    public Portrait Only(string who, string name, bool isLent = false)
    {
        var one = new Portrait();
        foreach (var (key, value) in values)
        {
            if (key.Who == who && (!isLent || value is Effect || key.What == there))
                one.values[(name, key.What)] = value;
        }
        one.restless.UnionWith(restless.Where(key => key.Who == who).Select(key => (name, key.What)));
        return one;
    }

    /// <summary>The records of helpers have none. What others add to it is also among the effects.</summary>
    public Portrait WithoutDefence()
    {
        const string field = $"{nameof(QorBattleController2)}.{nameof(QorBattleController2.defPower)}";
        foreach (var key in values.Keys.Where(key => key.What is { Name: Defence } or { Field: field }))
            values.Remove(key);
        return this;
    }

    public static string Words(object? value) => value switch
    {
        null => "none",
        float number => number.ToString("#,0.##", CultureInfo.InvariantCulture),
        int number => number.ToString("#,0", CultureInfo.InvariantCulture),
        bool isSo => isSo ? "yes" : "no",
        _ => value.ToString()!,
    };

    static int TurnsOf(object? value) => value is Effect effect ? effect.Turns : 0;

    static double AmountOf(object? value) => value switch
    {
        Effect effect => Math.Max(effect.Repeats, 1),
        bool isSo => isSo ? 1 : 0,
        int or float => Convert.ToDouble(value, CultureInfo.InvariantCulture),
        _ => 0,
    };

    static bool IsSame(object? old, object? current) => (old, current) switch
    {
        (float one, float other) => one.Equals(other) || MathF.Abs(one - other) <= MathF.Max(.05f, MathF.Abs(one) * .01f),
        // Turns pass, and the shortest effects end meanwhile.
        (Effect { Turns: > 0 }, null) => true,
        (Effect one, Effect other) => one.Repeats == other.Repeats && IsSame(one.Value, other.Value) && one.Turns > 0 == other.Turns > 0,
        // What is made when it is first needed, and has noted nothing yet; or somebody who has fallen and is not there at all.
        (null, false or 0 or 0f) or (false or 0 or 0f, null) => true,
        _ => Equals(old, current),
    };

    /// <summary>Times of the battle's clock, or none yet.</summary>
    static bool IsHour(object? value, float now) => value is float time && (time <= 0 || !float.IsFinite(time) || time > 3 && time < now + Foresight);

    /// <summary>Skills that are shown for a while, as when a pet is on its way.</summary>
    public static IEnumerable<SceneObject?> PassingSkillsOf(QorBattleController2 unit)
    {
        for (var type = unit.GetType(); IsKept(type); type = type!.BaseType)
        {
            foreach (var field in type!.GetFields(Own))
            {
                if (field.FieldType == typeof(SceneObject) && field.IsDefined(typeof(PassingAttribute)))
                    yield return (SceneObject?)field.GetValue(unit);
            }
        }
    }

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
                else if (depth > 0 && IsKept(value.GetType()))
                    Read(who, value, depth - 1);
                break;
        }
    }

    static bool IsKept(Type? type) =>
        type?.Namespace is { } home && Array.Exists(homes, space => home.StartsWith(space, StringComparison.Ordinal));

    static Trait NameOf(FieldInfo field)
    {
        var name = AutoProperty().Replace(field.Name, "$1");
        var end = field.GetCustomAttribute<PassingAttribute>();
        return new(NewWord().Replace(name, " $0").ToLowerInvariant().Trim(), $"{field.DeclaringType!.Name}.{name}", end is { WithFall: true },
            end is { WithWave: true }, end is { WithBattle: true });
    }

    static FieldInfo[] FieldsOf(Type type) => fields.GetOrAdd(type, static type =>
    {
        List<FieldInfo> all = [];
        for (var one = type; IsKept(one); one = one!.BaseType)
            all.AddRange(one!.GetFields(Own).Where(field =>
                field.GetCustomAttribute<PassingAttribute>() is null or { WithFall: true } or { WithWave: true } or { WithBattle: true }));
        return [.. all];
    });

    [GeneratedRegex("^<(.+)>.*$")]
    private static partial Regex AutoProperty();

    [GeneratedRegex("(?<=[a-z0-9])[A-Z]")]
    private static partial Regex NewWord();
}
