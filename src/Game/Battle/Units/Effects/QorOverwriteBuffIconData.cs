namespace Vantoria.Game.Battle.Units.Effects;

/// <summary>Another picture for the icon of an effect.</summary>
public class QorOverwriteBuffIconData : Widget
{
    public Atlas? atlas;
    public string spriteName = "";

    /// <summary>Setting it chooses the atlas's first picture where none is chosen yet.</summary>
    public Atlas? Atlas
    {
        get => atlas;
        set
        {
            atlas = value;
            if (spriteName == "" && value.Alive()?.SpriteList is [var first, ..])
                spriteName = first.Name;
        }
    }

    public string SpriteName { get => spriteName; set => spriteName = value ?? ""; }
}
