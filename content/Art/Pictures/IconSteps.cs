using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Things;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Packing;
using Vantoria.Content.World;

namespace Vantoria.Content.Art.Pictures;

/// <summary>The atlases of all icons. Each icon is a toy before a piece of felt, in a frame that tells its rank.</summary>
internal static class IconSteps
{
    /// <summary>Atlases of faces for the roulette of a battle and for lists: one for units without a family, and one for each family.</summary>
    public static readonly string[] Faces = ["P_Faces", .. Units.Families.Select(family => "P_Faces_" + family.Name)];

    /// <summary>Atlases with the player in the jobs of each family, for the list of characters.</summary>
    public static readonly string[] Players = [.. Units.Families.Where(HasPlayers)
        .Select((_, i) => $"P_CharacterHelpPlayerIcon_{i + 1}")];

    /// <summary>Pixels.</summary>
    const int Side = 128;

    /// <summary>
    /// Greatest and smallest height of a portrait, in units. Low figures are shown down to the feet, and their heads aren't enlarged.
    /// </summary>
    const float LargestBust = 1.85f, SmallestBust = 1.2f;

    /// <summary>Felt behind wood, flame, water and everything else.</summary>
    static readonly (int High, int Low)[] backs = [(0xFFF0D0, 0xF0CE98), (0xD4F0A0, 0x8CC464), (0xFFD89A, 0xF09A5A), (0xBCEEFA, 0x6EBCE4)];

    /// <summary>Wood, tin, copper, silver, gold, and one for the best.</summary>
    static readonly int[] frames = [0xB8743E, 0x9AA8B8, 0xD8744A, 0xD4DCEC, 0xF6BE3E, 0xE86A9A];

    public static IEnumerable<PackStep> All() =>
    [
        Step("P_IconFrames", "Art/Pictures", Frames),
        .. Units.Families.Select(family => Step(OfFamily(family), family.Members, unit =>
        [
            (NameOf(unit.Job), Icon(() => Portrait.Figure(Trades.Of(unit.Name.En)), unit.Rank, unit.Attribute, isBust: true)),
            .. ElementForm.Of(unit).Select(form => ($"icon_11{unit.Job:D3}{(int)form.Attribute}",
                Icon(() => Portrait.Figure(form.Like.Look!), unit.Rank, unit.Attribute, isBust: true))),
            .. WeaponsOf(unit)
            .GroupBy(weapon => (weapon.Rank, IsOwn: unit.IsOwnWeapon(weapon.Id), IsBrass: IsBrass(unit, weapon), Other: OtherTools.Find(weapon.Id)))
            .SelectMany(alike =>
            {
                var picture = alike.Key.Other is { } other ? Icon(() => Portrait.Thing(other.Look.Tool, -38), alike.Key.Rank, unit.Attribute)
                    : Tool(unit, alike.Key.Rank, alike.Key.IsOwn, alike.Key.IsBrass);
                return alike.Select(weapon => (NameOf(weapon.Id), picture));
            }),
        ])),
        .. Units.Families.Select((family, i) => Step(Faces[i + 1], family.Members, unit =>
        [
            ("chr_icon_" + unit.Job, Face(() => Portrait.Figure(Trades.Of(unit.Name.En)))),
            .. ElementForm.Of(unit)
                .Select(form =>
                    ($"chr_icon_{unit.Job}{(form.Attribute == World.Attribute.Light ? "l" : "d")}", Face(() => Portrait.Figure(form.Like.Look!)))),
            .. unit.PlayersWeaponId == 0 ? (IEnumerable<(string, Func<Canvas>)>)[]
            : [($"chr_icon_{unit.Job}h", Face(() => Portrait.Figure(Trades.Of(unit.Name.En), isPlayer: true)))],
        ], isPlayer: true)),
        .. Units.Families.Where(HasPlayers).Select((family, i) => Step(Players[i], family.Members, unit =>
        [
            ($"icon_chr_{unit.Job:D2}",
                Icon(() => Portrait.Figure(Trades.Of(unit.Name.En), isPlayer: true), unit.Rank, unit.Attribute, isBust: true)),
            // With the weapon that is made for the trade, in a finer frame.
            .. unit.IsTaller && unit.OwnWeapon != null ? (IEnumerable<(string, Func<Canvas>)>)[($"icon_chr_{unit.Job:D2}_genesis",
                Icon(() => Portrait.Figure(Trades.Of(unit.Name.En), isPlayer: true), unit.Rank + 1, unit.Attribute, isBust: true))] : [],
        ], isPlayer: true)),
        Step(Faces[0], "Art/Figures",
        [
            ("chr_icon_00p", Face(() => Portrait.Figure(Warden.In(Dresses.All.First(dress => dress.IsDress).Id)))),
            ("chr_icon_00q", () => New().Fill(Shape.Circle(0, 0, Side / 2f - 5), 0xB9B3CC)),
        ]),
        // The speakers on the pages of help, in the order that the viewer knows.
        Step("P_HelpCharaIcon", "Art/Figures",
        [
            ("icon_help_chr00",
                Icon(() => Portrait.Figure(Warden.In(Dresses.All.First(dress => dress.IsDress).Id)), 3, isBust: true, hasStars: false)),
            .. Helps.Speakers.Select((name, i) => ($"icon_help_chr{i + 1:D2}",
                Icon(() => Portrait.Figure(Trades.Of(name)), 3, Units.Named(name).Attribute, isBust: true, hasStars: false))),
        ]),
        Step("P_IconPets", "Art/Creatures", Pets.All.Select(pet => (pet.Id,
            Icon(() => Portrait.Creature(Friends.Of(pet.Name.En)), pet.Rank, pet.Attribute)))),
        Step("P_IconItems", "Art/Things", Items.All.Where(item => !item.IsWeapon)
            .Select(item => (item.Id, Icon(() => Portrait.Thing(Thing.Of(item.Id), -8), item.Rank)))),
        Step("P_IconDresses", "Art/Figures", Dresses.All.Where(dress => dress.IsDress)
            .Select(dress => (dress.Id, Gown(dress)))),
        Step("P_IconWorn", "Art/Things", Dresses.All.Where(dress => !dress.IsDress)
            .Select(dress => (dress.Id, Icon(() => Portrait.Thing(Thing.Of(dress.Id), -8), dress.Rank)))),
    ];

    static bool HasPlayers(Family family) => family.Members[0].PlayersWeaponId > 0;

    static IEnumerable<ItemDef> WeaponsOf(UnitDef unit) => unit.Weapons.Concat(Items.All.Where(item => item.IsWeapon && item.Job == unit.Job));

    /// <summary>The atlas with a family's members and their weapons.</summary>
    public static string OfFamily(Family family) => "P_Icon" + family.Name;

    /// <summary>For screens that put an icon together themselves: the felt behind it, and a frame for each rank.</summary>
    static IEnumerable<(string Name, Func<Canvas> Paint)> Frames =>
    [
        ("icon_back", () => Back(World.Attribute.None)),
        .. frames.Select((_, rank) => ($"icon_r{rank + 1:D2}blank", (Func<Canvas>)(() => Framed(New(), rank)))),
    ];

    /// <summary>As figures hold it: the first weapon of a trade is plain, however high its rank.</summary>
    static bool IsBrass(UnitDef unit, ItemDef weapon) =>
        unit.IsOwnWeapon(weapon.Id) || weapon.Rank >= UnitSteps.Fine && unit.Weapons.All(first => first.Id != weapon.Id);

    /// <param name="isOwn">Made for its owner: in a finer frame than those of the trade.</param>
    static Func<Canvas> Tool(UnitDef unit, int rank, bool isOwn, bool isBrass) =>
        Icon(() => Portrait.Thing(Trades.Of(unit.Name.En).Tool, -38, isBrass), rank, unit.Attribute, frame: isOwn ? unit.Rank + 1 : rank);

    /// <summary>A companion as on its icon, for other places.</summary>
    public static Canvas Bust(UnitDef unit) =>
        Icon(() => Portrait.Figure(Trades.Of(unit.Name.En)), unit.Rank, unit.Attribute, isBust: true, hasStars: false)();

    /// <param name="isBust">Only the upper part, with the hat.</param>
    static Func<Canvas> Icon(Func<ToyPicture> pose, int rank, World.Attribute attribute = World.Attribute.None, bool isBust = false,
        bool hasStars = true, int? frame = null) => () =>
        Framed(Back(attribute).Lay(Drawn(pose(), isBust), 0, 0, Side - 8, Side - 8, Shape.Box(0, 0, Side - 12, Side - 12, 20)), rank, hasStars, frame);

    /// <summary>The same face twelve times tells nothing, so the cloth fills the icon.</summary>
    static Func<Canvas> Gown(DressDef dress) => () =>
    {
        const float size = 1.52f;
        Vector2 corner = new(-size / 2 + .02f, .02f);
        var gown = Portrait.Figure(Warden.In(dress.Id)).Draw(corner, corner + new Vector2(size), Side - 8, Side - 8, line: 1.5f);
        return Framed(Back(World.Attribute.None).Lay(gown, 0, 0, Side - 8, Side - 8, Shape.Box(0, 0, Side - 12, Side - 12, 20)), dress.Rank);
    };

    /// <summary>A face without a background.</summary>
    static Func<Canvas> Face(Func<ToyPicture> pose) => () =>
        New().Lay(Drawn(pose(), isBust: true), 0, 0, Side - 8, Side - 8, Shape.Circle(0, 0, Side / 2f - 5));

    static Canvas Drawn(ToyPicture toy, bool isBust)
    {
        Vector2 from = toy.Low, to = toy.High;
        if (isBust)
            from.Y = Math.Max(from.Y, Math.Min(.42f, to.Y - SmallestBust));
        var size = Math.Max(to.X - from.X, to.Y - from.Y) * 1.10f;
        var corner = (from + to) / 2 - new Vector2(size / 2);
        // Large hats and wide loads lose their ends: the face counts.
        if (isBust)
        {
            size = Math.Min(Math.Min(size, (to.Y - from.Y) * 1.16f), LargestBust);
            corner = new(Math.Clamp((from.X + to.X) / 2, -.12f, .12f) - size / 2, Math.Max(corner.Y, from.Y - .06f));
        }
        return toy.Draw(corner, corner + new Vector2(size), Side - 8, Side - 8, line: 1.5f);
    }

    static Canvas New() => new(-Side / 2f, -Side / 2f, Side / 2f, Side / 2f, 1) { Grain = .8f };

    static Canvas Back(World.Attribute attribute)
    {
        var (high, low) = backs[(int)attribute];
        return New().Felt(Shape.Box(0, 0, Side - 8, Side - 8, 22), high, low, rim: 0).Glow(-14, 16, 62, 58, 0xFFFFFF, .5f, 1.4f);
    }

    /// <summary>With small stars on the lower rim, one for each rank.</summary>
    static Canvas Framed(Canvas icon, int rank, bool hasStars = true, int? finest = null)
    {
        var frame = Shape.Box(0, 0, Side - 9, Side - 9, 22).Outline(3.6f);
        icon.Fill(frame.Grown(1.5f), Canvas.Ink);
        var wood = finest ?? rank;
        if (wood == 0)
            icon.Wood(frame, frames[0], rim: 3);
        else
            icon.Brass(frame, frames[Math.Min(wood, frames.Length - 1)]);
        const float step = 20, y = 11 - Side / 2f;
        for (var i = 0; hasStars && i <= rank; i++)
        {
            var x = (i - rank / 2f) * step;
            icon.Fill(Shape.Star(x, y, 8, 4, 5, 2.8f), Canvas.Ink).Fade(Shape.Star(x, y, 7.2f, 3.6f, 5, 1.3f), 0xFFF3A8, 0xFFB02E);
        }
        return icon;
    }

    static string NameOf(int id) => id > 999_999 ? $"icon_{id:D7}" : $"icon_{id:D6}";

    /// <summary>Packs the icons of a family. Its inputs are only its members' looks, so a new piece of clothing only redraws its wearers.</summary>
    /// <param name="isPlayer">Includes the player in the family's jobs.</param>
    static PackStep Step(string name, UnitDef[] members, Func<UnitDef, IEnumerable<(string Name, Func<Canvas> Paint)>> icons,
        bool isPlayer = false) => Step(name, inputs =>
        {
            foreach (var unit in members)
            {
                var trade = Trades.Of(unit.Name.En);
                var tool = new Model(null, 0);
                trade.Tool(tool);
                inputs.Add($"{unit.Job}{unit.Rank}{unit.Attribute}{trade.Face}{trade.InBothHands}{unit.OwnWeapon}");
                foreach (var weapon in WeaponsOf(unit))
                {
                    inputs.Add($"{weapon.Id}{weapon.Rank}");
                    OtherTools.Find(weapon.Id)?.Look.Tool(tool);
                }
                inputs.Add(Figure.Make(trade, isPlayer).M.Describe() + tool.Describe());
            }
        }, members.SelectMany(icons));

    static PackStep Step(string name, string recipes, IEnumerable<(int Id, Func<Canvas> Paint)> icons) =>
        Step(name, recipes, icons.Select(icon => (NameOf(icon.Id), icon.Paint)));

    static PackStep Step(string name, string recipes, IEnumerable<(string Name, Func<Canvas> Paint)> icons) => Step(name, inputs =>
    {
        inputs.AddFiles(recipes, "*.cs");
        foreach (var list in (ReadOnlySpan<string>)["Items", "Dresses", "Pets"])
            inputs.AddFile($"World/{list}.cs");
    }, icons);

    static PackStep Step(string name, Action<Inputs> recipes, IEnumerable<(string Name, Func<Canvas> Paint)> icons) => new(name, inputs =>
    {
        recipes(inputs);
        inputs.AddFiles("Art/Pictures", "*.cs");
        inputs.AddFiles("Art/Modelling", "*.cs");
        inputs.AddFile("Art/FacePainter.cs");
        inputs.AddPainting();
        inputs.AddStoredForms();
    }, outputs =>
    {
        (string Name, Func<Canvas> Paint)[] all = [.. icons];
        var painted = all.Select(icon => icon.Paint).Distinct().AsParallel().Select(paint => (paint, Canvas: paint())).ToDictionary();
        outputs.Bundle(IconAtlas.Make(name, [.. all.Select(icon => (icon.Name, painted[icon.Paint]))], isSmall: true));
    });
}
