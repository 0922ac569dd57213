using System.Collections.Concurrent;
using System.Reflection;

namespace Vantoria.Game.Battle.Units;

/// <summary>A unit's traits: the <see cref="UnitPart"/>s in its fields and in those of its components.</summary>
public partial class QorBattleController2
{
    static readonly ConcurrentDictionary<Type, FieldInfo[]> traitFields = [];

    private protected UnitPart[] traits = [];

    /// <summary>
    /// Its class is searched for traits and lasting fields here: the first unit of a class is the template, which is read beside the game.
    /// </summary>
    protected QorBattleController2()
    {
        TraitFields(GetType());
        LastingFields.Of(GetType());
    }

    /// <param name="owner">This unit, or a component on it.</param>
    internal void TakeTraits(object owner)
    {
        var found = TraitsOf(owner);
        if (found.Length == 0)
            return;
        traits = [.. traits, .. found];
        (Object.Get<UnitPartSteps>() ?? Object.Add<UnitPartSteps>()).Parts = traits;
        foreach (var trait in found)
            trait.Join(this, owner);
    }

    /// <summary>The battle is over or fought once more, or a skill is shown again.</summary>
    internal void BeginTraitsAgain()
    {
        foreach (var trait in traits)
            trait.BeginAgain();
    }

    void TellHitBegins(in QorAddDamageData hit)
    {
        foreach (var trait in traits)
            trait.HitBegins(hit);
    }

    QorDamageData TellHitEnds(QorDamageData answer, in QorAddDamageData hit, bool isPercent)
    {
        foreach (var trait in traits)
            trait.HitEnds(answer, hit, isPercent);
        return answer;
    }

    string? DamageSkillOfTraits()
    {
        foreach (var trait in traits)
        {
            if (trait.DamageSkill is { } skill)
                return skill;
        }
        return null;
    }

    bool TraitsReflect(ref QorBattleController2? assailant, ref float damage)
    {
        foreach (var trait in traits)
        {
            if (!trait.Reflects(ref assailant, ref damage))
                return false;
        }
        return true;
    }

    static UnitPart[] TraitsOf(object owner)
    {
        var fields = TraitFields(owner.GetType());
        return fields.Length == 0 ? [] : [.. fields.Select(field => field.GetValue(owner)).OfType<UnitPart>()];
    }

    static FieldInfo[] TraitFields(Type type) => traitFields.GetOrAdd(type, FindTraitFields);

    /// <summary>
    /// Private fields are found only in the class that declares them. Those of a unit's base classes are many, so they are listed once for all units.
    /// </summary>
    static FieldInfo[] FindTraitFields(Type type) => type.BaseType is not { } parent ? [] :
        [.. TraitFields(parent), .. type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            .Where(field => field.FieldType.IsAssignableTo(typeof(UnitPart)))];
}
