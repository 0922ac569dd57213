/*
 * Checks where a sprite that is mirrored from one corner picture puts its vertices. Make builds a
 * sprite of 16 by 16 from an atlas with a single picture, and the nested Filled opens the
 * protected filling to the tests and returns places and texture coordinates as two arrays with
 * equal indices. Where the coordinate (0, 1) turns up, there the upper left corner of the picture
 * is drawn, and this tells how each piece was turned.
 */
using static Vantoria.Game.Core.Effects.UISlicedSpriteMirror4;

namespace Vantoria.Game.Tests;

public class MirrorSpriteTests
{
    // The picture's upper left corner is (0, 1) in its texture.
    [Theory]
    [InlineData(MirrorType.LeftTop, "0 0 1 -1", "(0, 0)")]
    [InlineData(MirrorType.RightTop, "0 0 1 -1", "(1, 0)")]
    [InlineData(MirrorType.LeftDown, "0 0 1 -1", "(0, -1)")]
    [InlineData(MirrorType.RightDown, "0 0 1 -1", "(1, -1)")]
    [InlineData(MirrorType.Mirror_LeftRight_UpDown, "-0.5 0.5 1.5 -1.5", "(-0.5, 0.5) (-0.5, -1.5) (1.5, -1.5) (1.5, 0.5)")]
    [InlineData(MirrorType.Mirror_UpDown, "0 0 1 -1", "(0, -1) (0, 0)")]
    [InlineData(MirrorType.Mirror_LeftRight, "0 0 1 -1", "(0, 0) (1, 0)")]
    [InlineData(MirrorType.Mirror_Extension_LeftRight_UpDown, "0 0 1 -1", "(0, -1) (0, 0) (1, -1) (1, 0)")]
    public void One_corner_makes_the_whole_picture(MirrorType type, string covered, string corners)
    {
        using var run = new HeadlessRun();
        var sprite = Make(run, type);

        var (places, uvs) = sprite.Fill();

        var (low, high) = (places.Aggregate(Vector2.Min), places.Aggregate(Vector2.Max));
        // Mirror_LeftRight_UpDown covers twice the width and height, from -0.5 to 1.5, while the
        // other types stay within the unit square.
        Assert.Equal(covered, $"{low.X} {high.Y} {high.X} {low.Y}");
        // Neighbouring quads share corners, so each place counts once, and both sides are sorted
        // as texts because the order of the quads doesn't matter. Mirrored left to right, the
        // corner is at (0, 0) and again at (1, 0).
        Assert.Equal(corners.Split(") (").Order().Select(c => c.Trim('(', ')')),
            places.Where((_, i) => uvs[i] == Vector2.UnitY).Distinct().Select(p => $"{p.X}, {p.Y}").Order());
    }

    [Fact]
    public void The_frame_may_be_empty_and_the_picture_turned()
    {
        using var run = new HeadlessRun();
        var frame = Make(run, MirrorType.Mirror_Extension_LeftRight_UpDown);
        // Each of the four mirrored quarters has 2 by 2 quads of 4 vertices, which makes 64.
        // Without the centre each quarter loses one quad, and 48 are left.
        Assert.Equal(64, frame.Fill().Places.Length);
        frame.fillCenter = false;
        Assert.Equal(48, frame.Fill().Places.Length);

        var upsideDown = Make(run, MirrorType.LeftDown).Fill();
        var turned = Make(run, MirrorType.LeftTop);
        turned.textureReverseType = TextureReverseType.Revese_UpDown;
        // Compared as sets of place and coordinate, since turning may list the same vertices in
        // another order.
        Assert.Equal(upsideDown.Places.Zip(upsideDown.Uvs).ToHashSet(), turned.Fill().Places.Zip(turned.Fill().Uvs).ToHashSet());

        turned.Transform.LocalScale = new(101, 51, 3);
        turned.MakePixelPerfect();
        // 101 goes down to 100 but 51 goes up to 52, so the size isn't just cut off; the depth
        // becomes 1 whatever it was.
        Assert.Equal(new(100, 52, 1), turned.Transform.LocalScale);
    }

    static Filled Make(HeadlessRun run, MirrorType type)
    {
        // Only the upper left of the frame is in the picture: its middle reaches to the other edges.
        var atlas = new Atlas
        {
            Texture = new Picture(8, 8).ToTexture(),
            PixelSize = 1,
            SpriteList = [new() { Name = "corner", Outer = new(0, 0, 8, 8), Inner = new(4, 4, 4, 4) }],
        };
        var sprite = run.Make<Filled>(s => (s.Atlas, s.SpriteName, s.mirrorType) = (atlas, "corner", type));
        sprite.Transform.LocalScale = new(16, 16, 1);
        return sprite;
    }

    class Filled : UISlicedSpriteMirror4
    {
        internal (Vector2[] Places, Vector2[] Uvs) Fill()
        {
            List<Vector3> places = [];
            List<Vector2> uvs = [];
            // The tests change fields between two fillings, so the coordinates are worked out anew
            // before each.
            UpdateUVs(true);
            OnFill(places, uvs, []);
            return ([.. places.Select(p => new Vector2(p.X, p.Y))], [.. uvs]);
        }
    }
}
