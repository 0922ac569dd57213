using System.Net;

namespace Vantoria.Engine;

/// <summary>
/// The proxy that the system names, for all but this machine and the network at home: it reaches neither, and hardly anybody who sets one lists
/// them as exceptions.
/// </summary>
sealed class OutsideProxy : IWebProxy
{
    static readonly IPNetwork[] home =
    [
        IPNetwork.Parse("10.0.0.0/8"), IPNetwork.Parse("172.16.0.0/12"), IPNetwork.Parse("192.168.0.0/16"), IPNetwork.Parse("169.254.0.0/16"),
        IPNetwork.Parse("fc00::/7"), IPNetwork.Parse("fe80::/10"),
    ];

    public ICredentials? Credentials
    {
        get => HttpClient.DefaultProxy.Credentials;
        set => HttpClient.DefaultProxy.Credentials = value;
    }

    public Uri? GetProxy(Uri destination) => HttpClient.DefaultProxy.GetProxy(destination);

    public bool IsBypassed(Uri host) => IsNear(host) || HttpClient.DefaultProxy.IsBypassed(host);

    // Only names at home have no dot, or end so.
    static bool IsNear(Uri host) => host.IsLoopback || (IPAddress.TryParse(host.DnsSafeHost, out var address)
        ? Array.Exists(home, network => network.Contains(address))
        : !host.Host.Contains('.') || host.Host.EndsWith(".local", StringComparison.OrdinalIgnoreCase));
}
