namespace Vantoria.Game.Battle.Units;

/// <summary>A skill that the player may ask of a unit once some turns have passed since the last time.</summary>
public class QorBattleNpcSkillComponent : QorCharacterComponentBase
{
    const string ResumeKey = "battleNpcSkill_skillTurn";

    public string battleNpcSkillName = "";

    /// <summary>Turns to wait.</summary>
    public int maxSkillTurn;

    public bool isMainSkill = true;

    /// <summary>Distance beyond the edge of the stage up to which a unit can still use the skill.</summary>
    public float stageOutSize = 5;

    /// <summary>Turns left to wait.</summary>
    internal int skillTurn;

    string resumeKey = "";

    public int SkillTurn { get => skillTurn; set => skillTurn = value; }

    public string GetNpcSkillName() => battleNpcSkillName;

    public bool GetIsMainSkill() => isMainSkill;

    /// <summary>Every second "plus" of the unit's job saves a turn.</summary>
    public int GetMaxSkillTurn()
    {
        var plus = userBC.Alive() is { } unit && !unit.IsFriend() ? QorBattleManager.Instance.Alive()?.GetNpcPlusNum(unit.charaJob) ?? 0 : 0;
        return Math.Max(maxSkillTurn - Math.Max(plus, 0) / 2, 1);
    }

    public void SetSkillTurnMax() => skillTurn = GetMaxSkillTurn();

    public void SetSkillTurnRecoveryTurn() => skillTurn = 0;

    public void SkillTurnSubtract()
    {
        if (skillTurn > 0 && userBC.Alive()?.IsRunning() == true)
            skillTurn--;
    }

    public bool IsEnable() => skillTurn < 1 && userBC.Alive() is { } unit && unit.IsRunning() && unit.IsBattle() && !unit.IsNotActionDeBuff()
        && QorBattleManager.Instance.Alive()?.CheckStageNearOut(unit.Transform.Position, stageOutSize) == false;

    public void Resume(string key)
    {
        resumeKey = key;
        QorBattleResume.Instance.Alive()?.SetInt(key + ResumeKey, skillTurn);
    }

    public void Recovery(string key)
    {
        resumeKey = key;
        skillTurn = QorBattleResume.Instance.Alive()?.GetInt(key + ResumeKey) ?? 0;
    }

    /// <summary>An interrupted battle then begins with the skill ready.</summary>
    public void InitResume()
    {
        if (resumeKey != "")
            QorBattleResume.Instance.Alive()?.SetInt(resumeKey + ResumeKey, 0);
        resumeKey = "";
    }
}
