namespace Vantoria.Game.Battle.Skills.Sounds;

/// <summary>Plays a sound effect.</summary>
public class QorSkillSoundElement2 : SoundElement
{
    /// <summary>An asset path that begins with "P_", or the name of a sound that is always there.</summary>
    public string audioName = "";

    public float audioVolume = 1;
    public float audioPitch = 1;

    public override void GetAssetBundles(List<string> list)
    {
        if (IsAsset(audioName))
            list.Add(audioName);
    }

    public override void RunElement()
    {
        if (!recoveryFlag)
            PlaySE(audioName, Volume(audioVolume), audioPitch);
    }
}
