namespace Vantoria.Game.Battle.Families.LostProperty;

/// <summary>Purse: Collects what others have lost.</summary>
public class QorLupinBattleController : QorLT3BattleController
{
    static readonly int[] baseExtraCoins = [300, 300, 3000, 3000, 30000], skillLevelFactor = [33, 33, 333, 333, 3333];

    static readonly float[] plusFactor = [0, .2f, .35f, .5f, .6f, .69f, .77f, .84f, .9f, .95f, 1];

    /// <summary>Coins on top of those, more with each level and each gift. Nothing uses it yet.</summary>
    /// <param name="skillLevel">From 0 on.</param>
    /// <param name="plusCount">From 1 on.</param>
    public static int GetExtraCoin(int skillLevel, int plusCount)
    {
        var level = Math.Clamp(skillLevel, 0, baseExtraCoins.Length - 1);
        return (int)MathF.Ceiling(plusFactor[Math.Clamp(plusCount - 1, 0, plusFactor.Length - 1)] * skillLevelFactor[level]) + baseExtraCoins[level];
    }
}
