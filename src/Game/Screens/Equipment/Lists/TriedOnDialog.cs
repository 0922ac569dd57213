using System.Collections;
using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;

namespace Vantoria.Game.Screens.Equipment.Lists;

/// <summary>
/// Shows an item while it is tried on before the mirror, and the player's strength with it. Buttons lead to further uses of the item.
/// </summary>
public abstract class TriedOnDialog : SlidingDialog
{
    /// <summary>The last one stands in place of numbers that can't grow.</summary>
    const int WornText = 20000083, AlongText = 20000099, LevelText = 2000001, FullText = 2017128;

    static readonly NumberedColumns experienceAtLevel = new("expball_lv");

    public IconPlace Icon;
    public Label ItemName, ItemKind;

    /// <summary>Experience at its present level.</summary>
    public GrowthGauge ItemEXPBar;
    public Label EXPLabel;

    /// <summary>The player's strength now and with the item. Unchanged values are hidden, and the lines below move up.</summary>
    public ValueChange Atk, HP;

    /// <summary>Everything else that there is to tell.</summary>
    public QorMixedCheckItemParam Param;

    /// <summary>Distance between two lines.</summary>
    public float LinePitch;

    /// <summary>One of both is shown: an item that is already worn can't be put on.</summary>
    public SceneObject EquipButton, EquipButtonGray;

    public RestingButton UpGradeButton;

    /// <summary>On that button, on days when it costs less.</summary>
    public QorCostOffPopUp CostOffPopUp;

    float firstLine;

    internal bool DrawItemConfirmationDialog => isShowMove;

    /// <summary>Something has to end before the window can be left.</summary>
    internal virtual bool IsAtWork => isMoving;

    internal int SelectItemID { get; private set; }

    /// <summary>The slot for the item.</summary>
    private protected DeckSlot Slot { get; private set; }

    protected abstract QorItemEquipUpgrade Loft { get; }

    /// <summary>Parent of further windows: the loft itself lies far behind this one.</summary>
    protected Transform Screen => Loft.WindowBase!.Transform;

    /// <summary>Its buttons react to taps.</summary>
    protected bool IsReady => CanTap && !Loft.IsBusy;

    protected override void CreationStep()
    {
        base.CreationStep();
        firstLine = Atk.Transform.LocalPosition.Y;
    }

    /// <summary>The panel was taken away with the window on it.</summary>
    protected override void DisableStep()
    {
        (showDlg, isShowMove, isMoving) = (false, false, false);
        (dlgTween.Factor, dlgTween.Enabled) = (0, false);
        dlgTween.Sample(0, finished: true);
    }

    public void TapEquipButton()
    {
        if (IsReady)
            Wear(Slot, SelectItemID);
    }

    /// <summary>Called by the grey button, which replaces the one that puts the item on.</summary>
    public void TapEquipButtonGray()
    {
        if (IsReady)
            Tell(Slot.Kind == ITEM_CATEGORY.SUPPORTER ? AlongText : WornText);
    }

    public void TapCancelButton()
    {
        if (IsReady)
            CloseDialog();
    }

    public void CloseDialog()
    {
        if (!isMoving)
            Close();
    }

    /// <summary>The back key. False when there was nothing to close.</summary>
    internal virtual bool GoBack()
    {
        if (!isShowMove)
            return false;
        if (Param.Detail.Alive()?.GoBack() == true)
            return true;
        RoomScreen.PlayBackSound();
        CloseDialog();
        return true;
    }

    /// <summary>Puts an item on; 0 takes off the present one. After an error nothing changes, and all windows stay open.</summary>
    internal void Wear(DeckSlot slot, int item) => StartRoutine(ChangeEquipSet(slot, item));

    /// <summary>Wearable items are shown on a figure before the mirror, all others by themselves.</summary>
    internal void TryOn(DeckSlot slot, int item)
    {
        var deck = Loft.SelectDeckInfo.Copy();
        slot.Put(deck, item);
        if (slot.Kind is ITEM_CATEGORY.PRINCESS or ITEM_CATEGORY.PRINCESS_ACCSE)
            Loft.Figure.ShowPrincess(deck.DressID, deck.PrincessAccesID[0], deck.PrincessAccesID[1]);
        else if (slot.Kind == ITEM_CATEGORY.WEAPON || slot.Kind == ITEM_CATEGORY.ACCSE && item == 0)
            Loft.Figure.ShowPlayer(User.GetJobFromWeaponID(deck.WeaponID), deck.WeaponID);
        else
            Loft.Figure.TryOn(item);
    }

    protected static void Tell(int text, params ReadOnlySpan<string> values)
    {
        JsonList? words = values.Length == 0 ? null : [.. values];
        QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ => QorPopUpManager.Instance.RemoveDialog(), text, words);
    }

    /// <summary>Opens the place for a further use of the item.</summary>
    /// <param name="refusal">Text with the reason why that isn't possible; 0 for none.</param>
    protected void Lead(int refusal, Action<int> open)
    {
        if (!IsReady)
            return;
        if (refusal != 0)
        {
            Tell(refusal);
            return;
        }
        CloseDialog();
        open(SelectItemID);
    }

    /// <summary>It is worn now: the panel goes with everything on it.</summary>
    protected virtual void Leave() => Loft.LeaveWorn(SelectItemID);

    private protected void Show(int item, DeckSlot slot)
    {
        (SelectItemID, Slot) = (item, slot);
        TryOn(slot, item);
        var owned = User.GetItemInfo(item) ?? new(item, 0, 0, 0, 0, 0);
        Icon.Show(item, owned.itemLevel);
        ItemName.Text = Tables.GetItemNameFromID(item);
        if (slot.Kind == ITEM_CATEGORY.SUPPORTER)
        {
            var highest = Rules.GetSupporterMaxLevel(User.GetItemRank(item));
            var level = owned.itemLevel < highest ? owned.itemLevel.ToString() : Tables.GetText(FullText);
            ItemKind.Text = $"{Tables.GetText(LevelText).Replace("%d", level)}/{highest}";
            ShowLearned(owned.itemGage, Tables.GetIntFromLabel("supporter_data", Tables.GetSupporterDataID(item, owned.itemLevel), "exp"));
        }
        else
        {
            ItemKind.Text = ThingFacts.KindOf(item);
            ShowLearned(owned.itemExp, Tables.GetIntFromLabel("itemdatas", item, experienceAtLevel[owned.itemLevel]));
        }
        Compare(Loft.SelectDeckInfo, slot, item);
        // This card itself hangs in front of the room.
        Param.Detail.Alive()?.Screen = Loft.EquipChange!.Front.Transform;
        Param.Show(item, slot.IsForShow ? ThingFacts.ForShow : ThingFacts.Of(item, owned, hasGauge: true));
        var isWorn = slot.In(Loft.SelectDeckInfo) == item;
        EquipButton.SetActive(!isWorn);
        EquipButtonGray.SetActive(isWorn);
        Open();
    }

    void ShowLearned(int experience, int needed)
    {
        ItemEXPBar.Show(needed == 0 ? 1 : (float)experience / needed, 0, atOnce: true);
        EXPLabel.Text = needed == 0 ? Tables.GetText(FullText) : $"{experience:N0}/{needed:N0}";
    }

    IEnumerator ChangeEquipSet(DeckSlot slot, int item)
    {
        var answer = Loft.Wear(deck => slot.Put(deck, item));
        yield return answer;
        if (!answer.IsGranted)
            yield break;
        if (item > 0)
            User.SetEquipItemIDList(item);
        Leave();
    }

    static (int Atk, int Hp) Strength(QorDeckInfo deck)
    {
        User.PartsOfPlayer(deck, out var atk, out var hp);
        return (atk, hp);
    }

    void Compare(QorDeckInfo deck, DeckSlot slot, int item)
    {
        var then = deck.Copy();
        slot.Put(then, item);
        var (before, after, y) = (Strength(deck), Strength(then), firstLine);
        Show(Atk, before.Atk, after.Atk);
        Show(HP, before.Hp, after.Hp);
        Place(Param);

        void Show(ValueChange value, int now, int changed)
        {
            value.Object.SetActive(now != changed);
            if (now == changed)
                return;
            value.Show(now, changed);
            Place(value);
            y -= LinePitch;
        }

        void Place(Component part) => part.Transform.LocalPosition = part.Transform.LocalPosition with { Y = y };
    }
}
