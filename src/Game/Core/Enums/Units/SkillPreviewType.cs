namespace Vantoria.Game.Core.Enums.Units;

/// <summary>The screen that runs a skill preview battle; held by the battle record.</summary>
public enum SkillPreviewType
{
    NONE = 0,
    PREVIEW_TEST = 1,
    COLLECTION = 2,
    STATUS = 3,
    ITEM_EQUIP_SKILL_UP_GRADE = 4,
    NEW_ITEM_GET = 5,
    NPC_UPGRADE = 6,
    RANKING_FRIEND_STATUS = 7,
    LEARN_FRAME = 8,
    SHOP_HIRE = 9,
    CHARACTER = 10,
}
