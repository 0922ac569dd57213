namespace Vantoria.Content.Art;

internal enum Eyes
{
    /// <summary>A glass bead.</summary>
    Bead,

    /// <summary>A white felt disc with a pupil that can look aside.</summary>
    Felt,
    Happy,
    Closed,
    Wink,
    Sleepy,
    Squint,

    /// <summary>Pale and lidded, without a window of light: the Hush.</summary>
    Hush,
}

internal enum Mouth
{
    None,
    Smile,
    Open,
    Grin,
    Tongue,
    Smirk,
    Round,
    Gasp,
    Flat,
}

/// <summary>How a face looks: felt brows, eyes, a stitched mouth.</summary>
/// <param name="Tilt">Degrees of the brows: determined below 0, astonished above.</param>
internal sealed record FaceLook(int Iris = 0x7A4A2A, int Brow = 0x5A3A32, Eyes Eyes = Eyes.Bead, Mouth Mouth = Mouth.Smile, float Tilt = 0,
    float Gaze = 0, int? Cheek = 0xF2786E, bool Freckles = false, float BrowWidth = .045f)
{
    /// <summary>Its own look, blinking, hurt, attacking, happy, and two more: drowsy and amazed. The game shows them by their number.</summary>
    public FaceLook[] Moods() => Eyes == Eyes.Hush
        ?
        [
            this, this with { Eyes = Eyes.Closed }, this with { Eyes = Eyes.Squint }, this with { Tilt = 18 }, this with { Tilt = -8, Gaze = .4f },
            this with { Eyes = Eyes.Closed, Tilt = 4 }, this with { Tilt = -16 },
        ]
        :
        [
            this, this with { Eyes = Eyes.Closed }, this with { Eyes = Eyes.Squint, Mouth = Mouth.Gasp },
            this with { Eyes = Eyes.Bead, Mouth = Mouth.Grin, Tilt = -12 }, this with { Eyes = Eyes.Happy, Mouth = Mouth.Open },
            this with { Eyes = Eyes.Sleepy, Mouth = Mouth.Round }, this with { Eyes = Eyes.Felt, Mouth = Mouth.Gasp, Tilt = 10 },
        ];
}
