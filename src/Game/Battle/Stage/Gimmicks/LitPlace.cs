namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Ground on which light falls, for as long as its object is there. Some of the Hush are seen only in such a place.</summary>
public class LitPlace : Component
{
    /// <summary>Half of its length.</summary>
    public float reach = 1.4f;

    /// <summary>Goes dark with it; null for the light of a thing.</summary>
    public QorBattleController2? carrier;

    public bool Shows(Vector3 place) => Object.Active && carrier.Alive()?.IsDead() != true && Covers(place);

    internal bool Covers(Vector3 place) => MathF.Abs(place.Z - Transform.Position.Z) < reach;
}
