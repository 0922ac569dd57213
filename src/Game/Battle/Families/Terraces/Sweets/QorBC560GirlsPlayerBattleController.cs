using System.Collections;

namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Poppy: Rattles at one foe after the other, claps her skirt shut with a bang, and is pleased.</summary>
public class QorBC560GirlsPlayerBattleController : ChainedSkills
{
    /// <summary>By skill level: a rattle, the bang for foes that still stand, and how she ends.</summary>
    public string[] SlashAttackSkillNames = [], AddAttackSkillNames = [], BuffSkillNames = [];

    /// <summary>Rattles after the first one.</summary>
    public int MaxSlashCount;

    /// <summary>Seconds between two rattles, and before the bang and the end.</summary>
    public float SlashWaitTime, AddAttackWaitTime, BuffSkillWaitTime;

    TargetRow row = null!;

    protected override void CreationStep()
    {
        base.CreationStep();
        row = new(this);
    }

    protected override IEnumerator Strike(int index)
    {
        Attack.OwedSkill = ByLevel(BuffSkillNames, index);
        row.Clear();
        Finds(0);
        yield return Play(OwnSkill(index));
        for (var rattle = 1; rattle <= MaxSlashCount && !IsOver && Finds(rattle); rattle++)
        {
            yield return waitTime(rattle > 1 ? SlashWaitTime : 0);
            yield return Play(ByLevel(SlashAttackSkillNames, index));
        }
        if (!IsOver && Finds(0))
        {
            yield return waitTime(AddAttackWaitTime);
            yield return Play(ByLevel(AddAttackSkillNames, index));
        }
        if (!IsRunning())
            yield break;
        // Her joy keeps nobody waiting.
        Attack.IsAwaited = false;
        yield return waitTime(BuffSkillWaitTime);
        Attack.OwedSkill = null;
        yield return Play(ByLevel(BuffSkillNames, index));
    }

    /// <summary>Finds the next target; false when none is left.</summary>
    bool Finds(int place)
    {
        if (row.At(place) is not { } foe)
            return false;
        SetEnemyTargetData(foe.GetID());
        FixedTargetLeftRightTransform(targetPos);
        return true;
    }
}
