namespace Vantoria.Game.Ui;

/// <summary>
/// Asks for a number. The slider, the arrows, the text field and the reel all change the same value, and its price or profit is shown before the
/// confirmation.
/// </summary>
public abstract class CountWindow : Component
{
    /// <summary>Seconds in which the shown number reaches the chosen one.</summary>
    const float RollTime = 2f / 3;

    /// <summary>Seconds, and how dark it becomes behind a window.</summary>
    const float MaskTime = 0.2f, Dark = 0.5f;

    public PositionTween DialogTween;
    public Slider ItemNumSetSlider;
    public Label InputLabel;
    public TextInput? Input;
    public QorDramReel? DramReel;

    /// <summary>Masks behind the window (ma) and behind the reel (ma2).</summary>
    public QorMaskAnimation? ma, ma2;

    internal bool DrawDialog;

    /// <summary>The shown number, which counts towards the chosen one.</summary>
    float told;

    float rollSpeed;

    float restsUntil;

    internal int Count { get; private set; }

    /// <summary>Largest number that can be chosen.</summary>
    internal int Most { get; private set; }

    /// <summary>Value of the full slider: the player's stock, even if not all of it is needed.</summary>
    internal int Whole { get; private set; } = 1;

    /// <summary>Whether its buttons are blocked, since it slides or the reel covers it.</summary>
    internal bool IsBusy => !DrawDialog || DialogTween.Enabled || DramReel.Alive() is { } reel && (reel.DrawDramReel || reel.DramReelTweeen.Enabled);

    // The price is seen before a tap on the button ends the typing and pays it.
    protected override void CreationStep() => Input.Alive()?.Changed.Add(OnItemNumToNuseSubmit);

    protected override void FrameStep()
    {
        if (told == Count)
            return;
        var before = MathF.Ceiling(told);
        told = Maths.MoveTowards(told, Count, rollSpeed * Time.Frame);
        if (MathF.Ceiling(told) != before || told == Count)
            Tell((int)MathF.Ceiling(told));
    }

    public void OnSliderUseNumberChange(float value)
    {
        if (float.IsFinite(value))
            Choose((int)MathF.Round(value * Whole));
    }

    public void TapArrowButton(SceneObject button) => Choose(Count + (button.Name == "ArrowButtonR" ? 1 : -1));

    /// <summary>Parses the typed number: empty counts as 1, invalid text as the maximum.</summary>
    public void OnItemNumToNuseSubmit(string text) => Choose(text == "" ? 1 : int.TryParse(text, out var number) ? number : Most);

    public void TapNumInput()
    {
        if (IsBusy || DramReel == null)
            return;
        ma2.Alive()?.StartMask(MaskTime, Dark);
        DramReel.SetDramReel(Most, Count, false, Object, nameof(GetDramReelVal));
    }

    /// <summary>Called by the reel when it closes; after a cancel it has the number from before.</summary>
    public void GetDramReelVal()
    {
        ma2.Alive()?.CloseMask(MaskTime);
        Choose(DramReel!.GetVal());
    }

    public void TapOKButton()
    {
        if (!IsBusy && Time.Now >= restsUntil)
            Confirm(Count);
    }

    public void TapCancelButton()
    {
        if (!IsBusy)
            CloseDialog();
    }

    /// <summary>The back key closes the reel first, then the window. False when neither is open.</summary>
    internal bool GoBack()
    {
        if (!DrawDialog)
            return false;
        if (DramReel.Alive() is { DrawDramReel: true } reel)
            reel.TapCancelButton();
        else
            TapCancelButton();
        return true;
    }

    public virtual void CloseDialog()
    {
        DrawDialog = false;
        ma.Alive()?.CloseMask(MaskTime);
        DialogTween.Play(forward: false);
    }

    /// <param name="whole">Value of the full slider.</param>
    protected void Open(int count, int most, int whole)
    {
        (Count, told, Most, Whole) = (count, count, Math.Max(most, 0), Math.Max(whole, 1));
        (DrawDialog, restsUntil) = (true, Time.Now + SecondClick.Seconds);
        ma.Alive()?.StartMask(MaskTime, Dark);
        DialogTween.Play();
        ShowCount();
        Tell(count);
    }

    /// <summary>Shows the price and profit of this number.</summary>
    protected abstract void Tell(int count);

    /// <summary>The player wants so many. The window stays until <see cref="CloseDialog"/>.</summary>
    protected abstract void Confirm(int count);

    protected virtual int Limit(int count) => Math.Clamp(count, 0, Most);

    protected void Choose(int count)
    {
        Count = Limit(count);
        rollSpeed = Math.Abs(Count - told) / RollTime;
        ShowCount();
    }

    void ShowCount()
    {
        // Not under the player's fingers.
        if (Input.Alive()?.Selected != true)
        {
            var number = Count.ToString();
            InputLabel.Text = number;
            Input.Alive()?.Text = number;
        }
        ItemNumSetSlider.Value = (float)Count / Whole;
    }
}
