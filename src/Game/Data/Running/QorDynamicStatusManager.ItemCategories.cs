/*
 * Fills lists of numbers that Rules holds from the start-up texts, one text for each list. The
 * setters only pair a list with a text id, and Fill does the work through NumbersOfText. They
 * don't depend on each other's order, but a changed text counts only after its setter has run
 * again.
 */
namespace Vantoria.Game.Data.Running;

// Reads the meaning of item categories from the start-up texts at each login.
public partial class QorDynamicStatusManager
{
    public void SetWeaponNGCategory() => Fill(Rules.NGCategory, 800000934);

    public void SetWeaponCategory() => Fill(Rules.WeaponCategory, 800000935);

    public void SetUpgradeCategory() => Fill(Rules.UpgradeCategory, 800000937);

    public void SetRecipeCategory() => Fill(Rules.RecipeCategory, 800000951);

    public void SetNonSaleCategory() => Fill(Rules.NonSaleCategory, 800000936);

    public void SetMixedSucssesUpItemCategory() => Fill(Rules.MixedSucssesUpItemCategory, 800000954);

    public void SetUltimateMaterialCategory() => Fill(Rules.UltimateMaterialCategory, 800000955);

    public void SetMemberTransmigrationCategory() => Fill(Rules.MemberTransmigrationCategory, 800002000);

    public void SetPlayerTransmigrationCategory() => Fill(Rules.PlayerTransmigrationCategory, 800002034);

    public void SetPlayerTransmigrationRecipeID() => Fill(Rules.PlayerTransmigrationRecipeID, 800002001);

    public void SetSupporterSpecialEvolutionMaterialID() => Fill(Rules.SupporterSpecialEvolutionMaterialID, 800002037);

    static void Fill(List<int> list, int text)
    {
        // Emptied and refilled in place, so whoever holds the list sees the new numbers and a
        // second login doesn't double them.
        list.Clear();
        list.AddRange(NumbersOfText(text));
    }
}
