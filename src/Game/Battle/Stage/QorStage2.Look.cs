namespace Vantoria.Game.Battle.Stage;

// Renderers of the wave, and how they change with the whole stage.
public partial class QorStage2
{
    /// <summary>Flags: the background changes in which a renderer takes part.</summary>
    const int RendererFadeEnable = 1, RendererColorEnalbe = 2;

    // Prepared, from here on.
    public Animator?[] myAnimators = [];
    public ClipPlayer?[] myAnimations = [];

    /// <summary>Null for renderers that never change with the background.</summary>
    public Renderer?[] myRenderers = [];

    /// <summary>Shader names of the original materials.</summary>
    public string[] myRenShaderNames = [];

    public ParticleSystem?[] myParticleSystems = [];

    int[] myRendererEnables = [];

    /// <summary>Reads the flags from the object's name: "_NOFADE" means none, "_BG" colours only.</summary>
    static int checkStageRenderer(Renderer? renderer)
    {
        if (renderer == null || renderer is ParticleRenderer || renderer.Name.Contains("_NOFADE", StringComparison.OrdinalIgnoreCase))
            return 0;
        return renderer.Name.Contains("_BG", StringComparison.OrdinalIgnoreCase) ? RendererColorEnalbe : RendererFadeEnable | RendererColorEnalbe;
    }

    void PrepareLook()
    {
        myAnimators = GetAllBelow<Animator>(inactive: true);
        myAnimations = GetAllBelow<ClipPlayer>(inactive: true);
        myParticleSystems = GetAllBelow<ParticleSystem>();
        myRenderers = GetAllBelow<Renderer>(inactive: true);
        SortRenderers();
        myRenShaderNames = Array.ConvertAll(myRenderers, renderer => renderer == null ? "" : StageLook.ShaderNameOf(renderer));
    }

    void SortRenderers()
    {
        myRendererEnables = Array.ConvertAll(myRenderers, checkStageRenderer);
        for (var i = 0; i < myRenderers.Length; i++)
        {
            if (myRendererEnables[i] == 0)
                myRenderers[i] = null;
        }
    }

    /// <summary>Things that come into the stage later change with it too.</summary>
    public void AddBgRenderer(List<Renderer>? renlist)
    {
        if (renlist is not { Count: > 0 })
            return;
        var names = renlist.ConvertAll(renderer => checkStageRenderer(renderer) == 0 ? "" : StageLook.ShaderNameOf(renderer));
        myRenderers = [.. myRenderers, .. renlist];
        myRenShaderNames = [.. myRenShaderNames, .. names];
        SortRenderers();
    }

    /// <summary>Applies a skill's fade or tint to the background.</summary>
    /// <param name="value">Progress of the change, from 0 to 1.</param>
    public void UpdateBgColor(QorAvatarManager.BgShaderType shaderType, float value, bool valueOneInvisible)
    {
        var fades = shaderType == QorAvatarManager.BgShaderType.Transparent;
        if (stageMode == StageMode.AllOff || fades && battleWaveType == BattleWaveType.NoBgAlphaFade)
            return;
        var needed = fades ? RendererFadeEnable : RendererColorEnalbe;
        for (var i = 0; i < myRenderers.Length; i++)
        {
            if (myRenderers[i] is var renderer && renderer != null && (myRendererEnables[i] & needed) != 0)
                StageLook.Change(renderer, myRenShaderNames[i], shaderType, value, valueOneInvisible);
        }
    }

    public void SetStageMode(StageMode smode)
    {
        if (smode == stageMode)
            return;
        stageMode = smode;
        // Only the whole wave and its parts: what they hide of themselves stays hidden.
        Object.SetActive(smode != StageMode.AllOff);
        if (smode != StageMode.AllOff)
            ShowParts(smode == StageMode.AllOn);
        dispGimmickParts(smode == StageMode.AllOn);
        DispShip(false);
    }

    /// <summary>All that takes part in the battle.</summary>
    void ShowParts(bool sw)
    {
        Show(myPutEnemys);
        Show(myPutSupporters);
        Show(myPutCoins);
        Show(myPutTiaras);
        Show(myPutItems);
        Show(myGimmicks);
        if (!sw)
        {
            foreach (var put in myPutAssetObjects)
                put.DeleteAssetObject();
        }

        void Show(Component?[] parts)
        {
            foreach (var part in parts)
                part.Alive()?.Object.SetActive(sw);
        }
    }

    /// <summary>Breakable parts of gimmicks are no children of theirs.</summary>
    void dispGimmickParts(bool sw)
    {
        foreach (var gimmick in myGimmicks)
        {
            if (gimmick == null)
                continue;
            gimmick.SetDisplay(sw, !gimmick.startSleepMode);
            gimmick.SetPartsActive(sw);
        }
    }

    public void DispShip(bool sw)
    {
        foreach (var ship in myPutShips)
            ship.Disp(sw);
    }

    /// <summary>An extra wave has a ship.</summary>
    public bool CheckExWaveDispShip() => Array.Exists(myPutShips, ship => ship.exWaveDispShip);

    public void DispWavePrivateObject(bool sw)
    {
        foreach (var part in myWavePrivateObjects)
            part.Disp(sw);
    }

    public void PlayWaveParticle(bool sw)
    {
        if (stageMode == StageMode.AllOff)
            return;
        foreach (var system in myParticleSystems)
        {
            if (system == null)
                continue;
            if (sw)
                system.Play();
            else
                system.Stop();
        }
    }

    public virtual void StartTimeStop() => StageLook.StopTime(myAnimators, myAnimations, true);

    public virtual void EndTimeStop() => StageLook.StopTime(myAnimators, myAnimations, false);
}
