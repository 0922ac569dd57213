/*
 * Asks the unit's own weapon first for skill names and step skills, and falls back to the base
 * class. CreationStep finds the weapon component, and Held checks at each use that it is alive and
 * equipped by this unit, so a change of weapon counts from the next call.
 */
namespace Vantoria.Game.Battle.Units.Party;

/// <summary>A companion with a weapon that is made for them. The weapon's skills replace the unit's own.</summary>
public abstract partial class ArmedPlayerBattleController : QorPlayerBattleController2
{
    [field: NotStored]
    public QorSpecialWeaponData? SpecialWeaponData { get; set; }

    /// <summary>Null while it holds another one.</summary>
    protected QorSpecialWeaponData? Held => SpecialWeaponData.Alive() is { } own && own.IsEquippedSpecialWeapon(this) ? own : null;

    public override bool IsEquippingSpecialWeapon() => Held != null;

    /// <summary>
    /// An empty name from the weapon counts as none, so the base name is used.
    /// </summary>
    public override string GetTapSKillName(int index) => Held?.GetTapSKillName(index) is { Length: > 0 } own ? own : base.GetTapSKillName(index);

    public override string? GetNormalSkillName(int index) =>
        Held?.GetAttackSKillName(index) is { Length: > 0 } own ? own : base.GetNormalSkillName(index);

    public override void GoForwardStepSkill()
    {
        if (Held?.ForwardStepSkillData is { Enabled: true } own)
            goSkill(own.StepSkillName, true, false);
        else
            base.GoForwardStepSkill();
    }

    public override void GoBackStepSkill()
    {
        if (Held?.BackStepSkillData is { Enabled: true } own)
            goSkill(own.StepSkillName, true, false);
        else
            base.GoBackStepSkill();
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        SpecialWeaponData = Object.Get<QorSpecialWeaponData>();
    }

    /// <summary>
    /// Looks the component up directly, not through Held, so the bundles are listed whether or not
    /// the weapon is equipped.
    /// </summary>
    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(Object.Get<QorSpecialWeaponData>()?.GetAssetBundleNames() ?? []);
    }
}
