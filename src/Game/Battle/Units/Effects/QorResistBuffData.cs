/*
 * Holds pairs of effect type and rate in a list, which a lookup scans in order.
 */
namespace Vantoria.Game.Battle.Units.Effects;

/// <summary>A unit's resistance against effects, by type.</summary>
public class QorResistBuffData : Component
{
    public List<ResistData> m_ResistDatas = [];

    public float GetResistRate(BuffType buffType)
    {
        // The first entry of a type wins: with .2 before .5 the result is .2, not .7.
        foreach (var data in m_ResistDatas)
        {
            if (data.m_TargetBuffType == buffType)
                return data.m_ResistRate;
        }
        return 0;
    }

    public class ResistData
    {
        public BuffType m_TargetBuffType;
        public float m_ResistRate;

        public BuffType TargetBuffType => m_TargetBuffType;

        public float ResistRate => m_ResistRate;
    }
}
