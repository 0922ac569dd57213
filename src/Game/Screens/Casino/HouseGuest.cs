using System.Collections;

namespace Vantoria.Game.Screens.Casino;

/// <summary>A figure in the medal house that never fights: its keeper, and the guests beside the reels.</summary>
public class HouseGuest : Component
{
    const float Thickness = 0.7f, FadeTime = 0.1f;

    public float Size;

    /// <summary>Direction in degrees.</summary>
    public float Facing = 200;

    /// <summary>The character shown from the first moment on; empty for none.</summary>
    public string Asset = "";

    string shown = "", figureName = "";
    QorAvatar? figure;

    static QorAvatarManager? Figures => QorAvatarManager.Instance.Alive();

    /// <summary>Waits until he is there.</summary>
    public IEnumerator WaitShow(string asset)
    {
        if (shown == asset || Figures is not { } figures)
            yield break;
        Remove();
        shown = asset;
        var name = figureName = figures.CreateAutoAvatarName();
        yield return figures.StartRoutine(figures.CreateAssetBundleAvatar(Object, name, asset, Vector3.Zero, Quaternion.Identity, true));
        figure = figures.GetAvatar(name, true);
        if (figure == null)
            yield break;
        figure.Transform.SetParent(Transform, keepWorld: false);
        (figure.Transform.LocalPosition, figure.Transform.LocalEuler) = (Vector3.Zero, new(0, Facing, 0));
        figure.SetScale(Size, Size, Thickness);
        figure.SetRendererLayer(Object.Layer);
        figure.GetAnimation()?.CrossFade("idle");
    }

    public void Play(string clip, WrapMode wrap = WrapMode.Once) => figure.Alive()?.SetSkillAnimation(clip, wrap, FadeTime, false);

    public void Rest() => figure.Alive()?.StopSkillAnimation(false);

    protected override void StartStep()
    {
        if (Asset != "")
            StartRoutine(WaitShow(Asset));
    }

    protected override void DestructionStep() => Remove();

    void Remove()
    {
        Figures?.DestroyAvatar(figureName);
        (figure, figureName) = (null, "");
    }
}
