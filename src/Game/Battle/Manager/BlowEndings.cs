namespace Vantoria.Game.Battle.Manager;

/// <summary>Looks of hits by their attacker. Size and volume depend only on the weight of the hit.</summary>
public sealed class BlowEndings : Component
{
    /// <summary>Looks, indexed by <see cref="BlowEnding"/>.</summary>
    public Look[] looks = [];

    public class Look
    {
        /// <summary>The shape of the flash, and what flies off.</summary>
        public Material? flash, scrap;

        /// <summary>Takes of what is heard beside the blow itself.</summary>
        public string[] sounds = [];

        /// <summary>Around the white of the flash and in the rings.</summary>
        public Color edge = Color.White;

        /// <summary>Colour in which the struck unit lights up.</summary>
        public Color light = Color.White;

        /// <summary>Each scrap takes a colour between the two.</summary>
        public Color scraps = Color.White, otherScraps = Color.White;

        /// <summary>Width of the flash, so that none is brighter than another.</summary>
        public float breadth = 1;

        /// <summary>Times what the weight of the blow asks for.</summary>
        public float number = 1, size = 1, speed = 1;

        public MinMax life, spin;
        public float gravity, drag;

        /// <summary>Units a second in each second.</summary>
        public float rise;

        /// <summary>Length of a scrap that lies along its way; 0 for those that tumble.</summary>
        public float stretch;

        public SizeOverLife growth;
    }
}
