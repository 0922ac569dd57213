namespace Vantoria.Game.Battle.Manager;

/// <summary>Looks of hits by their attacker. Size and volume depend only on the weight of the hit.</summary>
public sealed class BlowEndings : Component
{
    /// <summary>Looks, indexed by <see cref="BlowEnding"/>.</summary>
    public Look[] looks = [];

    public class Look
    {
        /// <summary>Materials of the flash and of the scraps that fly off.</summary>
        public Material? flash, scrap;

        /// <summary>Variants of an additional sound.</summary>
        public string[] sounds = [];

        /// <summary>Around the white of the flash and in the rings.</summary>
        public Color edge = Color.White;

        /// <summary>Colour in which the struck unit lights up.</summary>
        public Color light = Color.White;

        /// <summary>Each scrap takes a colour between the two.</summary>
        public Color scraps = Color.White, otherScraps = Color.White;

        /// <summary>Width of the flash, so that none is brighter than another.</summary>
        public float breadth = 1;

        /// <summary>Factors on the number, size and speed that the weight of the hit demands.</summary>
        public float number = 1, size = 1, speed = 1;

        public MinMax life, spin;
        public float gravity, drag;

        /// <summary>Units a second in each second.</summary>
        public float rise;

        /// <summary>Length of a scrap that points along its flight; 0 for tumbling ones.</summary>
        public float stretch;

        public SizeOverLife growth;
    }
}
