namespace Vantoria.Game.Ui.Sorting;

/// <summary>A drum of digits that the player drags or flicks; it always comes to rest on a digit.</summary>
public class QorReelObject : Component
{
    /// <summary>Seconds, and design units from the goal.</summary>
    const float GlideTime = 0.1f, Arrived = 0.001f;

    /// <summary>Holds the strip between the first and the last digit.</summary>
    public QorRangeSpecification ListRange;

    /// <summary>The digits from 0, and the sprite for positions that can't be chosen.</summary>
    public Sprite[] NumberImage = [];
    public Sprite[] Decoration = [];

    /// <summary>The strip that moves.</summary>
    public SceneObject ListOffset;

    public float NumberSize = 50;

    internal int NowIndex;

    internal bool DownInput;

    int MaxIndex;

    /// <summary>Height of the strip that shows 0.</summary>
    float StartListPos;

    bool vMove, Adjustment, isflick;
    Vector3 velocity, MovePos, TapPos;

    public void SetReel(int num, int max)
    {
        (NowIndex, MaxIndex) = (num, max);
        Stop();
        for (var digit = 0; digit < NumberImage.Length; digit++)
            NumberImage[digit].Object.SetActive(digit <= max);
        for (var digit = 0; digit < Decoration.Length; digit++)
            Decoration[digit].Object.SetActive(digit > max);
        ListRange.SetLimitClear();
        ListRange.SetLimitPos();
        ListOffset.Transform.LocalPosition = PlaceOf(num);
    }

    public int GetNowIndex() => NowIndex;

    /// <summary>A finger takes the strip.</summary>
    public void ReelTap()
    {
        Stop();
        DownInput = true;
        TapPos = ListOffset.Transform.LocalPosition;
        ListRange.reMove = false;
    }

    /// <summary>The strip was pulled back to one of its ends.</summary>
    void FinRangeReMove(QorRangeSpecification.TYPE type) => NowIndex = type switch
    {
        QorRangeSpecification.TYPE.MINUS => 0,
        QorRangeSpecification.TYPE.PLUS => MaxIndex,
        _ => NowIndex,
    };

    /// <summary>Goes to the nearest digit; a touch that hardly moved keeps the one that was shown.</summary>
    public void CheckIndex()
    {
        var place = ListOffset.Transform.LocalPosition;
        if ((place - TapPos).Length() >= Run.ClickCheckVal)
            NowIndex = (int)Math.Clamp(MathF.Round((place.Y - StartListPos) / NumberSize), 0, MaxIndex);
        (Adjustment, MovePos) = (true, PlaceOf(NowIndex));
    }

    protected override void CreationStep()
    {
        StartListPos = ListOffset.Transform.LocalPosition.Y;
        ListRange.cb = FinRangeReMove;
    }

    protected override void EnableStep()
    {
        QorInputManager.inputTouchMoveDeltaEvent += Drag;
        QorInputManager.inputTouchUpEvent += LetGo;
        QorInputManager.inputTouchCancelEvent += LetGo;
        QorInputManager.inputTouchFlickDeltaEvent += Flick;
    }

    protected override void DisableStep()
    {
        QorInputManager.inputTouchMoveDeltaEvent -= Drag;
        QorInputManager.inputTouchUpEvent -= LetGo;
        QorInputManager.inputTouchCancelEvent -= LetGo;
        QorInputManager.inputTouchFlickDeltaEvent -= Flick;
        DownInput = false;
    }

    protected override void FrameStep()
    {
        if (!vMove && !Adjustment)
            return;
        if (ListRange.GetreMove())
        {
            vMove = Adjustment = false;
            return;
        }

        var strip = ListOffset.Transform;
        strip.LocalPosition = Maths.SmoothDamp(strip.LocalPosition, MovePos, ref velocity, GlideTime);
        if ((strip.LocalPosition - MovePos).Length() > Arrived)
            return;
        var wasGliding = vMove;
        vMove = Adjustment = false;
        if (wasGliding)
            CheckIndex();
    }

    Vector3 PlaceOf(int digit) => ListOffset.Transform.LocalPosition with { Y = StartListPos + NumberSize * digit };

    void Stop()
    {
        DownInput = vMove = Adjustment = isflick = false;
        velocity = default;
    }

    void Drag(Vector2 way)
    {
        if (DownInput)
            ListOffset.Transform.LocalPosition += new Vector3(0, QorSceneManager.InUnits(way).Y, 0);
    }

    void LetGo(Vector2 at)
    {
        if (!DownInput)
            return;
        DownInput = false;
        if (!isflick)
            CheckIndex();
    }

    void Flick(Vector2 way)
    {
        if (!DownInput)
            return;
        (DownInput, isflick, vMove) = (false, true, true);
        MovePos = ListOffset.Transform.LocalPosition + new Vector3(0, QorSceneManager.InUnits(way).Y * Run.EquipListFlickRatioY, 0);
    }
}
