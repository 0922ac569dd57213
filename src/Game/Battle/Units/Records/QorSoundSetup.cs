namespace Vantoria.Game.Battle.Units.Records;

/// <summary>A sound and how it is played. Nothing uses it yet.</summary>
public class QorSoundSetup
{
    public string soundAssetName = "";
    public bool enablePlay = true;
    public float volume = 1, pitch = 1;

    public void Play()
    {
        if (enablePlay)
            QorSoundManager2.Instance.PlayPresetSe(soundAssetName, volume, pitch);
    }
}
