/*
 * Creates the parts of a unit, links them to it, and breaks, hides or removes them by group.
 * CreationStep calls CreateParts for each group; that makes a unit from each part's asset, and
 * AddPart ties it to its node, its owner and the battle. Code that treats all groups alike walks
 * PartGroups, which passes over missing ones, while code that needs one group asks PartGroup,
 * which gives null for an unknown number.
 */
namespace Vantoria.Game.Battle.Units;

/// <summary>The breakable parts of a big unit; each part's object is a unit of its own.</summary>
public partial class QorBattleController2
{
    /// <summary>
    /// The index is the group number less one, and the length bounds the loops over groups. A
    /// further group needs an entry here as well as a case in PartGroup.
    /// </summary>
    static readonly PartsType[] partsOfGroups = [PartsType.Parts1, PartsType.Parts2, PartsType.Parts3];

    /// <summary>The existing part groups, in order.</summary>
    internal PartGroupWalk PartGroups => new(this);

    public void DestroyPartsObject()
    {
        foreach (var group in PartGroups)
        {
            foreach (var part in group.partsObjects ?? [])
            {
                Destroy(part.GetBattleController()?.Object);
                // The link is cleared too, so that the part does not go on pointing to a destroyed
                // unit.
                part.SetBattleController(null);
            }
        }
    }

    /// <summary>Breaks parts again that were broken when the battle was interrupted.</summary>
    public void RecoveryPartsDead()
    {
        // Counts numbers instead of walking PartGroups, because the number is needed below to find
        // the weak point.
        for (var no = 1; no <= partsOfGroups.Length; no++)
        {
            // A group without maximum hit points is passed over, whatever IsDead says of it.
            if (PartGroup(no) is not { hpMaxPower: > 0 } group || !group.IsDead())
                continue;
            goSkillRecovery(group.destructDamageSkillName);
            group.Dead(true);
            GetAvatar()?.InactiveWeakPoint(partsOfGroups[no - 1]);
        }
    }

    /// <summary>Shows the lasting result of a skill without playing it.</summary>
    void goSkillRecovery(string? skillname)
    {
        if (!string.IsNullOrEmpty(skillname))
        {
            GetSkillManager()?.ExecParallelAssetPoolSkill(Transform.Position, Transform.Rotation, GetTopOwnerID(), GetID(), skillname, GetAtkPower(),
                GetAtkAttribute(), PartsType.Body, false, 1, 0, Chance.Sure, 0, true);
        }
    }

    public void SetPartsActive(bool sw)
    {
        foreach (var group in PartGroups)
            group.SetActive(sw);
    }

    public void ChangePartsVisible(bool sw, int partsNo, int partsIndex) => PartGroup(partsNo)?.ChangePartsVisible(sw, partsIndex);

    /// <summary>
    /// This and the five methods below climb from parent to parent until an override answers; a
    /// unit without a living parent gives 0. A part thus fights with its owner's values.
    /// </summary>
    public virtual int GetAtkCriticalPower() => parentBattleController.Alive()?.GetAtkCriticalPower() ?? 0;

    public virtual int GetOverCriticalPower() => parentBattleController.Alive()?.GetOverCriticalPower() ?? 0;

    public virtual int GetSuperCriticalPower() => parentBattleController.Alive()?.GetSuperCriticalPower() ?? 0;

    public virtual int GetDefBlockPower() => parentBattleController.Alive()?.GetDefBlockPower() ?? 0;

    public virtual int GetBadStatusBlockPower() => parentBattleController.Alive()?.GetBadStatusBlockPower() ?? 0;

    public virtual int GetDeathDamageBlockPower() => parentBattleController.Alive()?.GetDeathDamageBlockPower() ?? 0;

    /// <summary>Part group by its number, from 1 to 3.</summary>
    internal QorPartsStatusData2? PartGroup(int no) => no switch
    {
        1 => partsStatus1,
        2 => partsStatus2,
        3 => partsStatus3,
        _ => null,
    };

    void CreateParts(QorPartsStatusData2 group)
    {
        group.InitHp();
        foreach (var part in group.partsObjects ?? [])
        {
            // The first empty place ends a group.
            if (string.IsNullOrEmpty(part.partsAssetName) || part.partsAttachTransform.Alive() is not { } node)
                break;
            // Unlike an empty place, an asset that is not found or has no controller costs only
            // this one part, and the loop goes on.
            if (QorPatchManager.Instance.Alive()?.GetAssetBundleObject(Object, part.partsAssetName) is SceneObject template
                && Instantiate(template).Get<QorBattleController2>() is { } unit)
            {
                AddPart(part, node, unit);
            }
        }
    }

    void AddPart(QorPartsObjectData2 part, Transform node, QorBattleController2 unit)
    {
        // Makes the part's body kinematic, so that physics does not move it while LateStep copies
        // the node's place to it in each frame.
        unit.AttachNode(node, GetID());
        part.SetBattleController(unit);
        // Climbs to the root of the chain: if this unit itself has a living parent, the part gets
        // that root as its parent, though the id attached above is this unit's own.
        unit.SetParentBattleController(this);
        unit.isInvisible = part.invisibleStart;
        if (myUnitType != UnitType.Gimmick)
            unit.SetDisplay(false, true);
        unit.GetAvatar()?.InitShader();
        QorBattleManager.Instance.Alive()?.AddBattleObject(unit.Object, UnitType.Parts);
    }

    /// <summary>Iterates without garbage, because all parts flash at every hit.</summary>
    internal struct PartGroupWalk(QorBattleController2 unit)
    {
        /// <summary>
        /// Starts at 0, before the first group, so Current may be read only after MoveNext has
        /// returned true.
        /// </summary>
        int no;

        public readonly QorPartsStatusData2 Current => unit.PartGroup(no)!;

        /// <summary>
        /// Returns a copy of the struct, so the loop advances its own counter and not that of the
        /// value it was started from.
        /// </summary>
        public readonly PartGroupWalk GetEnumerator() => this;

        public bool MoveNext()
        {
            // With only groups 1 and 3 present, the first call stops at 1, the second passes 2 and
            // stops at 3, and the third reaches 4 and ends the walk.
            do
                no++;
            while (no <= partsOfGroups.Length && unit.PartGroup(no) == null);
            return no <= partsOfGroups.Length;
        }
    }
}
