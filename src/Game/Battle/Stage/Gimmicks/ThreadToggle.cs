namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>
/// One end of a thread that runs over the eyes of needles. Knocked off, it lets the other end go, and down comes whatever hangs there: a thing of the
/// stage, or one of the Hush.
/// </summary>
public class ThreadToggle : OneEachThrow
{
    /// <summary>Seen while it holds.</summary>
    public SceneObject? thread;

    /// <summary>The last length of it, which swings from the last eye, and its lower end.</summary>
    public Transform? hanging, end;

    /// <summary>Null where one of the Hush hangs.</summary>
    public QorGimmickBattleController2? holds;

    /// <summary>Strikes whoever stands where it lands.</summary>
    public string landsSkillName = "";

    /// <summary>A battle that is taken up again does not let it fall once more.</summary>
    public override void GoDeadSkill()
    {
        base.GoDeadSkill();
        if (holds.Alive() is { } load && !load.IsDead())
            load.SetGimmickDead();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        thread.Alive()?.SetActive(!IsDead());
    }

    public override void AfterRecoverySkillUse() => thread.Alive()?.SetActive(!IsDead());

    /// <summary>What hung on it has come down there.</summary>
    internal void Lands(Vector3 place) => GetSkillManager()?.StartBlow(landsSkillName, place, Transform.Rotation,
        new(GetTopOwnerID(), GetID(), GetAtkPower(), GetAtkAttribute(), GetAtkCriticalPower(), GetAtkHitRitu(), 0));
}
