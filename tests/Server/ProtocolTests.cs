/*
 * Pins the wire format with fixed strings and round trips: checksums are signed and fitted, values
 * scrambled and unscrambled, take-over codes enciphered and deciphered. The tests share the
 * Protocol of the packed world. Unreadable input must end in Refused, or in false where a checksum
 * is compared.
 */
using Vantoria.Server.Wire;

namespace Vantoria.Server.Tests;

public class ProtocolTests
{
    readonly Protocol protocol = PackedWorld.Protocol;

    [Fact]
    public void Checksums_are_those_that_the_client_makes_and_accepts()
    {
        Assert.Equal("C482323D32", protocol.Sign("""{"loginid":"a-1","ott":"0"}""", 0x1234, 0xABCD));
        Assert.True(protocol.Fits("""{"stat":1,"ott":7,"coin":500}""", "C4215A3D32"));

        // Each random pair makes another checksum, and each fits.
        foreach (var text in Enumerable.Range(0, 200).Select(i => $"text {i}"))
            Assert.True(protocol.Fits(text, protocol.Sign(text)));
    }

    /// <summary>
    /// Besides a changed first or last digit these are inputs on which parsing could stumble:
    /// nothing, two digits too few, a minus sign, letters beyond hex, and too many digits. They
    /// must give false, not an exception.
    /// </summary>
    [Theory]
    [InlineData("C482323D33")]
    [InlineData("D482323D32")]
    [InlineData("")]
    [InlineData("C482323D")]
    [InlineData("C482323D-1")]
    [InlineData("XXXXXXXXXX")]
    [InlineData("C482323D99999999999")]
    public void Other_checksums_do_not_fit(string checksum) => Assert.False(protocol.Fits("""{"loginid":"a-1","ott":"0"}""", checksum));

    [Fact]
    public void Values_are_scrambled_as_in_the_client()
    {
        Assert.Equal("PDY9", protocol.Scramble("150", "abcd1234"));
        Assert.Equal("150", protocol.Unscramble("RkZUIWFwFgIc", "abcd1234"));

        const string longer = "[[3,4],[],[5]] 鐘 0123456789012345678901234567890";
        // The two directions differ, so the round trip needs a Client to scramble: what the
        // protocol's own Scramble made above is refused by Unscramble below.
        Assert.Equal(longer, protocol.Unscramble(new Client("", "", protocol).Scramble(longer, "abcd1234"), "abcd1234"));
        Assert.Throws<Refused>(() => protocol.Unscramble("PDY9", "abcd1234"));
        Assert.Throws<Refused>(() => protocol.Unscramble("no base 64", "abcd1234"));
    }

    [Fact]
    public void Take_over_codes_are_read_with_their_vector()
    {
        var hex = protocol.Encipher("install-1", "aB3dE6gH");
        Assert.Equal(32, hex.Length);
        Assert.Equal("install-1", protocol.Decipher(hex, "aB3dE6gH"));
        // Without its first digit the code has 31 hex digits, which make no whole bytes.
        Assert.Throws<Refused>(() => protocol.Decipher(hex[1..], "aB3dE6gH"));
    }
}
