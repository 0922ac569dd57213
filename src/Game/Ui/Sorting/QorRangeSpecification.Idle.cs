namespace Vantoria.Game.Ui.Sorting;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorRangeSpecification
{
    public RANGETYPE rangetype { get => RangeType; set => RangeType = value; }

    public Vector2 rangeSize { get => RangeSize; set => RangeSize = value; }

    public Vector2 rangePos { get => RangePos; set => RangePos = value; }

    public LISTTYPE listtype { get => ListType; set => ListType = value; }

    public void SetOriginPos(float x, float y, float z)
    {
        velocity = default;
        OriginPos = new(x, y, z);
    }

    public Vector3 GetOriginPos() => OriginPos;

    public void ResetisDown() => isDown = false;

    /// <summary>Glides until the row nearest to the middle of the screen lies at the origin.</summary>
    public void CheckNearGUI()
    {
        QorRangeGUI? nearest = null;
        foreach (var row in child)
        {
            if (row.isActive() && (nearest == null || row.GUITrans.Position.LengthSquared() < nearest.GUITrans.Position.LengthSquared()))
                nearest = row;
        }
        if (nearest == null)
            return;
        var place = nearest.GUITrans.LocalPosition;
        MovePos = new(-place.X, -place.Y, Transform.LocalPosition.Z);
        reMove = true;
    }

    /// <summary>The length of the way between the ends; negative for a vertical list.</summary>
    public float GetLimitPos(bool isH) => isH ? LimitPos.W - LimitPos.X : LimitPos.Z - LimitPos.Y;

    public float CheckLimitWorld(QorRangeGUI gui, POSITION position, float Half)
    {
        var place = gui.GUITrans.LocalPosition;
        return Signed(position, Math.Abs(position is POSITION.LEFT or POSITION.RIGHT ? place.X : place.Y) + Half);
    }

    /// <summary>
    /// Calculates the limits from the places of the outermost rows, by <see cref="POSITION"/>, for lists that make only the visible rows.
    /// </summary>
    /// <param name="isMini">The list begins at its upper edge and may be shorter than the window.</param>
    public void SetLimitPos(Vector3[] limit, float xScale, float yScale, bool isMini = false) =>
        SetLimitPos(limit, new Vector4(xScale), new Vector4(yScale), isMini);

    public void SetLimitPos(Vector3[] limit, float[] xScale, float[] yScale, bool isMini) =>
        SetLimitPos(limit, new Vector4(xScale), new Vector4(yScale), isMini);
}
