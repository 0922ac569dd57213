namespace Vantoria.Game.Battle.Units.Enemies;

// Signs of what it is going to do, for whoever aims.
public partial class QorEnemyBattleController2
{
    /// <summary>
    /// By the order of its acts: a skill that shows above it what the next one leaves behind. Empty for an act of which nothing stays.
    /// </summary>
    public string[] warningSkillNames = [];

    /// <summary>The sign that is shown.</summary>
    QorSkill2? warning;

    /// <summary>The party is about to kick, and this enemy acts afterwards.</summary>
    internal void WarnOfNextAct()
    {
        EndWarning();
        if (warningSkillNames.Length == 0 || !IsRunning() || IsNotActionDeBuff())
            return;
        var next = GetNormalSkillNowIndex() + 1 < normalSkillNames.Count ? GetNormalSkillNowIndex() + 1 : 0;
        if (warningSkillNames.ElementAtOrDefault(next) is { Length: > 0 } sign)
            warning = goSkill(sign, false, false).Alive()?.Get<QorSkill2>();
    }

    /// <summary>Stunned or put to sleep by this kick, it does nothing of the sort.</summary>
    public override void NotifyChangeBuff(bool isShow, BuffType[]? deleteBuffs)
    {
        base.NotifyChangeBuff(isShow, deleteBuffs);
        if (IsNotActionDeBuff())
            EndWarning();
    }

    void EndWarning()
    {
        // Whoever leaves the field takes it along.
        if (warning.Alive() is { } shown && shown.GetSkillManager() == GetSkillManager())
            shown.EndSkill();
        warning = null;
    }
}
