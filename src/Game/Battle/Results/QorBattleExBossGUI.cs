namespace Vantoria.Game.Battle.Results;

/// <summary>Offers the extra wave.</summary>
public partial class QorBattleExBossGUI : QorBattleGUIBase
{
    /// <summary>How strong an enemy is against the player.</summary>
    public enum DangerTypes
    {
        None = 0,
        Danger = 1,
        UltraDanger = 2,
    }

    public void Init() => throw new NotImplementedException();

    public static DangerTypes GetDangerType(bool isExBoss, int enemyId, bool isBattle) => throw new NotImplementedException();
}
