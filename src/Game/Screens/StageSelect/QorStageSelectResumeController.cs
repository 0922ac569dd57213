namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Brings the map up to date when it is in front again.</summary>
public partial class QorStageSelectResumeController : Component
{
    public QorStageSelectManager sManager;

    public void UpdateResumeScene() => throw new NotImplementedException();

    public void StartResumeCheck() => throw new NotImplementedException();

    public void CheckDisabledScene() => throw new NotImplementedException();
}
