namespace Vantoria.Game.Ui.Frame;

/// <summary>
/// Marks what other parts of the game ask for already and no scene has yet. Until then it answers as if there were nothing to show; whoever builds it
/// fills in its bodies and takes the mark away.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class StillToComeAttribute : Attribute;
