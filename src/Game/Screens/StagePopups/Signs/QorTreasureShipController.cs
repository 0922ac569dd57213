using System.Collections;

namespace Vantoria.Game.Screens.StagePopups.Signs;

/// <summary>
/// Ships over the map. A treasure ship lies over a stage and sails on when the map opens anew; a tap enters it. A maple ship has a place and
/// a button of its own.
/// </summary>
public class QorTreasureShipController : Component
{
    const string Stages = "stagedatas", Areas = "areadata", ModelColumn = "event_stage_model_name";

    /// <summary>Seconds from one stage to the next.</summary>
    const float HopTime = 1;

    /// <summary>The monster of a raid sits beside it.</summary>
    const int RaidPlace = 107;

    /// <summary>The flag with the news hangs over this stage: a ship lies beside it.</summary>
    const int BelowFlag = 102;

    static readonly Vector3 besideFlag = new(40, -8, 0);

    public MapBase Map;
    public float Size = 100;

    /// <summary>Rotation towards the camera.</summary>
    public Vector3 Turn = new(15, 227, 16);

    /// <summary>Position of a ship relative to its stage.</summary>
    public Vector3 Berth = new(100, 0, -100);

    /// <summary>By ship: the stages that it still passes, down to its own.</summary>
    readonly Dictionary<int, Queue<int>> routes = [];

    /// <summary>Stage ids by ship.</summary>
    readonly Dictionary<int, int> berths = [];

    /// <summary>Only the map in use has lessons, maple ships and raids.</summary>
    QorStageSelectManager? InUse => Map as QorStageSelectManager;

    static QorAvatarManager Figures => QorAvatarManager.Instance;

    static bool MaySail => QorStageIconBaseController.HasWon && Novelties.IsThere(Novelties.Thing.Ships);

    static IEnumerable<int> Ships => (MaySail ? Run.StageEventData ?? [] : []).Tables()
        .Where(stage => (EventStageType)stage.Int("event_type") is EventStageType.Special or EventStageType.ExTreasureShip)
        .Select(stage => stage.Int("stage_id")).Where(ship => !Rules.IsEventStage(ship));

    /// <summary>The map waits for <see cref="MapBase.WaitCreateTreasureShip"/>.</summary>
    public void CreateTreasureShip()
    {
        Map.WaitCreateTreasureShip = InUse is not { sTutorialManager.IsLeading: true };
        if (Map.WaitCreateTreasureShip)
            StartRoutine(CreateTreasureShipModel());
    }

    /// <summary>Off they go, all at once.</summary>
    public void startMoveShip()
    {
        if (Map.MoveTreasureShip.Count == 0 || Map.IsTreasureShipMove)
            return;
        Map.IsTreasureShipMove = true;
        StartRoutine(nameof(Sail), Sail());
    }

    /// <summary>The ship is out of sight: it arrives at once.</summary>
    public void stopMoveShip() => CheckRemainingMoveShip();

    public void CheckRemainingMoveShip()
    {
        StopRoutine(nameof(Sail));
        foreach (var ship in Map.MoveTreasureShip)
            StopRemainingMoveShip(ship);
        Map.MoveTreasureShip.Clear();
        Map.IsTreasureShipMove = false;
    }

    public void StopRemainingMoveShip(int ship)
    {
        if (!Map.TreasureShipList.TryGetValue(ship, out var figure) || figure == null)
            return;
        figure.Get<PositionTween>()?.Enabled = false;
        routes.Remove(ship);
        figure.Transform.LocalPosition = PlaceOver(berths[ship]);
    }

    /// <summary>The party has gone to this stage: a ship over it would hide the party, and sails on.</summary>
    internal void MakeWay(int stage)
    {
        if (!Map.TreasureEventID.Remove(stage, out var ship))
            return;
        Map.TreasureShipStageID.Remove(stage);
        Map.MoveTreasureShip.Remove(ship);
        DecisionTreasureShipMove(ship);
        startMoveShip();
    }

    /// <summary>The stages have moved under them.</summary>
    public void ChangeScreenRotation()
    {
        CheckRemainingMoveShip();
        foreach (var ship in Map.TreasureShipList.Keys)
            StopRemainingMoveShip(ship);
        foreach (var (area, ship) in InUse?.MapleShipAvaterList ?? [])
            ship.Alive()?.Transform.LocalPosition = MaplePlace(area);
    }

    IEnumerator CreateTreasureShipModel()
    {
        ForgetShips();
        List<int> travellers = [];
        foreach (var ship in Ships)
        {
            int area = ship / 100;
            var isMaple = Rules.IsMapleShipStageID(ship);
            if (!Run.OpenAreaList.Contains(area) || area > Run.MaxAreaNum || isMaple && (InUse == null || MapleOf(area) == null))
                continue;
            var name = QorAreaIconController.ShipName + ship;
            var isKnown = Figures.GetAvatar(name, true) != null;
            if (!isKnown)
                yield return LoadTreasureShipModel(ship, name);
            if (Figures.GetAvatar(name, true) is not { } figure)
                continue;
            Launch(figure, area);
            if (isMaple)
                SetupMapleShip(figure, ship);
            // A ship whose map was left while it came lies nowhere yet.
            else if (isKnown && User.GetTreasureShipPosition(ship) is var berth && berth / 100 == area)
            {
                Moor(figure, ship, berth);
                travellers.Add(ship);
            }
            else if (FreeStage(area) is { } stage)
            {
                Moor(figure, ship, stage);
                Register(ship, stage);
            }
            else
                Figures.RecycleAvatar(figure);
        }
        foreach (var ship in travellers)
            DecisionTreasureShipMove(ship);
        Map.WaitCreateTreasureShip = false;
    }

    void ForgetShips()
    {
        CheckRemainingMoveShip();
        Map.TreasureShipList.Clear();
        Map.TreasureShipStageID.Clear();
        Map.TreasureEventID.Clear();
        Map.TreasureShipArea.Clear();
        InUse?.MapleShipAvaterList.Clear();
        InUse?.MapleShipStageIDList.Clear();
        berths.Clear();
        foreach (var area in Map.AllAreaIconController.Values)
            area.GetMapleShipData()?.SetEnable(false);
    }

    IEnumerator LoadTreasureShipModel(int ship, string name)
    {
        if (!Tables.ContainsId(Stages, ship))
            Log.Error("Not Area Treasure Ship stagedatas!!");
        else if (Tables.GetStringFromLabel(Stages, ship, ModelColumn) is not (null or "" or "none") and var model)
            yield return Figures.StartRoutine(Figures.CreateAssetBundleAvatar(Object, name, model, Transform.Position, Transform.Rotation, true));
        else
            Log.Error("Non Area Treasure Ship Model Name!!");
    }

    void Launch(QorAvatar ship, int area)
    {
        // The model's own collider would lie in front of the buttons.
        ship.SetColliderEnable(false);
        ship.Transform.SetParent(Map.Isles.Transform, keepWorld: false);
        ship.Object.SetLayerTree((int)Layer.UI2D);
        ship.SetScale(Size);
        Rules.RotateObject(ship.Object, Turn);
        // Shown and hidden together with its area.
        ship.Object.SetActive(!Map.AllAreaIconController.TryGetValue(area, out var place) || place.DrawState);
    }

    /// <summary>The pooled figure keeps its receivers of taps, while each map that opens has isles of its own.</summary>
    void HearTaps(QorAvatar ship)
    {
        if (ship.Get<ButtonMessage>() == null)
        {
            var hull = ship.Object.Add<BoxCollider>();
            // From the keel to the top of the sail.
            (hull.Center, hull.Size) = (new(0, 1, 0), new(1.4f, 2.2f, 1.4f));
            Hear(ButtonTrigger.OnPress, nameof(QorStageIconBase.PressScreen));
            Hear(ButtonTrigger.OnRelease, nameof(QorStageIconBase.TapShip));
        }
        foreach (var taps in ship.GetAll<ButtonMessage>())
            taps.Target = Map.Isles.Object;

        void Hear(ButtonTrigger trigger, string call)
        {
            var taps = ship.Object.Add<ButtonMessage>();
            (taps.Trigger, taps.FunctionName) = (trigger, call);
        }
    }

    void Moor(QorAvatar figure, int ship, int stage)
    {
        HearTaps(figure);
        figure.Transform.LocalPosition = PlaceOver(stage);
        berths[ship] = stage;
        Map.TreasureShipList[ship] = figure;
        if (!Map.TreasureShipArea.TryGetValue(ship / 100, out var ships))
            Map.TreasureShipArea[ship / 100] = ships = [];
        ships.Add(figure);
    }

    void Register(int ship, int stage)
    {
        berths[ship] = stage;
        User.SetTreasureShipPosition(ship, stage);
        Map.TreasureShipStageID.Add(stage);
        Map.TreasureEventID[stage] = ship;
    }

    void SetupMapleShip(QorAvatar figure, int ship)
    {
        var area = ship / 100;
        // Only now its berth is laid out for the way in which the screen is held.
        MapleOf(area)!.SetEnable(true);
        figure.Transform.LocalPosition = MaplePlace(area);
        (InUse!.MapleShipAvaterList[area], InUse.MapleShipStageIDList[area]) = (figure, ship);
    }

    /// <summary>A ship without another free stage in its area stays where it is.</summary>
    void DecisionTreasureShipMove(int ship)
    {
        var from = berths[ship];
        var to = FreeStage(ship / 100, from) ?? from;
        Register(ship, to);
        if (to == from)
            return;
        var route = routes[ship] = [];
        for (var stage = from; stage != to;)
            route.Enqueue(stage += Math.Sign(to - from));
        Map.MoveTreasureShip.Add(ship);
    }

    /// <summary>None where the party stands: the ship would hide it.</summary>
    int? FreeStage(int area, int except = 0)
    {
        int[] free = [.. Enumerable.Range(area * 100 + 1, Tables.GetIntFromLabel(Areas, area, "stage_num")).Where(stage => stage != except
            && stage != Run.OpenStageID && stage != User.SelectStageID && !(stage == RaidPlace && InUse is { CreateSpecialRaid: true })
            && !Map.TreasureEventID.ContainsKey(stage))];
        return free.Length > 0 ? free[Rand.Aside.Range(0, free.Length)] : null;
    }

    IEnumerator Sail()
    {
        var sailing = Map.MoveTreasureShip;
        while (sailing.Count > 0)
        {
            for (var i = sailing.Count - 1; i >= 0; i--)
            {
                // Its area may have gone out of sight, and with it the reason to sail.
                if (routes.TryGetValue(sailing[i], out var route) && route.Count > 0
                    && Map.TreasureShipList[sailing[i]].Alive() is { Object.Active: true } figure)
                    PositionTween.Begin(figure.Object, HopTime, PlaceOver(route.Dequeue()));
                else
                {
                    StopRemainingMoveShip(sailing[i]);
                    sailing.RemoveAt(i);
                }
            }
            yield return Wait.Seconds(HopTime);
        }
        Map.IsTreasureShipMove = false;
    }

    Vector3 PlaceOver(int stage) => Map.Isles.PlaceOf(stage) + Berth + (stage == BelowFlag ? besideFlag : default);

    Vector3 MaplePlace(int area) => MapleOf(area)!.GetMapleShipPosition(AreaPlace(area)) with { Z = Berth.Z };

    Vector3 AreaPlace(int area) => Map.Isles.AreaTrans[area - 1].Transform.LocalPosition;

    QorMapleShipData? MapleOf(int area) => Map.AllAreaIconController.GetValueOrDefault(area).Alive()?.GetMapleShipData();
}
