namespace Vantoria.Game.Screens.Equipment;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorZokuseiPlate
{
    public void SetEvolveZokusei(int job) => Show(job, Run.TransJobTextID + job);

    /// <summary>For pages of recipes; of the flags at most one is set.</summary>
    public void SetZokusei2(int job, bool zokusei, bool osyare, bool daiseikou_up_stone, bool upgrade_stone, bool searchassistance, bool plusone_box,
        bool supporter)
    {
        var hasAttribute = zokusei && Rules.CheckOpenRank6();
        if (hasAttribute)
            ShowGround(job);
        else if (BG != null)
            BG.SpriteName = Run.zName(NoAttribute);
        if (Label == null)
            return;
        Label.Text = Tables.GetText(daiseikou_up_stone ? Run.DaiseikouStoneTextID
            : upgrade_stone ? Run.UpgradeStoneTextID
            : plusone_box ? Run.PlusOneRecipTextID
            : supporter ? Run.SupporterMixedTextID
            : searchassistance ? Run.SearchAssistanceItem
            : osyare ? Run.OsyareTextID
            : job == EveryRecipe ? EveryRecipeText
            : Run.JobTextID + job);
        Label.Transform.LocalPosition = hasAttribute ? LabelPosZokuseiActive : LabelPosZokuseiNoneActive;
    }
}
