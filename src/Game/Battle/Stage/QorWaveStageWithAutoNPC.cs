/*
 * Adds one list of NPC assets to the stage, which serves twice: its names join the stage's asset
 * bundles, and CreateAutoNPC accepts only names from it. A request that can't be met yields null.
 */
namespace Vantoria.Game.Battle.Stage;

/// <summary>A stage where friends come to a unit's help by themselves.</summary>
public class QorWaveStageWithAutoNPC : QorWaveStage
{
    /// <summary>Assets of the NPCs that may appear.</summary>
    public List<string> autoNPCAssetNames = [];

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(autoNPCAssetNames);
    }

    public override QorAutoNPCController? CreateAutoNPC(KeyValuePair<QorBattleController2, string> notice, float positionZ)
    {
        var (unit, asset) = notice;
        if (unit == null || string.IsNullOrEmpty(asset) || !autoNPCAssetNames.Contains(asset))
            return null;
        // Nothing is loaded here: an asset that isn't there yet, or is no Template, ends the
        // request.
        if (QorPatchManager.Instance.GetAssetBundleObject(Object, asset) is not Template template)
            return null;
        // Depth comes from the caller, height from the unit, so a unit at Y 3 gets its helper at Y
        // 3.
        var place = new Vector3(0, unit.Transform.Position.Y, positionZ);
        if (QorObjectPoolManager.Instance.CreatePooled(Object, template, place, Quaternion.Identity) is not { } npc)
            return null;
        npc.Transform.Parent = QorBattleManager.Instance.battleObjectsNode;
        if (npc.Get<QorAutoNPCController>() is not { } controller)
            return null;
        controller.m_Target = unit;
        return controller;
    }
}
