namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>A woman of the Terraces who goes from foe to foe by herself, and waits for her turn in a box.</summary>
public partial class QorMagicGirlsPlayerBattleController : QorVadiroPlayerBattleController
{
    public GirlsSystem Girls = new();

    /// <summary>In which she may lie aslant.</summary>
    public List<CharaMode> modeToExcludeAlwaysLockHorizon = [];

    /// <summary>How her box runs.</summary>
    public string running2SkillName = "";

    /// <summary>What she does for her party where she knows the place; the first one that fits.</summary>
    public List<PlaceBuff> specialBuffAbilityDatas = [];

    public override bool IsAlwaysLockHorizon() => base.IsAlwaysLockHorizon() && !modeToExcludeAlwaysLockHorizon.Contains(nowMode);

    public override void SetOutMode(bool deadHeart)
    {
        base.SetOutMode(deadHeart);
        StopSkill();
    }

    public override void GoRunningSkill() => goSkill(isSoulGem ? running2SkillName : runningSkillName, true, false);

    public override QorNpcBuff? GetSpecialBuffAbility() => PlaceBuff.Here(specialBuffAbilityDatas, charaJob);

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.Add(running2SkillName);
    }
}
