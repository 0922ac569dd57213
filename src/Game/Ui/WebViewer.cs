namespace Vantoria.Game.Ui;

/// <summary>Shows a web page over the game.</summary>
public partial class WebViewer : Component
{
    public string Url = "";

    /// <param name="callback">Called when the viewer is gone.</param>
    public void StartWebView(WebViewCallBack? callback) => throw new NotImplementedException();

    public void Close() => throw new NotImplementedException();

    /// <summary>The screen has turned.</summary>
    public void UpdateinlineWebView() => throw new NotImplementedException();
}
