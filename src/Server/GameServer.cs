using System.Globalization;
using System.Net;
using System.Text;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.Routing;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.FileProviders;
using Microsoft.Extensions.Hosting;
using Vantoria.Server.Tables;

namespace Vantoria.Server;

/// <summary>
/// Answers clients, as a rule on this machine alone: game requests, bundles and help pages. The game starts it inside its own
/// process; <c>dotnet run --project src/Server</c> runs it alone, since this assembly is a program as well.
/// </summary>
public static class GameServer
{
    /// <summary>Far above the report of the longest battle.</summary>
    const int LongestRequest = 256 * 1024;

    /// <exception cref="IOException">The port is in use, or the world isn't packed yet.</exception>
    /// <exception cref="RecordsException">The players' file can't be used.</exception>
    /// <exception cref="InvalidDataException">The packed world is damaged.</exception>
    public static async Task<RunningServer> Start(ServerOptions options)
    {
        var world = new World(options.World);
        if (options.ReadsAhead)
            world.ReadAhead();
        var hosts = new Hosts(options.Listen ?? []);
        var app = Build(hosts, options.Port);
        var store = new Store(options.Database);
        if (store.IsBehind)
            ServerLog.Write("Local server: the last changes of an earlier game are missing from the players' file.");
        var desk = new Desk(options, world, store);
        var pages = new PageViews(options.Database);
        var turnstile = new Turnstile();
        Doorplate? plate = null;
        string address;
        try
        {
            app.Use(next => context => hosts.IsOfGame(context.Request) ? next(context) : Refuse(context));
            Serve(app, "/patch", options.Patch);
            Serve(app, "/pages", Path.Combine(options.World, "pages"));
            AnswerActions(app, desk, turnstile, options.Late);
            // For developers and other copies of the game: from elsewhere the one could keep the disk busy, and the other connections for ever.
            app.MapGet(PageViews.Path, context => IsHere(context) ? pages.Count(context) : Refuse(context));
            app.MapGet(Doorplate.Path,
                context => IsHere(context) ? StayOpen(plate?.Id ?? "", context, app.Lifetime.ApplicationStopping) : Refuse(context));
            await app.StartAsync();
            address = app.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses.First() + "/";
            // Listening everywhere is no address that anybody could call.
            address = address.Replace("//0.0.0.0:", "//127.0.0.1:").Replace("//[::]:", "//127.0.0.1:");
            plate = new Doorplate(options.Database, address, options.OwnerKey);
        }
        catch
        {
            await app.DisposeAsync();
            await desk.DisposeAsync();
            await turnstile.DisposeAsync();
            throw;
        }

        return new RunningServer(address, async () =>
        {
            plate.Remove();
            await app.StopAsync();
            await app.DisposeAsync();
            await desk.DisposeAsync();
            await turnstile.DisposeAsync();
        }, desk.IsBehind, [.. hosts.ForOthers(new Uri(address).Port)]);
    }

    static WebApplication Build(Hosts hosts, int port)
    {
        // Settings come only from the parameters, not from files or environment variables.
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.Services.AddRouting();
        builder.Services.AddSingleton<IHostLifetime, GuestLifetime>();
        builder.Services.Configure<FormOptions>(form => (form.ValueCountLimit, form.KeyLengthLimit, form.ValueLengthLimit) = (8, 32, LongestRequest));
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = LongestRequest;
            foreach (var address in hosts.Addresses)
                kestrel.Listen(address, port);
        });
        return builder.Build();
    }

    /// <param name="late">See <see cref="ServerOptions"/>.</param>
    static void AnswerActions(WebApplication app, Desk desk, Turnstile turnstile, string? late)
    {
        var (slow, delay) = late?.Split('=') is [var name, var time] ? (name, int.Parse(time, CultureInfo.InvariantCulture)) : ("", 0);
        // Of the plainest kind: for any other the framework writes and compiles code while the player waits.
        app.MapPost("/api/{action}", async context =>
        {
            var action = (string)context.GetRouteValue("action")!;
            using var turn = await turnstile.Enter(context.Connection.RemoteIpAddress ?? IPAddress.None, context.RequestAborted);
            if (!turn.IsAcquired)
            {
                context.Response.StatusCode = StatusCodes.Status429TooManyRequests;
                return;
            }
            if (action == slow)
                await Task.Delay(delay, context.RequestAborted);
            await Answer(desk, action, context);
        });
    }

    /// <summary>A proxy on this machine passes others on, under its own name.</summary>
    static bool IsHere(HttpContext context) => context.Connection.RemoteIpAddress is { } sender && IPAddress.IsLoopback(sender)
        && (context.Request.Host.Host == "localhost" || IPAddress.TryParse(context.Request.Host.Host, out var host) && IPAddress.IsLoopback(host));

    static Task Refuse(HttpContext context)
    {
        context.Response.StatusCode = StatusCodes.Status403Forbidden;
        return Task.CompletedTask;
    }

    /// <summary>Files of one folder and nothing around it. A folder that wasn't packed has none.</summary>
    static void Serve(WebApplication app, string path, string folder)
    {
        if (!Directory.Exists(folder))
            return;
        app.UseStaticFiles(new StaticFileOptions
        {
            RequestPath = path,
            FileProvider = new PhysicalFileProvider(Path.GetFullPath(folder)),
            ServeUnknownFileTypes = true,
        });
    }

    /// <summary>Sends the server's id to other copies of the game, and ends the reply when the server ends.</summary>
    static async Task StayOpen(string id, HttpContext context, CancellationToken end)
    {
        await context.Response.WriteAsync(id, end);
        await context.Response.Body.FlushAsync(end);
        using var either = CancellationTokenSource.CreateLinkedTokenSource(end, context.RequestAborted);
        await Task.Delay(Timeout.Infinite, either.Token).ContinueWith(_ => { }, TaskScheduler.Default);
    }

    static async Task Answer(Desk desk, string action, HttpContext context)
    {
        if (!context.Request.HasFormContentType)
        {
            context.Response.StatusCode = StatusCodes.Status415UnsupportedMediaType;
            return;
        }
        IFormCollection form;
        try
        {
            form = await context.Request.ReadFormAsync();
        }
        catch (Exception fault) when (fault is InvalidDataException or BadHttpRequestException)
        {
            context.Response.StatusCode = StatusCodes.Status400BadRequest;
            return;
        }
        var reply = await desk.Answer(action, form["ckey"].ToString(), form["csum"].ToString(), form["json"].ToString());
        context.Response.ContentType = "application/json; charset=utf-8";
        var bytes = Encoding.UTF8.GetBytes(reply);
        // The client's progress moves only when it knows the length.
        context.Response.ContentLength = bytes.Length;
        await context.Response.Body.WriteAsync(bytes);
    }
}
