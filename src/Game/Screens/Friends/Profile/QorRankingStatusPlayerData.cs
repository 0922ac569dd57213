namespace Vantoria.Game.Screens.Friends.Profile;

/// <summary>Another player before the mirror.</summary>
public class QorRankingStatusPlayerData : PlayerStatus
{
    internal void UpdatePlayerInfo(UserStatusData data)
    {
        var needed = Rules.ExperienceToRise(data.chara_level);
        // A level that was reached but not shown yet counts as missing one point.
        var learned = needed > 0 ? Math.Min(data.chara_exp, needed - 1) : data.chara_exp;
        ShowWho(data.user_name ?? "", Rules.GetTitleName(data.title_name_id), data.chara_level, learned);
        PlayerName.Color = PlayerColors.Of(data.friendCd);
        ShowStrength(data.chara_atk, data.chara_hp);
        ShowTrade(data.chara_job, data.chara_weapon.item_id, Math.Min(data.skill_lv, Run.MaxSkillLevel), isOwn: false);
    }
}
