namespace Vantoria.Game.Ui.Icons;

/// <summary>Icons of everything that can be owned, with their backs and frames.</summary>
public partial class QorIconManager2 : LoadedIconAtlases
{
    public Atlas?[] atlasPresetArrya = [];

    static QorIconManager2? instance;

    public static QorIconManager2 Instance => Objects.Only(ref instance);

    private protected override Atlas?[] Presets => atlasPresetArrya;

    /// <summary>The atlas's own copy of the name: a new one for each icon of a scrolled list would be garbage.</summary>
    public override string CreateIconName(int iconId)
    {
        const string prefix = "icon_";
        Span<char> name = stackalloc char[16];
        prefix.CopyTo(name);
        iconId.TryFormat(name[prefix.Length..], out var digits, "D6");
        name = name[..(prefix.Length + digits)];
        return iconStorageDic.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(name, out var known, out _) ? known : name.ToString();
    }

    /// <summary>Name of a unit's icon in the colours of an element.</summary>
    string CreateElementIconName(int iconId) => $"icon_{iconId:D8}";

    public bool ApplyElementIcon(Sprite? sprite, int iconId)
    {
        ApplySplite(sprite, CreateElementIconName(iconId));
        return true;
    }

    /// <summary>The face of a companion, in the colours that his weapon gives him.</summary>
    internal void ApplyMemberIcon(Sprite? sprite, int job, int weapon)
    {
        if (Rules.CanEquipElementWeapons(job, weapon, out var element))
            ApplyElementIcon(sprite, Rules.GetElementIconId(job, element));
        else
            ApplyIcon(sprite, User.GetIconID(job));
    }

    /// <param name="rank">From 0.</param>
    public bool ApplyFrameIcon(Sprite? sprite, int rank) => ApplySplite(sprite, $"icon_r{rank + 1:D2}blank");
}
