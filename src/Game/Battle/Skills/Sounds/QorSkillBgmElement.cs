/*
 * Fades out the music over bgmFadeTime seconds when its mode is Stop; in Play mode it only logs a
 * warning.
 */
namespace Vantoria.Game.Battle.Skills.Sounds;

/// <summary>Ends the music.</summary>
public class QorSkillBgmElement : QorSkillBaseElement2
{
    public BgmPlayMode bgmPlayMode;

    /// <summary>Kept with the template: a skill can't begin music.</summary>
    public string bgmName = "";

    public float bgmVolume = 1, bgmPitch = 1;

    /// <summary>Seconds.</summary>
    public float bgmFadeTime;

    public enum BgmPlayMode
    {
        Play = 0,
        Stop = 1,
    }

    public override void RunElement()
    {
        // Stopping has nothing to load, so the unseen run must not silence the music.
        if (onceFlag || recoveryFlag)
            return;
        if (bgmPlayMode == BgmPlayMode.Stop)
            QorSoundManager2.Instance.Alive()?.StopBgm(bgmFadeTime);
        else
            Log.Warn("現在BGM再生はサポートしていません！");
    }
}
