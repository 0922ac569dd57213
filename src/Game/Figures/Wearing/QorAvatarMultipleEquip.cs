namespace Vantoria.Game.Figures.Wearing;

/// <summary>A thing of which more pieces show the better its unit's skill is.</summary>
public class QorAvatarMultipleEquip : QorAvatarNormalEquip
{
    /// <summary>Pieces at skill level 1, 2 and so on.</summary>
    public int[] attachNumAsLevel = [1, 3, 5, 7, 9];

    public int GetAttachNum(int level) => level >= 1 && level <= attachNumAsLevel.Length ? attachNumAsLevel[level - 1] : 0;

    /// <summary>The nodes of the pieces have two digits behind it.</summary>
    public string GetAttachName() => attachNodeName;
}
