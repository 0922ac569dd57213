using static System.MathF;

namespace Vantoria.Game.Screens.Synthesis.Show;

/// <summary>Something that jumps into the kettle. Until its toy has come, its icon stands in for it.</summary>
public class ThrownIngredient : Component
{
    /// <summary>Seconds in the air, and how high above the straight way it rises, in design units.</summary>
    public const float Flight = 0.55f;

    const float Rise = 210;

    public ThingToy Toy;
    public Sprite Icon;

    Vector3 from;
    float leftAt = float.MaxValue;

    /// <summary>It waits at its place, or is on its way.</summary>
    internal bool IsSeen { get; private set; }

    internal void Prepare(int item)
    {
        QorIconManager2.Instance.Alive()?.ApplyIcon(Icon, User.GetIconID(item));
        Toy.Show(item);
        (from, leftAt) = (Transform.LocalPosition, float.MaxValue);
        // Invisibly small but active, because inactive objects load nothing.
        Transform.LocalScale = new(0.001f);
    }

    internal void Appear()
    {
        IsSeen = true;
        Transform.LocalScale = Vector3.One;
    }

    /// <summary>To the kettle, which stands in the middle of the ingredients.</summary>
    internal void Jump()
    {
        Appear();
        leftAt = Time.Now;
    }

    protected override void FrameStep()
    {
        Icon.Enabled = IsSeen && !Toy.IsThere;
        if (Time.Now < leftAt)
            return;
        var share = Min((Time.Now - leftAt) / Flight, 1);
        Transform.LocalPosition = from * (1 - share) + new Vector3(0, Rise * Sin(share * PI), 0) * (share < 1 ? 1 : 0);
        Transform.LocalEuler = new(0, 0, -Sign(from.X) * 300 * share);
        Transform.LocalScale = new(share < 1 ? 1 - 0.45f * share * share : 0.001f);
        IsSeen = share < 1;
    }
}
