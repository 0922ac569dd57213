/*
 * Turns the offers held in Run into one note with a line for each. The loft picks a setup method,
 * or InitTicker, whenever a panel opens or closes. Each call replaces the whole text, and offers
 * are read only then, so later changes wait for the next call.
 */
namespace Vantoria.Game.Screens.Equipment.Hub;

/// <summary>A note about running discounts and bonuses on upgrades. Hidden when there are none.</summary>
public class QorItemEquipUpgradeSupporterTicker : Component
{
    /// <summary>Paper and pin.</summary>
    public SceneObject TickerRoot;

    public Label TickerLabel;

    internal string TickerText { get; private set; } = "";

    public void SetupSupporterTicker() => Show(
        Words(Run.PetUpGradeEXPPlus, 2017112), Words(Run.PetUpGradeSuperGrowth, 2017113),
        Words(Run.PetUpGradeCostOff, 2017114), Words(Run.PetUpGradeSuperGrowthMagnification, 2017115));

    public void SetupItemUpGradeTicker() => Show(Words(Run.ItemUpGradeCostOff, 2017142));

    public void SetupMemberUpGradeTicker() => Show(Words(Run.MemberUpGradeCostOff, 2017143));

    public void SetupSkillUpGradeTicker() => Show(Words(Run.SkillUpGradeCostOff, 2017144));

    /// <summary>There is nothing to tell.</summary>
    public void InitTicker() => Show();

    /// <summary>
    /// An offer that is off becomes null and yields no line. One that is on with 30 puts 30 in
    /// place of %d, while 0 or Varies keeps the text unchanged.
    /// </summary>
    static string Words(CostOff discount, int text) => Words(discount.IsOn ? discount.Percent : null, text);

    /// <summary>Some announcements have no value.</summary>
    static string Words(int? value, int text) =>
        value == null ? "" : value is 0 or CostOff.Varies ? Tables.GetText(text) : Tables.GetText(text).Replace("%d", value.ToString());

    void Show(params ReadOnlySpan<string> lines)
    {
        // Empty strings are dropped before joining, so they leave no blank lines; if nothing
        // remains, the empty text hides the note.
        TickerText = string.Join('\n', lines.ToArray().Where(line => line != ""));
        TickerLabel.Text = TickerText;
        TickerRoot.SetActive(TickerText != "");
    }
}
