using System.Globalization;

namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>One of the things that can be heard: its switch and its volume. Both are heard at once.</summary>
public class OptionVolume : Component
{
    /// <summary>Seconds after a tap on the switch in which it stays as it is.</summary>
    const float SwitchPause = 1;

    /// <summary>Height of the band behind the slider, at rest and while it is held.</summary>
    const float RestingBand = 50, HeldBand = 110;

    const float Hidden = 0.01f, OffAlpha = 0.35f;

    static readonly Color offColor = new(0.5647059f, 0.5647059f, 0.5647059f, 1);

    public Kind Channel;
    public QorOtherBase Page;
    public CheckBox Switch;
    public Slider Slider;
    public BoxCollider SliderCollider;
    public Label Volume;

    /// <summary>Grows while the slider is held, so that a finger does not hide it.</summary>
    public SlicedSprite Band;

    /// <summary>Over the finger: the volume while it changes.</summary>
    public SceneObject Bubble;
    public Label BubbleVolume;

    /// <summary>One of them is heard when the volume of the voices has changed.</summary>
    public string[] SampleVoiceList = ["P_Sample_voice_001", "P_Sample_voice_002"];

    int volume = 100;
    bool isLocked;

    Color onColor;
    int sampleVoice = -1;

    public enum Kind
    {
        BGM = 0,
        SE = 1,
        VOICE = 2,
    }

    static QorOptionSettings Options => QorOptionSettings.Instance;

    static QorSoundManager2 Sounds => QorSoundManager2.Instance;

    public void Show()
    {
        (Switch.IsChecked, volume) = Channel switch
        {
            Kind.BGM => (Options.GetOptionBGM(), Options.GetOptionBGMVOL()),
            Kind.SE => (Options.GetOptionSE(), Options.GetOptionSEVOL()),
            _ => (Options.GetOptionVOICE(), Options.GetOptionVOICEVOL()),
        };
        Slider.Value = volume / 100f;
        isLocked = false;
        Bubble.Scaled(Hidden, Hidden).SetActive(false);
        Band.Transform.LocalScale = Band.Transform.LocalScale with { Y = RestingBand };
        Band.Alpha = 0.5f;
        ShowVolume();
    }

    public void TapSwitch()
    {
        if (isLocked)
        {
            Switch.IsChecked = !Switch.IsChecked;
            return;
        }
        isLocked = true;
        CallLater(nameof(Unlock), SwitchPause);
        var (isOn, number) = (Switch.IsChecked, Switch.IsChecked ? 1 : 0);
        switch (Channel)
        {
            case Kind.BGM:
                Options.SetOptionBGM(number);
                PlayMusic(isOn);
                break;
            case Kind.SE:
                Options.SetOptionSE(number);
                Options.ReflectionOptionSE(isOn);
                break;
            default:
                Options.SetOptionVOICE(number);
                Options.ReflectionOptionVOICE(isOn);
                break;
        }
        ShowVolume();
    }

    public void Unlock() => isLocked = false;

    public void Press()
    {
        if (Page.IsPlayPerform())
            return;
        Grow(HeldBand, 0.1f, 1);
        Bubble.SetActive(true);
        Tween.Stop(Bubble);
        Tween.Scale(Bubble, new() { From = new Vector3(Hidden, Hidden, 1), To = Vector3.One, Time = 0.2f, Ease = EaseType.easeOutBounce });
        ShowVolume();
    }

    public void Move()
    {
        if (Page.IsPlayPerform())
            return;
        volume = VolumeBar.VolumeOf(Slider.Value);
        ShowVolume();
        if (Channel == Kind.BGM)
            Sounds.ChangeBGMVolume(volume / 100f);
    }

    public void Release()
    {
        if (Page.IsPlayPerform())
            return;
        Grow(RestingBand, 0.08f, 0.5f);
        Tween.Scale(Bubble,
            new() { To = new Vector3(Hidden, Hidden, 1), Time = 0.1f, Ease = EaseType.easeOutCubic, Completed = () => Bubble.SetActive(false) });
        switch (Channel)
        {
            case Kind.BGM:
                Options.SetOptionBGMVOL(volume);
                Options.ReflectionOptionBGMVOL(volume);
                // Music that was just coming in did not heed the slider.
                Sounds.ChangeBGMVolume(volume / 100f);
                if (!Sounds.CheckPlayBGM())
                    PlayMusic(Switch.IsChecked);
                break;
            case Kind.SE:
                Options.SetOptionSEVOL(volume);
                Options.ReflectionOptionSEVOL(volume);
                Sounds.PlayPresetSe(ButtonSounds.Yes, 1, 1);
                break;
            default:
                Options.SetOptionVOICEVOL(volume);
                Options.ReflectionOptionVOICEVOL(volume);
                if (sampleVoice >= 0)
                    Sounds.Stop(sampleVoice, 0);
                sampleVoice = Sounds.PlayAssetVoice(SampleVoiceList[Rand.Range(0, SampleVoiceList.Length)], 1, 1);
                break;
        }
    }

    protected override void CreationStep() => onColor = Volume.Color;

    /// <summary>The page may be left while the slider is held: only what the player lets go of is kept.</summary>
    protected override void DisableStep()
    {
        if (Channel == Kind.BGM && Sounds.Alive() is { } sounds)
            sounds.ChangeBGMVolume(sounds.bgmMasterVolume);
    }

    static void PlayMusic(bool isOn)
    {
        Options.ReflectionOptionBGM(isOn);
        if (isOn)
            Rules.ChangeWorldMapBGM(true, null, true);
        else
            QorSpecialItemBGMManager.Instance.Alive()?.StopAllBGMCoroutine();
    }

    void Grow(float height, float time, float alpha)
    {
        Tween.Scale(Band.Object, new() { To = Band.Transform.LocalScale with { Y = height }, Time = time, Ease = EaseType.easeOutCubic });
        Band.Alpha = alpha;
    }

    void ShowVolume()
    {
        Volume.Text = BubbleVolume.Text = volume.ToString(CultureInfo.InvariantCulture);
        Bubble.Transform.LocalPosition = Bubble.Transform.LocalPosition with { X = Slider.Transform.LocalPosition.X + Slider.Thumb!.LocalPosition.X };
        Volume.Color = Switch.IsChecked ? onColor : offColor;
        SliderCollider.Enabled = Switch.IsChecked;
        // What can't be moved doesn't look as if it could.
        foreach (var part in (ReadOnlySpan<Transform>)[Slider.Foreground!, Slider.Thumb!])
            part.Object.Get<Widget>()!.Alpha = Switch.IsChecked ? 1 : OffAlpha;
    }
}
