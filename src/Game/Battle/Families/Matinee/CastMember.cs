namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>A companion of the school play. More copies of him unlock more skills.</summary>
public abstract class CastMember : QorMagicGirlsPlayerBattleController
{
    /// <summary>Copies beyond the first; a friend's unit counts as one.</summary>
    protected int Rehearsals => IsFriend() ? 0 : Battle?.GetNpcPlusNum(charaJob) ?? 0;
}
