namespace Vantoria.Game.Ui.Sorting;

/// <summary>Hears whether a list was pulled back, and where to.</summary>
public delegate void RangeCallBack(QorRangeSpecification.TYPE type);

/// <summary>Keeps a dragged list between its ends: one that was let go beyond them glides back.</summary>
public partial class QorRangeSpecification : Component
{
    /// <summary>Seconds, and design units from the end.</summary>
    const float GlideTime = 0.1f, Arrived = 0.001f;

    public RANGETYPE RangeType;

    /// <summary>Width and height of the window.</summary>
    public Vector2 RangeSize;

    /// <summary>Added to every end.</summary>
    public Vector2 RangePos;

    public LISTTYPE ListType;

    /// <summary>Only rows beside the window count for the ends of a vertical list.</summary>
    public bool CheckLimit;

    internal Vector2 HoseiVector;

    /// <summary>Whether the list glides back to its end.</summary>
    internal bool reMove;

    /// <summary>The owner moves the list itself.</summary>
    internal bool StopCheckRange;

    internal RangeCallBack? cb;

    /// <summary>How far the list may go from its origin: left, up, down, right.</summary>
    Vector4 LimitPos;

    /// <summary>The place of the list at rest.</summary>
    Vector3 OriginPos;

    Vector3 MovePos, velocity;

    /// <summary>A range without ends reports all the same.</summary>
    bool NonDrawGUI;

    /// <summary>A finger is on the screen.</summary>
    bool isDown;

    TYPE Type;

    public enum RANGETYPE
    {
        List = 0,

        /// <summary>Unlimited scrolling.</summary>
        World = 1,
    }

    public enum LISTTYPE
    {
        X = 0,
        Y = 1,

        /// <summary>Scrolls in both directions and is never pulled back.</summary>
        ALL = 2,
    }

    public enum POSITION
    {
        LEFT = 0,
        RIGHT = 1,
        BOTTOM = 2,
        TOP = 3,
    }

    /// <summary>End to which the list was pulled back.</summary>
    public enum TYPE
    {
        /// <summary>The list lies between its ends.</summary>
        NONE = 0,

        /// <summary>The right or the upper end.</summary>
        PLUS = 1,

        /// <summary>The left or the lower end.</summary>
        MINUS = 2,
    }

    public Vector3 movePos { get => MovePos; set => MovePos = value; }

    protected override void CreationStep() => OriginPos = Transform.LocalPosition;

    protected override void EnableStep()
    {
        QorInputManager.inputTouchDownEvent += TouchDown;
        QorInputManager.inputTouchUpEvent += TouchEnd;
        QorInputManager.inputTouchCancelEvent += TouchEnd;
        QorInputManager.inputTouchFlickEvent += TouchEnd;
    }

    protected override void DisableStep()
    {
        QorInputManager.inputTouchDownEvent -= TouchDown;
        QorInputManager.inputTouchUpEvent -= TouchEnd;
        QorInputManager.inputTouchCancelEvent -= TouchEnd;
        QorInputManager.inputTouchFlickEvent -= TouchEnd;
        // The release of this finger will not be heard.
        isDown = false;
    }

    protected override void FrameStep()
    {
        if (reMove)
            Glide();
        else if (!isDown)
            CheckreMove();
    }

    public void ResetOriginPos()
    {
        velocity = default;
        OriginPos = Transform.LocalPosition;
    }

    public bool GetreMove() => reMove;

    /// <summary>How far the list is scrolled.</summary>
    Vector3 CheckListLimit()
    {
        var place = Transform.LocalPosition;
        return new(HoseiVector.X + OriginPos.X - place.X, HoseiVector.Y + OriginPos.Y - place.Y, 0);
    }

    /// <summary>Starts to glide when the list lies beyond an end.</summary>
    void CheckreMove()
    {
        if (reMove || StopCheckRange)
            return;
        MovePos = Transform.LocalPosition - OriginPos;
        if (RangeType == RANGETYPE.World)
        {
            if (NonDrawGUI)
                cb?.Invoke(TYPE.NONE);
            return;
        }

        var offset = MovePos;
        Type = TYPE.NONE;
        // Of a list without room to move the end at which it begins holds, so that one is asked last.
        if (ListType == LISTTYPE.X)
        {
            KeepAbove(ref MovePos.X, LimitPos.X);
            KeepBelow(ref MovePos.X, LimitPos.W);
        }
        else if (ListType == LISTTYPE.Y)
        {
            KeepBelow(ref MovePos.Y, LimitPos.Y);
            KeepAbove(ref MovePos.Y, LimitPos.Z);
        }

        if (MovePos == offset)
            Type = TYPE.NONE;
        else
            (reMove, MovePos) = (true, OriginPos + (ListType == LISTTYPE.X ? new Vector3(MovePos.X, 0, 0) : new Vector3(0, MovePos.Y, 0)));
        cb?.Invoke(Type);
    }

    // In whole units, so that a list which has almost come to rest is left alone.

    void KeepAbove(ref float offset, float end)
    {
        if (MathF.Round(offset) < end)
            (offset, Type) = (end, TYPE.MINUS);
    }

    void KeepBelow(ref float offset, float end)
    {
        if (MathF.Round(offset) > end)
            (offset, Type) = (end, TYPE.PLUS);
    }

    void Glide()
    {
        var place = Transform.LocalPosition;
        place = new(
            Maths.SmoothDamp(place.X, MovePos.X, ref velocity.X, GlideTime),
            Maths.SmoothDamp(place.Y, MovePos.Y, ref velocity.Y, GlideTime),
            Maths.SmoothDamp(place.Z, MovePos.Z, ref velocity.Z, GlideTime));
        Transform.LocalPosition = place;
        if (Vector3.DistanceSquared(place, MovePos) < Arrived * Arrived)
            reMove = false;
    }

    void TouchDown(Vector2 place) => (isDown, reMove) = (true, false);

    void TouchEnd(Vector2 place) => isDown = false;
}
