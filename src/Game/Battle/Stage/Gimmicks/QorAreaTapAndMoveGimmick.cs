namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Triggered by a unit that uses a skill while it flies through one of the gimmick's areas. The areas change from shot to shot.</summary>
public class QorAreaTapAndMoveGimmick : QorGimmickBattleController2
{
    const string PlacesKey = "QorAreaTapAndMoveGimmickController_selectedIndexList_string";

    public string buffResetSkillAssetName = "";
    public List<SceneObject> areaObjectList = [];

    /// <summary>Number of areas shown at a time.</summary>
    public int showAreaNumber = 1;

    /// <summary>A single area goes from place to place as they stand in the list, so that one knows the next. Where its light would find nobody, it passes by.</summary>
    public bool isInOrder;

    /// <summary>The places may go round.</summary>
    internal bool isMoveEnable;

    /// <summary>Places that are shown.</summary>
    List<int> recoverySelectedIndexList = [];

    QorAreaTapAndMoveGimmickCollider? entered;
    bool isRestored;

    /// <summary>The princess has summoned a unit since the last one flew in: its kick doesn't count as a new shot.</summary>
    bool isOrdered;

    protected override void StartStep()
    {
        base.StartStep();
        if (recoverySelectedIndexList.Count == 0)
            Show(Enumerable.Range(0, Math.Max(showAreaNumber, 1)));
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        var party = PartyWatch.Now;
        isOrdered |=
            QorBattleManager.Instance.Alive()?.princessUnit.Alive() is { m_UsingPrincessOrder: not QorPrincessBattleController2.PrincessType.None };
        if (party is PartyMoment.Aims && !isMoveEnable)
        {
            if (!isOrdered)
                AreaChange();
            isOrdered = false;
        }
        isMoveEnable = party != PartyMoment.Rests;

        if (entered.Alive() is not { } area)
            return;
        var mode = QorBattleManager.Instance.Alive()?.nowShotPlayer.Alive()?.nowMode;
        if (mode == CharaMode.TapSkill)
            goSkillTarget(buffResetSkillAssetName, false, 0, 1, area.Transform.Position, area.Transform.LocalRotation);
        if (mode != CharaMode.Shot)
            entered = null;
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.Add(buffResetSkillAssetName);
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        QorBattleResume.Instance.Alive()?.SetString(PlacesKey, string.Join(',', recoverySelectedIndexList));
    }

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        int[] places = [.. (QorBattleResume.Instance.Alive()?.GetString(PlacesKey) ?? "").Split(',')
            .Select(text => int.TryParse(text, out var place) ? place : -1)];
        if (places.Contains(-1))
            return;
        Show(places);
        isRestored = true;
    }

    internal void NotifyEnter(int id, QorAreaTapAndMoveGimmickCollider area)
    {
        if (QorBattleManager.Instance.Alive()?.nowShotPlayer.Alive() is { nowMode: CharaMode.Shot } thrown && thrown.GetID() == id)
            (entered, isOrdered) = (area, false);
    }

    internal void NotifyExit(int id)
    {
        if (QorBattleManager.Instance.Alive()?.nowShotPlayer.Alive()?.GetID() == id)
            entered = null;
    }

    /// <summary>A single place is never the same twice in a row.</summary>
    void AreaChange()
    {
        // A battle that was taken up again first plays with the places that it had.
        if (isRestored)
        {
            isRestored = false;
            return;
        }
        if (isInOrder && recoverySelectedIndexList is [var now])
        {
            var next = Enumerable.Range(now + 1, areaObjectList.Count).Select(place => place % areaObjectList.Count);
            Show([next.Where(FindsSomebody).DefaultIfEmpty(next.First()).First()]);
            return;
        }
        var places = Enumerable.Range(0, areaObjectList.Count).ToList();
        if (showAreaNumber <= 1 && places.Count > 1 && recoverySelectedIndexList is [var last, ..])
            places.Remove(last);
        while (places.Count > Math.Max(showAreaNumber, 1))
            places.RemoveAt(Rand.Range(0, places.Count));
        Show(places);
    }

    bool FindsSomebody(int place) =>
        areaObjectList[place].GetAllBelow<LitPlace>(inactive: true) is [var light, ..]
        && QorBattleManager.Instance.enemyUnits.Exists(enemy => enemy.Alive()?.IsRunning() == true && light.Covers(enemy.Transform.Position));

    void Show(IEnumerable<int> places)
    {
        recoverySelectedIndexList = [.. places.Where(place => place >= 0 && place < areaObjectList.Count)];
        for (var i = 0; i < areaObjectList.Count; i++)
            areaObjectList[i].Alive()?.SetActive(recoverySelectedIndexList.Contains(i));
        // The turn in which they go round is kept already.
        QorBattleManager.Instance.Alive()?.NoteChange();
    }
}
