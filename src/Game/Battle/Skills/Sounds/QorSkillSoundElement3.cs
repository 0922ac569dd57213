/*
 * Joins audioName and the extension names into one list at creation, then draws one of them at
 * random in each run. The unseen run plays all of them instead, since any may be drawn later.
 */
namespace Vantoria.Game.Battle.Skills.Sounds;

/// <summary>Plays one of several sound effects.</summary>
public class QorSkillSoundElement3 : QorSkillSoundElement2
{
    public List<string> m_AudioExtensionNames = [];

    List<string> m_AudioNames = [];

    protected override void CreationStep()
    {
        base.CreationStep();
        // Repeated names stay and weigh more: "a" with "b", "b" and "" gives a, b, b, so b is
        // drawn twice in three.
        m_AudioNames = [.. m_AudioExtensionNames.Prepend(audioName).Where(name => !string.IsNullOrEmpty(name))];
    }

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.AddRange(m_AudioExtensionNames.Where(IsAsset));
    }

    public override void RunElement()
    {
        if (recoveryFlag)
            return;
        if (onceFlag)
            OnceFlagProcess();
        else if (m_AudioNames.Count > 0)
            PlaySe(audioVolume, m_AudioNames[Rand.Aside.Range(0, m_AudioNames.Count)]);
    }

    /// <summary>Plays all sounds unheard once, so that they are loaded.</summary>
    protected virtual void OnceFlagProcess()
    {
        foreach (var name in m_AudioNames)
            PlaySe(UnheardVolume, name);
    }

    void PlaySe(float volume, string name) => PlaySE(name, volume, audioPitch);
}
