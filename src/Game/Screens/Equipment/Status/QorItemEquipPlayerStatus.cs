namespace Vantoria.Game.Screens.Equipment.Status;

/// <summary>The player himself before the mirror.</summary>
public class QorItemEquipPlayerStatus : PlayerStatus
{
    /// <summary>The next level of the skill can be paid; or there is none. Only where it is learned.</summary>
    public SceneObject? UpgradeImg, MaxImg;

    /// <summary>In the deck that was shown last.</summary>
    internal int NowAtk, NowHP;

    internal void UpdatePlayerInfo(QorDeckInfo deck)
    {
        var job = User.GetJobFromWeaponID(deck.WeaponID);
        ShowWho(User.CharaInfo!.charaName ?? "", User.GetTitleName(), User.GetLevel(), User.GetExp());
        User.PartsOfPlayer(deck, out NowAtk, out NowHP);
        ShowStrength(NowAtk, NowHP);
        var level = User.GetSkillLevel(job - 1);
        ShowTrade(job, deck.WeaponID, level, isOwn: true);

        var isHighest = !QorItemEquipSkillUpGrade.CanLearn(job);
        MaxImg.Alive()?.SetActive(isHighest);
        UpgradeImg.Alive()?.SetActive(!isHighest && User.GetLevel() >= Run.DrawSkillUpGradeLevel && User.Gold >= QorItemEquipSkillUpGrade.PriceOf(job, level));
    }
}
