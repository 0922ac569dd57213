namespace Vantoria.Game.Data.SharedRules;

// The princess looks and fights as her dress says; members have a battle skill of their own.
public partial class QorGenericFunction
{
    const string DressLooks = "mst_expower_itemdatas", PrincessSkills = "princess_skill_datas", Dreams = "mst_princess_dress10_datas";
    const int BattleSkillTexts = 1_500_000_000;

    static readonly NumberedColumns kickColumns = new("need_kick_num_");

    public string GetPrincessBodyAssetName(int _id) => Tables.GetStringFromLabel(DressLooks, _id, "body_name") ?? "P_20000000";

    string PlusPrincessPresetName(PRESET_TYPE type) => type switch
    {
        PRESET_TYPE.CASINO => "_Casino",
        PRESET_TYPE.EMPTY => "Empty",
        _ => "",
    };

    public string GetPrincessPresetName(int _id, PRESET_TYPE type)
    {
        var own = Tables.GetStringFromLabel(DressLooks, _id, "preset_name");
        return (own is null or "none" ? "PresetPrincess" : own) + PlusPrincessPresetName(type);
    }

    /// <summary>Whether accessories are seen on the dress.</summary>
    public bool CheckSetOsyareGoods(int _id) => !TryValue(DressLooks, _id, "goods_flg", out var shows) || shows != 0;

    public string GetPrincessSkillName(int _id) => TextOf(PrincessSkills, _id, "skill_text_id");

    /// <summary>What the skill does, where somebody has told that.</summary>
    public string GetPrincessSkillTold(int dress) =>
        TextOf(PrincessSkills, dress, "skill_explain_text_id") is { Length: > 0 } told ? told : GetPrincessSkillName(dress);

    /// <summary>How many kicks come before the skill; -1 for no skill.</summary>
    public int GetPrincessSkillNeedKickCount(int _id, int _lv) => TryValue(PrincessSkills, _id, kickColumns[_lv], out var kicks) ? kicks : -1;

    /// <summary>Whether the princess's skill in this dress works on the whole party and summons no one.</summary>
    internal bool HasDream(int dress) => Tables.ContainsId(Dreams, dress);

    /// <summary>Whether the princess in this dress summons a helper after some kicks.</summary>
    internal bool HasOrder(int dress) => !HasDream(dress) && GetPrincessSkillNeedKickCount(dress, 0) > 0;

    /// <summary>The dress does two things for the party.</summary>
    internal bool HasSecondEffect(int dress) => GetDressSecondMainParam(dress) > 0;

    /// <summary>Whether the princess speaks when the dress is put on.</summary>
    internal bool MakesPrincessSpeak(int dress) =>
        (HasOrder(dress) || HasDream(dress)) && Tables.GetIntFromLabel("mst_princess_datas", dress, "voice_id") != 0;

    string GetPrincessSkillIconName(int _id) =>
        TryValue(PrincessSkills, _id, "icon_id", out var icon) ? $"princess_skill_{icon:D6}" : "";

    public void SetPrincessSkillIconImage(Sprite sprite, int _id) => ShowSkillIcon(sprite, GetPrincessSkillIconName(_id));

    int GetPrincessSkillAttributeType(int _id) => Tables.GetIntFromLabel(PrincessSkills, _id, "attribute_type");

    public void SetPrincessSkillAttributeImage(Sprite? sprite, int _id)
    {
        var name = Run.zIcon(GetPrincessSkillAttributeType(_id));
        if (name.Length > 0 && sprite != null)
            Show(sprite, name);
    }

    public string GetBattleNpcSkillText(int jobId, bool isName) => Tables.GetText(BattleSkillTexts + (isName ? 0 : 1000) + jobId);

    string GetBattleNpcSkillIconName(int _id) => $"npc_battle_skill_{_id:D3}";

    public void SetBattleNpcSkillIconImage(Sprite sprite, int _id) => ShowSkillIcon(sprite, GetBattleNpcSkillIconName(_id));

    public string GetPrincessDreamName(int _id) => TextOf(Dreams, _id, "effect_title_text");

    /// <param name="level">1 or 2.</param>
    public string GetPrincessDreamTold(int dress, int level) => TextOf(Dreams, dress, level == 1 ? "effect_text1" : "effect_text2");

    string GetPrincessDreamIconName(int _id, int _level) =>
        Tables.GetStringFromLabel(Dreams, _id, _level == 0 ? "param_icon1" : "param_icon2") is { } icon ? "princess_dream_" + icon : "";

    public void SetPrincessDreamIconImage(Sprite sprite, int _id, int _level) => ShowSkillIcon(sprite, GetPrincessDreamIconName(_id, _level));

    static void ShowSkillIcon(Sprite sprite, string name)
    {
        if (name.Length > 0)
            (sprite.Atlas, sprite.SpriteName) = (Run.PrincessSkillIconAtlas, name);
    }

    static void Show(Sprite sprite, string name) => (sprite.SpriteName, sprite.Enabled) = (name, true);

    static string TextOf(string table, int id, string column) => TryValue(table, id, column, out var text) ? Tables.GetText(text) : "";

    /// <summary>Tells a missing cell from a 0.</summary>
    static bool TryValue(string table, int id, string column, out int value)
    {
        value = 0;
        if (Tables.GetTableData(table) is not { } data || !data.ContainsId(id) || !data.ContainsKey(column))
            return false;
        value = data.GetIntFromId(id, column);
        return true;
    }
}
