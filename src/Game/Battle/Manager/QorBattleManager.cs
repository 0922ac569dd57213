namespace Vantoria.Game.Battle.Manager;

/// <summary>Runs the battle.</summary>
public partial class QorBattleManager : Component
{
    internal const int FirstNewAttribute = 100;

    static QorBattleManager? instance;

    public Qor2DCameraController battleCameraScr;
    public QorBattleMenuMissionGUI? battleMenuMissionGUI;
    public QorBattleStageGUI? battleStageGUI;

    /// <summary>The lowest id of the light and dark attributes.</summary>
    public int NewAttributeTypeMinId = FirstNewAttribute;

    /// <summary>Columns that name the attributes against which a new one is strong.</summary>
    public int NewAttributeSettingDataColumnCount = 32;

    internal BattleMode battleMode;

    internal int nowStageID;
    internal int nowWaveIndex;

    /// <summary>Everything stands still for the weight of a hit, or while time is stopped.</summary>
    internal bool sceneStopFlag, sceneTimeStopFlag;

    /// <summary>Tickets that the player bets on each tiara.</summary>
    internal int useTiaraTicketBetNum;

    internal QorPrincessBattleController2? princessUnit;
    internal List<QorBattleController2> playerUnits = [];

    public enum BattleMode
    {
        Game = 0,

        /// <summary>Shows a skill outside of any battle.</summary>
        Preview = 1,
    }

    public static QorBattleManager Instance => Objects.Only(ref instance);

    /// <summary>Gives the player's figure the weapon that the player's character has now.</summary>
    public void UpdatePlayerAvatar() { }

    /// <summary>Tells the player's figure that a skill has a new level.</summary>
    public void UpdatePlayerSkillLevel() { }

    /// <summary>The stage counts only the light and dark attributes.</summary>
    public bool IsNewAttributeBattle() => false;

    /// <summary>Takes down the battle or the preview; there is none so far.</summary>
    public void DestroyBattle(bool stopCoroutine = true) { }

    public bool IsExWaveBattle() => QorDynamicStatusManager.Instance.BattleData.CheckExWave(nowWaveIndex);
}
