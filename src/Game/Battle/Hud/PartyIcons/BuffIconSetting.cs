namespace Vantoria.Game.Battle.Hud.PartyIcons;

/// <summary>The picture of one effect.</summary>
public class BuffIconSetting
{
    public BuffType buff;
    public string spriteName = "";
}
