namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Lets the owner begin one of several skills, by the health that it has left.</summary>
public class QorSkillHpPercentSpawnElement : QorSkillBaseElement2
{
    /// <summary>Skills by health, from full health down.</summary>
    public SpawnSkillAsHP[] SpawnSkillList = [];

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.AddRange(SpawnSkillList.Select(entry => entry.m_GenerateSkillName));
    }

    public override void RunElement()
    {
        if (!IsLive || SpawnSkillList.Length == 0 || parentBattleController.Alive() is not { } owner)
            return;
        var index = GetGenerateSkillName(owner.GetHpPercent());
        if (index >= 0 && SpawnSkillList[index] is { m_GenerateSkillName: not "" } entry)
            owner.GoDirectSkill(entry.m_GenerateSkillName, entry.isDirectSkill, false);
    }

    /// <summary>Index of the last entry whose limit is not below the rate; -1 above all limits.</summary>
    int GetGenerateSkillName(float hpRate)
    {
        var next = Array.FindIndex(SpawnSkillList, entry => entry.limitHPRate < hpRate);
        return (next < 0 ? SpawnSkillList.Length : next) - 1;
    }

    public record SpawnSkillAsHP
    {
        /// <summary>Up to this share of the health.</summary>
        public float limitHPRate;

        /// <summary>Runs as the owner's main skill.</summary>
        public bool isDirectSkill;

        public string m_GenerateSkillName = "";
    }
}
