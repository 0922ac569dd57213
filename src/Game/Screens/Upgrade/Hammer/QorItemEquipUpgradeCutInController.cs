using System.Collections;

namespace Vantoria.Game.Screens.Upgrade.Hammer;

/// <summary>
/// Shows the upgrade of many items by one hammer: they move past the anvil, each is struck, and then a card sums up the player's gain.
/// </summary>
public class QorItemEquipUpgradeCutInController : Component
{
    const float HeadlineTime = 0.5f, LeaveTime = 0.4f, CardTime = 0.4f;

    /// <summary>Longest time between two items; many items share one long roll, or a short one when the player skips animations.</summary>
    const float SlowestStrike = 0.3f, LongRoll = 3, ShortRoll = 0.8f;

    const float Fall = 0.05f;

    /// <summary>Rise of the strikes' pitch from item to item.</summary>
    const float Rise = 0.02f;

    public AlphaTween mask;
    public PositionTween headline, leaving;

    /// <summary>Carries the things; the first one lies over the anvil.</summary>
    public SceneObject Belt;
    public IconPlace[] Things = [];
    public float Pitch;

    /// <summary>Over the thing that is struck.</summary>
    public AlphaTween flash;
    public RotationTween hammer;
    public ThingToy hammerToy;
    public ParticleSystem sparks;
    public string strikeSound = "", cardSound = "";

    public ScaleTween card;
    public ValueChange Attack, HP;
    public QorItemEquipUpgradeExpUpController Experience;

    /// <summary>Below the card, once a tap closes it.</summary>
    public SceneObject goOnHint;

    List<int> items = [];
    float along;
    bool isRolling, canLeave;

    /// <param name="before">The player's values before the upgrade.</param>
    internal void Begin(int hammerItem, List<int> items, PlayerStrength before, PlayerStrength after, long learned)
    {
        this.items = items;
        Compare(Attack, before.Attack, after.Attack);
        Compare(HP, before.Health, after.Health);
        Experience.Begin(before.Level, before.Experience, learned);
        mask.Restart();
        headline.Restart();
        card.Object.SetActive(false);
        hammerToy.Show(hammerItem);
        for (var i = 0; i < Things.Length; i++)
        {
            if (i < items.Count)
                Things[i].Show(items[i], User.GetItemLevel(items[i]));
        }
        StartRoutine(nameof(Play), Play());

        static void Compare(ValueChange value, int before, int after)
        {
            if (before == after)
                value.Show(after);
            else
                value.Show(before, after);
        }
    }

    /// <summary>Called by a tap and the back key: skips to the card, then to its final numbers, then closes it.</summary>
    internal void GoOn()
    {
        if (QorPopUpManager.Instance.Alive()?.CheckDrawPopUp() == true)
            return;
        if (isRolling)
        {
            StopRoutine(nameof(Play));
            StartRoutine(nameof(Play), Sum());
        }
        else if (Experience.IsFilling && canLeave)
            Experience.Finish();
        else if (canLeave)
        {
            canLeave = false;
            goOnHint.SetActive(false);
            StartRoutine(Leave());
        }
    }

    protected override void EnableStep() => QorInputManager.inputTouchDownEvent += Touch;

    protected override void DisableStep() => QorInputManager.inputTouchDownEvent -= Touch;

    protected override void FrameStep()
    {
        // The belt follows the hammer without a jolt.
        var place = Belt.Transform.LocalPosition;
        Belt.Transform.LocalPosition = place with { X = Maths.Lerp(place.X, -along * Pitch, Math.Min(Time.Frame * 18, 1)) };
    }

    void Touch(Vector2 place) => GoOn();

    IEnumerator Play()
    {
        yield return Wait.Seconds(HeadlineTime);
        isRolling = true;
        var pace = Math.Min((User.GetUpgradePerformSkipSetting() ? ShortRoll : LongRoll) / items.Count, SlowestStrike);
        for (var i = 0; i < items.Count; i++)
        {
            along = i;
            hammer.Restart();
            if (pace > Fall)
                yield return Wait.Seconds(Fall);
            flash.Restart();
            sparks.Play();
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(strikeSound, 1, 1 + i * Rise);
            yield return Wait.Seconds(pace > Fall ? pace - Fall : pace);
        }
        yield return StartRoutine(Sum());
    }

    IEnumerator Sum()
    {
        // All of them together, in the middle.
        hammerToy.Remove();
        (isRolling, along) = (false, (items.Count - 1) / 2f);
        card.Object.SetActive(true);
        card.Restart();
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(cardSound, 1, 1);
        yield return Wait.Seconds(CardTime);
        canLeave = true;
        goOnHint.SetActive(true);
    }

    IEnumerator Leave()
    {
        leaving.Restart();
        mask.Play(forward: false);
        yield return Wait.Seconds(LeaveTime);
        MasterHelp.Show();
        Destroy(Object);
    }
}
