/*
 * Fills one row of the bonus list from a QorBattleBuffInfo. SetBuff is the way in: the type of the
 * bonus selects the background, text colour and source of the name, and SetIcon then chooses which
 * kind of picture to show. Rows come from a pool and are filled repeatedly, so each call sets the
 * state of every widget instead of relying on what the last bonus left behind.
 */
namespace Vantoria.Game.Battle.Hud.PartyIcons;

/// <summary>A row of the pause menu: something that strengthens the party in this battle.</summary>
public class QorBattleBuffInfoMenu : Component
{
    static readonly Color worn = new(1, 0.62f, 0.28f), further = new(0.56f, 1, 0.45f), companion = new(0.45f, 0.94f, 1), skill = new(0.55f, 0.88f, 1);

    /// <summary>Pictures for worn items, and for skills and characters.</summary>
    public Sprite ItemIcon, PrincessSkillIcon, PrincessSkillAttribute;

    public QorBattleRouletteIcon CharaIcon;
    public Label ItemName, ItemParam;

    /// <summary>Says that there is nothing.</summary>
    public SceneObject NotLabel;

    /// <summary>Background; its colour shows whose bonus it is.</summary>
    public Sprite BG;

    /// <summary>Source of a bonus.</summary>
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
        NONE = 19,
    }

    public void SetBuff(QorBattleBuffInfo info)
    {
        var isNone = info.BuffType == BUFFTYPE.NONE;
        // The notice and the background exclude each other: a row of type NONE shows NotLabel
        // without a background, others the reverse.
        NotLabel.SetActive(isNone);
        BG.Enabled = !isNone;
        BG.SpriteName = GroundOf(info.BuffType);
        ItemName.Text = NameOf(info);
        (ItemParam.Text, ItemParam.Color) = (info.Text, ColorOf(info.BuffType));
        SetIcon(info);
    }

    /// <summary>
    /// A player's character under NPC is called by the name in the info, since the item table is
    /// asked only by ID. Party members go through that table too, with their job as the ID.
    /// </summary>
    static string NameOf(QorBattleBuffInfo info) => info.BuffType == BUFFTYPE.NONE ? ""
        : info is { BuffType: BUFFTYPE.NPC, isNPC: false } ? info.Name
        : QorDataTableManager.Instance.GetItemNameFromID(info.ID);

    /// <summary>
    /// NONE also falls to blue, which is not seen because SetBuff has disabled the background.
    /// </summary>
    static string GroundOf(BUFFTYPE type) => type switch
    {
        BUFFTYPE.FRIEND_DRESS or BUFFTYPE.FRIEND_DRESS2 or BUFFTYPE.FRIEND_SUPPORTER or BUFFTYPE.FRIEND_PRINCESS_SKILL or BUFFTYPE.FRIEND_MYACCE_MAIN
            or BUFFTYPE.FRIEND_PRINCESS_DREAM_LV1 or BUFFTYPE.FRIEND_PRINCESS_DREAM_LV2 => "bg_battle_buff_list_green",
        BUFFTYPE.NPC => "bg_battle_buff_list_red",
        _ => "bg_battle_buff_list_blue",
    };

    /// <summary>
    /// The last arm covers two groups: skills and dreams get the skill colour, and what remains,
    /// such as GOODS or FRIEND_DRESS, gets the worn one.
    /// </summary>
    static Color ColorOf(BUFFTYPE type) => type switch
    {
        BUFFTYPE.NPC => Color.White,
        BUFFTYPE.DRESS_SUB => further,
        BUFFTYPE.MINE_SUPPORTER or BUFFTYPE.FRIEND_SUPPORTER => companion,
        BUFFTYPE.LEADER_SKILL => skill,
        _ => IsSkill(type) || IsDream(type) ? skill : worn,
    };

    /// <summary>
    /// LEADER_SKILL is left out: it shares the skill colour in ColorOf, but SetIcon shows its ID
    /// through ShowItem like that of an item.
    /// </summary>
    static bool IsSkill(BUFFTYPE type) => type is BUFFTYPE.PRINCESS_SKILL or BUFFTYPE.FRIEND_PRINCESS_SKILL;

    static bool IsDream(BUFFTYPE type) => type is BUFFTYPE.PRINCESS_DREAM_LV1 or BUFFTYPE.PRINCESS_DREAM_LV2
        or BUFFTYPE.FRIEND_PRINCESS_DREAM_LV1 or BUFFTYPE.FRIEND_PRINCESS_DREAM_LV2;

    void SetIcon(QorBattleBuffInfo info)
    {
        var (type, rules) = (info.BuffType, QorGenericFunction.Instance);
        var (isSkill, isDream, isMember) = (IsSkill(type), IsDream(type), type == BUFFTYPE.NPC);
        CharaIcon.Object.SetActive(isMember);
        // Pictures are switched off or on before the branches below, so that none of the previous
        // bonus remains. ItemIcon stays off until ShowItem has a picture for it.
        PrincessSkillIcon.Enabled = isSkill || isDream;
        PrincessSkillAttribute.Enabled = false;
        ItemIcon.Enabled = false;
        if (isMember)
            CharaIcon.ShowFace(info.ID, info.isNPC);
        else if (isDream)
            rules.SetPrincessDreamIconImage(PrincessSkillIcon, info.ID,
                type is BUFFTYPE.PRINCESS_DREAM_LV1 or BUFFTYPE.FRIEND_PRINCESS_DREAM_LV1 ? 0 : 1);
        else if (isSkill)
            ShowSkill(rules, info.ID);
        else if (type != BUFFTYPE.NONE)
            ShowItem(info.ID);
    }

    void ShowItem(int item)
    {
        // Some items share a picture.
        var icon = User.GetIconID(item) is var other and not 0 ? other : item;
        // Comparing with true turns a missing icon manager into false, so the icon is hidden, just
        // as when ApplyIcon fails.
        ItemIcon.Enabled = QorIconManager2.Instance.Alive()?.ApplyIcon(ItemIcon, icon) == true;
    }

    void ShowSkill(QorGenericFunction rules, int dress)
    {
        rules.SetPrincessSkillIconImage(PrincessSkillIcon, dress);
        // Where HasAttributes is false, the attribute picture stays disabled as SetIcon left it.
        if (QorBattleManager.HasAttributes)
            rules.SetPrincessSkillAttributeImage(PrincessSkillAttribute, dress);
    }
}
