/*
 * Gives the menu's pages their layout, activation, slides and navigation. The main scene calls
 * Init after making a page, which hooks the end of the tween, runs ProcessInit and activates the
 * page; Show then runs ProcessStart. Go and TapBackButton lead to Forward and Reverse, which leave
 * the change to the main scene. That scene sets SelectTypeFlag and starts the tweens, and
 * PositionTweenEnd uses the flag to switch off the page that left. Without a main scene,
 * navigation does nothing and no page counts as moving.
 */
using System.Collections;

namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>A page of the Other menu: slides in over the page that led to it, and back out again.</summary>
public partial class QorOtherBase : Component
{
    /// <summary>
    /// Reverse goes to whatever prevOtherType holds; the way the player really came is not
    /// recorded.
    /// </summary>
    public OTHER_TYPE otherType, prevOtherType;
    public PositionTween? tweenPosition;

    /// <summary>The page has a layout for each way in which the screen is held.</summary>
    public bool useLayoutChange;

    public SceneObject? otherObjectH, otherObjectV;

    OTHER_TYPE nextOtherType;

    /// <summary>The page fills the width, without room for a figure beside it.</summary>
    public virtual bool TakesWholeRoom => false;

    public enum OTHER_SELECT_TYPE
    {
        OST_NONE_SELECT = 0,
        OST_SELECT = 1,
    }

    public enum OTHER_TYPE
    {
        OT_NONE = 0,
        OT_TOP = 1,
        OT_TAKEOVER = 2,
        OT_HOWTOPLAY = 3,
        OT_COPYRIGHT = 4,
        OT_CREDIT = 5,
        OT_OPTION_TOP = 6,
        OT_OPTION_LANGUAGE = 7,
        OT_OPTION_SOUND = 8,
        OT_OPTION_SCREEN_ROTATION = 9,
        OT_COLLECTION_TOP = 10,
        OT_COLLECTION_ITEM = 11,
        OT_COLLECTION_NPC = 12,
        OT_COLLECTION_STORY = 13,
        OT_DATA_DELETE = 14,
        OT_OPTION_RSS = 15,
        OT_PROFILE = 16,
        OT_FRAME_RATE = 17,
        OT_NOTICE_UNION_ITEM = 18,
        OT_SCREEN_SETTINGS = 19,
        OT_NOTICE_SETTINGS = 20,
        OT_LOCAL_NOTICE_SETTINGS = 21,
        OT_LOGIN_BONUS_SETTINGS = 22,
        OT_EVENTSTAGE_NOTIFICATION_SETTINGS = 23,
        OT_ITEM_MASTER_NOTICE = 24,
        OT_LIST = 25,
        OT_OTHER_NOTIFICATION_SETTINGS = 26,
        OT_EXP_GRANT_CONFIRMATION_SETTINGS = 27,
        OT_LOWRARE_ITEM_UPGRADE_CONFIRM_SETTING = 28,
        OT_FRONTIER_MOVE_WORLD_CONFIRM_SETTING = 29,
        OT_FRIEND_HELP_BONUS_SHOW_SETTING = 30,
        OT_SLOT_INFO_SHOW_SETTING = 31,
        OT_END_SEARCH_SHOW_SETTING = 32,
        OT_CAMERA_SETTING = 33,
        OT_BATTLE_DAMAGE_SIMPLE_SETTING = 34,
        OT_STAGE_SELECT_UI_SETTING = 35,
        OT_SSS_BONS_STAGE_SETTING = 36,
        OT_SLOT_SETTING = 37,
        OT_ENJOSY_SLOT_SKIP_SETTING = 38,
        OT_SLOT_SKIP_SETTING = 39,
        OT_EQUIP_RECOMMEND_NOTICE_SETTING = 40,
        OT_EQUIP_RECOMMEND_ITEM_LIST_SETTING = 41,
        OT_EQUIP_RECOMMEND_ITEM_DROP_SETTING = 42,
        OT_EQUIP_RECOMMEND_ITEM_DROP_DECK_SETTING = 43,
        OT_EQUIP_RECOMMEND_INTRUSION_BATTLE_SETTING = 44,
        OT_EQUIP_RECOMMEND_INTRUSION_BATTLE_ITEM_SETTING = 45,
        OT_EQUIP_RECOMMEND_INTRUSION_BATTLE_DECK_SETTING = 46,
    }

    /// <summary>Null for a page outside the menu.</summary>
    public QorOtherMainScene? OtherMainScene { get; private set; }

    /// <summary>
    /// The main scene sets this before it starts a slide. When the tween ends, OST_NONE_SELECT
    /// marks the page that left, and only that one is deactivated.
    /// </summary>
    public OTHER_SELECT_TYPE SelectTypeFlag { get; set; }

    protected static QorOptionSettings Options => QorOptionSettings.Instance;

    protected static QorPopUpManager PopUps => QorPopUpManager.Instance;

    /// <summary>A question is open, or pages move.</summary>
    protected bool IsWaiting => PopUps.CheckDrawPopUp() || IsPlayPerform();

    public virtual void Init(QorOtherMainScene? mainScene)
    {
        OtherMainScene = mainScene;
        // Must be set before the first slide: without this callback a page that left would stay
        // active and keep hearing the back key.
        if (tweenPosition != null)
            (tweenPosition.EventReceiver, tweenPosition.CallWhenFinished) = (Object, nameof(PositionTweenEnd));
        // Comes before Active, so that LayoutSetting already finds what ProcessInit has set up.
        ProcessInit();
        Active(true);
    }

    /// <summary>Once, when the page is made.</summary>
    public virtual void ProcessInit() { }

    /// <summary>Called each time the page is shown.</summary>
    public virtual void ProcessStart() { }

    public virtual void LayoutSetting(SCREEN_ACPECT screenAcpect)
    {
        if (useLayoutChange)
        {
            ActiveLayout(otherObjectH, screenAcpect == SCREEN_ACPECT.HORIZONTAL);
            ActiveLayout(otherObjectV, screenAcpect == SCREEN_ACPECT.VERTICAL);
        }
        // Follows the switch of layouts and runs even for a page with a single layout.
        PlaceAtEdges();
        Object.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
    }

    /// <summary>Objects that are anchored to the screen's edges can only be placed while the page is at its final position.</summary>
    void PlaceAtEdges()
    {
        // A page that comes back may still stand where its last slide ended, by default at y =
        // -1000. Edges placed from there would be wrong once it has slid in, so the page stands at
        // zero during the loop and then returns.
        var place = Transform.LocalPosition;
        Transform.LocalPosition = Vector3.Zero;
        foreach (var edge in Object.GetAllBelow<Anchor>(inactive: true))
        {
            edge.UiCamera = QorSceneManager.Instance.UICamera;
            edge.Apply();
        }
        Transform.LocalPosition = place;
    }

    public virtual void LayoutParameterReset() { }

    /// <summary>Back to the page before, unless something is still to be answered.</summary>
    public virtual void TapBackButton()
    {
        if (IsWaiting)
            return;
        PlayBackSound();
        Reverse();
    }

    public virtual void ProcessWaitStart() { }

    public virtual void AllRecycleItemIcon() { }

    /// <summary>
    /// A page made just now was already activated by Init, so its layout is set twice. An override
    /// of LayoutSetting must bear repeated calls.
    /// </summary>
    public void Show()
    {
        Active(true);
        ProcessStart();
    }

    public void Hide() => Active(false);

    public void Enable(bool flag)
    {
        if (flag)
            Show();
        else
            Hide();
    }

    public void Active(bool flag)
    {
        Object.SetActive(flag);
        // A turn of the screen reaches only active pages, so a hidden page catches up with the
        // present layout here.
        if (flag && QorSceneManager.Instance is { } scenes)
            LayoutSetting(scenes.ScreenAcpect);
    }

    /// <summary>
    /// Sets each collider below the page, inactive objects included, and keeps no former state.
    /// After true, a caller must disable its exceptions again.
    /// </summary>
    public void EnableBoxColider(bool flag)
    {
        foreach (var area in Object.GetAllBelow<BoxCollider>(inactive: true))
            area.Enabled = flag;
    }

    void ActiveLayout(SceneObject? layoutObject, bool flag)
    {
        if (layoutObject == null)
            return;
        // Sent while the layout is still active, and only when it changes from active to inactive,
        // so a repeated call doesn't end it twice.
        if (layoutObject.ActiveSelf && !flag)
            layoutObject.Send("EndLayout");
        layoutObject.SetActive(flag);
    }

    public void Forward() => OtherMainScene.Alive()?.Forward(otherType, nextOtherType);

    public void Reverse() => OtherMainScene.Alive()?.Reverse(otherType, prevOtherType);

    /// <summary>
    /// Only stores the way and the time; PlayPositionTween has to follow to start the slide.
    /// </summary>
    public void SetPositionTween(Vector3 from, Vector3 to, float duration)
    {
        if (tweenPosition != null)
            (tweenPosition.From, tweenPosition.To, tweenPosition.Duration, tweenPosition.Method) = (from, to, duration, TweenMethod.EaseIn);
    }

    public void PlayPositionTween() => tweenPosition.Alive()?.Restart();

    /// <summary>A page that was left is not seen any more.</summary>
    void PositionTweenEnd()
    {
        if (SelectTypeFlag == OTHER_SELECT_TYPE.OST_NONE_SELECT)
            Active(false);
    }

    /// <summary>
    /// The comparison turns the null of a missing menu into false, so IsWaiting then depends on
    /// pop-ups alone.
    /// </summary>
    public bool IsPlayPerform() => OtherMainScene.Alive()?.PlayPerform == true;

    public void ShowBackButton() => OtherMainScene.Alive()?.ShowBackButton();

    public void HideBackButton() => OtherMainScene.Alive()?.HideBackButton();

    public void EnableBackButtonCollider(bool flag) => OtherMainScene.Alive()?.EnableBackButtonCollider(flag);

    /// <summary>Waits a moment, because check boxes report their initial state, too.</summary>
    public IEnumerator WaitCheckBoxStart()
    {
        yield return Wait.PhysicsStep;
        yield return Wait.PhysicsStep;
        ProcessWaitStart();
    }

    public void DeleteCharacterData() => User.DeleteCharacterData();

    public void DeleteCharacterDataOfTakeOver() => User.DeleteCharacterDataOfTakeOver();

    /// <summary>
    /// While two pages slide, both are subscribed, and IsWaiting makes both ignore the key. An
    /// override must call the base method, or the page no longer hears it.
    /// </summary>
    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += TapBackButton;

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= TapBackButton;

    protected static void PlayBackSound() => QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.No, 1, 1);

    protected void Go(OTHER_TYPE next)
    {
        // Forward takes no argument and reads this field, so the target must be stored first.
        nextOtherType = next;
        Forward();
    }
}
