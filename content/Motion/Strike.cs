namespace Vantoria.Content.Motion;

/// <summary>How one of the Hush strikes. All of them touch at the same beat, since skills count on it.</summary>
internal enum Strike
{
    /// <summary>Throws the whole of itself.</summary>
    Usual,

    /// <summary>Up, and flat onto the target.</summary>
    Hop,

    /// <summary>Breathes in and spits.</summary>
    Spit,
    Roll,

    /// <summary>Claps with its wings, or with its two halves.</summary>
    Clap,

    /// <summary>Swings back and forth like a bell, farther each time.</summary>
    Ring,

    /// <summary>Once around itself, and hanging parts fly out.</summary>
    Swing,
}
