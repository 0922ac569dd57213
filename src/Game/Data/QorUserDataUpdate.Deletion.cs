namespace Vantoria.Game.Data;

// What a save slot forgets when its data are deleted or another account takes it over.
public partial class QorUserDataUpdate
{
    /// <summary>The quest manager's list of new quests.</summary>
    public void DeleteNewQuestIDList() => DeleteFromSlot("NewQuestIDList");

    public void DeleteTrnasJobEffect()
    {
        DeleteFromSlot(nameof(PlayerTransmigrationEffectList), PlayerTransmigrationEffectList);
        DeleteFromSlot(nameof(MemberTransmigrationEffectList), MemberTransmigrationEffectList);
    }

    public void DeleteCheckNewAchievementList() => DeleteFromSlot(nameof(CheckNewAchievementList), CheckNewAchievementList);

    /// <summary>A saved game and mini game of the casino.</summary>
    public void DeleteCasinoInfo() => throw new NotImplementedException();

    public void DeleteWorldMapHelp()
    {
        foreach (var name in (ReadOnlySpan<string>)["wmebih", "srh", "tgh", "retrybtn"])
            DeleteFromSlot(name);
    }

    public void DeleateTreasureChallengeData() => throw new NotImplementedException();

    public void DeleateSelectStageIDRank() => throw new NotImplementedException();

    public void DeleateSelectBattleTutorialData() => throw new NotImplementedException();

    public void DeleateVariousLocalSaveData() => throw new NotImplementedException();

    public void DeleetSSSBonusStageCheckTime() => throw new NotImplementedException();

    public void DeleteFilterSortSettings() => throw new NotImplementedException();
}
