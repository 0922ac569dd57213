using System.Collections;

namespace Vantoria.Game.Battle.Trials;

/// <summary>Starts a battle as <see cref="QorBattleTest2"/> does, with all that a party can wear by now.</summary>
public class QorBattleTest3 : QorBattleTest2
{
    /// <summary>The count of presets has stood still for so many frames: the rest does not come any more.</summary>
    const int StillFrames = 30;

    /// <summary>Lower numbers name a trade.</summary>
    const int FirstWeapon = 10000;

    public int playerPrincessMainGoodsId, playerPrincessMainGoodsLevel = 1, playerPrincessSubGoodsId, playerPrincessSubGoodsLevel = 1;

    /// <summary>0: the member's usual one.</summary>
    public int npcWeapon1, npcWeapon2, npcWeapon3, npcWeapon4;

    /// <summary>Copies owned beside the first.</summary>
    public int npcPlus1, npcPlus2, npcPlus3, npcPlus4;

    // The managers are found by themselves; older scenes name them.
    public QorCharaIconList? charaIconList;
    public QorUserStatusManager? userStatusManager;
    public QorDataTableManager? dataTableManager;
    public TextAsset? textEventData;
    public int SelectSubjugationEnemyID, SelectSubjugationEnemyLV;
    public float BattleFriendBonus;
    public bool CheckPatchDownloadSize;

    protected override IEnumerator PrepareBattle()
    {
        if (CheckPatchDownloadSize)
            Battle.SetCheckBattlePatchDownloadSize();
        yield return StartRoutine(WaitForPresets());
        if (User.SelectSlot < 0)
            User.SelectSlot = 0;
    }

    protected override void SelectStage()
    {
        base.SelectStage();
        // A hunt needs somebody who is hunted: the first on its board, as strong as the party.
        const int places = 10, belowParty = 2;
        const float levelsForOne = 2.5f;
        if (SelectSubjugationEnemyID == 0 && Tables.ContainsId("mst_subjugation_enemys", StageId * places))
            (SelectSubjugationEnemyID, SelectSubjugationEnemyLV) = (StageId * places, Math.Max((int)((playerLevel - belowParty) * levelsForOne), 1));
        Run.Hunt = new(SelectSubjugationEnemyID, SelectSubjugationEnemyLV, MathF.Max(BattleFriendBonus, 1));
    }

    /// <summary>Paid waves of a treasure ship cost nothing here.</summary>
    protected override int PayTicketsOf(int row) =>
        testBattleType == BattleType.TreasureShip ? 0 : base.PayTicketsOf(row);

    public override void setPlayerDebugData()
    {
        // Members with a weapon of their own are stronger.
        Battle.SetUpSpecialSkillDatas();
        // Elsewhere the title screen does these.
        QorBuff2.InitializeStatic();
        Screens.Title.QorTitleScene.SetTuning();
        base.setPlayerDebugData();
        User.SetPrincessAcceItemId(0, playerPrincessMainGoodsId);
        User.SetPrincessAcceItemId(1, playerPrincessSubGoodsId);
        Own(playerPrincessMainGoodsId, playerPrincessMainGoodsLevel);
        Own(playerPrincessSubGoodsId, playerPrincessSubGoodsLevel);
        var (weapons, copies) = ((int[])[npcWeapon1, npcWeapon2, npcWeapon3, npcWeapon4], (int[])[npcPlus1, npcPlus2, npcPlus3, npcPlus4]);
        for (var i = 0; i < weapons.Length; i++)
        {
            var (job, level, _, _) = Members[i];
            Own(job, level, copies[i] + 1);
            if (weapons[i] > 0)
                User.SetNPCWeaponInfo(job, weapons[i]);
        }
    }

    public override void setFriendDebugData()
    {
        base.setFriendDebugData();
        if (friendWeaponItemId >= FirstWeapon || Run.BattleData.friendInfo is not { } friend)
            return;
        (friend.charaJob, friend.weaponItemId) = (friendWeaponItemId, 0);
        if (friendAtkHpAutoCalc)
            User.SetOtherCharacterStatus(friend);
    }

    /// <summary>Gives the other form of a unit the same strength.</summary>
    protected override void NotifyForced(QorBattleController2 unit)
    {
        if (unit.GetAvatar() is QorTransformAvatar form && form.GetLinkAvatar() is QorTransformAvatar other)
            other.CopyAtkHp(form);
    }

    IEnumerator WaitForPresets()
    {
        var avatars = QorAvatarManager.Instance;
        yield return StartRoutine(avatars.WaitPresets());
        for (int still = 0, before = -1; still < StillFrames && avatars.avatarPresets.Any(preset => preset == null); still++)
        {
            var loaded = avatars.avatarPresets.Count(preset => preset != null);
            if (loaded != before)
                still = 0;
            before = loaded;
            yield return null;
        }
    }
}
