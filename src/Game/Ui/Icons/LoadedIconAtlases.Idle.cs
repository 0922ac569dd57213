namespace Vantoria.Game.Ui.Icons;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class LoadedIconAtlases
{
    /// <summary>Gets texture and UV coordinates of an icon that is drawn without a widget.</summary>
    public bool GetItemTextureAndUV(int iconId, out Texture? tex, out Vector2 uv, out Vector2 scl)
    {
        (tex, uv, scl) = (null, Vector2.Zero, Vector2.One);
        var name = CreateIconName(iconId);
        if (FindAtlas(name) is not { } atlas)
            return false;
        tex = atlas.Texture;
        if (atlas.GetSprite(name) is not { } sprite)
        {
            QorLogManager.Instance.Alive()?.LogWarning($"スプライト{name}が見つかりません");
            return false;
        }
        var place = atlas.ToUv(sprite.Outer);
        (uv, scl) = (new(place.X, place.Y), new(place.Width, place.Height));
        return true;
    }
}
