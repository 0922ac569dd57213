namespace Vantoria.Content.Preview.Trials;

/// <summary>Opens the first screen of the gallery's flow.</summary>
internal class FlowStart : Component
{
    protected internal override void StartStep() => QorSceneManager.Instance.ChangeScene(QorSceneManager.SCENE.TITLE);
}
