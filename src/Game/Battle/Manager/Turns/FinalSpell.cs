using System.Collections;

namespace Vantoria.Game.Battle.Manager;

/// <summary>On one stage an enemy casts a great spell that ends the battle. One companion can cancel the first cast, but nobody the second.</summary>
internal sealed class FinalSpell(QorBattleManager battle)
{
    /// <summary>Turn ends at which she casts it.</summary>
    const int HinderedTurn = 3, FinalTurn = 6;

    const int TurnsLeftText = 800001600;
    public const int CancelledText = 800001601;

    /// <summary>For which a message stands over the stage.</summary>
    public const float MessageTime = 2;

    /// <summary>Red, orange, yellow. Full red could hardly be read.</summary>
    static readonly Color[] turnsLeftColors = [new(1, 0.42f, 0.36f), new(1, 0.66f, 0.2f), new(1, 0.92156863f, 0.015686275f)];

    /// <summary>Turns on this stage. Stored with the battle.</summary>
    internal int turns;

    /// <summary>1 once the party was lost to it. Stored with the battle, whose end may be taken up again.</summary>
    internal int beaten;

    bool hasEndedBattle;

    public bool HasBeatenParty => beaten > 0;

    public bool IsExpected =>
        battle.IsBattleStageType(BattleStageType.ToaruEndymion) && battle.IsBattleWaveType(BattleWaveType.LadyleeTangleroad);

    /// <summary>True once, when the spell has been cast.</summary>
    public bool EndsBattle()
    {
        var ends = hasEndedBattle;
        hasEndedBattle = false;
        return ends;
    }

    public void Forget() => (hasEndedBattle, beaten, turns) = (false, 0, 0);

    /// <summary>Tells how many turns are left until the next cast.</summary>
    public void Warn()
    {
        var left = (turns < HinderedTurn ? HinderedTurn : FinalTurn) - turns;
        if (left < 1)
            return;
        battle.battleSystemGUI.Alive()?.DispFreeMessage(
            Tables.GetText(TurnsLeftText).Replace("%d", $"{left}"), MessageTime, turnsLeftColors[Math.Min(left, turnsLeftColors.Length) - 1]);
    }

    /// <summary>A turn ends.</summary>
    public IEnumerator Play()
    {
        turns++;
        var isHindered = turns == HinderedTurn;
        if (!isHindered && turns != FinalTurn)
            yield break;
        var enemy = FindCaster();
        if (isHindered && FindHinderer() is { } index)
        {
            if (enemy != null)
                yield return Wait.Seconds(enemy.GoLargeScaleMagicSkill(true));
            // It may stand in the line, beside the picture.
            battle.battleCameraScr.Alive()?.SetAutoCameraToPlayerArea(battle.turnChangeCameraMoveTime, false);
            var time = index.GoCancelLargeScaleMagicSkill();
            yield return Wait.Seconds(MessageTime);
            battle.battleSystemGUI.Alive()?.DispFreeMessage(Tables.GetText(CancelledText), MessageTime, Color.White);
            yield return Wait.Seconds(time);
        }
        else if (enemy != null)
        {
            yield return Wait.Seconds(enemy.GoLargeScaleMagicSkill(false));
            battle.battleCameraScr.Alive()?.StartCameraBg(enemy.m_BgPrefab, enemy.m_BgId, -1, null, default);
            (hasEndedBattle, beaten) = (true, 1);
            foreach (var unit in battle.Field.Party)
            {
                if (unit.Alive()?.IsRunning() == true)
                    unit.mySkillManager.Alive()?.StartLent(enemy.slumberSkillName, true, new());
            }
            yield return Wait.Seconds(enemy.m_BgWaitForSeconds);
        }
    }

    QorIndexBattleController? FindHinderer() =>
        battle.playerUnits.Find(unit => unit.Alive() is QorIndexBattleController index && index.IsRunning()) as QorIndexBattleController;

    public QorLadyleeEnemyBattleController? FindCaster() =>
        battle.enemyUnits.Find(unit => unit.Alive() is QorLadyleeEnemyBattleController enemy && enemy.IsBattle()) as QorLadyleeEnemyBattleController;
}
