/*
 * Lets the player edit working copies of the sort type, filters and attributes of one of two
 * member lists, chosen by the scene type. OpenSortFilterPopUp loads the copies from User, and each
 * tap changes them and redraws the buttons. OK writes them back to User, while a tap on the mask
 * or the back button drops them. Both ways end in Leave, which starts the closing animation, and
 * in Finish, which waits for it, hands accepted settings to QorMemberSortMain, saves the scroll
 * position and tells the parent.
 */
using System.Collections;
using AttributeType = Vantoria.Game.Ui.Sorting.QorMemberSortMain.AttributeType;
using MemberFilterType = Vantoria.Game.Ui.Sorting.QorMemberSortMain.MemberFilterType;

namespace Vantoria.Game.Ui.Sorting;

/// <summary>The pop-up in which the player chooses order and filters of a member list. Its owner makes it for each use.</summary>
public partial class QorMemberSortController : Component
{
    const float OpenTime = 0.3f, CloseTime = 0.31f, MaskAlpha = 0.75f;

    /// <summary>Middle of the window on the list, measured from the list's place.</summary>
    const float WindowMiddle = 37;

    /// <summary>The kinds of the buttons: all from the first on, and the little ones on the last button.</summary>
    const int KindButtons = 25;

    /// <summary>The buttons' names, in the order of the kinds.</summary>
    static readonly string[] kindNames =
    [
        "NormalJob", "DaughterMember", "Collaboration", "KakuseiJob", "Laps", "TreasureBox", "Boss", "EffectiveResurrection",
        "Floating", "MoreBullets",
        "WideRange", "Proportion", "ReflectionInvalid", "WeakPointTarget", "Avoidance", "Recovery", "Guard", "Resurrection", "Poison", "Paralysis",
        "Darkness", "RemunerationUP", "SpecialEffects", "Reflection", "PuchiJob",
    ];

    /// <summary>Filters that switch on another one, too.</summary>
    static readonly (MemberFilterType Kind, MemberFilterType Follows)[] followers =
    [
        (MemberFilterType.LapsCharacteristic, MemberFilterType.Laps), (MemberFilterType.TreasureBoxCharacteristic, MemberFilterType.TreasureBox),
        (MemberFilterType.BossCharacteristic, MemberFilterType.Boss),
    ];

    // One for each attribute, and for each kind.
    public Sprite[] ZokuseiCheckMark = [], ZokuseiButtonImage = [];
    /// <summary>
    /// Indexed by button, in the order of kindNames, and not by filter kind; KindOf translates
    /// between the two.
    /// </summary>
    public Sprite[] FilterCheckMark = [], FilterButtonImage = [];

    public Sprite[] SortButtonImage = [];
    public Collider[] SortButtonCollider = [];
    public Panel ListRootPanel;

    /// <summary>The buttons, which are scrolled.</summary>
    public Transform ListRoot;

    public SceneObject HelpButton;
    public PositionTween pTween;
    public QorMaskAnimation ma;

    internal List<int> FilterSettings = [];

    int SortType = 1;
    SCENE_TYPE SceneType;
    /// <summary>
    /// One entry for each AttributeType: 1 lets members of that attribute through, 0 keeps them
    /// out.
    /// </summary>
    List<int> AttributeSettings = [];
    SceneObject? Parent;
    string FunctionName = "";

    /// <summary>
    /// Set once Leave has begun; OK and the mask then do nothing, so the parent isn't told twice.
    /// </summary>
    bool closing;

    public enum SCENE_TYPE
    {
        MEMBER_UPGRADE = 0,
        MEMBER_FORM = 1,
    }

    public enum SORT_TYPE
    {
        NORMAL = 0,
        ATK = 1,
        LEVEL = 2,
    }

    bool IsForm => SceneType == SCENE_TYPE.MEMBER_FORM;

    /// <summary>Opens the pop-up. At its end the parent gets a message: true if any setting was changed.</summary>
    public void OpenSortFilterPopUp(SceneObject? parent, string function, SCENE_TYPE sceneType)
    {
        (Parent, FunctionName, SceneType) = (parent, function, sceneType);
        // Needs SceneType to be set already, because IsForm decides which stored settings are
        // loaded.
        UpdatePopUp();
        QorMaskManager.Instance.OpenMask(ma, OpenTime, MaskAlpha);
        pTween.Play();
    }

    public void UpdatePopUp()
    {
        // Filled builds new lists, so taps don't touch the lists held by User before OK is
        // pressed.
        FilterSettings = Filled(IsForm ? User.MemberFormFilterSettings : User.MemberUpgradFilterSettings, (int)MemberFilterType.MAX, 0);
        AttributeSettings = Filled(IsForm ? User.MemberFormAttributeSettings : User.MemberUpgradAttributeSettings, (int)AttributeType.MAX, 1);
        SortType = IsForm ? User.GetMemberFormSortType() : User.GetMemberUpgradeSortType();
        Draw();
        StartRoutine(ReturnToPlace());
    }

    public void TapSortButton(SceneObject button)
    {
        SortType = button.Name switch { "Normal" => 0, "AtkSort" => 1, "LvSort" => 2, _ => SortType };
        Draw();
    }

    public void TapAttributeButton(SceneObject button)
    {
        // A name that is no attribute, or MAX itself, counts as the first attribute, which keeps
        // the index within the list.
        var attribute = Enum.TryParse<AttributeType>(button.Name, out var named) && named < AttributeType.MAX ? (int)named : 0;
        AttributeSettings[attribute] = AttributeSettings[attribute] == 1 ? 0 : 1;
        Draw();
    }

    /// <summary>Selects one kind of member; the chosen one again means all.</summary>
    public void TapFilterButton(SceneObject button)
    {
        // An unknown button name gives -1 from IndexOf, which is raised to 0 and so acts as
        // NormalJob.
        var kind = KindOf(Math.Max(0, Array.IndexOf(kindNames, button.Name)));
        var on = FilterSettings[kind] == 0 ? 1 : 0;
        for (var i = 0; i < FilterSettings.Count; i++)
            FilterSettings[i] = i == kind ? on : 0;
        // Must run after the loop above, which has cleared the followers too. A tap on Laps sets
        // places 4 and 24 to 1; a second tap sets both to 0.
        foreach (var (follower, follows) in followers)
            FilterSettings[(int)follower] = FilterSettings[(int)follows];
        Draw();
    }

    /// <summary>
    /// Goes back to sort type 0, no filter and all attributes on, but only in the working copies;
    /// OK is still needed to store them.
    /// </summary>
    public void TapAllSelectButton()
    {
        SortType = 0;
        FilterSettings = Filled([], (int)MemberFilterType.MAX, 0);
        AttributeSettings = Filled([], (int)AttributeType.MAX, 1);
        Draw();
    }

    /// <summary>
    /// Reports a change to the parent even when the choice equals what was stored before.
    /// </summary>
    public void TapOkButton()
    {
        if (closing)
            return;
        if (IsForm)
        {
            User.SetMemberFormFilterSettings(FilterSettings);
            User.SetMemberFormAttributeSettings(AttributeSettings);
            User.SetMemberFormSortType(SortType);
        }
        else
        {
            User.SetMemberUpgradFilterSettings(FilterSettings);
            User.SetMemberUpgradeAttributeSettings(AttributeSettings);
            User.SetMemberUpgradeSortType(SortType);
        }
        Leave(changed: true);
    }

    public void TapBaseMask()
    {
        // While the window is still sliding in, a tap on the mask is ignored.
        if (closing || pTween.Enabled)
            return;
        QorSoundManager2.Instance.PlayAssetSe(ButtonSounds.No, 1, 1);
        Leave(changed: false);
    }

    public void InputBackButton() => TapBaseMask();

    protected override void CreationStep() => pTween.Enabled = false;

    /// <summary>
    /// Copies the stored list and pads it at the end, so that a shorter or empty one can be indexed
    /// up to count: 24 stored filters and a count of 28 give four more entries of the missing
    /// value. A longer list keeps its surplus.
    /// </summary>
    static List<int> Filled(List<int> stored, int count, int missing) =>
        [.. stored, .. Enumerable.Repeat(missing, Math.Max(0, count - stored.Count))];

    /// <summary>
    /// The last button, 24, stands for PuchiChara, which is 27, because 24 to 26 are the followers
    /// without buttons. For the other buttons the number is the kind.
    /// </summary>
    static int KindOf(int button) => button == KindButtons - 1 ? (int)MemberFilterType.PuchiChara : button;

    void Draw()
    {
        for (var button = 0; button < FilterButtonImage.Length; button++)
            ChoiceLook.Show(FilterButtonImage[button], FilterCheckMark[button], FilterSettings[KindOf(button)] == 1);
        for (var attribute = 0; attribute < ZokuseiButtonImage.Length; attribute++)
            ChoiceLook.Show(ZokuseiButtonImage[attribute], ZokuseiCheckMark[attribute], AttributeSettings[attribute] == 1);
        for (var key = 0; key < SortButtonImage.Length; key++)
        {
            // The remainder keeps one button marked when the sort type is beyond them: with three
            // buttons, type 4 marks button 1. The chosen button's collider is off, so it can't be
            // tapped again.
            var chosen = key == SortType % SortButtonImage.Length;
            ChoiceLook.Show(SortButtonImage[key], chosen);
            SortButtonCollider[key].Enabled = !chosen;
        }
    }

    /// <summary>The buttons stand as the player left them on this screen.</summary>
    IEnumerator ReturnToPlace()
    {
        // The list lays itself out first.
        yield return Wait.FrameEnd;
        yield return Wait.FrameEnd;
        ListRoot.LocalPosition = IsForm ? QorMemberSortMain.FormListRootPos : QorMemberSortMain.UpgradeListRootPos;
        // The clip moves against the list and so stays in place on the screen: with the list at Y
        // 100, its middle is 37 - 100 = -63.
        ListRootPanel.ClipRange = ListRootPanel.ClipRange with { Y = WindowMiddle - ListRoot.LocalPosition.Y };
        // The device may be held another way now, and show more of them.
        ListRootPanel.Get<DraggablePanel>()?.Scroll(0);
    }

    void Leave(bool changed)
    {
        closing = true;
        QorMaskManager.Instance.CloseMask(ma, CloseTime);
        pTween.Play(false);
        HelpButton.SetActive(false);
        StartRoutine(Finish(changed));
    }

    /// <summary>
    /// The settings are handed over before the message, so the parent finds the new ones when it
    /// hears of them. The scroll position is kept even when the player cancels.
    /// </summary>
    IEnumerator Finish(bool changed)
    {
        yield return Wait.Seconds(CloseTime);
        if (changed)
            QorMemberSortMain.SetSortSettings((QorMemberSortMain.MEMBER_SORT_TYPE)SortType, FilterSettings, AttributeSettings);
        if (IsForm)
            QorMemberSortMain.FormListRootPos = ListRoot.LocalPosition;
        else
            QorMemberSortMain.UpgradeListRootPos = ListRoot.LocalPosition;
        if (Parent.Alive() != null && FunctionName != "")
            Parent!.Send(FunctionName, changed);
    }
}
