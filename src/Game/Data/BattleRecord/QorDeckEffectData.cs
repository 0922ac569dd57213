namespace Vantoria.Game.Data.BattleRecord;

/// <summary>A member's bonus for the whole party; further copies of the member increase it.</summary>
public class QorDeckEffectData
{
    const int HundredthsOfPercent = 10_000;

    public QorDeckEffectData(int boundaryCount, int jobId, string characterName, int jobPlus, EffectTypes effectType, int effectRate,
        int jobPlusAddEffectRate, int effectTextId, int titleTextId, bool isPlayer, bool isFriend)
    {
        BoundaryCount = boundaryCount;
        JobId = jobId;
        CharacterName = characterName;
        EffectType = effectType;
        TitleTextId = titleTextId;
        JobPlus = Math.Max(jobPlus, 0);
        JobPlus = CalcjobPlus(isFriend);

        OriginalEffectRate = effectRate * 0.01f;
        JobPlusAddEffectRate = jobPlusAddEffectRate * JobPlus * (effectType == EffectTypes.PowerfulEnemyDamageReduction ? 0.001f : 0.01f);
        EffectRate = OriginalEffectRate + JobPlusAddEffectRate;

        if (QorDataTableManager.Instance is not { } tables)
            return;
        var change = effectType == EffectTypes.PowerfulEnemyDamageReduction ? EffectRate : EffectRate - 1;
        EffectGuiText = EffectText.With(tables.GetText(effectTextId), (int)MathF.Round(change * HundredthsOfPercent));
        TitleGuiText = tables.GetText(titleTextId);
        if (characterName == "")
            CharacterName = tables.GetItemNameFromID(jobId);
        IsNpc = tables.GetIntFromLabel("mst_npc_equip_allow_item_categories", jobId, "npc_only") == 1 || !isPlayer && !isFriend;
    }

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

    public bool IsAboutAttributes => EffectType is EffectTypes.PositiveAttributeDamage or EffectTypes.NegativeAttributeDamage;

    /// <summary>The table's rate and the addition for copies.</summary>
    public float EffectRate { get; set; }

    float OriginalEffectRate { get; set; }

    float JobPlusAddEffectRate { get; set; }

    public string EffectGuiText { get; set; } = "";

    public int TitleTextId { get; set; }

    public string TitleGuiText { get; set; } = "";

    public string CharacterName { get; set; }

    public bool IsNpc { get; set; }

    /// <summary>Number of records before those of this member: its own ones share a title.</summary>
    public int BoundaryCount { get; set; }

    bool IsJobInDeck() => QorUserStatusManager.Instance.GetPlayerCharacterInfo()?.partyNpcIds.Contains(JobId) == true;

    /// <summary>A friend's protection against strong enemies counts one copy, unless the player brings the same member.</summary>
    int CalcjobPlus(bool isFriend) =>
        EffectType == EffectTypes.PowerfulEnemyDamageReduction && isFriend && !IsJobInDeck() ? 1 : JobPlus;
}
