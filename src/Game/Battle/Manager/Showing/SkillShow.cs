/*
 * Plays a skill preview turn by turn. Begin must come first: it notes the places of all units and
 * finds the shown unit and the princess, if the stage has them. Play then runs one turn: the shown
 * unit strikes or is shot by the princess, summons and second skills or the enemies' turn end
 * follow, the enemies answer, and flags of the stage add further effects. Reset must come before
 * the next Play, to undo what the turn has moved, hidden or created. The noted places are matched
 * to the units by index, so the lists of the field must keep their order from Begin to Reset.
 */
using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;

namespace Vantoria.Game.Battle.Manager;

/// <summary>One turn of a skill preview: played, set back and played again.</summary>
/// <param name="isPlayers">The shown unit is the player's own.</param>
internal sealed class SkillShow(QorBattleManager battle, bool isPlayers)
{
    /// <summary>Height above its place from which the unit falls after its skill.</summary>
    const float LeastFall = .1f;

    /// <summary>Share of the picture's width: nearer than that to its left or right edge a companion is cut in two.</summary>
    const float Edge = .07f;

    /// <summary>Shorter times of the princess's put point mean: not at all.</summary>
    const float ShortestTime = 0.01f;

    readonly BattleField field = battle.Field;

    /// <summary>Places of all units when the stage was loaded, in the order of the lists.</summary>
    readonly List<Place> players = [];
    /// <summary>
    /// Only positions are noted for enemies, so Reset leaves their rotation as it is.
    /// </summary>
    readonly List<Vector3> enemies = [];
    Place princessPlace;

    /// <summary>
    /// Null if the stage has no preview player; Play then leaves out the skill but still goes
    /// through the rest of the turn.
    /// </summary>
    QorPlayerBattleController2? shown;

    /// <summary>Nothing moves the body of the shown unit while it waits.</summary>
    bool isStill;

    QorPrincessBattleController2? princess;

    /// <summary>
    /// Height is that of the collider when the stage was loaded, against which Reset measures
    /// growth.
    /// </summary>
    readonly record struct Place(Vector3 Position, Quaternion Rotation, DirMode Direction, float Height);

    /// <summary>
    /// Looked up at each use, because the stage can go away while a routine waits; the optional
    /// parts of a turn are then left out.
    /// </summary>
    QorStage2? Stage => battle.Field.Stage.Alive();

    /// <summary>The stage has been loaded.</summary>
    public void Begin()
    {
        // Emptied first, so that Begin can be called again for another stage without mixing its
        // places with the old ones.
        enemies.Clear();
        foreach (var unit in field.Enemies)
        {
            unit.AddFeature(UnitFeature.Enemy);
            if (unit is QorEnemyBattleController2 enemy)
                enemy.NotifySetupPreView();
            unit.SetDisplay(true, false);
            enemies.Add(unit.Transform.Position);
        }

        shown = Stage?.myPutSkillPreViewPlayer.Alive()?.bc.Alive();
        princess = Stage?.myPutSkillPreViewPrincess.Alive()?.bc.Alive();
        players.Clear();
        foreach (var unit in field.Party)
        {
            players.Add(new(unit.Transform.Position, unit.Transform.Rotation, unit.GetDirMode(), HeightOf(unit)));
            unit.AddBattleTurn();
            // Only the shown unit counts as Player, and only if it is the player's own; all other
            // companions are Npc. The features are flags, so Preview is added to either.
            if (unit is QorPlayerBattleController2)
                unit.AddFeature((unit == shown && isPlayers ? UnitFeature.Player : UnitFeature.Npc) | UnitFeature.Preview);
        }
        // Free lets the body move during a turn, and Reset brings this state back. Without a unit
        // or a body it is false.
        isStill = shown.Alive()?.GetRigidbody() is { IsKinematic: true };
        // The princess is put back by position and rotation alone, so direction and height are
        // left at their defaults.
        princessPlace = princess != null ? new(princess.Transform.Position, princess.Transform.Rotation, default, 0) : default;
    }

    public IEnumerator Play()
    {
        battle.EffectClocks.RemoveFromFriends();
        // With a princess the unit waits to be shot, so it takes this mode one frame before its
        // skill is set up again.
        if (princess != null)
            shown.Alive()?.SetNowMode(CharaMode.PreViewSet);
        yield return null;

        if (shown.Alive() is { } unit)
        {
            unit.BeginTraitsAgain();
            unit.OnSkillPreView.Raise();
            unit.RestartSkillPreView();
            unit.SetAlphaAnimation(1, 0, false);
        }
        // Comes before the skill, so that fallen friends are already down when a skill for them
        // begins.
        if (Stage is { } stage)
            PlaceOthers(stage.myPutEnemys);
        if (princess != null && shown.Alive() is { } ready)
        {
            ready.ResetDirLockTime();
            ready.SetDirMode(DirMode.Right, false);
            // Speed left from the last turn would carry the unit away from the princess before her
            // kick.
            if (ready.GetRigidbody() is { IsKinematic: false } body)
                body.Stop();
        }
        yield return Wait.Seconds(0.5f);

        // With a princess the unit is shot, otherwise it uses its normal skill where it stands.
        // Either routine is waited for to its end.
        if (shown != null)
            yield return battle.StartRoutine(princess != null ? Shoot(princess, shown) : Strike(shown));
        var summons = battle.Summons.createSummonAttackList(battle.shotCount, UnitType.Player, -1);
        if (summons.Count > 0)
            yield return battle.StartRoutine(battle.startSummon2ndSkill(summons));
        // Either the second attack of the party is shown or the enemies' end of turn, not both.
        if (Stage?.runSkillPreView2ndAttack == true)
        {
            battle.shotCount = field.Party.Count;
            yield return battle.StartRoutine(battle.startPlayer2ndSkill());
            yield return Wait.Seconds(battle.playerToEnemyIntervalTime);
        }
        else
        {
            yield return EndTurn(TurnEndBuffUnitType.Enemy);
        }

        yield return battle.StartRoutine(StrikeBack());
        // StrikeBack does this before each enemy's turn; this call covers a unit that the last one
        // has knocked out of the picture.
        BringBack();
        if (Stage?.runSkillPreViewEndTurnBuffPlayer == true)
        {
            yield return battle.StartRoutine(battle.startAbsorptionDeBuffSkill(TurnEndBuffUnitType.Player));
            yield return EndTurn(TurnEndBuffUnitType.Player);
        }
        if (Stage?.runSkillPreViewResurrection == true)
            yield return battle.StartRoutine(battle.TurnEnd.TellParty());
        // One second if the stage is gone.
        yield return Wait.Seconds(Stage?.skillPreViewIntervalTime ?? 1);
    }

    Routine? EndTurn(TurnEndBuffUnitType group) => battle.StartRoutine(battle.startEndTurnBuffSkill(group));

    /// <summary>Places other units: some skills are for fallen friends, or need a friend who is at work.</summary>
    void PlaceOthers(QorPutEnemy2[] puts)
    {
        // An index of 2 picks puts[2]. The shown unit is skipped, and so is one with a negative
        // index, an index past the end or a put point that is gone.
        foreach (var unit in field.Party)
        {
            // The put point that made the unit left its index there.
            if (unit == shown || unit is not QorPlayerBattleController2 { cameraZoomSize: >= 0 } other
                || puts.ElementAtOrDefault((int)other.cameraZoomSize).Alive() is not { } put)
            {
                continue;
            }
            // Reset doesn't revive anybody, so a unit still dead from the turn before is left
            // alone and its dead skill isn't started twice.
            if (put.directPutStatus == QorPutEnemy2.DirectPutStatus.PlayerDead && other.GetNowMode() != CharaMode.Dead)
            {
                other.SetDeadMode();
                other.GoDeadSkill();
            }
            else if (put.directPutStatus == QorPutEnemy2.DirectPutStatus.StandbySkill)
            {
                other.GoDirectSkill(put.stanbySkillName);
            }
        }
    }

    IEnumerator Shoot(QorPrincessBattleController2 princess, QorPlayerBattleController2 unit)
    {
        // The two waits add up to half a second, so the kick comes at the same moment however long
        // the leap is: a leap of 0.2 would begin after 0.3. LeapTime must not exceed 0.5.
        yield return Wait.Seconds(0.5f - QorPrincessBattleController2.LeapTime);
        princess.GoNormalSkill(QorPrincessBattleController2.Leap);
        yield return Wait.Seconds(QorPrincessBattleController2.LeapTime);
        princess.GoNormalSkill(QorPrincessBattleController2.Kick);

        // Without the put point there is no angle or power, so the turn goes on without a shot.
        if (Stage?.myPutSkillPreViewPrincess.Alive() is not { } put)
            yield break;
        // The angle rises from the Z axis towards Y: 0 gives (0, 0, 1), 30 gives about (0, 0.5,
        // 0.87) and 90 gives (0, 1, 0).
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(put.shotAngle));
        var direction = new Vector3(0, sin, cos);
        unit.SetNowMode(CharaMode.PreViewShot);
        unit.SetDir(direction);
        unit.SetDirMode(DirMode.MoveRight, false);
        unit.GoShotSkill();
        // Has to come before the impulse, which a kinematic body would not follow.
        Free(unit);
        unit.GetRigidbody()?.AddImpulse(direction * put.shotPower);
        if (put.tapSkillTime >= ShortestTime)
        {
            yield return Wait.Seconds(put.tapSkillTime);
            // The unit can have been stopped or beaten during the wait, and then gets no tap
            // skill.
            if (unit.IsRunning())
            {
                unit.SetNowMode(CharaMode.TapSkill);
                unit.GoTapSkill();
            }
        }
        if (put.endWaitTime >= ShortestTime)
            yield return Wait.Seconds(put.endWaitTime);
    }

    /// <summary>Most companions wait with a body that nothing moves.</summary>
    static void Free(QorPlayerBattleController2 unit)
    {
        if (unit.GetRigidbody() is { } body)
            (body.IsKinematic, body.UseGravity) = (false, true);
    }

    /// <summary>Those who hover stay where they are.</summary>
    bool HasToFall(QorPlayerBattleController2 unit) =>
        unit is not (QorPilotPlayerBattleController2 or QorFlightPlayerBattleController { useFlight: true })
        && Stage?.myPutSkillPreViewPlayer.Alive() is { } put && unit.Transform.Position.Y > put.Transform.Position.Y + LeastFall;

    IEnumerator Strike(QorPlayerBattleController2 unit)
    {
        // The modes of a real turn are set only if the stage asks for it: SecondSkill during the
        // attack, Standby after it.
        var isLikeBattle = Stage?.runSkillPreViewLikeBattle == true;
        if (isLikeBattle)
            unit.SetNowMode(CharaMode.SecondSkill);
        // As in a battle they come down again after a leap.
        unit.GetRigidbody()?.UseGravity = true;
        unit.GoNormalSkill();
        yield return AttackOf(unit);
        // Checked after the attack, when the leap is over. Over a put point at height 1 a unit at
        // 1.05 stays as it is, while one at 1.2 is let go and falls.
        if (HasToFall(unit))
            Free(unit);
        if (isLikeBattle)
            unit.SetNowMode(CharaMode.Standby);
    }

    IEnumerator StrikeBack()
    {
        // By index, with the count read anew on each pass, because the list can change while an
        // enemy's attack is waited for, and a foreach would then throw.
        for (var i = 0; i < field.Enemies.Count; i++)
        {
            // Some are gone after their skill, and foes would leap at nobody.
            if (!field.Party.Exists(unit => unit.Alive()?.IsRunning() == true))
                yield break;
            BringBack();
            if (field.Enemies[i].Alive() is not { } enemy)
                continue;
            // This attack isn't waited for, so the next enemy begins in the same frame.
            if (enemy.IsBuff2ndAttack())
            {
                enemy.GoBuff2ndAttack();
                continue;
            }
            enemy.GoNormalSkill();
            yield return IntervalOf(enemy);
        }
    }

    /// <summary>Whoever has left the picture, as after a long roll, is seen again when the foes answer.</summary>
    void BringBack()
    {
        // Nothing happens while the unit's target point is in the picture, with X between 0.07 and
        // 0.93 and Y between 0 and 1. X 0.5 stays, X 0.95 is brought back. A unit that isn't
        // running is left where it is.
        if (shown.Alive() is not { } unit || !unit.IsRunning() || Stage?.myPutSkillPreViewPlayer.Alive() is not { } put
            || battle.battleCameraScr.GetCamera().WorldToViewport(unit.GetTargetPoint()) is { X: > Edge and < 1 - Edge, Y: > 0 and < 1 })
        {
            return;
        }
        // Otherwise its speed would carry it out of the picture again.
        if (unit.GetRigidbody() is { IsKinematic: false } body)
            body.Stop();
        (unit.Transform.Position, unit.Transform.Rotation) = (put.Transform.Position, put.Transform.Rotation);
    }

    /// <summary>Puts all units back to where the turn began.</summary>
    public void Reset()
    {
        // A shown unit whose object was switched off during the turn is hung under its put point
        // again and shown, before the places are given out below.
        if (Stage?.myPutSkillPreViewPlayer.Alive() is { } put && shown.Alive() is { Object.ActiveSelf: false } hidden)
        {
            hidden.Transform.Parent = put.Transform;
            hidden.Object.SetActive(true);
            hidden.GetAvatar()?.ResetData();
        }
        // Undoes Free, so that a companion that hung still at the beginning does so again.
        shown.Alive()?.GetRigidbody()?.IsKinematic = isStill;
        // Must come before the loop: it changes entries of the party, and the places would
        // otherwise go to the form that is being hidden.
        TurnBack();
        var isLikeBattle = Stage?.runSkillPreViewLikeBattle == true;
        // The party can have become longer or shorter since Begin; only entries with a noted place
        // are moved.
        for (var i = 0; i < Math.Min(players.Count, field.Party.Count); i++)
        {
            if (field.Party[i].Alive() is not { } unit)
                continue;
            var place = players[i];
            // A unit that has grown would stand in the ground.
            var hasGrown = unit is QorPlayerBattleController2 player && player.CheckPowerUpSweets();
            // A collider that has grown from 1 to 1.6 lifts the unit by 0.6 above its old place.
            unit.Transform.Position = place.Position + (hasGrown ? new Vector3(0, HeightOf(unit) - place.Height, 0) : default);
            unit.Transform.Rotation = place.Rotation;
            if (isLikeBattle)
            {
                unit.SetNowMode(CharaMode.Standby);
                unit.ResetDirLockTime();
            }
            unit.SetDirMode(place.Direction, true);
        }
        for (var i = 0; i < Math.Min(enemies.Count, field.Enemies.Count); i++)
        {
            if (field.Enemies[i].Alive() is not { } enemy)
                continue;
            enemy.Transform.Position = enemies[i];
            // Otherwise the effects of one turn would still be at work in the next.
            enemy.ResetAllSkillBuff(true);
            if (enemy is QorEnemyBattleController2 actor)
                actor.NotifyReSetupPreView();
        }
        if (princess.Alive() is { } lady)
            (lady.Transform.Position, lady.Transform.Rotation) = (princessPlace.Position, princessPlace.Rotation);
        // Pies and helpers of each turn would pile up.
        foreach (var left in (ReadOnlySpan<List<QorBattleController2>>)[field.Items, field.Summons])
        {
            BattleField.Destroy(left);
            // Destroy is given the units only for their removal; emptying the list as well keeps
            // later loops from meeting destroyed ones.
            left.Clear();
        }
    }

    /// <summary>A unit that took another form gives its place back.</summary>
    void TurnBack()
    {
        // The owner takes the very index of its form, so the place noted for that index in Begin
        // still fits.
        for (var i = 0; i < field.Party.Count; i++)
        {
            if (field.Party[i] is not QorPlayerBattleController2 form || form.GetTransformOwnerPlayerBattleController() is not { } owner
                || owner == form)
            {
                continue;
            }
            form.Object.SetActive(false);
            field.Party[i] = owner;
            // One form is turned back per call, and the search ends there.
            return;
        }
    }

    /// <summary>
    /// Units other than players give 0, so they are never lifted for growth.
    /// </summary>
    static float HeightOf(QorBattleController2 unit) => unit is QorPlayerBattleController2 player ? player.GetColliderHeight() : 0;
}
