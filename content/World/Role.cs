namespace Vantoria.Content.World;

/// <summary>The class that plays a companion in battle.</summary>
/// <param name="Set">Runs after all that companions have in common: what it sets stays, and it adds the other components that the class needs.</param>
internal sealed record Role(Func<SceneObject, QorPlayerBattleController2> Add, Action<SceneObject, UnitDef> Set)
{
    public static readonly Role Common = By<QorPlayerBattleController2>();

    /// <summary>Of those who wait in a box. It stands on the ground; its own people decide whether they fly.</summary>
    public static readonly Role Folding = By<QorVadiroPlayerBattleController>((unit, _) =>
        (unit.useFlight, unit.soulGemDamageSkillName) = (false, unit.normalDamageSkillName!));

    /// <summary>Of those who can do more with the weapon that is made for them. What else it changes, <paramref name="weapon"/> tells.</summary>
    public static Role Grown<T>(Action<T, UnitDef>? set = null, Action<QorEvolvedPlayerSpecialWeaponData, UnitDef>? weapon = null)
        where T : QorEvolvedPlayerBattleController => By<T>((unit, who) =>
        {
            unit.useFlight = false;
            unit.Object.With<QorEvolvedPlayerSpecialWeaponData>(own =>
            {
                string[] skills = who.SkillNames(Skills.CompanionSkills.OwnSkill);
                (own.m_TapSkillNames, own.m_AttackSkillNames) = ([.. skills], [.. skills]);
                weapon?.Invoke(own, who);
            });
            set?.Invoke(unit, who);
        });

    /// <summary>Of those whose own weapon changes their skills and nothing else.</summary>
    public static Role Armed<T>(Action<T, UnitDef>? set = null) where T : QorTWPlayerBattleController => By<T>((unit, who) =>
    {
        unit.mySpecialWeapon = who.OwnWeaponId;
        unit.exTapSkillNames = unit.exNormalSkillNames = who.SkillNames(Skills.CompanionSkills.OwnSkill);
        set?.Invoke(unit, who);
    });

    public static Role By<T>(Action<T, UnitDef>? set = null) where T : QorPlayerBattleController2 =>
        new(o => o.With<T>(), (o, unit) => set?.Invoke(o.Get<T>()!, unit));
}
