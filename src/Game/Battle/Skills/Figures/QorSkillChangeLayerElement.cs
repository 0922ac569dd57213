namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Moves the owner to another layer for a while, on which other cameras see it or other things strike it.</summary>
public class QorSkillChangeLayerElement : QorSkillBaseElement2
{
    public Layer targetLayer;

    /// <summary>Changes the layer of the renderers only, not of the colliders.</summary>
    public bool rendererOnly = true;

    /// <summary>Otherwise it stays there.</summary>
    public bool revertLayerAtEnd;

    int baseLayer = -1;
    bool isDone;

    public override void SetupElement()
    {
        base.SetupElement();
        if (parentBattleController.Alive() is { } unit)
            (baseLayer, isDone) = (unit.Object.Layer, false);
    }

    public override void RunElement()
    {
        if (isDone || parentBattleController.Alive() == null)
            return;
        isDone = true;
        SetLayer((int)targetLayer);
    }

    public override void SetEndFlag(bool flg)
    {
        base.SetEndFlag(flg);
        if (flg)
            RevertLayer();
    }

    public override void EndElement() => RevertLayer();

    void RevertLayer()
    {
        if (!revertLayerAtEnd || !isDone || baseLayer < 0)
            return;
        SetLayer(baseLayer);
        baseLayer = -1;
    }

    void SetLayer(int layer)
    {
        if (parentBattleController.Alive() is not { } unit)
            return;
        if (!rendererOnly)
            unit.Object.Layer = layer;
        unit.GetAvatar()?.SetRendererLayer(layer);
    }
}
