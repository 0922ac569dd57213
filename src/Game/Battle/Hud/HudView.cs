namespace Vantoria.Game.Battle.Hud;

/// <summary>Where things of the battle are seen on its screen; the origin is the middle of the lower edge.</summary>
internal readonly struct HudView
{
    const float UsualHeight = 614, UsualAspect = 1.66666f;

    readonly float height, aspect;

    public HudView(Anchor? anchor)
    {
        height = QorSceneManager.Instance.Alive()?.uiRoot.Alive()?.ManualHeight ?? UsualHeight;
        aspect = anchor.Alive()?.UiCamera.Alive()?.Aspect ?? UsualAspect;
    }

    public HudView(Camera camera) : this((Anchor?)null) => aspect = camera.Aspect;

    /// <summary>Height of the screen in design units.</summary>
    public float Height => height;

    /// <summary>From the middle to the edge, in design units.</summary>
    public float HalfWidth => aspect * height / 2;

    public bool IsUpright => aspect < 1;

    /// <param name="view">A point of a camera's view, from 0 to 1.</param>
    public Vector3 Place(Vector3 view) => new(aspect * height * (view.X - 0.5f), height * view.Y, 0);
}
