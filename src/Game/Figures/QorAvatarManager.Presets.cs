using System.Collections;

namespace Vantoria.Game.Figures;

// Templates of figures that get their body and their dress later.
public partial class QorAvatarManager
{
    public const string PresetPath = "P_AvatarPreset";

    Routine? presetsLoading;

    Dictionary<string, Template> preset2obj = [];

    /// <summary>In the order of their names in the bundle; a place is empty when its preset could not be read.</summary>
    internal Template?[] avatarPresets { get; private set; } = [];

    public bool CheckPreset(string? presetName) => !string.IsNullOrEmpty(presetName) && preset2obj.ContainsKey(presetName);

    public bool IsResidentPresetData(Template? preset) => true;

    /// <summary>Installs all presets; they are loaded first when they are not there yet.</summary>
    public void SetPresets()
    {
        if (FindBundle() is not { } bundle)
        {
            StartRoutine(LoadPresets());
            return;
        }

        var names = bundle.Names.Select(name => Path.GetFileNameWithoutExtension(name)).Distinct();
        avatarPresets = [.. names.Select(name => bundle.Load<Template>(name))];
        preset2obj = [];
        foreach (var preset in avatarPresets)
        {
            if (preset != null)
                preset2obj[preset.Name] = preset;
        }
    }

    /// <summary>Ends when all presets are installed. The first call starts the download.</summary>
    public IEnumerator WaitPresets()
    {
        presetsLoading ??= StartRoutine(LoadPresets());
        yield return presetsLoading;
        IsSetPreset = true;
    }

    public IEnumerator LoadPresets()
    {
        var holder = new SceneObject(Name);
        yield return StartRoutine(QorPatchManager.Instance.WaitLoadAssetBundleObject(holder, PresetPath, false));
        if (FindBundle() is { } bundle)
        {
            // They are many: read beside the game, they are there when they are installed.
            yield return MainThread.Run(() => Array.ConvertAll([.. bundle.Names], bundle.Load<Template>));
            QorPatchManager.Instance.AddTotalDownloadCount();
            SetPresets();
        }
        Destroy(holder);
    }

    static Bundle? FindBundle() => QorPatchManager.Instance.req2abc.GetValueOrDefault(PresetPath)?.assetBundle.Alive();
}
