namespace Vantoria.Game.Battle.Skills.Words;

/// <summary>Carries one motion of a cut-in's plane, so that it can be paused by itself, and tells the cut-in when it is over.</summary>
public class QorSkillBattleCutInTarget : Component
{
    Renderer? targetRenderer;

    /// <summary>Object and function that the tween calls.</summary>
    SceneObject? target;
    string functionName = "";

    string tweenName = "";

    /// <summary>The object is destroyed at the end of the motion.</summary>
    bool ownDestroy;

    /// <summary>Paused by a hit stop.</summary>
    [field: NotStored]
    public bool IsPaused { get; set; }

    public void SetTarget(SceneObject? target, string functionName, string tweenName, Renderer? renderer, bool ownDestroy)
    {
        (this.target, this.functionName, this.tweenName, targetRenderer, this.ownDestroy) = (target, functionName, tweenName, renderer, ownDestroy);
        IsPaused = false;
    }

    void tweenStopByName() => Tween.Stop(Object, tweenName);

    public void completeEffect()
    {
        if (functionName != "")
            target.Alive()?.Send(functionName);
        if (!ownDestroy)
            return;
        tweenStopByName();
        Destroy(Object);
    }

    public void updateRendererMove(Vector3 value) => targetRenderer.Alive()?.Transform.LocalPosition = value;

    public void updateRendererAlpha(float value) => CutInTweens.Show(targetRenderer.Alive(), value);

    public void updateRendererScale(Vector3 value) => targetRenderer.Alive()?.Transform.LocalScale = value;

    public virtual void updateRendererShake(Vector3 value) => updateRendererMove(value);
}
