namespace Vantoria.Game.Patches;

/// <summary>
/// Base of components whose templates need assets of other bundles: those are loaded with the template and kept as long as the component exists.
/// </summary>
public partial class QorAssetBundleCollection : Component
{
    /// <summary>One unseen copy is drawn after loading, so that the first real one does not halt the picture.</summary>
    public bool onceDispFlag;

    /// <summary>Prepared.</summary>
    public List<string> useAssetBundleNames = [];

    protected override void CreationStep() => autoLoadAssetBundle();

    protected virtual void editorSetup() => collectionAssetBundleNames();

    /// <summary>
    /// Adds the asset paths that this class needs, after those of its base. Skills in public fields that are called so, as hitSkillName, need no
    /// mention, and empty ones are left out later.
    /// </summary>
    protected virtual void getAssetBundleNames(List<string> abnames) { }

    public bool IsDoneAssetBundle()
    {
        foreach (var path in useAssetBundleNames)
        {
            if (QorPatchManager.Instance.Alive()?.IsDoneAssetBundleObject(path) != true)
                return false;
        }
        return true;
    }

    protected void collectionAssetBundleNames()
    {
        List<string> names = [];
        getAssetBundleNames(names);
        names.AddRange(SkillsInFields(this).Except(names));
        useAssetBundleNames = names.FindAll(name => !string.IsNullOrEmpty(name));
    }

    /// <summary>For components, and for traits of units. Only while a template is prepared: the game has the list.</summary>
    internal static IEnumerable<string> SkillsInFields(object owner) =>
        from field in owner.GetType().GetFields()
        where field.Name.Contains("SkillName", StringComparison.Ordinal)
        from name in field.GetValue(owner) switch { string one => [one], IEnumerable<string> some => some, _ => Enumerable.Empty<string>() }
        select name;

    void autoLoadAssetBundle()
    {
        // Pictures show units and places without the game's managers.
        if (QorPatchManager.Instance.Alive() is not { } patches)
            return;
        foreach (var path in useAssetBundleNames)
            patches.LoadAssetBundleObject(Object, path, false);
    }
}
