namespace Vantoria.Game.Screens.StageSelect;

/// <summary>The figure of a face icon in its place, with its equipment.</summary>
public class StandingFigure : Component
{
    /// <summary>Depth in front of the face, and behind its level and its marks.</summary>
    const float Depth = -60;

    static readonly Vector3 turn = new(0, 155, 0);

    public QorBattleRouletteIcon Face;

    /// <summary>Size of the figure, and the height of its feet.</summary>
    public float Size, Feet;

    /// <summary>How far it may reach to both sides, where other faces and texts begin.</summary>
    public float Left, Right;

    (int Job, int Weapon, bool IsMember, int Skill) shown;
    QorAvatar? figure;
    bool isFitted;

    /// <param name="skill">Level of the skill: some companions show it.</param>
    public void Show(int job, int weapon, bool isMember, int skill)
    {
        if (figure.Alive() != null && shown == (job, weapon, isMember, skill))
            return;
        Remove();
        shown = (job, weapon, isMember, skill);
        if (job < 1 || QorAvatarManager.Instance.Alive() is not { } figures)
            return;
        figure = isMember ? figures.CreateNpcEmptyAvatar(null, job, weapon, skill, true)
            : figures.CreatePlayerEmptyAvatar(null, job, weapon, skill, true);
        if (figure == null)
            return;
        figure.Get<RigidBody>()?.IsKinematic = true;
        figure.Transform.SetParent(Transform, keepWorld: false);
        (figure.Transform.LocalPosition, figure.Transform.LocalEuler) = (new(0, Feet, Depth), turn);
        figure.SetScale(Size, Size, 0.7f);
        figure.SetRendererLayer((int)Layer.UI2D);
    }

    /// <summary>Until the figure is loaded, the face stands in for it.</summary>
    protected override void FrameStep()
    {
        var isDressed = figure.Alive()?.CheckCompleteEquip() == true;
        Face.iconSprite!.Enabled = !isDressed;
        if (!isDressed || isFitted)
            return;
        isFitted = true;
        Fit(figure!);
    }

    protected override void DestructionStep() => Remove();

    void Remove()
    {
        QorAvatarManager.Instance.Alive()?.DestroyAvatar(figure.Alive());
        (figure, isFitted) = (null, false);
    }

    /// <summary>A wide one moves aside, and shrinks if that is not enough.</summary>
    void Fit(QorAvatar model)
    {
        var reach = FigureReach.Of(model, withTools: false);
        if (reach.Left * Size >= -Left && reach.Right * Size <= Right)
            return;
        var size = Math.Min(Size, (Left + Right) / reach.Width);
        model.SetScale(size, size, 0.7f);
        var aside = Math.Max(Math.Min(Right - reach.Right * size, 0), -Left - reach.Left * size);
        model.Transform.LocalPosition = new(aside, Feet, Depth);
    }
}
