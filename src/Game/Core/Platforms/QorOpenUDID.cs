namespace Vantoria.Game.Core.Platforms;

/// <summary>Marks an object in scenes; the id itself comes from <see cref="AndroidOpenUDID"/>.</summary>
public class QorOpenUDID : Component;
