namespace Vantoria.Game.Features.Upgrade;

/// <summary>The last reply to an upgrade of many items with hammers.</summary>
public partial class UpgradeResultDataForHammer;
