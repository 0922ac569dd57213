using System.Collections;

namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Zinnia: Goes on longer with every hat.</summary>
public class QorBC559GirlsPlayerBattleController : QorGirlsPlayerBattleController, QorISkillElementMessageReceiver
{
    /// <summary>
    /// Her skill's seconds to its end and to the next unit's turn, and its number of throws; each with the addition for every copy of her.
    /// </summary>
    public float baseEndTime, addEndTime, baseIntervalTime, addIntervalTime;
    public int baseRunCount, addRunCount;

    int Hats => IsFriend() ? 0 : Math.Max(Battle?.GetNpcPlusNum(charaJob) ?? 0, 0);

    public override void GoTapSkill(int index) => Throw(GetTapSKillName(index));

    public override void GoNormalSkill(int index, bool isMain) => Throw(GetNormalSkillName(index));

    public void NofitySkillElementMessage(QorSkillBaseElement2 elm)
    {
        if (elm is QorSkillRuncountTargetSpawnElement2)
            elm.runCount = baseRunCount + Hats * addRunCount;
    }

    void Throw(string? skill)
    {
        if (Battle?.CheckStageOut(Transform.Position) == false)
            Attack.Play(execSkill(skill));
    }

    IEnumerator execSkill(string? name)
    {
        if (goSkill(name, true, false).Alive()?.Get<QorSkill2>() is not { } skill)
            yield break;
        (skill.endTime, skill.intervalTime) = (baseEndTime + Hats * addEndTime, baseIntervalTime + Hats * addIntervalTime);
        yield return Attack.WaitTime(skill.intervalTime);
    }
}
