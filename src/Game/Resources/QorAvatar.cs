namespace Vantoria.Game.Resources;

/// <summary>The dressed model of a figure.</summary>
public partial class QorAvatar : Component;
