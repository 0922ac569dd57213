namespace Vantoria.Content.Art.Rooms;

/// <summary>The look of one room of the Bellhouse.</summary>
/// <param name="Cloth">Colour of the rug, of mats under papers, and of tabs.</param>
/// <param name="Planks">Colour of the wall.</param>
/// <param name="Things">Places the objects on the wall and in front of it: three that belong to the trade, and the window.</param>
internal sealed record RoomLook(string Name, ScreenText Title, int Cloth, int Planks, Action<RoomWall> Things, bool IsNight = false)
{
    public static readonly RoomLook
        BunkRoom = new("bunk", ("Bunk Room", "寝台の間"), 0x7FA650, 0xD9B98A, wall => wall.Window(92, 248, 510, 182)
            .Hammock(330, 250, 110, 178, 0xE88A5A).Hammock(640, 214, 330, 330, 0x6AB0C8).NameBoards(340, 138, 112, 92)),
        DressingLoft = new("dressing", ("Dressing Loft", "衣装部屋"), 0xE0A23C, 0xE6C79A, wall => wall.Window(66, 290, 94, 180)
            .Mirror(212, 176, 307, 150).HatBoxes(384, 14, 548, 14).Coats(400, 300, 512, 246)),
        ForgeShed = new("forge", ("Forge Shed", "鍛冶小屋"), 0xD8583A, 0xB98A6E, wall => wall.Window(80, 292, 92, 186)
            .Hearth(212, 0, 307, 0).Bellows(392, 116, 530, 74).Tongs(388, 268, 520, 200)),
        KettleKitchen = new("kitchen", ("Kettle Kitchen", "鍋の台所"), 0xD0784A, 0xE8CDA0, wall => wall.Window(80, 262, 96, 184)
            .Herbs(330, 330, 420, 244).Kettles(370, 176, 520, 92).Kettles(60, 84, 80, 22)),
        Nest = new("nest", ("Nest", "巣箱"), 0xE8C25A, 0xDDBB8C, wall => wall.Window(212, 246, 307, 190)
            .Baskets(72, 206, 86, 158).Baskets(366, 166, 528, 120).Baskets(66, 50, 60, 26)),
        BellLoft = new("bells", ("Bell Loft", "鐘の部屋"), 0x8A6AD0, 0x7A6298, wall => wall.Window(128, 250, 104, 186)
            .Bells(330, 236), IsNight: true),
        MedalHouse = new("medals", ("Medal House", "メダルの館"), 0x3E9A78, 0x8FA88A, wall => wall.Window(88, 262, 96, 158)
            .Buttons(360, 262).FeltTable(380, 0, 528, 0)),
        PostHatch = new("post", ("Post Hatch", "郵便窓"), 0x62B4DC, 0xDCCBA8, wall => wall.Window(78, 276, 84, 188)
            .Pigeonholes(300, 240, 436, 148).Scale(390, 78, 96, 30)),
        SamplerWall = new("sampler", ("Sampler Wall", "刺繍の壁"), 0xE07A98, 0xEACBB0, wall => wall.Window(78, 276, 80, 184)
            .Samplers(326, 276, 400, 174)),
        StitchBook = new("book", ("Stitch Book", "図鑑"), 0xCDB48A, 0xD8C4A0, wall => wall.Window(70, 290, 72, 188)
            .GreatBook(310, 184, 372, 128));

    public static readonly RoomLook[] All =
        [BunkRoom, DressingLoft, ForgeShed, KettleKitchen, Nest, BellLoft, MedalHouse, PostHatch, SamplerWall, StitchBook];

    /// <summary>Of its wooden bell, beside the lowest one: a scale of five tones, so that going from room to room is always a tune.</summary>
    public float Pitch
    {
        get
        {
            // D E G A B in half tones.
            ReadOnlySpan<int> steps = [0, 2, 5, 7, 9];
            var place = Array.IndexOf(All, this);
            return MathF.Pow(2, place / steps.Length + steps[place % steps.Length] / 12f);
        }
    }

    /// <summary>The paintings of its wall, each an atlas of one sprite.</summary>
    public string Lying => $"room_{Name}_h";

    public string Upright => $"room_{Name}_v";

    public void AddTo(BundleWriter bundle)
    {
        PaintedAtlas.Add(bundle, Lying, RoomWall.Paint(this, isUpright: false), isOpaque: true);
        PaintedAtlas.Add(bundle, Upright, RoomWall.Paint(this, isUpright: true), isOpaque: true);
    }
}
