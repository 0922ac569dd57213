namespace Vantoria.Game.Screens.OlderMap;

// The isles, who stands on them, and what the player has chosen there.
public partial class QorStageSelectVariable
{
    /// <summary>The isles, and what moves them.</summary>
    internal SceneObject StageIconBase;
    internal QorStageIconBase StageIcon;
    internal PositionTween IconBaseTween;

    /// <summary>By event stage. An area with a ship stands there, too.</summary>
    internal readonly Dictionary<int, SceneObject> EventStageIcon = [];

    /// <summary>Event stages with a model, in their order, and areas with a ship.</summary>
    internal readonly List<int> EventStageIDList = [];

    /// <summary>Everything that has a place of its own on the map beside the ordinary stages.</summary>
    internal readonly List<int> EventStageID = [];

    internal readonly List<int> WeakStageIDList = [], LimitStageIDList = [];

    /// <summary>The stage that stands on the map for each list, and its day of the week.</summary>
    internal int WeakStageTopID, LimitStageTopID, WeakStageWeak, LimitStageWeak;

    /// <summary>What the buttons on the map carry that open a list in place of a stage.</summary>
    internal int WeakButtonID = 888888, LimitButtonID = 999999;

    /// <summary>Made for events, and gone when the map is asked for again.</summary>
    internal readonly List<SceneObject> DstroyEventList = [];

    internal bool WaitCreateEventStage = true;

    /// <summary>An event deserves a mark on its button.</summary>
    internal bool DraeEventInfoMark;

    /// <summary>The ranks of the stage that was tapped are coming in.</summary>
    internal bool MoveLevelBase;

    internal QorStageSelectList.STAGE_TYPE ListStageType;

    internal bool DrawNeedNPCPopup;

    internal QorAvatar? Princess, Player;
    internal QorBattleController2? PrincessSkill, PlayerSkill;

    /// <summary>The figures have still to cheer or to mourn the last battle; then: they do it now.</summary>
    internal bool ResultEffect, ResultEffectDraw;

    /// <summary>The last battle was won.</summary>
    internal bool ResultState;

    /// <summary>The figures mourn until somebody touches the map.</summary>
    internal bool WaitPlayerEndSkill;

    // By area, from 1: the bosses on the map.
    internal readonly Dictionary<int, QorAvatar> MVPBossList = [];
    internal readonly Dictionary<int, QorBattleController2> MVPBossSkill = [];
    internal readonly Dictionary<int, PositionTween> MVPBossTween = [];
    internal readonly Dictionary<int, List<Vector3>> MoveStageIDList = [];
    internal readonly Dictionary<int, List<DIRECTION>> MVPDirection = [];

    /// <summary>Areas whose boss comes, walks, is beaten or escapes.</summary>
    internal readonly List<int> EffectMVPBoss = [], MoveMVPBoss = [], DeadMVPBoss = [], EscapeMVPBoss = [];

    /// <summary>Stages on which a boss stands.</summary>
    internal readonly List<int> MVPBossStageID = [];

    internal int MoveMVPBossCount, MaxMoveMVPBossCount;

    /// <summary>The chosen stage has a boss, or a ship.</summary>
    internal bool isMVPBossStage, isTreasureShipStage;

    // By event stage: the ships on the map.
    internal readonly Dictionary<int, QorAvatar> TreasureShipList = [];
    internal readonly Dictionary<int, PositionTween> TreasureShipTween = [];
    internal readonly Dictionary<int, List<Vector3>> MoveShipStageIDList = [];
    internal readonly List<int> MoveTreasureShip = [];

    /// <summary>Stages on which a ship lies, and the event stage of each.</summary>
    internal readonly List<int> TreasureShipStageID = [];
    internal readonly Dictionary<int, int> TreasureEventID = [];

    internal int MaxMoveTreasureShipCount, MoveTreasureShipCount;

    // What the player has still to be told.
    internal readonly List<int> ClearQuestList = [];

    /// <summary>Who helped in the last battle and may become a friend.</summary>
    internal QorCharacterInfo? FriendRequestData;

    /// <summary>A friend's status, seen over the map.</summary>
    internal SceneObject? FriendStatus;

    /// <summary>An event stage and its place among the others.</summary>
    public record struct QorEventStagePointInfo(int Id, int sortId);

    public bool GetisTreasureShipStage() => isTreasureShipStage;
}
