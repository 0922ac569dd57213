namespace Vantoria.Game.Screens.Equipment.Status;

/// <summary>The player before the mirror: who he is, how strong he is with what he wears, and what his trade knows.</summary>
public class QorItemEquipPlayerStatus : Component
{
    const int LevelText = 2000001;

    public QorBattleRouletteIcon Icon;
    public Label PlayerName, Title, Exp, Atk, HP, SkillName, SkillLevel;
    public GrowthGauge EXPBar;
    public Sprite SkillIcon;

    /// <summary>The next level of the skill can be paid; or there is none.</summary>
    public SceneObject UpgradeImg, MaxImg;

    public QorCharacteristicInfo CharacteristicInfo;

    /// <summary>In the deck that was shown last.</summary>
    internal int NowAtk, NowHP;

    internal void UpdatePlayerInfo(QorDeckInfo deck)
    {
        var (job, level, experience) = (User.GetJobFromWeaponID(deck.WeaponID), User.GetLevel(), User.GetExp());
        (PlayerName.Text, Title.Text) = (User.CharaInfo!.charaName ?? "", User.GetTitleName());
        User.PartsOfPlayer(deck, out NowAtk, out NowHP);
        (Atk.Text, HP.Text) = ($"{NowAtk:N0}", $"{NowHP:N0}");
        var needed = Tables.GetIntFromLabel("levelups", level, "exp_ball_0");
        Exp.Text = $"{experience:N0}/{needed:N0}";
        EXPBar.Show(needed > 0 ? (float)experience / needed : 1, 0, atOnce: true);
        Icon.SetIconJob(job, isNpc: false);
        Icon.SetLevel(level);
        Icon.SetAttribute(Rules.CheckOpenRank6() ? Rules.GetCharaAttributeID(job) : -1);

        CharacteristicInfo.RecycleCharacteristicIcon();
        CharacteristicInfo.CreateCharacteristicInfo(job, deck.WeaponID, QorCharacteristicInfo.LIST_TYPE.TwoRows, true, true, false, false);
        ShowSkill(job, deck.WeaponID);
    }

    protected override void DisableStep()
    {
        CharacteristicInfo.FoecrDeleateCharacteristicInfoText();
        CharacteristicInfo.RecycleCharacteristicIcon();
    }

    void ShowSkill(int job, int weapon)
    {
        var level = User.GetSkillLevel(job - 1);
        SkillName.Text = Rules.GetSkillName(job, weapon);
        SkillLevel.Text = Tables.GetText(LevelText).Replace("%d", level.ToString());
        QorSkillIconManager.Instance.Alive()?.ApplyIcon(SkillIcon, job, weapon);
        var isHighest = !QorItemEquipSkillUpGrade.CanLearn(job);
        MaxImg.SetActive(isHighest);
        UpgradeImg.SetActive(!isHighest && User.GetLevel() >= Run.DrawSkillUpGradeLevel && User.Gold >= QorItemEquipSkillUpGrade.PriceOf(job, level));
    }
}
