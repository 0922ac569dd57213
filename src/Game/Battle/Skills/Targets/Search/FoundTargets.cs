namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>
/// Units that a search found, by id, with their distances and the turn in which they come. Whoever has fallen since is passed over, as long as
/// others stand.
/// </summary>
[Passing]
public sealed class FoundTargets
{
    readonly List<float> distances = [];

    // -1 until the first target is taken.
    int index = -1;

    int last;

    public List<int> Ids { get; } = [];

    public int Count => Ids.Count;

    public void Clear()
    {
        Ids.Clear();
        distances.Clear();
        (index, last) = (-1, 0);
    }

    public void Add(int id, float distance)
    {
        Ids.Add(id);
        distances.Add(distance);
    }

    /// <summary>
    /// Things on the stage are left to whoever reaches no unit: foes would be spared every blow that goes to one. But the player can mean a thing,
    /// by a tap beside it.
    /// </summary>
    public void LeaveThings(bool isTap)
    {
        const float beside = .67f;
        var nearest = float.PositiveInfinity;
        for (var i = 0; i < Count; i++)
        {
            if (!IsThing(Ids[i]))
                nearest = MathF.Min(nearest, distances[i]);
        }
        if (nearest == float.PositiveInfinity)
            return;
        for (var i = Count - 1; i >= 0; i--)
        {
            if (!IsThing(Ids[i]) || isTap && distances[i] < beside * nearest)
                continue;
            Ids.RemoveAt(i);
            distances.RemoveAt(i);
        }
    }

    /// <summary>What counts of a way up or down: whoever is tapped high up reaches as far around him as on the ground.</summary>
    public static float HeightTo(float up, bool isTap) => isTap ? Math.Max(up, 0) : up;

    public void Restart() => index = -1;

    public void SortByDistance(bool farFirst)
    {
        for (var i = 0; i < Count; i++)
        {
            for (var j = i + 1; j < Count; j++)
            {
                if (farFirst ? distances[i] < distances[j] : distances[i] > distances[j])
                    Swap(i, j);
            }
        }
    }

    /// <summary>Shuffles the ids; the last target of a lap is never the first of the next.</summary>
    public void Shuffle()
    {
        for (var i = 0; i < Count; i++)
            Swap(i, Rand.Range(0, Count));
        if (Count > 1 && Ids[0] == last)
            Swap(0, Count - 1);
    }

    /// <summary>0 when there is none, as in all choices.</summary>
    public int Next(out float distance, bool shuffleLaps = false)
    {
        DropFallen();
        if (++index >= Count)
        {
            index = 0;
            if (shuffleLaps)
                Shuffle();
        }
        return Choose(out distance);
    }

    public int Any(out float distance)
    {
        DropFallen();
        index = Rand.Range(0, Count);
        return Choose(out distance);
    }

    /// <summary>Puts the units in this order; others drop out.</summary>
    public void Reorder(List<QorBattleController2> units)
    {
        var placed = 0;
        foreach (var unit in units)
        {
            if (Ids.IndexOf(unit.GetID(), placed) is >= 0 and var at)
                Swap(placed++, at);
        }
        Cut(placed);
    }

    /// <summary>Drops all that fail the test; the turn stays.</summary>
    public void Keep(Predicate<int> test)
    {
        var (kept, next) = (0, index);
        for (var i = 0; i < Count; i++)
        {
            if (test(Ids[i]))
                (Ids[kept], distances[kept++]) = (Ids[i], distances[i]);
            else if (i <= index)
                next--;
        }
        index = next;
        Cut(kept);
    }

    void DropFallen()
    {
        if (Count > 1 && Ids.Exists(IsStanding) && !Ids.TrueForAll(IsStanding))
            Keep(IsStanding);
    }

    static bool IsStanding(int id) =>
        QorSkillPoolManager.Instance.GetBattleController(id) is { } unit && unit.IsRunning() && unit is not QorCoinBattleController2 { isHit: true };

    static bool IsThing(int id) => QorSkillPoolManager.Instance.GetBattleController(id)?.myUnitType == UnitType.Gimmick;

    int Choose(out float distance)
    {
        distance = 1;
        if (Count == 0)
            return 0;
        distance = distances[index];
        return last = Ids[index];
    }

    void Cut(int count)
    {
        Ids.RemoveRange(count, Count - count);
        distances.RemoveRange(count, distances.Count - count);
    }

    void Swap(int i, int j)
    {
        (Ids[i], Ids[j]) = (Ids[j], Ids[i]);
        (distances[i], distances[j]) = (distances[j], distances[i]);
    }
}
