namespace Vantoria.Game.Screens.Draws.Scene;

/// <summary>
/// Leafs through the bells: a drag, a flick, the arrows or the balls bring another one to the middle. Behind the last of three or more comes the
/// first.
/// </summary>
public class QorSlotScene2TapManager : Component
{
    /// <summary>Seconds for each bell that passes.</summary>
    const float StepTime = .3f;

    /// <summary>Part of the way to the next bell by which one has to be dragged away.</summary>
    const float Turning = .15f;

    /// <summary>With fewer, a neighbour would have to hang on both sides.</summary>
    const int MeetingEnds = 3;

    public QorSlotScene2 SlotScene;

    /// <summary>Design units from one board to the next, while the screen lies and while it is upright.</summary>
    public float Lying = 1100, Upright = 700;

    public SceneObject ArrowL, ArrowR;

    /// <summary>A ball for each bell stands below it.</summary>
    public Transform SlotNumRoot;
    public Template NumBallPrefab;
    public int BallInterval = 40;
    public string sePath = "P_SE01_003";

    /// <summary>The bell in the middle, and how many there are.</summary>
    internal int NowIndex, MaxIndex;

    readonly List<QorNumBall> NumBallList = [];

    ListDrag drag;
    bool held;

    /// <summary>Which bell is in the middle, and everything between two of them. Round after round it goes on counting.</summary>
    float place, from, passed, length;

    int goal;

    /// <summary>Bells pass: none can be tapped.</summary>
    internal bool IsMoving { get; private set; }

    bool EndsMeet => MaxIndex >= MeetingEnds;

    float Width => QorSceneManager.IsUpright ? Upright : Lying;

    protected override void EnableStep() => QorInputManager.FollowFinger(Press, Drag, LetGo);

    protected override void DisableStep()
    {
        QorInputManager.LeaveFinger(Press, Drag, LetGo);
        held = false;
    }

    protected override void FrameStep()
    {
        if (!IsMoving || held)
            return;
        passed += Time.Frame;
        var share = Math.Min(passed / length, 1);
        place = Maths.Lerp(from, goal, share * share * (3 - 2 * share));
        IsMoving = share < 1;
        SlotScene.PlaceBells();
        if (!IsMoving)
            SlotScene.setTopInformation();
    }

    /// <summary>Makes a ball for each bell, and shows one of the bells at once.</summary>
    internal void Show(int count, int index)
    {
        foreach (var ball in NumBallList)
            Destroy(ball.Object);
        NumBallList.Clear();
        MaxIndex = count;
        for (var i = 0; i < count && count > 1; i++)
        {
            var ball = Instantiate(NumBallPrefab, SlotNumRoot)!.At((i - (count - 1) / 2f) * BallInterval, 0).Get<QorNumBall>()!;
            ball.TapManager = this;
            ball.SetNumber(i + 1);
            NumBallList.Add(ball);
        }
        place = goal = NowIndex = Math.Clamp(index, 0, Math.Max(count - 1, 0));
        IsMoving = held = false;
        ShowPlace();
    }

    /// <summary>Distance of a bell from the middle, in bells.</summary>
    internal float Beside(int bell)
    {
        var way = bell - place;
        return EndsMeet ? way - MaxIndex * MathF.Round(way / MaxIndex) : way;
    }

    /// <inheritdoc cref="Beside"/>
    internal float PlaceOf(int bell) => Beside(bell) * Width;

    public void TapArrowL() => TapArrow(-1);

    public void TapArrowR() => TapArrow(1);

    /// <summary>A ball was tapped; they count from 1.</summary>
    public void TapBallMove(int index)
    {
        if (!SlotScene.IsIdle || index < 1 || index > MaxIndex || index - 1 == NowIndex)
            return;
        PlayStep();
        GoTo(goal + index - 1 - NowIndex);
    }

    public void TapBell() => SlotScene.FrameManager.Alive()?.TapBell();

    void TapArrow(int by)
    {
        if (!SlotScene.IsIdle)
            return;
        PlayStep();
        GoTo(goal + by);
    }

    void PlayStep() => QorSoundManager2.Instance.Alive()?.PlayAssetSe(sePath, 1, 1);

    void GoTo(int to)
    {
        if (!EndsMeet)
            to = Math.Clamp(to, 0, Math.Max(MaxIndex - 1, 0));
        (from, passed, length, IsMoving) = (place, 0, StepTime * MathF.Sqrt(Math.Max(Math.Abs(to - goal), 1)), true);
        goal = to;
        var old = NowIndex;
        NowIndex = (to % MaxIndex + MaxIndex) % MaxIndex;
        ShowPlace();
        if (old != NowIndex)
            SlotScene.ActiveMainFrame();
    }

    void ShowPlace()
    {
        ArrowL.SetActive(EndsMeet || NowIndex > 0);
        ArrowR.SetActive(EndsMeet || NowIndex < MaxIndex - 1);
        for (var i = 0; i < NumBallList.Count; i++)
            NumBallList[i].SetImage(i == NowIndex);
    }

    void Press(Vector2 at)
    {
        held = MaxIndex > 1 && SlotScene.IsIdle && UiInput.Pressed is { } pressed && pressed.Transform.IsBelow(Transform);
        drag.Press(at);
    }

    void Drag(Vector2 at)
    {
        if (!held)
            return;
        var way = drag.Move(at).X / Width;
        if (drag.Going != ListDrag.Direction.Across)
            return;
        IsMoving = true;
        place -= way;
        if (!EndsMeet)
            place = Math.Clamp(place, -.3f, MaxIndex - .7f);
        SlotScene.PlaceBells();
    }

    void LetGo(Vector2 at)
    {
        if (!held)
            return;
        held = false;
        if (!IsMoving)
            return;
        // Includes the distance that it would still glide.
        var way = place - goal - drag.LetGo().X * StepTime / Width;
        GoTo(drag.Going != ListDrag.Direction.Across
            || Math.Abs(way) <= Turning ? goal : goal + Math.Sign(way) * Math.Max((int)MathF.Round(Math.Abs(way)), 1));
    }
}
