namespace Vantoria.Game.Screens.Equipment.Lists;

/// <summary>
/// Tells about a thing while it is tried on before the mirror, and what the player would be with it. Where more can be done with it than to wear it,
/// there are buttons for that, too.
/// </summary>
public abstract class TriedOnDialog : SlidingDialog
{
    /// <summary>In place of numbers that can't grow.</summary>
    const int FullText = 2017128;

    public IconPlace Icon;
    public Label ItemName, ItemKind;

    /// <summary>What it has learned at its level.</summary>
    public GrowthGauge ItemEXPBar;
    public Label EXPLabel;

    /// <summary>The player's strength now and then. What a thing does not touch is left out, and the lines below move up.</summary>
    public ValueChange Atk, HP;

    /// <summary>Everything else that there is to tell.</summary>
    public QorMixedCheckItemParam Param;

    /// <summary>From one line to the next.</summary>
    public float LinePitch;

    /// <summary>One of both is there: what is worn already can't be put on.</summary>
    public SceneObject EquipButton, EquipButtonGray;

    public SceneObject UpGradeButton;

    float firstLine;

    internal bool DrawItemConfirmationDialog => isShowMove;

    /// <summary>Something has to end before the window can be left.</summary>
    internal virtual bool IsAtWork => isMoving;

    protected int SelectItemID { get; private set; }

    protected abstract QorItemEquipUpgrade Loft { get; }

    /// <summary>Whether its buttons count.</summary>
    protected bool IsReady => CanTap && !Loft.IsBusy;

    protected override void CreationStep()
    {
        base.CreationStep();
        firstLine = Atk.Transform.LocalPosition.Y;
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
    internal bool GoBack()
    {
        if (!isShowMove)
            return false;
        if (Param.Detail.Alive()?.GoBack() == true)
            return true;
        RoomScreen.PlayBackSound();
        CloseDialog();
        return true;
    }

    protected static void Tell(int text, params ReadOnlySpan<string> values)
    {
        JsonList? words = values.Length == 0 ? null : [.. values];
        QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ => QorPopUpManager.Instance.RemoveDialog(), text, words);
    }

    /// <summary>To the place where more is done with the thing.</summary>
    /// <param name="refusal">Text that says why not; 0 when nothing is in the way.</param>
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

    /// <param name="learned">Of so much at its level; 0 when there is nothing more to learn.</param>
    private protected void Show(int item, DeckSlot slot, string kind, (int Now, int Of) learned, IEnumerable<string> facts)
    {
        SelectItemID = item;
        Icon.Show(item, User.GetItemLevel(item));
        (ItemName.Text, ItemKind.Text) = (Tables.GetItemNameFromID(item), kind);
        ItemEXPBar.Show(learned.Of == 0 ? 1 : (float)learned.Now / learned.Of, 0, atOnce: true);
        EXPLabel.Text = learned.Of == 0 ? Tables.GetText(FullText) : $"{learned.Now:N0}/{learned.Of:N0}";
        Compare(Loft.SelectDeckInfo, slot, item);
        Param.Detail.Alive()?.Screen = Loft.Transform;
        Param.Show(item, facts);
        var isWorn = slot.In(Loft.SelectDeckInfo) == item;
        EquipButton.SetActive(!isWorn);
        EquipButtonGray.SetActive(isWorn);
        Open();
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
