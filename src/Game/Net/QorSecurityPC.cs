using System.Globalization;
using System.Security.Cryptography;

namespace Vantoria.Game.Net;

/// <summary>The protection in use.</summary>
public class QorSecurityPC : QorSecurityBase
{
    QorSecurityManager constants = null!;
    byte[] int_dev_kan = [], ren_len_cen = [], net_inc_gat = [];

    protected override void CreationStep() => constants = Get<QorSecurityManager>()!;

    public override void IncrementRock()
    {
        int_dev_kan = Encoding.UTF8.GetBytes(constants.TITLE_REC);
        ren_len_cen = Encoding.UTF8.GetBytes(constants.PAD_KEY_ADD);
        net_inc_gat = Encoding.UTF8.GetBytes(constants.PAN_JOB_DEC);
    }

    public override bool Bob_Cut_Sax(string jacv, JsonTable ht)
    {
        var text = constants.RemoveCsum(jacv);
        if (text == QorSecurityManager.Malformed)
            return false;
        if (ht.Text("csum") is not { } csum)
            return ht.ContainsKey("errcode") || ht.ContainsKey("vchk");

        var random = Hex($"{csum[6]}{csum[1]}");
        var sent = Hex(csum[2..6]) + uint.Parse(csum[8..], NumberStyles.None, CultureInfo.InvariantCulture) * 0x10000;
        return (Sum(text, selector: Hex(csum[..1]), random) & 0xFFFFFF) == sent;
    }

    // The numbers come from the system, so that requests leave the game's own random numbers alone.
    public override string atachQZdance(string hhh) =>
        Checksum(hhh, (uint)RandomNumberGenerator.GetInt32(0x10000), (uint)RandomNumberGenerator.GetInt32(0x10000));

    public override string getCatDistance(string str)
    {
        var bytes = Encoding.UTF8.GetBytes(constants.DELATE_MAX_LEN + str + constants.DELATE_MAX_LEN);
        Mix(bytes, QorNetWorkVariable.Instance.c_cKey);
        return Convert.ToBase64String(bytes);
    }

    // The padding is kept; callers that need the bare value remove it.
    public override string setDogWait(string str)
    {
        var bytes = Convert.FromBase64String(str);
        Mix(bytes, QorNetWorkVariable.Instance.s_cKey);
        return Encoding.UTF8.GetString(bytes);
    }

    /// <summary>
    /// Eight hexadecimal digits, which carry the group selector, the random byte and the low 16 bits of the sum, then the next 8 bits in
    /// decimal.
    /// </summary>
    internal string Checksum(string text, uint a, uint b)
    {
        var sum = Sum(text, selector: b >> 4, random: a % 256);
        var word = (b >> 4 & 15) << 28 | (a & 15) << 24 | (sum & 0xFFFF) << 8 | (a >> 4 & 15) << 4 | b & 15;
        return $"{word:X8}{sum >> 16 & 255}";
    }

    static uint Hex(string digits) => uint.Parse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture);

    uint Sum(string text, uint selector, uint random)
    {
        var digest = MD5.HashData(Encoding.UTF8.GetBytes(text));
        uint Group(uint i) => (uint)(digest[i * 2] << 8 | digest[i * 2 + 1]);
        return (Group(selector % 8) ^ constants.DEF_ENTER_SOLT ^ Group(7)) + random * constants.CENTER_OWN * constants.PPP_ZEN_VAL + Group(0);
    }

    // Undoes itself: both passes are exclusive-or.
    void Mix(byte[] bytes, string key)
    {
        var big_fes_ban = Encoding.UTF8.GetBytes(key);
        for (var i = 0; i < bytes.Length; i++)
        {
            bytes[i] ^= i < big_fes_ban.Length ? big_fes_ban[i] : net_inc_gat[0];
            bytes[i] ^= i < int_dev_kan.Length ? int_dev_kan[i] : ren_len_cen[0];
        }
    }
}
