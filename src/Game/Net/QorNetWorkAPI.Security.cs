namespace Vantoria.Game.Net;

public partial class QorNetWorkAPI
{
    /// <summary>Verifies the checksum of a reply.</summary>
    public bool keyChk(string jsonval, JsonTable ht) => QorSecurityManager.Instance.InitCreate(jsonval, ht);

    /// <summary>The checksum of a request.</summary>
    public string _calcZuboKey(string jsonval) => QorSecurityManager.Instance.combineQZkane(jsonval);
}
