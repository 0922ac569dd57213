/*
 * Drives web requests through a headless run and checks what they report once frames have passed.
 * The answers come from a real socket on loopback, from WebRequest.Answer or from a file on disk.
 * A request is set up, sent, and read after the run has been advanced, because Send itself does
 * not finish it. Two of the bundle tests open a new run for each load, so what is found again must
 * have outlived the run before. Server and Bundle supply the raw bytes.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Vantoria.Engine.Tests;

public class WebRequestTests
{
    [Fact]
    public void A_form_arrives_and_the_answer_comes_with_a_frame()
    {
        using var run = new HeadlessRun();
        // Content-Length counts bytes: 茶 is one character but three bytes in UTF-8.
        using var server = new Server("HTTP/1.1 200 OK\r\nContent-Length: 3\r\nX-Key: k\r\n\r\n茶"u8);
        var form = new WebForm();
        form.Add("name", "茶 & co");
        form.Add("a", "1");

        using var request = WebRequest.Post(server.Address, form);
        request.SetHeader("X-Id", "7");
        request.Send();
        Assert.False(request.Done);
        run.Frames(1);

        Assert.Equal((true, null, 200, "茶", "k", 1),
            (request.Done, request.Error, request.Status, request.Text, request.Headers["x-key"], request.Progress));
        // The blank becomes +, the & becomes %26, and the fields keep the order of Add. Here a=1
        // has to stay last, because Server takes it for the end of a posted body.
        Assert.EndsWith("\r\n\r\nname=%E8%8C%B6+%26+co&a=1", server.Asked);
        Assert.Contains("X-Id: 7", server.Asked);
    }

    [Theory]
    [InlineData("HTTP/1.1 404 Not Found\r\nContent-Length: 4\r\n\r\ngone", "404 Not Found", 404, "gone")]
    [InlineData("Who are you?\r\n\r\n", "", 0, "")]
    [InlineData("", "", 0, "")]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 400\r\n\r\nhalf", "", 200, "")]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 900000000000\r\n\r\n", "too long", 200, "")]
    public void Whatever_a_server_answers_is_a_result(string answer, string error, int status, string text)
    {
        using var run = new HeadlessRun();
        using var server = new Server(Encoding.UTF8.GetBytes(answer));
        using var request = WebRequest.Get(server.Address).Send();
        run.Frames(1);
        Assert.True(request.Done);
        // The error has to contain the given part, not equal it. The 404 keeps its body next to
        // the error, while an answer cut off at 4 of 400 bytes keeps the status 200 and loses the
        // text.
        Assert.Contains(error, request.Error);
        Assert.Equal((status, text), (request.Status, request.Text));
    }

    [Theory]
    [InlineData("http://127.0.0.1:1/")]
    [InlineData("file:///no/such/file")]
    [InlineData("ftp://127.0.0.1/")]
    [InlineData("nonsense")]
    public void An_address_without_anyone_is_an_error(string address)
    {
        using var run = new HeadlessRun();
        using var request = WebRequest.Get(address).Send();
        run.Frames(1);
        Assert.True(request.Done && request.Error != null && request.Status == 0);
    }

    [Theory]
    [InlineData("http://127.0.0.1:8620/", true)]
    [InlineData("http://localhost/", true)]
    [InlineData("http://192.168.0.5:8620/", true)]
    [InlineData("http://[fe80::1]/", true)]
    [InlineData("http://attic/", true)]
    [InlineData("http://192.0.2.5/", false)]
    [InlineData("http://vantoria.example/", false)]
    public void Nobody_at_home_is_asked_through_a_proxy(string address, bool isHome)
    {
        // The default proxy belongs to the whole process, so it is put back even if the assertion
        // fails; later tests would otherwise ask proxy.example.
        var usual = HttpClient.DefaultProxy;
        HttpClient.DefaultProxy = new WebProxy("http://proxy.example/");
        try
        {
            Assert.Equal(isHome, new OutsideProxy().IsBypassed(new(address)));
        }
        finally
        {
            HttpClient.DefaultProxy = usual;
        }
    }

    [Fact]
    public void A_stall_is_seen_in_game_time_and_a_disposed_request_never_ends()
    {
        using var run = new HeadlessRun();
        WebRequest.Answer = call => new() { Frames = call.Address == "late" ? 100 : int.MaxValue };
        // ToArray is needed: without it each loop below would run Get again and set up requests
        // other than the ones that are sent.
        var requests = new[] { "never", "late", "left" }.Select(WebRequest.Get).ToArray();
        foreach (var request in requests)
            request.StallTime = 20;
        foreach (var request in requests)
            request.Send();
        requests[2].Dispose();

        run.Frames(99);
        Assert.DoesNotContain(requests, r => r.Done);
        run.Frames(1);
        Assert.True(requests[1] is { Done: true, Stalled: false, Error: null });
        // The times fit a frame of 0.02 s: 100 frames are 2 s, 17.9 more make 19.9, just short of
        // the StallTime of 20, and the next 0.2 pass it.
        run.Seconds(17.9f);
        Assert.False(requests[0].Done);
        run.Seconds(0.2f);
        Assert.True(requests[0] is { Done: true, Stalled: true, Error: not null });
        Assert.False(requests[2].Done);
    }

    [Fact]
    public void A_downloaded_bundle_is_kept_until_a_newer_one_comes()
    {
        var folder = Directory.CreateTempSubdirectory("bundles").FullName;
        const string address = "http://patch/P_Note.csv?";
        var asked = 0;
        var content = Bundle("one");
        try
        {
            Assert.Equal("one", Load(1));
            Assert.Equal("one", Load(1));
            Assert.Equal(1, asked);

            // A damaged download is an error and keeps the existing file.
            content = Bundle("two")[..^30];
            // This load asks once and fails, and version 1 is still served without asking, so the
            // count goes from 1 to 2.
            Assert.Null(Load(2));
            Assert.Equal("one", Load(1));
            Assert.Equal(2, asked);

            content = Bundle("two");
            Assert.Equal("two", Load(2));
            var file = Assert.Single(Directory.GetFiles(folder, "*.bundle", SearchOption.AllDirectories));
            File.WriteAllText(file, "torn");
            Assert.Equal("two", Load(2));
            Assert.Equal(4, asked);

            // Damage that only shows when the asset is read.
            var bytes = File.ReadAllBytes(file);
            // Raises the first byte of the text, so "two" becomes "uwo" inside a file that still
            // opens. The load that meets it gives null without asking; the one after it asks
            // again, which makes 5.
            bytes[bytes.AsSpan().IndexOf("two"u8)]++;
            File.WriteAllBytes(file, bytes);
            Assert.Null(Load(2));
            Assert.Equal("two", Load(2));
            Assert.Equal(5, asked);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }

        string? Load(int version)
        {
            using var run = new HeadlessRun(new() { DataFolder = folder });
            WebRequest.Answer = _ =>
            {
                asked++;
                return new() { Body = content };
            };
            using var request = WebRequest.GetBundle(address + version, version).Send();
            run.Frames(2);
            Assert.True(request.Done);
            return request.Bundle?.Load<TextAsset>("note")?.Text;
        }
    }

    [Fact]
    public void A_kept_bundle_does_not_reach_who_left_in_the_same_frame()
    {
        using var run = new HeadlessRun();
        WebRequest.Answer = _ => new() { Body = Bundle("one") };
        WebRequest.GetBundle("http://patch/P_Note", 1).Send();
        run.Frames(2);

        var left = WebRequest.GetBundle("http://patch/P_Note", 1);
        // Posted before Send, so that the request is disposed while the kept bundle is on its way
        // to it.
        MainThread.Post(left.Dispose);
        left.Send();
        run.Frames(2);
        Assert.True(left is { Done: false, Bundle: null });
    }

    /// <summary>Tools and tests play hundreds of battles in one process.</summary>
    [Fact]
    public void A_bundle_on_this_machine_is_read_once_for_all_runs_until_it_changes()
    {
        var file = Path.GetTempFileName();
        try
        {
            File.WriteAllBytes(file, Bundle("one"));
            var first = Load();
            Assert.Equal("one", first.Text);
            // The same object comes back although Load has closed its run and unloaded the bundle
            // with its assets in between.
            Assert.Same(first, Load());
            File.WriteAllBytes(file, Bundle("two"));
            // Both texts are three letters long and the two writes may fall close together, so the
            // time is moved a minute ahead to make the change visible.
            File.SetLastWriteTimeUtc(file, Clock.Utc.AddMinutes(1));
            Assert.Equal("two", Load().Text);
        }
        finally
        {
            File.Delete(file);
        }

        TextAsset Load()
        {
            using var run = new HeadlessRun();
            using var request = WebRequest.GetBundle(new Uri(file).AbsoluteUri, 1).Send();
            run.Frames(2);
            var bundle = request.Bundle!;
            var note = bundle.Load<TextAsset>("note")!;
            bundle.Unload(withAssets: true);
            return note;
        }
    }

    static byte[] Bundle(string text)
    {
        var writer = new BundleWriter("P_Note");
        writer.Add("note", "text", Encoding.UTF8.GetBytes(text));
        return writer.ToBytes();
    }

    /// <summary>Gives every request the same bytes and hangs up.</summary>
    sealed class Server : IDisposable
    {
        readonly TcpListener listener = new(IPAddress.Loopback, 0);

        public Server(ReadOnlySpan<byte> answer)
        {
            listener.Start();
            // The span cannot outlive the constructor, so Serve gets a copy. Its task is dropped:
            // it loops until Dispose makes the waiting accept fail.
            _ = Serve(answer.ToArray());
        }

        public string Address => $"http://{listener.LocalEndpoint}/";

        public string Asked { get; private set; } = "";

        public void Dispose() => listener.Dispose();

        async Task Serve(byte[] answer)
        {
            var block = new byte[4096];
            while (true)
            {
                using var socket = await listener.AcceptSocketAsync();
                Asked = "";
                // Headers end at the blank line, but a posted body may arrive in a later piece, so
                // a POST is read on until a=1.
                while (!Asked.Contains("\r\n\r\n") || Asked.StartsWith("POST") && !Asked.EndsWith("a=1"))
                    Asked += Encoding.UTF8.GetString(block, 0, await socket.ReceiveAsync(block));
                await socket.SendAsync(answer);
                socket.Shutdown(SocketShutdown.Both);
            }
        }
    }
}
