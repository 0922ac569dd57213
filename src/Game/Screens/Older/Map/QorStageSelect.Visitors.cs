using System.Collections;

namespace Vantoria.Game.Screens.Older.Map;

// Ships that sail over the isles, and giants that walk on them until all players together have worn them down.
public partial class QorStageSelect
{
    const string BossModel = "P_Sleepwalker", BossName = "map_giant";

    /// <summary>
    /// Seconds: for reading the alarm, for scrolling to the giant's isle, for a step to the next stage, and for its animation there.
    /// </summary>
    const float AlarmTime = 1.5f, ArrivalTime = 0.5f, StepTime = 1, ShowTime = 2;

    const float BossSize = 44;

    /// <summary>Position of a giant relative to its stage: straight above its number, where it hides least of other stages.</summary>
    static readonly Vector3 bossPlace = new(5, 68, 0);

    /// <summary>There it would hide a star of the stage before or after: it floats a little aside.</summary>
    static readonly Dictionary<int, float> bossAside = new() { [103] = -16, [203] = 28 };

    static readonly Dictionary<DIRECTION, Vector3> headings = new()
    {
        [DIRECTION.TR] = new(0, 50, 0),
        [DIRECTION.TL] = new(0, 312, 0),
        [DIRECTION.BR] = new(9, 131, 3),
        [DIRECTION.BL] = new(9, 227, -3),
    };

    /// <summary>Shows the giants.</summary>
    Routine? giantShow;

    static QorAvatarManager Figures => QorAvatarManager.Instance;

    public void CreateTreasureShip() => TreasureShipController.Alive()?.CreateTreasureShip();

    public void startMoveShip()
    {
        TreasureShipController.Alive()?.startMoveShip();
        StartRoutine(MoveTreasureShipFunction());
    }

    public bool IsAreaIdTreasureShip(int id) => TreasureShipStageID.Exists(stage => stage / 100 == id);

    /// <summary>Updates the giants: new ones come in, known ones walk on, and those that have gone are shown leaving once.</summary>
    IEnumerator CreateMVPBossModel(JsonList arr)
    {
        foreach (var fate in (List<int>[])[EffectMVPBoss, MoveMVPBoss, DeadMVPBoss, EscapeMVPBoss, MVPBossStageID])
            fate.Clear();
        MVPBossList.Clear();
        MoveStageIDList.Clear();
        foreach (var told in (JsonTable[])[.. arr.Tables()])
        {
            int area = told.Int("area_id"), boss = told.Int("boss_id");
            var isKnown = User.GetMVPBossAppearance(area) == boss;
            if (!Run.OpenAreaList.Contains(area) || area > Run.MaxAreaNum || FateOf(told, isKnown) is not { } fate)
                continue;
            var name = BossName + area;
            yield return Figures.StartRoutine(Figures.CreateAssetBundleAvatar(Object, name, BossModel, Transform.Position, Transform.Rotation, true));
            if (Figures.GetAvatar(name, true) is not { } figure)
                continue;
            if (!isKnown)
            {
                User.SetMVPBossAppearance(area, boss);
                int[] free = [.. FreePlaces(area)];
                User.SetMVPBossPosition(area, free.Length > 0 ? free[Rand.Aside.Range(0, free.Length)] : 1);
                User.SetMVPBossEffect(area, 0);
            }
            fate.Add(area);
            MVPBossList[area] = figure;
            figure.Transform.SetParent(StageIconBase.Transform, keepWorld: false);
            figure.Transform.LocalPosition = BossPlace(area * 100 + User.GetMVPBossPosition(area));
            figure.Object.SetLayerTree((int)Layer.UI2D);
            figure.SetScale(BossSize);
            ChangeMVPBossDirection(DIRECTION.BL, figure);
            if (fate == MoveMVPBoss)
                DecisionMVPBossMove(area);
            if (fate == MoveMVPBoss || fate == EffectMVPBoss)
                MVPBossStageID.Add(area * 100 + User.GetMVPBossPosition(area));
        }
    }

    /// <summary>One stage or two, past occupied stages; a giant without another free stage stays where it is.</summary>
    void DecisionMVPBossMove(int area)
    {
        int from = User.GetMVPBossPosition(area), to = from;
        int[] free = [.. FreePlaces(area).Where(place => place != from).OrderBy(place => Math.Abs(place - from))];
        if (free.Length > 0)
            to = free[Rand.Aside.Range(0, Math.Max(free.Count(place => Math.Abs(place - from) <= 2), 1))];
        List<int> way = [];
        for (var place = from; place != to;)
            way.Add(area * 100 + (place += Math.Sign(to - from)));
        MoveStageIDList[area] = way;
        User.SetMVPBossPosition(area, to);
    }

    void ChangeMVPBossDirection(DIRECTION dir, QorAvatar ava) => Rules.RotateObject(ava.Object, headings[dir]);

    void startEffectMVPBoss() => ShowNext(EffectMVPBoss, area => EffectMVPBossAppearance(area));

    void startEscapeMVPBoss() => ShowNext(EscapeMVPBoss, area => Leave(area, "yawn"));

    void startDeadMVPBoss() => ShowNext(DeadMVPBoss, area => Leave(area, "dead"));

    void startMoveMVPBoss() => giantShow = StartRoutine(MoveMVPBossFunction());

    /// <summary>Others need the figures, and the isles go.</summary>
    void RecycleVisitors()
    {
        StopRoutine(giantShow);
        MVPBossInfo.SetEnable(false);
        TreasureShipController.Alive()?.stopMoveShip();
        foreach (var visitor in TreasureShipList.Values.Concat(MVPBossList.Values))
            Figures.RecycleAvatar(visitor.Alive());
    }

    IEnumerator MoveTreasureShipFunction()
    {
        while (IsTreasureShipMove)
            yield return null;
        // Doesn't scroll when the player has chosen a stage meanwhile.
        if (StagePhase == PHASE.MOVE_SHIP)
            CheckNextStageEffect();
    }

    /// <summary>Null for a giant that was not shown yet, or was shown leaving.</summary>
    List<int>? FateOf(JsonTable told, bool isKnown)
    {
        int area = told.Int("area_id"), strength = told.Int("remaining_hp");
        if (strength > 0 && told.Int("remaining_time") > 0)
            return isKnown ? MoveMVPBoss : EffectMVPBoss;
        if (!isKnown || User.GetMVPBossEffect(area) != 0)
            return null;
        User.SetMVPBossEffect(area, 1);
        return strength > 0 ? EscapeMVPBoss : DeadMVPBoss;
    }

    /// <summary>The first isle of the list; when all were shown, the next isle of the map.</summary>
    void ShowNext(List<int> areas, Func<int, IEnumerator> show)
    {
        if (areas.Count == 0)
            CheckNextStageEffect();
        else
            giantShow = StartRoutine(ShowAll());

        IEnumerator ShowAll()
        {
            // The window of newly opened ranks may still be in front.
            if (LevelState == MENU_STATE.OPEN)
                PutRanksAway();
            while (areas.Count > 0)
            {
                yield return show(areas[0]);
                areas.RemoveAt(0);
            }
            CheckNextStageEffect();
        }
    }

    IEnumerator EffectMVPBossAppearance(int area)
    {
        MVPBossInfo.SetEnable(true);
        QorSoundManager2.Instance.Alive()?.PlayAssetSe("P_SE_LevelUp", 1, 0.6f);
        yield return Wait.Seconds(AlarmTime);
        MVPBossInfo.SetEnable(false);
        yield return Act(area, "hop");
    }

    IEnumerator Leave(int area, string clip)
    {
        yield return Act(area, clip);
        Figures.RecycleAvatar(MVPBossList[area].Alive());
        MVPBossList.Remove(area);
    }

    /// <summary>The map goes there first.</summary>
    IEnumerator Act(int area, string clip)
    {
        Mover.GoToArea(area);
        yield return Wait.Seconds(ArrivalTime);
        MVPBossList[area].Alive()?.SetSkillAnimation(clip, WrapMode.Once, 0.1f, false);
        yield return Wait.Seconds(ShowTime);
    }

    /// <summary>All at once, stage by stage.</summary>
    IEnumerator MoveMVPBossFunction()
    {
        for (var step = 0; MoveMVPBoss.Exists(area => step < MoveStageIDList[area].Count); step++)
        {
            foreach (var area in MoveMVPBoss)
            {
                if (step >= MoveStageIDList[area].Count || MVPBossList[area].Alive() is not { } figure)
                    continue;
                var (from, to) = (figure.Transform.LocalPosition, BossPlace(MoveStageIDList[area][step]));
                ChangeMVPBossDirection(Heading(to - from), figure);
                figure.SetSkillAnimation("step", WrapMode.Loop, 0.1f, false);
                PositionTween.Begin(figure.Object, StepTime, to);
            }
            yield return Wait.Seconds(StepTime);
        }
        foreach (var area in MoveMVPBoss)
            if (MVPBossList[area].Alive() is { } figure)
            {
                ChangeMVPBossDirection(DIRECTION.BL, figure);
                figure.StopSkillAnimation(false);
            }
        MoveMVPBoss.Clear();
        CheckNextStageEffect();
    }

    static DIRECTION Heading(Vector3 way) => way.Y > 0 ? way.X > 0 ? DIRECTION.TR : DIRECTION.TL : way.X > 0 ? DIRECTION.BR : DIRECTION.BL;

    Vector3 BossPlace(int stage) =>
        (Isles.PlaceOf(stage) + bossPlace + Vector3.UnitX * bossAside.GetValueOrDefault(stage)) with { Z = MVPBossZPos };

    /// <summary>By number in the area: open stages without a ship, as a tap on a stage with a ship means the ship.</summary>
    IEnumerable<int> FreePlaces(int area) => Enumerable.Range(1, Tables.GetIntFromLabel("areadata", area, "stage_num"))
        .Where(place => User.GetStageClearData(area * 100 + place) is { Open: true } && !TreasureEventID.ContainsKey(area * 100 + place));
}
