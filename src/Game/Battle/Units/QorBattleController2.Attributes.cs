/*
 * Keeps two kinds of attribute for the unit: an AttributeType, which dye can replace, and a
 * numbered new attribute, which is mirrored in a component on the unit's object. ownAttribute
 * holds the undyed value that WashOutDye restores, while attributeType is the one in force. Giving
 * the unit a new attribute sets the other kind to None. Strength between new attributes comes from
 * a data table, and needs a living battle.
 */
namespace Vantoria.Game.Battle.Units;

/// <summary>The unit's attribute, which only counts in battles of attributes.</summary>
public partial class QorBattleController2
{
    const string TargetColumn = "targetattribute";

    /// <summary>Without dye.</summary>
    internal AttributeType ownAttribute;

    public void SetAttribute(AttributeType attr) => ownAttribute = attributeType = attr;

    internal void WashOutDye() => attributeType = ownAttribute;

    /// <summary>Whoever changes its form stays as it was dyed.</summary>
    internal void TakeDyeOf(QorBattleController2 former) =>
        attributeType = former.attributeType == former.ownAttribute ? ownAttribute : former.attributeType;

    /// <summary>
    /// The component is added only when the object has none. SetAttribute also overwrites
    /// ownAttribute, so WashOutDye cannot bring the former attribute back afterwards.
    /// </summary>
    public void SetNewAttribute(int exAttr)
    {
        NewAttributeComponent = Object.Get<QorNewAttributeComponent>() ?? Object.Add<QorNewAttributeComponent>();
        NewAttributeComponent.newAttributeType = newAttributeType = exAttr;
        SetAttribute(AttributeType.None);
    }

    public bool IsNewAttribute() =>
        NewAttributeComponent.Alive() != null && QorGenericFunction.Instance.Alive()?.IsNewAttributeType(newAttributeType) == true;

    public virtual AttributeType GetAtkAttribute() => QorBattleManager.HasAttributes ? attributeType : AttributeType.None;

    public virtual AttributeType GetDefAttribute() => QorBattleManager.HasAttributes ? attributeType : AttributeType.None;

    public virtual int GetAtkNewAttribute() => newAttributeType;

    public virtual int GetDefNewAttribute() => newAttributeType;

    public virtual int GetNewAttributeHP() => QorBattleManager.HasAttributes ? newAttributeType : 0;

    /// <summary>This unit is strong against the attack.</summary>
    public bool HasBadNewAttribute(QorNewAttributeData? newAttributeData) => newAttributeData switch
    {
        null => false,
        { IsNewAttributeToStrong: true } => true,
        { IsNewAttributeToWeak: true } or { IsNewAttributeMulti: true } => false,
        _ => IsStrongAgainst(newAttributeType, newAttributeData.NewAttributeType),
    };

    /// <summary>
    /// Looks in the row of the first attribute for the second. With a column count of 3 it reads
    /// targetattribute1 to targetattribute3, skips those the table lacks, and stops at the first
    /// match.
    /// </summary>
    static bool IsStrongAgainst(int attribute, int other)
    {
        if (QorDataTableManager.Instance.GetTableData(QorGenericFunction.NewAttributes) is not { } table
            || QorBattleManager.Instance.Alive() is not { } battle)
            return false;
        for (var i = 1; i <= battle.NewAttributeSettingDataColumnCount; i++)
        {
            var column = $"{TargetColumn}{i}";
            if (table.ContainsKey(column) && table.GetIntFromId(attribute, column) == other)
                return true;
        }
        return false;
    }
}
