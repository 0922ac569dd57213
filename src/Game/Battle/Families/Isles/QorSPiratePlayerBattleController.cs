using System.Collections;

namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Pike: Whenever a friend strikes, the boat above him fires, too. Some of his own attacks are lucky from their first moment on.</summary>
public partial class QorSPiratePlayerBattleController : QorEvolvedPlayerBattleController
{
    /// <summary>By skill level: the skill that supports a friend after a strike, and his own skills meanwhile.</summary>
    public string[] autoSkillName = [], myAutoSKillName = [], leftMyAutoSKillName = [];

    public QorCriticalSystem criticalSys = new();

    /// <summary>By skill level: the appearance of the ship that a critical attack calls.</summary>
    public string[] criticalShipSkillNames = [];

    /// <summary>Game time at which his attack is over.</summary>
    float skillEndTime;

    /// <summary>Lists of the own weapon.</summary>
    enum Own
    {
        Left = 0,
        Critical = 1,
        CriticalLeft = 2,
        Ship = 3,
    }

    public enum Body
    {
        Flies = 0,

        /// <summary>Chance of a critical hit, in parts of 10000.</summary>
        Luck = 1,
    }

    public override int GetAtkCriticalPower() => criticalSys.GetCriticalPower();

    public override bool IsWaitForSkillFinish() => Time.Now < skillEndTime || base.IsWaitForSkillFinish();

    public override void GoTapSkill(int index)
    {
        criticalSys.Judge();
        base.GoTapSkill(index);
        KeepOut();
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        criticalSys.Judge();
        base.GoNormalSkill(index, isMain);
        KeepOut();
    }

    public override void GoHitSkill()
    {
        criticalSys.Judge();
        base.GoHitSkill();
    }

    public override string GetTapSKillName(int index) => !criticalSys.IsCritical() ? base.GetTapSKillName(index)
        : OwnOf(Own.Critical, index) ?? criticalSys.GetCriticalTapSkillName(index);

    public override string? GetNormalSkillName(int index)
    {
        var isLeft = !CheckRightDirection();
        if (!criticalSys.IsCritical())
            return (isLeft ? OwnOf(Own.Left, index) : null) ?? base.GetNormalSkillName(index);
        return OwnOf(isLeft ? Own.CriticalLeft : Own.Critical, index)
            ?? (isLeft ? criticalSys.GetCriticalLeftNormalSkillName(index) : criticalSys.GetCriticalNormalSkillName(index));
    }

    public override void NotifySpawnedBullet(int bulletID)
    {
        base.NotifySpawnedBullet(bulletID);
        if (criticalSys.IsCritical() && UnitOf(bulletID) is QorExBulletBattleController ship)
            ship.extraEnterSkillName = IsEquippedSpecialWeapon() ? SpecialWeaponData!.GetExpantionSkillNames((int)Own.Ship) : criticalShipSkillNames;
    }

    public override void NotifyTapSkillEnd(out bool needWait) =>
        needWait = IsBattle() && Battle?.nowShotPlayer.Alive() is { } friend && friend != this;

    public override IEnumerator ProcessAfterTapSKillEnd()
    {
        if (Battle?.nowShotPlayer.Alive() is not { } friend)
            yield break;
        var level = skillLevel - 1;
        var shot = GoDirectSkill(ByLevel(autoSkillName, level), false, friend.Transform.Position, friend.Transform.Rotation, 1);
        var own = goSkill(ByLevel(CheckRightDirection() ? myAutoSKillName : leftMyAutoSKillName, level), true, false);
        yield return WaitTime(Math.Max(Interval(shot), Interval(own)));

        static float Interval(SceneObject? skill) => skill.Alive()?.Get<QorSkill2>()?.intervalTime ?? 0;
    }

    /// <summary>With his own anchor he flies, and is luckier, as his body says.</summary>
    public override void NortifyLoaded()
    {
        base.NortifyLoaded();
        var body = IsEquippedSpecialWeapon() ? BodyData : null;
        useFlight = body != null && body.GetIntData((int)Body.Flies) == 1;
        if (useFlight)
            AddFeature(UnitFeature.Flying);
        if (body != null)
            criticalSys.SetAddCriticalPower(body.GetIntData((int)Body.Luck));
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, myAutoSKillName, leftMyAutoSKillName);
    }

    string? OwnOf(Own list, int index) => NameOf(weapon => weapon.GetExpantionSkillName((int)list, index));

    /// <summary>While his skill runs he is invulnerable and may leave the stage's bounds.</summary>
    void KeepOut()
    {
        if (GetSkillManager()?.GetRunningSkill() is not { } skill)
            return;
        skillEndTime = Time.Now + skill.endTime;
        Attack.Play(WaitAndCloseSkill(skill.endTime));
    }

    IEnumerator WaitAndCloseSkill(float keepTime)
    {
        Attack.LeavePlane(takeGravity: false, takeCollider: true);
        Battle?.DisallowPlayCameraParticle(keepTime);
        yield return WaitTime(keepTime);
        // Foes have come nearer meanwhile, and he must not stand in one of them.
        Battle?.EscaleColisionCharacter(this);
    }
}
