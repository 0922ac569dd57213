namespace Vantoria.Game.Core.Pools;

/// <summary>Marks an object that a pool has made and takes back.</summary>
public class QorObjectPoolRequest : Component
{
    /// <summary>Id of the template whose pool it belongs to.</summary>
    internal int templateId;
}
