namespace Vantoria.Game.Ui;

/// <summary>A badge that announces a discount, or by how much the drops and successes of an event are raised. It flashes when asked.</summary>
public class QorCostOffPopUp : Component
{
    const float FlashTime = 1.8f;
    const int PercentOffText = 2002093, CampaignText = 2002113, InSeasonText = 2002114, DropUpText = 2002189, SuccessUpText = 2002190;

    public Label OffLabel;

    public Sprite BG;

    /// <summary>Root of both; without it they are switched themselves.</summary>
    public SceneObject? OneObject;

    /// <summary>Words in the badge's place, seen while it is not.</summary>
    public Label? Covered;

    /// <summary>What it announces, one each time it appears.</summary>
    readonly List<string> texts = [];

    int turn;

    bool isFlashing, isShown;

    /// <summary>All badges of a list flash together, when the list says so.</summary>
    bool isLedByList;

    /// <summary>Seconds since the badge last appeared or vanished.</summary>
    float sinceTurn;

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

    /// <summary>Shows what is better about a recipe just now: half of its ingredients come back, it is found or succeeds more often.</summary>
    internal void ShowRecipe(int recipe)
    {
        ErasePercent();
        if (Run.ItemMixedEventFlag && Run.ItemMixedEventItemIDList.Contains(recipe))
            texts.Add(Tables.GetText(InSeasonText));
        if (Run.RecipeDropUpPatch && Tables.GetIntFromLabel("mixed_itemdatas", recipe, "drop_up") is not 0 and var drop)
            texts.Add(Text(DropUpText, Percent(drop).ToString()));
        if (Run.ItemMixedGreatSuccessPatch && Tables.GetIntFromLabel("mst_item_unions", recipe, "pro_up") is not 0 and var success)
            texts.Add(Text(SuccessUpText, Percent(success).ToString()));
        if (texts.Count > 0)
            Begin(20, true);
    }

    public void ErasePercent()
    {
        texts.Clear();
        SetDrawStatus(false);
        isFlashing = false;
    }

    public void SetRecipePerLable(bool _type) => SetDrawStatus(_type);

    public void SetisRecipeDraw(bool _state) => isLedByList = _state;

    void ShowOne(int text, string number, float scale, bool flashing)
    {
        texts.Clear();
        texts.Add(Text(text, number));
        Begin(scale, flashing);
    }

    void Begin(float scale, bool flashing)
    {
        (isFlashing, isShown, isLedByList, sinceTurn, turn) = (flashing, true, false, 0, 0);
        OffLabel.Transform.LocalScale = new Vector3(scale, scale, 1);
        SetDrawStatus(true);
    }

    void SetDrawStatus(bool _draw)
    {
        var isOn = _draw && texts.Count > 0;
        if (isOn)
            OffLabel.Text = texts[turn++ % texts.Count];
        if (OneObject != null)
            OneObject.SetActive(isOn);
        else
        {
            OffLabel.Alive()?.Enabled = isOn;
            BG.Alive()?.Enabled = isOn;
        }
        Covered.Alive()?.Enabled = !isOn;
    }

    static string Text(int id, string number) => Tables.GetText(id).Replace("%d", number);

    /// <param name="thousandths">Rates of events are stored so.</param>
    static float Percent(int thousandths) => (float)Rules.ToRoundDown(thousandths / 10.0, 1);
}
