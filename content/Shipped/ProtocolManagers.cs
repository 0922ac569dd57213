/*
 * Copies constants from protocol.json onto the components that use them, so a value is changed in
 * that file and not here. Make builds a template of its own with the security and network
 * managers, while Rules hangs its component below an object that the caller passes in. Each parses
 * the file for itself.
 */
using System.Text.Json;

namespace Vantoria.Content.Shipped;

/// <summary>The managers that share constants with the game server.</summary>
internal static class ProtocolManagers
{
    public static Template Make(string contentFolder)
    {
        // The document is disposed when the method ends, so only values read out of it may stay on
        // the components, no JSON elements.
        using var file = JsonDocument.Parse(File.ReadAllText(Path.Combine(contentFolder, "protocol.json")));
        var protocol = file.RootElement;
        // Throws if the name is missing or the value is no whole number from 0 to 4294967295,
        // which stops the packing.
        uint Number(string name) => protocol.GetProperty(name).GetUInt32();
        string Text(string name) => protocol.GetProperty(name).GetString()!;

        return Author.Template("ProtocolManagers", o =>
        {
            o.Child("QorSecurityManager").With<QorSecurityManager>(m =>
            {
                (m.DEF_ENTER_SOLT, m.PPP_ZEN_VAL, m.CENTER_OWN) = (Number("DEF_ENTER_SOLT"), Number("PPP_ZEN_VAL"), Number("CENTER_OWN"));
                (m.TITLE_REC, m.PAD_KEY_ADD, m.PAN_JOB_DEC) = (Text("TITLE_REC"), Text("PAD_KEY_ADD"), Text("PAN_JOB_DEC"));
                (m.SUMMER_CHANGE, m.DELATE_MAX_LEN, m.TakeOverKey) = (Text("SUMMER_CHANGE"), Text("DELATE_MAX_LEN"), Text("TakeOverKey"));
            });
            o.Child("QorNetWorkManager").With<QorNetWorkManager>(network =>
            {
                // Set first, because the lists below repeat it once for each StagingType: three
                // types would give three equal entries.
                network.ServerURL = Text("ServerURL");
                // Servers to try the game on take the other places; this world has none.
                network.serverUrlDefine = network.serverUrlDefineHTTPS =
                    [.. Enumerable.Repeat(network.ServerURL, Enum.GetValues<QorNetWorkVariable.StagingType>().Length)];
            });
        });
    }

    public static QorGenericFunction Rules(SceneObject o, string contentFolder)
    {
        using var file = JsonDocument.Parse(File.ReadAllText(Path.Combine(contentFolder, "protocol.json")));
        var protocol = file.RootElement;
        return o.Child("QorGenericFunction").With<QorGenericFunction>(rules =>
        {
            rules.SEC_KEY = protocol.GetProperty("SEC_KEY").GetString()!;
            // Keeps the order of the file's array; an entry that doesn't fit an int throws.
            rules.FriendCodeOrder = [.. protocol.GetProperty("FriendCodeOrder").EnumerateArray().Select(place => place.GetInt32())];
        });
    }
}
