using System.Collections;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>A piece of scenery that fades when it is broken, so that the objects behind it are seen.</summary>
public class QorStageGimmickBattleController : QorGimmickBattleController3
{
    public SceneObject? targetObject;
    public ControlType controlType;

    /// <summary>Transparent shader for the fade.</summary>
    public Shader? fadeShader;

    /// <summary>Seconds until it begins to fade, and until it is gone.</summary>
    public float fadeStartTime, fadeTime;

    /// <summary>Hidden until then.</summary>
    public SceneObject[] initInvisibleObjects = [];

    public enum ControlType
    {
        Default = 0,
        FadeOut = 1,
    }

    protected override void StartStep()
    {
        base.StartStep();
        DispObjects(false);
    }

    public override void SetGimmickDead()
    {
        base.SetGimmickDead();
        ExecControl();
    }

    public override void notifyDamage(float alldamage, float turedamage, bool dead, bool weak)
    {
        base.notifyDamage(alldamage, turedamage, dead, weak);
        if (dead)
            ExecControl();
    }

    /// <summary>The stage was built anew, with the piece whole.</summary>
    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        if (!IsDead() || controlType != ControlType.FadeOut)
            return;
        DispObjects(true);
        targetObject.Alive()?.SetActive(false);
    }

    void DispObjects(bool sw)
    {
        foreach (var hidden in initInvisibleObjects)
            hidden.Alive()?.SetActive(sw);
    }

    void ExecControl()
    {
        if (controlType != ControlType.FadeOut)
            return;
        DispObjects(true);
        if (targetObject.Alive()?.Get<MeshRenderer>() is { } renderer)
            StartRoutine(Fade(renderer));
    }

    IEnumerator Fade(MeshRenderer renderer)
    {
        yield return Wait.Seconds(fadeStartTime);
        foreach (var material in renderer.Materials)
            material.Shader = fadeShader.Alive() ?? material.Shader;
        for (var left = fadeTime; left > 0; left -= Time.Frame)
        {
            foreach (var material in renderer.Materials)
                material.Color = material.Color with { A = left / fadeTime };
            yield return Wait.FrameEnd;
        }
        targetObject.Alive()?.SetActive(false);
    }
}
