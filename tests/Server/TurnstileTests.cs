/*
 * Checks how many callers the turnstile lets in at once from one network address, and what becomes
 * of the rest. Each test takes the places of one address with leases it does not give back, then
 * asks who waits, who is refused and who still gets in.
 */
using System.Net;
using System.Threading.RateLimiting;

namespace Vantoria.Server.Tests;

public class TurnstileTests
{
    /// <summary>
    /// The last row shows what counts as one house in IPv6: both of its addresses begin with
    /// 2001:db8:0:1, while the neighbour differs in the fourth group.
    /// </summary>
    [Theory]
    [InlineData("192.168.0.5", "192.168.0.5", "192.168.0.6")]
    [InlineData("192.168.0.5", "::ffff:192.168.0.5", "::ffff:192.168.0.6")]
    [InlineData("2001:db8:0:1::7", "2001:db8:0:1:5::9", "2001:db8:0:2::7")]
    public async Task Whoever_sends_much_keeps_only_his_own_house_waiting(string sender, string ofHisHouse, string neighbour)
    {
        await using var turnstile = new Turnstile();
        var turns = new Queue<RateLimitLease>();
        for (var i = 0; i < Turnstile.AtATime; i++)
            turns.Enqueue(await turnstile.Enter(IPAddress.Parse(sender)));
        var waiting = turnstile.Enter(IPAddress.Parse(ofHisHouse)).AsTask();
        Assert.False(waiting.IsCompleted);
        Assert.True((await turnstile.Enter(IPAddress.Parse(neighbour))).IsAcquired);

        turns.Dequeue().Dispose();
        Assert.True((await waiting).IsAcquired);
    }

    [Fact]
    public async Task A_flood_is_refused_unless_it_comes_from_this_machine()
    {
        await using var turnstile = new Turnstile();
        // ToArray makes the calls at once and in order, so the last one finds places and queue
        // full, and the one before it has the last place in the queue.
        var flood = Enumerable.Range(0, Turnstile.AtATime + Turnstile.MostWaiting + 1).Select(_ => turnstile.Enter(IPAddress.Parse("10.0.0.1")).AsTask()).ToArray();
        Assert.False((await flood[^1]).IsAcquired);
        Assert.False(flood[^2].IsCompleted);

        for (var i = 0; i < 2 * flood.Length; i++)
            Assert.True((await turnstile.Enter(IPAddress.Loopback)).IsAcquired);
    }
}
