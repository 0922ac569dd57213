/*
 * Decides which ending a hit gets, from one table of names that mixes families, single companions
 * and enemy models. The table is written by ending and turned round into a lookup by name, which
 * both `Of` and `OfFoe` read. `Of` lets a companion's own name win over its family's. `OfFoe`
 * sends an enemy with a voice through `Of` as that companion, then tries the enemy's own `Ending`,
 * then the table by model, and falls back to `Wool`. An enemy model may therefore be missing here,
 * while a companion needs an entry for itself or its family.
 */
using Vantoria.Content.World;

namespace Vantoria.Content.Skills;

// Assigns the last effect of a hit: by family, by companion when it differs from the family's, or by the model of one of the Hush.
internal static partial class Endings
{
    /// <summary>
    /// Must stay above `byName`, since static fields of one file are set in the order of their text
    /// and `byName` reads this one. Names are matched exactly, capitals and spaces included, so
    /// "Pell" and "Pell Chandler" are separate entries. `Stars` has no list, so `Of` cannot return
    /// it.
    /// </summary>
    static readonly Dictionary<BlowEnding, string[]> strikers = new()
    {
        [BlowEnding.Feathers] =
        [
            "ReedParliament", "Brood", "Brisa", "Brisa Gale", "Bleached Brisa", "Sooty Brisa", "Kestrel", "Swift", "Vesper", "Magpie", "Magpie Royal",
            "Jay", "Lark", "Doze", "Forty Winks",
            "Eiderdown", "Tuft", "Weathercock", "P_BroodingHush", "P_Undelivered",
        ],
        [BlowEnding.Splash] =
        [
            "BottlePost", "Tam", "Tam of the Crane", "Bleached Tam", "Sooty Tam", "Rill", "Rill of the Fountains", "Otter", "Moss", "Pike", "Suds",
            "Mizzle", "Umber", "Thaw", "Dot", "Halcyon",
            "Rue", "Opal", "Pearl", "The Well", "P_Reedling", "P_Siltback", "P_Soapling", "P_SlipperySidler", "P_WetBlanket", "P_LockKeepersCoat",
            "P_RunawayBoat", "P_ClimbingFrog",
        ],
        [BlowEnding.Sparks] =
        [
            "Lighthouses", "SunAndSoot", "Pell", "Pell Chandler", "Ember", "Ember Sweep", "Flint", "Flint Ash", "Tallow", "Whizz", "Campion",
            "Limelight", "Thunder Sheet", "Rumble", "Noon", "Bustle",
            "P_Emberling", "P_Wickmoth", "P_LampMoth", "P_Sootwing", "P_StoveDoor", "P_Static", "P_Snuffer",
        ],
        [BlowEnding.Crumbs] =
        [
            "Bakers", "Barley", "Marl", "Marl Risen", "Odo", "Odo the Great", "Bleached Odo", "Sooty Odo", "Figgy", "Pasty", "Penny Clay", "Medlar",
            "Saffron", "Damson", "Griddle", "Sirocco",
            "P_BrickHeap", "P_PaintedBrickHeap", "P_LayerCake", "P_Nutling", "P_Rootling", "P_MillWork", "P_Potling", "P_Humbug",
            "P_StickyHumbug", "P_WrappedHumbug",
        ],
        [BlowEnding.Petals] =
        [
            "Terraces", "Allotments", "Hedges", "Seedlings", "Thistle", "Bramble", "Gorse", "Encore", "The Tree", "P_Mossling", "P_Pocketful",
            "P_Pithling", "P_TeaLeaf", "P_Goldpip", "P_Strawjack",
        ],
        [BlowEnding.Steam] =
        [
            "Sorrel", "Sorrel Sage", "Auntie Cosy", "Kettle", "Trolley", "Press", "The Cloud", "Gust", "Mangle",
            "P_Lidling", "P_FlatIron", "P_Butterball", "P_DoorDraught", "P_Combling", "P_QueensEcho", "P_OldPump", "P_BellowsJack",
        ],
        [BlowEnding.Paper] =
        [
            "CupboardTheatre", "Matinee", "LostProperty", "Quill", "Quill Express", "Tansy", "Juniper", "Wren", "Ribbons", "Garnet",
            "Copper Fortune", "Yarrow", "Sable",
            "P_RingOfNotes", "P_Understudy", "P_Trunk",
        ],
        [BlowEnding.Chimes] =
        [
            "Belfries", "ToyGuard", "AllNightInn", "Linnet", "Linnet Aloud", "Reed", "Copper", "Tolly", "Tinker", "Turnpike", "Bellow",
            "Poppy", "Jonquil", "Crank",
            "P_Claybell", "P_Drumskin", "P_LostEcho", "P_TheGreatHush", "P_TinWaistcoat", "P_Buttoncap", "P_OldThickcap", "P_LastStitch", "P_Pennymoth", "P_TinMinnow", "P_KilnSafe", "P_GlazeMouse",
        ],
        [BlowEnding.Wool] =
        [
            "MendingStreet", "WashingLine", "CostumeAttic", "Thimble", "Mother Bobbin", "Bobbin Upright", "Mallow", "Teasel",
            "Celandine", "Damask", "The Sheep",
        ],
        [BlowEnding.Chips] =
        [
            "Isles", "Neighbours", "TallerSelves", "Whittle", "Willow", "Heather", "Peg", "Prop", "Batten",
            "P_SkittleKing", "P_Stairling", "P_PoleSnail", "P_SeaChest", "P_CiderCrate", "P_OldBollard",
        ],
        [BlowEnding.Snow] = ["FrostFair", "WeatherHouse", "P_FrostLamp", "P_IceFisher", "P_ColdButterball"],
    };

    /// <summary>
    /// Turns the lists round, so that "Tam" leads to `Splash`. A name that stands in two lists, or
    /// twice in one, makes `ToDictionary` throw, and then nothing in this class can be used.
    /// </summary>
    static readonly Dictionary<string, BlowEnding> byName = strikers.SelectMany(ending => ending.Value.Select(name => (name, ending.Key)))
        .ToDictionary();

    /// <summary>
    /// A job that belongs to another tool is answered for the unit in `tool.Who`, by calling this
    /// again. Otherwise the English name is looked up, and last the name of the first family with a
    /// member of the same job. That last step has no fallback: a unit without a family, or a family
    /// without an entry, throws.
    /// </summary>
    public static BlowEnding Of(UnitDef who) =>
        OtherTools.Find(who.Job) is { } tool ? Of(tool.Who)
            : byName.TryGetValue(who.Name.En, out var own) ? own
            : byName[Array.Find(Units.Families, family => Array.Exists(family.Members, member => member.Job == who.Job))!.Name];

    /// <param name="model">Most are made of wool, and leave some.</param>
    public static BlowEnding OfFoe(string model) =>
        Array.Find(Enemies.All, enemy => enemy.Model == model) is var foe && foe?.Voice is { } voice ? Of(Units.Named(voice))
            : foe?.Ending ?? byName.GetValueOrDefault(model, BlowEnding.Wool);
}
