namespace Vantoria.Game.Figures;

// Scale, outline, layers, colliders and materials.
public partial class QorAvatar
{
    /// <summary>Base scale for effects that enlarge the body; clips drive it.</summary>
    public float bodyScaleAnime = 1;

    /// <summary>Width of the outline, 1 as modelled.</summary>
    public float baesEdgeRatio = 1;

    /// <summary>Colour of the outline in the dark.</summary>
    public Color elsaMariaColor = new(0.462f, 0.921f, 0.466f);

    /// <summary>Moves the body along the depth of the battle.</summary>
    public float modelOffsetX;

    /// <summary>Go with the body: where that is drawn farther in front, so are they.</summary>
    internal readonly HashSet<Transform> Surroundings = [];

    /// <summary>Kept for the next set; 0 leaves each thing on its own layer.</summary>
    internal int renderLayer, colliderLayer;

    /// <summary>The scale at which the outline has the width that it was modelled with.</summary>
    float edgeBaseScaleSize = 1;

    bool updateEdgeSize;

    public void SetScale(float scl) => SetScale(scl, scl, 1);

    public void SetScale(float scl, float baseScl, float edgeSclRatio)
    {
        edgeBaseScaleSize = baseScl * edgeSclRatio;
        Transform.LocalScale = new(scl);
        updateEdgeSize = true;
    }

    public float GetScale() => Transform.LocalScale.X;

    public void CopyBodyScale(float sclRatio)
    {
        Transform.LocalScale = new(bodyScaleAnime * sclRatio);
        updateEdgeSize = true;
    }

    /// <summary>Schedules an update of the outline's width at the end of the frame.</summary>
    public void AdjustEdgeSize() => updateEdgeSize = true;

    /// <summary>A figure that has grown keeps its thin outline.</summary>
    public void AdjustEdgeSizeNow(bool force)
    {
        var growth = Transform.LocalScale.X / edgeBaseScaleSize;
        nowEquip.Alive()?.SetEdgeSize(growth > 1 ? baesEdgeRatio / growth : baesEdgeRatio, elsaMariaColor, force);
    }

    public void UpdateOffsetX() => nowEquip.Alive()?.SetOffsetPosition(Transform.DirectionToLocal(new(modelOffsetX, 0, givenWay)));

    void KeepOffset()
    {
        if (!Maths.Near(modelOffsetX, 0))
            UpdateOffsetX();
    }

    public void SetRendererLayer(int layer)
    {
        renderLayer = layer;
        nowEquip.Alive()?.SetRendererLayer(layer);
    }

    public int GetRendererLayer() => renderLayer;

    public void SetColliderLayer(int layer)
    {
        colliderLayer = layer;
        foreach (var collider in myColliders)
            collider.Alive()?.Object.Layer = layer;
        GetAvatarBody()?.SetColliderLayer(layer);
    }

    public int GetColliderLayer() => colliderLayer;

    public void SetColliderEnable(bool sw)
    {
        foreach (var collider in myColliders)
            collider.Alive()?.Enabled = sw;
        GetAvatarBody()?.SetColliderEnable(sw);
    }

    public List<Renderer?>? GetRendererList() => nowEquip.Alive()?.GetRendererList();

    /// <summary>Puts all materials on the newest shaders.</summary>
    public void InitShader() => nowEquip.Alive()?.SetLatestShader();

    public void ChangeMaterial(Material? material)
    {
        GetAvatarBody()?.ChangeMaterial(material);
        InitShader();
    }

    public void ChangeMaterial(Material? material, int rIndex)
    {
        if (GetAvatarBody() is not { } body)
            return;
        body.ChangeMaterial(material, rIndex);
        InitShader();
    }

    /// <summary>Takes renderers of the body away for good, by their places in its list.</summary>
    public void DestroyRenderer(ICollection<int> indexs)
    {
        if (GetAvatarBody() is not { } body)
            return;
        List<Renderer?> left = [];
        for (var i = 0; i < body.myRenderers.Length; i++)
        {
            if (indexs.Contains(i))
                Destroy(body.myRenderers[i]);
            else if (body.myRenderers[i] != null)
                left.Add(body.myRenderers[i]);
        }
        body.myRenderers = [.. left];
    }
}
