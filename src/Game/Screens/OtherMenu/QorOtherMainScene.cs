using System.Collections;

namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>The Other menu: one page at a time, each of which knows the page that led to it.</summary>
public class QorOtherMainScene : RoomScreen
{
    /// <summary>Help pages about the lists of the collection, and about the menu itself.</summary>
    const int ListHelp = 27, MenuHelp = 33;

    /// <summary>Seconds after a slide until the next may begin.</summary>
    const float Settling = 0.3f;

    public List<OtherEntry> otherEntryArray = [];

    /// <summary>First page of the collection.</summary>
    public QorOtherBase.OTHER_TYPE Collection = QorOtherBase.OTHER_TYPE.OT_LIST;

    public SceneObject sceneBase;
    public QorBackButton backButton;
    public BoxCollider backButtonCollider;
    public QorHelpButton? HelpButton;

    /// <summary>Stands beside the pages that leave room for it.</summary>
    public SceneObject? Host;

    /// <summary>In front of the pages while they move: many click twice, and the second click would tick a box of the page that the first has opened.</summary>
    public SceneObject? Shield;

    /// <summary>Seconds of a slide.</summary>
    public float duration = 0.25f;

    /// <summary>A page comes from the side. The one before leaves below, where it doesn't slide over the figure.</summary>
    public Vector3 tweenInFrom = new(1400, 0, 0), tweenInTo, tweenOutFrom, tweenOutTo = new(0, -1000, 0);

    readonly Dictionary<QorOtherBase.OTHER_TYPE, QorOtherBase> dicOtherBase = [];

    /// <summary>Pages move: taps do nothing.</summary>
    public bool PlayPerform { get; private set; }

    public QorOtherBase.OTHER_TYPE ProcessOtherType { get; private set; }

    public override void SceneRelease()
    {
        ClearOtherBase();
        base.SceneRelease();
    }

    public override void ChangeScreenRotation(SCREEN_ACPECT acpect)
    {
        base.ChangeScreenRotation(acpect);
        foreach (var page in dicOtherBase.Values)
        {
            if (!page.Object.Active)
                continue;
            page.LayoutSetting(acpect);
            page.LayoutParameterReset();
        }
    }

    // Each page hears the key itself.
    public override void inputBackButtonEvent() { }

    public void Forward(QorOtherBase.OTHER_TYPE nowType, QorOtherBase.OTHER_TYPE nextType) =>
        Change(nowType, nextType, (tweenOutFrom, tweenOutTo), (tweenInFrom, tweenInTo), Collection, ListHelp);

    public void Reverse(QorOtherBase.OTHER_TYPE nowType, QorOtherBase.OTHER_TYPE prevType) =>
        Change(nowType, prevType, (tweenInTo, tweenInFrom), (tweenOutTo, tweenOutFrom), QorOtherBase.OTHER_TYPE.OT_TOP, MenuHelp);

    void EndTweenPerform() => SetMoving(false);

    /// <summary>Sooner it would stand in the room that still leaves.</summary>
    void ShowHost() => Host.Alive()?.SetActive(true);

    public void Show(QorOtherBase.OTHER_TYPE otherType)
    {
        if (!IsOtherBase(otherType))
            CreateOtherObject(otherType);
        ShowOtherBase(otherType);
    }

    public void Hide(QorOtherBase.OTHER_TYPE otherType) => HideOtherBase(otherType);

    void ShowOtherBase(QorOtherBase.OTHER_TYPE otherType) => GetOtherBase(otherType)?.Show();

    void HideOtherBase(QorOtherBase.OTHER_TYPE otherType) => GetOtherBase(otherType)?.Hide();

    void CreateOtherObject(QorOtherBase.OTHER_TYPE otherType)
    {
        if (GetEntryOtherObject(otherType) is not { } template || Instantiate(template, sceneBase.Transform) is not { } made)
            return;
        made.At(0, 0).Scaled(1, 1);
        var page = made.Get<QorOtherBase>()!;
        dicOtherBase[otherType] = page;
        page.Init(this);
    }

    bool IsOtherBase(QorOtherBase.OTHER_TYPE otherType) => dicOtherBase.ContainsKey(otherType);

    public QorOtherBase? GetOtherBase(QorOtherBase.OTHER_TYPE otherType) => dicOtherBase.GetValueOrDefault(otherType).Alive();

    void SelectOtherBase(QorOtherBase.OTHER_TYPE otherType, QorOtherBase.OTHER_SELECT_TYPE selectType) =>
        GetOtherBase(otherType)?.SelectTypeFlag = selectType;

    void ClearOtherBase() => dicOtherBase.Clear();

    SceneObject? GetEntryOtherObject(QorOtherBase.OTHER_TYPE otherType) => Entry(otherType)?.otherPrefabObject.Alive();

    /// <summary>0 without an entry.</summary>
    public int GetEntryTitleId(QorOtherBase.OTHER_TYPE otherType) => Entry(otherType)?.otherTitleId ?? 0;

    void ChangeTitleId(QorOtherBase.OTHER_TYPE otherType) => ChangeTitleIdToOther(GetEntryTitleId(otherType));

    void ChangeAnimationTitleId(QorOtherBase.OTHER_TYPE otherType) => ChangeAnimationTitleIdToOther(GetEntryTitleId(otherType));

    void ChangeTitleIdToOther(int id) => backButton.SetTitleLabel(id);

    void ChangeAnimationTitleIdToOther(int id)
    {
        if (backButton.Tween == null)
            backButton.SetTitleLabel(id);
        else
            backButton.StartChangeEffect(id);
    }

    public void ShowBackButton() => backButton.Object.SetActive(true);

    public void HideBackButton() => backButton.Object.SetActive(false);

    public void EnableBackButtonCollider(bool flag) => backButtonCollider.Enabled = flag;

    public void TapBackButton() => GetOtherBase(ProcessOtherType)?.TapBackButton();

    public void AllRecycleItemIcon()
    {
        foreach (var page in dicOtherBase.Values)
            page.Alive()?.AllRecycleItemIcon();
    }

    public bool GetSceneMove() => SceneMove;

    protected override IEnumerator Prepare()
    {
        ProcessOtherType = QorOtherBase.OTHER_TYPE.OT_TOP;
        Show(QorOtherBase.OTHER_TYPE.OT_TOP);
        SelectOtherBase(QorOtherBase.OTHER_TYPE.OT_TOP, QorOtherBase.OTHER_SELECT_TYPE.OST_SELECT);
        ChangeTitleId(QorOtherBase.OTHER_TYPE.OT_TOP);
        yield break;
    }

    protected override void CleanUp() => AllRecycleItemIcon();

    OtherEntry? Entry(QorOtherBase.OTHER_TYPE type) => otherEntryArray.Find(entry => entry.otherType == type);

    void Change(QorOtherBase.OTHER_TYPE from, QorOtherBase.OTHER_TYPE to, (Vector3 From, Vector3 To) leaving, (Vector3 From, Vector3 To) coming,
        QorOtherBase.OTHER_TYPE withHelp, int help)
    {
        if (PlayPerform)
            return;
        Show(to);
        // A page that is not in this menu's table leaves the player where he is.
        if (GetOtherBase(to) == null)
            return;
        Slide(from, leaving, QorOtherBase.OTHER_SELECT_TYPE.OST_NONE_SELECT);
        Slide(to, coming, QorOtherBase.OTHER_SELECT_TYPE.OST_SELECT);
        if (GetOtherBase(to)!.TakesWholeRoom)
            Host.Alive()?.SetActive(false);
        else
            CallLater(nameof(ShowHost), duration);
        ChangeAnimationTitleId(to);
        CallLater(nameof(EndTweenPerform), duration + Settling);
        ProcessOtherType = to;
        SetMoving(true);
        if (HelpButton != null)
            StartRoutine(ShowHelp(to == withHelp ? help : 0));
    }

    void SetMoving(bool isMoving)
    {
        PlayPerform = isMoving;
        Shield.Alive()?.SetActive(isMoving);
    }

    void Slide(QorOtherBase.OTHER_TYPE type, (Vector3 From, Vector3 To) way, QorOtherBase.OTHER_SELECT_TYPE selected)
    {
        if (GetOtherBase(type) is not { } page)
            return;
        page.SelectTypeFlag = selected;
        page.SetPositionTween(way.From, way.To, duration);
        page.PlayPositionTween();
    }

    IEnumerator ShowHelp(int help)
    {
        HelpButton!.Object.SetActive(false);
        yield return Wait.Seconds(duration);
        if (help == 0)
            yield break;
        HelpButton.HelpID = help;
        HelpButton.bCollider.Alive()?.Enabled = true;
        HelpButton.Object.SetActive(true);
    }

    /// <summary>A page, and the text of its title.</summary>
    public record OtherEntry
    {
        public QorOtherBase.OTHER_TYPE otherType;
        public SceneObject? otherPrefabObject;
        public int otherTitleId;
    }
}
