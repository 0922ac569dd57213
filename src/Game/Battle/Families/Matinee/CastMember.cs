namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>Somebody of the school play. Whoever has learned the part more often can do more.</summary>
public abstract class CastMember : QorMagicGirlsPlayerBattleController
{
    /// <summary>Copies beyond the first; a friend's unit counts as one.</summary>
    protected int Rehearsals => IsFriend() ? 0 : Battle?.GetNpcPlusNum(charaJob) ?? 0;
}
