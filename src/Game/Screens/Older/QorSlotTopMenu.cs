namespace Vantoria.Game.Screens.Older;

/// <summary>The available bells, and their news.</summary>
public class QorSlotTopMenu : Component
{
    public QorSlotScene SlotScene;
    public RowList Bells;

    /// <summary>Pinned to the wall, as long as there are any news. A tap tells more.</summary>
    public Label messageLabel;

    public Template WebViewerPrefab;

    WebViewer? page;

    internal Transform First => Bells.Shown[0].Transform;

    void SetSlotMessage(string mes)
    {
        messageLabel.Text = mes;
        messageLabel.Transform.Parent!.Object.SetActive(mes != "");
    }

    public void TapMessage()
    {
        var address = Run.SlotData.GetSlotURL();
        if (SlotScene.IsBusy || page.Alive() != null || !address.StartsWith("http", StringComparison.Ordinal))
            return;
        page = Instantiate(WebViewerPrefab, SlotScene.Transform)!.Get<WebViewer>()!;
        page.Url = address;
        page.StartWebView(() => page = null);
    }

    internal void Show(QorSlotInfo[] bells)
    {
        SetSlotMessage(Run.SlotData.GetSlotMessage());
        Bells.Make = place =>
        {
            var row = Bells.Take<QorSlotButton>();
            row.Show(bells[place], SlotScene);
            return row;
        };
        Bells.Show(bells.Length);
    }

    /// <summary>The web page in front; false when there is none.</summary>
    internal bool GoBack()
    {
        if (page.Alive() is not { } open)
            return false;
        open.Close();
        return true;
    }
}
