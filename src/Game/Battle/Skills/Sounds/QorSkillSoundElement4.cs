/*
 * Draws from m_SoundDatas instead of the inherited name list, so each sound has its own type,
 * volume and pitch. editorSetup keeps these entries in step with the names; the inherited volume
 * and pitch only serve as first values for new entries.
 */
namespace Vantoria.Game.Battle.Skills.Sounds;

/// <summary>Plays one of several effects and voices, each as loud and high as it is told.</summary>
public class QorSkillSoundElement4 : QorSkillSoundElement3
{
    /// <summary>One entry for each name; preparation adds missing ones.</summary>
    public List<SoundData> m_SoundDatas = [];

    protected override void editorSetup()
    {
        base.editorSetup();
        // Distinct leaves one entry for each name, so repeating a name doesn't make it likelier
        // here.
        List<string> names = [.. m_AudioExtensionNames.Prepend(audioName).Where(name => !string.IsNullOrEmpty(name)).Distinct()];
        // Entries that stay keep their settings: with names a, b and entries b, c, c goes, b is
        // untouched and a is added last.
        m_SoundDatas.RemoveAll(data => !names.Contains(data.m_AudioName));
        foreach (var name in names)
        {
            // The new entry has the type None and is silent until a type is set.
            if (!m_SoundDatas.Exists(data => data.m_AudioName == name))
                m_SoundDatas.Add(new(name, audioVolume, audioPitch));
        }
    }

    public override void RunElement()
    {
        if (recoveryFlag)
            return;
        if (onceFlag)
            OnceFlagProcess();
        else if (m_SoundDatas.Count > 0)
            PlaySound(m_SoundDatas[Rand.Aside.Range(0, m_SoundDatas.Count)], false);
    }

    protected override void OnceFlagProcess()
    {
        foreach (var data in m_SoundDatas)
            PlaySound(data, true);
    }

    static void PlaySound(SoundData data, bool isMinVolume)
    {
        var volume = isMinVolume ? UnheardVolume : data.m_AudioVolume;
        // None and BGM play nothing, yet such entries can still be drawn.
        if (data.m_SoundType == SoundData.SoundTypes.SE)
            PlaySE(data.m_AudioName, volume, data.m_AudioPitch);
        else if (data.m_SoundType == SoundData.SoundTypes.Voice)
            PlayVoice(data.m_AudioName, volume, data.m_AudioPitch);
    }

    public class SoundData
    {
        public string m_AudioName = "";

        /// <summary>The element plays only sound effects and voices.</summary>
        public SoundTypes m_SoundType;

        public float m_AudioVolume = 1;
        public float m_AudioPitch = 1;

        public SoundData() { }

        public SoundData(string name, float volume, float pitch) => (m_AudioName, m_AudioVolume, m_AudioPitch) = (name, volume, pitch);

        public enum SoundTypes
        {
            None = 0,
            BGM = 1,
            SE = 2,
            Voice = 3,
        }
    }
}
