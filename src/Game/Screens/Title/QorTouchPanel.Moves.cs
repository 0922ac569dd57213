/*
 * Brings the list to rest on a cell after a drag or a flick. A target is counted in cells from
 * targetFirstPosition, GetPosInRange pulls it between the ends and sets the current indexes, and
 * moveToAnim starts the tween. When that ends, onCompleteAnim frees the touch state, and Settle,
 * which waits just as long, turns the range check on again.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Title;

// Where the list comes to rest, and how long it takes.
public partial class QorTouchPanel
{
    const float PlacingTime = 0.1f;

    Vector3 Place
    {
        get => animTarget.Transform.LocalPosition;
        set => animTarget.Transform.LocalPosition = value;
    }

    /// <summary>
    /// Cell 0 lies here, so reading it while the list is displaced would shift all cells.
    /// </summary>
    void UpdateTargetFirstPosition() => targetFirstPosition = Place;

    /// <summary>The list is measured anew, and pulled back from beyond its ends again.</summary>
    void InitRangeCheck()
    {
        Range.StopCheckRange = false;
        Range.SetLimitClear();
        Range.SetLimitPos();
    }

    void MoveToNearTargetPos(int pIndexOffsetX, int pIndexOffsetY) => moveToAnim(GetNearTargetPosByIndexOffset(pIndexOffsetX, pIndexOffsetY));

    void MoveToNearTargetPos() => moveToAnim(GetNearTargetPos());

    /// <summary>So many cells further; a cell that is only begun counts.</summary>
    Vector3 GetNearTargetPosByIndexOffset(int pIndexOffsetX, int pIndexOffsetY)
    {
        // At 1.25 cells, an offset of 1 leads to cell 2 and one of -1 to cell 1.
        var cells = (Place.X - targetFirstPosition.X) / moveInterval.X;
        return CellPlace(pIndexOffsetX switch
        {
            0 => MathF.Round(cells),
            > 0 => MathF.Floor(cells + pIndexOffsetX),
            _ => MathF.Ceiling(cells + pIndexOffsetX),
        });
    }

    Vector3 GetNearTargetPos()
    {
        var cells = (Place.X - targetFirstPosition.X) / moveInterval.X;
        var whole = MathF.Truncate(cells);
        // Exactly half a cell falls back towards the first: 1.5 gives 1, 1.6 gives 2, -1.6 gives
        // -2.
        return CellPlace(Math.Abs(cells - whole) > 0.5f ? whole + Math.Sign(cells) : whole);
    }

    /// <summary>Pulled back between the ends; the cell there becomes the current one.</summary>
    Vector3 GetPosInRange(Vector3 targetPos)
    {
        var offset = targetPos - targetFirstPosition;
        offset.X = Within(offset.X, moveRangeMin.X, moveRangeMax.X, moveInterval.X);
        // Beyond an end the last whole cell counts: a most of 420 with an interval of 50 gives
        // 400, index 8.
        offset.Y = Within(offset.Y, moveRangeMin.Y, moveRangeMax.Y, moveInterval.Y);
        (currentIndexX, currentIndexY) = ((int)MathF.Round(offset.X / moveInterval.X), (int)MathF.Round(offset.Y / moveInterval.Y));
        return new(targetFirstPosition.X + offset.X, Place.Y, targetPos.Z);

        static float Within(float offset, float least, float most, float interval) =>
            offset > most ? interval * MathF.Truncate(most / interval) : offset < least ? interval * MathF.Truncate(least / interval) : offset;
    }

    /// <summary>Cells over which a flick of this speed carries the list.</summary>
    public int GetTouchPanelMoveNumer(float currFlickSpeed)
    {
        var speed = Math.Abs(currFlickSpeed) / flickBaseSpeed;
        // With a base of 1000, a flick of 400 gives 0, 1400 gives 1 and 5000 gives 3; the caller
        // adds sign and upper limit.
        return speed < 0.5f ? 0 : speed < 3 ? 1 : (int)MathF.Round(speed - 3) + 1;
    }

    public float GetAnimTime(int moveNumber)
    {
        // With the default values 3 cells take 0.5 + 0.4 + 0.32 = 1.22 seconds; 0 and 1 both take
        // 0.5.
        float time = AnimBaseTime, part = AnimTimeIncrease;
        for (var cell = 1; cell < moveNumber; cell++)
            time += part *= AnimExpRate;
        return time;
    }

    void onCompleteAnim()
    {
        // TouchDown ignores touches while cancelPlayingFlick is set, so the list would stay deaf
        // without this.
        isPlayingFlickAnim = cancelPlayingFlick = false;
        touchMoveDirection = TouchMoveDirection.unknown;
        currentFlickDirection = Vector2.Zero;
        onChangedMessageReciever.Alive()?.Send("OnTouchPanelChanged", Object);
    }

    void moveToAnim(Vector3 target)
    {
        isPlayingFlickAnim = true;
        var (from, goal) = (Place, GetPosInRange(target));
        if (moveDirection.X == 0)
            goal.X = from.X;
        // Without a sideways way there is no tween to report its end, so the move is completed
        // here.
        if (goal.X == from.X)
        {
            onCompleteAnim();
            return;
        }
        var cells = moveRangeMax.X > moveRangeMin.X ? (int)(Math.Abs(goal.X - from.X) / moveInterval.X) : 0;
        var time = GetAnimTime(cells);
        Tween.Move(animTarget, new() { To = goal, Time = time, Ease = EaseType.easeOutCubic, Local = true, Completed = onCompleteAnim });
        // Otherwise the range check could act on the list during the tween.
        Range.StopCheckRange = true;
        StartRoutine(Settle(time));
    }

    /// <summary>
    /// GetPosInRange subtracts the first position again, which leaves Place.Y as the offset there.
    /// </summary>
    Vector3 CellPlace(float cell) => new(targetFirstPosition.X + moveInterval.X * cell, Place.Y + targetFirstPosition.Y, targetFirstPosition.Z);

    IEnumerator Settle(float time)
    {
        yield return Wait.Seconds(time);
        Place = new(Place.X, 0, 0);
        yield return Wait.FrameEnd;
        InitRangeCheck();
    }
}
