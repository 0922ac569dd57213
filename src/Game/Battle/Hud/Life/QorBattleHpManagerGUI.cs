namespace Vantoria.Game.Battle.Hud.Life;

/// <summary>Bars over the heads of the units.</summary>
public partial class QorBattleHpManagerGUI : QorBattleGUIBase
{
    const float BarScale = 0.8f;

    /// <summary>From the middle of a bar to the upper edge of its name.</summary>
    const float NameHeight = 26;

    /// <summary>Seconds in which a bar tells that an effect has changed.</summary>
    const float ChangeTime = 3;

    /// <summary>Template of a bar.</summary>
    public SceneObject? charaHpTemplate;

    /// <summary>Parent of all gauges; its origin lies at the middle of the screen's lower edge.</summary>
    public Transform? panelTransform;

    /// <summary>Kept free at the upper edge for the battle's own gauge, on a screen that lies, and on one that stands.</summary>
    public float topH, topV;

    /// <summary>The party stands below the plate that tells who flies next: kept free for it, too, on a screen that lies.</summary>
    public float plateH;

    readonly Dictionary<int, QorBattleHpGUI> id2scr = [];

    readonly BarRows rows = new();

    static QorBattleManager? Battle => QorBattleManager.Instance.Alive();

    protected override void StartStep() => Battle?.battleHpManagerGUI = this;

    protected override void LateStep()
    {
        if (QorSkillPoolManager.Instance.Alive() is not { } units || Battle is not { } battle || id2scr.Count == 0)
            return;
        var view = new HudView(myAnchor);
        var camera = battle.battleCameraScr.Alive()?.nowCamera.Alive();
        rows.Clear();
        // Right above its head, over which the bars of all who stand there would rise otherwise.
        var next = battle.nowShotPlayer.Alive()?.GetID() ?? 0;
        if (id2scr.TryGetValue(next, out var first))
            Place(next, first);
        foreach (var (id, bar) in id2scr)
        {
            if (id != next)
                Place(id, bar);
        }

        void Place(int id, QorBattleHpGUI? bar)
        {
            if (bar == null || units.GetSkillManager(id) is not { } owner)
                return;
            if (!owner.Object.Active)
                bar.Show(false, 0);
            else if (owner.GetBattleController() is { } unit)
                Follow(unit, bar, view, camera);
        }
    }

    protected override void DestructionStep()
    {
        if (Battle is { } battle && battle.battleHpManagerGUI == this)
            battle.battleHpManagerGUI = null;
    }

    /// <summary>A bar that the unit has already is set up anew.</summary>
    public void AddCharacterHp(int unitid, string name, QorBattleHpGUI.HpType hptype, bool disp, QorBattleHpGUI.RareType rare, int levelDifference,
        AttributeType attrType, QorBuffIconData? buffIconData, int nAttr)
    {
        if (!id2scr.TryGetValue(unitid, out var bar))
        {
            if (Instantiate(charaHpTemplate, panelTransform)?.Get<QorBattleHpGUI>() is not { } made)
                return;
            bar = made;
            bar.Object.At(0, 0).Scaled(BarScale, BarScale, BarScale);
            id2scr.Add(unitid, bar);
        }
        bar.Init(unitid, name, hptype, disp, rare, levelDifference, attrType, buffIconData, nAttr);
    }

    /// <summary>The bar goes from one unit to another.</summary>
    public void ChangeCharacterHp(int beforeUnitId, QorBattleController2? afterUnit)
    {
        if (afterUnit == null || !id2scr.Remove(beforeUnitId, out var bar))
            return;
        bar.ReInit(afterUnit);
        id2scr[afterUnit.GetID()] = bar;
    }

    public void DelCharacterHp(int unitid)
    {
        if (id2scr.Remove(unitid, out var bar) && bar != null)
            Destroy(bar.Object);
    }

    public void DelAllCharacterHp()
    {
        StopRoutines();
        foreach (var bar in id2scr.Values)
            Destroy(bar.Alive()?.Object);
        id2scr.Clear();
    }

    public void ShowAll(bool sw)
    {
        foreach (var bar in id2scr.Values)
            bar.Alive()?.Show(sw, 0);
    }

    public void ShowRunningCharaccter()
    {
        foreach (var bar in id2scr.Values)
        {
            if (bar.Alive()?.myBattleController.Alive()?.IsRunning() == true)
                bar.Show(true, 0);
        }
    }

    /// <param name="time">Seconds; 0 for a bar that stays.</param>
    public void ShowId(int unitid, float time) => GetBattleHpGUI(unitid)?.Show(true, time);

    public void CloseId(int unitid) => GetBattleHpGUI(unitid)?.Show(false, 0);

    public void FlashId(int unitid) => GetBattleHpGUI(unitid)?.FlashHp();

    /// <summary>Every bar tells at once how its unit is.</summary>
    public void Init()
    {
        foreach (var (id, bar) in id2scr)
        {
            if (bar == null || QorSkillPoolManager.Instance.Alive()?.GetSkillManager(id)?.GetBattleController() is not { } unit)
                continue;
            bar.SetHp(unit.GetHpPercent(), true);
            bar.UpdateRevivalCounter(unit, true);
            bar.UpdateSSSAlienBuffIcon(unit);
            bar.UpdateDouwaUnitEnemyIcon(unit);
        }
    }

    public void SetRevivalNumber(int unitid, int revivalCount, bool immediate) =>
        GetBattleHpGUI(unitid)?.hpAnimation.Alive()?.SetRevivalNumber(revivalCount, immediate);

    /// <param name="isShow">The bar is shown for a while, and removed effects play their breaking animation.</param>
    public void NotifyChangeBuff(int unitid, List<QorBuff2> buffs, bool isShow, BuffType[]? deleteBuffs, QorBuffIconData? iconData)
    {
        if (GetBattleHpGUI(unitid) is not { } bar)
            return;
        if (deleteBuffs != null && isShow)
            bar.GoBreakBuffSkill(deleteBuffs);
        if (bar.hpAnimation == null)
            return;
        bar.hpAnimation.UpdateRightSideIcon(buffs, iconData);
        if (isShow)
            bar.Show(true, ChangeTime);
    }

    public QorBattleHpGUI? GetBattleHpGUI(int instanceId) => id2scr.GetValueOrDefault(instanceId).Alive();

    void Follow(QorBattleController2 unit, QorBattleHpGUI bar, HudView view, Camera? camera)
    {
        // The fallen fade before they are gone; their empty bars would hang in the air.
        if (unit.nowMode is CharaMode.None or CharaMode.Out or CharaMode.RouletteWait or CharaMode.LoseAWave
            || unit.IsDead() && bar.hpAnimation.Alive() is { IsEmpty: true }
            // A boss that comes in first may change something about those who are not there yet.
            || unit.nowMode == CharaMode.Enter && unit.GetAvatar()?.GetRendererLayer() == (int)Layer.NoneDraw)
        {
            bar.Show(false, 0);
            return;
        }
        bar.UpdateCharacterInfo();
        if (unit.HasVanished)
        {
            bar.Transform.LocalPosition = QorBattleHpGUI.OffScreen;
            return;
        }
        if (camera == null)
            return;
        var point = unit.GetBarPoint();
        foreach (var thing in Battle!.gimmickUnits)
        {
            if (thing.Alive() is QorHangedGimmick hung)
                point = hung.ClearOf(point);
        }
        var place = view.Place(camera.WorldToViewport(point));
        var isOfParty = unit is QorPlayerBattleController2;
        var highest = view.Height - (view.IsUpright ? topV : isOfParty ? topH + plateH : topH) - bar.AboveName;
        // Companions who stand at the left edge would have their names behind the list of traits.
        if (isOfParty && Battle.battleRouletteGUI.Alive()?.TraitsCorner is { } traits && panelTransform!.ToLocal(traits) is var corner
            && place.X - bar.HalfWidth < corner.X)
            highest = Math.Min(highest, corner.Y - NameHeight);
        place.Y = Math.Min(place.Y, highest);
        place.Y += rows.Lift(bar, place, highest);
        // Whole units only: a bar that trembles cannot be read.
        if (Vector3.DistanceSquared(place, bar.Transform.LocalPosition) >= 1)
            bar.Transform.LocalPosition = place;
    }
}
