/*
 * Puts the parts of a companion's face on the object it is given and returns that same object.
 * RowPools calls it for a child of the pool manager and switches the result off. Touches go from
 * the collider through the hold component to the QorCharaIcon, which sits on the same object.
 */
using Vantoria.Content.Hud;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Managers;

/// <summary>The face of a companion in lists, from which the pool makes all others.</summary>
internal static class MemberIcons
{
    const float Side = 96;

    public static SceneObject Icon(SceneObject o)
    {
        var icon = o.With<QorCharaIcon>();
        icon.bCollider = o.With<BoxCollider>(area => area.Size = new(Side, Side, 1));
        icon.ButtonHoldPress = o.With<QorCasinoButtonHoldPress>(hold =>
        {
            // The hold component shares the icon's collider, and finds the press and release
            // methods by name on the target.
            hold.boxColider = icon.bCollider;
            hold.target = o;
            hold.functionNamePress = nameof(icon.PressCharaIcon);
            hold.functionNameRelease = nameof(icon.ReleaseCharaIcon);
        });
        icon.Icon = o.Pic("", 0, 0, Side, Side, name: "Picture");
        icon.Level = o.Text("Level", "", 46, 30, 28, Ink.Number, pivot: Pivot.Right);
        icon.Plus = o.Text("Plus", "", -43, -23, 26, Ink.Number, pivot: Pivot.Left);
        icon.zIcon = o.Piece("zicon_m_00", -35, 0, 26, 26, 4, "Element");
        (icon.atlas01, icon.atlas02) = (icon.zIcon.Atlas, icon.zIcon.Atlas);
        // 86 units wide, which leaves five free on each side of the picture; hidden until it is
        // enabled.
        icon.Used = o.Text("Used", ("with you", "参加中"), 0, 0, 21, Ink.White, Side - 10);
        (icon.Used.Depth, icon.Used.Enabled) = (7, false);
        icon.Select = o.Bit("worn", -36, 36, 32, 32, 6, "Chosen");
        o.SetLayerTree((int)Layer.UI2D);
        return o;
    }
}
