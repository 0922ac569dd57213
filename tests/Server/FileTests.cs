/*
 * Checks what the server gives out over plain HTTP and to whom. The tests cover which paths lead
 * to files, which Host and Origin headers are answered, on which addresses it listens, how large a
 * request may be, and that two servers can't share one set of records. Requests are made with
 * HttpClient or a bare socket instead of the game's client, since headers and paths must arrive
 * exactly as written.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Vantoria.Server.Tests;

public class FileTests
{
    [Theory]
    [InlineData("patch/android/version_info.txt?1234", HttpStatusCode.OK)]
    [InlineData("pages/terms.html", HttpStatusCode.OK)]
    [InlineData("patch/../world/accounts.csv", HttpStatusCode.NotFound)]
    [InlineData("patch/%2e%2e/world/accounts.csv", HttpStatusCode.NotFound)]
    [InlineData("patch/..%2fworld%2faccounts.csv", HttpStatusCode.NotFound)]
    [InlineData("pages/..%5c..%5cworld%5caccounts.csv", HttpStatusCode.NotFound)]
    [InlineData("patch//etc/passwd", HttpStatusCode.NotFound)]
    [InlineData("world/accounts.csv", HttpStatusCode.NotFound)]
    public async Task Only_bundles_and_pages_are_served(string path, HttpStatusCode status)
    {
        await using var server = await TestServer.Start();
        // Written by hand: clients tidy paths up before they ask.
        using var connection = new TcpClient();
        await connection.ConnectAsync(IPAddress.Loopback, new Uri(server.Address).Port);
        await connection.GetStream().WriteAsync(Encoding.ASCII.GetBytes($"GET /{path} HTTP/1.1\r\nHost: localhost\r\nConnection: close\r\n\r\n"));
        // Reading to the end works only because the request asks for the connection to be closed.
        // On one kept open this would go on waiting.
        var answer = await new StreamReader(connection.GetStream()).ReadToEndAsync();
        Assert.StartsWith($"HTTP/1.1 {(int)status}", answer);
        if (status == HttpStatusCode.OK)
            Assert.Contains("Content-Length: ", answer);
    }

    /// <summary>A web page that the player has open comes under the name of its site.</summary>
    [Theory]
    [InlineData("127.0.0.1:#", "", true)]
    [InlineData("localhost:#", "http://localhost:#", true)]
    [InlineData("evil.example:#", "", false)]
    [InlineData("127.0.0.1:#", "https://evil.example", false)]
    [InlineData("127.0.0.1:#", "null", false)]
    [InlineData("127.0.0.1:#", "", false, "cross-site")]
    [InlineData("127.0.0.1:#", "", true, "none")]
    public async Task Web_pages_of_others_are_not_answered(string host, string origin, bool isAnswered, string? site = null)
    {
        await using var server = await TestServer.Start();
        // The port is known only once the server runs, so the rows hold # in its place.
        var port = $"{new Uri(server.Address).Port}";
        using var http = new HttpClient();
        using var request = new HttpRequestMessage(HttpMethod.Get, server.Address + "pages/terms.html");
        // This changes only the header: the connection still goes to the server's own address, as
        // with a foreign name that points to this machine.
        request.Headers.Host = host.Replace("#", port);
        if (origin != "")
            request.Headers.Add("Origin", origin.Replace("#", port));
        // This header alone is enough for a refusal: with cross-site the request is turned away
        // though it has no Origin.
        if (site != null)
            request.Headers.Add("Sec-Fetch-Site", site);
        Assert.Equal(isAnswered ? HttpStatusCode.OK : HttpStatusCode.Forbidden, (await http.SendAsync(request)).StatusCode);
    }

    /// <summary>Another address of this machine stands for another machine.</summary>
    [Theory]
    [InlineData(new string[0], "", null)]
    [InlineData(new[] { "127.0.0.2" }, "", HttpStatusCode.OK)]
    [InlineData(new[] { "0.0.0.0" }, "", HttpStatusCode.OK)]
    [InlineData(new[] { "127.0.0.2" }, "evil.example", HttpStatusCode.Forbidden)]
    [InlineData(new[] { "127.0.0.2" }, "203.0.113.7", HttpStatusCode.OK)]
    [InlineData(new[] { "127.0.0.2", "vantoria.home" }, "Vantoria.home", HttpStatusCode.OK)]
    public async Task Other_machines_are_answered_where_the_owner_says(string[] listen, string host, HttpStatusCode? status)
    {
        await using var server = await StartOnFreePort(listen);
        var own = new Uri(server.Address);
        Assert.Equal("127.0.0.1", own.Host);
        // Only addresses beginning with 127 are compared, because what else ForOthers names may
        // depend on the machine.
        Assert.Equal(listen is ["127.0.0.2", ..] ? [$"http://127.0.0.2:{own.Port}/"] : [], server.ForOthers.Where(other => other.Contains("//127.")));
        using var http = new HttpClient();
        Assert.Equal(HttpStatusCode.OK, (await http.GetAsync(server.Address + "pages/terms.html")).StatusCode);

        using var request = new HttpRequestMessage(HttpMethod.Get, $"http://127.0.0.2:{own.Port}/pages/terms.html");
        // Without a header of its own the request carries 127.0.0.2. A bare address is accepted as
        // host even if it isn't listed, but a name must be listed, in upper or lower case.
        if (host != "")
            request.Headers.Host = host;
        if (status == null)
            await Assert.ThrowsAsync<HttpRequestException>(() => http.SendAsync(request));
        else
            Assert.Equal(status, (await http.SendAsync(request)).StatusCode);
    }

    /// <summary>That connection stays open: strangers could take all that there are.</summary>
    [Theory]
    [InlineData("127.0.0.1", HttpStatusCode.OK)]
    [InlineData("vantoria.home", HttpStatusCode.Forbidden)]
    public async Task Only_copies_of_the_game_here_can_wait_for_the_end(string host, HttpStatusCode status)
    {
        // The name is listed, so it isn't refused for being unknown: this one path is stricter
        // than the pages.
        await using var server = await TestServer.Start(options => options with { Listen = ["vantoria.home"] });
        using var http = new HttpClient();
        using var request = new HttpRequestMessage(HttpMethod.Get, server.Address + Doorplate.Path);
        request.Headers.Host = host;
        // Only the headers are awaited. The answer stays open, so waiting for its body would not
        // come to an end.
        Assert.Equal(status, (await http.SendAsync(request, HttpCompletionOption.ResponseHeadersRead)).StatusCode);
    }

    /// <summary>Several addresses can't share a port that the system picks for each, and another program may be quicker to take this one.</summary>
    static async Task<TestServer> StartOnFreePort(string[] listen)
    {
        // Ten tries in all, with tries going from 9 to 0. In the last one the filter no longer
        // holds, and the exception reaches the test.
        for (var tries = 9; ; tries--)
        {
            try
            {
                return await TestServer.Start(options => options with { Listen = listen, Port = FreePort() });
            }
            catch (IOException) when (tries > 0)
            {
            }
        }
    }

    static int FreePort()
    {
        // Port 0 lets the system choose. The listener is closed on return, which frees the port
        // for the server.
        using var taken = new TcpListener(IPAddress.Any, 0);
        taken.Start();
        return ((IPEndPoint)taken.LocalEndpoint).Port;
    }

    [Fact]
    public async Task Requests_have_bounds()
    {
        await using var server = await TestServer.Start();
        using var http = new HttpClient();
        using var long_ = new FormUrlEncodedContent([new("json", new string('x', 300_000))]);
        using var wide = new FormUrlEncodedContent(Enumerable.Range(0, 100).Select(i => new KeyValuePair<string, string>($"f{i}", "1")));
        // StringContent is sent as text/plain, so it is the type of the body that gets refused and
        // not its size.
        using var text = new StringContent("{}");
        Assert.True((int)(await http.PostAsync(server.Address + "api/slotchk", long_)).StatusCode is 400 or 413);
        Assert.Equal(HttpStatusCode.BadRequest, (await http.PostAsync(server.Address + "api/slotchk", wide)).StatusCode);
        Assert.Equal(HttpStatusCode.UnsupportedMediaType, (await http.PostAsync(server.Address + "api/slotchk", text)).StatusCode);
    }

    [Fact]
    public async Task A_second_server_does_not_write_the_same_file()
    {
        await using var server = await TestServer.Start();
        await server.Client().Enter();
        // The same options lead to the same database, which the first server still has open, so
        // the second must fail at its start.
        await Assert.ThrowsAsync<RecordsException>(() => GameServer.Start(server.Options));
    }
}
