namespace Vantoria.Game.Screens.Shop;

/// <summary>What the shop sells. The screen around it must know whether it is busy, and closes its windows one by one.</summary>
public class ShopPage : Component
{
    /// <summary>Holds the goods.</summary>
    public Panel? Panel;

    /// <summary>Set while the page is still being made ready.</summary>
    internal bool FinishInitScene;

    /// <summary>The player is leaving: nothing can be bought any more.</summary>
    internal bool isStopped;

    /// <summary>The shop was opened on one of the page's own lists.</summary>
    internal bool isOpenedOnList;

    /// <summary>A request or a load of its own runs.</summary>
    internal bool isNetWorking;

    /// <summary>A page of the web, laid over the shop.</summary>
    public WebView? Web;

    public bool HasWebView => Web.Alive() is { Visible: true };

    /// <summary>One of its own windows comes in or goes.</summary>
    public virtual bool IsMoving => false;

    /// <summary>One of its own windows is open.</summary>
    public virtual bool HasLayer => false;

    public virtual void Init(QorBackButton? title, int titleText) { }

    public virtual void Show() => Panel.Alive()?.Enabled = true;

    public virtual void CloseLayer() { }

    public virtual void LayOutWebView() { }

    public void CloseWebView() => Web.Alive()?.Visible = false;
}
