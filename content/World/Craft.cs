namespace Vantoria.Content.World;

/// <summary>What companions are good at besides their skill. Some things on the stages ask for it.</summary>
[Flags]
internal enum Craft
{
    None = 0,

    /// <summary>Finds every seam.</summary>
    Sewing = 1 << 0,

    /// <summary>Cooks, bakers and all who keep a fire.</summary>
    Stoking = 1 << 1,
}
