namespace Vantoria.Game.Battle.Manager;

/// <summary>
/// Who is thrown next: whoever stands at the mark of the wheel that the player turns, unless <see cref="PrincessOrders"/> calls another one first.
/// The others wait in a line behind the princess.
/// </summary>
internal sealed class ShotOrder(QorBattleManager battle)
{
    /// <summary>How far the princess steps back from a unit that is larger by its own size.</summary>
    const float PrincessGap = 0.7f;

    const float MarchTime = 0.5f;

    /// <summary>How far above the princess's place the line stands.</summary>
    const float WaitingHeight = 0.75f;

    /// <summary>Units that were not shot yet have no order below this one.</summary>
    const int OrderLimit = 10000;

    readonly BattleField field = battle.Field;

    /// <summary>Who was chosen when the program ended, until the wheel is open again.</summary>
    QorBattleController2? chosenBefore;

    /// <summary>A taller self that leads a given party: the stage shows what it can do, so it begins each wave unless the player turns the wheel.</summary>
    QorBattleController2? GuestOfHonour => battle.BattleRules.GivenParty.FirstJob is var first && Rules.IsEvolvedJob(first)
        ? battle.playerUnits.Find(unit => unit.Alive()?.GetJob() == first) : null;

    /// <summary>Of the unit that was shot last; -1 in a preview.</summary>
    public int Latest => battle.IsSkillPreView() ? -1 : battle.shotCount - 1;

    public bool IsAnybodyLeft()
    {
        foreach (var unit in field.Party)
        {
            if (unit.Alive()?.nowMode is CharaMode.None or CharaMode.RouletteWait)
                return true;
        }
        return false;
    }

    /// <summary>The wheel turns to whom the stage wants; the player may choose another one, or has done so before the program ended.</summary>
    public void BeginTurn()
    {
        field.Shooter = null;
        TurnWheelToWanted();
        if (chosenBefore.Alive() is { } chosen)
            TurnWheelTo(chosen);
    }

    void TurnWheelToWanted()
    {
        if (battle.shotCount == 0 && GuestOfHonour is { } first)
            TurnWheelTo(first);
        if (!battle.BattleRules.Rest.IsForbidShotBattle)
            return;
        QorPlayerBattleController2? next = null;
        foreach (var unit in field.Party)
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
        TurnWheelTo(next);

        static int RestOf(QorPlayerBattleController2 unit) => unit.GetBuff(BuffType.ForbidShot)?.restTurn ?? 0;
    }

    void TurnWheelTo(QorBattleController2 unit) => battle.battleRouletteGUI.Alive()?.RotateToCharacter(unit.GetID());

    /// <summary>Called in every frame: as long as the player may choose, whoever the wheel shows is the next one.</summary>
    public void FollowWheel()
    {
        if (battle.battleState == QorBattleManager.BattleState.Init || battle.battleRouletteGUI.Alive() is not { } wheel)
            return;
        if (!battle.Choice.IsOpen || !battle.battleCameraScr.IsRouletteDraw())
        {
            wheel.Close();
            return;
        }
        wheel.Open();
        if (wheel.selectIconId == 0)
            return;
        Choose(wheel.selectIconId);
        battle.battleHpManagerGUI.Alive()?.ShowId(wheel.selectIconId, 0);
    }

    /// <summary>Whom a battle that is taken up again turns the wheel to; whoever the princess calls was no choice of it.</summary>
    public QorBattleController2? GetChosen() =>
        field.HasOrder ? null : field.Shooter.Alive() is { nowMode: CharaMode.Set } chosen ? chosen : chosenBefore.Alive();

    public void ChooseAgain(QorBattleController2? chosen) => chosenBefore = chosen;

    /// <summary>The player has turned the wheel to somebody who waits.</summary>
    public void Choose(int id)
    {
        if (FindWaiting(id) is not { } chosen)
            return;
        chosenBefore = null;
        if (field.Shooter.Alive() is { } before)
        {
            battle.NoteChange();
            before.SetNowMode(CharaMode.RouletteWait);
            before.SetShotWaitPosition(chosen.GetShotWaitPosition());
            before.MoveShotWaitPosition(MarchTime);
            Step(chosen);
        }
        else
        {
            Step(chosen);
            CloseGaps();
        }
        if (field.Princess.Alive() is not { } princess || field.Stage.Alive()?.PrincessAreaObject.Alive() is not { } area)
            return;
        var place = area.Transform.Position;
        place.Z -= (chosen.Transform.LocalScale.X - 1) * PrincessGap;
        princess.basePosition = place;
        princess.SetTargetPosition(place);

        void Step(QorPlayerBattleController2 unit)
        {
            field.Shooter = unit;
            unit.SetNowMode(CharaMode.Set);
            unit.MoveShotSetPosition(MarchTime);
        }
    }

    // Asked in every frame in which the wheel is open.
    QorPlayerBattleController2? FindWaiting(int id)
    {
        foreach (var unit in field.Party)
        {
            if (unit.Alive() is QorPlayerBattleController2 { nowMode: CharaMode.RouletteWait } player && player.GetID() == id)
                return player;
        }
        return null;
    }

    /// <summary>Removes a unit that died before its shot from the wheel, or the turn would wait for it.</summary>
    public void Leave(QorPlayerBattleController2 fallen)
    {
        if (field.Shooter == fallen)
            field.Shooter = null;
        battle.battleRouletteGUI.Alive()?.DelIcon(fallen.GetID());
    }

    public void CloseGaps()
    {
        var line = new List<QorPlayerBattleController2>();
        foreach (var unit in field.Party)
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

    /// <summary>The princess has called somebody who is thrown before the one who was chosen: he goes back to the front of the line, all others behind him.</summary>
    public void LetAnotherFirst()
    {
        var chosen = battle.battleRouletteGUI.Alive()?.selectIconId ?? 0;
        var place = 1;
        foreach (var unit in field.Party)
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

    void March(QorPlayerBattleController2 player, int place)
    {
        player.SetShotWaitPosition(WaitingPlace(place));
        player.MoveShotWaitPosition(MarchTime);
    }

    Vector3 WaitingPlace(int place)
    {
        var princess = field.Stage.Alive()?.PrincessAreaObject.Alive()?.Transform.Position ?? default;
        return new(0, princess.Y + WaitingHeight, princess.Z - battle.playerComaStartZ - place * battle.playerComaIntervalZ);
    }

    /// <summary>Among those on the field: who strikes by himself after this one; null when nobody is left or the supporters are next.</summary>
    public QorPlayerBattleController2? NextToStrike(QorPlayerBattleController2? unit, bool checkSupporter)
    {
        if (unit == null)
            return null;
        var isShot = unit.IsShot();
        if (isShot && checkSupporter && field.Supporters.Count > 0 && battle.IsBattleWaveType(BattleWaveType.Normal))
            return null;
        var after = isShot ? int.MinValue : unit.atkOrder;
        var nearest = OrderLimit;
        QorPlayerBattleController2? next = null;
        foreach (var other in field.Party)
        {
            if (other.Alive() is QorPlayerBattleController2 { battleTurn: >= 1 } player && player.Check2ndSkillExec()
                && player.atkOrder > after && player.atkOrder < nearest)
            {
                (next, nearest) = (player, player.atkOrder);
            }
        }
        return next;
    }
}
