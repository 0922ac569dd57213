/*
 * Declares the string transformations of the class, which take strings and return a new string
 * result.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public string RatioEncript(string str) => throw new NotImplementedException();

    public string RatioDecript(string str) => throw new NotImplementedException();

    public string DecriptAndRemoveKey(string str) => throw new NotImplementedException();

    /// <summary>
    /// All three arguments are strings, so the order fcd, entid, seed is not checked by the
    /// compiler.
    /// </summary>
    public string URLParamEncript(string fcd, string entid, string seed) => throw new NotImplementedException();

    public string Md5Sum(string strToEncrypt) => throw new NotImplementedException();

    public string ShuffleFriendCode(string code) => throw new NotImplementedException();

    public string DecodeFriendCode(string code) => throw new NotImplementedException();
}
