namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>A woman of the Terraces who goes from foe to foe by herself, and waits for her turn in a box.</summary>
public partial class QorMagicGirlsPlayerBattleController : QorVadiroPlayerBattleController
{
    public GirlsSystem Girls = new();

    /// <summary>Modes in which she isn't kept upright.</summary>
    public List<CharaMode> modeToExcludeAlwaysLockHorizon = [];

    /// <summary>Running skill of her box.</summary>
    public string running2SkillName = "";

    /// <summary>Her bonuses for the party in areas that she knows; the first that fits counts.</summary>
    public List<PlaceBuff> specialBuffAbilityDatas = [];

    public override bool IsAlwaysLockHorizon() => base.IsAlwaysLockHorizon() && !modeToExcludeAlwaysLockHorizon.Contains(nowMode);

    public override void SetOutMode(bool deadHeart)
    {
        base.SetOutMode(deadHeart);
        StopSkill();
    }

    public override void GoRunningSkill() => goSkill(isSoulGem ? running2SkillName : runningSkillName, true, false);

    public override QorNpcBuff? GetSpecialBuffAbility() => PlaceBuff.Here(specialBuffAbilityDatas, charaJob);
}
