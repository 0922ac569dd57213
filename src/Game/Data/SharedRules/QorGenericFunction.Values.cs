/*
 * Turns a server reply into a friend's status, checks names against the table of forbidden words,
 * and formats or cuts numbers; the methods don't depend on each other and keep no state.
 */
namespace Vantoria.Game.Data.SharedRules;

// Other players, names and numbers.
public partial class QorGenericFunction
{
    /// <summary>Reads the server's data about another player.</summary>
    public QorFriendStatusClass.FriendStatusStr SetFriendStatusStr(JsonTable ht)
    {
        var friend = new QorFriendStatusClass.FriendStatusStr();
        // The code comes as a number but is kept as text, so it goes through an int and is set
        // only if the reply has it.
        var code = 0;
        if (ht.Read("friend_cd", ref code))
            friend.FriendCode = code.ToString();
        friend.UserName = ht.Text("user_name") ?? "";
        friend.LastTime = ht.Text("last_time") ?? "";
        ht.Read("title_name_id", ref friend.TitleNameID);
        ht.Read("atk", ref friend.Atk);
        ht.Read("hp", ref friend.HP);
        ht.Read("level", ref friend.Level);
        ht.Read("job_id", ref friend.JobID);
        ht.Read("princess_id", ref friend.PrincessID);
        ht.Read("princess_level", ref friend.PrincessLV);
        ht.Read("chara_sup", ref friend.SupporterID);
        ht.Read("chara_sup_lv", ref friend.SupporterLV);
        ht.Read("stage_id", ref friend.LastStageID);
        return friend;
    }

    /// <summary>Whether a name holds a forbidden word.</summary>
    public bool NGWordCheck(string text)
    {
        // Without the table no word is forbidden, and the name passes.
        if (Tables.GetTableData("ngworddata") is not { } words)
            return false;
        for (var row = 0; row < words.dataCount; row++)
            // Every name contains the empty word.
            if (words.GetStringFromIndex(row, "word") is { Length: > 0 } word && text.Contains(word, StringComparison.OrdinalIgnoreCase))
                return true;
        return false;
    }

    /// <summary>
    /// The cast picks the overload for long; without it the method would call itself forever.
    /// </summary>
    public string PutACommaInNumbers(int num) => PutACommaInNumbers((long)num);

    /// <summary>
    /// The 0 in the format keeps a digit for zero: 0 gives "0" and 1234567 gives "1,234,567", with
    /// the separator of the current culture.
    /// </summary>
    public string PutACommaInNumbers(long num) => num.ToString("#,0");

    /// <summary>Cuts after so many decimals.</summary>
    public double ToRoundDown(double dValue, int iDigits)
    {
        // Shifts the wanted decimals before the point, cuts and shifts back: 1.239 with 2 digits
        // becomes 123.9, 123 and 1.23. Negative values are cut towards zero.
        var power = Math.Pow(10, iDigits);
        return Math.Truncate(dValue * power) / power;
    }
}
