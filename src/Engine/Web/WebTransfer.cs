/*
 * Carries out one request off the main thread and keeps what came of it. Run picks a path by the
 * address: a file is read or written, a web address goes through Ask, which sends the request,
 * notes status and headers and lets ReadBody collect the bytes. Whichever path ran, the use
 * callback follows only when no error was noted, still as part of the transfer. Failures inside
 * these steps end up in Error, and Take leads a ready-made answer through the same status check
 * and callback.
 */
using System.Net;
using System.Net.Http.Headers;
using Vantoria.Engine.Drawing;

namespace Vantoria.Engine;

/// <summary>The part of a request that runs on other threads; its results are read on the main thread once it has ended.</summary>
sealed class WebTransfer(WebCall call, Action<WebTransfer> use)
{
    /// <summary>
    /// Shared by all transfers, so that connections are reused. After five minutes a connection is
    /// replaced, which makes a changed DNS entry take effect.
    /// </summary>
    static readonly HttpClient client = new(new SocketsHttpHandler
    {
        UseCookies = false,
        Proxy = new OutsideProxy(),
        AutomaticDecompression = DecompressionMethods.All,
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
    })
    { Timeout = Timeout.InfiniteTimeSpan };

    long received;

    /// <summary>Maximum size of a reply; a longer one is aborted, so that a server can't fill the memory.</summary>
    public long LongestBody { get; set; } = 64L << 20;

    /// <summary>
    /// May be polled while the transfer runs on another thread, hence the volatile access.
    /// </summary>
    public long Received => Volatile.Read(ref received);

    /// <summary>−1 when the server does not tell.</summary>
    public long Length { get; private set; } = -1;

    public string? Error { get; set; }

    /// <summary>
    /// Stays at the server's code when reading the body fails afterwards: 200 alone does not mean
    /// success, Error must be null too.
    /// </summary>
    public int Status { get; private set; }

    public byte[] Body { get; private set; } = [];

    public Dictionary<string, string> Headers { get; } = new(StringComparer.OrdinalIgnoreCase);

    public Texture? Texture { get; set; }

    public Bundle? Bundle { get; set; }

    /// <summary>Runs the transfer. It never throws: failures are stored as the request's error.</summary>
    public async Task Run(CancellationToken end)
    {
        try
        {
            var address = new Uri(call.Address);
            if (address.IsFile && call.Method == "PUT")
                await WriteFile(address.LocalPath, end);
            else if (address.IsFile)
                await ReadFile(address.LocalPath, end);
            else if (address.Scheme is "http" or "https")
                await Ask(address, end);
            else
                throw new NotSupportedException($"Addresses of {address.Scheme} are not supported");
            // An HTTP status of 400 or more sets Error without an exception, so it has to be
            // checked here.
            if (Error == null)
                use(this);
        }
        catch (OperationCanceledException)
        {
            // The client's own timeout is off; the time limit comes from the caller's token.
            Error = "The request took too long";
        }
        catch (Exception e)
        {
            Error = e.Message;
        }
    }

    /// <summary>Takes a test's answer in place of a server's.</summary>
    public void Take(WebReply reply)
    {
        (Status, Body, Error) = (reply.Error == null ? reply.Status : 0, reply.Body, reply.Error);
        // An answer with status 404 and no error becomes the error "404"; one with an error has
        // status 0 by now and keeps its own text.
        NoteStatus("");
        try
        {
            if (Error == null)
                use(this);
        }
        catch (Exception e)
        {
            Error = e.Message;
        }
    }

    async Task Ask(Uri address, CancellationToken end)
    {
        using var request = new HttpRequestMessage(new(call.Method), address);
        if (call.Method != "GET")
            request.Content = new ByteArrayContent(call.Body);
        if (call.Method == "POST")
            request.Content!.Headers.ContentType = new("application/x-www-form-urlencoded");
        // Headers that describe the body, such as Content-Type, are refused by the request and
        // belong to its content. Removing the name first lets a caller's type replace the form
        // type set above. A GET has no content, so there they are dropped.
        foreach (var (name, value) in call.Headers)
            if (!request.Headers.TryAddWithoutValidation(name, value) && request.Content is { } content)
            {
                content.Headers.Remove(name);
                content.Headers.TryAddWithoutValidation(name, value);
            }

        // Returns once the headers are in; otherwise the client would buffer the whole body before
        // ReadBody could check its size.
        using var response = await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, end);
        Status = (int)response.StatusCode;
        NoteHeaders(response.Headers);
        NoteHeaders(response.Content.Headers);
        using var body = await response.Content.ReadAsStreamAsync(end);
        await ReadBody(body, response.Content.Headers.ContentLength ?? -1, end);
        // Comes last, so that the body of an error reply can still be read.
        NoteStatus(response.ReasonPhrase);
    }

    async Task ReadFile(string path, CancellationToken end)
    {
        CheckLength(Length = new FileInfo(path).Length);
        Body = await File.ReadAllBytesAsync(path, end);
        Volatile.Write(ref received, Body.Length);
        Status = 200;
    }

    async Task WriteFile(string path, CancellationToken end)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        await File.WriteAllBytesAsync(path, call.Body, end);
        Status = 200;
    }

    async Task ReadBody(Stream from, long length, CancellationToken end)
    {
        CheckLength(length);
        Length = length;
        // A server may claim any length: memory is taken as the bytes arrive.
        using var body = new MemoryStream();
        var block = new byte[1 << 16];
        while (await from.ReadAsync(block, end) is > 0 and var read)
        {
            // Checked before the block is stored, as the length may be unknown (−1) or wrong.
            CheckLength(body.Length + read);
            body.Write(block, 0, read);
            Volatile.Write(ref received, body.Length);
        }
        Body = body.ToArray();
    }

    void CheckLength(long length)
    {
        if (length > LongestBody)
            throw new InvalidDataException($"The answer is too long: {length} bytes where {LongestBody} may come");
    }

    void NoteStatus(string? reason)
    {
        if (Status >= 400)
            Error = $"{Status} {reason}".TrimEnd();
    }

    void NoteHeaders(HttpHeaders headers)
    {
        foreach (var (name, values) in headers)
            Headers[name] = string.Join(",", values);
    }
}
