namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>A woman of the Terraces who flies into her foes.</summary>
public partial class QorGirlsPlayerBattleController : QorFlightPlayerBattleController
{
    public GirlsSystem Girls = new();

    /// <summary>Modes in which she isn't kept upright.</summary>
    public List<CharaMode> modeToExcludeAlwaysLockHorizon = [];

    /// <summary>Her bonus for the party in all areas; with the second one also in areas that she knows.</summary>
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

    /// <returns>Null when there is no such skill.</returns>
    protected QorSkill2? ExecAssetPoolSkill(string? name, bool isMain) => goSkill(name, isMain, false).Alive()?.Get<QorSkill2>();
}
