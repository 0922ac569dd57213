/*
 * Strikes with the inherited AddDamage and starts the drain skill only after a hit that succeeds.
 */
namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Deals damage, and brings something of it home.</summary>
public class QorSkillDrainDamageElement2 : QorSkillDamageElement2
{
    public string skillDrainParticleName = "";

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.Add(skillDrainParticleName);
    }

    protected override void AddDamage(QorBattleController2 unit)
    {
        // Takes the mode as it is set, without ModeFor, so Default keeps the skill's attribute for
        // player's units, too.
        if (AddDamage(unit, ChangeAttributeType(attributeChangeMode, parentSkill!.atkAttributeType, unit)).IsSuccessDamage)
            DrainSkill.Start(skillDrainParticleName, unit, GetTopOwnerBattleController());
    }
}
