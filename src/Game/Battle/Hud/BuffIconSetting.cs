namespace Vantoria.Game.Battle.Hud;

/// <summary>The picture of one effect.</summary>
public class BuffIconSetting
{
    public BuffType buff;
    public string spriteName = "";
}
