namespace Vantoria.Game.Data.Player;

/// <summary>Flags in whole numbers, which can be stored as they are. Nothing uses it yet.</summary>
public class QorBitArray
{
    const int WordBits = 32, FewestWords = 4;

    int[]? buffer;

    public int Size => (buffer?.Length ?? 0) * WordBits;

    /// <summary>A flag beyond the end is not set; setting it makes room.</summary>
    public bool this[int i]
    {
        get => i < Size && (buffer![i / WordBits] & 1 << i % WordBits) != 0;
        set
        {
            while (i >= Size)
                AllocateMore();
            if (value)
                buffer![i / WordBits] |= 1 << i % WordBits;
            else
                buffer![i / WordBits] &= ~(1 << i % WordBits);
        }
    }

    void AllocateMore() => Array.Resize(ref buffer, Math.Max(FewestWords, (buffer?.Length ?? 0) * 2));

    public void Clear() => buffer?.AsSpan().Clear();

    public void Release() => buffer = null;

    /// <summary>The very numbers, no copy.</summary>
    public int[]? GetIntArray() => buffer;

    /// <inheritdoc cref="GetIntArray"/>
    public void SetIntArray(int[]? buff2) => buffer = buff2;
}
