using System.Collections.Concurrent;
using Raylib_cs;

namespace Vantoria.Engine.Drawing;

/// <summary>Frees memory of the graphics card: objects that the garbage collector finalises are freed on the main thread.</summary>
static class Gpu
{
    static readonly ConcurrentQueue<(int Generation, Kind Kind, uint Id)> forgotten = new();

    enum Kind
    {
        Texture,
        Buffer,
        VertexArray,
        Frame,
    }

    /// <summary>Increases with each window: resources of earlier ones don't exist any more. 0 without a window.</summary>
    public static int Generation { get; private set; }

    public static bool IsOpen { get; private set; }

    public static void Open()
    {
        Generation++;
        IsOpen = true;
    }

    public static void Close()
    {
        Generation++;
        IsOpen = false;
        forgotten.Clear();
    }

    public static void FreeTexture(int generation, uint id) => Forget(generation, Kind.Texture, id);

    public static void FreeBuffer(int generation, uint id) => Forget(generation, Kind.Buffer, id);

    public static void FreeVertexArray(int generation, uint id) => Forget(generation, Kind.VertexArray, id);

    public static void FreeFrame(int generation, uint id) => Forget(generation, Kind.Frame, id);

    /// <summary>Frees the resources that were released since the last call.</summary>
    public static void Collect()
    {
        while (forgotten.TryDequeue(out var thing))
        {
            if (thing.Generation != Generation)
                continue;
            switch (thing.Kind)
            {
                case Kind.Texture:
                    Rlgl.UnloadTexture(thing.Id);
                    break;
                case Kind.Buffer:
                    Rlgl.UnloadVertexBuffer(thing.Id);
                    break;
                case Kind.VertexArray:
                    Rlgl.UnloadVertexArray(thing.Id);
                    break;
                default:
                    Rlgl.UnloadFramebuffer(thing.Id);
                    break;
            }
        }
    }

    static void Forget(int generation, Kind kind, uint id)
    {
        if (id != 0)
            forgotten.Enqueue((generation, kind, id));
    }
}
