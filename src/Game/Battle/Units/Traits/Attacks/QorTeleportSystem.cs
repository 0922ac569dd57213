using System.Collections;

namespace Vantoria.Game.Battle.Units.Traits.Attacks;

/// <summary>Lets a unit vanish and appear elsewhere. The unit starts the steps as a routine of its own, best as a step of its attack.</summary>
public class QorTeleportSystem : UnitPart
{
    public string startMoveSkillName = "", endMoveSkillName = "";

    /// <summary>Seconds.</summary>
    public float teleportTime = 0.5f, fadeOutTime = 0.25f, fadeInTime = 0.1f;

    /// <summary>Seconds from the start of the fade-in until the unit may go on.</summary>
    public float fadeInWait;

    public Vector3 offsetPos;

    /// <summary>The offset does not turn with the unit.</summary>
    public bool useAsGlobal;

    /// <summary>The offset does not grow with the unit.</summary>
    public bool ignoreScale;

    public TeleportType type;

    /// <summary>Kinds of enemies that hide behind their weak points.</summary>
    public List<int> invalidWeakPointEnemyIDList =
    [
        8040, 8041, 8042, 8043, 8540, 8541, 108040, 108041, 108042, 108043, 167040, 167042, 622040, 622041, 622043, 622044,
    ];

    [Passing]
    TeleportState state;
    QorBattleController2? ownerBC, targetBC;

    public enum TeleportType
    {
        ToOffset = 0,
        ToTarget = 1,
        ToTargetWeak = 2,
        ToPosition = 3,
    }

    public enum TeleportState
    {
        Default = 0,
        Ready = 1,
        Moving = 2,
        End = 3,
    }

    public TeleportState State => state;

    public void Init(QorBattleController2? owner) => ownerBC = owner;

    public void SetTarget(QorBattleController2? target) => targetBC = target;

    protected override void CreationStep() => Init(Unit);

    void ReadyFotTeleport()
    {
        if (ownerBC.Alive() is not { } owner)
            return;
        state = TeleportState.Ready;
        owner.FixedLeftRightTransform();
        if (targetBC == null)
            targetBC = QorSkillPoolManager.Instance.Alive()?.GetBattleController(owner.GetEnemyTargetID());
    }

    Vector3 GetTeleportPosition()
    {
        if (ownerBC.Alive() is not { } owner)
            return Vector3.Zero;
        var place = type switch
        {
            TeleportType.ToTarget => owner.GetEnemyTargetPoint() with { X = 0 },
            TeleportType.ToTargetWeak when targetBC.Alive() is { } target =>
                target.GetAimTransform(owner.Transform.Position, invalidWeakPointEnemyIDList).Position,
            _ => owner.Transform.Position,
        };
        var offset = offsetPos;
        var scale = ignoreScale ? 1 : owner.GetAvatar()?.GetScale() ?? 1;
        offset.Y *= scale;
        offset.Z *= useAsGlobal || owner.CheckRightDirection() ? scale : -scale;
        return place + offset;
    }

    /// <summary>Teleports to the place that the type selects, calculated when the unit has vanished.</summary>
    public IEnumerator GoTeleport() => Go(null);

    public IEnumerator GoTeleport(Vector3 pos) => Go(pos);

    void EndTeleport()
    {
        targetBC = null;
        state = TeleportState.End;
    }

    IEnumerator Go(Vector3? goal)
    {
        if (ownerBC.Alive() is not { } owner)
            yield break;
        try
        {
            yield return owner.Attack.WaitHitStop();
            ReadyFotTeleport();
            state = TeleportState.Moving;
            owner.GoDirectSkill(startMoveSkillName, false, false);
            owner.Attack.SetVisible(false, fadeOutTime);
            yield return Wait.Seconds(goal == null ? fadeOutTime : fadeOutTime + teleportTime);

            owner.Transform.Position = goal ?? GetTeleportPosition();
            owner.GoDirectSkill(endMoveSkillName, false, false);
            if (goal == null)
                yield return Wait.Seconds(teleportTime);
            owner.Attack.SetVisible(true, fadeInTime);
            yield return Wait.Seconds(fadeInWait);
        }
        finally
        {
            // Callers wait for the teleport's end, so it is reported also after a cancel.
            owner.Alive()?.Attack.SetVisible(true, fadeInTime);
            EndTeleport();
        }
    }
}
