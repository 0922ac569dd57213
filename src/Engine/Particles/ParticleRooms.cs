namespace Vantoria.Engine.Particles;

/// <summary>Arrays that particle systems lend each other. One blow may start a dozen systems, so many are made before the first frame.</summary>
static class ParticleRooms
{
    const int Smallest = 16, Sizes = 16, Spares = 128;

    /// <summary>Each size is twice the one before, and half as many are made of it.</summary>
    static readonly Stack<Particle[]>[] spares =
        [.. Enumerable.Range(0, Sizes).Select(size => new Stack<Particle[]>(Enumerable.Range(0, Spares >> size).Select(_ => Make(size))))];

    /// <summary>Room for more particles than <paramref name="count"/>.</summary>
    public static Particle[] Take(int count)
    {
        var size = SizeOf(count);
        return spares[size].TryPop(out var spare) ? spare : Make(size);
    }

    public static void GiveBack(Particle[] room) => spares[SizeOf(room.Length - 1)].Push(room);

    static Particle[] Make(int size) => new Particle[Smallest << size];

    static int SizeOf(int count) => BitOperations.Log2((uint)count / Smallest * 2 + 1);
}
