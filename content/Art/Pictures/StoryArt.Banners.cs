using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.Art.Pictures;

// What the title's banners show. Only a strip of each is seen, from the ground to a little above the heads.
internal static partial class StoryArt
{
    /// <summary>The wind is back, and whoever has a string runs.</summary>
    public static Canvas KitesAreOut() => Strip(new Quay(), toys =>
    {
        Stand(toys, ("Brisa", -4.6f, 1.15f), ("Tam", -1.7f, 1.1f), ("Sorrel", 5.2f, 1.1f));
        Hush(toys, "P_Mothling", 1.4f, 1.5f, 1);
    }, canvas =>
    {
        foreach (var (x, y, turn, color, hand) in (ReadOnlySpan<(float, float, float, int, float)>)
            [(-140, 150, .3f, 0xF0705A, -205), (150, 172, -.2f, 0x4EA8D8, -62), (345, 140, .25f, 0xF6C040, 240)])
        {
            var (sin, cos) = MathF.SinCos(turn);
            Vector2 At(float along, float across) => new(x + across * cos - along * sin, y + along * cos + across * sin);
            canvas.Fill(Shape.Path(1.2f, 1.2f, new(hand, 62), new((hand + x) / 2, 82), At(-30, 0)), 0xFFFFFF, .9f)
                .Felt(Shape.Polygon(3, At(34, 0), At(6, 22), At(-34, 0), At(6, -22)), color, Darker(color), rim: 4, shadow: 5, ink: 2)
                .Fill(Shape.Line(At(30, 0).X, At(30, 0).Y, At(-30, 0).X, At(-30, 0).Y, 1.4f, 1.4f), 0xFFF8E8, .9f);
        }
    });

    /// <summary>Too warm for anything but water.</summary>
    public static Canvas FeetInTheWater() => Strip(new Locks(), toys =>
    {
        Stand(toys, ("Otter", -4.4f, 1.15f), ("Rill", -1.2f, 1.15f), ("Wren", 4.9f, 1.1f));
        Hush(toys, "P_Siltback", 2, 0, .85f, left: true);
    }, canvas =>
    {
        canvas.Glow(-20, 170, 190, 90, 0xFFF3B0, .9f);
        for (var drop = 0; drop < 34; drop++)
        {
            var (sin, cos) = MathF.SinCos(.25f + drop % 17 * .165f);
            var far = 46 + drop * 37 % 61;
            canvas.Felt(Shape.Circle((drop < 17 ? -140 : 170) + cos * far * 1.5f, 24 + sin * far, 4 + drop * 5 % 7), 0xF4FCFF, 0x7CC8F0, rim: 2, ink: 1);
        }
    });

    /// <summary>Whoever shakes the trees has to catch.</summary>
    public static Canvas LeavesComeDown() => Strip(new Orchard(), toys =>
    {
        Stand(toys, ("Bramble", -4.7f, 1.1f), ("Thistle", -1.9f, 1.15f), ("Barley", 4.8f, 1.1f));
        Hush(toys, "P_Pithling", 1.6f, 0, 1, left: true);
    }, canvas =>
    {
        canvas.Haze(0xF0A850, .22f);
        for (var leaf = 0; leaf < 30; leaf++)
        {
            float x = -640 + leaf * 43.7f, y = 20 + leaf * 67 % 168, turn = leaf * 47 % 180;
            var color = (leaf % 3) switch { 0 => 0xE8643C, 1 => 0xF2A83A, _ => 0xC8483E };
            canvas.Felt(Shape.Oval(x, y, 13, 7, turn), color, Darker(color), rim: 3, shadow: 3, ink: 1.4f);
        }
    });

    /// <summary>The first snow, and somebody who has waited for it.</summary>
    public static Canvas FirstSnow() => Strip(new Dawn(), toys =>
    {
        Stand(toys, ("Tam", -4.6f, 1.1f), ("Pell", -2, 1.1f), ("Moss", 4.9f, 1.1f));
        Hush(toys, "P_ColdButterball", 1.5f, 0, 1, left: true);
    }, canvas =>
    {
        canvas.Haze(0xDCE8FA, .38f).Felt(Shape.Oval(-360, -28, 420, 52), 0xFFFFFF, 0xD4E2F6, rim: 12).Felt(Shape.Oval(310, -30, 460, 58), 0xFFFFFF, 0xD4E2F6, rim: 12);
        for (var flake = 0; flake < 70; flake++)
            canvas.Fill(Shape.Circle(-670 + flake * 19.3f, 12 + flake * 71 % 190, 2.5f + flake * 3 % 5), 0xFFFFFF, .95f, 1);
    });

    /// <summary>Three steps, and three who each think that the middle one is theirs.</summary>
    public static Canvas OnThePodium() => Strip(new Green(), toys =>
    {
        foreach (var (name, x, y) in (ReadOnlySpan<(string, float, float)>)[("Kestrel", -2.1f, .75f), ("Odo", 0, 1.25f), ("Linnet", 2.1f, .45f)])
            Happy(toys, name, Portrait.Placed(x, y, .95f, left: x > 1));
        Portrait.Figure(Warden.In(980001), place: Portrait.Placed(-5.2f, -.1f, 1.1f), onto: toys);
        Hush(toys, "P_Mossling", 5.2f, 0, 1, left: true);
    }, canvas =>
    {
        canvas.Glow(0, 120, 260, 130, 0xFFF6C8, .8f);
        foreach (var (x, height, color) in (ReadOnlySpan<(float, float, int)>)[(-105, 44, 0xB8C4D8), (0, 69, 0xF6C040), (105, 29, 0xD8905A)])
            canvas.Wood(Shape.Box(x, height / 2 - 8, 100, height + 16, 5), color, 4, 6, ink: 2.5f).Felt(Shape.Star(x, height / 2, 12, 6, 5, 2), 0xFFF8E8, 0xFFE08A, rim: 2, ink: 1.4f);
        for (var shred = 0; shred < 44; shred++)
        {
            var color = felts[shred % felts.Length];
            canvas.Fill(Shape.Box(-640 + shred * 29.7f, 60 + shred * 53 % 135, 9, 5, 1.5f, shred * 41 % 180), color);
        }
    });

    /// <summary>Six planets, and the felt comes off one after the other.</summary>
    public static Canvas UnwrappedSky() => Strip(new Dawn(), toys =>
    {
        Portrait.Figure(Warden.In(980001), place: Portrait.Placed(-5.4f, -.1f, 1.15f), onto: toys);
        Stand(toys, ("Larch", -3.2f, 1.1f));
    }, canvas =>
    {
        canvas.Haze(0x2A2A66, .72f);
        for (var star = 0; star < 60; star++)
            canvas.Fill(Shape.Circle(-670 + star * 22.9f, 40 + star * 59 % 160, 1 + star % 3), 0xFFF8D8, .9f, 1);
        foreach (var (i, (color, size)) in ((ReadOnlySpan<(int, float)>)[(0xF2A83A, 46), (0x8CC86A, 36), (0xD8708E, 40), (0xB4A4DC, 34), (0xF0C860, 38), (0x5AB4D8, 42)])
            .ToArray().Index())
        {
            float x = -70 + i * 88, y = 96 + (i % 2 == 0 ? 20 : -26);
            canvas.Fill(Shape.Line(x, y, x, 260, 1.4f, 1.4f), 0xFFF4D8, .8f).Glow(x, y, size * 1.8f, size * 1.8f, color, .6f)
                .Wool(Shape.Circle(x, y, size), color, 8, 5, 2.5f);
            // The last ones still have theirs on.
            if (i > 3)
                canvas.Wool(Shape.Circle(x, y, size) & Shape.Box(x, y - size * .45f, size * 3, size * 1.3f, 0, 18), 0x8A86A8, 6, 0, 2);
        }
    });

    static readonly int[] felts = [0xF0705A, 0xF6C040, 0x5ABFA8, 0x6A8AE0];

    static int Darker(int color) => (color >> 16 & 0xFF) * 3 / 4 << 16 | (color >> 8 & 0xFF) * 3 / 4 << 8 | (color & 0xFF) * 3 / 4;

    static Canvas Strip(Landscape place, Action<ToyPicture> who, Action<Canvas> behind) => Page(place, Path, who, near: behind);
}
