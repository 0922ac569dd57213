/*
 * Slides a block between two ends while PartyWatch reports a flight. ContactStep flips moveSelect
 * when a player unit touches it, and SetNextMove makes the present position the new start, from
 * which FrameStep advances elapsed. Names in enterBlockAreaPlayers keep one touch from counting
 * again until ForgetThoseAway finds that unit out of range. Resume and Recovery keep the end, the
 * place and these names, but not the elapsed time.
 */
using Vantoria.Engine.Physics;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>A block between two ends. A hit sends it to the other end; it slides only while a unit flies.</summary>
public class QorMoveBlockGimmick : QorGimmickBattleController2
{
    public MoveSelect moveSelect;

    /// <summary>The sliding node, with its colliders.</summary>
    public Transform? moveBlockRoot;

    /// <summary>The ends, in the same space.</summary>
    public Transform? goToPosition1, goToPosition2;

    /// <summary>Seen while it is on its way to the first end, or to the second.</summary>
    public SceneObject? sign1, sign2;

    /// <summary>Seconds from one end to the other.</summary>
    public float second = 3.3f;

    /// <summary>Distance that a unit must have left before its next hit counts.</summary>
    public float blockAreaRadius = 2;

    /// <summary>
    /// Object names of units whose hit has counted and which are still near; Resume stores them as
    /// one string, joined by commas.
    /// </summary>
    readonly List<string> enterBlockAreaPlayers = [];

    Vector3 start;
    float elapsed, duration;

    public enum MoveSelect
    {
        MOVE1 = 0,
        MOVE2 = 1,
    }

    protected override Layer? ColliderLayer => Layer.Default;

    Transform? Goal => (moveSelect == MoveSelect.MOVE1 ? goToPosition1 : goToPosition2).Alive();

    protected override void StartStep()
    {
        base.StartStep();
        disablePlayerHitAttack = true;
        SetNextMove();
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        ForgetThoseAway();
        if (IsInHitStop())
            return;
        // After a flight the rest of the way becomes a new slide; that sets elapsed to 0, so it
        // happens once per flight.
        if (PartyWatch.Now != PartyMoment.Flies)
        {
            // Each shot moves it on from where it stands.
            if (elapsed > 0)
                SetNextMove();
            return;
        }
        // duration is 0 when the block stands at its goal or both ends coincide, and the division
        // below needs it above 0.
        if (moveBlockRoot.Alive() is not { } block || Goal is not { } goal || duration <= 0)
            return;
        elapsed = Math.Min(elapsed + Time.Frame, duration);
        var share = elapsed / duration;
        // Eases in and out: a quarter of the time gives 0.0625 * 2.5, about 0.16 of the way, and
        // half the time gives exactly half.
        block.LocalPosition = Maths.Lerp(start, goal.LocalPosition, share * share * (3 - 2 * share));
    }

    protected override void ContactStep(Contact c)
    {
        base.ContactStep(c);
        // Touches before the battle proper, by anything but a player unit, or by a unit still on
        // the list change nothing.
        if (QorBattleManager.Instance.Alive()?.battleState is null or QorBattleManager.BattleState.None or QorBattleManager.BattleState.Init
            or QorBattleManager.BattleState.Enter
            || QorSkillPoolManager.Instance.GetBattleController(c.Object.Id) is not { myUnitType: UnitType.Player } unit
            || enterBlockAreaPlayers.Contains(unit.Object.Name))
        {
            return;
        }
        enterBlockAreaPlayers.Add(unit.Object.Name);
        moveSelect = moveSelect == MoveSelect.MOVE1 ? MoveSelect.MOVE2 : MoveSelect.MOVE1;
        SetNextMove();
    }

    public override void ResetData()
    {
        base.ResetData();
        SetMuteki(true);
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        if (QorBattleResume.Instance.Alive() is not { } store || moveBlockRoot.Alive() is not { } block)
            return;
        store.SetInt(key + "moveSelect", (int)moveSelect);
        store.SetFloat(key + "moveBlock_y", block.LocalPosition.Y);
        store.SetFloat(key + "moveBlock_z", block.LocalPosition.Z);
        store.SetString(key + "enterPlayers", string.Join(',', enterBlockAreaPlayers));
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        if (QorBattleResume.Instance.Alive() is not { } store || moveBlockRoot.Alive() is not { } block)
            return;
        moveSelect = (MoveSelect)store.GetInt(key + "moveSelect");
        block.LocalPosition = block.LocalPosition with { Y = store.GetFloat(key + "moveBlock_y"), Z = store.GetFloat(key + "moveBlock_z") };
        enterBlockAreaPlayers.Clear();
        enterBlockAreaPlayers.AddRange((store.GetString(key + "enterPlayers") ?? "").Split(',', StringSplitOptions.RemoveEmptyEntries));
        // Comes last, since it reads the restored end and place; the remaining way starts again
        // from a standstill.
        SetNextMove();
    }

    void SetNextMove()
    {
        sign1.Alive()?.SetActive(moveSelect == MoveSelect.MOVE1);
        sign2.Alive()?.SetActive(moveSelect == MoveSelect.MOVE2);
        if (moveBlockRoot.Alive() is not { } block || Goal is not { } goal)
            return;
        var whole = Vector3.Distance(goToPosition1!.LocalPosition, goToPosition2!.LocalPosition);
        (start, elapsed) = (block.LocalPosition, 0);
        // Time in proportion to the distance left: with ends 10 apart and second at 3.3, a block 4
        // from its goal needs 1.32 seconds.
        duration = whole > 0 ? second * Vector3.Distance(start, goal.LocalPosition) / whole : 0;
    }

    void ForgetThoseAway()
    {
        if (enterBlockAreaPlayers.Count == 0 || moveBlockRoot.Alive() is not { } block)
            return;
        // Backwards, so that RemoveAt doesn't shift names that are yet to be checked.
        for (var i = enterBlockAreaPlayers.Count - 1; i >= 0; i--)
        {
            if (!IsNear(enterBlockAreaPlayers[i], block.Position))
                enterBlockAreaPlayers.RemoveAt(i);
        }
    }

    bool IsNear(string name, Vector3 block)
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return false;
        foreach (var unit in battle.playerUnits)
        {
            if (IsIt(unit))
                return true;
        }
        // Whom a dress calls for one flight is not in the party's list.
        return IsIt(battle.nowShotPlayer);

        // X is left out, so only height and Z count; with a radius of 2 and a unit's own of 0.5,
        // its name stays up to a distance of 2.5.
        bool IsIt(QorBattleController2? unit) => unit != null && unit.Object.Name == name
            && ((unit.Transform.Position - block) with { X = 0 }).Length() <= blockAreaRadius + unit.GetTargetRadius();
    }
}
