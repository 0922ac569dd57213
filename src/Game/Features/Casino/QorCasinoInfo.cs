namespace Vantoria.Game.Features.Casino;

/// <summary>The casino's state for the whole run.</summary>
public partial class QorCasinoInfo;
