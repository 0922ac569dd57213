using System.Collections;

namespace Vantoria.Game.Battle.Manager;

/// <summary>
/// Some stages have gimmicks that watch for the party. Whom they find is noted here, and after the shot one of the stage's own characters comes
/// for each. Until then nothing harms or helps the found.
/// </summary>
internal sealed class StageWatch(QorBattleManager battle)
{
    /// <summary>Skills with which the gimmicks mark whom they have found.</summary>
    static readonly Dictionary<BattleStageType, List<string>> markSkills = new()
    {
        [BattleStageType.TenMillion] = ["Pansy_Sensor_01_NoDamage", "Pansy_Sensor_02_NoDamage"],
        [BattleStageType.Lupin] = ["Lupin_Sensor_NoDamage", "Lupin_Robot_NoDamage"],
    };

    /// <summary>Found units, with the name of the character that comes for them.</summary>
    readonly Dictionary<QorBattleController2, string> found = [];

    Routine? pursuit;
    SceneObject? pursuer;

    /// <summary>The gimmicks may find units.</summary>
    public bool IsAwake { get; set; }

    public bool IsPursuing => pursuer.Alive() != null;

    /// <summary>False when something has found the unit already.</summary>
    public bool Note(QorBattleController2 unit, string pursuerName) => found.TryAdd(unit, pursuerName);

    /// <summary>The gimmicks themselves are safe, too, as long as somebody is awaited.</summary>
    public bool IsSafe(QorBattleController2? entry)
    {
        if (entry.Alive() is not { } unit || found.Count == 0)
            return false;
        return unit.myUnitType switch
        {
            UnitType.Gimmick => true,
            UnitType.Bullet when unit.parentBattleController.Alive() is { } owner && found.ContainsKey(owner) => true,
            _ => found.ContainsKey(unit),
        };
    }

    /// <inheritdoc cref="Pursue"/>
    public Routine? StartPursuit(bool staysAwake) => pursuit = battle.StartRoutine(Pursue(staysAwake));

    /// <summary>Sends for all that were found, one after the other.</summary>
    public IEnumerator Pursue(bool staysAwake)
    {
        IsAwake = false;
        if (found.Count > 0)
        {
            var depth = battle.GetBoundsStageOut()?.Max.Z ?? 0;
            // They stay noted, and so unharmed, until the last one has been dealt with.
            foreach (var notice in found.ToArray())
            {
                if (notice.Key.Alive() is not { } unit)
                    continue;
                RemoveMarks(unit.mySkillManager);
                if (!unit.IsRunning() || battle.nowWaveScr.Alive()?.CreateAutoNPC(notice, depth).Alive() is not { } npc)
                    continue;
                pursuer = npc.Object;
                yield return battle.StepsOf(npc, npc.Run());
                Objects.Destroy(pursuer);
            }
            found.Clear();
        }
        if (staysAwake)
            IsAwake = true;
    }

    public void EndPursuit()
    {
        battle.StopRoutine(pursuit);
        pursuit = null;
        found.Clear();
        Objects.Destroy(pursuer);
        pursuer = null;
    }

    public void RemoveMarks(QorSkillManager2? manager)
    {
        if (manager.Alive() is { } skills && battle.nowWaveScr.Alive() is { } stage
            && markSkills.TryGetValue(stage.battleStageType, out var marks))
        {
            QorSkillPoolManager.Instance.Alive()?.RemoveSkillsBySkillManager(skills, marks);
        }
    }
}
