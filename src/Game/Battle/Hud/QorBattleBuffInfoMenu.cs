/*
 * Holds the icons of one entry about a bonus, numbers the kinds of bonus, and returns the entry's
 * item icon to the pool.
 */
namespace Vantoria.Game.Battle.Hud;

/// <summary>Something that strengthens the party in a battle.</summary>
public class QorBattleBuffInfoMenu : Component
{
    public Sprite PrincessSkillIcon, PrincessSkillAttribute;

    internal SceneObject? ItemIcon;

    /// <summary>What strengthens the party.</summary>
    public enum BUFFTYPE
    {
        DRESS_MAIN = 0,
        DRESS_SUB = 1,
        GOODS = 2,
        FRIEND_DRESS = 3,
        MINE_SUPPORTER = 4,
        FRIEND_SUPPORTER = 5,
        SPECIALSTAGEDRESS = 6,
        NPC = 7,
        PRINCESS_SKILL = 8,
        FRIEND_PRINCESS_SKILL = 9,
        LEADER_SKILL = 10,
        DRESS_MAIN2 = 11,
        FRIEND_DRESS2 = 12,
        MYACCE_MAIN = 13,
        FRIEND_MYACCE_MAIN = 14,
        PRINCESS_DREAM_LV1 = 15,
        PRINCESS_DREAM_LV2 = 16,
        FRIEND_PRINCESS_DREAM_LV1 = 17,
        FRIEND_PRINCESS_DREAM_LV2 = 18,
        /// <summary>
        /// Not the default: an unset BUFFTYPE is 0, which is DRESS_MAIN.
        /// </summary>
        NONE = 19,
    }

    public void RecycleItemIcon()
    {
        QorIconPoolManager.Instance.Alive()?.RecycleItemIcon(ItemIcon, true);
        // Cleared so that a second call can't hand the same icon to the pool again.
        ItemIcon = null;
    }
}
