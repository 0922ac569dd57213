namespace Vantoria.Game.Battle.Skills.Sounds;

/// <summary>Makes itself heard. The unseen copy that is drawn after loading plays too, so that the sounds are there in time.</summary>
public abstract class SoundElement : QorSkillBaseElement2
{
    /// <summary>Inaudible, but above the limit below which the sound manager skips a sound.</summary>
    protected const float UnheardVolume = 0.0002f;

    protected float Volume(float wanted) => onceFlag ? UnheardVolume : wanted;

    /// <returns>The number of the sound; 0 when there is none.</returns>
    protected static int PlaySE(string audioName, float volume, float pitch)
    {
        if (QorSoundManager2.Instance is not { } sounds)
            return 0;
        return IsAsset(audioName) ? sounds.PlayAssetSe(audioName, volume, pitch) : sounds.PlayPresetSe(audioName, volume, pitch);
    }

    protected static int PlayVoice(string audioName, float volume, float pitch)
    {
        if (QorSoundManager2.Instance is not { } sounds)
            return 0;
        return IsAsset(audioName) ? sounds.PlayAssetVoice(audioName, volume, pitch) : sounds.PlayPresetVoice(audioName, volume, pitch);
    }

    /// <summary>Any other name is that of a sound which is always there: there is nothing to load.</summary>
    protected static bool IsAsset(string audioName) => audioName.StartsWith("P_", StringComparison.OrdinalIgnoreCase);
}
