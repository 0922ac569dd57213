/*
 * Brings the winners to the princess, lets them celebrate and signals through IsOver when the
 * result windows may come. Victory calls Begin when it records the win, later starts RunToPrincess
 * as a routine and waits for IsOver, which a touch can set early through TryEnd. Such a touch
 * doesn't stop the routine; Victory does that itself when another wave follows. Guests appear in
 * routines of their own beside the main one.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

/// <summary>The winners run to the princess and rejoice with her, and guests of the stage with them.</summary>
internal sealed class VictoryRun(QorBattleManager battle)
{
    /// <summary>
    /// The two waits after the start in RunToPrincess, 0.24 and 0.56, add up to this; change them
    /// together.
    /// </summary>
    const float RunTime = 0.8f;

    /// <summary>Distance from which units no longer run in.</summary>
    const float LongestRun = 25;

    /// <summary>
    /// Added to X where the player's own unit starts; PlaceOf doesn't use it.
    /// </summary>
    const float LeaderStep = 2;

    readonly BattleField field = battle.Field;

    /// <summary>From now on a touch ends it; before that, there was nothing to see yet.</summary>
    bool mayEnd;

    /// <summary>The windows may come. The party goes on behind them.</summary>
    public bool IsOver { get; private set; }

    /// <summary>
    /// A run that ends by itself leaves mayEnd true. Without this call, a touch after the next
    /// victory would end a run that has not begun.
    /// </summary>
    public void Begin() => mayEnd = false;

    /// <summary>False when a touch means something else, as nobody runs yet.</summary>
    public bool TryEnd()
    {
        // Succeeds once per run; on a further touch Victory goes on to its own handling.
        if (!mayEnd)
            return false;
        (mayEnd, IsOver) = (false, true);
        return true;
    }

    public IEnumerator RunToPrincess()
    {
        // May still be true from an earlier wave, and Victory waits on it as soon as the routine
        // is started, so it is cleared before the first yield.
        IsOver = false;
        if (field.Princess.Alive() is not { } princess)
        {
            // Each way out has to set this, or Victory would wait until the player touches.
            IsOver = true;
            yield break;
        }
        // Guests are placed relative to this position, so it is set before they are started.
        princess.Transform.Position = princess.Transform.Position with { X = 1 };
        princess.SetNowMode(CharaMode.Win);
        var isRevived = battle.BattleRules.BringsFallenBack;
        var leader = SetOff(princess.Transform.Position.Z, isRevived);

        mayEnd = true;
        var guests = field.Waves.Alive()?.victoryGuestSupporters.Length ?? 0;
        // Separate routines, so that a guest's delay or loading doesn't hold up the party.
        for (var i = 0; i < guests; i++)
            battle.StartRoutine(nameof(BringGuest), BringGuest(i));
        yield return Wait.Seconds(0.24f);
        if (princess.Alive()?.IsWinRotationEnable() == true)
            princess.SetDirMode(DirMode.Front, false);
        yield return Wait.Seconds(0.56f);

        foreach (var unit in field.Party)
            unit.Alive()?.SetDirMode(DirMode.Front, false);
        // A win that broke the stage's rule still has the run, but no winning skills, guest wait
        // or voice.
        if (!battle.Victory.Counts)
        {
            // Nobody rejoices over the heels of a thief.
            field.Princess.Alive()?.GoLoseSkill();
            yield return Wait.Seconds(battle.victoryJoyTime);
            IsOver = true;
            yield break;
        }
        field.Princess.Alive()?.ShowMood(battle.princessYoroPrefab, new(-5, 0, 0), 3.6f);
        // The number of entries counts here, even if one of them has no asset and never appears.
        if (guests > 0 && field.Waves.Alive() is { victoryGuestWaitTime: >= 0.001f } waves)
            yield return Wait.Seconds(waves.victoryGuestWaitTime);
        QorPrincessVoiceManager.Instance.Alive()?.PlayBattleWinVoice(1, 1);
        yield return Wait.Seconds(0.1f);

        // The leader begins half a second ahead, and the loop below leaves it out so that it
        // doesn't start twice. Without a leader this wait is dropped.
        if (leader.Alive()?.IsRunning() == true)
        {
            leader!.GoStageWinSkill();
            yield return Wait.Seconds(0.5f);
        }
        // Works on a copy, so the party may change while skills start. When the rules bring the
        // fallen back, units that aren't running join in too.
        foreach (var unit in field.Party.ToArray())
        {
            if (unit.Alive() is QorPlayerBattleController2 player && player != leader && (isRevived || player.IsRunning()))
                player.GoStageWinSkill();
        }
        foreach (var pet in field.Pets.ToArray())
        {
            if (pet.Alive() != null && (isRevived || pet.GetParentBattleController()?.IsRunning() == true))
                pet.GoWinSkill();
        }
        yield return Wait.Seconds(battle.victoryJoyTime);
        IsOver = true;
    }

    /// <summary>Lets a guest appear who celebrates with the party.</summary>
    public IEnumerator BringGuest(int index)
    {
        if (field.Waves.Alive() is not { } waves || field.Princess.Alive() is not { } princess
            || waves.victoryGuestSupporters.ElementAtOrDefault(index) is not { } guest || string.IsNullOrEmpty(guest.guestAssetName))
        {
            yield break;
        }
        // Fixed before the delay, so the guest doesn't follow a princess who moves meanwhile.
        var place = princess.Transform.Position + guest.position;
        // The index keeps the names apart, because the avatar is looked up by name once it has
        // been created.
        var name = "win_supporter_" + index;
        if (guest.popDelayTime >= 0.001f)
            yield return Wait.Seconds(guest.popDelayTime);
        yield return battle.StartRoutine(QorAvatarManager.Instance.CreateAssetBundleAvatar(waves.Object, name, guest.guestAssetName, place,
            Maths.Euler(0, 90, 0), true));
        if (QorAvatarManager.Instance.GetAvatar(name, true) is not { } avatar)
            yield break;

        avatar.SetScale(guest.scale);
        avatar.GetSkillManager()?.SetSkillScale(guest.scale);
        battle.AddBattleObject(avatar.Object, UnitType.VictoryGuest);
        if (guest.popMode == QorWaveStage.VictoryGuestPopMode.FadeIn)
        {
            // Order matters: alpha goes to 0 first, and only then towards 1.
            avatar.SetAlphaAnimation(0, 0, false);
            avatar.SetAlphaAnimation(1, 1, false);
        }
        if (!string.IsNullOrEmpty(guest.victorySkillName))
            avatar.GetBattleController()?.GoDirectSkill(guest.victorySkillName);
    }

    /// <summary>Returns the player's own unit.</summary>
    QorPlayerBattleController2? SetOff(float princessZ, bool isRevived)
    {
        // Stays null if no unit that sets off has the avatar name "player".
        QorPlayerBattleController2? leader = null;
        var lineY = field.Stage.Alive()?.playerComaAreaObject.Alive()?.Transform.Position.Y ?? 0;
        // Counts only units that set off, so those skipped leave no gap in the line-up.
        var place = 0;
        foreach (var entry in field.Party.ToArray())
        {
            if (entry.Alive() is not QorPlayerBattleController2 unit || !isRevived && !unit.IsRunning())
                continue;
            if (!unit.Object.Active)
            {
                unit.Object.SetActive(true);
                // A unit that died in its other form returns in its own.
                if (unit.GetTransformOwnerPlayerBattleController() is { } owner && owner != unit)
                {
                    // The rest of the loop must work on the owner, as that is the unit that runs
                    // in.
                    unit.StartTransform(false, null, 0);
                    unit = owner;
                }
            }
            Rise(unit);
            var isLeader = unit.GetAvatar()?.avatarName == "player";
            if (isLeader)
                leader = unit;

            var at = unit.Transform.Position;
            var away = at.Z - princessZ;
            // Everyone has the same time to run, so a long way is cut short: a unit 60 away starts
            // 25 to 35 away on the same side, while one 20 away keeps its Z.
            if (MathF.Abs(away) > LongestRun)
                at.Z = princessZ + MathF.CopySign(LongestRun + Rand.Aside.Range(0f, 10), away);
            at.Y = lineY + HeightOf(unit) - 0.75f;
            if (isLeader)
                at.X += LeaderStep;
            unit.SetWinStartPosition(at);
            unit.GetMyPet()?.RedyForWinningRun();

            // The target is worked out for the same RunTime that the move below gets.
            unit.SetShotWaitPosition(unit.GetWinTargetPosition(PlaceOf(unit, place, lineY, princessZ), RunTime));
            unit.ResetDirLockTime();
            unit.MoveShotWaitPosition(RunTime);
            place++;
        }
        return leader;
    }

    static void Rise(QorPlayerBattleController2 unit)
    {
        unit.GetAvatar()?.ResetFace();
        // Collisions and physics are switched off before the unit is moved by position, so that
        // neither pushes it off its way.
        unit.SetColliderHit(false);
        unit.GetRigidbody()?.IsKinematic = true;
        // Asked once, before the calls that end the death, so that both branches below rest on the
        // same answer.
        var hasFallen = unit.IsDead();
        if (hasFallen)
            unit.ReleaseDeadSKill();
        unit.SetNowMode(CharaMode.Win);
        if (hasFallen)
            unit.EndDeathSkill();
        else
            unit.ForceStopSkill();
    }

    /// <summary>Height of the unit's middle above the ground.</summary>
    static float HeightOf(QorPlayerBattleController2 unit)
    {
        // Without a capsule the unit ends up 0.75 below the line, since SetOff subtracts that from
        // the result.
        if (unit.GetAvatar()?.Get<CapsuleCollider>() is not { } body)
            return 0;
        var height = body.Height - body.Center.Y;
        return unit.powerUpSweets ? height * unit.GetPowerUpScale() : height;
    }

    /// <summary>Places the winners alternately before and behind the princess, each pair a step further back.</summary>
    static Vector3 PlaceOf(QorPlayerBattleController2 unit, int place, float lineY, float princessZ)
    {
        // A place of its own takes X as it stands, but Z counted from the princess.
        if (unit.GetStageWinPlace() is { } own)
            return new(own.X, lineY, princessZ + own.Z);
        // Integer division forms the pairs. With a scale of 1, places 0 to 4 get X 0, 0, -1, -1,
        // -2 and Z +2, -2, +3.5, -3.5, +5 from the princess.
        var step = 1.5f * ((place + 1) / 2);
        return new(-unit.Transform.WorldScale.Z * (place / 2), lineY, princessZ + (place % 2 == 0 ? 2 + step : -0.5f - step));
    }
}
