namespace Vantoria.Game.Core;

/// <summary>Hears how a dialog was answered.</summary>
public delegate void CallBack(CallBackType Type);

/// <summary>Hears how a server action ended.</summary>
public delegate void NetWorkCallBack(ErrorCode eCode);

/// <summary>Hears that a help page ended; many screens use it for any plain completion.</summary>
public delegate void TutorialCallBack();

/// <summary>Hears that an in-app page was closed.</summary>
public delegate void WebViewCallBack();
