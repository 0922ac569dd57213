using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using Microsoft.AspNetCore.Http;

namespace Vantoria.Server;

/// <summary>
/// Where the server is reached. Without a word of its owner only from this machine, because whoever reaches it can make accounts. He may name
/// addresses of this machine, at which others reach it too, and names under which they do, as those of a proxy.
/// </summary>
sealed class Hosts
{
    readonly HashSet<string> names = new(["localhost"], StringComparer.OrdinalIgnoreCase);

    /// <summary>On which the server listens; the own machine first, since its address is told to copies of the game there.</summary>
    public List<IPAddress> Addresses { get; } = [IPAddress.Loopback];

    public Hosts(IReadOnlyCollection<string> named)
    {
        // As others call this machine at home.
        if (named.Count > 0)
            names.UnionWith([Environment.MachineName, Environment.MachineName + ".local"]);
        foreach (var name in named)
        {
            if (!IPAddress.TryParse(name, out var address))
                names.Add(name);
            else if (!Addresses.Contains(address))
                Addresses.Add(address);
        }
        // All addresses include the own machine's, which can't be listened on twice.
        if (Addresses.Find(address => address.Equals(IPAddress.Any) || address.Equals(IPAddress.IPv6Any)) is { } all)
        {
            Addresses.Clear();
            Addresses.Add(all);
        }
    }

    public static bool IsOne(string text) => Uri.CheckHostName(text) != UriHostNameType.Unknown;

    /// <summary>What players on other machines name as the server.</summary>
    public IEnumerable<string> ForOthers(int port) => Addresses
        .SelectMany(address => address.Equals(IPAddress.Any) || address.Equals(IPAddress.IPv6Any) ? InNetworks() : [address])
        .Where(address => !address.Equals(IPAddress.Loopback))
        .Select(address => $"http://{new IPEndPoint(address, port)}/");

    static IEnumerable<IPAddress> InNetworks() => NetworkInterface.GetAllNetworkInterfaces()
        .Where(network => network.OperationalStatus == OperationalStatus.Up)
        .SelectMany(network => network.GetIPProperties().UnicastAddresses)
        .Select(own => own.Address)
        .Where(address => address.AddressFamily == AddressFamily.InterNetwork);

    /// <summary>
    /// Any web page that a player has open could ask here too. It comes under its own site's name, as the sender or as the server's.
    /// </summary>
    public bool IsOfGame(HttpRequest request) =>
        IsOurs(request.Host.Host)
        && (request.Headers.Origin.Count == 0 || request.Headers.Origin == $"http://{request.Host}")
        // A picture on such a page names no site, but browsers tell that it belongs to another one.
        && request.Headers["Sec-Fetch-Site"] != "cross-site";

    /// <summary>
    /// A page can't come under a number, only under a name that its owner has made lead here. The number may be that of a router that passes the
    /// players on.
    /// </summary>
    bool IsOurs(string host) => names.Contains(host) || IPAddress.TryParse(host, out _);
}
