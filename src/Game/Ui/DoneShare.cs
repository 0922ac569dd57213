using System.Globalization;

namespace Vantoria.Game.Ui;

/// <summary>How much of a list is done.</summary>
internal static class DoneShare
{
    /// <summary>In tenths of a percent, rounded down: a share that is not whole must not read as if it were.</summary>
    public static string Told(int done, int all) =>
        (all == 0 ? 0 : 1000 * done / all / 10f).ToString("0.#", CultureInfo.InvariantCulture) + "%";
}
