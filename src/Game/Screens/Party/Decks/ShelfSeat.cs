namespace Vantoria.Game.Screens.Party.Decks;

/// <summary>A place on a shelf with its member. An empty place has a pillow.</summary>
public class ShelfSeat : Component
{
    const string Clip = "sit";

    /// <summary>A little towards the middle of the room.</summary>
    const float Facing = 195;

    const float Thickness = 0.7f;

    /// <summary>Duration of a jump to another place, and its height in design units.</summary>
    const float JumpTime = 0.45f, JumpHeight = 70;

    /// <summary>Seconds until a new member sits.</summary>
    const float SitDownTime = 0.5f;

    /// <summary>Size of the figure.</summary>
    public float Size = 74;

    public SceneObject Pillow;

    /// <summary>The place is being filled.</summary>
    public SceneObject Mark;

    public Label Who;

    Sitter sitter;
    QorAvatar? figure;
    Transform? hips;
    Vector3 jumpsFrom, rest;
    float jumps, sitsDown;

    /// <summary>A member is assigned but its figure is still loading.</summary>
    internal bool IsAwaited => sitter.Job > 0 && figure.Alive() == null;

    /// <summary>His clothes are on their way.</summary>
    internal bool IsComing => figure.Alive() is { } toy && !toy.CheckCompleteEquip();

    static QorAvatarManager? Figures => QorAvatarManager.Instance.Alive();

    /// <summary>Assigns a member. The figure sits down when it has loaded, or jumps over from its former place.</summary>
    internal void Give(Sitter who, string name)
    {
        sitter = who;
        Who.Text = name;
        Pillow.SetActive(who.Job < 1);
    }

    /// <summary>The figure that sat here and has another place now, or none.</summary>
    internal QorAvatar? GetUp(Sitter stays)
    {
        if (sitter == stays)
            return null;
        var left = figure;
        figure = null;
        return left;
    }

    /// <summary>Loads the figure of the assigned member.</summary>
    internal void Bring()
    {
        if (Figures is not { } figures)
            return;
        // Without a unit's controller: figures don't fight here.
        var made = figures.CreateAvatar(null, true);
        figures.Dress(made, sitter.IsMember, sitter.Job, sitter.Weapon);
        made.SetBaseAnimation(Clip);
        Seat(made);
        made.Transform.LocalPosition = Vector3.Zero;
        made.SetRendererLayer(Object.Layer);
        (hips, sitsDown) = (null, SitDownTime);
    }

    /// <summary>He comes from another place of the same shelf.</summary>
    internal void JumpHere(QorAvatar from)
    {
        rest = from.Transform.LocalPosition;
        var place = from.Transform.Position;
        Seat(from);
        jumpsFrom = Transform.ToLocal(place);
        jumps = JumpTime;
        Jump();
    }

    void Clear()
    {
        Figures?.DestroyAvatar(figure.Alive());
        (figure, sitter, jumps) = (null, default, 0);
    }

    protected override void FrameStep()
    {
        if (jumps <= 0)
            return;
        jumps -= Time.Frame;
        Jump();
    }

    protected override void LateStep()
    {
        if (sitsDown <= 0 || IsComing || figure.Alive() is not { } toy)
            return;
        sitsDown -= Time.Frame;
        // Figures with long legs would hover.
        if (hips == null)
            hips = toy.Transform.FindBelow("Hips");
        if (hips != null)
            toy.Transform.LocalPosition -= new Vector3(0, Transform.ToLocal(hips.Position).Y, 0);
    }

    protected override void DestructionStep() => Clear();

    void Seat(QorAvatar made)
    {
        figure = made;
        made.Transform.SetParent(Transform, keepWorld: false);
        made.Transform.LocalEuler = new(0, Facing, 0);
        made.SetScale(Size, Size, Thickness);
    }

    void Jump()
    {
        if (figure.Alive() is not { } toy)
            return;
        var left = Math.Max(jumps / JumpTime, 0);
        toy.Transform.LocalPosition = Maths.Lerp(rest, jumpsFrom, left) + new Vector3(0, JumpHeight * 4 * left * (1 - left), 0);
    }

    /// <summary>A companion, or the player in a trade; none without a job.</summary>
    internal readonly record struct Sitter(int Job, int Weapon, bool IsMember);
}
