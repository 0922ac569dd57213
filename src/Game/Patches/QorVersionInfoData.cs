namespace Vantoria.Game.Patches;

/// <summary>The patch list as it is shipped inside a bundle. It is built once, when the bundles are packed.</summary>
public class QorVersionInfoData : Component
{
    public string engineVersion = "";
    public int majorVersion = 1;

    /// <summary>Digest of the patch list.</summary>
    public string md5Hash = "";

    public QorVersionInfoColumnData[]? tableDatas;

    readonly List<QorVersionInfoColumnData> workDatas = [];

    public void Clear() => (engineVersion, majorVersion, md5Hash, tableDatas) = ("", 1, "", null);

    public void Init(string uversion, int mversion)
    {
        Clear();
        (engineVersion, majorVersion) = (uversion, mversion);
        workDatas.Clear();
    }

    public void Add(string pname, int pversion, int ptype) =>
        workDatas.Add(new() { patchName = pname, patchVersion = pversion, patchType = ptype });

    public void SetMD5Hash(string hash) => md5Hash = hash;

    /// <summary>Applies the added entries; an empty list changes nothing.</summary>
    public void Encode()
    {
        if (workDatas.Count == 0)
            Log.Warn("データが読み込めません！");
        else
            tableDatas = [.. workDatas];
    }
}
