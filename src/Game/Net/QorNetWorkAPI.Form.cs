using System.Text.Encodings.Web;

namespace Vantoria.Game.Net;

// The form in which a request goes out.
public partial class QorNetWorkAPI
{
    /// <summary>The request as one JSON object, its checksum and its key.</summary>
    public WebForm CreateWWWForm(JsonTable table, string cKey, string action, out string json, out string csum)
    {
        var text = new StringBuilder("{");
        foreach (var (key, value) in table)
        {
            if (text.Length > 1)
                text.Append(',');
            AppendText(text, key);
            text.Append(':');
            if (IsRaw(key, action))
                text.Append(TextOf(key, value));
            else
                AppendText(text, TextOf(key, value));
        }
        json = text.Append('}').ToString();
        csum = _calcZuboKey(json).ToUpperInvariant();

        var form = new WebForm();
        form.Add("ckey", cKey);
        form.Add("csum", csum);
        form.Add("json", json);
        return form;
    }

    /// <summary>Members whose values are already JSON.</summary>
    static bool IsRaw(string key, string action) => key is "npc_formation" or "uprep_infos" || key == "coist_item_id" && action == "blacksmith";

    // The server reads every value as a text, numbers too.
    static string TextOf(string key, object? value) => value switch
    {
        int or long or float => value.ToString()!,
        string text => key == "lasterr" ? text.Replace("\"", "") : text,
        _ => "",
    };

    static void AppendText(StringBuilder json, string text) =>
        json.Append('"').Append(JavaScriptEncoder.UnsafeRelaxedJsonEscaping.Encode(text)).Append('"');
}
