namespace Vantoria.Game.Screens;

/// <summary>Base of every screen.</summary>
public abstract partial class QorSceneBase : Component;
