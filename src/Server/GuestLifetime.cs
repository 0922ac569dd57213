using Microsoft.Extensions.Hosting;

namespace Vantoria.Server;

/// <summary>
/// The server is a guest in the game's process. The usual lifetime of a web host would take the process's signals for
/// itself, and the game could no longer be ended from a terminal.
/// </summary>
internal sealed class GuestLifetime : IHostLifetime
{
    public Task WaitForStartAsync(CancellationToken cancellation) => Task.CompletedTask;

    public Task StopAsync(CancellationToken cancellation) => Task.CompletedTask;
}
