namespace Vantoria.Game.Battle.Units.Party;

// Rates, equipment and look.
public partial class QorPlayerBattleController2
{
    /// <summary>Job of the member who lengthens the aim guide.</summary>
    const int NavigatorJob = 547;

    public override int GetAtkCriticalPower() => GetAtkCriticalPower(true);

    /// <summary>Critical rate, of 10000.</summary>
    public int GetAtkCriticalPower(bool useAddCriticalPower)
    {
        var rate = (QorDynamicStatusManager.Instance.Alive()?.battleBaseCriticalRate ?? 0)
            + Equipment(QorPrincessEquipItem.MainEffectType.CriticalUp);
        if (useAddCriticalPower)
            rate += addCriticalPower;
        if (GetBuff(BuffType.CriticalUp) is { } buff)
            rate += (int)buff.GetBuffValue();
        return Math.Clamp(rate, 0, Chance.Sure);
    }

    public override int GetDefBlockPower() => Math.Clamp(
        (QorDynamicStatusManager.Instance.Alive()?.battleBaseBlockRate ?? 0) + Equipment(QorPrincessEquipItem.MainEffectType.BlockUp) + addBlockPower,
        0, Chance.Sure);

    public override float GetUltimateAttackPower(AttributeType attr, QorBattleController2? targetBc, AttributeType targetAttr) =>
        QorDynamicStatusManager.Instance.Alive()?.BattleData?.ultimateInfo
            .GetAttributeAttackPower(true, attr, targetAttr, targetBc.Alive()?.GetBuff(BuffType.AttributeBreak) != null) ?? 1;

    public override float GetDressDonutPowerUpRate() => Battle?.GetDressDonutPoweUpRate() ?? 1;

    public int GetEquipWeaponItemId()
    {
        if (Battle is not { } battle || QorDynamicStatusManager.Instance.Alive() is not { } state
            || QorUserStatusManager.Instance.Alive() is not { } player)
            return 0;
        if (battle.battleMode != QorBattleManager.BattleMode.Game)
            return battle.preViewEquipItemID;
        if (IsFriend())
            return state.BattleData?.GetFriendWeaponItemId() ?? 0;
        if (IsPlayer())
            return player.GetPlayerCharacterInfo()?.weaponItemId ?? 0;
        return battle.AdjustFixedDeckStageNpcWeaponItemId(charaJob, player.GetNPCWeaponInfo(charaJob)?.Weapon ?? 0, level);
    }

    public void SetNpcFlag(bool flag) => isNpc = flag;

    /// <summary>True for units that are not the player's own characters.</summary>
    public new bool IsNpc() => isNpc;

    public override Vector3 GetHpPoint() => useAvatarBodyHpPoint ? base.GetHpPoint() + AboveBody : CalcDefaultHpPoint();

    Vector3 CalcDefaultHpPoint() => Transform.Position + AboveBody;

    /// <summary>True for the job that shows the aim guide without a ticket.</summary>
    internal bool CanUseNavi() => charaJob == NavigatorJob;

    /// <summary>The unit holds the weapon that is made for it, and that weapon changes its skills.</summary>
    public virtual bool IsEquippingSpecialWeapon() => false;

    /// <summary>True while the unit wears its special weapon.</summary>
    /// <param name="always">The unit always fights as if it held the weapon.</param>
    protected bool HoldsOwnWeapon(int weapon, bool always) => always || weapon > 0 && weapon == GetEquipWeaponItemId();

    /// <summary>A bonus for the party that counts only on stages of that kind.</summary>
    protected QorNpcBuff? HelpsOn(BattleStageType stage, QorNpcBuff.Types help) =>
        Battle?.IsBattleStageType(stage) == true ? new(help, 0, charaJob, charaNpcFlag: true) : null;

    public virtual QorNpcBuff? GetSpecialBuffAbility() => null;

    public virtual QorNpcBuff? GetSpecialBuffAbility2() => null;

    public virtual void SetWinStartPosition(Vector3 pos) => Transform.Position = pos;

    /// <summary>Place in which the unit stands when the battle is won, as seen from the princess; null for one in the line.</summary>
    public virtual Vector3? GetStageWinPlace() => null;

    public virtual Vector3 GetWinTargetPosition(Vector3 pos, float moveTime) => pos;

    Vector3 AboveBody => new(0, hpDispOffsetY * Transform.LocalScale.Y, 0);

    /// <summary>Bonus from the princess's clothes and from the supporter.</summary>
    static int Equipment(QorPrincessEquipItem.MainEffectType effect) =>
        QorDynamicStatusManager.Instance.Alive()?.BattleData?.GetBuffValue(effect) ?? 0;
}
