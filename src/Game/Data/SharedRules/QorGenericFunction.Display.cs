namespace Vantoria.Game.Data.SharedRules;

// Places and sizes on screens of another shape than the design.
public partial class QorGenericFunction
{
    static bool IsUpright => QorSceneManager.IsUpright;

    public void RotateObject(SceneObject? Obj, Vector3 rot) => RotateObject(Obj, rot.X, rot.Y, rot.Z);

    public void RotateObject(SceneObject? Obj, float x, float y, float z)
    {
        if (Obj != null)
            RotateObject(Obj.Transform, x, y, z);
    }

    public void RotateObject(Transform? trans, float x, float y, float z) => trans.Alive()?.LocalRotation = Maths.Euler(x, y, z);

    /// <summary>Calls aren't counted: one call disables it again.</summary>
    public void setPopUpCamera(bool active) => PopUpCamera.Alive()?.Clear = active ? ClearMode.Depth : ClearMode.Nothing;

    public void setPopUpCameraOn() => setPopUpCamera(true);

    /// <summary>Squeezes a text that is too wide; its height stays at or above the smallest size.</summary>
    public void AdjustmentTextFontSize(Label label, float fontsize, float baseSize, float minfontSize)
    {
        var font = label.Font != null ? label.Font : Font.BuiltIn;
        var width = font.PrintedSize(label.Text).X;
        var fitting = baseSize / width;
        label.Transform.LocalScale = width * fontsize <= baseSize
            ? new Vector3(fontsize, fontsize, 1)
            : new Vector3(fitting, Math.Max(fitting, minfontSize), 1);
    }

    /// <summary>Breaks a help text into lines of so many full-width characters: the first number in landscape, the second in portrait.</summary>
    public string UpdateIndentionText(string text, int _h, int _v)
    {
        int limit = 2 * (IsUpright ? _v : _h), width = 0;
        var lines = new StringBuilder(text.Length + 16);
        for (var i = 0; i < text.Length; i++)
        {
            var c = text[i];
            if (c == '[')
            {
                i = CopyTag(text, i, lines);
                continue;
            }
            if (c is '\r' or '\n')
                width = 0;
            else if ((width += Units(c)) > limit)
            {
                lines.Append('\n');
                width = Units(c);
            }
            lines.Append(c);
            if (width < limit || i + 1 == text.Length || text[i + 1] is '\r' or '\n' || char.IsLowSurrogate(text[i + 1]))
                continue;

            // The end of a colour stays with the line that it colours.
            if (text.AsSpan(i + 1).StartsWith("[-]"))
                i = CopyTag(text, i + 1, lines);
            if (i + 1 < text.Length)
                lines.Append('\n');
            width = 0;
        }
        return lines.ToString();
    }

    /// <summary>Colour codes take no width. One that isn't closed goes on to the end.</summary>
    /// <returns>Index after the code.</returns>
    static int CopyTag(string text, int start, StringBuilder lines)
    {
        var end = text.IndexOf(']', start) is >= 0 and var found ? found : text.Length - 1;
        lines.Append(text, start, end - start + 1);
        return end;
    }

    /// <summary>Writes a title and makes its plate as wide as needed.</summary>
    public static void UpdateLabelAndSpriteBase(string text, Label? label, Transform? base_sprite_transform, int title_size, int title_num)
    {
        if (base_sprite_transform != null)
            base_sprite_transform.LocalScale = base_sprite_transform.LocalScale with { X = title_size + title_num * text.Sum(Units) };
        label.Alive()?.Text = text;
    }

    /// <summary>Shrinks job titles that are too long for their plate.</summary>
    public void UpdateJobTitleFontSize(Label JobTitle, int JobID)
    {
        var size = JobID switch
        {
            258 => 14,
            647 or 651 => 15,
            662 or (>= 222 and <= 228) or 256 => 17,
            (>= 246 and <= 250) or (>= 266 and <= 268) or 289 or 290 or 292 or 296 or 645 => 18,
            55 or 287 => 19,
            610 or 618 or 621 => 20,
            46 or (>= 51 and <= 53) or 79 or (>= 214 and <= 216) or 218 or 219 or (>= 234 and <= 236) or 530 or 542 or 546 or 554 or 558
                or 622 => 21,
            241 or 242 or 244 => 22,
            (>= 207 and <= 213) or 260 or 265 => 23,
            _ => 25,
        };
        // The longest four are only narrower.
        var isSqueezed = JobID is 258 or 647 or 651 or 662;
        JobTitle.Transform.LocalScale = isSqueezed ? new Vector3(size, 20, 20) : new Vector3(size);
    }

    // A full-width character counts twice; of a pair of surrogates only the first half counts.
    static int Units(char c) => c < 0x80 ? 1 : char.IsLowSurrogate(c) ? 0 : 2;
}
