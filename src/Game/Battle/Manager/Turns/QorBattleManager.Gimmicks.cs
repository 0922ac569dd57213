namespace Vantoria.Game.Battle.Manager;

// Skills that the gimmicks of a stage begin, and marks that they leave on units.
public partial class QorBattleManager
{
    /// <summary>Skills that mark a unit which the stage's gimmicks have found.</summary>
    static readonly Dictionary<BattleStageType, List<string>> markSkills = new()
    {
        [BattleStageType.TenMillion] = ["Pansy_Sensor_01_NoDamage", "Pansy_Sensor_02_NoDamage"],
        [BattleStageType.Lupin] = ["Lupin_Sensor_NoDamage", "Lupin_Robot_NoDamage"],
    };

    void RemoveMarkSkills(QorSkillManager2? manager)
    {
        if (manager.Alive() is not null && nowWaveScr.Alive() is { } wave && markSkills.TryGetValue(wave.battleStageType, out var skills))
            QorSkillPoolManager.Instance.Alive()?.RemoveSkillsBySkillManager(manager, skills);
    }

    void RemoveMarkSkillsAllPlayer()
    {
        foreach (var unit in playerUnits)
            RemoveMarkSkills(unit.Alive()?.mySkillManager);
    }

    void GoEnterSkillByGimmicks()
    {
        foreach (var unit in gimmickUnits.ToArray())
            unit.Alive()?.GoEnterSkill();
    }
}
