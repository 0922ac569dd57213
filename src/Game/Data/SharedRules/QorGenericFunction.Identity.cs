namespace Vantoria.Game.Data.SharedRules;

public partial class QorGenericFunction
{
    /// <summary>A new id that no other device has: 32 hexadecimal digits.</summary>
    public string CreateUIID() => Guid.NewGuid().ToString("N");
}
