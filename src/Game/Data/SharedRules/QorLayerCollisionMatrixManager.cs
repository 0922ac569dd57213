/*
 * Changes which physics layers ignore each other for certain stage types, saving each pair's
 * setting before its first change so that it can be put back when the next stage is set up or the
 * defaults are asked for.
 */
namespace Vantoria.Game.Data.SharedRules;

/// <summary>Lets some stages change which layers meet, and takes it back afterwards.</summary>
public class QorLayerCollisionMatrixManager
{
    readonly List<QorStageAdjuster.LayerCollisionMatrixData> m_OriginalDatas = [];

    public static QorLayerCollisionMatrixManager Instance { get; } = new();

    public void ChangeLayerCollisionMatrixData(Layer layer1, Layer layer2, bool ignore)
    {
        // Only the first change of a pair saves its setting; a second one would save a changed
        // value as the original.
        if (!m_OriginalDatas.Exists(data => data.Layer1 == layer1 && data.Layer2 == layer2))
            m_OriginalDatas.Add(new() { Layer1 = layer1, Layer2 = layer2, Ignore = PhysicsWorld.LayersIgnored((int)layer1, (int)layer2) });
        PhysicsWorld.IgnoreLayers((int)layer1, (int)layer2, ignore);
    }

    void SetOriginalLayerCollisionMatrixDatas()
    {
        // Backwards: a pair may have been changed in both orders.
        for (var i = m_OriginalDatas.Count - 1; i >= 0; i--)
        {
            var data = m_OriginalDatas[i];
            PhysicsWorld.IgnoreLayers((int)data.Layer1, (int)data.Layer2, data.Ignore);
        }
        // Emptied so that the next change saves the settings afresh.
        m_OriginalDatas.Clear();
    }

    public void SetDefaultLayerCollisionMatrixDatas() => SetOriginalLayerCollisionMatrixDatas();

    public void ChangeLayerCollisionMatrixDatasForStage(BattleStageType type)
    {
        // Restoring first keeps one stage's changes from reaching the next, also for types that
        // change nothing.
        SetOriginalLayerCollisionMatrixDatas();
        if (type is BattleStageType.Lupin or BattleStageType.TenMillion)
            ChangeLayerCollisionMatrixDatasForLupin();
    }

    void ChangeLayerCollisionMatrixDatasForLupin()
    {
        // False means that the two layers are not ignored, so they meet.
        ChangeLayerCollisionMatrixData(Layer.LensFlare, Layer.Player, false);
        ChangeLayerCollisionMatrixData(Layer.LensFlare, Layer.NoneDraw, false);
    }
}
