using System.Collections;

namespace Vantoria.Game.Battle.Units.Party;

// Choice of the unit's skills.
public partial class QorPlayerBattleController2
{
    const float TapCameraTime = 0.6f;

    /// <summary>The last one with which the unit struck back at an attacker.</summary>
    QorSkill2? answer;

    /// <summary>While it answers one blow, the next may come at once.</summary>
    protected override bool StrikesOn => nowMode.IsStriking() || nowMode == CharaMode.HitSkill
        || answer != null && GetSkillManager()?.GetRunningSkill() == answer;

    /// <summary>Strikes back at an attacker.</summary>
    internal QorSkill2? GoAnswer(string skill) => answer = goSkill(skill, true, false)?.Get<QorSkill2>();

    public virtual void SetSkillLevel(int level) => skillLevel = level;

    public int GetSkillLevel() => skillLevel;

    /// <summary>The skill level selects the attack.</summary>
    public override void SelectNormalSkill() => normalSkillIndex = skillLevel - 1;

    /// <summary>The weapon's skill comes before the unit's own.</summary>
    public virtual void GoTapSkill(int index)
    {
        var weapon = GetAvatar()?.GetTapSkillAssetName(index);
        goSkill(string.IsNullOrEmpty(weapon) ? GetTapSKillName(index) : weapon, true, false);
        adjustTapSkillCamera();
        PlayBeside(index);
    }

    public virtual void GoTapSkill() => GoTapSkill(skillLevel - 1);

    public virtual string GetTapSKillName(int index) => NameAt(tapSkillNames, index) ?? "";

    public override void GoNormalSkill(int index, bool isMain)
    {
        var weapon = GetAvatar()?.GetNormalSkillAssetName(index, CheckRightDirection());
        goSkill(string.IsNullOrEmpty(weapon) ? GetNormalSkillName(index) : weapon, isMain, false);
        PlayBeside(index);
    }

    public new virtual string? GetNormalSkillName(int index)
    {
        var names = leftNormalSkillNames.Count > 0 && !CheckRightDirection() ? leftNormalSkillNames : normalSkillNames;
        return (uint)index < names.Count ? names[index] : null;
    }

    /// <summary>Steps that the unit plays beside the skill of each attack.</summary>
    protected virtual IEnumerator? BesideSkill(int index) => null;

    void PlayBeside(int index)
    {
        if (BesideSkill(index) is { } steps)
            Attack.Play(steps);
    }

    public virtual void GoHitSkill() => goSkill(hitSkillName, true, false);

    public virtual void GoForwardStepSkill() => goSkill(forwardStepSkillName, true, false);

    public virtual void GoBackStepSkill() => goSkill(backStepSkillName, true, false);

    public virtual void GoRunningSkill() => goSkill(runningSkillName, true, false);

    public virtual void GoShotSkill() => goSkill(shotSkillName, true, false);

    public virtual void GoIdleSkill() => GetAvatar()?.SetBaseAnimation("idle");

    /// <summary>Toward a target that is too far for the next skill, or away from one too near.</summary>
    public virtual void GoStepSkill()
    {
        if (!isTargetPos || SearchBox is not { } box)
            return;
        if (Onward.LeapsFree())
            return;
        if (box.maxSearchLength >= 0.01f && MissingWay >= 0)
            GoForwardStepSkill();
        else if (box.minSearchLength >= 0.01f && targetDist - targetR <= SkillScale * box.minSearchLength)
            GoBackStepSkill();
    }

    /// <summary>How far it has to go until its next skill can strike its target.</summary>
    internal float MissingWay => MathF.Max(WayIntoReach, WayPastThings());

    /// <summary>How far it has to go along the stage until its next skill reaches its target: to one high above it right below it, if need be.</summary>
    internal float WayIntoReach
    {
        get
        {
            if (SearchBox is not { } box)
                return 0;
            var (from, reach) = (box.Transform.Position, SkillScale * box.maxSearchLength);
            return MathF.Max(WayFor(targetPos - from, reach + targetR), WayFor(GapToBody(UnitOf(targetId), from), reach));

            static float WayFor(Vector3 gap, float reach)
            {
                const float below = .2f;
                return MathF.Abs(gap.Z) - MathF.Sqrt(MathF.Max(reach * reach - gap.Y * gap.Y, below * below));
            }
        }
    }

    /// <summary>How far it has to go until what it throws flies past all things on the stage. Below 0 with a free way; doors stay shut.</summary>
    internal float WayPastThings()
    {
        const float eyes = .8f, room = .8f;
        var from = Transform.Position with { X = 0 } + new Vector3(0, eyes, 0);
        var target = targetPos with { X = 0 };
        var way = from - target;
        if (!isTargetPos || MathF.Abs(way.Z) < room)
            return -1;
        // From the target, since a ray does not find what it begins in: the unit may be on its way past.
        way.Z += MathF.CopySign(room, way.Z);
        return PhysicsWorld.RayCast(target, way, out var thing, way.Length(), 1 << (int)Layer.Gimmick, TriggerHits.Ignore)
            && UnitOf(thing.Collider.BodyId) is QorGimmickBattleController2 { TakesBlows: true } ? MathF.Abs(from.Z - thing.Point.Z) + room : -1;
    }

    /// <summary>
    /// A great foe is taller than wide, and its radius measures both: whoever stops there would strike nothing until the wave ends.
    /// </summary>
    static Vector3 GapToBody(QorBattleController2? target, Vector3 from) =>
        target.Alive()?.GetAvatar() is { myColliders: [{ } body, ..] } ? Vector3.Clamp(from, body.Bounds.Min, body.Bounds.Max) - from : default;

    public virtual void GoStageWinSkill()
    {
        if (string.IsNullOrEmpty(stageWinSkillName))
            GoWinSkill();
        else
            goSkill(stageWinSkillName, true, false);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, [playerDeadDropItemAssetName, npcDeadDropItemAssetName]);
    }

    /// <summary>True when no enemy and no collectable coin is left.</summary>
    protected static bool IsDecided => Battle is not { } battle || battle.CheckAliveEnemyCount() == 0
        && !(battle.CheckCoinSearch() && battle.coinUnits.Exists(static coin => coin.Alive() is QorCoinBattleController2 { isHit: false }));

    /// <summary>Skill by level: higher levels use the last entry, and a list of one is for every level.</summary>
    protected string ByLevel(string[] names, int index)
    {
        if (names.Length == 0)
            return "";
        if (index >= names.Length && names.Length > 1)
            Log.Warn($"{Object.Name} has {names.Length} skills and wants number {index + 1}.");
        return names[Math.Clamp(index, 0, names.Length - 1)] ?? "";
    }

    /// <summary>Starts a skill of the weapon that is made for the unit.</summary>
    /// <returns>False without that weapon.</returns>
    protected bool GoOwnSkill(string[] names, int index)
    {
        if (!IsEquippingSpecialWeapon())
            return false;
        GoDirectSkill(names.ElementAtOrDefault(index), true, false);
        return true;
    }

    /// <summary>Adds skills to the list of assets that are loaded before the battle.</summary>
    protected static void AddSkillNames(List<string> abnames, params ReadOnlySpan<string?[]> lists)
    {
        foreach (var names in lists)
            abnames.AddRange(names!);
    }

    protected void adjustTapSkillCamera()
    {
        if (tapCameraMode == TapCameraMode.None || Battle is not { battleMode: QorBattleManager.BattleMode.Game } battle
            || battle.battleCameraScr.Alive() is not { } camera)
        {
            return;
        }
        if (tapCameraMode == TapCameraMode.AllCharacterCamera)
        {
            camera.SetAutoCameraToAllCharacter(TapCameraTime, Transform, 5, limitPlayerCameraSize: true);
            return;
        }
        var offset = cameraZoomOffset with { X = 0 } * (Transform.Forward.Z < 0 ? -1 : 1);
        camera.SetAutoCameraToPosition(Transform.Position + offset, MathF.Max(cameraZoomSize, camera.GetNowCameraSize()), TapCameraTime);
    }

    static string? NameAt(string[]? names, int index) => names != null && (uint)index < names.Length ? names[index] : null;
}
