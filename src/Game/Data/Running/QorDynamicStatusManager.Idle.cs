namespace Vantoria.Game.Data.Running;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorDynamicStatusManager
{
    /// <summary>Upgrade lessons that hold the player on their screen.</summary>
    public enum LOCK_TUTORIALS_TYPE
    {
        NONE = 0,
        ITEM = 1,
        SKILL = 2,
        NPC = 3,
        PRINCESS = 4,
        DRESS = 5,
    }

    public int FlickCorrectionY = 15;
    public int MultipleYFlick = 4;
    public float kanzakiPowerUpRate = 2;
    public float SaberPowerUpRate = 2;
    public float ArcherPowerUpRate = 2;
    public float Eva1stPowerUpRate = 2;
    public float Eva0thPowerUpRate = 2;
    public int iOSVersion = 1;
    public int DrawReWeaponchangeLevel = 15;
    public int DrawNPCEquipLevel = 55;
    public int DrawPrincessAccseLevel = 15;
    public int TransTutorialLevel = 55;
    public int SupporterTextID = 2200250;

    /// <summary>Unix seconds.</summary>
    int LastGetPopUpInfoTime;

    /// <summary>Copies owned, by member.</summary>
    Dictionary<int, int> HaveMemberNum = [];

    public int RetrySelectStageID => retrySelectStageID;

    public int RetrySelectStageLV => retrySelectStageLV;

    public bool IsRetryKickButton
    {
        get => isRetryKickButton;
        set => isRetryKickButton = value;
    }

    public void SetLastGetPopUpInfoTime() => LastGetPopUpInfoTime = Clock.Unix;

    /// <summary>Rows of "id" and "num".</summary>
    public void SetHaveMemberNum(JsonList list)
    {
        HaveMemberNum.Clear();
        foreach (var row in list.Tables())
            if (row.ContainsKey("id") && row.ContainsKey("num"))
                HaveMemberNum[row.Int("id")] = row.Int("num");
    }
}
