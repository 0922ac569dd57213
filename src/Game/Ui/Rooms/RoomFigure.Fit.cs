namespace Vantoria.Game.Ui.Rooms;

// Tall figures shrink until their hats no longer reach behind the beam of an upright room, and very wide ones until the screen shows all of them.
public partial class RoomFigure
{
    /// <summary>How far the beam hangs down, and the air that a breathing figure needs below it.</summary>
    const float Beam = 52, Air = 10;

    /// <summary>From the middle of the rug to the edge of the screen. On the other side there is more room.</summary>
    const float Aside = 204;

    /// <summary>Whoever carries something much longer than himself steps aside so far, and keeps this share of his size: the end may be cut off.</summary>
    const float Step = 70, LeastShare = .6f;

    /// <summary>Seconds in which a dressed figure finds its pose: until then it may hold an oar straight up.</summary>
    const float Poses = .6f;

    /// <summary>Height of the dressed figure for a size of 1; 0 until it is measured.</summary>
    float height;

    /// <summary>How far it reaches to the edge of the screen, in the same way.</summary>
    float reach;

    /// <summary>When it was measured for the first time.</summary>
    float dressedAt;

    /// <summary>The height for which its size was last chosen: it changes when the device is turned.</summary>
    float headroom;

    /// <summary>Of the room's screen.</summary>
    UiRoot? root;

    protected override void FrameStep()
    {
        if (figure.Alive() is not { } toy || !toy.CheckCompleteEquip() || (root = root.Alive() ?? UiRoot.Of(Transform)) == null)
            return;
        var top = root.Transform.Position.Y + (root.ManualHeight / 2f - Beam - Air) * root.Transform.LocalScale.Y;
        var free = (top - Transform.Position.Y) / Transform.WorldScale.Y;
        if (height == 0)
            (height, reach, dressedAt) = (HeightOf(toy), ReachOf(toy), Time.Now);
        else if (Time.Now < dressedAt + Poses)
            (height, reach) = (Math.Min(height, HeightOf(toy)), Math.Min(reach, ReachOf(toy)));
        else if (free == headroom)
            return;
        headroom = free;
        var size = Math.Min(Size, Math.Min(free / height, Math.Max(Aside / reach, LeastShare * Size)));
        toy.SetScale(size, size, Thickness);
        toy.Transform.LocalPosition = new(Math.Clamp(reach * size - Aside, 0, Step), 0, 0);
    }

    static float ReachOf(QorAvatar toy) => Math.Max(-FigureReach.Of(toy, withTools: true).Left, .1f);

    static float HeightOf(QorAvatar toy)
    {
        float feet = toy.Transform.Position.Y, top = feet;
        foreach (var part in toy.GetAllBelow<Renderer>())
        {
            // The box of a skin is much larger than its shape, so that no gesture is cut off.
            top = Math.Max(top, part switch
            {
                MeshRenderer { Enabled: true } => part.Bounds.Max.Y,
                SkinnedMeshRenderer { SharedMesh: { } mesh } => part.Transform.ToWorld(mesh.Bounds.Max).Y,
                _ => top,
            });
        }
        return Math.Max((top - feet) / toy.Transform.WorldScale.Y, 1);
    }
}
