/*
 * Decides with which attack a model strikes: StrikeOf asks the world's enemies first and falls
 * back on the lists here, which hold the model names without their P_.
 */
using Vantoria.Content.Motion;

namespace Vantoria.Content.Art.Creatures;

// The attacks of the Hush, each by its shape. An enemy without an entry throws its whole body.
internal static partial class Hush
{
    /// <summary>
    /// Keep each name in one list only, since StrikeOf stops at the first list that contains it.
    /// </summary>
    static readonly Dictionary<Strike, string[]> strikes = new()
    {
        [Strike.Hop] =
        [
            "Mossling", "Buttoncap", "OldThickcap", "Pocketful", "Siltback", "Stairling", "BrickHeap", "PaintedBrickHeap", "SkittleKing",
            "ClimbingFrog", "SeaChest", "CiderCrate", "KilnSafe", "OldBollard", "Waxguard", "TinWaistcoat", "FlatIron", "MillWork", "QuiltedTower",
        ],
        [Strike.Spit] = ["Lidling", "Reedling", "Emberling", "Soapling", "LayerCake", "Combling", "Potling", "StoveDoor", "FrostLamp", "IceFisher",
            "OldPump", "BellowsJack", "TinMinnow"],
        [Strike.Roll] =
        [
            "Knotling", "Pithling", "Nutling", "Rootling", "Butterball", "ColdButterball", "ChessPebble", "Humbug", "StickyHumbug", "WrappedHumbug",
            "Goldpip",
        ],
        [Strike.Clap] = ["Mothling", "Scribble", "Wickmoth", "LampMoth", "Sootwing", "Muff", "Buzz", "Pennymoth"],
        [Strike.Ring] = ["Claybell", "Drumskin", "BigTop", "LostEcho", "QueensEcho", "Snuffer", "TheGreatHush", "GreatLull"],
        [Strike.Swing] =
        [
            "Sockling", "QuickwittedSockling", "Sidler", "QuiltedSidler", "SlipperySidler", "Quilt", "WetBlanket", "StraySheet", "DoorDraught",
            "RingOfNotes", "TeaLeaf", "LastStitch",
            "PracticeBag", "Strawjack", "CoatWithTooManySleeves", "LockKeepersCoat", "EndlessScarf",
        ],
    };

    /// <summary>
    /// If World.Enemies.All gives no strike for P_Goldpip, the name is cut to Goldpip and found
    /// under Roll. The cut takes two characters without looking at them, and a shorter name would
    /// throw. When no list has the name, FirstOrDefault gives an empty pair, whose key is the zero
    /// value of Strike.
    /// </summary>
    static Strike StrikeOf(string model) => Array.Find(World.Enemies.All, foe => foe.Model == model)?.Strike
        ?? strikes.FirstOrDefault(manner => manner.Value.Contains(model["P_".Length..])).Key;
}
