/*
 * Runs the feeding of one pet, from choosing food to celebrating a new level. SetUpGradeScene
 * selects the pet and Begin resets the shared FoodChoice, from which the price, the gauge and the
 * expected level are read. Once the confirmation dialog calls FinCheckUpGrade, the Feed coroutine
 * asks the server, takes over the result and plays the meal. If the level rose, a celebration
 * follows and leads back to the pet's page; otherwise the panel starts afresh for more food.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Pets;

/// <summary>The bowl: a pet eats until it grows, over several levels at once if there is enough.</summary>
public class QorPetUpGrade : ImprovementPanel
{
    const int FullyGrownText = 2018503, QuestionText = 20000095, RareQuestionText = 20000102, NoLevelText = 20000101;
    const int MissingText = 2095880, GrowsText = 2095905;

    /// <summary>The server's value for an upgrade of a pet.</summary>
    const int OfPet = 0;

    /// <summary>
    /// IsWorthDouble treats this value of exp_up_val like 0: the food gets no mark.
    /// </summary>
    const int NoBonus = 999;

    public PetMeal Meal;
    public Template upgradePerformPrefab;

    readonly FoodChoice choice = new();

    QorUpgradePerform? perform;
    bool isDescending;

    internal override MaterialChoice? Target => choice;

    internal FoodChoice Choice => choice;

    protected override int NothingChosenText => 20000097;

    protected override OwnedItems Ready => choice.Ready;

    protected override int Category => User.GetItemCategory(SelectItemID);

    protected override int NothingText => 2025019;

    protected override int NothingToChooseText => 2095908;

    protected override List<QorItemIconData> Used => choice.UseMaterialList;

    protected override bool CanChooseByItself => choice.HasBiscuits;

    protected override long Price => choice.Price;

    /// <summary>
    /// Stays true through the meal and the celebration, so taps on food and on sorting are ignored
    /// until both are over.
    /// </summary>
    protected override bool IsBusy => base.IsBusy || Meal.IsEating || perform.Alive() != null;

    /// <summary>The panel has opened for a pet.</summary>
    public void SetUpGradeScene(int id)
    {
        // Must be set first, since ShowPet and Begin both read it.
        SelectItemID = id;
        Meal.Object.SetActive(true);
        ShowPet();
        Begin(fromTop: true);
    }

    /// <summary>Back at the baskets one sees the pet again.</summary>
    public override void TapBackButton()
    {
        Meal.Object.SetActive(false);
        EquipScene.PetChange!.UpdatePetChange();
        EquipScene.PetChange.ConfirmationDialog.SetSelectItem(SelectItemID);
    }

    public override bool CloseWindow()
    {
        // Closing first moves a running celebration on, then hurries a running meal, and only
        // otherwise closes the window. True tells the caller that the request was used up here.
        if (perform.Alive() is { } show)
            show.GoOn();
        else if (Meal.IsEating)
            Meal.Hurry(default);
        else
            return base.CloseWindow();
        return true;
    }

    /// <summary>There are few kinds of food: they only change sides.</summary>
    public override void TapSortButton()
    {
        if (IsBusy)
            return;
        isDescending = !isDescending;
        Sort();
        ShowMaterials(fromTop: true);
    }

    public override void FinCheckUpGrade(bool ok)
    {
        if (!ok)
            return;
        // Food that brings a new level is fed at once; food that only fills the gauge needs a
        // second yes.
        if (choice.Grown.Level > User.GetItemLevel(SelectItemID))
            StartRoutine(Feed());
        else
            PopUps.CreateDialog(DialogType.YES_NO, answer =>
            {
                PopUps.RemoveDialog();
                if (answer == CallBackType.YES)
                    StartRoutine(Feed());
            }, NoLevelText, null);
    }

    /// <summary>The higher level has been celebrated. The pet's page has all that may come next: more food, another form, a walk.</summary>
    public void onCompleteShowDialog()
    {
        // Celebrate receives this method by name, so a search for direct calls finds none.
        // Clearing the field ends the celebration's share in IsBusy.
        perform = null;
        EquipScene.TapSecondBackButton();
    }

    internal override void ShowGrowth(GrowthGauge gauge, int reached, bool atOnce = false)
    {
        // At least 1, so a pet that needs no more food causes no division by zero. With 30 had,
        // 120 needed and 90 reached, the gauge gets 0.25 for what was there and 0.5 for what is
        // added.
        float needed = Math.Max(WorkshopRates.FoodNeededAt(SelectItemID, User.GetItemLevel(SelectItemID)), 1);
        gauge.Show(choice.Had / needed, (reached - choice.Had) / needed, atOnce);
    }

    internal override string Missing(int reached)
    {
        var level = User.GetItemLevel(SelectItemID);
        var (grown, gauge) = WorkshopRates.Grow(SelectItemID, level, reached);
        // Names the level reached, or the next one if none is gained, and the food still missing
        // after it. From level 5 to 7 with 40 left over and 100 needed at 7, the values are 7 and
        // 60.
        return Tables.GetText(grown > level ? GrowsText : MissingText).Replace("%p0", $"{(grown > level ? grown : level + 1)}")
            .Replace("%p1", $"{WorkshopRates.FoodNeededAt(SelectItemID, grown) - gauge:N0}");
    }

    protected override void Clear() => choice.Clear();

    protected override void ChooseByItself() => choice.ChooseByItself();

    protected override void Sort() => choice.Sort(isDescending);

    protected override void Tap(QorItemClass material)
    {
        // A full pet refuses only food that isn't in the choice yet; food already chosen still
        // goes to the base method.
        if (!IsBusy && choice.IsFull && choice.UsedOf(material.itemId) == 0)
            Say(FullyGrownText);
        else
            base.Tap(material);
    }

    /// <summary>During a campaign some pets give more experience. Their values already include it; this only marks them.</summary>
    protected override bool IsWorthDouble(int material) => base.IsWorthDouble(material) || Run.PetUpGradeEXPPlus != null
        && Tables.GetIntFromLabel("supporter_data", Tables.GetSupporterDataID(material, 1), "exp_up_val") is not (0 or NoBonus);

    protected override void Ask(int rare) => UpGradeConfirmationDialog.SetSupporterUpGradeConfirmationDialog(SelectItemID, choice.Price,
        rare > 0 ? RareQuestionText : QuestionText, rare, choice.Grown.Level, FinCheckUpGrade);

    protected override void ShowChoice()
    {
        base.ShowChoice();
        var (owned, grown) = (User.GetItemInfo(SelectItemID)!, choice.Grown.Level);
        if (grown > owned.itemLevel)
            Level.Show(owned.itemLevel, grown);
        else
            Level.Show(owned.itemLevel);
        // Compares with at least the next level, so a preview appears before enough food is
        // chosen: at level 5, a choice that reaches 5 compares with 6, one that reaches 8 with 8.
        Compare(owned, Math.Max(grown, owned.itemLevel + 1));
    }

    void ShowPet() => EquipScene.PetChange!.ConfirmationDialog.TryOn(QorPetChange.Slot, SelectItemID);

    void Begin(bool fromTop)
    {
        // Resets the choice for the pet's current state; sorting, the grid and the gauge below all
        // read from it. The pet must be owned.
        choice.Begin(User.GetItemInfo(SelectItemID)!);
        Sort();
        // Food that was eaten up leaves the grid before the others are marked.
        ShowMaterials(fromTop);
        ShowChoice();
        ShowGrowth(Growth, choice.Gauge, atOnce: true);
        if (Run.PetUpGradeCostOff.IsOn)
            Rules.SetCostOffPopUpSupporter(SelectItemID, CostOffPopUp);
        else
            CostOffPopUp.ErasePercent();
    }

    IEnumerator Feed()
    {
        // Without a list of materials in the answer that of an earlier one would count again.
        Run.upgradeResultData = null;
        // Kept from before the request, because the meal starts from the old level and gauge, and
        // the comparison at the end needs the old level.
        var (price, level, gauge) = (choice.Price, User.GetItemLevel(SelectItemID), choice.Had);
        // One entry for each piece: three of one food and two of another make a list of five.
        List<int> food = [.. choice.UseMaterialList.SelectMany(used => Enumerable.Repeat(used.ItemId, used.UseNum))];
        // Had is the gauge before eating and Gauge the one after, so 30 and 90 give 60 points,
        // which a great success doubles to 120 for the meal.
        var points = choice.Gauge - gauge;
        var answer = EquipScene.Ask(reply => QorNetWorkAPI.Instance.GetUpgradeResultData(OfPet, price, User.Gold - price, SelectItemID,
            choice.List(), 0, null, null,
            EquipScene.SelectDeckInfo.WeaponID, reply));
        yield return answer;
        if (!answer.IsGranted)
        {
            EquipScene.TapSecondBackButton();
            yield break;
        }
        // Must come before the meal, and the result is read only after it has succeeded.
        if (!Improvement.Take(SelectItemID))
            yield break;
        var isGreat = Run.upgradeResultData!.GreatSuccessFlag;
        yield return Meal.Eat(food, isGreat,
            new(level, gauge, isGreat ? 2 * points : points, at => WorkshopRates.FoodNeededAt(SelectItemID, at)), Growth, Level);
        EquipScene.UpdateStatus();
        // The status has led the deck's pet to the bowl.
        ShowPet();
        // Without a new level the panel stays open and the grid isn't sent back to its top. With
        // one, the celebration takes over; if none could be created, the pet's page opens
        // directly.
        if (User.GetItemLevel(SelectItemID) == level)
            Begin(fromTop: false);
        else if ((perform = Improvement.Celebrate(upgradePerformPrefab, EquipScene.WindowBase!.Transform, SelectItemID, 0, Object,
            nameof(onCompleteShowDialog), level, gauge)) == null)
            EquipScene.TapSecondBackButton();
    }
}
