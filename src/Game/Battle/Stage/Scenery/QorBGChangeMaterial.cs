namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>A material of a background, and those that replace it.</summary>
public class QorBGChangeMaterial
{
    public Material? materialTypeA, materialTypeB, technicalTypeA, technicalTypeB, ultimateTypeA, ultimateTypeB;

    /// <summary>Prepared: all that wear the first one.</summary>
    public Renderer[] bgRenderers = [];

    public Material? Of(QorBGManager.BGMaterialType type) => type switch
    {
        QorBGManager.BGMaterialType.TypeB => materialTypeB,
        QorBGManager.BGMaterialType.TechnicalA => technicalTypeA,
        QorBGManager.BGMaterialType.TechnicalB => technicalTypeB,
        QorBGManager.BGMaterialType.UltimateA => ultimateTypeA,
        QorBGManager.BGMaterialType.UltimateB => ultimateTypeB,
        _ => materialTypeA,
    };
}
