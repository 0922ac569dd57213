namespace Vantoria.Game.Data.SharedRules;

// Values and codes in the form that goes between game, server and players.
public partial class QorGenericFunction
{
    /// <summary>Scrambles a value of a request.</summary>
    public string RatioEncript(string str) => QorSecurityManager.Instance.getCatDistance(str);

    /// <summary>Unscrambles a value of a reply, which may still hold the server's marker.</summary>
    public string RatioDecript(string str) => QorSecurityManager.Instance.setDogWait(str);

    public string DecriptAndRemoveKey(string str) => RemoveKey(RatioDecript(str));

    /// <summary>A friend code as players see it.</summary>
    public string ShuffleFriendCode(string code)
    {
        if (code.Length != FriendCodeOrder.Length)
            return code;
        Span<char> shown = stackalloc char[code.Length];
        for (var i = 0; i < shown.Length; i++)
            shown[i] = code[FriendCodeOrder[i]];
        return new string(shown);
    }

    /// <summary>A friend code as the server knows it, from what a player typed.</summary>
    public string DecodeFriendCode(string code)
    {
        if (code.Length != FriendCodeOrder.Length)
            return code;
        Span<char> known = stackalloc char[code.Length];
        for (var i = 0; i < known.Length; i++)
            known[FriendCodeOrder[i]] = code[i];
        return new string(known);
    }

    internal string RemoveKey(string text)
    {
        // Removing a marker may create the next one from its neighbours.
        while (SEC_KEY.Length > 0 && text.Contains(SEC_KEY))
            text = text.Replace(SEC_KEY, "");
        return text;
    }
}
