/*
 * Writes colours, outlines and shaders into the materials of the body and of what it wears, and
 * plays timed costume changes on single body renderers. Each RendererInfo, found by the index of
 * its renderer, keeps the base colours apart from the costume's colour; their product is painted,
 * so either can change without losing the other. SetCostumeColor queues a step and makes the
 * infos, anew if the body is another one. UpdateCostume starts the steps that are due, advances
 * the animations and lets RefreshCostumeColor write the result.
 */
namespace Vantoria.Game.Figures;

// Colour and outline of the whole model, and the colours that costumes give to single renderers.
public partial class QorAvatarRequest
{
    /// <summary>Seconds below which a change happens at once.</summary>
    const float Instant = 0.001f, NoDelay = 0.0001f;

    static readonly int colorId = Shader.PropertyId("_Color"), edgeColorId = Shader.PropertyId("_EdgeCol"),
        blendWeightId = Shader.PropertyId("_BlendWeight");

    /// <summary>Costume data of each body renderer; created with the first costume.</summary>
    List<RendererInfo>? bodyRendererInfos;

    /// <summary>The body for which they were made.</summary>
    int bodyInstanceNo;

    /// <summary>Steps whose time has not come yet.</summary>
    readonly List<CostumeQueue> costumeQueue = [];

    public enum CostumeAnimationTarget
    {
        Color = 0,
        /// <summary>
        /// Uses just the alpha of the target colour, as the weight.
        /// </summary>
        TextureBlend = 1,
    }

    public enum CostumeAnimationType
    {
        None = 0,
        Linear = 1,
        Curve = 2,
    }

    public void SetColor(Color userColor, bool changeEnabled)
    {
        for (var i = 0; i < GetBodyRendererCount(); i++)
        {
            if (GetBodyRenderer(i) is not { } renderer)
                continue;
            var color = userColor;
            if (InfoAt(i) is { } info)
            {
                // The new colour replaces the base of each material, while the costume's stays on
                // top: white of alpha 0.5 under a costume of (1, 0.5, 0.5, 1) is painted as (1,
                // 0.5, 0.5, 0.5).
                info.materialColors.AsSpan().Fill(userColor);
                color = Times(userColor, info.nowAnimeColor);
            }
            QorAvatarManager.Paint(renderer, color, changeEnabled);
        }

        // What hangs on a dressed body is no part of its clothes.
        foreach (var thing in equipSkinRenderers.Count > 0 ? BodyRenderers : [])
        {
            if (thing.Alive() is MeshRenderer)
                QorAvatarManager.Paint(thing!, userColor, changeEnabled: false);
        }

        foreach (var renderer in EquipRenderers())
        {
            // Clothes count among the body's renderers, which have their colour already.
            if (renderer is not SkinnedMeshRenderer skin || !equipSkinRenderers.Contains(skin))
                QorAvatarManager.Paint(renderer, userColor, changeEnabled && !hiddenPieces.Contains(renderer));
        }
        if (bodyRendererInfos != null)
            RefreshCostumeColor();
    }

    /// <summary>Replaces the shaders of old bundles by the present ones.</summary>
    public void SetLatestShader()
    {
        foreach (var renderer in BodyRenderers)
            SetLatestShader(renderer);
        foreach (var renderer in EquipRenderers())
            SetLatestShader(renderer);
    }

    static void SetLatestShader(Renderer? renderer)
    {
        if (renderer == null)
            return;
        foreach (var material in renderer.Materials)
        {
            if (material == null)
                continue;
            // Whitened even when no newer shader is known and the material keeps its old one.
            material.Color = Color.White;
            if (QorAvatarManager.Instance.Alive()?.GetLatestAvatarShader(material.Shader.Name) is { } latest)
                material.Shader = latest;
        }
    }

    public void SetEdgeColor(Color col)
    {
        foreach (var renderer in BodyRenderers)
            SetEdgeColor(renderer, col);
        foreach (var renderer in EquipRenderers())
            SetEdgeColor(renderer, col);
    }

    static void SetEdgeColor(Renderer? renderer, Color col)
    {
        if (renderer == null)
            return;
        foreach (var material in renderer.Materials)
        {
            if (material != null && material.Has(edgeColorId))
                material.SetColor(edgeColorId, col);
        }
    }

    public void SetEdgeSize(float edgeRatio, Color elsaColor, bool force)
    {
        bodyScr.Alive()?.SetEdgeSize(edgeRatio, elsaColor, force);
        foreach (var renderer in EquipRenderers())
            QorAvatarBody.SetEdgeSize(renderer, edgeRatio, elsaColor);
    }

    /// <summary>Changes a renderer's colour, or its blend of textures, to that of <paramref name="col"/> after the delay.</summary>
    public void SetCostumeColor(bool isBody, int renderIndex, int sortingOrder, Color col, float animeTime,
        CostumeAnimationTarget animeTarget, CostumeAnimationType animeType, float delayTime)
    {
        costumeQueue.Add(new()
        {
            startTime = delayTime,
            isBody = isBody,
            rendererIndex = renderIndex,
            sortingOrder = sortingOrder,
            targetColor = col,
            animationTime = animeTime,
            animationTarget = animeTarget,
            colorAnimationType = animeType,
        });
        // Has to come before UpdateCostume, which does nothing without the infos.
        CreateRendererInfo();
        // A change without time and delay is applied now instead of at the next update; in a hit
        // stop it stays queued. The call also advances animations that are running.
        if (animeTime < NoDelay && delayTime < NoDelay)
            UpdateCostume(0);
    }

    /// <summary>
    /// Drops only waiting steps; animations that have started run on in their RendererInfo.
    /// </summary>
    public void ClearCostumeQueue() => costumeQueue.Clear();

    void CreateRendererInfo()
    {
        // Infos of the same body are kept, as they hold running animations and base colours that
        // painted materials no longer show.
        if (bodyScr == null || bodyRendererInfos != null && bodyInstanceNo == bodyScr.Id)
            return;
        bodyInstanceNo = bodyScr.Id;
        bodyRendererInfos = new(GetBodyRendererCount());
        for (var i = 0; i < GetBodyRendererCount(); i++)
        {
            // A missing renderer gets an info without materials, so that the indexes keep
            // matching. White is the base where a material has no colour, as it leaves the
            // costume's colour unchanged in the product.
            bodyRendererInfos.Add(new()
            {
                materialColors = Array.ConvertAll(GetBodyRenderer(i)?.Materials ?? [],
                    material => material != null && material.Has(colorId) ? material.Color : Color.White),
            });
        }
    }

    void UpdateCostume(float deltaTime)
    {
        // A hit stop freezes the delays and the animations alike.
        if (bodyRendererInfos == null || parentAvatar.GetSkillManager()?.IsHitStop() == true)
            return;

        // The index moves only past waiting steps, since removing one brings the next to the same
        // place. Steps due together start in the order of queueing. A delay of 0.5 with updates of
        // 0.2 ends at the third, when 0.6 has passed.
        for (var i = 0; i < costumeQueue.Count;)
        {
            var step = costumeQueue[i];
            step.elapsedTime += deltaTime;
            if (step.elapsedTime < step.startTime)
            {
                i++;
                continue;
            }
            costumeQueue.RemoveAt(i);
            SetRendererColorAnimation(step);
        }

        // Each info has to advance, so the results are joined without short-circuiting; otherwise
        // one moving renderer would hold up those after it.
        var hasChanged = false;
        foreach (var info in bodyRendererInfos)
            hasChanged |= info.Advance();
        if (hasChanged)
            RefreshCostumeColor();
    }

    void SetRendererColorAnimation(CostumeQueue step)
    {
        // A step for anything but the body, or with an index outside the infos, ends here without
        // effect.
        if (!step.isBody || InfoAt(step.rendererIndex) is not { } info)
            return;
        GetBodyRenderer(step.rendererIndex)?.SortingOrder = step.sortingOrder;
        // Set leaves no animation behind, so Advance would report no change; the result has to be
        // written here.
        if (step.animationTime < Instant || step.colorAnimationType == CostumeAnimationType.None)
        {
            info.Set(step.animationTarget, step.targetColor);
            RefreshCostumeColor();
        }
        else
            info.Start(step.animationTarget, step.targetColor, step.animationTime, step.colorAnimationType == CostumeAnimationType.Curve);
    }

    void RefreshCostumeColor()
    {
        for (var i = 0; i < GetBodyRendererCount(); i++)
        {
            if (GetBodyRenderer(i) is not { } renderer || InfoAt(i) is not { } info)
                continue;
            var materials = renderer.Materials;
            // The number of materials may differ from when the infos were made; a surplus on
            // either side is left alone.
            for (var j = 0; j < materials.Length && j < info.materialColors.Length; j++)
            {
                if (materials[j].Alive() is not { } material)
                    continue;
                // Computed from the stored base, not from the material's present colour, or the
                // costume would be multiplied in again at each refresh.
                var color = Times(info.materialColors[j], info.nowAnimeColor);
                QorAvatarManager.Paint(material, color);
                if (info.useTextureBlend && material.Has(blendWeightId))
                    material.SetFloat(blendWeightId, info.nowTextureBlend);
                QorAvatarManager.ShowFor(renderer, color.A);
            }
            // The weight is written once per change. A missing renderer skips this, so its weight
            // waits for a later refresh.
            info.useTextureBlend = false;
        }
    }

    /// <summary>
    /// Null before the first costume and for an index out of range; callers then go on without a
    /// costume.
    /// </summary>
    RendererInfo? InfoAt(int index) => bodyRendererInfos != null && index >= 0 && index < bodyRendererInfos.Count ? bodyRendererInfos[index] : null;

    static Color Times(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>Changes of one body renderer by a costume.</summary>
    internal class RendererInfo
    {
        /// <summary>Goes on top of the model's colours.</summary>
        public Color nowAnimeColor = Color.White;

        /// <summary>Colour of each material without the costume.</summary>
        public Color[] materialColors = [];

        /// <summary>The blend has to be written into the materials.</summary>
        public bool useTextureBlend;

        public float nowTextureBlend;

        QorAnimeColorBase? colorAnime;
        QorAnimeFloatBase? blendAnime;

        /// <summary>
        /// Ends the running animation of the same target, which would overwrite the value at the
        /// next Advance; that of the other target goes on.
        /// </summary>
        public void Set(CostumeAnimationTarget target, Color col)
        {
            if (target == CostumeAnimationTarget.TextureBlend)
                (nowTextureBlend, useTextureBlend, blendAnime) = (col.A, true, null);
            else
                (nowAnimeColor, colorAnime) = (col, null);
        }

        /// <summary>
        /// Starts from the present value, so that interrupting a change causes no jump: a blend at
        /// 0.4 on its way to 1 goes from 0.4 to its new target.
        /// </summary>
        public void Start(CostumeAnimationTarget target, Color col, float time, bool isCurved)
        {
            const QorAnimeBase.LoopMode once = QorAnimeBase.LoopMode.None;
            if (target == CostumeAnimationTarget.TextureBlend)
                blendAnime = isCurved
                    ? new QorAnimePowFloat(null, nowTextureBlend, col.A, time, once)
                    : new QorAnimeLinearFloat(null, nowTextureBlend, col.A, time, once);
            else
                colorAnime = isCurved
                    ? new QorAnimePowColor(null, nowAnimeColor, col, time, once) : new QorAnimeLinearColor(null, nowAnimeColor, col, time, once);
        }

        /// <summary>Advances the colours; false when nothing changes.</summary>
        public bool Advance()
        {
            if (colorAnime == null && blendAnime == null)
                return false;
            if (colorAnime != null)
            {
                // The value is read before a finished animation is dropped, so its last value
                // counts. Update is given no time: the deltaTime of UpdateCostume only drives the
                // delays.
                var goesOn = colorAnime.Update();
                nowAnimeColor = colorAnime.getValue();
                if (!goesOn)
                    colorAnime = null;
            }
            if (blendAnime != null)
            {
                var goesOn = blendAnime.Update();
                (nowTextureBlend, useTextureBlend) = (blendAnime.getValue(), true);
                if (!goesOn)
                    blendAnime = null;
            }
            // True also when an animation has just ended, or its last value would not be painted.
            return true;
        }
    }

    /// <summary>A step of a costume that waits for its time.</summary>
    internal class CostumeQueue
    {
        /// <summary>Seconds from when it was queued.</summary>
        public float startTime;

        public bool isBody;
        public int rendererIndex;
        public int sortingOrder;
        public Color targetColor;
        public float animationTime;
        public CostumeAnimationTarget animationTarget;
        public CostumeAnimationType colorAnimationType;
        /// <summary>
        /// Counted up by UpdateCostume until it reaches startTime; it stands still in a hit stop.
        /// </summary>
        public float elapsedTime;
    }
}
