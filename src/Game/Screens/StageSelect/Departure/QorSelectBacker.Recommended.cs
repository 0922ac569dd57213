/*
 * Finds, builds and shows the row of the recommended helper. SetFriend stores the result of
 * GetMhsid in helpID, and CreateFriendList then calls RemoveRecommended and, outside the tutorial,
 * AddRecommended. A helpID of 0 means the server's choice in Run; another id is read from the
 * special helpers' table into a new JsonTable.
 */
namespace Vantoria.Game.Screens.StageSelect.Departure;

// The recommended helper: the server's choice, or on some stages the companion who awakens there.
public partial class QorSelectBacker
{
    const string SpecialHelpers = "mst_helper_sp";

    /// <summary>In the table: the player's own thing, and its level.</summary>
    const int OwnThing = -1;

    /// <summary>Larger numbers are weapons, which tell their job.</summary>
    const int FirstWeapon = 10000;

    static readonly string[] copied = ["atk", "hp", "level", "job_id", "skill_level"];

    /// <summary>
    /// Functions rather than values, so the player's current equipment is read at each use. They
    /// need User.CharaInfo to be loaded.
    /// </summary>
    static readonly (string Item, string Level, Func<int> Own)[] things =
    [
        ("weapon_id", "weapon_level", () => User.CharaInfo!.weaponItemId), ("acce_id", "acce_level", () => User.CharaInfo!.acceItemId),
        ("princess_id", "princess_level", () => User.CharaInfo!.princessItemId),
        ("chara_p_acc1", "chara_p_acc1_lv", () => User.CharaInfo!.princessAcceItemId![0]),
        ("chara_p_acc2", "chara_p_acc2_lv", () => User.CharaInfo!.princessAcceItemId![1]),
        ("chara_sup", "chara_sup_lv", () => User.CharaInfo!.supporterItemId),
    ];

    JsonTable? GetRecommendedBackerData() => GetRecommendedBackerData(helpID);

    /// <summary>The row of the helper for this stage and the player's level; 0 for none.</summary>
    int GetMhsid()
    {
        // Cleared first, or the weapon of an earlier stage would go to this one's helper.
        spWeaponId = 0;
        var job = Run.Mejpsh?.Tables().LastOrDefault(entry => entry.Int("sid") == Run.SelectStageID)?.Int("jid")
            ?? DefeatsInRow.HelperAt(Run.SelectStageID);
        // 30012, for example, gives weapon 30012 and job 30012 / 10000 = 3.
        if (job > FirstWeapon)
            (spWeaponId, job) = (job, job / FirstWeapon);
        return job == 0 ? 0 : FindSpecialHelper(job);
    }

    /// <summary>The first helper of this job for the player's level or a higher one; otherwise the last one.</summary>
    internal static int FindSpecialHelper(int job)
    {
        if (Tables.GetTableData(SpecialHelpers) is not { } helpers)
            return 0;
        var found = 0;
        for (var row = 0; row < helpers.dataCount; row++)
        {
            if (helpers.GetIntFromIndex(row, "job_id") != job)
                continue;
            found = helpers.GetIntFromIndex(row, "id");
            // Relies on rows of a job rising by level: with 10, 30 and 50, a player at 25 gets 30,
            // and one at 60 gets 50.
            if (helpers.GetIntFromIndex(row, "level") >= User.GetLevel())
                break;
        }
        return found;
    }

    internal static JsonTable? GetRecommendedBackerData(int hID)
    {
        if (hID == 0)
            return Run.RecommendedBackerData;
        JsonTable helper = new()
        {
            ["friend_cd"] = -1,
            ["user_name"] = Tables.GetStringFromLabel(SpecialHelpers, hID, "name_" + QorDataTableManager.Tongue.Code),
            ["title_name_id"] = 0,
            ["friend_flg"] = 2,
            ["get_point"] = 0,
        };
        foreach (var column in copied)
            helper[column] = Tables.GetIntFromLabel(SpecialHelpers, hID, column);
        foreach (var (item, level, own) in things)
        {
            int id = Tables.GetIntFromLabel(SpecialHelpers, hID, item), lv = Tables.GetIntFromLabel(SpecialHelpers, hID, level);
            // The id is settled first because a level of -1 looks up the player's own level of
            // that very item, or 0 if there is none.
            id = id == OwnThing ? own() : id;
            (helper[item], helper[level]) = (id, lv == OwnThing ? User.GetItemInfo(id)?.itemLevel ?? 0 : lv);
        }
        return helper;
    }

    void AddRecommended()
    {
        var isTired = helpID == 0 && Run.RecommendedBackerRemainingNumber < 1;
        // A tired helper still gets a row, masked below, unless CheckNPCFriendResetTime returns
        // false; then there is none.
        if (GetRecommendedBackerData(helpID) is not { Count: > 0 } helper || isTired && !CheckNPCFriendResetTime())
            return;
        // GetMhsid may set a weapon yet find no helper. Checking helpID keeps that weapon out of
        // the server's table. The weapon_level stays as built.
        if (helpID != 0 && spWeaponId != 0)
            helper["weapon_id"] = spWeaponId;
        NPCFriendBase = Row(NPCFriendBasePrefab).Get<QorNPCFriendBase>()!;
        (NPCFriendBase.SelectBacker, NPCFriendBase.FunctionName) = (this, nameof(TapFriendButton));
        NPCFriendBase.SetMyData(helper, helpID);
        NPCFriendBase.UpdateMaskPanel(isTired);
    }

    void RemoveRecommended()
    {
        Destroy(NPCFriendBase.Alive()?.Object);
        // Rows and SetPos test for null, so the list closes the gap.
        NPCFriendBase = null;
    }
}
