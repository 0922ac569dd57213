namespace Vantoria.Content.Managers;

/// <summary>The sound manager.</summary>
internal static class Sounds
{
    /// <param name="presets">Sounds that are heard before anything has been downloaded.</param>
    public static Template Template(params AudioClip[] presets) => Author.Template("Sounds", o => Build(o, presets));

    public static QorSoundManager2 Build(SceneObject o, params AudioClip[] presets) => o.With<QorSoundManager2>(sounds =>
    {
        sounds.presetAudios = [.. presets];
        sounds.audioAssetObj = Author.Template("Sound", sound => sound.With<AudioSource>());
    });
}
