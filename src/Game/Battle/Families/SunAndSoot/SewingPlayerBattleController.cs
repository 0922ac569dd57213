namespace Vantoria.Game.Battle.Families.SunAndSoot;

/// <summary>
/// A seamstress and her table, which are one: it grows its own way, and fears dark revenge only when its shears are too fine for that.
/// </summary>
public abstract partial class SewingPlayerBattleController : MasterPlayerBattleController
{
    /// <summary>By skill level, for party members other than the player: against foes ahead, and optionally against those behind.</summary>
    public string[] npcTapSkillNames = [], npcTapLeftSkillNames = [];
    public string[] npcAttackSkillNames = [], npcAttackLeftSkillNames = [];

    /// <summary>Scale of the body, usually and when sweets have made it strong.</summary>
    public float baseScaleRate = 1, scaleUpRate = 1;

    /// <summary>Offset of the gauge from its usual place.</summary>
    public Vector2 offsetPositionHPGUI;

    protected override bool FacesGiants => !IsCompanion;

    protected override bool FearsNoRevenge => !IsEquippedSpecialWeapon();

    protected bool IsTargetBehind => isTargetPos && targetPos.Z < Transform.Position.Z;

    public override string GetTapSKillName(int index) => IsCompanion && !IsEquippedSpecialWeapon()
        ? Sided(IsTargetBehind, npcTapSkillNames, npcTapLeftSkillNames).ElementAtOrDefault(index) ?? "" : base.GetTapSKillName(index);

    public override string? GetNormalSkillName(int index) => IsCompanion && !IsEquippedSpecialWeapon()
        ? Sided(!CheckRightDirection(), npcAttackSkillNames, npcAttackLeftSkillNames).ElementAtOrDefault(index) : base.GetNormalSkillName(index);

    public override float GetAtkPower() => base.GetAtkPower() * GetHeroConnectAtkUpRate();

    public override Vector3 GetHpPoint() => base.GetHpPoint() + new Vector3(offsetPositionHPGUI, 0);

    public override float GetPowerUpScale() => 2 * scaleUpRate;

    /// <summary>Also one that has fallen is stronger when it stands again.</summary>
    public override void StartBodyScalingIn(PowerUpType powtype, bool instant)
    {
        SetPowerUp(1.5f, 1.5f, 1);
        Grow(powtype, instant, scaleUpRate);
    }

    /// <summary>Cutting ignores the immunities of foes.</summary>
    protected override bool IsIgnoreReduceCritical() => !IsCompanion || base.IsIgnoreReduceCritical();

    protected static string[] Sided(bool isBehind, string[] ahead, string[] behind) => isBehind && behind.Length > 0 ? behind : ahead;
}
