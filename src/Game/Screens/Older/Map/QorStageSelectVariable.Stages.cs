namespace Vantoria.Game.Screens.Older.Map;

// The isles, their figures, and the player's choices.
public partial class QorStageSelectVariable
{
    /// <summary>By event stage. An area with a ship stands there, too.</summary>
    internal readonly Dictionary<int, SceneObject> EventStageIcon = [];

    /// <summary>Event stages with a model, in their order, and areas with a ship.</summary>
    internal readonly List<int> EventStageIDList = [];

    /// <summary>Everything that has a place of its own on the map beside the ordinary stages.</summary>
    internal readonly List<int> EventStageID = [];

    internal readonly List<int> WeakStageIDList = [], LimitStageIDList = [];

    /// <summary>The stage that stands on the map for each list, and its day of the week.</summary>
    internal int WeakStageTopID, LimitStageTopID, WeakStageWeak, LimitStageWeak;

    /// <summary>Ids of the buttons that open a list instead of a stage.</summary>
    internal int WeakButtonID = 888888, LimitButtonID = 999999;

    /// <summary>The same for stages that share an isle because they are of one kind.</summary>
    protected static readonly Dictionary<int, QorStageSelectList.STAGE_TYPE> KindButtons = new()
    {
        [777777] = QorStageSelectList.STAGE_TYPE.PREVIEW, [55555] = QorStageSelectList.STAGE_TYPE.TRUEKAKUSEI,
        [666666] = QorStageSelectList.STAGE_TYPE.MVPBOSS,
    };

    protected readonly Dictionary<QorStageSelectList.STAGE_TYPE, List<int>> KindStages = [];

    /// <summary>Made for events, and gone when the map is asked for again.</summary>
    internal readonly List<SceneObject> DstroyEventList = [];

    internal bool WaitCreateEventStage = true;

    /// <summary>An event deserves a mark on its button.</summary>
    internal bool DraeEventInfoMark;

    /// <summary>The ranks of the stage that was tapped are coming in.</summary>
    internal bool MoveLevelBase;

    internal QorStageSelectList.STAGE_TYPE ListStageType;

    /// <summary>The figures have still to cheer or to mourn the last battle.</summary>
    internal bool ResultEffect;

    /// <summary>The last battle was won.</summary>
    internal bool ResultState;

    /// <summary>By area, from 1: the bosses on the map, and the stages over which they walk now.</summary>
    internal readonly Dictionary<int, QorAvatar> MVPBossList = [];
    internal readonly Dictionary<int, List<int>> MoveStageIDList = [];

    /// <summary>Areas whose boss appears, walks, is defeated or escapes.</summary>
    internal readonly List<int> EffectMVPBoss = [], MoveMVPBoss = [], DeadMVPBoss = [], EscapeMVPBoss = [];

    /// <summary>Stages on which a boss stands.</summary>
    internal readonly List<int> MVPBossStageID = [];

    /// <summary>The chosen stage has a boss, or a ship.</summary>
    internal bool isMVPBossStage, isTreasureShipStage;

    // Announcements that are still to come.
    internal readonly List<int> ClearQuestList = [];
}
