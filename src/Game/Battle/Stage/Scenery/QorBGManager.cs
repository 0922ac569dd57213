namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>The background of a battle: its layers drift against the camera, and it wears the materials of the stage's rank.</summary>
public class QorBGManager : Component
{
    /// <summary>Layers, usually from the nearest to the furthest.</summary>
    public SceneObject?[] BG = [];

    /// <summary>Position of the whole background.</summary>
    public Vector3 DefaultPos, EventPos;

    /// <summary>Parallax factor of each layer: 0 stands still, 1 follows the camera.</summary>
    public float[] BGMoveVal = [];

    /// <summary>How much larger each layer is on an upright screen, where its usual size leaves most of the sky empty.</summary>
    public float[] uprightScales = [];

    /// <summary>The camera's z for which the layers were placed.</summary>
    public float CameraPos;

    /// <summary>A background of the event type stands still.</summary>
    public BGType BGType;

    public BGMaterialType bgMaterialType;
    public QorBGChangeMaterial[] changeMaterialInfos = [];

    /// <summary>Renderers that a skill fades out; all others are only tinted.</summary>
    public Renderer?[] fadeBgRenderers = [];

    // Prepared, from here on.
    public int[] fadeBgRenIndexs = [];
    public Renderer?[] myRenderers = [];
    public string[] myRenShaderNames = [];
    public Animator?[] myAnimators = [];
    public ClipPlayer?[] myAnimations = [];

    float[] DefaultBGPos = [];

    public enum BGMaterialType
    {
        TypeA = 0,
        TypeB = 1,
        TechnicalA = 2,
        TechnicalB = 3,
        UltimateA = 4,
        UltimateB = 5,
    }

    void editorSetup()
    {
        var renderers = GetAllBelow<Renderer>(inactive: true);
        myRenderers = renderers;
        myRenShaderNames = Array.ConvertAll(renderers, StageLook.ShaderNameOf);
        fadeBgRenIndexs = Array.ConvertAll(fadeBgRenderers, fades => Array.IndexOf(myRenderers, fades));
        myAnimators = GetAllBelow<Animator>(inactive: true);
        myAnimations = GetAllBelow<ClipPlayer>(inactive: true);
        foreach (var info in changeMaterialInfos)
            info.bgRenderers = StageLook.With(renderers, info.materialTypeA);
    }

    protected override void CreationStep() => DefaultBGPos = Array.ConvertAll(BG, layer => layer.Alive()?.Transform.Position.Z ?? 0);

    // After the camera has moved: when it travels, a step behind would show the end of the sky.
    protected override void LateStep()
    {
        if (BGType == BGType.Event || QorBattleManager.Instance is not { } battle || battle.battleCameraScr == null)
            return;
        var eye = battle.battleCameraScr.Transform.Position.Z;
        Drift(BG, BGMoveVal, DefaultBGPos, eye - CameraPos);
        // The picture of a preview lies, however the screen is held.
        var isUpright = battle.battleCameraScr.GetCamera() is { Aspect: < 1 };
        for (var i = 0; i < uprightScales.Length; i++)
            if (BG[i].Alive()?.Transform is { } layer)
                Enlarge(layer, isUpright ? uprightScales[i] : 1, eye);
    }

    /// <summary>What is in the middle of the picture stays there.</summary>
    internal static void Enlarge(Transform layer, float scale, float middle)
    {
        if (layer.LocalScale.Y != scale)
            layer.LocalScale = new(1, scale, scale);
        if (scale != 1)
            layer.Position = layer.Position with { Z = middle + scale * (layer.Position.Z - middle) };
    }

    internal static void Drift(SceneObject?[] layers, float[] factors, float[] places, float way)
    {
        for (var i = 0; i < layers.Length && i < factors.Length; i++)
        {
            if (layers[i] == null || factors[i] == 0)
                continue;
            var node = layers[i]!.Transform;
            node.Position = node.Position with { Z = places[i] + way * factors[i] };
        }
    }

    public void SetPos(BGType Type)
    {
        BGType = Type;
        Transform.Position = Type == BGType.Default ? DefaultPos : EventPos;
    }

    /// <summary>The material that the stage wants, as it looks at this rank.</summary>
    public void ChangeBGMaterial(BGMaterialType bgType, BattleRankType rankType) => ChangeBGMaterial((bgType, rankType) switch
    {
        (BGMaterialType.TypeA, BattleRankType.Technical) => BGMaterialType.TechnicalA,
        (BGMaterialType.TypeB, BattleRankType.Technical) => BGMaterialType.TechnicalB,
        (BGMaterialType.TypeA, BattleRankType.Ultimate) => BGMaterialType.UltimateA,
        (BGMaterialType.TypeB, BattleRankType.Ultimate) => BGMaterialType.UltimateB,
        _ => bgType,
    });

    public void ChangeBGMaterial(BGMaterialType bgType)
    {
        bgMaterialType = bgType;
        foreach (var info in changeMaterialInfos)
            StageLook.Wear(info.bgRenderers, info.Of(bgType));
    }

    /// <summary>Applies a skill's fade or tint to the background.</summary>
    /// <param name="value">Progress of the change, from 0 to 1.</param>
    public void UpdateBgColor(QorAvatarManager.BgShaderType shaderType, float value, bool valueOneInvisible)
    {
        if (shaderType == QorAvatarManager.BgShaderType.Transparent)
        {
            foreach (var index in fadeBgRenIndexs)
                Change(index);
        }
        else
        {
            for (var i = 0; i < myRenderers.Length; i++)
                Change(i);
        }

        void Change(int index)
        {
            if (index >= 0 && myRenderers[index] is var renderer && renderer != null)
                StageLook.Change(renderer, myRenShaderNames[index], shaderType, value, valueOneInvisible);
        }
    }

    public void StartTimeStop() => StageLook.StopTime(myAnimators, myAnimations, true);

    public void EndTimeStop() => StageLook.StopTime(myAnimators, myAnimations, false);
}
