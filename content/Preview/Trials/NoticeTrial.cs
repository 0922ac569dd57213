namespace Vantoria.Content.Preview.Trials;

/// <summary>Opens the notice panel of the gallery.</summary>
internal class NoticeTrial : Component
{
    public string text = "";

    public void Open() => QorKaiTokuDialogManager.Instance.InitTextPanel(text, null);
}
