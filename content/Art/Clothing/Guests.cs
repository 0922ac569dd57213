/*
 * Builds the table of companions as data: As or Whole turns a build, a face, a Dye, a manner with
 * stance and habit, the thing for the hand and a list of garments into a Trade. The garments are
 * methods, such as Rope or Bob, which draw when they are given a Figure; those with brackets, such
 * as Gown(.16f, .10f), are called here and hand back the garment. Folded reads a finished Trade
 * for the measures, colours and tool of its box. The static usings allow bare names, but
 * WholeShapes isn't among them, so its shapes carry the name of their class.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using static Vantoria.Content.Art.Clothing.AroundTheBody;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.FamilyMarks;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.OnTheBack;
using static Vantoria.Content.Art.Clothing.OnTheHead;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;

namespace Vantoria.Content.Art.Clothing;

/// <summary>
/// Companions out of the wardrobe, by family. For a new one, ask what is largest on it; nobody else of the family may wear that. Then three
/// colours, and a look at the black shapes.
/// </summary>
internal static class Guests
{
    /// <summary>
    /// Both must stand above All: static fields are initialised in the order of the text, so below
    /// it the table would be built from default values. A "with" copies the build and changes only
    /// what it names, and a second one goes on from there: Auntie Cosy keeps the chest of .56 and
    /// takes a torso of .78, while Kettle replaces the chest with .50. Such a change also reaches
    /// the folded box. Folded counts a torso of .6 or more as tall, so Auntie Cosy would get the
    /// upright trunk, although her build starts from Build.Round.
    /// </summary>
    static readonly Build tub = Build.Round with { Chest = .56f }, slight = Build.Tall with { Head = Build.Tall.Head * .80f };

    /// <summary>
    /// Colours go by position: Large, Answer, Accent, Skin, Hair. Whoever stops early takes the
    /// defaults of Dye, so Thimble, with four, has hair of 0x6A4A2E, and Peg, with three, has skin
    /// of Dye.Rosy as well. A key in square brackets assigns, so a name written twice doesn't
    /// throw; the later entry replaces the earlier. Names are matched exactly, capitals and spaces
    /// included, as in "The Moon". Measures choose the folded box: the torso of Limelight is .46,
    /// below .6, so its box has no rise, but its legs of .62 are above .3, which makes it a hatbox.
    /// </summary>
    public static readonly Dictionary<string, Trade> All = new()
    {
        // The isles' own people
        ["Figgy"] = As(Build.Round, Faces.Merry, new(0x8E4E34, 0x3E9A86, 0xE8384A, Dye.Rosy, 0x5A3A2E), Manner.Round.In(Proud, Hop), Spoon, Smock, Bob, Pudding),
        ["Thimble"] = As(Build.Small, Faces.Bold, new(0xF6BE3E, 0x4E72B8, 0xE8483F, Dye.Fair), Manner.Small.In(Ready, Hop), Needle, Suit, OnTheHead.Thimble),
        ["Auntie Cosy"] = As(tub with { Torso = .78f }, Faces.Merry, new(0xD8607E, 0xF0B8A0, 0x4EA8A0, Dye.Rosy, 0xD8D4E0), Manner.Round.In(AtEase, Yawn), KnittingNeedles, Tights, Cosy),
        ["Tumble"] = As(tub, Faces.Winking, new(0xC8844A, 0x4E9A9A, 0xE8A83A, Dye.Tan, 0x3A2A2E), Manner.Round.In(Ready, Hop), Tap, Tights, Curls, Barrel),
        ["Tolly"] = As(Build.Common, Faces.Bold, new(0xE8503F, 0x3E72A8, 0xF6BE3E, Dye.Brown, 0x2E2230), Manner.Common.In(Shouldered, Stretch), Mallet, Suit, Whiskers, Striker),
        ["Pasty"] = As(Build.Common, Faces.Bright, new(0x5E9ACB, 0x5E9ACB, 0xC83A5A, Dye.Olive, 0x4A2E2A), Manner.Common.In(Proud, LookAbout), Slice, Smock, Bun, Pies),
        ["Turnpike"] = As(Build.Common, Faces.Stern, new(0xD8483F, 0x3E5E8E, 0xF6BE3E, Dye.Olive, 0x4A3A3A), Manner.Common.In(Ready, LookAbout), TollBar, Suit, Whiskers, PeakedCap),
        ["Magpie"] = As(Build.Tall, Faces.Sly, new(0x4A4A6A, 0x5A5A86, 0xE8F0F8, Dye.Fair, 0x2A2636), Manner.Tall.In(Leaning, LookAbout), MagnifyingGlass, Suit, Crop),

        // The Terraces
        ["Lilac"] = As(Build.Tall, Faces.Dreamy, new(0xA87EE0, 0x7A9A5A, 0xF6D06A, Dye.Fair, 0x6A4A8A), Manner.Tall.In(AtEase, Stretch), Branch, Gown(.16f, .10f), Bob, Rope, Parasol(3)),
        ["Saffron"] = As(Build.Common, Faces.Sly, new(0xF0A030, 0xD8584A, 0x3E7E86, Dye.Brown, 0x3A2430), Manner.Common.In(Proud, LookAbout), Scoop, Gown(.10f), Bun, Rope, Drawers),
        ["Damson"] = As(Build.Small, Faces.Merry, new(0x8A3E8E, 0x5E8AC0, 0xE8506A, Dye.Rosy, 0x4A2A3A), Manner.Small.In(AtEase, Hop), Spoon, Gown(.16f, .04f), Braids, Rope, JamCloth, Jar),
        ["Dahlia"] = As(Build.Common, Faces.Bold, new(0xE83E5E, 0x4E8A6A, 0xFFB83E, Dye.Tan, 0x2E2030), Manner.Common.In(Proud, RingBell), Fan, Gown(.20f), Crop, Rope, PetalWheel(10, 1.30f)),
        ["Clover"] = As(Build.Common, Faces.Winking, new(0x4EA040, 0xE8A84A, 0xE8604A, Dye.Fair, 0xC8642E), Manner.Common.In(Spread, Hop), Horseshoe, Gown(.12f), Braids, Rope, CloverLeaf),
        ["Celandine"] = As(Build.Tall, Faces.Sleepy, new(0xF6C62E, 0x5A8A5A, 0xE8703A, Dye.Olive, 0x6A4A2E), Manner.Tall.In(Leaning, RingBell), Spool, Suit, Bun, Rope, LongScarf),
        ["Zinnia"] = As(Build.Small, Faces.Amazed, new(0xE8643A, 0x7A5AA8, 0xF6C84A, Dye.Dark, 0x2A1E2A), Manner.Small.In(AtEase, LookAbout), Cane, Gown(.18f, .04f), Bob, Rope, Hats(3)),
        ["Campion"] = As(Build.Tall, Faces.Bright, new(0xF27AAA, 0x6A9A58, 0xFFD86A, Dye.Fair, 0x8A4A2E), Manner.Tall.In(Spread, RingBell), NightLight, Gown(.02f, 0), Bun, Lantern),
        ["Marjo"] = As(Build.Tall, Faces.Bold, new(0xE8C060, 0x4E7EA8, 0xD8503A, Dye.Tan, 0x9A6A3A), Manner.Tall.In(Shouldered, Stretch), Hayfork, Smock, Braids, Rope, Kerchief),
        ["Rue"] = As(Build.Small, Faces.Shy, new(0x5EA0A8, 0xC8A04A, 0xE8703A, Dye.Tan, 0x5A3A2A), Manner.Small.In(AtEase, LookAbout), WateringCan, Gown(.14f, .04f), Bun, Rope),
        ["Mallow"] = As(Build.Common with { Chest = .42f }, Faces.Merry, new(0xE88AB0, 0x8A6AA8, 0x6ABAB0, Dye.Brown, 0x3A2430), Manner.Round.In(Spread, Hop), Pillow, Tights, Curls, Cushions),
        ["Heather"] = As(Build.Tall, Faces.Bold, new(0xB070C8, 0xE8B050, 0x5A8A5A, Dye.Fair, 0xA85A2E), Manner.Tall.In(Proud, Stretch), Branch, Gown(0, 0), Braids, Rope, Broom),
        ["Jonquil"] = As(Build.Small, Faces.Merry, new(0xFFE06A, 0x5A9A7A, 0xF08A2E, Dye.Dark, 0x2A1E2A), Manner.Small.In(Proud, RingBell), Wand, Gown(.16f, .04f), Bob, Rope, Trumpet),

        // The Cupboard Theatre
        ["Prompt"] = As(Build.Small, Faces.Shy, new(0x4E9AB8, 0x6A5A8A, 0xE8A84A, Dye.Rosy, 0x9A94A6), Manner.Small.In(AtEase, LookAbout), Book, Suit, Whiskers, Valance, Shell).Folding(),
        ["Trapdoor"] = As(Build.Tall, Faces.Sly, new(0x5A3A7E, 0x8A8EB8, 0xE8A03A, Dye.Fair, 0x2A2234), Manner.Tall.In(Ready, LookAbout), Hatch, Suit, Crop, Valance, HighCollar).Folding(),
        ["Curtsey"] = As(slight, Faces.Dreamy, new(0xE8709A, 0xE8709A, 0xC8384A, Dye.Fair, 0xE8C070), Manner.Tall.In(Spread, RingBell), Fan, Gown(.02f, 0), Bun, Valance, Tent(1.10f)).Folding(),
        ["Stub"] = As(Build.Common with { Chest = .50f }, Faces.Winking, new(0xC8384A, 0x3E8A86, 0xE8A850, Dye.Olive, 0x5A3A2A), Manner.Common.In(AtEase, Yawn), Tickets, Tights, Whiskers, Booth).Folding(),
        ["Limelight"] = Whole(Build.Tall with { Legs = .62f, Torso = .46f }, Faces.Amazed, new(0x4A7A78, 0xE8A83A, 0xF6EFDD), Manner.Tall.In(Leaning, LookAbout), Glass, WholeShapes.Limelight).Folding(),
        ["Tulle"] = As(Build.Common, Faces.Amazed, new(0xE86A8A, 0x6A6AB0, 0xF0B04A, Dye.Rosy, 0xC8703A), Manner.Common.In(Spread, LookAbout), Fan, Gown(.14f), Bun, Valance, OnTheBack.Wardrobe).Folding(),
        ["Encore"] = As(Build.Small, Faces.Merry, new(0xF0708A, 0x4A4A6A, 0x8A6AD0, Dye.Tan, 0x3A2A2E), Manner.Small.In(Proud, Hop), Bouquet, Suit, Crop, Valance).Folding(),

        // The Honeycomb bakers
        ["Honeydew"] = As(Build.Tall, Faces.Dreamy, new(0xC8703A, 0xF0C85A, 0x7A4A34, Dye.Fair, 0xC8842E), Manner.Tall.In(AtEase, Yawn), Dipper, Gown(.16f), HoneyPot),
        ["Crumb"] = As(Build.Round, Faces.Stern, new(0xE0A45C, 0x6A8AB0, 0xC8503A, Dye.Rosy, 0x7A4A2E), Manner.Round.In(Ready, Hop), Biscuit, Smock, Curls),

        // The Allotments
        ["Marrow"] = As(tub, Faces.Stern, new(0x4E9A4A, 0xC87A4A, 0x8A5A3A, Dye.Tan), Manner.Round.In(Ready, LookAbout), Dibber, Tights, WholeShapes.Marrow, Label),
        ["Neep"] = As(Build.Round, Faces.Stern, new(0xA84E9A, 0xC8843A, 0x5AA848, 0xFFF0DC), Manner.Round.In(Proud, Yawn), Trowel, Tights, Waistcoat, WholeShapes.Turnip, Leaves(5, 1.22f), Label),
        ["Peasy and Posy"] = Whole(Build.Small with { Legs = .24f, Torso = .72f, Chest = .50f }, Faces.Merry, new(0x4E9E3E, 0xA8DC5A, 0x7AC04A), Manner.Small.In(AtEase, Hop), PeaShooter, Tights, WholeShapes.Pod),
        ["The Moon"] = As(Build.Small, Faces.Sleepy, new(0xFFE48A, 0x5A5EA8, 0xFFF6D8, Dye.Olive, 0x3A2E4A), Manner.Small.In(AtEase, Yawn), NightLight, Suit, Crop, Moon, Label),
        ["The Clock"] = As(Build.Small with { Chest = .60f, Torso = .80f }, Faces.Amazed, new(0x3E8AA0, 0xE8A84A, 0xE8503F, Dye.Fair, 0xB8642E), Manner.Small.In(Spread, RingBell), Key, Tights, Curls, WholeShapes.Clock, Label),
        ["The Star"] = As(Build.Small, Faces.Merry, new(0xFFC83A, 0x4E7EC0, 0xE8603A, Dye.Brown, 0x2E2230), Manner.Small.In(Spread, Hop), Wand, Suit, Curls, WholeShapes.Star, Label),
        ["The Sheep"] = As(tub, Faces.Shy, new(0xFFF6E4, 0x6A6A86, 0x4A3A4A, Dye.Rosy, 0x5A3A2A), Manner.Round.In(AtEase, Yawn), Cane, Tights, Fleece, Label),
        ["The Cloud"] = Whole(Build.Tall, Faces.Dreamy, new(0xEAF2FC, 0x8A92B0, 0x5AA8E0), Manner.Tall.In(Leaning, Yawn), Lightning, Tights, WholeShapes.Cloud),
        ["The Tree"] = As(tub, Faces.Amazed, new(0x5EA848, 0x9A6A44, 0xE8483F, Dye.Tan), Manner.Round.In(AtEase, Stretch), Branch, Tights, WholeShapes.Tree, Label),

        // Mending Street and the Washing-Line Company
        ["Darn"] = As(Build.Broad, Faces.Stern, new(0xC86A3E, 0x4E8A8A, 0xE8503F, Dye.Tan, 0x9A94A6), Manner.Broad.In(Ready, Stretch), Mushroom, Suit, Whiskers, Tape),
        ["Press"] = As(Build.Broad with { Legs = .34f }, Faces.Bold, new(0xD8503A, 0x4E6EA8, 0x4A3A4A, Dye.Dark, 0x2A1E2A), Manner.Broad.In(Ready, Hop), FlatIron, Smock, Crop, Tape).Twice(),
        ["Chalk"] = As(Build.Tall, Faces.Sly, new(0xFFF8F0, 0x7A5AA0, 0x4E9AD0, Dye.Rosy, 0x5A3A2A), Manner.Tall.In(Leaning, LookAbout), Shears, Suit, Bob, Tape, OnTheHead.Chalk),
        ["Peg"] = Whole(Build.Tall with { Chest = .34f }, Faces.Bold, new(0xE8B878, 0xE8B878, 0xD8483F), Manner.Tall.In(Proud, Hop), Spool, WholeShapes.Peg),
        ["Suds"] = As(Build.Common, Faces.Winking, new(0x5A9AD0, 0xE87A6A, 0xF6D06A, Dye.Brown, 0x4A2E2A), Manner.Common.In(Spread, Hop), Spatula, Smock, Foam, Tub),

        // The All-Night Inn
        ["Doze"] = As(Build.Small, Faces.Sleepy, new(0x6A8AD0, 0xE8A0A8, 0xF6BE3E, Dye.Fair), Manner.Small.In(AtEase, Yawn), Pillow, Gown(.14f, .06f), BedCap, RoomKey),
        ["Griddle"] = As(Build.Common, Faces.Winking, new(0x5A5A78, 0xE87A3A, 0xC83A4A, Dye.Brown, 0x3A2430), Manner.Common.In(Spread, RingBell), Spatula, Smock, Kerchief, RoomKey, Pans),
        ["Kettle"] = As(tub with { Chest = .50f }, Faces.Stern, new(0xE8A04A, 0x9A4A3A, 0x5A3A3A, Dye.Rosy, 0x9A4A2E), Manner.Round.In(AtEase, Hop), Cup, Tights, Crop, AroundTheBody.Kettle, Lid),

        // The Walking Belfries
        ["Steeple"] = As(Build.Common with { Chest = .38f }, Faces.Shy, new(0x4E7A9A, 0xF0DCC0, 0xD8705A, Dye.Rosy, 0x6A4A3A), Manner.Common.In(AtEase, RingBell), Clapper, Tights, Crop, Tower, Spire(1.5f)),
        ["Cupola"] = Whole(Build.Round with { Legs = .16f, Torso = .18f, Chest = .4f, Head = new(.84f, .62f, .80f) }, Faces.Merry, new(0x4EA898, 0xF4E4C8, 0xB86A4A), Manner.Round.In(AtEase, Hop), WeatherBall, Tights, WholeShapes.Cupola),

        // The Weather House, the Bottle Post, the Lost Property Office, the Nine Lighthouses, the Frost Fair
        ["Noon"] = As(Build.Common, Faces.Merry, new(0xFFD04A, 0x4EA0C0, 0xF08A3A, Dye.Tan, 0x8A4A2A), Manner.Common.In(Proud, Stretch), Umbrella, Gown(.18f), Braids, Sun),
        ["Cork"] = As(tub, Faces.Bright, new(0x5AB09A, 0x4E6A9A, 0xC8384A, Dye.Fair, 0xA86A3A), Manner.Round.In(AtEase, LookAbout), Letter, Tights, Crop, Bottle),
        ["Odd Glove"] = Whole(Build.Common with { Chest = .50f }, Faces.Winking, new(0xC84A5E, 0x6A5A7A, 0xF6C85A), Manner.Common.In(AtEase, RingBell), PocketWatch, Feet, WholeShapes.Glove),
        ["Blink"] = As(Build.Tall, Faces.Amazed, new(0xD8483F, 0xF0E8DC, 0x3E72A8, Dye.Fair, 0x3A3A5A), Manner.Tall.In(AtEase, RingBell), NightLight, Gown(.10f, .06f), Bob, Beacon),
        ["Flurry"] = As(tub with { Legs = .46f }, Faces.Merry, new(0xA8D8F0, 0x5A7AB8, 0x9A5A44, Dye.Fair, 0xE8D8B0), Manner.Round.In(AtEase, Hop), Mallet, Tights, Bob, SnowGlobe),
    };
}
