namespace Vantoria.Game.Screens.StagePopups;

/// <summary>A small card over the map: it slides in, waits for an answer and slides out again. The map hides it then and goes on.</summary>
public abstract class MapNotice : Component
{
    public QorStageSelectManager sManager;
    public Panel[] Panel = [];
    public BoxCollider[] bCollider = [];

    protected static QorDataTableManager Tables => QorDataTableManager.Instance;

    protected override void CreationStep() => SetShown(false);

    protected void SetShown(bool on)
    {
        Object.SetActiveTree(on);
        foreach (var panel in Panel)
            panel.Enabled = on;
        foreach (var area in bCollider)
            area.Enabled = on;
    }
}
