namespace Vantoria.Game.Data.BattleRecord;

/// <summary>Bonus on one stage for a player with a certain dress or accessory.</summary>
public partial class QorSpecialStageDressBuff
{
    const int WouldHelpText = 2095683;

    public QorSpecialStageDressBuff() { }

    public QorSpecialStageDressBuff(Types type, int value, int itemID, int txtID)
    {
        Type = type;
        Value = value;
        ItemID = itemID;
        GuiTextId = txtID;
        GuiText = type == Types.TipsExtraWave
            ? Tables.GetText(WouldHelpText).Put("%s", Tables.GetItemNameFromID(itemID)).Replace("%d", GetGuiText(txtID, value)) : GetGuiText(txtID, value);
        IsOverlap = CheckOverlapType(type);
    }

    public enum Types
    {
        None = 0,
        InstantDeathDefense = 1,
        InvalidReflectDamage = 2,
        AllowExtraWave = 3,

        /// <summary>Tells a player without the dress what it would do here.</summary>
        TipsExtraWave = 4,

        RareEnemyUp = 5,
    }

    public Types Type { get; set; }

    public int Value { get; set; }

    public int ItemID { get; set; }

    public int GuiTextId { get; set; }

    public string? GuiText { get; set; }

    /// <summary>Several of this type are listed.</summary>
    public bool IsOverlap { get; set; }

    public string GetGuiText(int textId, int value) => QorNpcBuff.WithValue(QorDataTableManager.Instance.GetText(textId), value);

    public bool CheckOverlapType(Types type) => type is not (Types.InstantDeathDefense or Types.InvalidReflectDamage or Types.AllowExtraWave);
}
