/*
 * Allocates 60 MB in pieces of 1 KB after Garbage.MakeRoom, twice in a row, and expects the
 * collection count to stay where it was.
 */
namespace Vantoria.Engine.Tests.Frame;

public class GarbageTests
{
    [Fact]
    public void After_a_collection_behind_a_cover_no_other_comes_for_a_long_battle()
    {
        Garbage.IsPostponed = true;
        try
        {
            // The second battle begins while the quiet of the first one still holds.
            for (var battle = 0; battle < 2; battle++)
            {
                Garbage.MakeRoom();
                var before = GC.CollectionCount(0);
                for (var made = 0; made < 60 << 20; made += 1 << 10)
                    _ = new byte[1 << 10];
                Assert.Equal(before, GC.CollectionCount(0));
            }
        }
        finally
        {
            Garbage.IsPostponed = false;
            // EndNoGCRegion throws when no such region is active, and the allocations may have
            // ended it already.
            if (System.Runtime.GCSettings.LatencyMode == System.Runtime.GCLatencyMode.NoGCRegion)
                GC.EndNoGCRegion();
        }
    }
}
