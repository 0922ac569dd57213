namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Hushed Thistle: A further blade follows its cut.</summary>
public partial class QorKengouEnemyBattleController : QorRankUpEnemyBattleController
{
    /// <summary>By index of the attack.</summary>
    public string[] the3rdSwordSkillNames = new string[5], the4thSwordSkillNames = new string[5], the5thSwordSkillNames = new string[5],
        the6thSwordSkillNames = new string[5];

    /// <summary>Chances of the blades in percent, by number of the attack: of the fifth, the sixth and the fourth after an unused one.</summary>
    public float[] buffRateLv1 = new float[4], buffRateLv2 = new float[4], buffRateLv3 = new float[4], buffRateLv4 = new float[4],
        buffRateLv5 = new float[4];

    public override void GoNormalSkill(int index, bool isMain)
    {
        base.GoNormalSkill(index, isMain);
        goSkill(GetExtraSkillName(index), false, false);
    }

    string GetExtraSkillName(int index)
    {
        var attack = Math.Clamp(index, 0, 4);
        float[][] table = [buffRateLv1, buffRateLv2, buffRateLv3, buffRateLv4, buffRateLv5];
        var blade = QorKengouPlayerBattleController.Draw(Rand.Range(0f, 100f), table[attack][3], table[attack],
            the3rdSwordSkillNames, the4thSwordSkillNames, the5thSwordSkillNames, the6thSwordSkillNames);
        return blade.ElementAtOrDefault(attack) ?? "";
    }
}
