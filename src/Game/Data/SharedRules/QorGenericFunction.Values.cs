namespace Vantoria.Game.Data.SharedRules;

// Lists, names, numbers and curves, as other parts of the game ask for them.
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

    /// <summary>Reads the server's data about another player.</summary>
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

    public int QorIntParse(string str) => NumbersInText.Parse(str);

    public string NumericCharacterReferences(string? str) => NumbersInText.Characters(str);

    public List<Vector2> getBezierCurvePointList(Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3, int DIVIDE) => BezierCurve.Points(p0, p1, p2, p3, DIVIDE);

    /// <summary>Points of a Bézier curve on a horizontal plane at a height.</summary>
    public List<Vector3> getBezierCurvePointList(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, int DIVIDE, float z) =>
        BezierCurve.Points(Flat(p0), Flat(p1), Flat(p2), Flat(p3), DIVIDE).ConvertAll(p => new Vector3(p.X, z, p.Y));

    public float GetTwoPointDistance(Vector3 p1, Vector3 p2) => Vector2.Distance(Flat(p1), Flat(p2));

    static Vector2 Flat(Vector3 p) => new(p.X, p.Y);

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
