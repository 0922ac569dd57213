namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Strikes by traits and attribute, and brings something of the damage home.</summary>
public class QorSkillDrainAttributeTypeDamageElement : QorSkillAttributeTypeDamageElement
{
    public string skillDrainParticleName = "";

    /// <summary>Nothing silences it.</summary>
    protected override bool GivesWay => false;

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.Add(skillDrainParticleName);
    }

    /// <summary>The kind of its critical blows only tells how likely they are.</summary>
    protected override QorCriticalData CreateCriticalData(int rate, QorCriticalData.Type cType, bool isPenetration) =>
        new(rate, cType, isPenetration);

    protected override void AfterDamage(QorDamageData damageData)
    {
        if (damageData.IsSuccessDamage)
            DrainSkill.Start(skillDrainParticleName, StruckUnit, GetTopOwnerBattleController());
    }

    protected override float GetTaleRate(QorBattleController2 bc, bool ofEachFeature) => 1;
}
