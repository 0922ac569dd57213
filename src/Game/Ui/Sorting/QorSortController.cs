using System.Collections;
using FILTER_CATEGORY = Vantoria.Game.Ui.Sorting.QorSortMain.FILTER_CATEGORY;
using FILTER_TYPE = Vantoria.Game.Ui.Sorting.QorSortMain.FILTER_TYPE;

namespace Vantoria.Game.Ui.Sorting;

/// <summary>The pop-up in which the player chooses order and filters of an item list. Its owner makes it for each use.</summary>
public partial class QorSortController : Component
{
    /// <summary>Seconds; the pop-up has left when its owner hears of it.</summary>
    const float MaskTime = 0.3f, CloseTime = 0.31f;

    const float MaskAlpha = 0.75f;

    /// <summary>The upgrade screen has one more row of filters, which the others make room for.</summary>
    const float RowHeight = 70;

    public Label OptionLabel;
    public Label UpgrageStateLabel;
    public DraggablePanel listRoot;

    /// <summary>Filters for the state and the option of an item.</summary>
    public SceneObject[] UpgradeStateObjs = [];

    public SceneObject ScrollBarObj;

    /// <summary>The pop-up and its question for the direction, by <see cref="ROOT_TYPE"/>; so are the tweens and masks.</summary>
    public SceneObject[] RootObject = [];

    public PositionTween[] pTween = [];
    public QorMaskAnimation[] ma = [];

    public SceneObject HelpButton;
    public QorHelpButton HelpButtonScr;
    public SceneObject DressRoot, AccseRoot, GoodsRoot, OptionRoot;

    SCENE_TYPE SceneType;
    ITEM_TYPE ItemType;

    /// <summary>The stored settings that are shown.</summary>
    FILTER_TYPE fType;

    SceneObject? Parent;
    string FunctionName = "";

    bool closing;

    public enum SCENE_TYPE
    {
        EQUIP_CHANGE = 0,
        ITEM_UPGRADE = 1,
        ITEM_SELL = 2,
    }

    public enum ITEM_TYPE
    {
        WEAPON = 0,
        ACCSE = 1,
        DRESS = 2,
        GOODS = 3,
        OTHER = 4,
    }

    public enum ROOT_TYPE
    {
        FILTER = 0,
        SORT_POPUP = 1,
    }

    static QorMaskManager Masks => QorMaskManager.Instance;

    SceneObject Question => RootObject[(int)ROOT_TYPE.SORT_POPUP];

    bool IsMoving => Array.Exists(pTween, tween => tween.Enabled);

    protected override void CreationStep()
    {
        foreach (var root in RootObject)
            root.SetActive(false);
        foreach (var tween in pTween)
            tween.Enabled = false;
        CountButtons();
    }

    /// <summary>Opens the pop-up. At its end the parent gets a message: true if any setting was changed.</summary>
    public void OpenSortFilterPopUp(SceneObject? parent, string function, SCENE_TYPE sceneType, int category)
    {
        (Parent, FunctionName, SceneType, ItemType) = (parent, function, sceneType, QorSortMain.TypeOf(category));
        fType = SettingsOf(sceneType, ItemType) ?? fType;

        ShowRows();
        Refresh();
        if (sceneType == SCENE_TYPE.ITEM_SELL)
        {
            var filtered = ItemType < ITEM_TYPE.OTHER;
            foreach (var part in UpgradeStateObjs)
                part.SetActive(filtered);
            listRoot.Enabled = filtered;
            ScrollBarObj.SetActive(filtered);
        }
        Open(ROOT_TYPE.FILTER);
        listRoot.UpdateBars();
    }

    /// <summary>The rows of filters that this kind of item has.</summary>
    void ShowRows()
    {
        DressRoot.SetActive(ItemType == ITEM_TYPE.DRESS);
        AccseRoot.SetActive(ItemType == ITEM_TYPE.ACCSE);
        GoodsRoot.SetActive(ItemType == ITEM_TYPE.GOODS);
        OptionRoot.SetActive(ItemType is ITEM_TYPE.WEAPON or ITEM_TYPE.DRESS);
        if (ItemType is ITEM_TYPE.ACCSE or ITEM_TYPE.GOODS)
            EffectAllTapVal = AllOn(RowOf(FILTER_CATEGORY.EFFECT));
        if (SceneType == SCENE_TYPE.ITEM_UPGRADE)
        {
            foreach (var row in (ReadOnlySpan<SceneObject>)[DressRoot, AccseRoot, GoodsRoot, OptionRoot])
            {
                if (row.ActiveSelf)
                    row.Transform.LocalPosition -= new Vector3(0, RowHeight, 0);
            }
        }

        UpgrageStateLabel.Text = Text(SceneType == SCENE_TYPE.ITEM_UPGRADE ? 2017160 : 2018504);
        OptionLabel.Text = ItemType switch
        {
            ITEM_TYPE.WEAPON => Text(2018506),
            ITEM_TYPE.DRESS => Text(2018507),
            ITEM_TYPE.GOODS => Text(2018508),
            _ => OptionLabel.Text,
        };
    }

    public void TapOkButton()
    {
        if (closing)
            return;
        User.SetItemSortFilterSettings(fType, [.. FilterSettings]);
        User.SetItemSortType(fType, SortType);
        Leave(changed: true);
    }

    public void TapResetButton()
    {
        FilterSettings = [RankAllTapVal, GeneralAllTapVal, EffectAllTapVal, OptionAllTapVal];
        SortType = 0;
        DrawFilters();
        DrawKeys();
    }

    /// <summary>Handles taps beside the pop-up.</summary>
    public void TapBaseMask()
    {
        if (!closing && !IsMoving)
            Leave(changed: false);
    }

    /// <summary>Handles taps beside the dialog for the sort direction.</summary>
    public void TapSecondMask()
    {
        if (!IsMoving)
            CloseQuestion();
    }

    void AfterCloseSelectSortDialog()
    {
        DrawKeys();
        CloseQuestion();
    }

    public void InputBackButton()
    {
        if (Question.ActiveSelf)
            TapSecondMask();
        else
            TapBaseMask();
    }

    /// <summary>The settings of a list; items without filters have some only where they are sold.</summary>
    internal static FILTER_TYPE? SettingsOf(SCENE_TYPE scene, ITEM_TYPE items) => scene switch
    {
        SCENE_TYPE.ITEM_SELL => FILTER_TYPE.SELL_WEAPON + (int)items,
        _ when items == ITEM_TYPE.OTHER => null,
        SCENE_TYPE.ITEM_UPGRADE => FILTER_TYPE.UPGRADE_WEAPON + (int)items,
        _ => FILTER_TYPE.ITEM_WEAPON + (int)items,
    };

    static string Text(int id) => Tables.GetText(id);

    void Refresh()
    {
        ReadFilters();
        SortType = User.GetItemSortType(fType);
        DrawFilters();
        DrawKeys();
        HelpButtonScr.HelpID = SceneType == SCENE_TYPE.ITEM_SELL ? 61 : 46;
    }

    void Open(ROOT_TYPE root)
    {
        RootObject[(int)root].SetActive(true);
        Masks.OpenMask(ma[(int)root], MaskTime, MaskAlpha);
        pTween[(int)root].Play();
    }

    void CloseQuestion()
    {
        Masks.CloseMask(ma[(int)ROOT_TYPE.SORT_POPUP], MaskTime);
        pTween[(int)ROOT_TYPE.SORT_POPUP].Play(false);
        StopRoutine(nameof(HideQuestion));
        StartRoutine(nameof(HideQuestion));
    }

    IEnumerator HideQuestion()
    {
        yield return Wait.Seconds(CloseTime);
        Question.SetActive(false);
    }

    void Leave(bool changed)
    {
        closing = true;
        Masks.CloseMask(ma[(int)ROOT_TYPE.FILTER], CloseTime);
        pTween[(int)ROOT_TYPE.FILTER].Play(false);
        StartRoutine(Finish(changed));
    }

    IEnumerator Finish(bool changed)
    {
        HelpButton.SetActive(false);
        yield return Wait.Seconds(CloseTime);
        if (changed)
            QorSortMain.SetSortSettings((QorSortMain.ITEM_SORT_TYPE)SortType, FilterSettings);
        if (Parent != null && FunctionName != "")
            Parent.Send(FunctionName, changed);
    }
}
