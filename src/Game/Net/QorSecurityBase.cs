using System.Security.Cryptography;

namespace Vantoria.Game.Net;

/// <summary>The protection of the server's protocol; this one protects nothing.</summary>
public class QorSecurityBase : Component
{
    public virtual void IncrementRock() => Log.Error("Security Error");

    public virtual bool Bob_Cut_Sax(string jacv, JsonTable ht)
    {
        Log.Error("Security Error");
        return false;
    }

    public virtual string atachQZdance(string hhh) => Refuse();

    public virtual string getCatDistance(string str) => Refuse();

    public virtual string setDogWait(string str) => Refuse();

    /// <summary>The digest of the text as 32 lower-case digits.</summary>
    public string compleateMenuDengerFive(string text) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));

    static string Refuse()
    {
        Log.Error("Security Error");
        return "";
    }
}
