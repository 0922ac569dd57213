namespace Vantoria.Game.Screens.OlderMap;

/// <summary>Tells that a boss has come to the isles.</summary>
public class QorMVPBossInfo : Component
{
    public Sprite Base, Boss;

    public void SetEnable(bool flag) => Base.Enabled = Boss.Enabled = flag;
}
