namespace Vantoria.Game.Ui.Rooms;

/// <summary>The figure on the rug of a room, wearing the selected item. Dragging turns it.</summary>
public partial class RoomFigure : Component
{
    /// <summary>Degrees for each pixel of the finger.</summary>
    const float TurnSpeed = 0.6f;

    /// <summary>Degrees; a little from the side, so that carried items are visible.</summary>
    const float Facing = 200;

    const float Thickness = 0.7f;

    public float Size = 140;

    /// <summary>Job and weapon of the room's host; 0 if the screen sets the figure itself.</summary>
    public int HostJob, HostWeapon;

    float turn = Facing;
    (Kind Kind, int Who, int With, int Also, int Skill) shown;
    QorAvatar? figure;

    /// <summary>Stands here until the next figure is dressed.</summary>
    QorAvatar? previous;

    enum Kind
    {
        Nobody,
        Member,
        Player,
        Princess,
    }

    /// <summary>The requested figure is loaded and visible.</summary>
    internal bool IsThere => figure.Alive()?.CheckCompleteEquip() ?? Toy.Alive()?.IsThere == true;

    static QorAvatarManager? Figures => QorAvatarManager.Instance.Alive();

    /// <param name="skill">Level of the skill, which some companions show; without it that of the player's own companion.</param>
    public void ShowMember(int job, int weapon, int? skill = null) =>
        Show((Kind.Member, job, weapon, 0, Math.Max(skill ?? Rules.GetNPCSkillLevel(job), 1)));

    /// <param name="skill">As above; without it what the player himself has learned in that trade.</param>
    public void ShowPlayer(int job, int weapon, int? skill = null) =>
        Show((Kind.Player, job, weapon, 0, Math.Max(skill ?? User.GetSkillLevel(job - 1), 1)));

    /// <param name="goods">Her accessory; 0 for none.</param>
    /// <param name="more">Her second accessory.</param>
    public void ShowPrincess(int dress, int goods, int more = 0) => Show((Kind.Princess, dress, goods, more, 1));

    /// <summary>Shows the room's host again.</summary>
    public void ShowHost()
    {
        if (HostJob > 0)
            ShowMember(HostJob, HostWeapon);
    }

    // The screen may have set a figure already.
    protected override void StartStep()
    {
        if (figure == null)
            ShowHost();
    }

    protected override void DestructionStep() => Remove();

    void OnDrag(Vector2 pixels)
    {
        turn -= pixels.X * TurnSpeed;
        figure.Alive()?.Transform.LocalEuler = new(0, turn, 0);
        Toy.Alive()?.Transform.LocalEuler = new(0, turn - Facing, 0);
    }

    void Show((Kind Kind, int Who, int With, int Also, int Skill) wanted)
    {
        if (figure.Alive() is { } present && shown with { Skill = wanted.Skill } == wanted)
        {
            // What somebody has learned just now is seen without dressing him anew.
            if (shown.Skill != wanted.Skill && present.GetBattleController() is QorPlayerBattleController2 unit)
                unit.SetSkillLevel(wanted.Skill);
            shown = wanted;
            return;
        }
        MakeWay();
        shown = wanted;
        figure = wanted.Kind switch
        {
            Kind.Member => Figures?.CreateNpcEmptyAvatar(null, wanted.Who, wanted.With, wanted.Skill, true),
            Kind.Player => Figures?.CreatePlayerEmptyAvatar(null, wanted.Who, wanted.With, wanted.Skill, true),
            _ => Figures?.CreatePrincessEmptyAvatar(null, wanted.Who, wanted.With, wanted.Also, true),
        };
        if (figure == null)
            return;
        figure.Get<RigidBody>()?.IsKinematic = true;
        figure.Transform.SetParent(Transform, keepWorld: false);
        (figure.Transform.LocalPosition, figure.Transform.LocalEuler) = (Vector3.Zero, new(0, turn = Facing, 0));
        figure.SetScale(Size, Size, Thickness);
        figure.SetRendererLayer((int)Layer.UI2D);
    }

    void MakeWay()
    {
        var staying = previous;
        if (IsDressed)
            (staying, figure) = (figure, null);
        else
            previous = null;
        Remove();
        previous = staying;
    }

    protected override void LateStep()
    {
        if (previous == null || figure.Alive()?.CheckCompleteEquip() == false)
            return;
        Figures?.DestroyAvatar(previous.Alive());
        previous = null;
    }

    void Remove()
    {
        Toy.Alive()?.Remove();
        Figures?.DestroyAvatar(figure.Alive());
        Figures?.DestroyAvatar(previous.Alive());
        (figure, previous, shown, turn, height) = (null, null, default, Facing, 0);
    }
}
