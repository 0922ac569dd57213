namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>
/// One end of a thread that runs over the eyes of needles. Knocked off, it lets the other end go, and down comes whatever hangs there: a thing of the
/// stage, or one of the Hush.
/// </summary>
public class ThreadToggle : QorGimmickBattleController2
{
    /// <summary>Seen while it holds.</summary>
    public SceneObject? thread;

    /// <summary>The last length of it, which swings from the last eye, and its lower end.</summary>
    public Transform? hanging, end;

    /// <summary>Null where one of the Hush hangs.</summary>
    public QorGimmickBattleController2? holds;

    /// <summary>Strikes whoever stands where it lands.</summary>
    public string landsSkillName = "";

    /// <summary>The turn in which it was knocked off.</summary>
    int offAt = -1;

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        if (landsSkillName != "")
            abnames.Add(landsSkillName);
    }

    /// <summary>Only a unit that flies into it knocks it off, and only one with each throw: which one is the question.</summary>
    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower) =>
        addDamageData.TopAssailantBc.Alive()?.nowMode is CharaMode.Shot or CharaMode.HitSkill && !IsAnotherOff()
            ? base.execDamage(GetMaxHp(), 0, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI, addDamageData, 0)
            : QorDamageData.Refused(NotifyBlockType.None);

    /// <summary>A battle that is taken up again does not let it fall once more.</summary>
    public override void GoDeadSkill()
    {
        base.GoDeadSkill();
        offAt = QorBattleManager.Instance.battleTurn;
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

    bool IsAnotherOff()
    {
        var battle = QorBattleManager.Instance;
        foreach (var unit in battle.gimmickUnits)
        {
            if (unit is ThreadToggle other && other.offAt == battle.battleTurn)
                return true;
        }
        return false;
    }
}
