namespace Vantoria.Game.Battle.Results;

/// <summary>Hears that a stack of the page has given everything.</summary>
public delegate void GetAllMessage();

/// <summary>A page of the result screen.</summary>
public abstract class QorBattleResultBase : Component
{
    public virtual void getAllMessage() { }
}
