namespace Vantoria.Game.Battle.Skills.Views;

/// <summary>On a camera that draws effects over the battle: they are as large on every screen, and lie in its part of the picture.</summary>
public class QorCameraEffectStretch : Component
{
    /// <summary>On wider screens effects don't grow any more.</summary>
    const float WidestAspect = 1.7777f;

    const float LeastSize = 0.001f;

    public StretchMode stretchMode;

    /// <summary>How much of the world is seen, from side to side.</summary>
    public float effectSize = 1;

    /// <summary>The same on upright screens; 0 for no difference.</summary>
    public float effectSizeHeight;

    /// <summary>Depth in a battle and in a preview, whose picture lies over that of a screen.</summary>
    public float BattleDepth, PreViewDepth = 3;

    /// <summary>Effects look as the battle does while time is stopped.</summary>
    public bool takeOverCameraReplaceShader;

    Camera? myCamera;
    float nowAspect;

    public enum StretchMode
    {
        Horizon = 0,
        Vertical = 1,
    }

    protected override void CreationStep()
    {
        myCamera = Get<Camera>();
        Enabled = myCamera != null;
    }

    protected override void LateStep()
    {
        if (myCamera.Alive() is not { } camera)
            return;
        if (QorBattleManager.Instance.Alive() is { } battle)
            GoWith(battle, camera);
        // Of its part of the screen: the picture of a preview lies, however the screen is held.
        if (camera.Aspect != nowAspect)
            Stretch(camera);
    }

    void Stretch(Camera camera)
    {
        nowAspect = camera.Aspect;
        var size = nowAspect < 1 && effectSizeHeight > LeastSize ? effectSizeHeight : effectSize;
        camera.Size = size / 2 / (stretchMode == StretchMode.Vertical ? 1 : Math.Min(nowAspect, WidestAspect));
    }

    void GoWith(QorBattleManager battle, Camera camera)
    {
        camera.Depth = DepthIn(battle);
        if (battle.battleCameraScr.Alive() is not { } view)
            return;
        camera.Rect = view.GetCamera().Rect;
        if (!takeOverCameraReplaceShader)
            return;
        if (view.cameraReplacementShaderData is { ReplacementShader: { } shader, ReplacementTag: var tag })
            camera.SetReplacement(shader, tag);
        else
            camera.ResetReplacement();
    }

    float DepthIn(QorBattleManager battle) => battle.battleMenuMaskGUI.Alive()?.Object.Active == true ? 0 : battle.battleMode switch
    {
        QorBattleManager.BattleMode.Game => BattleDepth,
        QorBattleManager.BattleMode.Preview => PreViewDepth,
        _ => 0,
    };
}
