/*
 * Plays twenty battles through one ledger from a fixed seed; each has to return null, and between
 * 10 and 20 must be booked.
 */
using Vantoria.Content.Road;

namespace Vantoria.Content.Tests.Companions;

/// <summary>A sample; <c>content -- ledger</c> plays hundreds.</summary>
public sealed class FindLedgerTests
{
    const int Battles = 20;

    [Fact]
    public void What_a_party_promises_is_dealt_shown_and_booked()
    {
        using var ledger = new FindLedger(SharedBundles.Packed(), seed: 5);
        for (var battle = 0; battle < Battles; battle++)
            Assert.Null(ledger.Next());
        Assert.InRange(ledger.Booked, Battles / 2, Battles);
    }
}
