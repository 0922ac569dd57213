using System.Globalization;

namespace Vantoria.Game.Data.SharedRules;

// Lists, names, numbers and curves.
public partial class QorGenericFunction
{
    public void SetArrayListForInt(JsonList list, int[]? Data) => Refill(list, Data);

    public void SetArrayListForInt(List<int> list, int[]? Data) => Refill(list, Data);

    void SetArrayListForFloat(JsonList list, float[]? Data) => Refill(list, Data);

    void SetArrayListForFloat(List<float> list, float[]? Data) => Refill(list, Data);

    void SetArrayListForString(JsonList list, string[]? Data) => Refill(list, Data);

    void SetArrayListForString(List<string> list, string[]? Data) => Refill(list, Data);

    public int[] SetDataListForInt(JsonList list) => [.. list.Ints()];

    public int[] SetDataListForInt(List<int> list) => [.. list];

    public float[] SetDataListForFloat(JsonList list) => [.. list.Select(Convert.ToSingle)];

    public float[] SetDataListForFloat(List<float> list) => [.. list];

    string[] SetDataListForString(JsonList list) => [.. list.Cast<string>()];

    string[] SetDataListForString(List<string> list) => [.. list];

    /// <summary>Adds to the list of the key.</summary>
    public void SetArrayListForIntToDictionary(int key, Dictionary<int, JsonList> dictionary, int[]? Data)
    {
        if (Data is not { Length: > 0 })
            return;
        if (!dictionary.TryGetValue(key, out var list))
            dictionary[key] = list = [];
        list.AddRange(Data.Cast<object?>());
    }

    public void SetBoolForIntToDictionary(int key, Dictionary<int, bool> dictionary, bool Data) => dictionary[key] = Data;

    /// <summary>Reads what the server shows of another player.</summary>
    public QorFriendStatusClass.FriendStatusStr SetFriendStatusStr(JsonTable ht)
    {
        var friend = new QorFriendStatusClass.FriendStatusStr();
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
        if (Tables.GetTableData("ngworddata") is not { } words)
            return false;
        for (var row = 0; row < words.dataCount; row++)
            // Every name contains the empty word.
            if (words.GetStringFromIndex(row, "word") is { Length: > 0 } word && text.Contains(word, StringComparison.OrdinalIgnoreCase))
                return true;
        return false;
    }

    public string CreateBannerKPIString(List<int> list) => $"[{string.Join(',', list)}]";

    public string PutACommaInNumbers(int num) => PutACommaInNumbers((long)num);

    public string PutACommaInNumbers(long num) => num.ToString("#,0");

    /// <summary>Cuts after so many decimals.</summary>
    public double ToRoundDown(double dValue, int iDigits)
    {
        var power = Math.Pow(10, iDigits);
        return Math.Truncate(dValue * power) / power;
    }

    public int QorIntParse(string str) => ToInt(str);

    /// <summary>Puts in the characters that a text names by number, as in &amp;#x3042;</summary>
    public string NumericCharacterReferences(string? str)
    {
        if (string.IsNullOrEmpty(str))
            return "";
        var text = new StringBuilder(str.Length);
        for (var i = 0; i < str.Length; i++)
        {
            if (string.CompareOrdinal(str, i, "&#x", 0, 3) == 0 && i + 8 <= str.Length
                && ushort.TryParse(str.AsSpan(i + 3, 4), NumberStyles.AllowHexSpecifier, null, out var character))
            {
                text.Append((char)character);
                i += 7;
            }
            else
                text.Append(str[i]);
        }
        return text.ToString();
    }

    /// <summary>Points of a cubic curve, first and last included.</summary>
    public List<Vector2> getBezierCurvePointList(Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3, int DIVIDE)
    {
        var count = DIVIDE < 1 ? 2 : DIVIDE;
        var points = new List<Vector2>(count);
        for (var i = 0; count > 1 && i < count; i++)
        {
            float t = i / (count - 1f), u = 1 - t;
            points.Add(u * u * u * p0 + 3 * t * u * u * p1 + 3 * t * t * u * p2 + t * t * t * p3);
        }
        return points;
    }

    /// <summary>Points of a Bézier curve on a horizontal plane at a height.</summary>
    public List<Vector3> getBezierCurvePointList(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, int DIVIDE, float z) =>
        getBezierCurvePointList(Flat(p0), Flat(p1), Flat(p2), Flat(p3), DIVIDE).ConvertAll(p => new Vector3(p.X, z, p.Y));

    public float GetTwoPointDistance(Vector3 p1, Vector3 p2) => Vector2.Distance(Flat(p1), Flat(p2));

    static Vector2 Flat(Vector3 p) => new(p.X, p.Y);

    /// <summary>0 for what is no number.</summary>
    static int ToInt(ReadOnlySpan<char> text) => int.TryParse(text, out var number) ? number : 0;

    /// <summary>The numbers of a text that lists them between dollar signs.</summary>
    internal static List<int> Listed(string? text)
    {
        var numbers = new List<int>();
        foreach (var part in text.AsSpan().Split('$'))
            if (int.TryParse(text.AsSpan(part), out var number))
                numbers.Add(number);
        return numbers;
    }

    static bool IsListed(string? text, int wanted)
    {
        foreach (var part in text.AsSpan().Split('$'))
            if (int.TryParse(text.AsSpan(part), out var number) && number == wanted)
                return true;
        return false;
    }

    static void Refill<T>(List<T> list, T[]? data)
    {
        list.Clear();
        list.AddRange(data ?? []);
    }

    static void Refill<T>(JsonList list, T[]? data)
    {
        list.Clear();
        list.AddRange((data ?? []).Cast<object?>());
    }
}
