namespace Vantoria.Game.Features.Synthesis;

/// <summary>The last reply to a synthesis.</summary>
public partial class QorMixedResultData;
