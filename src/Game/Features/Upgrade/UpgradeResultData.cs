namespace Vantoria.Game.Features.Upgrade;

/// <summary>The last reply to an item upgrade.</summary>
public partial class UpgradeResultData;
