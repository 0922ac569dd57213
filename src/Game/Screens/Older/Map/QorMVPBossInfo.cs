namespace Vantoria.Game.Screens.Older.Map;

/// <summary>Tells that a boss has come to the isles.</summary>
public class QorMVPBossInfo : Component
{
    public Sprite Base, Boss;
    public Label Words;

    protected override void CreationStep() => SetEnable(false);

    public void SetEnable(bool flag) => Base.Enabled = Boss.Enabled = Words.Enabled = flag;
}
