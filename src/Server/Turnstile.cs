using System.Net;
using System.Net.Sockets;
using System.Threading.RateLimiting;

namespace Vantoria.Server;

/// <summary>
/// Lets in few requests of one sender at a time. The others wait in front of it, so that whoever sends many keeps nobody waiting but himself.
/// </summary>
internal sealed class Turnstile : IAsyncDisposable
{
    /// <summary>Enough for a family behind one address.</summary>
    public const int AtATime = 4;

    /// <summary>A game sends one request after the other. Whoever has so many more isn't playing.</summary>
    public const int MostWaiting = 100;

    static readonly ConcurrencyLimiterOptions each = new() { PermitLimit = AtATime, QueueLimit = MostWaiting, QueueProcessingOrder = QueueProcessingOrder.OldestFirst };

    readonly PartitionedRateLimiter<IPAddress> senders = PartitionedRateLimiter.Create<IPAddress, IPAddress>(sender =>
        // A proxy on this machine sends for everybody.
        IPAddress.IsLoopback(sender) ? RateLimitPartition.GetNoLimiter(sender) : RateLimitPartition.GetConcurrencyLimiter(HouseOf(sender), _ => each));

    /// <summary>Waits for the sender's turn. What comes back has to be disposed of when he has been answered; he is refused unless it is acquired.</summary>
    public ValueTask<RateLimitLease> Enter(IPAddress sender, CancellationToken given = default) => senders.AcquireAsync(sender, 1, given);

    public ValueTask DisposeAsync() => senders.DisposeAsync();

    /// <summary>Whoever has one address of the sixth version has a whole network of them.</summary>
    static IPAddress HouseOf(IPAddress sender)
    {
        if (sender.IsIPv4MappedToIPv6)
            return sender.MapToIPv4();
        if (sender.AddressFamily != AddressFamily.InterNetworkV6)
            return sender;
        var bytes = sender.GetAddressBytes();
        bytes.AsSpan(8).Clear();
        return new(bytes);
    }
}
