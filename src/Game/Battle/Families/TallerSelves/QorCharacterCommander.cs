namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Chooses the best placed foe, and has something heavy dropped there.</summary>
public partial class QorCharacterCommander : UnitPart
{
    const int NoBand = 9999;

    /// <summary>Distance of the mark on the ground ahead of the unit; without the special weapon, the middle of the best band.</summary>
    public float topPriorityLength = 41.25f, equipedTopPriorityLength;

    public float outOfRangeLength = 45;

    /// <summary>Above the target.</summary>
    public float hugeWeaponHeight, hugeWeaponHeightEquipped;

    public SkillRangeSetting[] skillRangeSettings = [];

    /// <summary>By skill level.</summary>
    public string[] equipedSkillNames = [];

    /// <summary>Shows the marked place.</summary>
    public string priorityRangeSkillName = "";

    SceneObject? priorityRangeObj;

    public bool IsEquippedSpecialWeapon { get; private set; }

    internal override void Loaded()
    {
        IsEquippedSpecialWeapon = Unit is QorEvolvedPlayerBattleController member && member.IsEquippedSpecialWeapon();
        // Settings without a rank come last: they are for foes behind the unit.
        Array.Sort(skillRangeSettings, (x, y) => Rank(x).CompareTo(Rank(y)));
        topPriorityLength = IsEquippedSpecialWeapon ? equipedTopPriorityLength
            : skillRangeSettings.FirstOrDefault() is { } best ? (best.minDist + best.maxDist) / 2 : 0;

        static int Rank(SkillRangeSetting band) => band.priority < 1 ? NoBand : band.priority;
    }

    internal override IEnumerable<string> AssetNames => [.. skillRangeSettings.SelectMany(band => band.skillNames), .. base.AssetNames];

    /// <summary>Finds the nearest foe in the range with the highest rank; with the weapon made for the unit, the strongest.</summary>
    public bool SearchTopPriorityTarget(out Vector3 outpos, out float outr, out float outdist, out int outtargetid)
    {
        (outpos, outr, outdist, outtargetid) = (default, 0, 0, 0);
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return false;
        QorBattleController2? best = null;
        foreach (var unit in Unit.myUnitType == UnitType.Enemy ? battle.playerUnits
            : battle.CheckAliveEnemyCount() > 0 ? battle.enemyUnits : battle.coinUnits)
        {
            if (unit != null && (unit.IsBattle() || unit is QorCoinBattleController2 { isHit: false }) && (best == null || IsBetter(unit, best)))
                best = unit;
        }
        if (best == null)
            return false;
        (outpos, outdist, outtargetid) = (best.GetTargetPoint(), GetHorizontalDistance(best.GetTargetPoint()), best.GetID());
        return true;
    }

    internal override void LateStep() => PlaceMark();

    internal override void BulletAppears(int id)
    {
        if (QorSkillPoolManager.Instance.Alive()?.GetBattleController(id)
            is not QorExBulletBattleController { moveType: QorExBulletBattleController.MoveType.CommanderWeapon } weapon)
        {
            return;
        }
        var target = Unit.GetEnemyTargetPoint();
        weapon.Transform.Position = target with { X = weapon.Transform.Position.X,
            Y = target.Y + (IsEquippedSpecialWeapon ? hugeWeaponHeightEquipped : hugeWeaponHeight) };
        (weapon.Transform.LocalScale, weapon.Transform.Rotation) = (Vector3.One, Quaternion.Identity);
        weapon.SetEnemyTargetID(Unit.GetEnemyTargetID());
        weapon.GoDirectSkill(GetHugeWeaponSkillName(), false, false);
    }

    string GetHugeWeaponSkillName()
    {
        var level = Unit switch
        {
            QorPlayerBattleController2 member => member.skillLevel,
            QorRankUpEnemyBattleController enemy => enemy.skillLevel,
            _ => 1,
        };
        if (IsEquippedSpecialWeapon)
            return equipedSkillNames.ElementAtOrDefault(level - 1) ?? "";
        var target = Unit.GetEnemyTargetPoint();
        var band = IsBackPosition(target) ? skillRangeSettings.LastOrDefault() : BandAt(GetHorizontalDistance(target));
        return band?.skillNames.ElementAtOrDefault(level - 1) ?? "";
    }

    public void ShowTopPriorityRange()
    {
        // With his own weapon he looks for the strongest, however far away.
        if (priorityRangeObj != null || topPriorityLength <= 0)
            return;
        priorityRangeObj = Unit.GoDirectSkill(priorityRangeSkillName, false, false);
        priorityRangeObj.Alive()?.Transform.Position = Unit.Transform.Position;
        PlaceMark();
    }

    public void HideTopPriorityRange()
    {
        priorityRangeObj.Alive()?.Get<QorSkill2>()?.EndSkill();
        priorityRangeObj = null;
    }

    /// <summary>The mark stays ahead on the stage, also when the unit turns, and on the ground while it flies.</summary>
    void PlaceMark()
    {
        if (priorityRangeObj.Alive() is { } mark)
            mark.Transform.Position = mark.Transform.Position with { Z = Unit.Transform.Position.Z + topPriorityLength };
    }

    bool IsTapState => Unit.nowMode is CharaMode.ShotWait or CharaMode.Shot or CharaMode.TapSkill;

    float GetHorizontalDistance(Vector3 place) => MathF.Abs(place.Z - Unit.Transform.Position.Z);

    bool IsBackPosition(Vector3 place) => place.Z < Unit.Transform.Position.Z == Unit.CheckRightDirection();

    SkillRangeSetting? BandAt(float distance) => Array.Find(skillRangeSettings, band => distance > band.minDist && distance < band.maxDist);

    bool IsBetter(QorBattleController2 unit, QorBattleController2 than)
    {
        var (near, far) = (GetHorizontalDistance(unit.GetTargetPoint()), GetHorizontalDistance(than.GetTargetPoint()));
        if (IsEquippedSpecialWeapon)
            return QorSkillTargetSelector.CompareStrength(unit, than) is var order && (order < 0 || order == 0 && near > far);
        var (mine, other) = (PriorityOf(unit, near), PriorityOf(than, far));
        return mine < other || mine == other && near < far;
    }

    int PriorityOf(QorBattleController2 unit, float distance) =>
        distance >= outOfRangeLength || IsTapState && IsBackPosition(unit.GetTargetPoint()) ? NoBand : BandAt(distance)?.priority ?? NoBand;

    /// <summary>Skills for foes in a range of distances.</summary>
    public class SkillRangeSetting
    {
        /// <summary>1 is the best; nothing below counts.</summary>
        public int priority;

        public float minDist, maxDist;

        /// <summary>By skill level.</summary>
        public string[] skillNames = [];
    }
}
