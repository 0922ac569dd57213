/*
 * Writes an effect's state to the battle's store under names that begin with the given key, and
 * reads it back into an effect. Resume and Recovery have to agree on each name and type, so a new
 * field goes into both. The units that gave the effect are stored by name and turned back into
 * ids.
 */
namespace Vantoria.Game.Battle.Units.Effects;

// An interrupted battle is taken up with its effects.
public partial class QorBuff2
{
    public void Resume(string key)
    {
        var store = QorBattleResume.Instance;
        store.SetInt(JoinedNames.Of(key, "buffType"), (int)buffType);
        store.SetInt(JoinedNames.Of(key, "restTurn"), restTurn);
        store.SetInt(JoinedNames.Of(key, "decTurn"), decrementTurn);
        store.SetInt(JoinedNames.Of(key, "repeatCount"), repeatCount);
        store.SetFloat(JoinedNames.Of(key, "buffValue"), buffValue);
        store.SetInt(JoinedNames.Of(key, "buffLevel"), buffLevel);
        store.SetInt(JoinedNames.Of(key, "buffAttribute"), (int)buffAttribute);
        store.SetInt(JoinedNames.Of(key, "buffNewAttribute"), (int)buffNewAttribute);
        store.SetString(JoinedNames.Of(key, "buffIdleSkillAssetName"), buffIdleSkillAssetName);
        store.SetString(JoinedNames.Of(key, "buffInvalidSkillName"), buffInvalidSkillName);
        store.SetString(JoinedNames.Of(key, "buffBreakSkillName"), buffBreakSkillName);
        store.SetString(JoinedNames.Of(key, "buffDamageSkillName"), buffDamageSkillName);
        store.SetString(JoinedNames.Of(key, "buffAttackSkillName"), buffAttackSkillName);
        store.SetString(JoinedNames.Of(key, "buffTurnEndSkillName"), buffTurnEndSkillName);

        // Ids change from one run to the next, names stay.
        var names = new StringBuilder();
        foreach (var id in sourceCharaIDList)
        {
            // A giver that is no longer found is left out. Two givers A and B are stored as
            // "A/B/", and the empty piece after the last slash is dropped on reading.
            if (QorSkillPoolManager.Instance.GetBattleController(id) is { } source)
                names.Append(source.Object.Name).Append('/');
        }
        store.SetString(JoinedNames.Of(key, "buffSourceCharaID"), names.ToString());
    }

    /// <summary>The effect's skill is started later, when the unit is complete.</summary>
    public void Recovery(string key)
    {
        var store = QorBattleResume.Instance;
        // The type is set before Data is read, as in CreateBuff. The priority isn't stored but
        // taken from Data again.
        buffType = (BuffType)store.GetInt(key + "buffType");
        priority = Data.prioritys;
        restTurn = store.GetInt(key + "restTurn");
        decrementTurn = store.GetInt(key + "decTurn");
        repeatCount = store.GetInt(key + "repeatCount");
        SetBuffValue(store.GetFloat(key + "buffValue"));
        buffLevel = store.GetInt(key + "buffLevel");
        buffAttribute = (AttributeType)store.GetInt(key + "buffAttribute");
        buffNewAttribute = (NewAttributeType)store.GetInt(key + "buffNewAttribute");
        buffIdleSkillAssetName = store.GetString(key + "buffIdleSkillAssetName");
        buffInvalidSkillName = store.GetString(key + "buffInvalidSkillName");
        buffBreakSkillName = store.GetString(key + "buffBreakSkillName");
        buffDamageSkillName = store.GetString(key + "buffDamageSkillName");
        buffAttackSkillName = store.GetString(key + "buffAttackSkillName");
        buffTurnEndSkillName = store.GetString(key + "buffTurnEndSkillName");
        // GoIdleSkill starts a skill only while this is 0, and an id from an earlier run would
        // mean nothing to StopIdleSkill.
        buffIdleSkillID = 0;

        sourceCharaIDList.Clear();
        foreach (var name in (store.GetString(key + "buffSourceCharaID") ?? "").Split('/', StringSplitOptions.RemoveEmptyEntries))
        {
            // The givers have to be in the pool by now, or they are dropped with a warning.
            // RepeatsFrom then takes such a unit for a new giver: with a limit of 3 per head and a
            // count of 1, it adds 1 repeat instead of 2.
            if (QorSkillPoolManager.Instance.GetSkillManager(name) is { } source)
                sourceCharaIDList.Add(source.uniqueID);
            else
                QorLogManager.Instance.Alive()?.LogWarning("SkillManager is not found ..... @ name = " + name);
        }
    }
}
