namespace Vantoria.Content.Motion;

/// <summary>Attack animation of a family; members of the first isles have one for their weapon.</summary>
internal enum Blow
{
    Usual,

    /// <summary>On a rope, feet first.</summary>
    Swing,

    /// <summary>Out of a box, all at once.</summary>
    FoldOut,

    /// <summary>Head first, after some waddling.</summary>
    Ram,

    /// <summary>A flick of the wrist, as when dealing cards.</summary>
    Deal,
    Stamp,

    /// <summary>On runners, and a little too far.</summary>
    Glide,

    /// <summary>A push like that of a door.</summary>
    Door,

    /// <summary>Forth and back, like a bell.</summary>
    Toll,
    Stitch,

    /// <summary>Over all units below.</summary>
    Pour,

    /// <summary>Over its own costume.</summary>
    Stumble,
    Peck,
}
