/*
 * Checks the sign that marks a folder as being packed: Tell notes the progress, Read returns it,
 * and only Remove takes it away.
 */
namespace Vantoria.Server.Tests;

public class PackingSignTests
{
    [Fact]
    public void An_unfinished_world_is_known_as_such_also_when_nobody_packs_it_any_more()
    {
        var folder = Directory.CreateTempSubdirectory("vantoria-sign-");
        Assert.Null(PackingSign.Read(Path.Combine(folder.FullName, "missing")));

        using (var sign = new PackingSign(folder.FullName))
        {
            sign.Tell(99, 1721, 7);
            sign.Tell(100, 1721, 7);
            // The later call replaces the earlier one.
            Assert.Equal((100, 1721, 7), PackingSign.Read(folder.FullName));
            Assert.False(PackingSign.IsDeserted(folder.FullName));
        }
        // Disposing without Remove leaves the sign, now deserted, as after a packer that broke
        // off.
        Assert.Equal((100, 1721, 7), PackingSign.Read(folder.FullName));
        Assert.True(PackingSign.IsDeserted(folder.FullName));

        using (var next = new PackingSign(folder.FullName))
            next.Remove();
        Assert.Null(PackingSign.Read(folder.FullName));
        Assert.False(PackingSign.IsDeserted(folder.FullName));
        folder.Delete(true);
    }
}
