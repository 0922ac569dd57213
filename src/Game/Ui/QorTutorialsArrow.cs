namespace Vantoria.Game.Ui;

/// <summary>The finger that shows where to tap.</summary>
public partial class QorTutorialsArrow : Component
{
    /// <summary>Depth offsets that put the arrow in front of its target, or of the map's clouds.</summary>
    const float Before = -60, BeforeClouds = -650;

    /// <summary>What is larger has words on it, so it is only touched at an edge.</summary>
    const float LargestMark = 110;

    /// <summary>What is wider is a row of a list.</summary>
    const float LongestButton = 340;

    /// <summary>How far the tip reaches over the edge of a card, and from both sides into the corner of a button.</summary>
    const float Overlap = 14, InCorner = 18;

    /// <summary>Distance that keeps the tip in front of the arrow at the right end of a row.</summary>
    const float BesideArrow = 44;

    /// <summary>What must be seen of the hand, from its tip to the sleeve and to the thumb.</summary>
    const float Length = 80, Width = 60;

    /// <summary>Seconds in which the beckoning hand swells twice, and by how much.</summary>
    const float BeckonTime = 0.8f, BeckonSwell = 0.35f;

    public Sprite Arrow;
    public ARROW_TYPE Type;
    public QorScreenPosition Pos = new();
    public SCREEN_ACPECT ScreenAcpect;

    /// <summary>Seconds for each of the two pictures.</summary>
    public float UpdateMax = 1;

    // Tapping; letting go.
    public string[] SpriteName = ["ic_yubi_2_tap", "ic_yubi_3_releas"];
    public Vector3[] SpriteSize = [new(109, 111, 1), new(101, 121, 1)];
    public Vector3[] SpritePos = [new(5, 3, 0), Vector3.Zero];

    /// <summary>Target of the arrow, which it follows; null when the arrow has a fixed position.</summary>
    internal Transform? Mark;

    /// <summary>The part of the target that can be touched, once it is known.</summary>
    BoxCollider? touched;

    /// <summary>The picture that is shown.</summary>
    int SpriteType;

    float UpdateTime;

    /// <summary>The game time until which it beckons.</summary>
    float beckonEnd;

    /// <summary>Words stand below the target, or another button to its right: the hand comes from the left.</summary>
    bool isFromSide;

    public enum ARROW_TYPE
    {
        LEFT = 0,
        RIGHT = 1,
    }

    public void SetArrow(ARROW_TYPE type, Vector3 position)
    {
        Mark = null;
        touched = null;
        Object.SetActive(true);
        Type = type;
        ShowPicture(0);
        Arrow.Enabled = true;
        if (type is ARROW_TYPE.LEFT or ARROW_TYPE.RIGHT)
            Transform.LocalEuler = new(0, type == ARROW_TYPE.RIGHT ? 180 : 0, 0);
        Transform.LocalPosition = position;
    }

    public void SetArrow(SCREEN_ACPECT orientation) =>
        SetArrow(Type, orientation == SCREEN_ACPECT.VERTICAL ? Pos.v : Pos.h);

    public void PointAt(ARROW_TYPE type, Transform mark, bool fromSide = false)
    {
        SetArrow(type, default);
        (Mark, isFromSide) = (mark, fromSide);
        FollowMark();
    }

    /// <summary>Something else was tapped, which doesn't answer: the hand draws the eye to itself.</summary>
    public void Beckon() => beckonEnd = Time.Now + BeckonTime;

    void FollowMark()
    {
        if (Mark.Alive() is not { } mark)
            return;
        var place = Transform.Parent!.ToLocal(mark.Position);
        touched = touched.Alive() ?? mark.Object.GetBelow<BoxCollider>();
        if (touched != null)
            place = EdgeOf(touched, place);
        Transform.LocalPosition = place with { Z = Math.Min(place.Z + Before, BeforeClouds) };
    }

    /// <summary>
    /// Small buttons are touched in the middle, others at their lower right corner, beside what is written on them. Cards and rows have others below
    /// them: there the hand comes from the left, or lies in the free end of a row that is as wide as the screen. Where the edge of the screen would
    /// cut the hand off, it reaches higher into a button, or comes the other way.
    /// </summary>
    Vector3 EdgeOf(BoxCollider area, Vector3 middle)
    {
        var low = Transform.Parent!.ToLocal(area.Transform.ToWorld(area.Center - area.Size / 2));
        var high = Transform.Parent!.ToLocal(area.Transform.ToWorld(area.Center + area.Size / 2));
        var isRow = high.X - low.X > LongestButton;
        var isCard = isRow || high.Y - low.Y > LargestMark;
        var isSmall = !isCard && high.X - low.X <= LargestMark;
        var side = new Vector3(low.X + Overlap, (low.Y + high.Y) / 2, middle.Z);
        var foot = isSmall ? middle : isCard ? new(low.X + Overlap, low.Y + Overlap, middle.Z) : new(high.X - InCorner, low.Y + InCorner, middle.Z);
        if (!isCard && !IsSeen(foot - new Vector3(0, Length, 0)))
            foot.Y = high.Y - Overlap;
        var hasRoomBeside = IsSeen(side - new Vector3(Length, 0, 0));
        if (isRow && !hasRoomBeside)
            side.X = high.X - BesideArrow;
        var isFromLeft = isCard || isFromSide && hasRoomBeside ? isRow || hasRoomBeside : !IsSeen(foot + new Vector3(Width, -Length, 0));
        Transform.LocalEuler = isFromLeft ? new(0, 0, -90) : new(0, Type == ARROW_TYPE.RIGHT ? 180 : 0, 0);
        return isFromLeft ? side : foot;
    }

    bool IsSeen(Vector3 place) =>
        Camera.Watching(Object.Layer)?.WorldToViewport(Transform.Parent!.ToWorld(place)) is not { } seen
            || seen is { X: >= 0 and <= 1, Y: >= 0 and <= 1 };

    public void DisabledArrow()
    {
        Mark = null;
        Arrow.Enabled = false;
        Object.SetActive(false);
    }

    /// <summary>A window is open in front of the target.</summary>
    bool IsCovered => Mark.Alive() is { } mark
        && (QorMaskAnimation.Covers(mark) || QorPopUpManager.Instance is { } popUps && popUps.CheckDrawPopUp() && !mark.IsBelow(popUps.Transform));

    protected override void FrameStep()
    {
        if (!Arrow.Enabled)
            return;
        FollowMark();
        Arrow.Object.SetActive(!IsCovered);
        Transform.LocalScale = Vector3.One * Swell;
        UpdateTime += Time.Frame;
        if (UpdateTime < UpdateMax)
            return;
        UpdateTime = 0;
        ShowPicture(1 - SpriteType);
    }

    float Swell => 1 + BeckonSwell * MathF.Abs(MathF.Sin(2 * MathF.PI * Math.Max(beckonEnd - Time.Now, 0) / BeckonTime));

    void ShowPicture(int type)
    {
        SpriteType = type;
        Arrow.SpriteName = SpriteName[type];
        Arrow.Transform.LocalScale = SpriteSize[type];
        Arrow.Transform.LocalPosition = SpritePos[type];
    }
}
