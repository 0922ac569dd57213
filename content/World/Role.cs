namespace Vantoria.Content.World;

/// <summary>The class that plays a companion in battle.</summary>
/// <param name="Set">Runs after the common setup of all companions: it overrides their settings, and adds the other components that the class
/// needs.</param>
internal sealed record Role(Func<SceneObject, QorPlayerBattleController2> Add, Action<SceneObject, UnitDef> Set)
{
    public static readonly Role Common = By<QorPlayerBattleController2>();

    /// <summary>For companions in a box. The box stands on the ground and does not fly.</summary>
    public static readonly Role Folding = By<QorVadiroPlayerBattleController>((unit, _) =>
        (unit.useFlight, unit.soulGemDamageSkillName) = (false, unit.normalDamageSkillName!));

    /// <summary>For companions with extra skills for their own weapon. <paramref name="weapon"/> sets its other effects.</summary>
    public static Role Grown<T>(Action<T, UnitDef>? set = null, Action<QorEvolvedPlayerSpecialWeaponData, UnitDef>? weapon = null)
        where T : QorEvolvedPlayerBattleController => By<T>((unit, who) =>
        {
            unit.useFlight = false;
            unit.Object.With<QorEvolvedPlayerSpecialWeaponData>(own =>
            {
                own.m_TapSkillNames = [.. who.SkillNames(Skills.CompanionSkills.OwnSkill)];
                own.m_AttackSkillNames = [.. who.SkillNames(Skills.CompanionSkills.OwnTurn)];
                weapon?.Invoke(own, who);
            });
            set?.Invoke(unit, who);
        });

    /// <summary>For companions whose own weapon changes only their skills.</summary>
    public static Role Armed<T>(Action<T, UnitDef>? set = null) where T : QorTWPlayerBattleController => By<T>((unit, who) =>
    {
        unit.mySpecialWeapon = who.OwnWeaponId;
        unit.exTapSkillNames = who.SkillNames(Skills.CompanionSkills.OwnSkill);
        unit.exNormalSkillNames = who.SkillNames(Skills.CompanionSkills.OwnTurn);
        set?.Invoke(unit, who);
    });

    public static Role By<T>(Action<T, UnitDef>? set = null) where T : QorPlayerBattleController2 =>
        new(o => o.With<T>(), (o, unit) => set?.Invoke(o.Get<T>()!, unit));
}
