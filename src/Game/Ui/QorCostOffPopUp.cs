namespace Vantoria.Game.Ui;

/// <summary>A badge that announces a discount, or by how much the drops and successes of an event are raised. It flashes when asked.</summary>
public class QorCostOffPopUp : Component
{
    const float FlashTime = 1.8f;
    const int PercentOffText = 2002093, CampaignText = 2002113, InSeasonText = 2002114, DropUpText = 2002189, SuccessUpText = 2002190;

    /// <summary>The form with one label.</summary>
    public Label OffLabel;

    public Sprite BG;

    /// <summary>The form with two labels; only badges of recipes have it.</summary>
    public Label? OffLabel_1, OffLabel_2;

    public Sprite? BG_1, BG_2;

    /// <summary>Roots of the two forms; without the first its label and background are switched themselves.</summary>
    public SceneObject? OneObject, TwoObject;

    /// <summary>Words in the badge's place, seen while it is not.</summary>
    public Label? Covered;

    bool isFlashing, isShown;

    /// <summary>All badges of a list flash together, when the list says so.</summary>
    bool isLedByList;

    /// <summary>Seconds since the badge last appeared or vanished.</summary>
    float sinceTurn;

    /// <summary>Percent.</summary>
    float DropUpPer, SuccessPer;

    RECIPE_DRAW_TYPE RecipeDrawType = RECIPE_DRAW_TYPE.NONE;

    public enum RECIPE_DRAW_TYPE
    {
        ONE = 0,
        TWO = 1,
        NONE = 2,
    }

    protected override void FrameStep()
    {
        if (!isFlashing || isLedByList)
            return;
        sinceTurn += Time.Frame;
        if (sinceTurn < FlashTime)
            return;
        (isShown, sinceTurn) = (!isShown, 0);
        SetDrawStatus(isShown);
    }

    public void SetPercent(int per, bool flashing)
    {
        if (per >= 1)
            ShowOne(PercentOffText, per.ToString(), 26, flashing);
        else
            ErasePercent();
    }

    public void SetMessage(bool flashing) => ShowOne(CampaignText, "", 21, flashing);

    /// <summary>One rate of an event, in thousandths.</summary>
    public void SetUpMessage(int per, bool flashing, bool isdrop) =>
        ShowOne(isdrop ? DropUpText : SuccessUpText, Percent(per).ToString(), 20, flashing);

    /// <summary>Shows by how much a recipe is found or succeeds more often just now, or only that an event is about it.</summary>
    internal void ShowRecipe(int recipe)
    {
        ErasePercent();
        var success = Run.ItemMixedGreatSuccessPatch ? Tables.GetIntFromLabel("mst_item_unions", recipe, "pro_up") : 0;
        var drop = Run.RecipeDropUpPatch ? Tables.GetIntFromLabel("mixed_itemdatas", recipe, "drop_up") : 0;
        if (success != 0 || drop != 0)
            SetRecipeEvent(drop, success);
        else if (Run.ItemMixedEventFlag && Run.ItemMixedEventItemIDList.Contains(recipe))
            ShowOne(InSeasonText, "", 21, true);
    }

    /// <summary>Both rates of an event, in thousandths; each is shown unless it is 0.</summary>
    void SetRecipeEvent(int drop, int success)
    {
        Begin(isFlashing: true);
        (DropUpPer, SuccessPer) = (Percent(drop), Percent(success));
        RecipeDrawType = (DropUpPer != 0, SuccessPer != 0) switch
        {
            (true, true) => RECIPE_DRAW_TYPE.TWO,
            (false, false) => RECIPE_DRAW_TYPE.NONE,
            _ => RECIPE_DRAW_TYPE.ONE,
        };
        foreach (var label in (ReadOnlySpan<Label?>)[OffLabel, OffLabel_1, OffLabel_2])
            label.Alive()?.Transform.LocalScale = new Vector3(20, 20, 1);
        SetLabel();
        SetDrawStatus(true);
    }

    void Begin(bool isFlashing) => (this.isFlashing, isShown, isLedByList, sinceTurn) = (isFlashing, true, false, 0);

    public void ErasePercent()
    {
        SetDrawStatus(false);
        (isFlashing, RecipeDrawType) = (false, RECIPE_DRAW_TYPE.NONE);
    }

    /// <summary>Writes the rates into the labels of the form in use.</summary>
    void SetLabel()
    {
        if (RecipeDrawType == RECIPE_DRAW_TYPE.TWO)
        {
            OffLabel_1.Alive()?.Text = Text(DropUpText, DropUpPer.ToString());
            OffLabel_2.Alive()?.Text = Text(SuccessUpText, SuccessPer.ToString());
        }
        else if (RecipeDrawType == RECIPE_DRAW_TYPE.ONE)
            OffLabel.Text = DropUpPer != 0 ? Text(DropUpText, DropUpPer.ToString()) : Text(SuccessUpText, SuccessPer.ToString());
    }

    /// <summary>Shows or hides the form in use.</summary>
    void SetDrawStatus(bool _draw)
    {
        var one = _draw && RecipeDrawType == RECIPE_DRAW_TYPE.ONE;
        if (OneObject != null)
            OneObject.SetActive(one);
        else
        {
            OffLabel.Alive()?.Enabled = one;
            BG.Alive()?.Enabled = one;
        }
        TwoObject.Alive()?.SetActive(_draw && RecipeDrawType == RECIPE_DRAW_TYPE.TWO);
        Covered.Alive()?.Enabled = !_draw || RecipeDrawType == RECIPE_DRAW_TYPE.NONE;
    }

    public void SetRecipePerLable(bool _type) => SetDrawStatus(_type);

    public void SetisRecipeDraw(bool _state) => isLedByList = _state;

    static string Text(int id, string number) => Tables.GetText(id).Replace("%d", number);

    static float Percent(int thousandths) => (float)Rules.ToRoundDown(thousandths / 10.0, 1);

    void ShowOne(int text, string number, float scale, bool flashing)
    {
        Begin(flashing);
        OffLabel.Text = Text(text, number);
        OffLabel.Transform.LocalScale = new Vector3(scale, scale, 1);
        RecipeDrawType = RECIPE_DRAW_TYPE.ONE;
        SetDrawStatus(true);
    }
}
