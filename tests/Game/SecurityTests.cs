/*
 * Checks the checksum on requests and replies and the scrambling of single values. The constructor
 * gives the security manager fixed settings, and the literal results in the tests hold for these
 * only. The scrambling also uses the keys kept in the network manager, which that test sets first.
 */
namespace Vantoria.Game.Tests;

public sealed class SecurityTests : IDisposable
{
    readonly HeadlessRun run = new();
    readonly QorSecurityManager security;
    readonly QorNetWorkManager network;

    public SecurityTests()
    {
        network = run.Make<QorNetWorkManager>();
        security = run.Make<QorSecurityManager>(m =>
        {
            (m.DEF_ENTER_SOLT, m.PPP_ZEN_VAL, m.CENTER_OWN) = (2741918537, 40503, 69069);
            (m.TITLE_REC, m.PAD_KEY_ADD, m.PAN_JOB_DEC) = ("lanterns-over-quiet-water", "moss", "hush");
            m.DELATE_MAX_LEN = "KEY";
        });
    }

    public void Dispose() => run.Dispose();

    [Fact]
    public void Client_and_server_make_the_same_checksum()
    {
        const string request = """{"loginid":"a-1","ott":"0"}""";
        // The two numbers are passed in, so the result is fixed and can be compared as text.
        Assert.Equal("C482323D32", ((QorSecurityPC)security.SecurityIns).Checksum(request, 0x1234, 0xABCD));

        // The server applies the reply rule to requests.
        for (var i = 0; i < 50; i++)
            Assert.True(IsAccepted($$"""{"stat":1,"csum":"{{security.combineQZkane("""{"stat":1,"coin":5}""")}}","coin":5}"""));
    }

    /// <summary>
    /// A successful reply needs a matching checksum as text: a coin changed from 500 to 501, a
    /// missing checksum or a numeric one is refused.
    /// </summary>
    [Theory]
    [InlineData("""{"stat":1,"csum":"C4215A3D32","ott":7,"coin":500}""", true)]
    [InlineData("""{"stat":1,"csum":"C4215A3D32","ott":7,"coin":501}""", false)]
    [InlineData("""{"stat":1,"ott":7,"coin":500}""", false)]
    [InlineData("""{"stat":0,"errcode":10000003}""", true)]    // failures may go without
    [InlineData("""{"stat":1,"csum":12}""", false)]
    public void A_reply_must_be_the_servers_own(string reply, bool accepted) => Assert.Equal(accepted, IsAccepted(reply));

    [Fact]
    public void A_value_is_scrambled_with_the_key_of_its_request()
    {
        network.c_cKey = network.s_cKey = "abcd1234";
        Assert.Equal("RkZUIWFwFgIc", security.getCatDistance("150"));
        Assert.Equal("150", security.setDogWait("PDY9"));

        // Only the last character of the receiving key changes, which is enough to keep the value
        // from being read.
        network.s_cKey = "abcd1235";
        Assert.NotEqual("KEY12345678KEY", security.setDogWait(security.getCatDistance("12345678")));
    }

    /// <summary>
    /// The check gets the raw reply as well as its parsed form.
    /// </summary>
    bool IsAccepted(string reply) => security.InitCreate(reply, (JsonTable)QorJsonDecoder.JsonDecode(reply)!);
}
