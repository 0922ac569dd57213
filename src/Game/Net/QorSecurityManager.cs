namespace Vantoria.Game.Net;

/// <summary>Checksums of requests and replies, and scrambling of single values.</summary>
public class QorSecurityManager : Component
{
    /// <summary>Constants of the checksum, which the server shares.</summary>
    public uint DEF_ENTER_SOLT, PPP_ZEN_VAL, CENTER_OWN;

    /// <summary>Second key of a scrambled value, after the key of the request or reply.</summary>
    public string TITLE_REC = "";

    /// <summary>Unused.</summary>
    public string SUMMER_CHANGE = "";

    /// <summary>Their first letter stands for all letters behind the end of a key: of <see cref="TITLE_REC"/>, and of the request's key.</summary>
    public string PAD_KEY_ADD = "", PAN_JOB_DEC = "";

    /// <summary>Written before and after every scrambled value.</summary>
    public string DELATE_MAX_LEN = "";

    /// <summary>24 letters under which the codes of an account travel.</summary>
    public string TakeOverKey = "";

    /// <summary>Result for a reply whose checksum is incomplete.</summary>
    internal const string Malformed = "Error";

    static QorSecurityManager? instance;

    public static QorSecurityManager Instance => Objects.Only(ref instance);

    public QorSecurityBase SecurityIns { get; private set; } = null!;

    protected override void CreationStep()
    {
        SecurityIns = Object.Add<QorSecurityPC>();
        SecurityIns.IncrementRock();
    }

    /// <summary>Verifies the checksum of a reply.</summary>
    public bool InitCreate(string rain, JsonTable ht) => SecurityIns.Bob_Cut_Sax(rain, ht);

    /// <summary>The checksum of a request.</summary>
    public string combineQZkane(string jsonval) => SecurityIns.atachQZdance(jsonval);

    /// <summary>Scrambles a value of a request.</summary>
    public string getCatDistance(string str) => SecurityIns.getCatDistance(str);

    /// <summary>Reads a scrambled value of a reply.</summary>
    public string setDogWait(string str) => SecurityIns.setDogWait(str);

    /// <summary>The reply as the server saw it when it made the checksum: without that member and the comma before it.</summary>
    public string RemoveCsum(string jsonval)
    {
        var name = jsonval.IndexOf("csum", StringComparison.Ordinal);
        if (name < 0)
            return jsonval;
        if (name < 2)
            return Malformed;

        // The quotes of the name and of the value.
        var quote = name - 2;
        for (var i = 0; i < 4; i++)
        {
            quote = jsonval.IndexOf('"', quote + 1);
            if (quote < 0)
                return Malformed;
        }
        return jsonval.Remove(name - 2, quote - name + 3);
    }
}
