namespace Vantoria.Game.Battle.Results;

/// <summary>A cut-in of the result: a title, the reward, a tap, and stars that fly to the player's strength.</summary>
public abstract class ResultCutIn : Component
{
    const float StatusDelay = 0.1f, SoundDelay = 0.2f, TapDelay = 0.1f;

    /// <summary>A star has arrived; until it has been seen the page waits.</summary>
    const float StarTime = 0.7f;

    /// <summary>Characters that fit in the middle, and the width of each one more.</summary>
    const int MiddleLength = 11;
    const float CharacterWidth = -8.3f;

    public QorBattleResultTweenController titleTweenController, statusTweenController;

    /// <summary>Page at which the stars arrive; null on other screens.</summary>
    public QorBattleResultController? ResultController;

    public Transform? targetAttack, targetHp;

    /// <summary>The player.</summary>
    public QorBattleRouletteIcon? characterIcon;

    public string soundAssetPath = "", soundEndAssetPath = "";
    public float soundVolume = 1, soundEndVolume = 1;

    /// <summary>Strength as the player has last read it: each cut-in adds what it brings.</summary>
    internal static (int Attack, int Hp) Counted;

    internal bool isAnime, isAnimeStarAttack, isAnimeStarHp, enableTap;

    ClosedCutInDelegate? closedMessage;

    PositionTween? openTitleTween, closeTitleTween, openStatusTween, closeStatusTween;

    public virtual bool IsAnimation() => isAnime || isAnimeStarAttack || isAnimeStarHp;

    public bool IsAnimationIsAnimeOnly() => isAnime;

    /// <summary>Heard when the cut-in has left the screen.</summary>
    public void closed() => closedMessage?.Invoke();

    public void endAnimation() => isAnime = false;

    void startStatus()
    {
        openStatusTween.Alive()?.Restart();
        CallLater(nameof(showed), TapDelay);
    }

    void startSound() => Play(soundAssetPath, soundVolume);

    void showed() => enableTap = true;

    internal void EndStarAttack()
    {
        ResultController.Alive()?.AddMasterBonusAttack(TakeGain(isAttack: true));
        CallLater(nameof(EndStarAttackPerfrom), StarTime);
    }

    internal void EndStarHp()
    {
        ResultController.Alive()?.AddMasterBonusHeart(TakeGain(isAttack: false));
        CallLater(nameof(EndStarHpPerfrom), StarTime);
    }

    void EndStarAttackPerfrom() => isAnimeStarAttack = false;

    void EndStarHpPerfrom() => isAnimeStarHp = false;

    void inputTouchDownEvent(Vector2 position)
    {
        if (!enableTap || QorPopUpManager.Instance?.CheckDrawPopUp() == true)
            return;
        enableTap = false;
        Play(soundEndAssetPath, soundEndVolume);
        SendStars();
        closeTitleTween.Alive()?.Restart();
        closeStatusTween.Alive()?.Restart();
        isAnime = false;
        Leave();
    }

    protected override void EnableStep() => QorInputManager.inputTouchDownEvent += inputTouchDownEvent;

    protected override void DisableStep() => QorInputManager.inputTouchDownEvent -= inputTouchDownEvent;

    protected override void CreationStep()
    {
        (openTitleTween, closeTitleTween) = (titleTweenController.openTween, titleTweenController.closeTween);
        (openStatusTween, closeStatusTween) = (statusTweenController.openTween, statusTweenController.closeTween);
    }

    protected abstract void SendStars();

    /// <summary>Increase that a star brings.</summary>
    protected abstract int TakeGain(bool isAttack);

    /// <summary>Called after the tap.</summary>
    protected virtual void Leave() { }

    protected void Open(ClosedCutInDelegate? message)
    {
        isAnime = true;
        isAnimeStarAttack = isAnimeStarHp = enableTap = false;
        closedMessage = message;
        // The opening tweens come last, because they decide where the cut-in stands now.
        foreach (var tween in (ReadOnlySpan<PositionTween?>)[closeTitleTween, closeStatusTween, openStatusTween, openTitleTween])
            tween.Alive()?.Reset();
        openTitleTween.Alive()?.Restart();
        CallLater(nameof(startStatus), StatusDelay);
        CallLater(nameof(startSound), SoundDelay);
    }

    protected void ShowCharacter()
    {
        var job = User.CharaInfo?.charaJob ?? 0;
        characterIcon.Alive()?.SetIconJob(job, false);
        characterIcon.Alive()?.SetAttribute(QorGenericFunction.Instance.CheckOpenRank6() ? QorGenericFunction.Instance.GetCharaAttributeID(job) : -1);
    }

    protected void SendStar(QorResultIcon? star, Transform? target, string arrival) =>
        star.Alive()?.getAction2(target, Object, arrival, (int)QorResultIcon.EFFECT_TYPE.BAR_TO_EXP);

    /// <summary>Text with the old value, the new one, and the gain in red.</summary>
    protected static string Gain(int before, int gain) => $"{before:N0} ⇒ {before + gain:N0} ([f05f05]+{gain:N0}[-])";

    /// <summary>Keeps icons and texts together in the middle.</summary>
    protected static float LeftOf(string first, string second) => (Math.Max(Letters(first), Letters(second)) - MiddleLength) * CharacterWidth;

    /// <summary>The signs between thousands take next to no room.</summary>
    static int Letters(string text) => text.Length - text.Count(letter => letter == ',');

    protected static void MoveTo(Component? part, float? x, float? y)
    {
        if (part.Alive()?.Transform is not { } place)
            return;
        var old = place.LocalPosition;
        place.LocalPosition = new(x ?? old.X, y ?? old.Y, old.Z);
    }

    static void Play(string sound, float volume)
    {
        if (sound != "")
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(sound, volume, 1);
    }
}
