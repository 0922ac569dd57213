namespace Vantoria.Game.Patches;

/// <summary>One bundle of the patch list.</summary>
public class QorVersionInfoColumnData
{
    /// <summary>File name; the part before its first dot is the bundle's name.</summary>
    public string patchName;

    /// <summary>Storage location of the bundle.</summary>
    public int patchType;

    public int patchVersion;
}
