namespace Vantoria.Game.Battle.Families.Seedlings;

/// <summary>A small companion, whose skills grow with the copies that the player owns.</summary>
public partial class QorPuchiPlayerBattleController : AimingGirlsPlayerBattleController
{
    const int BestLevel = 5;

    /// <summary>Attacks by the number of copies beyond the first; the last one counts for all higher numbers.</summary>
    public SkillData[] attackSkills = [];

    /// <summary>Copies beyond the first; a friend's companion counts as one.</summary>
    public int GetNpcPlusNum() => IsFriend() ? 0 : QorBattleManager.Instance.Alive()?.GetNpcPlusNum(charaJob) ?? 0;

    /// <summary>Seedlings always have the highest skill level.</summary>
    public override void SetSkillLevel(int level) => base.SetSkillLevel(BestLevel);

    public override string GetTapSKillName(int index) => Grown?.tapSkillName is { Length: > 0 } own ? own : base.GetTapSKillName(index);

    public override string? GetNormalSkillName(int index) => Grown?.attackSkillName is { Length: > 0 } own ? own : base.GetNormalSkillName(index);

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, [.. attackSkills.SelectMany(skill => new[] { skill.tapSkillName, skill.attackSkillName }).Distinct()]);
    }

    SkillData? Grown => attackSkills.Length == 0 ? null : attackSkills[Math.Clamp(GetNpcPlusNum(), 0, attackSkills.Length - 1)];

    public class SkillData
    {
        public string tapSkillName = "", attackSkillName = "";
    }
}
