using System.Collections;
using Vantoria.Engine.Physics;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>
/// A jelly on the water. Whoever flies into it while it floats pushes it one place on; aground it does not budge. Where the ebb sets it down, it stings.
/// </summary>
public class DriftingJelly : QorGimmickBattleController2, ITidal
{
    const string GoalKey = "drifts_to";

    /// <summary>Seconds until the sting has been felt.</summary>
    const float StingTime = 1.1f;

    /// <summary>From one place to the next, and how fast it gets there.</summary>
    public float place = 1.9f, speed = 4.5f;

    /// <summary>It drifts no farther, counted from the middle of its wave.</summary>
    public float first, last;

    /// <summary>How far around its middle it covers somebody, and how high it then sits.</summary>
    public float reach = .95f, seat = 1.05f;

    public OnTheTide? swims;

    /// <summary>They fold up below it where it sits on the sand.</summary>
    public Transform? arms;

    /// <summary>How high it is when they hang freely, and what is left of them aground.</summary>
    public float armsLength = .75f, folded = .22f;

    public string stingsSkillName = "", driftsSkillName = "", stuckSkillName = "";

    float? goal;

    /// <summary>Speed along the stage of somebody who has just flown into it.</summary>
    [Passing]
    float? pushed;

    [Lasts("pushed_at")]
    int pushedAt = -1;

    QorBattleController2? below;

    /// <summary>Skills would push it where nobody wants it.</summary>
    internal override bool TakesBlows => false;

    internal bool IsAfloat => TidalWaveStage.Tide.Alive()?.IsHigh == true;

    protected override void FrameStep()
    {
        base.FrameStep();
        if (pushed is { } way)
            Push(way);
        swims.Alive()?.ground = below.Alive()?.IsDead() == false ? seat : 0;
        if (goal is not { } to || IsInHitStop())
            return;
        var at = Transform.Position;
        var (left, step) = (to - at.Z, speed * Time.Frame);
        if (MathF.Abs(left) <= step)
            goal = null;
        Transform.Position = at with { Z = goal == null ? to : at.Z + MathF.CopySign(step, left) };
    }

    /// <summary>After its clips, which move the arms too.</summary>
    protected override void LateStep()
    {
        base.LateStep();
        var length = Math.Clamp(Transform.Position.Y / armsLength, folded, 1);
        arms.Alive()?.LocalScale = new(1, length, 1);
    }

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower) => QorDamageData.Refused(NotifyBlockType.None);

    protected override void ContactStep(Contact c)
    {
        base.ContactStep(c);
        if (QorBattleManager.Instance.Alive()?.nowShotPlayer.Alive() is { nowMode: CharaMode.Shot } thrown && thrown.Object == c.Object)
            pushed ??= -c.RelativeVelocity.Z;
    }

    /// <param name="speed">Of whoever flies into it; below 0 to the left.</param>
    internal void Push(float speed)
    {
        pushed = null;
        var turn = QorBattleManager.Instance.battleTurn;
        if (pushedAt == turn)
            return;
        pushedAt = turn;
        if (IsAfloat)
            goal = PlaceAfter(speed < 0 ? -1 : 1);
        GoDirectSkill(IsAfloat ? driftsSkillName : stuckSkillName, false, false);
    }

    public bool Awaits(TideClock tide) => tide.HasFallen && WhoIsBelow() != null;

    public IEnumerator MeetTide(TideClock tide)
    {
        below = tide.IsHigh ? null : WhoIsBelow();
        if (!tide.HasFallen || below.Alive() is null)
            yield break;
        GoDirectSkill(stingsSkillName, false, false);
        yield return Wait.Seconds(StingTime);
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        QorBattleResume.Instance.Alive()?.SetFloat(key + GoalKey, goal ?? Transform.Position.Z);
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        if (QorBattleResume.Instance.Alive() is { } store)
            Transform.Position = Transform.Position with { Z = store.GetFloat(key + GoalKey) };
    }

    public override void AfterRecoverySkillUse() => below = IsAfloat ? null : WhoIsBelow();

    /// <summary>It does not drift past the last one whom it can still sit down on.</summary>
    /// <param name="side">1 to the right, -1 to the left.</param>
    float PlaceAfter(float side)
    {
        var (middle, from) = (TidalWaveStage.Tide!.Transform.Position.Z, goal ?? Transform.Position.Z);
        var farthest = QorBattleManager.Instance.enemyUnits.Where(unit => unit.Alive()?.IsDead() == false)
            .Select(unit => (unit!.Transform.Position.Z - from) * side).Where(ahead => ahead > -reach).DefaultIfEmpty(place).Max();
        return Math.Clamp(from + side * Math.Clamp(farthest, 0, place), middle + first, middle + last);
    }

    QorBattleController2? WhoIsBelow()
    {
        foreach (var unit in QorBattleManager.Instance.enemyUnits)
        {
            if (unit.Alive() is { } foe && !foe.IsDead() && MathF.Abs(foe.Transform.Position.Z - Transform.Position.Z) < reach)
                return foe;
        }
        return null;
    }
}
