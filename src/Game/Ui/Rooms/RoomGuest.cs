namespace Vantoria.Game.Ui.Rooms;

/// <summary>Whoever stands on the rug of a room. A finger turns the figure.</summary>
public class RoomGuest : Component
{
    /// <summary>Towards the card beside it, and degrees for a pixel.</summary>
    const float Aside = 150, Turning = 0.5f;

    /// <summary>As thick as it is seen; the parts of the room stand close to each other.</summary>
    const float Thickness = 0.7f;

    /// <summary>Design units for one of the figure's own.</summary>
    public float Size = 140;

    /// <summary>Who lives here, and what he holds; 0 for a room that its screen fills.</summary>
    public int HostJob, HostWeapon;

    /// <summary>Below the feet.</summary>
    public Widget? Shade;

    float turn = Aside;

    public QorAvatar? Figure { get; private set; }

    /// <summary>Somebody else takes the place; nobody, and the rug is free.</summary>
    public void Show(QorAvatar? figure)
    {
        Remove();
        Figure = figure;
        Shade.Alive()?.Enabled = figure != null;
        if (figure == null)
            return;
        figure.Get<RigidBody>()?.IsKinematic = true;
        figure.Transform.SetParent(Transform, keepWorld: false);
        figure.Transform.LocalPosition = Vector3.Zero;
        figure.SetScale(Size, Size, Thickness);
        figure.SetRendererLayer(Object.Layer);
        Turn(Aside);
    }

    protected override void StartStep()
    {
        if (HostJob > 0 && QorAvatarManager.Instance.Alive() is { } figures)
            Show(figures.CreateNpcEmptyAvatar(null, HostJob, HostWeapon, 1, true));
        else
            Shade.Alive()?.Enabled = Figure != null;
    }

    protected override void DestructionStep() => Remove();

    void OnDrag(Vector2 pixels) => Turn(turn - pixels.X * Turning);

    void Turn(float degrees)
    {
        turn = degrees;
        Figure.Alive()?.Transform.LocalEuler = new(0, turn, 0);
    }

    void Remove()
    {
        if (Figure != null)
            QorAvatarManager.Instance.Alive()?.DestroyAvatar(Figure);
        Figure = null;
    }
}
