using System.Globalization;

namespace Vantoria.Game.Data.MasterTables;

public partial class QorDataTableManager
{
    const string StartupTexts = "text_startup_data";

    internal static Tongue Tongue => Tongue.Of(Language);

    internal static LanguageType Language => QorUserStatusManager.Instance is { } player ? player.getLaungage() : LanguageType.NONE;

    /// <summary>Between the entries of a list within a line.</summary>
    internal static string Comma => Tongue.HasBlanks ? ", " : "、";

    /// <summary>Between two words.</summary>
    internal static string Blank => Tongue.HasBlanks ? " " : "";

    /// <summary>What explains the word before it.</summary>
    internal static string InBrackets(string text) => Tongue.HasBlanks ? $" ({text})" : $"（{text}）";

    /// <summary>Empty when no entry holds the id.</summary>
    public string GetTextTableName(int textId)
    {
        foreach (var entry in textDataEntryArray)
        {
            if (entry.andOverId <= textId && textId <= entry.andUnderId)
                return entry.textTableName;
        }
        return "";
    }

    /// <summary>The column with the texts in the player's language.</summary>
    public string GetTextLanguage() => Tongue.Column;

    /// <summary>The column with the text sizes for the player's language.</summary>
    public string GetTextSizeLanguage() => Language switch
    {
        LanguageType.JPN => "mSize_JPN",
        LanguageType.KR => "mSize_KR",
        _ => "mSize_ENG",
    };

    /// <summary>The text in the player's language; empty when there is none.</summary>
    public string GetText(int _id) =>
        _id >= 0 && FindTextTable(_id) is { } table ? GetStringFromLabel(table, _id, GetTextLanguage()) ?? "" : "";

    /// <summary>Gets a text and replaces "%p0", "%p1" and so on by the parameters.</summary>
    internal string GetText(int _id, JsonList? param)
    {
        var text = GetText(_id);
        for (var i = 0; i < param?.Count; i++)
            text = text.Replace($"%p{i}", Convert.ToString(param[i], CultureInfo.InvariantCulture));
        return param?.Count > 0 ? Particles.Choose(text) : text;
    }

    /// <summary>False when no table holds the text.</summary>
    public bool GetTextAndSize(int _id, out string? text, out float realSize)
    {
        if (FindTextTable(_id) is { } name && tables.TryGetValue(name, out var table))
        {
            text = table.GetStringFromId(_id, GetTextLanguage());
            realSize = table.GetIntFromId(_id, GetTextSizeLanguage()) / SizeKeisuu;
            return true;
        }
        (text, realSize) = ("", 0);
        return false;
    }

    public string GetHelpText(int _id) => _id < 0 ? "" : GetStringFromLabel("helptextdata", _id, GetTextLanguage()) ?? "";

    public string GetItemNameFromID(int itemID) => itemID < 0 ? "" : GetText(GetIntFromLabel("itemdatas", itemID, "text"));

    /// <summary>A tuning value that is kept as a text.</summary>
    public int GetIntFromTextStartupData(int _id) => ToInt(GetStringFromLabel(StartupTexts, _id, "mText_JPN"));

    /// <summary>A list of tuning values; null when there is none.</summary>
    public int[]? GetIntArrayFromTextStartupData(int _id, char split) =>
        GetStringFromLabel(StartupTexts, _id, "mText_JPN") is { Length: > 0 } text ? Array.ConvertAll(text.Split(split), ToInt) : null;

    static int ToInt(string? text) => int.TryParse(text, out var value) ? value : 0;

    string? FindTextTable(int id)
    {
        var name = GetTextTableName(id);
        if (name != "")
            return name;
        QorLogManager.Instance?.LogWarning(
            $"テキストID:{id}は、テキストデータ参照範囲に含まれていません。TextDataEntryの登録を確認してください。");
        return null;
    }
}
