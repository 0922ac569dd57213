/*
 * Lays the meadow from back to front: two clouds in the sky, then hills, bunting and bushes on one
 * sheet, and the ground on another. Within a sheet, later calls paint over earlier ones.
 */
namespace Vantoria.Content.Art.Scenery;

/// <summary>A meadow with bunting, where skill previews take place.</summary>
internal sealed class Green : Landscape
{
    public override (int Light, int Shade, int Rim) Light => (0xFFF6E4, 0x9AA0D8, 0xFFE8B0);

    protected override void Paint()
    {
        Sky(0x6EC4F0, 0xB4E4F4, 0xFFF0CC, c =>
        {
            c.Cloud(-210, 250, 1.1f, 0xFFFFFF, 0xD8E8F4, .95f);
            c.Cloud(240, 300, .9f, 0xFFFFFF, 0xD8E8F4, .9f);
        });
        AddSheet(Depth.Near, 1.2f, c =>
        {
            c.Hill(96, 26, 170, 2, 0x9AD07A, 0x74B45E);
            c.Hill(46, 16, 120, 0, 0x86C462, 0x5E9E4C, true);
            // Each rope starts where the one before ends, at height 250, and its three colours
            // move on by one place.
            c.Rope(-420, 250, 0, 250, 46, [0xFF8A7A, 0xFFD86A, 0x7ABCE8]);
            c.Rope(0, 250, 420, 250, 46, [0xFFD86A, 0x7ABCE8, 0xFF8A7A]);
            c.Rope(420, 250, 840, 250, 46, [0x7ABCE8, 0xFF8A7A, 0xFFD86A]);
            c.Bushes(6, 0x5E9E4C, 0x8ECA6A, [0xFFF0F0, 0xFFD86A]);
        });
        AddSheet(Depth.Ground, 1.6f, c =>
        {
            c.Ground(0xB8E070, 0x78B44C, 0xB08052, 0x7C5238, [0xE8C88A, 0xD8A070]);
            c.Tufts(0x9AD05A, 0xFFFFFF, 0xFFD86A);
        }, top: 24);
    }
}
