namespace Vantoria.Game.Figures.Wearing;

/// <summary>A thing that brings others with it. For template authors; no template uses it yet.</summary>
public class QorAvatarVariousNormalEquip : QorAvatarNormalEquip
{
    /// <summary>Asset paths.</summary>
    public string[] subEquipNames = [""];

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(subEquipNames);
    }

    public string[] GetAllSubEquipNames() => subEquipNames;

    public string GetSubEquipName(int index) => NameAt(subEquipNames, index) ?? "";
}
