/*
 * Fills the preview rooms with figures, tools and icons read from the packed output folder. The
 * extension methods only build child objects and note on a Guest or OwnedIcon component what is
 * wanted. Those components fetch it in their StartStep: figures through Toys, tools and atlases
 * through Load. Opened bundles stay in one static dictionary that all the pictures share.
 */
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Packing;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Rooms;

/// <summary>Puts figures, tools and icons out of the packed files where the game would put them.</summary>
internal static class Guests
{
    /// <summary>
    /// Has to stay above Toys: static initializers run in the order they are written, and Toys is
    /// built from this path.
    /// </summary>
    static readonly string packed = Path.Combine(ContentBuild.FindFolder(), "..", "out");
    static readonly Dictionary<string, Bundle> bundles = [];

    public static PackedToys Toys { get; } = new(packed);

    static Bundle Open(string name) => bundles.TryGetValue(name, out var known) ? known
        : bundles[name] = Bundle.OpenFile(Path.Combine(packed, PatchList.Folder, name + ".csv"));

    /// <summary>
    /// The bundle's name is also the name of the asset inside it, so one string finds both.
    /// </summary>
    public static T Load<T>(string bundle) where T : EngineObject => Open(bundle).Load<T>(bundle)!;

    /// <summary>A figure by its English name, turned to the camera.</summary>
    public static SceneObject Guest(this SceneObject o, string who, float x, float y, float size, float turn = 125, string clip = "idle",
        float time = .5f) =>
        o.Child(who).At(x, y).Turned(0, turn, 0).Scaled(size, size, size)
            .With<Guest>(guest => (guest.Who, guest.Clip, guest.Time) = (who, clip, time)).Object;

    /// <summary>On the rug, and not over it.</summary>
    public static void Stands(this SceneObject o, string who, float x, float y, float size, float turn = 125, string clip = "idle",
        float time = .5f)
    {
        // The shade is wider than the figure's size and flat: size 140 gives 154 by 47.6. Its
        // depth of 150 sets it behind the figure.
        o.Bit("shade", x, y, size * 1.1f, size * .34f, 0, who + "Shade").Object.At(x, y, 150);
        o.Guest(who, x, y, size, turn, clip, time);
    }

    /// <summary>The tool of a companion, alone.</summary>
    public static SceneObject Tool(this SceneObject o, string whose, float x, float y, float size, float tilt, float turn = 90) =>
        o.Child(whose + "Tool").At(x, y).Turned(0, 0, tilt)
        .Child("Turn").Turned(0, turn, 0).Scaled(size, size, size)
            .With<Guest>(guest => guest.Tool = UnitSteps.ToolName(Units.Named(whose).WeaponId)).Object;

    /// <summary>Anything that can be owned, by its id.</summary>
    public static Sprite Owned(this SceneObject o, int id, float x, float y, float size, int depth = 2)
    {
        // The first match wins: the job or weapon of a unit, then dresses, then pets. An id that
        // none of them knows is taken for an item.
        var atlas = id switch
        {
            _ when Units.Families.FirstOrDefault(family => family.Members.Any(unit => unit.Job == id || unit.Weapons.Any(weapon => weapon.Id == id)))
                is { } family => IconSteps.OfFamily(family),
            _ when Dresses.All.FirstOrDefault(dress => dress.Id == id) is { } dress => dress.IsDress ? "P_IconDresses" : "P_IconWorn",
            _ when Pets.All.Any(pet => pet.Id == id) => "P_IconPets",
            _ => "P_IconItems",
        };
        var picture = o.Pic("", x, y, size, size, depth, "Picture");
        // Short ids are padded to six digits, so 23 becomes icon_000023 and 2010002 stays
        // icon_2010002. The picture gets its atlas and name only in OwnedIcon's StartStep.
        o.With<OwnedIcon>(icon => (icon.Atlas, icon.Icon, icon.Picture) = (atlas, id > 999_999 ? $"icon_{id:D7}" : $"icon_{id:D6}", picture));
        return picture;
    }
}

internal sealed class Guest : Component
{
    public string Who = "", Clip = "idle", Tool = "";
    public float Time;

    protected internal override void StartStep()
    {
        // A tool goes first, and Who is then not read.
        if (Tool != "")
        {
            Objects.Instantiate(Guests.Load<Template>(Tool), Transform);
            return;
        }
        var toy = Guests.Toys.Put(Who, Transform);
        if (toy.GetBelow<ClipPlayer>() is not { } player || player[Clip] is not { } state)
            return;
        // The time wraps at the clip's length, so 3.4 in a clip of length 1 shows .4, and speed 0
        // holds that pose.
        player.Play(Clip);
        (state.Time, state.Speed) = (Time % state.Length, 0);
    }
}

internal sealed class OwnedIcon : Component
{
    public string Atlas = "", Icon = "";
    public Sprite Picture = null!;

    protected internal override void StartStep() => (Picture.Atlas, Picture.SpriteName) = (Guests.Load<Atlas>(Atlas), Icon);
}
