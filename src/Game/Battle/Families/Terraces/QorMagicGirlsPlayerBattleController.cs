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

    public override void StartBodyScalingIn(PowerUpType powtype, bool instant)
    {
        if (!Girls.Grow(this, powtype, instant))
            base.StartBodyScalingIn(powtype, instant);
    }

    public override void StartBodyScalingOut(bool instant)
    {
        base.StartBodyScalingOut(instant);
        Girls.Shrink();
    }

    public override void NortifyLoaded()
    {
        base.NortifyLoaded();
        Girls.Find(this);
    }

    public override void NotifyStartHitStop()
    {
        base.NotifyStartHitStop();
        Girls.Pause();
    }

    public override void NotifyEndHitStop()
    {
        base.NotifyEndHitStop();
        Girls.Resume();
    }

    public override void NotifyBattleRetry()
    {
        base.NotifyBattleRetry();
        Girls.Reset(isStrong: false);
    }

    public override void NotifyBattleDestroy()
    {
        base.NotifyBattleDestroy();
        Girls.Reset(isStrong: false);
    }

    public override void NotifyBattleContinue(bool powerUpFlag)
    {
        base.NotifyBattleContinue(powerUpFlag);
        Girls.Reset(powerUpFlag);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.Add(running2SkillName);
    }

    protected override void LateStep()
    {
        base.LateStep();
        Girls.Follow(this);
    }
}
