namespace Vantoria.Game.Screens.Equipment;

/// <summary>Names the trade or the kind that a page of a list shows, on the ground of its attribute.</summary>
public partial class QorZokuseiPlate : Component
{
    /// <summary>The attribute "none".</summary>
    const int NoAttribute = 5;

    /// <summary>The category of all recipes, and a trade whose usual text belongs to another category.</summary>
    const int EveryRecipe = 999, EveryRecipeText = 2008548, RenamedTrade = 253, RenamedTradeText = 2200999;

    /// <summary>From here on the weapons of members in a higher form have numbers of their own.</summary>
    const int EvolvedWeapons = 799, EvolvedDifference = 200;

    public Label? Label;
    public Sprite? BG;

    /// <summary>Beside the sign of an attribute, and without one.</summary>
    public Vector3 LabelPosZokuseiActive = new(17, -0.5f, -150), LabelPosZokuseiNoneActive = new(6, -0.5f, -150);

    /// <summary>Grounds of the basic attributes; of light and dark.</summary>
    public Atlas? atlas01, atlas02;

    /// <param name="job">Or the category of its weapons.</param>
    public void SetZokusei(int job)
    {
        if (job > Run.MaxOriginalNPCID && job > EvolvedWeapons && !Rules.IsSSSHeroWeaponCategory(job) && !Rules.IsDouwaWeaponCategory(job))
            job -= EvolvedDifference;
        Show(job, job == RenamedTrade && job <= Run.MaxOriginalNPCID ? RenamedTradeText : Run.JobTextID + job);
    }

    /// <summary>Attributes are no matter before their stages have opened.</summary>
    void Show(int job, int text)
    {
        var isOpen = Rules.CheckOpenRank6();
        BG.Alive()?.Enabled = isOpen;
        if (isOpen)
            ShowGround(job);
        Label.Alive()?.Text = isOpen ? Tables.GetText(text) : "";
    }

    void ShowGround(int job)
    {
        if (BG == null)
            return;
        var atlas = atlas02 != null && Rules.IsNewAttributeTypeAtJob(job) ? atlas02 : atlas01;
        if (atlas != null)
            BG.Atlas = atlas;
        BG.SpriteName = Rules.GetCharaAttribute(job);
    }
}
