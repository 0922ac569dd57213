/*
 * Supplies the skill names that go with a special weapon, by skill level for taps and attacks and
 * singly for the two steps. Derived classes extend the asset list and the equipment check, and
 * share the static helpers for lookup, filtering and the test of job against weapon.
 */
namespace Vantoria.Game.Battle.Units.Records;

/// <summary>Skills of a unit with the weapon that is made for it.</summary>
public partial class QorSpecialWeaponData : Component
{
    /// <summary>Skills by skill level.</summary>
    public List<string> m_TapSkillNames = [], m_AttackSkillNames = [];

    public QorStepSkillData m_ForwardStepSkillData = new(), m_BackStepSkillData = new();

    public QorStepSkillData ForwardStepSkillData => m_ForwardStepSkillData;

    public QorStepSkillData BackStepSkillData => m_BackStepSkillData;

    /// <summary>Empty where there is none.</summary>
    public string GetTapSKillName(int useSkillIndex) => At(m_TapSkillNames, useSkillIndex);

    public string GetAttackSKillName(int useSkillIndex) => At(m_AttackSkillNames, useSkillIndex);

    /// <summary>
    /// Step skills are listed even if their step is not enabled; Named drops the empty names.
    /// </summary>
    public virtual List<string> GetAssetBundleNames() =>
        Named([.. m_TapSkillNames, .. m_AttackSkillNames, m_ForwardStepSkillData.m_StepSkillName, m_BackStepSkillData.m_StepSkillName]);

    public virtual bool IsEquippedSpecialWeapon(QorPlayerBattleController2? unit) => unit != null && IsMadeFor(unit, unit.GetEquipWeaponItemId());

    /// <summary>
    /// Takes the weapon as an argument so that a derived class can test another one than the unit
    /// has equipped.
    /// </summary>
    protected static bool IsMadeFor(QorPlayerBattleController2 unit, int weapon) =>
        Tables.SpecialSkills.IsMadeFor(unit.charaJob, weapon);

    /// <summary>
    /// A level outside the list, also a negative one, gives an empty string instead of an
    /// exception.
    /// </summary>
    protected static string At(IReadOnlyList<string> names, int index) => (uint)index < names.Count ? names[index] : "";

    protected static List<string> Named(IEnumerable<string> names) => [.. names.Where(name => !string.IsNullOrEmpty(name))];

    /// <summary>Takes the place of one of the unit's steps.</summary>
    public class QorStepSkillData
    {
        public bool m_Enabled;
        public string m_StepSkillName = "";

        public bool Enabled => m_Enabled;

        public string StepSkillName => m_StepSkillName;
    }
}
