/*
 * Chooses between two sets of child names according to the target. The inherited spawning asks
 * AimedNames and OutNames for a list, and both use IsMultiHit to decide whether the multi-hit
 * lists or the base lists apply. A null target gets the base lists.
 */
namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Has children of their own for targets that can be hit several times.</summary>
public class QorSkill2WayTargetSpawnElement : QorSkillTargetSpawnElement2
{
    /// <summary>Like the lists for other targets, entry by entry.</summary>
    public string[] spawnMultiHitAssetNames = [], spawnOutMultiHitAssetNames = [];

    /// <summary>Any of these makes a target such a one.</summary>
    public List<UnitFeature> multiHitUnitFeatureList = [];
    public List<UnitType> multiHitUnitTypeList = [];
    public BuffType[] multiHitBuffTypeList = [];
    public QorBattleHpGUI.RareType[] multiHitRareTypeList = [];

    /// <summary>
    /// The aimed lists must be equally long, because both are read with the same index.
    /// </summary>
    protected override bool IsReady => base.IsReady && spawnMultiHitAssetNames.Length == spawnAssetNames.Length;

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.AddRange(spawnMultiHitAssetNames);
        list.AddRange(spawnOutMultiHitAssetNames);
    }

    protected override string[] AimedNames(QorBattleController2? target) => IsMultiHit(target) ? spawnMultiHitAssetNames : base.AimedNames(target);

    /// <summary>
    /// The out list may be shorter. With one entry in it and spawnIndex 1, the aimed multi-hit list
    /// is used instead.
    /// </summary>
    protected override string[] OutNames(QorBattleController2? target) => !IsMultiHit(target) ? base.OutNames(target)
        : spawnIndex < spawnOutMultiHitAssetNames.Length ? spawnOutMultiHitAssetNames : spawnMultiHitAssetNames;

    /// <summary>
    /// One match in any of the four lists is enough, and empty lists match nothing.
    /// </summary>
    bool IsMultiHit(QorBattleController2? target) => target != null && (
        multiHitUnitFeatureList.Exists(feature => (target.unitFeature & feature) != 0)
        || multiHitUnitTypeList.Contains(target.myUnitType)
        || multiHitRareTypeList.Contains((QorBattleHpGUI.RareType)target.rare)
        || (multiHitBuffTypeList.Length > 0 && target.IsBuff(multiHitBuffTypeList) != BuffType.None));
}
