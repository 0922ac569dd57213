/*
 * Checks how QorJsonDecoder reads faulty JSON, reports failure and writes values back. Most cases
 * decode a text and encode the result, so both directions have to agree.
 */
namespace Vantoria.Game.Tests;

/// <summary>
/// An exponent needs a decimal point: 1.5e2 is 150 but 1e5 becomes 0, as does a number too large
/// for 64 bits. A repeated key keeps its first place and takes the last value.
/// </summary>
public class JsonTests
{
    // Read and written again: the output shows the parsed values.
    [Theory]
    [InlineData("[1, 2.5, -3, 2147483648, true, null]", "[1, 2.5, -3, 2147483648, true, null]")]
    [InlineData("""{,"a":1,,"b":2,}""", """{"a":1, "b":2}""")]
    [InlineData("""{"a":1"b":2"a":3}""", """{"a":3, "b":2}""")]
    [InlineData("""["a\,b\qc\/\u00e9"]""", """["a,bc/é"]""")]
    [InlineData("""{"a":{"b":}, "c":1}""", """{"a":null}""")]    // a broken container costs its parent the following members
    [InlineData("[1e5, 1.5e2, 99999999999999999999, 1.2.3]", "[0, 150, 0, 0]")]
    [InlineData("[1] and more", "[1]")]
    [InlineData("""["cut""", "null")]
    [InlineData("""{"a":"\u00""", "null")]
    public void Reading_forgives_what_the_server_sends(string json, string understood) =>
        Assert.Equal(understood, QorJsonDecoder.jsonEncode(QorJsonDecoder.JsonDecode(json)));

    [Fact]
    public void A_text_without_a_value_tells_where_it_failed()
    {
        Assert.Null(QorJsonDecoder.JsonDecode("  } rest"));
        Assert.False(QorJsonDecoder.LastDecodeSuccessful());
        Assert.Equal("  } rest", QorJsonDecoder.GetLastErrorSnippet());

        // A fault inside a container is told by the missing value alone.
        Assert.Null(QorJsonDecoder.JsonDecode("""{"a":}"""));
        Assert.True(QorJsonDecoder.LastDecodeSuccessful());
    }

    /// <summary>
    /// There is nothing to assert: nesting this deep could exhaust the stack, which would end the
    /// whole test process.
    /// </summary>
    [Fact]
    public void Hostile_texts_end()
    {
        foreach (var text in new[] { "[", "{\"a\":", "{", "[[]," })
            QorJsonDecoder.JsonDecode(string.Concat(Enumerable.Repeat(text, 100_000)));
    }

    [Fact]
    public void Stored_numbers_come_back()
    {
        // The values are compared as objects, so int, long and float must come back as the same
        // type.
        object[] values = [long.MaxValue, 1_000_000_000_000_000L, 1e20f, 1e-7f, 0.1f, int.MinValue];
        Assert.Equal(values, (JsonList)QorJsonDecoder.JsonDecode(QorJsonDecoder.jsonEncode(values))!);
        Assert.Null(QorJsonDecoder.jsonEncode(new object[] { 1, new() }));
    }
}
