namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>A woman of the Terraces who flies into her foes.</summary>
public partial class QorGirlsPlayerBattleController : QorFlightPlayerBattleController
{
    public GirlsSystem Girls = new();

    /// <summary>In which she may lie aslant.</summary>
    public List<CharaMode> modeToExcludeAlwaysLockHorizon = [];

    /// <summary>What she does for her party everywhere; with the second one, also where she knows the place.</summary>
    public QorNpcBuff.Types partyBuff;
    public List<PlaceBuff> specialBuffAbilityDatas = [];

    public override QorNpcBuff? GetSpecialBuffAbility() =>
        partyBuff == QorNpcBuff.Types.None ? PlaceBuff.Here(specialBuffAbilityDatas, charaJob) : new(partyBuff, 1, charaJob, charaNpcFlag: true);

    public override QorNpcBuff? GetSpecialBuffAbility2() =>
        partyBuff == QorNpcBuff.Types.None ? null : PlaceBuff.Here(specialBuffAbilityDatas, charaJob);

    public override bool IsAlwaysLockHorizon() => base.IsAlwaysLockHorizon() && !modeToExcludeAlwaysLockHorizon.Contains(nowMode);

    public override void SetOutMode(bool deadHeart)
    {
        base.SetOutMode(deadHeart);
        StopSkill();
    }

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

    /// <returns>Null when there is no such skill.</returns>
    protected QorSkill2? ExecAssetPoolSkill(string? name, bool isMain) => goSkill(name, isMain, false).Alive()?.Get<QorSkill2>();

    protected override void LateStep()
    {
        base.LateStep();
        Girls.Follow(this);
    }
}
