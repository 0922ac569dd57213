using System.Text.Encodings.Web;
using System.Text.Json;

namespace Vantoria.Game.Diagnostics.LogClient;

/// <summary>A record for the developers: named values in the order in which they were first set, beginning with device and game.</summary>
public class TreasureDataElement
{
    static readonly JsonSerializerOptions compact = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    readonly OrderedDictionary<string, object?> elements = [];

    public TreasureDataElement(string table)
    {
        TableName = table;
        SetCommonElement();
    }

    public string TableName { get; }

    public object? this[string key]
    {
        get => elements.GetValueOrDefault(key);
        set => elements[key] = value;
    }

    public string ToJson() => JsonSerializer.Serialize(elements, compact);

    void SetCommonElement()
    {
        var status = TdGameStatus.Instance;
        this["time_server"] = status.ServerTime;
        this["time_terminal"] = status.LocalTime;
        this["app_ver"] = status.AppVer;
        this["revision"] = status.BuildDate;
        this["terminal"] = Device.Model;
        this["os"] = Device.OperatingSystem;
        this["processor"] = Device.Processor;
        this["graphics_device"] = Device.GraphicsName;
        this["system_memory_size"] = Device.MemoryMb;
        this["graphics_memory_size"] = Device.GraphicsMemoryMb;
        this["ab_ver"] = 0;
        this["your_id"] = status.FriendCode;
        this["user_id"] = TdGameStatus.UserId;
        this["server_ver"] = status.ServerVersion;
        this["api_ver"] = "API-0.0.0";
        this["environment"] = status.Environment;
        this["build_level"] = 1;
        this["platform"] = 2;
        this["meta0"] = "Exception";
        this["meta1"] = null;
        this["meta2"] = null;
    }
}
