namespace Vantoria.Engine.Physics;

/// <summary>Buffer for queries without one from the caller; grows until all results fit.</summary>
sealed class ResultBuffer<T>
{
    T[] items = new T[64];

    internal Span<T> Room => items;

    /// <summary>Whether the search has to run again, now with more room.</summary>
    internal bool WasShort(int found)
    {
        if (found < items.Length)
            return false;
        items = new T[found * 2];
        return true;
    }

    internal T[] Take(int found)
    {
        var taken = items.AsSpan(0, found);
        var result = taken.ToArray();
        taken.Clear();
        return result;
    }
}
