/*
 * Plays the show of one received item. Init checks the parts, puts up the mask, rewinds the tweens
 * and starts startEvent, which fills in the item's data and brings message, icon, stars and rank
 * effects in timed steps. An early touch only shortens the first waits; once EnableTap is set, a
 * touch stops startEvent and runs endEvent, which tells the receiver and, with AutoDeleteFlag,
 * releases the object. SetFinishEventReceiver belongs before Init, because an Init that fails
 * reports its end at once.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Hud;

/// <summary>Shows one thing that the player has just been given, until the screen is touched.</summary>
public partial class QorTicketGetPerform : Component
{
    /// <summary>
    /// EndTime runs from the touch to the finish call, SlideTime from there to the release.
    /// </summary>
    const float EndTime = 0.1f, SlideTime = 0.45f;

    /// <summary>After a touch has brought the thing, until the next one ends the show.</summary>
    const float TouchPause = 0.1f;
    /// <summary>
    /// Scales of the amount's label, chosen by the length of the text with its sign: "×99" has
    /// three characters and gets 60, "×100" has four and gets 50.
    /// </summary>
    const float LongAmountSize = 50, AmountSize = 60, SubIconSize = 1.8f;

    // The two parts of the line that tells of it.
    public Tweener? messageItemTweener, messageGetOfItemTweener;
    public Sprite? messageItemSprite, messageGetOfItemSprite;
    public string labelSkillAssetPath = "";

    public ScaleTween? itemIconTweener;
    public Transform? itemIconTransform;
    public Sprite? itemIconSprite, SubIcon;
    public Label? itemNameLabel, itemClearanceLabel;

    /// <summary>Marks items that the player gets for the first time.</summary>
    public ScaleTween? newSpriteTweener;

    /// <summary>Carries the show away.</summary>
    public PositionTween? endMoveTweener;

    public SceneObject? MaskObject;
    public Tweener? MaskObjectTween;

    /// <summary>Each may have a skill manager for its effect.</summary>
    public SceneObject?[] starObjects = [];

    public Sprite[] StarSprite = [];
    public int starDistance;
    public float starPopInterval_s;
    public string starSkillAssetPath = "";

    /// <summary>Seen while the show waits for a touch.</summary>
    public SceneObject? goOnHint;

    public string soundEndAssetPath = "";
    public float soundEndVolume = 1;

    /// <summary>Used when the show is tried out again.</summary>
    public bool debugPlayAutoDelete;

    int ticketItemId;

    /// <summary>A touch has asked for the thing before it was there.</summary>
    bool isHurried;

    SceneObject? eventReceiver;
    /// <summary>
    /// Empty when nobody is to be told.
    /// </summary>
    string callWhenFinished = "";

    /// <summary>Stars less one.</summary>
    public int Rank { get; private set; }

    /// <summary>
    /// True from Init until FinishPerform, so it is false already while the show slides away.
    /// </summary>
    public bool PlayFlag { get; private set; }

    public bool AutoDeleteFlag { get; private set; }

    /// <summary>A touch ends the show.</summary>
    public bool EnableTap
    {
        get;
        private set
        {
            field = value;
            goOnHint.Alive()?.SetActive(value);
        }
    }

    /// <summary>
    /// New means that the category passes CheckStackItem and the player's status has no entry for
    /// the item. Without a status manager the entry is null too, so such an item counts as new.
    /// </summary>
    bool IsNew => Rules.CheckStackItem(User.GetItemCategory(ticketItemId))
        && QorUserStatusManager.Instance.Alive()?.GetItemInfo(ticketItemId) == null;

    /// <summary>
    /// The event belongs to the class, not to an object, so DisableStep has to take the handler off
    /// again; otherwise touches would still reach a disabled show.
    /// </summary>
    protected override void EnableStep() => QorInputManager.inputTouchDownEvent += Touch;

    protected override void DisableStep() => QorInputManager.inputTouchDownEvent -= Touch;

    public void SetFinishEventReceiver(SceneObject? go, string callMethodName) => (eventReceiver, callWhenFinished) = (go, callMethodName);

    public bool Init(int itemId, bool autoDelete)
    {
        // Kept in a field because startEvent, IsNew and DebugReStart read it later.
        ticketItemId = itemId;
        return Init(autoDelete);
    }

    /// <returns>False when the show lacks a part; its end is told all the same.</returns>
    public bool Init(bool autoDelete)
    {
        if (!IsComplete())
        {
            Log.Error("Object None");
            GiveUp();
            return false;
        }
        (AutoDeleteFlag, PlayFlag, EnableTap, isHurried) = (autoDelete, true, false, false);
        Restrict(true);
        ReSetTweener();
        // Started under its name so that Touch can stop it.
        StartRoutine(nameof(startEvent), startEvent());
        return true;
    }

    public bool IsPlay() => PlayFlag;

    public void Release()
    {
        Restrict(false);
        // Comes before ResetFlash, or FlashStars could light the stars again after they were
        // reset.
        StopRoutines();
        ResetFlash();
        Destroy(Object);
    }

    public void DebugReStart() => Init(debugPlayAutoDelete);

    void TestCallBackCheck() => Log.Write(nameof(TestCallBackCheck));

    /// <summary>Stars appear from the middle outwards, by turns on both sides.</summary>
    /// <param name="turn">From 0.</param>
    internal static int StarAt(int rank, int turn)
    {
        // Rank 4 gives 2, 1, 3, 0, 4 and rank 3 gives 1, 2, 0, 3. Turns 0 to rank meet each index
        // from 0 to rank once; an even rank goes to the lower side first, an odd one to the upper.
        var isFirstSide = turn % 2 == 1;
        var side = isFirstSide == (rank % 2 == 0) ? -1 : 1;
        return rank / 2 + side * ((turn + 1) / 2);
    }

    internal void Touch(Vector2 position)
    {
        // Set before the test, because a touch that can't end the show yet still has to shorten
        // the waits of startEvent.
        isHurried = true;
        if (!EnableTap)
            return;
        // Cleared at once, so that a second touch can't start endEvent again.
        EnableTap = false;
        StopRoutine(nameof(startEvent));
        StartRoutine(nameof(endEvent), endEvent());
        if (soundEndAssetPath != "")
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(soundEndAssetPath, soundEndVolume, 1);
    }

    bool IsComplete()
    {
        var hasStars = true;
        for (var i = 0; i < starObjects.Length; i++)
        {
            // A missing star makes the show incomplete, while a star without a tween is only
            // logged: it is shown but doesn't pop.
            hasStars &= starObjects[i] != null;
            if (starObjects[i].Alive() is { } star && star.Get<Tweener>() == null)
                Log.Error($"Star {i} has no tween");
        }
        // Parts that are left out here, such as MaskObjectTween or SubIcon, are checked for null
        // where they are used. The listed ones are mostly used without a check, so a new part of
        // that kind belongs in the list.
        return hasStars && !Array.Exists((object?[])
        [
            messageItemTweener, messageGetOfItemTweener, messageItemSprite, messageGetOfItemSprite, itemIconTweener, itemIconSprite, itemNameLabel,
            itemClearanceLabel, newSpriteTweener, endMoveTweener, MaskObject,
        ], part => part == null);
    }

    void ReSetTweener()
    {
        foreach (var tween in (ReadOnlySpan<Tweener?>)[messageItemTweener, messageGetOfItemTweener, itemIconTweener,
            newSpriteTweener, endMoveTweener])
            ToStart(tween);
        foreach (var star in starObjects)
            ToStart(star!.Get<Tweener>());

        static void ToStart(Tweener? tween)
        {
            if (tween == null)
                return;
            // Goes back to the start and is then held there until startEvent plays it.
            tween.Restart();
            tween.Enabled = false;
        }
    }

    IEnumerator startEvent()
    {
        ResetFlash();
        // Init returns true even if this fails, so the caller learns of an unknown item only from
        // the finish call.
        if (!SettingStart(ticketItemId))
        {
            Log.Error("ItemDataError");
            GiveUp();
            yield break;
        }
        yield return UnlessHurried(0.1f);
        messageItemTweener!.Play();
        messageGetOfItemTweener!.Play();
        Effect(messageItemSprite!.Object, labelSkillAssetPath);
        yield return UnlessHurried(0.35f);
        if (isHurried)
        {
            // What the thing lies on is there before it.
            messageItemTweener.Settle();
            messageGetOfItemTweener.Settle();
        }
        itemIconTweener!.Play();
        // Gives a hurried player a moment to see the icon before the next touch can end the show.
        if (isHurried)
            yield return Wait.Seconds(TouchPause);
        // From here on a touch may cut off the steps that follow.
        EnableTap = true;
        yield return Wait.Seconds(0.2f);
        if (IsNew)
            newSpriteTweener!.Play();
        yield return Wait.Seconds(0.3f);
        // Rank + 1 stars pop up, or none if the list is empty.
        for (var turn = 0; turn <= Rank && turn < starObjects.Length; turn++)
        {
            var star = starObjects[StarAt(Rank, turn)]!;
            star.Get<Tweener>()?.Play();
            Effect(star, starSkillAssetPath);
            yield return Wait.Seconds(starPopInterval_s);
        }
        yield return Wait.Seconds(0.3f);
        ShowRank();
    }

    IEnumerator UnlessHurried(float seconds)
    {
        // Looks once a frame, and doesn't wait if a touch has come before.
        for (var end = Time.Now + seconds; Time.Now < end && !isHurried;)
            yield return null;
    }

    bool SettingStart(int itemId)
    {
        // Tested first, so that an unknown id changes no label and no star.
        if (!Tables.ContainsId("itemdatas", itemId))
            return false;
        // More stars than this are not painted.
        Rank = Math.Clamp(User.GetItemRank(itemId), 0, Math.Max(starObjects.Length - 1, 0));
        messageItemSprite!.Enabled = messageGetOfItemSprite!.Enabled = true;
        itemIconTransform.Alive()?.LocalPosition = Vector3.Zero;
        itemNameLabel!.Text = Tables.GetItemNameFromID(itemId);
        var amount = AmountOf(itemId);
        itemClearanceLabel!.Text = amount;
        if (amount != "")
        {
            var size = amount.Length > 3 ? LongAmountSize : AmountSize;
            itemClearanceLabel.Transform.LocalScale = new(size, size, 1);
        }
        QorIconManager2.Instance.Alive()?.ApplyIcon(itemIconSprite, User.GetIconID(itemId));
        if (SubIcon != null)
            Rules.UpdateDressSubParamIcon(itemId, SubIcon, SubIconSize);
        // Needs Rank, which was set above.
        PlaceStars();
        return true;
    }

    /// <summary>
    /// Only these four kinds of ticket show an amount, and only from two upwards; otherwise the
    /// text is empty.
    /// </summary>
    static string AmountOf(int itemId) =>
        (ItemCategory)User.GetItemCategory(itemId)
            is ItemCategory.ContinueTicket or ItemCategory.FriendTicket or ItemCategory.PremiumTicket or ItemCategory.SLOT_REDRAW_TICKET
        && User.GetItemClearance(itemId) is > 1 and var count ? $"×{count}" : "";

    void PlaceStars()
    {
        Rules.UpdateRankStarSpriteIconBig(Rank, StarSprite);
        // Centres the row: with Rank 4 and a distance of 50 it starts at −100, and the stars stand
        // at −100, −50, 0, 50 and 100.
        var x = Rank * starDistance / -2;
        for (var i = 0; i < starObjects.Length; i++)
        {
            var star = starObjects[i]!;
            star.SetActive(i <= Rank);
            star.Transform.LocalPosition = star.Transform.LocalPosition with { X = x + i * starDistance };
        }
    }

    IEnumerator endEvent()
    {
        endMoveTweener!.Play();
        MaskObjectTween.Alive()?.Play(false);
        yield return Wait.Seconds(EndTime);
        // It leaves while what lies below is in use again.
        MaskObject.Alive()?.Get<Collider>()?.Enabled = false;
        // Told before the slide is over. Without AutoDeleteFlag the object then stays until its
        // owner calls Release.
        FinishPerform();
        yield return Wait.Seconds(SlideTime);
        if (AutoDeleteFlag)
            Release();
    }

    void FinishPerform()
    {
        // Cleared before the message goes out, so that a receiver that asks IsPlay gets false.
        PlayFlag = false;
        if (callWhenFinished != "")
            eventReceiver.Alive()?.Send(callWhenFinished, this);
    }

    void GiveUp()
    {
        // Before Release, which destroys the object that the message hands over.
        FinishPerform();
        Release();
    }

    /// <summary>Nothing below the show is touched.</summary>
    void Restrict(bool sw)
    {
        MaskObject.Alive()?.SetActive(sw);
        MaskObject.Alive()?.Get<Collider>()?.Enabled = sw;
        if (sw)
            MaskObjectTween.Alive()?.Restart();
    }

    static void Effect(SceneObject o, string path)
    {
        if (path != "")
            o.Get<QorSkillManager2>()?.ExecMainAssetSkill(path);
    }
}
