/*
 * Lets the player go on without a helper: CreationStep builds a helper record whose numbers are
 * all 0, and TapBase sends it through the same QorFriendBase.Choose as an ordinary row, with code
 * and flag 0 and no ban.
 */
namespace Vantoria.Game.Screens.Friends;

/// <summary>The choice to go without a helper.</summary>
public class QorEmptyFriendBase : Component
{
    static readonly string[] numbers =
    [
        "friend_cd", "title_name_id", "atk", "hp", "friend_flg", "get_point", "level", "job_id", "weapon_id", "acce_id", "princess_id", "weapon_lv",
        "acce_lv", "princess_lv", "skill_level", "weapon_level", "acce_level", "princess_level", "chara_p_acc1", "chara_p_acc1_lv", "chara_p_acc2",
        "chara_p_acc2_lv", "chara_sup", "chara_sup_lv",
    ];

    public BoxCollider bCollider;

    internal QorSelectBacker? SelectBacker;
    internal string FunctionName = "";

    JsonTable EmptyData = [];

    protected override void CreationStep()
    {
        EmptyData = new() { ["user_name"] = "" };
        // Each key gets an entry, so Run.TakeHelper receives a table with these fields present.
        foreach (var number in numbers)
            EmptyData[number] = 0;
    }

    public void TapBase() => QorFriendBase.Choose(SelectBacker, EmptyData, 0, 0, FunctionName, this, isBanned: false);
}
