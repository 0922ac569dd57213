/*
 * Turns a list's outermost rows into LimitPos, the ends between which CheckreMove later holds the
 * list. SetLimitPos either searches the rows below this component, with Compare keeping the
 * outermost on each side, or takes the places of those rows from the caller. Both ways meet in
 * SetEnds, which asks CheckLimitList for each end. The rows found stay in RangeGUI from one call
 * to the next, so SetLimitClear has to come first when rows have moved or gone.
 */
namespace Vantoria.Game.Ui.Sorting;

// The ends of a list, from its rows.
public partial class QorRangeSpecification
{
    const int Sides = 4;

    /// <summary>The outermost row on each side, by <see cref="POSITION"/>.</summary>
    QorRangeGUI?[] RangeGUI = new QorRangeGUI?[Sides];

    readonly List<QorRangeGUI> child = [];

    public void SetLimitClear()
    {
        RangeGUI = new QorRangeGUI?[Sides];
        LimitPos = default;
    }

    /// <summary>Computes the scroll limits from the list's visible rows.</summary>
    public void SetLimitPos()
    {
        child.Clear();
        GetAllBelow(child);
        var windowLeft = CheckListLimit().X;
        foreach (var row in child)
        {
            // Sprite rows count only while their ScaleSprite is enabled; CheckMaxScale finds it
            // and also sets GUITrans, and it is not called from here.
            if (!row.isActive())
                continue;
            var place = row.GUITrans.LocalPosition;
            if (ListType == LISTTYPE.X)
            {
                Compare(POSITION.LEFT, row);
                Compare(POSITION.RIGHT, row);
            }
            else if (ListType == LISTTYPE.Y && (!CheckLimit || (place.X > windowLeft && place.X < windowLeft + RangeSize.X)))
            {
                Compare(POSITION.BOTTOM, row);
                Compare(POSITION.TOP, row);
            }
        }
        SetEnds((row, side, half) => CheckLimitList(RangeGUI[(int)row], side, half));
    }

    /// <summary>
    /// Takes the ends as they are, in the order left, up, down, right. Left and down are lower
    /// bounds, so they are normally zero or negative.
    /// </summary>
    public void SetLimitPos(float x, float y, float z, float w) => LimitPos = new(x, y, z, w);

    /// <summary>How far the list may go until this row lies inside the window.</summary>
    float CheckLimitList(QorRangeGUI? gui, POSITION position, float Half)
    {
        if (gui == null)
            return 0;
        var place = gui.GUITrans.LocalPosition;
        var across = position is POSITION.LEFT or POSITION.RIGHT;
        var distance = Math.Abs(across ? place.X : place.Y);
        if (distance < Half)
            return 0;
        // A row that hangs from its upper edge has its whole height below its place, others only
        // half. With Half 300, a row at x = 700 that is 100 wide gives 700 - 300 + 50 = 450, or
        // -450 for LEFT.
        var extent = across ? gui.xScale / 2 : gui.isTop ? gui.yScale : gui.yScale / 2;
        return Signed(position, distance - Half + extent + (across ? RangePos.X : RangePos.Y));
    }

    /// <inheritdoc cref="CheckLimitList(QorRangeGUI?, POSITION, float)"/>
    float CheckLimitList(float x, float y, float z, POSITION position, float Half, float xScale, float yScale, bool isMini)
    {
        var across = position is POSITION.LEFT or POSITION.RIGHT;
        var distance = Math.Abs(across ? x : y);
        // A vertical mini list skips the distance test, so its upper end can be negative when it
        // is shorter than the window. The lower end of 0 then wins in CheckreMove, which asks it
        // last.
        if (across || !isMini ? distance < Half : position == POSITION.BOTTOM && OriginPos.Y == 0)
            return 0;
        return Signed(position, distance - Half + (across ? xScale / 2 + RangePos.X : yScale / 2 + RangePos.Y));
    }

    void SetLimitPos(Vector3[] rows, Vector4 widths, Vector4 heights, bool isMini) => SetEnds((row, side, half) =>
    {
        var place = rows[(int)row];
        return CheckLimitList(place.X, place.Y, place.Z, side, half, widths[(int)row], heights[(int)row], isMini);
    });

    /// <summary>The last row on one side says how far the list may go to the other.</summary>
    void SetEnds(Func<POSITION, POSITION, float, float> wayUntilInside)
    {
        if (RangeType != RANGETYPE.List)
            return;
        var half = RangeSize / 2;
        if (ListType == LISTTYPE.X)
        {
            LimitPos.X = wayUntilInside(POSITION.RIGHT, POSITION.LEFT, half.X);
            LimitPos.W = wayUntilInside(POSITION.LEFT, POSITION.RIGHT, half.X);
        }
        else if (ListType == LISTTYPE.Y)
        {
            LimitPos.Y = wayUntilInside(POSITION.BOTTOM, POSITION.TOP, half.Y);
            LimitPos.Z = wayUntilInside(POSITION.TOP, POSITION.BOTTOM, half.Y);
        }
    }

    void Compare(POSITION side, QorRangeGUI row)
    {
        ref var outermost = ref RangeGUI[(int)side];
        // The first of several wins.
        if (outermost == null || Towards(side, row) > Towards(side, outermost))
            outermost = row;
    }

    /// <summary>
    /// Grows outwards on every side: for LEFT, x = -200 gives 200 and beats x = -50.
    /// </summary>
    static float Towards(POSITION side, QorRangeGUI row)
    {
        var place = row.GUITrans.LocalPosition;
        return Signed(side, side is POSITION.LEFT or POSITION.RIGHT ? place.X : place.Y);
    }

    static float Signed(POSITION position, float distance) => position is POSITION.LEFT or POSITION.BOTTOM ? -distance : distance;
}
