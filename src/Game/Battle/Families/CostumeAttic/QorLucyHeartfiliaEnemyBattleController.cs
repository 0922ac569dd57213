/*
 * Answers a normal turn by handing the MusicBox a figure drawn at random, with the skills to play
 * before and after it, and lists the names of all these for loading.
 */
namespace Vantoria.Game.Battle.Families.CostumeAttic;

/// <summary>Hushed Crank: Winds up one of two tin figures.</summary>
public class QorLucyHeartfiliaEnemyBattleController : QorFairyTailEnemyBattleController
{
    public string m_SummonStartSkillName = "", m_SummonEndSkillName = "";
    public MusicBox Box = new();

    /// <summary>
    /// Neither index nor isMain affects the draw.
    /// </summary>
    public override void GoNormalSkill(int index, bool isMain) =>
        Box.Play(this, Rand.Range(0, Box.m_SummonStarSpiritAssetNames.Length), m_SummonStartSkillName, m_SummonEndSkillName);

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(Box.m_SummonStarSpiritAssetNames.Append(m_SummonStartSkillName).Append(m_SummonEndSkillName));
    }
}
