namespace Vantoria.Game.Battle.Hud.SkillWindows;

/// <summary>A repeated flash that spreads; started by an animation. Available to template authors; no template uses it yet.</summary>
public class QorPrincessSkillFlashTween : Component
{
    const float Size = 100, Growth = 30, Light = 0.5f;

    public Sprite? skillFlash;

    public void PlayFlashLoop() => Tween.Value(Object, new()
    {
        From = 1f, To = 0f, Time = 0.5f, Local = true, Loop = LoopType.loop, Ease = EaseType.easeOutCubic,
        OnUpdate = nameof(OnPrincessSkillFlashLoop),
    });

    void OnPrincessSkillFlashLoop(float v)
    {
        if (skillFlash == null)
            return;
        var size = Size + Growth * (1 - v);
        (skillFlash.Alpha, skillFlash.Transform.LocalScale) = (v * Light, new(size, size, 1));
    }
}
