namespace Vantoria.Game.Screens.Equipment.Hub;

/// <summary>A note about running discounts and bonuses on upgrades. Hidden when there are none.</summary>
public class QorItemEquipUpgradeSupporterTicker : Component
{
    /// <summary>Values that belong into no text: none, and another one for each thing.</summary>
    const int NoValue = 0, ManyValues = 999;

    /// <summary>Paper and pin.</summary>
    public SceneObject TickerRoot;

    public Label TickerLabel;

    internal string TickerText { get; private set; } = "";

    public void SetupSupporterTicker() => Show(
        Words(Run.PetUpGradeEXPPlusPatch, 2017112, Run.PetUpGradeEXPPlusVal), Words(Run.PetUpGradeSuperGrowthPatch, 2017113, Run.PetUpGradeSuperGrowthVal),
        Words(Run.PetUpGradeCostOff, 2017114, Run.PetUpGradeCostOffPatch ? Run.PetUpGradeCostOffVal : Run.PetUpGradeCostOffValGM),
        Words(Run.PetUpGradeSuperGrowthMagnificationPatch, 2017115, Run.PetUpGradeSuperGrowthMagnificationVal));

    public void SetupItemUpGradeTicker() => Show(Words(Run.ItemUpGradeCostOff, 2017142,
        Run.ItemUpGradeCostOffPatch ? Run.ItemUpGradeCostOffVal : Run.ItemUpGradeCostOffValGM));

    public void SetupMemberUpGradeTicker() => Show(Words(Run.MemberUpGradeCostOff, 2017143,
        Run.MemberUpGradeCostOffPatch ? Run.MemberUpGradeCostOffVal : Run.MemberUpGradeCostOffValGM));

    public void SetupSkillUpGradeTicker() => Show(Words(Run.SkillUpGradeCostOff, 2017144,
        Run.SkillUpGradeCostOffPatch ? Run.SkillUpGradeCostOffVal : Run.SkillUpGradeCostOffValGM));

    /// <summary>There is nothing to tell.</summary>
    public void InitTicker() => Show();

    static string Words(bool isOn, int text, int value) =>
        !isOn ? "" : value is NoValue or ManyValues ? Tables.GetText(text) : Tables.GetText(text).Replace("%d", value.ToString());

    void Show(params ReadOnlySpan<string> lines)
    {
        TickerText = string.Join('\n', lines.ToArray().Where(line => line != ""));
        TickerLabel.Text = TickerText;
        TickerRoot.SetActive(TickerText != "");
    }
}
