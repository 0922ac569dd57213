namespace Vantoria.Game.Ui;

/// <summary>How loud the music or everything else is, where the player wants to change it at once: over a battle and over the title.</summary>
public class VolumeBar : Component
{
    /// <summary>Otherwise effects and voices together.</summary>
    public bool IsMusic;

    public Slider Slider;

    bool isHeld;

    static QorOptionSettings Options => QorOptionSettings.Instance;

    /// <summary>What is switched off in the settings has none.</summary>
    int Volume => IsMusic
        ? Options.GetOptionBGM() ? Options.GetOptionBGMVOL() : 0
        : Options.GetOptionSE() ? Options.GetOptionSEVOL() : 0;

    public void Press() => isHeld = true;

    /// <summary>Heard at once; only what the player lets go of is kept.</summary>
    public void Move()
    {
        var volume = VolumeOf(Slider.Value);
        if (IsMusic)
        {
            Options.ReflectionOptionBGMVOL(volume);
            QorSoundManager2.Instance.Alive()?.ChangeBGMVolume(volume / 100f);
            return;
        }
        Options.ReflectionOptionSEVOL(volume);
        Options.ReflectionOptionVOICEVOL(volume);
    }

    public void Release()
    {
        isHeld = false;
        Move();
        var volume = VolumeOf(Slider.Value);
        if (IsMusic)
        {
            Options.SetOptionBGM(1);
            Options.SetOptionBGMVOL(volume);
            return;
        }
        Options.SetOptionSE(1);
        Options.SetOptionSEVOL(volume);
        Options.SetOptionVOICE(1);
        Options.SetOptionVOICEVOL(volume);
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.Yes, 1, 1);
    }

    /// <summary>Never 0, because the switch in the settings mutes the sound.</summary>
    internal static int VolumeOf(float slider) => (int)(slider * 99) + 1;

    /// <summary>The same volume may have another bar, as in the menu for the other way of holding the screen.</summary>
    protected override void FrameStep()
    {
        if (!isHeld && Options.Alive() != null)
            Slider.Value = Volume / 100f;
    }
}
