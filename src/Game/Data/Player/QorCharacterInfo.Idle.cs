namespace Vantoria.Game.Data.Player;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorCharacterInfo
{
    /// <summary>Reads the player's character from a reply; missing values are kept.</summary>
    public void SetData(JsonTable? ht)
    {
        if (ht == null)
            return;
        ht.Read("chara_name", ref charaName);
        ht.Read("chara_level", ref charaLevel);
        ht.Read("chara_exp", ref charaExp);
        ht.Read("chara_job", ref charaJob);
        ht.Read("chara_weapon", ref weaponItemId);
        ht.Read("chara_acce", ref acceItemId);
        ht.Read("chara_princess", ref princessItemId);
        ht.Read("chara_princess_lv", ref princessItemLv);
        ht.Read("chara_p_acc1", ref princessAcceItemId[0]);
        ht.Read("chara_p_acc1_lv", ref princessAcceItemLv[0]);
        ht.Read("chara_p_acc2", ref princessAcceItemId[1]);
        ht.Read("chara_p_acc2_lv", ref princessAcceItemLv[1]);
        ht.Read("chara_atk", ref charaAtk);
        ht.Read("chara_def", ref charaDef);
        ht.Read("chara_hp", ref charaHp);
        ht.Read("title_name_id", ref titleName);
        ht.Read("chara_skill_lv", ref skillLevel);
    }
}
