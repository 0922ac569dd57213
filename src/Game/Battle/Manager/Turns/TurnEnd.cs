using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;
using CameraMode = Vantoria.Game.Battle.Cameras.QorBattleCameraFocusInfo.CameraMode;

namespace Vantoria.Game.Battle.Manager;

/// <summary>Effects that no blow starts but the end of a side's turn, and how long the turn has to last.</summary>
[Passing]
internal sealed class TurnEnd(QorBattleManager battle)
{
    /// <summary>Between the same effect on one unit and on the next.</summary>
    public const float NextUnitTime = 0.1f;

    const float ShortestSkill = 0.3f, LongestSkill = 3;

    readonly BattleField field = battle.Field;

    /// <summary>The turn may not end before this moment: what was dropped needs time to be seen.</summary>
    public float Earliest { get; private set; }

    public void Begin() => Earliest = Time.Now;

    /// <summary>The turn lasts at least so many seconds from now on.</summary>
    public void Delay(float seconds) => Earliest = MathF.Max(Earliest, Time.Now + seconds);

    public IEnumerator PlayEffects(TurnEndBuffUnitType side)
    {
        var units = UnitsOf(side).FindAll(unit => unit.Alive()?.IsRunning() == true && unit.buffStatus.Exists(HasSkill));
        if (units.Count == 0)
            yield break;
        yield return Wait.Seconds(battle.turnEndBuffStartTime);
        // One sees on whom each of them begins, so the next one need not wait for its end.
        var playing = new List<Routine?>();
        foreach (var unit in units)
        {
            if (playing.Count > 0)
                yield return Wait.Seconds(NextUnitTime);
            playing.Add(battle.StartRoutine(nameof(PlayEffectsOf), PlayEffectsOf(unit, side)));
        }
        foreach (var skills in playing)
            yield return skills;
        yield return Pause(battle.turnEndBuffEndWaitTime);
    }

    internal IEnumerator PlayEffectsOf(QorBattleController2 unit, TurnEndBuffUnitType side)
    {
        if (unit.Alive() is null)
            yield break;
        var isSeen = false;
        // The skills may take buffs away or bring new ones.
        foreach (var type in unit.buffStatus.ConvertAll(buff => buff.buffType))
        {
            if (unit.GetBuff(type) is not { } buff || !IsDue(unit, buff))
                continue;
            if (unit.IsRunning() && HasSkill(buff))
            {
                if (!isSeen)
                    ShowWithSide(unit, side);
                isSeen = true;
                yield return Play(unit, buff);
            }
            if (unit.Alive()?.IsRunning() != true)
                yield break;
            if (buff.CheckEndTurnImmediate())
                unit.DeleteSkillBuff(buff, true);
        }
    }

    /// <summary>The last of the turn. What members still do then, none of the foes answers.</summary>
    public IEnumerator TellParty()
    {
        foreach (var entry in field.Party.ToArray())
        {
            if (entry.Alive() is not { } unit)
                continue;
            unit.NotifyTurnEnd();
            battle.isInBattleTime = false;
            yield return battle.StepsOf(unit, unit.WaitForTurnEndProcess());
        }
    }

    /// <summary>Some units draw strength from what weakens them.</summary>
    public IEnumerator AbsorbEffects(TurnEndBuffUnitType side)
    {
        foreach (var entry in UnitsOf(side).ToArray())
        {
            if (entry.Alive() is { isAbsorptionDeBuf: true, buffStatus.Count: > 0 } unit && unit.IsRunning())
                yield return battle.StepsOf(unit, unit.CheckAndGoAbsorptionSkill());
        }
    }

    /// <summary>
    /// Before a wave is left: what would heal friends at the end of the turn, which never comes, or would lie there for the next one.
    /// </summary>
    public IEnumerator ServeSecondHelpings()
    {
        var isServed = false;
        foreach (var unit in field.Party)
        {
            if (!IsHurt(unit) || unit.GetBuff(BuffType.Regenerator) is not { } helping)
                continue;
            battle.StartRoutine(Play(unit, helping));
            isServed = true;
        }
        foreach (var entry in field.Items.ToArray())
        {
            if (entry.Alive() is not QorItemBattleController2 { isHit: false, giver: QorBattleController2 giver } item
                || field.Party.FindAll(unit => unit != giver && IsHurt(unit)).MinBy(unit => unit.GetHpPercent()) is not { } friend)
                continue;
            item.GiveTo(friend);
            isServed = true;
            // The next one may be for somebody else.
            yield return Wait.Seconds(NextUnitTime);
        }
        if (isServed)
            yield return Wait.Seconds(ShortestSkill);

        static bool IsHurt(QorBattleController2? entry) => entry.Alive() is { } unit && unit.IsRunning() && unit.GetHpPercent() < 1;
    }

    List<QorBattleController2> UnitsOf(TurnEndBuffUnitType side) => side switch
    {
        TurnEndBuffUnitType.Enemy => field.Enemies,
        TurnEndBuffUnitType.Supporter => field.Supporters,
        _ => field.Party,
    };

    static bool HasSkill(QorBuff2 buff) => !string.IsNullOrEmpty(buff.buffTurnEndSkillName);

    /// <summary>Whether an effect acts at the end of this turn; some act only in certain turns.</summary>
    static bool IsDue(QorBattleController2 unit, QorBuff2 buff) => buff.buffType switch
    {
        BuffType.IronHeartDamage =>
            unit.GetReviveController() is { isIronHeartEnemy: true } revives && !revives.GetIronHeartAfter() && revives.GetIronHeartNow(),
        BuffType.Explosion => buff.restTurn == 1,
        _ => true,
    };

    static void ShowWithSide(QorBattleController2 unit, TurnEndBuffUnitType side) => unit.AdjustBattleCamera(
        side == TurnEndBuffUnitType.Enemy ? CameraMode.AllEnemyAndCharacter : CameraMode.AllPlayerAndCharacter,
        0.3f, 0, null, false, false, Qor2DCameraController.EndLimitMode.None, false);

    static IEnumerator Play(QorBattleController2 unit, QorBuff2 buff)
    {
        var skill = unit.mySkillManager.Alive()?.ExecParallelAssetPoolSkill(unit.GetTargetPoint(), Quaternion.Identity, 0, 0,
            buff.buffTurnEndSkillName, buff.BuffValue, buff.GetAttributeType(), PartsType.Body, false, 1, 0, Chance.Sure, 0, false);
        if (skill.Alive()?.Get<QorSkill2>() is { } running)
            yield return Wait.Seconds(Math.Clamp(running.intervalTime, ShortestSkill, LongestSkill));
    }
}
