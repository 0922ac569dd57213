namespace Vantoria.Game.Battle.Units;

/// <summary>What a member brings to the party by being in it; owning more copies of the member raises it.</summary>
public class QorDeckEffectData
{
    public QorDeckEffectData(int boundaryCount, int jobId, string characterName, int jobPlus, EffectTypes effectType, int effectRate,
        int jobPlusAddEffectRate, int effectTextId, int titleTextId, bool isPlayer, bool isFriend) => throw new NotImplementedException();

    public enum EffectTypes
    {
        None = 0,
        WeakDamage = 1,
        PositiveAttributeDamage = 2,
        NegativeAttributeDamage = 3,
        HP = 4,
        PowerfulEnemyDamageReduction = 5,
        CuteIsJustice = 6,
    }

    public int JobId { get; set; }

    /// <summary>Copies that count for the rate.</summary>
    public int JobPlus { get; set; }

    public EffectTypes EffectType { get; set; }

    /// <summary>The table's rate and what the copies add.</summary>
    public float EffectRate { get; set; }

    public float OriginalEffectRate { get; set; }

    public float JobPlusAddEffectRate { get; set; }

    public int EffectTextId { get; set; }

    public string EffectGuiText { get; set; } = "";

    public int TitleTextId { get; set; }

    public string TitleGuiText { get; set; } = "";

    public string CharacterName { get; set; }

    public bool IsNpc { get; set; }

    /// <summary>Records that the battle held before those of this member: they share it.</summary>
    public int BoundaryCount { get; set; }
}
