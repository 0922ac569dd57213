/*
 * Shows one pet's page, or the "nobody" object when there is no pet to show. UpdatePetStatus
 * gathers the player's own values and passes them to Show, which can also be called directly with
 * values from elsewhere. Show looks up the supporter_data row for the pet and level, and both the
 * experience and the skill level come from that row.
 */
namespace Vantoria.Game.Screens.Pets;

/// <summary>The details of one pet: its bonus for its owner, its experience, and its skill.</summary>
public class QorPetStatus : Component
{
    const int LevelText = 2000001, GrownText = 2017128, KindText = 2017028;

    public IconPlace Icon;
    public Label PetName, PetLevel, TypeLAbel, AtkLabel, HPLabel, Exp, PetSkillName, PetSkillLevel, PetSkillAdd, PetSkillText;
    public GrowthGauge EXPBar;
    public Sprite PetSkillIcon;

    /// <summary>Composes the description of the skill.</summary>
    public QorRssGUI qorRssGUI;

    /// <summary>One of both is seen: the pet, or that there is none.</summary>
    public SceneObject Pet, Nobody;

    /// <summary>The player's own; 0 for none.</summary>
    internal void UpdatePetStatus(int pet)
    {
        var owned = User.GetItemInfo(pet);
        // Level is at least 1, even for a pet that isn't owned, so the lookups below get a usable
        // level.
        var level = Math.Max(owned?.itemLevel ?? 1, 1);
        // An unowned pet is passed on as 0, which makes Show take its empty branch.
        Show(owned == null ? 0 : pet, level, owned?.itemGage ?? 0,
            pet > 0 ? Rules.GetSupporterPlusParam(pet, level, true, true) : 0, pet > 0 ? Rules.GetSupporterPlusParam(pet, level, false, true) : 0);
    }

    /// <summary>
    /// Fills the "%d" of a text from the tables; the value may itself be a text, such as the one
    /// for a fully grown pet.
    /// </summary>
    static string With(int text, string value) => Tables.GetText(text).Replace("%d", value);

    /// <summary>Also used for another player's pet.</summary>
    internal void Show(int pet, int level, int eaten, int attack, int health)
    {
        var row = Tables.GetSupporterDataID(pet, level);
        var isThere = pet > 0 && Tables.ContainsId("supporter_data", row);
        Pet.SetActive(isThere);
        Nobody.SetActive(!isThere);
        // Leaves the labels as they were; they sit unseen while Pet is inactive, and the lookups
        // below need an existing row.
        if (!isThere)
            return;
        var highest = Rules.GetSupporterMaxLevel(User.GetItemRank(pet));
        Icon.Show(pet);
        PetName.Text = Tables.GetItemNameFromID(pet);
        PetLevel.Text = $"{With(LevelText, level >= highest ? Tables.GetText(GrownText) : level.ToString())}/{highest}";
        TypeLAbel.Text = With(KindText, Rules.GetSupporterType(pet));
        (AtkLabel.Text, HPLabel.Text) = ($"+{attack:N0}", $"+{health:N0}");
        var needed = Tables.GetIntFromLabel("supporter_data", row, "exp");
        // A requirement of 0 also counts as grown, which keeps the division for the bar below away
        // from zero.
        var isGrown = level >= highest || needed == 0;
        Exp.Text = isGrown ? Tables.GetText(GrownText) : $"{eaten:N0}/{needed:N0}";
        // The cast keeps the fraction: 30 eaten of 120 needed fills 0.25, where whole numbers
        // would give 0.
        EXPBar.Show(isGrown ? 1 : (float)eaten / needed, 0, atOnce: true);

        PetSkillName.Text = Rules.GetSupporterSkillName(pet, level, false);
        PetSkillLevel.Text = With(LevelText, Tables.GetIntFromLabel("supporter_data", row, "skilllv").ToString());
        PetSkillAdd.Text = Rules.GetSupporterSkillEffect(pet, level);
        PetSkillText.Text = qorRssGUI.GetRSSTextSupporter(pet, level);
        (PetSkillIcon.Atlas, PetSkillIcon.SpriteName) = (Run.SupporterSkillIconAtlas!, Rules.GetSupporterSkillIcon(pet, level));
    }
}
