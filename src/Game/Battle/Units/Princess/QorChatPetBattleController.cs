/*
 * Runs a chat skill in parallel while a battle is under way, the pet stands still and the units
 * are idle, and ends it as soon as one of these fails. FrameStep decides this anew in each frame
 * and calls SetChatSkill or ClearChatSkill, which share nowChatSkillObject as the mark of a
 * running chat. The chat index outlives the skill object in said, so the next chat is handed the
 * index at which the last one ended.
 */
namespace Vantoria.Game.Battle.Units.Princess;

/// <summary>Talks to itself whenever the battlefield is quiet.</summary>
public partial class QorChatPetBattleController : QorPetBattleController
{
    public string chatSkillName = "";

    internal SceneObject? nowChatSkillObject;

    /// <summary>Its last words: most players kick before it has said more than one thing, and would hear the same in each turn.</summary>
    [Passing]
    int said = -1;

    void SetChatSkill()
    {
        // Called in each quiet frame, so a chat already held must not be started again.
        if (nowChatSkillObject != null || chatSkillName == "")
            return;
        nowChatSkillObject = GetSkillManager()?.ExecParallelAssetPoolSkill(chatSkillName);
        nowChatSkillObject.Alive()?.GetBelow<QorSkillBattleChatElement2>()?.chatIndex = said;
    }

    void ClearChatSkill()
    {
        if (nowChatSkillObject == null)
            return;
        // Must be read before the skill ends and the reference is dropped; without a chat element
        // the earlier index stays.
        said = nowChatSkillObject.GetBelow<QorSkillBattleChatElement2>()?.chatIndex ?? said;
        nowChatSkillObject.Get<QorSkill2>()?.EndSkill();
        nowChatSkillObject = null;
        QorBattleManager.Instance.Alive()?.battleChatManager.Alive()?.ClearBattleChatGUIFromOwnerId(GetID());
    }

    /// <summary>True when all units are idle.</summary>
    bool CheckUnitsStatus()
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return true;
        foreach (var entry in battle.playerUnits)
        {
            // A player whose mode is quiet, even Dead, still counts as busy while either of the
            // first two checks holds.
            if (entry.Alive() is QorPlayerBattleController2 unit && (unit.IsExtendDeadSkill() || unit.IsWaitForTurnEndProcess() || !IsQuiet(unit)))
                return false;
        }
        // A princess order blocks the chat only while nowShotPlayer is alive and not quiet.
        return AreIdle(battle.enemyUnits) && AreIdle(battle.summonUnits) && !battle.IsRunningAutoNPC()
            && (battle.princessUnit.Alive()?.UsingPrincessOrder() is null or QorPrincessBattleController2.PrincessType.None
                || battle.nowShotPlayer.Alive() is not { } called || IsQuiet(called));
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (QorBattleManager.Instance.Alive()?.battleState == QorBattleManager.BattleState.Battle && moveState is MoveState.Stop or MoveState.Wait
            && nowMode is not (CharaMode.Dead or CharaMode.Out or CharaMode.Win or CharaMode.Lose or CharaMode.DeadOut) && CheckUnitsStatus())
        {
            SetChatSkill();
        }
        else
        {
            // Costs nothing in later busy frames, as it returns at once when no chat is held.
            ClearChatSkill();
        }
    }

    static bool IsQuiet(QorBattleController2 unit) =>
        unit.nowMode is CharaMode.Set or CharaMode.Standby or CharaMode.Dead or CharaMode.Out or CharaMode.RouletteWait or CharaMode.DeadOut;

    /// <summary>
    /// Stricter than IsQuiet: an enemy or summon in Set or RouletteWait is busy, while null entries
    /// and an empty list count as idle.
    /// </summary>
    static bool AreIdle(List<QorBattleController2> units)
    {
        foreach (var unit in units)
        {
            if (unit != null && unit.nowMode is not (CharaMode.Standby or CharaMode.Dead or CharaMode.Out or CharaMode.DeadOut))
                return false;
        }
        return true;
    }
}
