using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Lilac: The shade of her parasol holds the field still while she visits the strongest.</summary>
public class QorBC563GirlsPlayerBattleController : ChainedSkills
{
    /// <summary>Skills with which she rises, after a tap and after any other throw.</summary>
    public string StartTapJumpSkill = "", StartAttackJumpSkill = "";

    public float JumpTargetHeight, JumpMoveTime;
    public EaseType JumpMoveEaseType = EaseType.easeInOutQuart;

    /// <summary>Place from which she strikes, as seen from the middle of her foe.</summary>
    public Vector3 JumpTargetOffset;

    public bool EnableVadirolTimeStop = true;

    /// <summary>Skill that leaves an object at a defeated foe's place until the next wave.</summary>
    public string CreateDonutsSkill = "";

    /// <summary>Teleport with which she goes home.</summary>
    public QorTeleportSystem Teleport = new();

    /// <summary>The picture goes with her.</summary>
    public bool TeleportCameraFocus = true;
    public float TeleportCameraTime = 0.3f;

    public QorSkillTargetSelector Strongest = new() { areaWidth = 1000, targetSelectMode = QorSkillTargetSelector.TargetSelectMode.StrongestAndFar };

    /// <summary>Only to be looked at.</summary>
    [Passing]
    internal readonly List<SceneObject> donutsList = [];

    Vector3? home;

    public override void NotifyKill(int targetID, bool weak)
    {
        base.NotifyKill(targetID, weak);
        if (Attack.IsRunning && !attackCancel && UnitOf(targetID) is { } felled
            && GetSkillManager()?.ExecGUISkill(CreateDonutsSkill, felled.Transform.Position, Quaternion.Identity) is { } left)
        {
            donutsList.Add(left);
        }
    }

    public override void NortifySetupNextWaveState()
    {
        base.NortifySetupNextWaveState();
        foreach (var left in donutsList)
            left.Alive()?.Get<QorSkill2>()?.EndSkill();
        donutsList.Clear();
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += ComeHome;
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, [StartTapJumpSkill, StartAttackJumpSkill, CreateDonutsSkill]);
    }

    protected override IEnumerator Strike(int index)
    {
        var place = Transform.Position;
        home = place;
        Attack.StopTime(EnableVadirolTimeStop);
        Attack.LeavePlane(takeGravity: true, takeCollider: true);
        ExecSkill(true, IsVadiroTapSkill() ? StartTapJumpSkill : StartAttackJumpSkill);
        Attack.Mover.Move(place, place + new Vector3(0, JumpTargetHeight, 0), JumpMoveTime, JumpMoveEaseType);
        yield return Attack.WaitMove();

        Strongest.SearchTarget(place, GetHitLayerMask(false, true, false, false), 1, searchCoin: true);
        if (IsOver || Strongest.ChoiceTarget() is not (not 0 and var foe))
            yield break;
        SetEnemyTargetData(foe);
        Transform.Position = (targetPos + JumpTargetOffset) with { X = 0 };
        FixedRightTransform();
        Look(targetPos);
        yield return Play(OwnSkill(index));

        Attack.StopTime(false);
        // Others may act while she goes home.
        Attack.IsAwaited = false;
        Look(place);
        yield return Teleport.GoTeleport(place);
    }

    /// <summary>Brings her home, also without a visited target. After the blow that has won the wave she stays where she is.</summary>
    void ComeHome()
    {
        if (home is { } place && IsRunning() && !IsDecided)
        {
            Transform.Position = place;
            Attack.StandStill();
            SetDirectionFromTransform();
            SetDirMode(DirMode.TargetEnemy, false);
        }
        home = null;
    }

    void Look(Vector3 place)
    {
        if (TeleportCameraFocus && CheckCameraMove() && Battle is { battleMode: QorBattleManager.BattleMode.Game } battle)
            battle.battleCameraScr.Alive()?.SetAutoCameraToPosition(place, TeleportCameraTime, true, false, Qor2DCameraController.EndLimitMode.None);
    }
}
