using System.Collections;

namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>
/// Damask: Bites twice and is back where she stood. Each bite and each foe that falls brings one more moth, which makes her stronger; felled, she
/// comes back with the next turn.
/// </summary>
public class QorBC522GirlsPlayerBattleController : QorGirlsPlayerBattleController, IRinged
{
    const string DrainKey = "GirlsAtkDrainPower";

    /// <summary>By skill level; the first one is that of her trade.</summary>
    public string[] Atack2ndSkillName = [];

    /// <summary>Seconds after each bite.</summary>
    public float Wait1stAtackTime, Wait2ndAtackTime;

    /// <summary>Teleport with which she goes home.</summary>
    public QorTeleportSystem Warp = new();

    /// <summary>How much harder she strikes with one moth, two and more.</summary>
    public float[] AtkDrainPowerCounts = new float[5];

    public ThingRing Moths = new();

    /// <summary>Shown with each new moth.</summary>
    public string SmallBatAppearanceSkillName = "";

    public GettingUp Waking = new();

    public QorSkillTargetSelector targetSelector = new();

    internal int AtkDrainPower;

    /// <summary>The moth of a bite is still on its way.</summary>
    bool AtkReservationDrainPower;

    Vector3? home;

    int IRinged.ThingsInRing => AtkDrainPower;

    public override void GoTapSkill(int index) => Bite(GetTapSKillName(index), index);

    public override void GoNormalSkill(int index, bool isMain) => Bite(GetNormalSkillName(index), index);

    public override float GetAtkPower() => base.GetAtkPower() * (AtkDrainPower > 0 ? AtkDrainPowerCounts[AtkDrainPower - 1] : 1);

    public override void NotifyKill(int targetID, bool weak)
    {
        base.NotifyKill(targetID, weak);
        // Contacts in flight bring no moths.
        if (nowMode != CharaMode.HitSkill)
            UpdateAtkDrainPower();
    }

    /// <summary>Also before a retry: she herself goes on into the next battle.</summary>
    public override void NotifyBattleDestroy()
    {
        base.NotifyBattleDestroy();
        AtkDrainPower = 0;
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        QorBattleResume.Instance.Alive()?.SetInt(key + DrainKey,
            Math.Min(AtkDrainPower + (AtkReservationDrainPower ? 1 : 0), AtkDrainPowerCounts.Length));
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        AtkDrainPower = Math.Clamp(QorBattleResume.Instance.Alive()?.GetInt(key + DrainKey) ?? 0, 0, AtkDrainPowerCounts.Length);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += ComeHome;
    }

    void Bite(string? first, int index)
    {
        if (IsRunning())
            Attack.Play(ExecSkillAction(first, index));
    }

    IEnumerator ExecSkillAction(string? first, int index)
    {
        if (!FindFoe())
            yield break;
        var (place, foe) = (Transform.Position, targetId);
        home = place;
        Attack.LeavePlane(takeGravity: true, takeCollider: true);
        AtkReservationDrainPower = true;
        yield return Play(first, Wait1stAtackTime);
        TakeMoth();
        if (IsDecided || !IsRunning())
            yield break;

        // The second bite stays with its foe until that one has fallen.
        if (UnitOf(foe)?.IsRunning() != true)
            FindFoe();
        AtkReservationDrainPower = true;
        yield return Play(ByLevel(Atack2ndSkillName, index), Wait2ndAtackTime);
        TakeMoth();
        if (IsDecided)
            yield break;
        // Others may act meanwhile.
        Attack.IsAwaited = false;
        yield return Warp.GoTeleport(place);
    }

    bool FindFoe()
    {
        targetSelector.SearchTarget(GetTargetPoint(), GetHitLayerMask(false, true, false, false), 1, searchCoin: true);
        if (targetSelector.ChoiceTarget() is not (not 0 and var foe))
            return false;
        SetEnemyTargetData(foe);
        FixedTargetLeftRightTransform(targetPos);
        return true;
    }

    IEnumerator Play(string? skill, float rest)
    {
        if (ExecAssetPoolSkill(skill, true) is { } bite)
            yield return Attack.WaitTime(bite.intervalTime + rest);
    }

    void TakeMoth()
    {
        if (AtkReservationDrainPower && IsRunning())
            UpdateAtkDrainPower();
        AtkReservationDrainPower = false;
    }

    void UpdateAtkDrainPower()
    {
        if (AtkDrainPower >= AtkDrainPowerCounts.Length)
            return;
        AtkDrainPower++;
        goSkill(SmallBatAppearanceSkillName, false, false);
    }

    void ComeHome()
    {
        // Also that of the bite that has won the wave.
        TakeMoth();
        // After the blow that has won the wave nobody hurries home.
        if (home is { } place && IsRunning() && !IsDecided)
        {
            Transform.Position = place;
            Attack.StandStill();
            SetDirMode(DirMode.TargetEnemy, false);
        }
        home = null;
    }
}
