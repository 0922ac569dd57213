namespace Vantoria.Game.Battle.Families.Seedlings;

/// <summary>A small companion, who can do more the more copies of it the player owns.</summary>
public partial class QorPuchiPlayerBattleController : QorGirlsPlayerBattleController
{
    /// <summary>Copies beyond the first; a friend's companion counts as one.</summary>
    public int GetNpcPlusNum() => IsFriend() ? 0 : QorBattleManager.Instance.Alive()?.GetNpcPlusNum(charaJob) ?? 0;
}
