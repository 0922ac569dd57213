namespace Vantoria.Game.Core.Effects;

/// <summary>
/// Draws a symmetric picture of which the atlas holds only a half or a quarter, or a frame of which it holds only one corner.
/// For template authors; no template uses it yet.
/// </summary>
public class UISlicedSpriteMirror4 : Sprite
{
    /// <summary>By <see cref="Copy"/>: where its corners begin, and which corner of the picture each of them shows.</summary>
    static readonly (int First, int[] Corners)[] copies =
    [
        (0, [0, 1, 2, 3]),
        (1, [2, 1, 0, 3]),
        (1, [0, 3, 2, 1]),
        (2, [0, 1, 2, 3]),
    ];

    Rect mInner, mInnerUV;
    Vector3 mScale = Vector3.One;

    public enum MirrorType
    {
        LeftTop,
        RightTop,
        LeftDown,
        RightDown,

        /// <summary>Four copies, twice the size of the widget.</summary>
        Mirror_LeftRight_UpDown,

        Mirror_UpDown,
        Mirror_LeftRight,

        /// <summary>A frame out of one sliced corner.</summary>
        Mirror_Extension_LeftRight_UpDown,

        /// <summary>Draws nothing, as the next.</summary>
        Mirror_Extension_LeftRight_Extension,
        Mirror_Extension_UpDown,
    }

    /// <summary>Rotation of the texture in quarter turns.</summary>
    public enum UVRotation
    {
        Rotate_0,
        Rotate_90,
        Rotate_180,
        Rotate_270,
    }

    public enum TextureReverseType
    {
        Rotate_None,
        Revese_LeftRight,
        Revese_UpDown,
    }

    enum Copy
    {
        Plain,
        LeftRight,
        UpDown,
        Turned,
    }

    /// <summary>Whether the centre of the frame is drawn.</summary>
    [field: Stored]
    public bool fillCenter
    {
        get;
        set => Set(ref field, value);
    } = true;

    [field: Stored]
    public MirrorType mirrorType
    {
        get;
        set => Set(ref field, value);
    } = MirrorType.Mirror_LeftRight_UpDown;

    /// <summary>Size of the frame in parts of the widget.</summary>
    [field: Stored]
    float roundCornerScale
    {
        get;
        set => Set(ref field, value);
    } = 0.5f;

    [field: Stored]
    UVRotation uvRotation
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Kept for content that sets it; only <see cref="textureReverseType"/> is used.</summary>
    [field: Stored]
    public bool textureReverse
    {
        get;
        set => Set(ref field, value);
    }

    [field: Stored]
    public TextureReverseType textureReverseType
    {
        get;
        set => Set(ref field, value);
    }

    public Rect innerUV
    {
        get
        {
            UpdateUVs(false);
            return mInnerUV;
        }
    }

    public override Vector4 Border
    {
        get
        {
            if (Record is not { } sprite)
                return Vector4.Zero;
            var (outer, inner) = (sprite.Outer, sprite.Inner);
            return Atlas!.PixelSize * new Vector4(inner.X - outer.X, inner.Y - outer.Y, outer.XMax - inner.XMax, outer.YMax - inner.YMax);
        }
    }

    /// <summary>Even sizes: the middle line falls between two pixels.</summary>
    public override void MakePixelPerfect()
    {
        var (at, size) = (Transform.LocalPosition, Transform.LocalScale);
        Transform.LocalPosition = new(MathF.Round(at.X), MathF.Round(at.Y), MathF.Round(at.Z));
        Transform.LocalScale = new(MathF.Round(size.X / 2) * 2, MathF.Round(size.Y / 2) * 2, 1);
    }

    protected override void UpdateUVs(bool force)
    {
        if (!Maths.Near(mScale, Transform.LocalScale))
        {
            mScale = Transform.LocalScale;
            MarkAsChanged();
        }
        if (Record is not { } sprite || !force && mInner == sprite.Inner && Outer == sprite.Outer || Texture == null)
            return;
        (mInner, Outer) = (sprite.Inner, sprite.Outer);
        (mInnerUV, OuterUV) = (Atlas!.ToUv(mInner), Atlas.ToUv(Outer));
    }

    protected override void OnFill(List<Vector3> verts, List<Vector2> uvs, List<Color32> cols)
    {
        if (Record == null)
            return;
        var sheet = new Sheet(verts, uvs, cols, Color);
        var picture = new Box(OuterUV.X, OuterUV.YMax, OuterUV.XMax, OuterUV.Y);
        var whole = new Box(0, 0, 1, -1);
        switch (mirrorType)
        {
            case <= MirrorType.RightDown:
                Add(sheet, (Copy)mirrorType, whole, picture);
                break;
            case MirrorType.Mirror_LeftRight_UpDown:
                Add(sheet, Copy.Plain, whole.Moved(-0.5f, 0.5f), picture);
                Add(sheet, Copy.LeftRight, whole.Moved(0.5f, 0.5f), picture);
                Add(sheet, Copy.UpDown, whole.Moved(-0.5f, -0.5f), picture);
                Add(sheet, Copy.Turned, whole.Moved(0.5f, -0.5f), picture);
                break;
            case MirrorType.Mirror_UpDown:
                Add(sheet, Copy.Plain, new(0, 0, 1, -0.5f), picture);
                Add(sheet, Copy.UpDown, new(0, -0.5f, 1, -1), picture);
                break;
            case MirrorType.Mirror_LeftRight:
                Add(sheet, Copy.Plain, new(0, 0, 0.5f, -1), picture);
                Add(sheet, Copy.LeftRight, new(0.5f, 0, 1, -1), picture);
                break;
            case MirrorType.Mirror_Extension_LeftRight_UpDown:
                FillFrame(sheet);
                break;
        }
    }

    /// <summary>Four times the corner, its two edges and the middle; each quarter is mirrored, and moved so that the corners lie outside.</summary>
    void FillFrame(Sheet sheet)
    {
        var size = Vector3.Max(Transform.LocalScale, Vector3.Zero);
        if (size.X == 0 || size.Y == 0)
            return;
        var border = Border;
        var x = Slices(border.X / size.X, border.Z / size.X, (int)Pivot % 3 == 2);
        var y = -Slices(border.Y / size.Y, border.W / size.Y, (int)Pivot / 3 == 2);
        ReadOnlySpan<float> u = [OuterUV.X, mInnerUV.X, mInnerUV.XMax], v = [OuterUV.YMax, mInnerUV.YMax, mInnerUV.Y];

        // Without a middle nothing has to be stretched into the place of the border on its other side.
        var (width, height) = (x[2] - x[0], y[2] - y[0]);
        var hasMiddle = width != 0 && height != 0;
        var stretch = hasMiddle ? new Vector2((x[3] - x[0]) / width, (y[3] - y[0]) / height) : Vector2.One;
        var half = new Vector2(x[3] - x[2], y[3] - y[2]) / 2;
        var shiftX = width == 0 ? 1 : 1 - (x[1] - x[0]) / width;
        var shiftY = height == 0 ? 1 : 1 - (y[1] - y[0]) / height;

        var c = roundCornerScale;
        // The upper left quarter begins here.
        var (left, top) = ((1 - c) / 2 - c / 2, c / 2 - (1 - c) / 2);
        for (var copy = Copy.Plain; copy <= Copy.Turned; copy++)
            for (var column = 0; column < 2; column++)
                for (var row = 0; row < 2; row++)
                {
                    if (column == 1 && row == 1 && !fillCenter)
                        continue;
                    var moveX = copy is Copy.LeftRight or Copy.Turned ? c * (shiftX + 1 - column) : 0;
                    var moveY = copy is Copy.UpDown or Copy.Turned ? -c * (shiftY + 1 - row) : 0;
                    var cell = new Box(
                        stretch.X * (half.X + x[column]) * c, stretch.Y * (half.Y + y[row]) * c,
                        stretch.X * (half.X + x[column + 1]) * c, stretch.Y * (half.Y + y[row + 1]) * c);
                    Add(sheet, copy, cell.Moved(left + moveX, top + moveY), new(u[column], v[row], u[column + 1], v[row + 1]));
                }
    }

    /// <summary>The four lines that cut a length of 1 between its borders; borders that do not fit reach over the pivot's far side.</summary>
    static Vector4 Slices(float before, float after, bool fromEnd)
    {
        var start = fromEnd ? Math.Min(0, 1 - (before + after)) : 0;
        return new(start, start + before, start + Math.Max(before, 1 - after), start + Math.Max(before + after, 1));
    }

    void Add(Sheet sheet, Copy copy, Box place, Box picture)
    {
        var (first, corners) = copies[(int)copy];
        var flip = textureReverseType switch
        {
            TextureReverseType.Revese_LeftRight => 3,
            TextureReverseType.Revese_UpDown => 1,
            _ => 0,
        };
        for (var i = 0; i < 4; i++)
        {
            sheet.Verts.Add(new(place.Corner(first + i), 0));
            sheet.Uvs.Add(picture.Corner((corners[i] ^ flip) + (int)uvRotation));
            sheet.Cols.Add(sheet.Color);
        }
    }

    readonly record struct Sheet(List<Vector3> Verts, List<Vector2> Uvs, List<Color32> Cols, Color32 Color);

    readonly record struct Box(float Left, float Top, float Right, float Bottom)
    {
        /// <summary>Right top, right bottom, left bottom, left top, and round again.</summary>
        internal Vector2 Corner(int i) => (i & 3) switch
        {
            0 => new(Right, Top),
            1 => new(Right, Bottom),
            2 => new(Left, Bottom),
            _ => new(Left, Top),
        };

        internal Box Moved(float x, float y) => new(Left + x, Top + y, Right + x, Bottom + y);
    }
}
