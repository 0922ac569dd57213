using SLOT_STATE = Vantoria.Game.Data.Running.QorCasinoSlotData.SLOT_STATE;

namespace Vantoria.Game.Screens.Casino.Reels;

// How much is bet, and the levers. Bets change only while the reels rest.
public partial class QorCasinoSlotScene
{
    /// <summary>The four steps of a bet, separated by $.</summary>
    const int RatesText = 800009920;

    const int LacksStaminaText = 20000127, LacksMedalsText = 20000128, AutoText = 2021207, StopText = 2021219;

    const string Raised = "P_SE_Casino_Common_Button1", Lowered = "P_SE_Casino_Common_Button2", Limit = "P_SE03_032",
        Begun = "P_SE_Casino_Slot_Start";

    /// <summary>Seconds for which a button is held before it goes on by itself.</summary>
    const float HoldTime = 0.3f;

    public Label labelBet;

    /// <summary>The number swells when it can't grow.</summary>
    public ScaleTween tweenBet;

    public QorCasinoButtonHoldPress holdPlusButton, holdMinusButton;

    /// <summary>Starts one spin; shows its price.</summary>
    public PriceButton Lever;

    /// <summary>Many of them.</summary>
    public ImageButton AutoButton;

    public Label AutoLabel;

    /// <summary>Why the lever rests, on the plate for what was won.</summary>
    public SceneObject NoMedals, NoStamina;

    /// <summary>More, less and the odds: they wait until the reels have come to rest.</summary>
    public ImageButton[] Aside = [];

    public QorCasinoWindowRate windowRate;
    public QorCasinoSlotDialogOdds dialogOdds;

    int[] arrayBetRate = [];
    float holdsFrom = float.MaxValue;

    /// <summary>Told by the held button, at first and then again and again.</summary>
    public void PressPlusButton() => Hold(TapPlusButtonAction);

    public void PressMinusButton() => Hold(TapMinusButtonAction);

    public void ReleaseButton() => holdsFrom = float.MaxValue;

    /// <summary>One spin.</summary>
    public void TapLever() => Begin(isAuto: false);

    /// <summary>Spin after spin until it is tapped again. The running one is played to its end.</summary>
    public void TapMainButton()
    {
        if (!Slot.isAutoPlay)
        {
            Begin(isAuto: true);
            return;
        }
        PlaySound(Limit);
        StopAuto();
    }

    /// <summary>Reels that spin by themselves leave no moment to go: the first step back ends that.</summary>
    protected override void StepBack(bool byKey)
    {
        if (Slot.isAutoPlay)
            TapMainButton();
        else
            base.StepBack(byKey);
    }

    public void TapRateButton()
    {
        if (!IsBusy)
            windowRate.Show(arrayBetRate, Casino.rateIndex);
    }

    /// <summary>Chosen in the window: the bet begins anew with one such step.</summary>
    internal void SetRate(int rateIndex)
    {
        Casino.rateIndex = rateIndex;
        SetBet(GetRate(rateIndex));
    }

    public void TapOddsButton()
    {
        if (!IsBusy)
            dialogOdds.Show();
    }

    void CreateRateArray()
    {
        arrayBetRate = [.. Tables.GetText(RatesText).Split('$').Select(part => int.TryParse(part, out var rate) ? rate : 0)];
        Casino.rateIndex = Math.Clamp(Casino.rateIndex, 0, arrayBetRate.Length - 1);
    }

    /// <summary>One step of the bet, or all medals if they are fewer.</summary>
    int FirstBet => (int)Math.Min(GetRate(Casino.rateIndex), User.CasinoMedal);

    int GetRate(int rateIndex) => arrayBetRate[rateIndex];

    void TapPlusButtonAction()
    {
        if (!SetBet(Casino.betMedal + GetRate(Casino.rateIndex)))
            holdPlusButton.PressCancel();
        else if (Casino.betMedal < Casino.maxBet)
            PlaySound(Raised);
        else
        {
            PlaySound(Limit);
            tweenBet.Restart();
            holdPlusButton.PressCancel();
        }
    }

    void TapMinusButtonAction()
    {
        Casino.betMedal = Math.Max(Casino.betMedal - GetRate(Casino.rateIndex), 0);
        ShowBet();
        RefreshMainButton();
        PlaySound(Casino.betMedal == 0 ? Limit : Lowered);
        if (Casino.betMedal == 0)
            holdMinusButton.PressCancel();
    }

    void Hold(Action step)
    {
        if (IsBusy)
            return;
        if (holdsFrom == float.MaxValue)
        {
            holdsFrom = Time.RealNow + HoldTime;
            step();
        }
        else if (Time.RealNow >= holdsFrom)
            step();
    }

    /// <returns>False when the player has too few medals for it.</returns>
    bool SetBet(int bet)
    {
        if (User.CasinoMedal < bet)
        {
            OfferTill(LacksMedalsText);
            return false;
        }
        Casino.betMedal = Math.Min(bet, Casino.maxBet);
        ShowBet();
        RefreshMainButton();
        return true;
    }

    void StopAuto()
    {
        Slot.isAutoPlay = false;
        RefreshMainButton();
    }

    void ShowBet()
    {
        labelBet.Text = Casino.betMedal.ToString();
        labelBet.Color = Casino.betMedal < Casino.maxBet ? Color.White : RoomColors.Worse;
    }

    void RefreshMainButton()
    {
        var rests = Slot.slotState == SLOT_STATE.SS_BET;
        if (rests && Casino.betMedal > 0)
            Lever.Show(Casino.betMedal, ReelGame.HasStamina ? User.CasinoMedal : 0);
        else
            Lever.Rest();
        NoStamina.SetActive(rests && !ReelGame.HasStamina);
        NoMedals.SetActive(rests && ReelGame.HasStamina && User.CasinoMedal < 1);
        AutoButton.NormalSprite = Slot.isAutoPlay ? "btn_back" : rests && ReelGame.CanPlay ? "btn_blue" : "btn_quiet";
        AutoLabel.Text = Tables.GetText(Slot.isAutoPlay ? StopText : AutoText);
        foreach (var button in Aside)
            button.IsEnabled = rests && !Slot.isAutoPlay;
    }

    void Begin(bool isAuto)
    {
        if (IsBusy)
            return;
        if (!ReelGame.CanPlay)
        {
            OpenMovePrizeDialog();
            return;
        }
        (Slot.isAutoPlay, Slot.slotState) = (isAuto, SLOT_STATE.SS_TAP_MAIN_BUTTON);
        PlaySound(Begun);
        RefreshMainButton();
        StartRoutine(Play());
    }

    /// <summary>Missing medals can be bought at the till, except for a raised bet.</summary>
    void OpenMovePrizeDialog()
    {
        if (!ReelGame.HasStamina)
            OfferTill(LacksStaminaText);
        else if (!ReelGame.HasMedals || User.CasinoMedal < 1)
            OfferTill(LacksMedalsText);
        else
        {
            SetBet(FirstBet);
            PlaySound(Raised);
            tweenBet.Restart();
        }
    }

    void OfferTill(int question) => QorPopUpManager.Instance.CreateDialog(DialogType.YES_NO, answer =>
    {
        QorPopUpManager.Instance.RemoveDialog();
        if (answer == CallBackType.YES)
            TapCasinoPurchaseButton();
    }, question, null);

    static void PlaySound(string sound) => QorSoundManager2.Instance.Alive()?.PlayAssetSe(sound, 1, 1);
}
