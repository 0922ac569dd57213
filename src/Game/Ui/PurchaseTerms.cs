namespace Vantoria.Game.Ui;

/// <summary>Legally required information before a payment with tickets.</summary>
internal static class PurchaseTerms
{
    /// <summary>A number of tickets.</summary>
    public const int Tickets = 2015115;

    const int Heading = 2015097, Price = 2015098, Received = 2015099, LineUp = 2015108, Note = 2015100, Chances = 2015109, Period = 2015103,
        NoEnd = 2015104, Sender = 2015105;

    /// <summary>The lines of the notice, as texts of the tables.</summary>
    public static int[] Lines(int what, int price = Tickets, int received = LineUp) =>
        [Heading, what, Price, price, Received, received, Note, Chances, Period, NoEnd, Sender];
}
