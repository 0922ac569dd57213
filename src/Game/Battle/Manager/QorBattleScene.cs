namespace Vantoria.Game.Battle.Manager;

/// <summary>The screen of a battle.</summary>
public partial class QorBattleScene : QorSceneBase
{
    public override void SceneInit() => throw new NotImplementedException();

    public override void SceneRelease() => throw new NotImplementedException();

    public void GoMapSelect() => throw new NotImplementedException();

    public void OpenWebView(string url) => throw new NotImplementedException();

    public void CloseWebView() => throw new NotImplementedException();

    public bool CheckOpenWebView() => throw new NotImplementedException();
}
