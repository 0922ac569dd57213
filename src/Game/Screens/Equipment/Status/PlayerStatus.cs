/*
 * Fills the card of one figure in three steps that a subclass calls: who it is, how strong it is,
 * and its trade. The values arrive as arguments and go straight into the labels, so no step
 * depends on another. Only the trait icons need care: ShowTrade creates them, and they are given
 * back before the next ones are made and when the card is disabled.
 */
namespace Vantoria.Game.Screens.Equipment.Status;

/// <summary>Status of the figure before the mirror: name, level, strength with its equipment, and the skill of its trade.</summary>
public abstract class PlayerStatus : Component
{
    const int LevelText = 2000001, ExperienceText = 2095900, HighestText = 4000087;

    public QorBattleRouletteIcon Icon;
    public Label PlayerName, Title, Exp, Atk, HP, SkillName, SkillLevel;
    public GrowthGauge EXPBar;
    public Sprite SkillIcon;
    public QorCharacteristicInfo CharacteristicInfo;

    protected override void DisableStep()
    {
        CharacteristicInfo.FoecrDeleateCharacteristicInfoText();
        CharacteristicInfo.RecycleCharacteristicIcon();
    }

    protected void ShowWho(string name, string title, int level, int experience)
    {
        (PlayerName.Text, Title.Text) = (name, title);
        // Zero or less counts as the highest level: the text says so, the gauge is full, and
        // nothing is divided by zero. Otherwise 50 of 200 fills 0.25 of it; the cast to float
        // keeps the fraction.
        var needed = Rules.ExperienceToRise(level);
        Exp.Text = needed > 0
            ? Tables.GetText(ExperienceText).Replace("%p0", $"{experience:N0}").Replace("%p1", $"{needed:N0}") : Tables.GetText(HighestText);
        EXPBar.Show(needed > 0 ? (float)experience / needed : 1, 0, atOnce: true);
        Icon.SetLevel(level);
    }

    protected void ShowStrength(int attack, int health) => (Atk.Text, HP.Text) = ($"{attack:N0}", $"{health:N0}");

    protected void ShowTrade(int job, int weapon, int skillLevel, bool isOwn)
    {
        Icon.SetIconJob(job, isNpc: false);
        Icon.SetAttribute(Rules.CheckOpenRank6() ? Rules.GetCharaAttributeID(job) : -1);
        // This runs again at each refresh without a DisableStep between, so the icons of the
        // previous call go back first.
        CharacteristicInfo.RecycleCharacteristicIcon();
        CharacteristicInfo.CreateCharacteristicInfo(job, weapon, QorCharacteristicInfo.LIST_TYPE.TwoRows, isOwn, true, !isOwn, !isOwn);
        SkillName.Text = Rules.GetSkillName(job, weapon);
        SkillLevel.Text = Tables.GetText(LevelText).Replace("%d", skillLevel.ToString());
        QorSkillIconManager.Instance.Alive()?.ApplyIcon(SkillIcon, job, weapon);
    }
}
