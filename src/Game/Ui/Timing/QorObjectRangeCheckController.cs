namespace Vantoria.Game.Ui.Timing;

/// <summary>Switches the rows of a list off while they lie outside its window.</summary>
public partial class QorObjectRangeCheckController : Component
{
    const int SwitchText = 800000952;

    /// <summary>The window: centre x and y, width, height.</summary>
    public Vector4 mClipRange;

    public bool onCheck = true;

    internal readonly HashSet<QorObjectRangeCheck> child = [];

    /// <summary>The game's tuning keeps all rows.</summary>
    internal bool ForcedOutage;

    float mMatrixTime = -1;
    Matrix4x4 mWorldToLocal = Matrix4x4.Identity;
    Vector2 mMin, mMax;

    public Vector4 clipRange { get => mClipRange; set => mClipRange = value; }

    protected override void CreationStep() =>
        ForcedOutage = !int.TryParse(Tables.Alive()?.GetText(SwitchText), out var on) || on != 1;

    protected override void LateStep()
    {
        if (!onCheck || ForcedOutage)
            return;
        foreach (var row in child)
        {
            // Lists need not tell when they destroy a row.
            if (row == null)
                continue;
            var size = row.GetcheckScale();
            row.Object.SetActive(IsVisible(row.Transform, size.X, size.Y));
        }
    }

    /// <summary>Takes in the rows that came since.</summary>
    public void CheckChildObject()
    {
        child.RemoveWhere(row => row == null);
        foreach (var row in GetAllBelow<QorObjectRangeCheck>(inactive: true))
        {
            if (row.isCheck)
                child.Add(row);
        }
        mMatrixTime = -1;
        UpdateTransformMatrix();
    }

    /// <summary>Follows the window to where it is now.</summary>
    void UpdateTransformMatrix()
    {
        if (mMatrixTime == Time.RealNow)
            return;
        mMatrixTime = Time.RealNow;
        mWorldToLocal = Transform.WorldToLocal;
        var (centre, half) = (new Vector2(mClipRange.X, mClipRange.Y), new Vector2(mClipRange.Z, mClipRange.W) / 2);
        (mMin, mMax) = (centre - half, centre + half);
    }

    /// <summary>Whether a rectangle around a node reaches into the window.</summary>
    public bool IsVisible(Transform trans, float width, float height)
    {
        var place = trans.LocalToWorld * mWorldToLocal;
        var centre = new Vector2(place.M41, place.M42);
        var reach = new Vector2(
            Math.Abs(place.M11) * width + Math.Abs(place.M21) * height,
            Math.Abs(place.M12) * width + Math.Abs(place.M22) * height) / 2;
        return centre.X + reach.X >= mMin.X && centre.Y + reach.Y >= mMin.Y && centre.X - reach.X <= mMax.X && centre.Y - reach.Y <= mMax.Y;
    }
}
