using System.Collections;

namespace Vantoria.Game.Battle.Units.Party;

// Its turns: it looks for a target, attacks, and leaves after the last one.
public partial class QorSummonBattleController2
{
    /// <summary>The summoned unit has played its last turn.</summary>
    public bool CheckDestroy() => destroyTurnCount >= 1 && battleTurn >= destroyTurnCount;

    public void RunDestroy()
    {
        if (nowMode == CharaMode.Dead || isLeaving)
            return;
        isLeaving = true;
        StartRoutine(startDead());
    }

    /// <summary>Sends away an older one of its kind from the same place; tells whether there was one.</summary>
    public bool CheckAttachObjectAndOverwrite()
    {
        var older = QorBattleManager.Instance.Alive()?.summonUnits.Find(unit => unit != null && unit != this && unit.Name == Name
            && unit.attachObjectId == attachObjectId && unit.GetTopOwnerID() == GetTopOwnerID()) as QorSummonBattleController2;
        if (older == null)
            return false;
        overwriteCount = older.overwriteCount + 1;
        // It has grown: one that was sent in a later turn would be weaker than the one that was thrown.
        if (atkPower < older.atkPower)
            (atkPower, sentIn) = (older.atkPower, older.sentIn);
        older.RunDestroy();
        return true;
    }

    /// <summary>Enter skill of a summon that has replaced another.</summary>
    public void GoOverwriteEnterSkill()
    {
        if (overwriteEnterSkillNames is { Length: > 0 } names && overwriteCount > 0)
            goSkill(names[Math.Min(overwriteCount, names.Length) - 1], true, false);
    }

    public override void GoNormalSkill()
    {
        normalSkillIndex = parentSkillLevel - 1;
        overwriteSkillIndex = Math.Min(overwriteCount, overwriteNormalSkillNames?.Length ?? 0);
        if (battleTurn < skillStartTurn)
            return;
        if (overwriteSkillIndex < 1)
            GoNormalSkillNowIndex();
        else
            goSkill(overwriteNormalSkillNames![overwriteSkillIndex - 1].GetNormalSkillName(normalSkillIndex), true, false);
    }

    void DoSearch()
    {
        if (!enableEnemySearch || !searchMode.Contains(nowMode))
            return;
        if (string.IsNullOrEmpty(customSearchSkill))
            DoNormalSearch();
        else
            DoCustomSearch();
    }

    void DoNormalSearch()
    {
        var kind = TopOwner is not { } owner ? UnitType.Enemy
            : owner.myUnitType == UnitType.Enemy ? UnitType.Player
            : QorBattleManager.Instance.Alive()?.enemyUnits.Exists(unit => unit != null && unit.IsRunning()) == true ? UnitType.Enemy : UnitType.Coin;
        isTargetPos = searchTargetPoint(false, kind, out targetPos, out targetR, out targetDist, out targetId);
    }

    void DoCustomSearch()
    {
        if (!isSearching)
            StartRoutine(nameof(StartCustomSearch), StartCustomSearch());
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.Add(customSearchSkill);
        foreach (var level in overwriteNormalSkillNames ?? [])
            abnames.AddRange(level.normalSkillNames ?? []);
    }

    /// <summary>A skill looks for the target.</summary>
    IEnumerator StartCustomSearch()
    {
        (targetId, targetR, targetDist, targetPos, isTargetPos) = (0, 0, 0, Vector3.Zero, false);
        if (goSkill(customSearchSkill, false, false) is not { } skill)
            yield break;
        isSearching = true;
        yield return Wait.Seconds(skill.Get<QorSkill2>()?.endTime ?? 0);
        if (!isTargetPos)
            DoNormalSearch();
        isSearching = false;
    }

    IEnumerator startDead()
    {
        var patience = new Patience();
        while (IsRunning() && IsSkillInterval() && patience.With(this))
            yield return null;
        isLeaving = false;
        if (nowMode == CharaMode.Dead)
            yield break;
        SetNowMode(CharaMode.Dead);
        yield return Wait.Seconds(destroySkillDelayTime);
        GoDeadSkill();
    }
}
