/*
 * Holds a snapshot of one person's level, strength and outfit and turns it into the JSON shapes
 * that different replies need. People builds it from an account or from a row of the made-up
 * people, so the methods here look nothing up and treat both alike. What depends on the reader or
 * on a contest, such as friendship or rank, comes in as an argument.
 */
using System.Text.Json.Nodes;

namespace Vantoria.Server.Players;

/// <summary>A player as others see him, whether an account or made up.</summary>
internal sealed record Profile(int Code, string Name, int Title, int Level, int Experience, int Job, int SkillLevel, int Attack, int Hp,
    DateTime LastSeen, int LastStage, Worn Weapon, Worn Accessory, Worn Dress, Worn DressAccessory1, Worn DressAccessory2, Worn Pet, int[] Party)
{
    /// <summary>
    /// LastSeen is written as it stands: for an account, People.Of has already shifted it by the
    /// difference between the reader's time zone and the owner's, so converting it again here would
    /// make it wrong.
    /// </summary>
    public JsonObject Friend() => new()
    {
        ["friend_cd"] = Code,
        ["user_name"] = Name,
        ["title_name_id"] = Title,
        ["atk"] = Attack,
        ["hp"] = Hp,
        ["level"] = Level,
        ["job_id"] = Job,
        ["last_time"] = Records.Written(LastSeen),
        ["princess_id"] = Dress.Item,
        ["princess_level"] = Dress.Level,
        ["chara_sup"] = Pet.Item,
        ["chara_sup_lv"] = Pet.Level,
        ["stage_id"] = LastStage,
    };

    /// <summary>
    /// A profile doesn't know who is looking at it, so the caller has to settle isFriend. The flag
    /// drives two values that must agree: a friend is sent as 1 with 10 tickets, a stranger as 0
    /// with 5.
    /// </summary>
    public JsonObject Helper(bool isFriend) => new()
    {
        ["friend_cd"] = Code,
        ["user_name"] = Name,
        ["title_name_id"] = Title,
        ["atk"] = Attack,
        ["hp"] = Hp,
        ["level"] = Level,
        ["job_id"] = Job,
        ["skill_level"] = SkillLevel,
        ["friend_flg"] = isFriend ? 1 : 0,
        ["get_point"] = isFriend ? People.PointsOfFriend : People.PointsOfStranger,
        ["weapon_id"] = Weapon.Item,
        ["weapon_level"] = Weapon.Level,
        ["acce_id"] = Accessory.Item,
        ["acce_level"] = Accessory.Level,
        ["princess_id"] = Dress.Item,
        ["princess_level"] = Dress.Level,
        ["chara_p_acc1"] = DressAccessory1.Item,
        ["chara_p_acc1_lv"] = DressAccessory1.Level,
        ["chara_p_acc2"] = DressAccessory2.Item,
        ["chara_p_acc2_lv"] = DressAccessory2.Level,
        ["chara_sup"] = Pet.Item,
        ["chara_sup_lv"] = Pet.Level,
    };

    /// <summary>
    /// Rank and score are written as given. Party is read by index, so fewer than four entries
    /// would throw here.
    /// </summary>
    public JsonObject Ranked(int rank, long score) => new()
    {
        ["rank"] = rank,
        ["friend_cd"] = Code,
        ["user_name"] = Name,
        ["value"] = score,
        ["title_name_id"] = Title,
        ["chara_data"] = new JsonObject
        {
            ["chara_job"] = Job,
            ["chara_level"] = Level,
            ["chara_princess"] = Dress.Item,
            ["chara_weapon"] = Weapon.Item,
            ["chara_p_acc1"] = DressAccessory1.Item,
            ["chara_p_acc2"] = DressAccessory2.Item,
            ["chara_party_1"] = Party[0],
            ["chara_party_2"] = Party[1],
            ["chara_party_3"] = Party[2],
            ["chara_party_4"] = Party[3],
            ["chara_skill_lv"] = SkillLevel,
        },
    };

    /// <summary>
    /// Worn things become nested records, not the flat pairs of id and level that Helper writes.
    /// Experience is 0 for made-up people, as People.Of gives them none.
    /// </summary>
    public JsonObject Details() => new()
    {
        ["user_name"] = Name,
        ["title_name_id"] = Title,
        ["chara_level"] = Level,
        ["chara_job"] = Job,
        ["chara_atk"] = Attack,
        ["chara_hp"] = Hp,
        ["chara_exp"] = Experience,
        ["skill_lv"] = SkillLevel,
        ["chara_weapon"] = Weapon.Record(),
        ["chara_acce"] = Accessory.Record(),
        ["chara_princess"] = Dress.Record(),
        ["chara_p_acc1"] = DressAccessory1.Record(),
        ["chara_p_acc2"] = DressAccessory2.Record(),
        ["chara_sup"] = Pet.Record(),
        ["party"] = Records.List(Party),
    };
}
