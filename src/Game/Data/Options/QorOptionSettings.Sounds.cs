/*
 * Stores a switch and a volume for music, sound effects and voices, and passes them to the sound
 * manager. Setters and loaders handle only fields and stored values; the Reflection methods make a
 * choice audible, so one has to be called after a change. Loading comes first, because the volume
 * fields start at 0 and would be applied as silence.
 */
namespace Vantoria.Game.Data.Options;

// Volume and switches of music, sounds and voices.
public partial class QorOptionSettings
{
    int BGM;

    public bool GetOptionBGM() => BGM == 1;

    public void SetOptionBGM(int bgm) => Store("OptionBGM", BGM = bgm);

    /// <summary>
    /// Returns the switch as a bool, in the form that ReflectionOptionBGM takes.
    /// </summary>
    bool LoadOptionBGM() => (BGM = Stored("OptionBGM", 1)) == 1;

    /// <summary>Music volume, 1 to 100.</summary>
    int BGMVOL;

    public int GetOptionBGMVOL() => BGMVOL;

    public void SetOptionBGMVOL(int vol) => Store("OptionBGMVOL", BGMVOL = vol);

    int LoadOptionBGMVOL() => BGMVOL = Stored("OptionBGMVOL", 100);

    int SE;

    public bool GetOptionSE() => SE == 1;

    public void SetOptionSE(int se) => Store("OptionSE", SE = se);

    bool LoadOptionSE() => (SE = Stored("OptionSE", 1)) == 1;

    /// <summary>Sound effect volume, 1 to 100.</summary>
    int SEVOL;

    public int GetOptionSEVOL() => SEVOL;

    public void SetOptionSEVOL(int vol) => Store("OptionSEVOL", SEVOL = vol);

    int LoadOptionSEVOL() => SEVOL = Stored("OptionSEVOL", 100);

    int VOICE;

    public bool GetOptionVOICE() => VOICE == 1;

    public void SetOptionVOICE(int voice) => Store("OptionVOICE", VOICE = voice);

    bool LoadOptionVOICE() => (VOICE = Stored("OptionVOICE", 1)) == 1;

    /// <summary>Voice volume, 1 to 100.</summary>
    int VOICEVOL;

    public int GetOptionVOICEVOL() => VOICEVOL;

    public void SetOptionVOICEVOL(int vol) => Store("OptionVOICEVOL", VOICEVOL = vol);

    int LoadOptionVOICEVOL() => VOICEVOL = Stored("OptionVOICEVOL", 100);

    /// <summary>Switched on, music starts with the next screen that plays some.</summary>
    public void ReflectionOptionBGM(bool flag)
    {
        // Sends 0 for off but leaves BGMVOL alone, so switching on again brings back the player's
        // volume.
        ReflectionOptionBGMVOL(flag ? BGMVOL : 0);
        if (!flag)
            QorSoundManager2.Instance.Alive()?.StopBgm(0);
    }

    public void ReflectionOptionSE(bool flag) => ReflectionOptionSEVOL(flag ? SEVOL : 0);

    public void ReflectionOptionVOICE(bool flag) => ReflectionOptionVOICEVOL(flag ? VOICEVOL : 0);

    /// <summary>
    /// Dividing by 100f keeps the fraction: 50 gives 0.5, where integer division would give 0. The
    /// switch is not consulted, so a volume passed while music is off still reaches the manager.
    /// </summary>
    public void ReflectionOptionBGMVOL(int vol) => QorSoundManager2.Instance.Alive()?.bgmMasterVolume = vol / 100f;

    public void ReflectionOptionSEVOL(int vol) => QorSoundManager2.Instance.Alive()?.seMasterVolume = vol / 100f;

    public void ReflectionOptionVOICEVOL(int vol) => QorSoundManager2.Instance.Alive()?.voiceMasterVolume = vol / 100f;
}
