namespace Vantoria.Game.Screens.StagePopups;

/// <summary>A small card over the map: it slides in, waits for an answer and slides out again. The map hides it then and goes on.</summary>
public abstract class MapNotice : Component
{
    public QorStageSelectManager sManager;
    public Panel[] Panel = [];
    public BoxCollider[] bCollider = [];

    protected QorStageSelectPopUpController Ways => sManager.sPopUpController;

    protected QorStageSelectController Phases => sManager.sController;

    protected override void CreationStep() => SetShown(false);

    protected void SetShown(bool on)
    {
        Object.SetActive(on);
        foreach (var panel in Panel)
            panel.Enabled = on;
        foreach (var area in bCollider)
            area.Enabled = on;
    }

    /// <summary>What moves can't be answered. The map's next effect follows, unless this leads elsewhere.</summary>
    protected void Close(PositionTween slide, Action? next = null)
    {
        if (!slide.Enabled)
            Ways.Close(slide, () => SetShown(false), next);
    }
}
