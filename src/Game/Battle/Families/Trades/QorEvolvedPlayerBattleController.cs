/*
 * Ties a unit to the weapon data on its own object. CreationStep fetches that data, StartStep
 * applies its idle pose and collider, and battle start or a preview restart takes over its enemy
 * search. The aura is refreshed in LateStep and on a change of mode, and stopped when the unit is
 * disabled. IsEquippedSpecialWeapon is the gate for these changes: having the data is not enough,
 * the data must also confirm that this unit carries the weapon.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>A member in its evolved form, with more skills when it carries its own weapon.</summary>
public partial class QorEvolvedPlayerBattleController : QorFlightPlayerBattleController
{
    /// <summary>The feet.</summary>
    public string[] groundNodeNameArray = ["", ""];

    /// <summary>Greatest distance from a foot to the ground when it stands.</summary>
    public float groundSearchLength = 0.2f;

    public CapsuleCollider? myCapsuleCollider;

    /// <summary>Found when the unit lands first.</summary>
    Transform?[]? groundNodeArray;

    /// <summary>
    /// Null until fetched, and on objects without the component; use it with ! only after
    /// IsEquippedSpecialWeapon has returned true.
    /// </summary>
    [field: NotStored]
    public QorEvolvedPlayerSpecialWeaponData? SpecialWeaponData { get; set; }

    public bool IsEquippedSpecialWeapon() => SpecialWeaponData.Alive()?.IsEquippedSpecialWeapon(this) == true;

    public override bool IsEquippingSpecialWeapon() => IsEquippedSpecialWeapon();

    /// <summary>
    /// Does nothing without a live collider.
    /// </summary>
    void SetMyCapsuleColliderRadius(float radius) => myCapsuleCollider.Alive()?.Radius = radius;

    public IEnumerator WaitTime(float time) => WaitForSeconds(time);

    /// <summary>
    /// Checks again at each frame end, and returns without waiting if no hit stop is on.
    /// </summary>
    public IEnumerator waitHitStop()
    {
        while (IsInHitStop())
            yield return Wait.FrameEnd;
    }

    public override IEnumerator NotifyBattleInitialize()
    {
        // This method is no iterator, so the weapon's work is done at the call itself, before the
        // returned enumerator is stepped through.
        if (IsEquippedSpecialWeapon())
        {
            TakeSearchOfWeapon();
            SpecialWeaponData!.StopAuraSkill();
        }
        return base.NotifyBattleInitialize();
    }

    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        // After the base, so that the weapon's search values are the last ones written.
        if (IsEquippedSpecialWeapon())
            TakeSearchOfWeapon();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        UpdateAura();
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        SpecialWeaponData = Object.Get<QorEvolvedPlayerSpecialWeaponData>();
    }

    protected override void StartStep()
    {
        base.StartStep();
        if (!IsEquippedSpecialWeapon())
            return;
        // The weapon may bring its own idle pose, so idle is started here, once the data is known.
        GoIdleSkill();
        // Zero or less means that the weapon leaves the unit's collider alone.
        if (SpecialWeaponData!.colliderHeight <= 0)
            return;
        colliderHeight = SpecialWeaponData.colliderHeight;
        SetMyCapsuleColliderRadius(colliderHeight);
    }

    protected override void LateStep()
    {
        base.LateStep();
        UpdateAura();
    }

    protected override void DisableStep()
    {
        base.DisableStep();
        SpecialWeaponData.Alive()?.StopAuraSkill();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        // Fetched here too, so that the list of bundles does not depend on CreationStep having
        // run. The weapon's names are added even if it is not equipped.
        SpecialWeaponData = Object.Get<QorEvolvedPlayerSpecialWeaponData>();
        if (SpecialWeaponData.Alive() is { } weapon)
            abnames.AddRange(weapon.GetAssetBundleNames());
    }

    /// <summary>
    /// Call only when the weapon is equipped, for null is not checked here.
    /// </summary>
    void TakeSearchOfWeapon()
    {
        SpecialWeaponData!.ReplaceEnemySearchBoxForSpecualWeapon(this);
        SpecialWeaponData.ReplaceSearchTypeForSpecualWeapon(this);
    }

    void UpdateAura()
    {
        // The aura name is tested first, so a weapon without an aura ends the check early.
        if (SpecialWeaponData.Alive() is { m_AuraSkillName.Length: > 0 } weapon && IsEquippedSpecialWeapon())
            weapon.UpdateAuraSkill(this);
    }
}
