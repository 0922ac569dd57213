namespace Vantoria.Game.Battle.Manager;

// Order of the shots, and the line in which the units wait.
public partial class QorBattleManager
{
    /// <summary>How far the princess steps back from a unit that is larger by its own size.</summary>
    const float PrincessGap = 0.7f;

    const float MarchTime = 0.5f;

    /// <summary>How far above the princess's place the line stands.</summary>
    const float WaitingHeight = 0.75f;

    /// <summary>Units that were not shot yet have no order below this one.</summary>
    const int OrderLimit = 10000;

    /// <summary>The next turn begins without one more kick: a princess order was taken back.</summary>
    bool m_SkipAddKickCount;

    /// <summary>True while a unit is left to be shot.</summary>
    internal bool checkNextPlayer()
    {
        foreach (var unit in playerUnits)
        {
            if (unit.Alive()?.nowMode is CharaMode.None or CharaMode.RouletteWait)
                return true;
        }
        return false;
    }

    void setNextPlayer()
    {
        Field.Shooter = null;
        if (shotCount == 0 && GuestOfHonour is { } first)
            battleRouletteGUI.Alive()?.RotateToCharacter(first.GetID());
        if (!m_ForbidShotBattleData.IsForbidShotBattle)
            return;
        QorPlayerBattleController2? next = null;
        foreach (var unit in playerUnits)
        {
            if (unit.Alive() is QorPlayerBattleController2 player && player.IsRunning() && !player.IsField()
                && (next == null || RestOf(player) < RestOf(next)))
                next = player;
        }
        if (next == null)
            return;
        // Turns pass only with shots, so when all units rest, the one with the shortest rest gets up.
        if (RestOf(next) > 0)
            next.DeleteSkillBuff(BuffType.ForbidShot, false);
        battleRouletteGUI.Alive()?.RotateToCharacter(next.GetID());

        static int RestOf(QorPlayerBattleController2 unit) => unit.GetBuff(BuffType.ForbidShot)?.restTurn ?? 0;
    }

    /// <summary>Removes a unit that died before its shot from the roulette, or the turn would wait for it.</summary>
    internal void LeaveLine(QorPlayerBattleController2 fallen)
    {
        if (nowShotPlayer == fallen)
            Field.Shooter = null;
        battleRouletteGUI.Alive()?.DelIcon(fallen.GetID());
    }

    /// <summary>Closes the gaps in the line.</summary>
    internal void forwardMarchPlayer()
    {
        var line = new List<QorPlayerBattleController2>();
        foreach (var unit in playerUnits)
        {
            if (unit.Alive() is QorPlayerBattleController2 { nowMode: CharaMode.RouletteWait } player)
                line.Add(player);
        }
        for (var front = 0; front < line.Count; front++)
        {
            for (var other = front + 1; other < line.Count; other++)
            {
                if (line[other].GetShotWaitPosition().Z > line[front].GetShotWaitPosition().Z)
                    (line[front], line[other]) = (line[other], line[front]);
            }
            March(line[front], front);
        }
    }

    /// <summary>The unit that was chosen on the roulette goes back to the front of the line, all others behind it.</summary>
    void ShiftMarchPlayer()
    {
        var chosen = battleRouletteGUI.Alive()?.selectIconId ?? 0;
        var place = 1;
        foreach (var unit in playerUnits)
        {
            if (unit.Alive() is not QorPlayerBattleController2 player || !player.nowMode.IsInLine())
                continue;
            if (player.GetID() != chosen)
            {
                player.SetNowMode(CharaMode.RouletteWait);
                March(player, place++);
            }
            else
                March(player, 0);
        }
    }

    /// <summary>The unit that attacks after this one; null when none is left or the supporters are next.</summary>
    public QorPlayerBattleController2? GetNextAttackCharacter(QorPlayerBattleController2? pbc, bool checkSupporter)
    {
        if (pbc == null)
            return null;
        var isShot = pbc.IsShot();
        if (isShot && checkSupporter && supporterUnits.Count > 0 && IsBattleWaveType(BattleWaveType.Normal))
            return null;
        var after = isShot ? int.MinValue : pbc.atkOrder;
        var nearest = OrderLimit;
        QorPlayerBattleController2? next = null;
        foreach (var unit in playerUnits)
        {
            if (unit.Alive() is QorPlayerBattleController2 { battleTurn: >= 1 } player && player.Check2ndSkillExec()
                && player.atkOrder > after && player.atkOrder < nearest)
            {
                (next, nearest) = (player, player.atkOrder);
            }
        }
        return next;
    }

    /// <summary>Something else flies on in the place of the unit that was shot.</summary>
    public bool ChangeNowShotPlayera(QorPlayerBattleController2? beforePlayerBattleController,
        QorPlayerBattleController2? afterPlayerBattleController) => Field.PassShot(beforePlayerBattleController, afterPlayerBattleController);

    /// <summary>Order of the unit that was shot last; -1 in a preview.</summary>
    public int GetLatestPlayerOrder() => IsSkillPreView() ? -1 : shotCount - 1;

    void March(QorPlayerBattleController2 player, int place)
    {
        player.SetShotWaitPosition(WaitingPlace(place));
        player.MoveShotWaitPosition(MarchTime);
    }

    Vector3 WaitingPlace(int place)
    {
        var princess = nowStageScr.Alive()?.PrincessAreaObject.Alive()?.Transform.Position ?? default;
        return new(0, princess.Y + WaitingHeight, princess.Z - playerComaStartZ - place * playerComaIntervalZ);
    }

    /// <summary>Makes the unit that was chosen on the roulette the one to be shot.</summary>
    public void setPlayerID(int id)
    {
        if (FindWaiting(id) is not { } chosen)
            return;
        if (nowShotPlayer.Alive() is { } before)
        {
            before.SetNowMode(CharaMode.RouletteWait);
            before.SetShotWaitPosition(chosen.GetShotWaitPosition());
            before.MoveShotWaitPosition(MarchTime);
            Step(chosen);
        }
        else
        {
            Step(chosen);
            forwardMarchPlayer();
        }
        if (princessUnit.Alive() is not { } princess || nowStageScr.Alive()?.PrincessAreaObject.Alive() is not { } area)
            return;
        var place = area.Transform.Position;
        place.Z -= (chosen.Transform.LocalScale.X - 1) * PrincessGap;
        princess.basePosition = place;
        princess.SetTargetPosition(place);

        void Step(QorPlayerBattleController2 unit)
        {
            Field.Shooter = unit;
            unit.SetNowMode(CharaMode.Set);
            unit.MoveShotSetPosition(MarchTime);
        }
    }

    // Asked in every frame in which the roulette is open.
    QorPlayerBattleController2? FindWaiting(int id)
    {
        foreach (var unit in playerUnits)
        {
            if (unit.Alive() is QorPlayerBattleController2 { nowMode: CharaMode.RouletteWait } player && player.GetID() == id)
                return player;
        }
        return null;
    }
}
