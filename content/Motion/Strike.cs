namespace Vantoria.Content.Motion;

/// <summary>How one of the Hush strikes. All of them touch at the same beat, since skills count on it.</summary>
internal enum Strike
{
    /// <summary>Throws the whole of itself.</summary>
    Usual,

    /// <summary>Up, and flat onto the target.</summary>
    Hop,

    /// <summary>Draws breath, and lets go of what it had in its mouth.</summary>
    Spit,
    Roll,

    /// <summary>With wings, or with both halves of itself.</summary>
    Clap,

    /// <summary>To and fro like a bell, each time farther.</summary>
    Ring,

    /// <summary>Once around itself, and hanging parts fly out.</summary>
    Swing,
}
