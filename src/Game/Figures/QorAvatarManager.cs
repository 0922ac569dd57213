using System.Collections;

namespace Vantoria.Game.Figures;

/// <summary>Makes the models of figures, knows them by name, parks them for reuse and destroys them.</summary>
public partial class QorAvatarManager : Component
{
    const string autoAvatarName = "autoAvatar_";

    static QorAvatarManager? instance;

    /// <summary>Every registered model, parked ones too.</summary>
    readonly Dictionary<string, QorAvatar> name2ava = [];

    /// <summary>Loads under way, by the names that their models will get. One that has lost its place here makes nothing.</summary>
    readonly Dictionary<string, object> name2loading = [];

    int autoAvatarNameCount;

    public static QorAvatarManager Instance => Objects.Only(ref instance);

    /// <summary>Set once the presets are installed.</summary>
    public bool IsSetPreset { get; set; }

    protected override void CreationStep()
    {
        instance = this;
        IsSetPreset = false;
        BuildShaderTables();
        if (QorPatchManager.Instance is { patchListResult: QorPatchManager.PatchListResult.Success })
            SetPresets();
    }

    protected override void DestructionStep()
    {
        if (instance == this)
            instance = null;
    }

    public string CreateAutoAvatarName() => autoAvatarName + ++autoAvatarNameCount;

    /// <summary>Registers a figure, replacing any other of its name.</summary>
    public void AddAvatar(QorAvatar ava) => name2ava[ava.avatarName] = ava;

    public bool CheckAvatar(string? avaname) => Registered(avaname) != null;

    /// <param name="autoactive">A parked one is taken out and switched on.</param>
    public QorAvatar? GetAvatar(string? avaname, bool autoactive)
    {
        var ava = Registered(avaname);
        if (ava != null && autoactive && !ava.Object.Active)
        {
            ava.Transform.Parent = null;
            ava.Object.SetActive(true);
        }
        return ava;
    }

    QorAvatar? Registered(string? avaname) => string.IsNullOrEmpty(avaname) ? null : name2ava.GetValueOrDefault(avaname).Alive();

    public QorAvatar CreateAvatar(string? avaname, bool activeStart) => CreateAvatar(avaname, Vector3.Zero, Quaternion.Identity, activeStart);

    /// <summary>An empty model; the one that has the name already, as it is, when there is one.</summary>
    public QorAvatar CreateAvatar(string? avaname, Vector3 pos, Quaternion rot, bool activeStart)
    {
        var name = NameOrNew(avaname);
        return Registered(name) ?? Register(new SceneObject(name).Add<QorAvatar>(), name, pos, rot, activeStart);
    }

    public QorAvatar? CreatePresetAvatar(string? avaname, string? presetname, bool activeStart) =>
        CreatePresetAvatar(avaname, presetname, Vector3.Zero, Quaternion.Identity, activeStart);

    /// <summary>A copy of a preset; null when there is no such preset.</summary>
    public QorAvatar? CreatePresetAvatar(string? avaname, string? presetname, Vector3 pos, Quaternion rot, bool activeStart)
    {
        var name = NameOrNew(avaname);
        if (Registered(name) is { } present)
            return present;
        if (!CheckPreset(presetname))
            return null;
        var copy = Instantiate(preset2obj[presetname!], pos, rot);
        return Register(copy.Get<QorAvatar>() ?? copy.Add<QorAvatar>(), name, pos, rot, activeStart);
    }

    string NameOrNew(string? avaname) => string.IsNullOrEmpty(avaname) ? CreateAutoAvatarName() : avaname;

    QorAvatar Register(QorAvatar ava, string name, Vector3 pos, Quaternion rot, bool activeStart)
    {
        (ava.Transform.Position, ava.Transform.Rotation) = (pos, rot);
        ava.SetAvatarName(name);
        AddAvatar(ava);
        if (!activeStart)
            RecycleAvatar(ava);
        return ava;
    }

    /// <summary>Loads a whole figure with its model out of a bundle, which the parent keeps loaded.</summary>
    public IEnumerator CreateAssetBundleAvatar(SceneObject parent, string avaname, string assetPath, Vector3 pos, Quaternion rot, bool activeStart)
    {
        while (name2loading.ContainsKey(avaname))
            yield return null;
        if (CheckAvatar(avaname))
            yield break;

        var load = name2loading[avaname] = new object();
        try
        {
            yield return StartRoutine(QorPatchManager.Instance.WaitLoadAssetBundleObject(parent, assetPath, false));
            if (!IsWanted())
                yield break;
            if (QorPatchManager.Instance.GetAssetBundleObject(parent, assetPath) is Template template)
            {
                if (Instantiate(template, pos, rot).Get<QorAvatar>() is { } ava)
                    Register(ava, avaname, pos, rot, activeStart).InitShader();
            }
            else
                Log.Error("CreateAssetBundleAvatar() not found!->" + assetPath);
        }
        finally
        {
            // Also when the requesting object was destroyed: other requests would wait for the name for ever.
            if (IsWanted())
                name2loading.Remove(avaname);
        }

        bool IsWanted() => name2loading.GetValueOrDefault(avaname) == load;
    }

    internal static string PetPath(int petId) => $"P_Pet_{petId:D7}";

    /// <summary>Creates an inactive figure of a pet.</summary>
    public IEnumerator CreatePetEmptyAvatar(SceneObject parent, string avaname, int petId, Vector3 pos, Quaternion rot)
    {
        if (!CheckAvatar(avaname))
            yield return StartRoutine(CreateAssetBundleAvatar(parent, avaname, PetPath(petId), pos, rot, false));
    }

    /// <summary>Parks a model with all it wears until its name is asked for again; one without a name is destroyed.</summary>
    public void RecycleAvatar(QorAvatar? ava)
    {
        if (ava == null)
            return;
        if (ava.avatarName == "")
        {
            DestroyAvatar(ava);
            return;
        }
        // What the figure hides and shows of itself stays as it is.
        ava.Object.SetActive(false);
        ava.Transform.Parent = Transform;
    }

    public void RecycleAvatar(string? avaname) => RecycleAvatar(Registered(avaname));

    public void DestroyAvatar(QorAvatar? ava)
    {
        if (ava == null)
            return;
        var name = ava.avatarName;
        // The name may have gone to a newer one.
        if (name2ava.TryGetValue(name, out var registered) && ReferenceEquals(registered, ava))
            name2ava.Remove(name);
        ava.DestroyAvatar();
        ava.avatarName = "";
        name2loading.Remove(name);
        Destroy(ava.Object);
    }

    /// <summary>Destroys a figure, or cancels its loading.</summary>
    public void DestroyAvatar(string? avaname)
    {
        if (string.IsNullOrEmpty(avaname))
            return;
        if (Registered(avaname) is { } ava)
            DestroyAvatar(ava);
        else
            name2loading.Remove(avaname);
    }

    public void DestroyAllAvatar()
    {
        foreach (var ava in name2ava.Values.ToArray())
            DestroyAvatar(ava);
    }

    public void AdjustAllAvatarEdgeSize()
    {
        foreach (var ava in name2ava.Values)
            ava.AdjustEdgeSize();
    }
}
