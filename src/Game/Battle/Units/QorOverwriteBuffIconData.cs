namespace Vantoria.Game.Battle.Units;

/// <summary>Another picture for the icon of an effect.</summary>
public class QorOverwriteBuffIconData : Widget
{
    public Atlas? atlas;
    public string spriteName = "";
}
