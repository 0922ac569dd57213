namespace Vantoria.Game.Battle.Hud;

/// <summary>Lists in the pause menu what strengthens the party.</summary>
public partial class QorBattlePauseBanner : Component
{
    public void Init(QorBattleMenuGUI battleMenu, bool recreate) { }

    public void Active(bool sw) => Object.SetActive(sw);

    public void Recycle() { }
}
