using System.Collections.Concurrent;
using Microsoft.AspNetCore.Http;

namespace Vantoria.Server;

/// <summary>Counts the pages that developers have looked at since the server started, in a table beside the players' file.</summary>
sealed class PageViews(string database)
{
    public const string Path = "/__utm.gif";

    /// <summary>The game has far fewer and shorter page names; the limits keep other clients from filling the memory.</summary>
    const int MostPages = 1000, LongestName = 100;

    readonly string file = System.IO.Path.ChangeExtension(database, "pages.csv");
    readonly ConcurrentDictionary<string, int> views = new();
    readonly Lock door = new();

    public Task Count(HttpContext context)
    {
        var page = context.Request.Query["utmp"].ToString();
        if (page.Length is 0 or > LongestName || page.AsSpan().ContainsAny('"', '\r', '\n') || views.Count >= MostPages && !views.ContainsKey(page))
        {
            context.Response.StatusCode = StatusCodes.Status400BadRequest;
            return Task.CompletedTask;
        }
        views.AddOrUpdate(page, 1, (_, before) => before + 1);
        lock (door)
            File.WriteAllLines(file, views.OrderByDescending(pair => pair.Value).Select(pair => $"\"{pair.Key}\",{pair.Value}"));
        context.Response.StatusCode = StatusCodes.Status204NoContent;
        return Task.CompletedTask;
    }
}
