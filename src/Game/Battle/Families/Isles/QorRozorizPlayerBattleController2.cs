using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Hooks a foe with a line, is pulled over it in a bow, comes back right through it and drops.</summary>
public partial class QorRozorizPlayerBattleController2 : QorPlayerBattleController2
{
    public MoveType moveType;
    public DeviceTargetMode deviceTargetMode;

    /// <summary>False: only later turns go by the line.</summary>
    public bool tapSkillToDeviceAttack = true;

    /// <summary>Skills that show each step. Where one for a tap is empty, that of later turns is used.</summary>
    public string hookShotSkillName = "", deviceMoveSkillName = "", attackSkillName = "", attack2SkillName = "", dropSkillName = "";
    public string tapHookShotSkillName = "", tapDeviceMoveSkillName = "", tapAttackSkillName = "", tapAttack2SkillName = "", tapDropSkillName = "";

    /// <summary>By skill level, for units that pass their foe twice: the second strike, without and with the weapon that is made for them.</summary>
    public string[] normal2SkillNames = [], tap2SkillNames = [], equipNormal2SkillNames = [], equipTap2SkillNames = [];

    public SceneObject? wirePrefab;

    /// <summary>Node at which the line begins.</summary>
    public Transform? wireAttachTarget;

    /// <summary>Node of its model that holds the line.</summary>
    public string wireHandName = "";

    /// <summary>Towards the eye, while it is on the line.</summary>
    public float offsetX;

    public float itemHitRadius = 2;
    public bool adjustNormalAttackCamera = true;

    internal int deviceAttackIndex;

    DeviceMoveMode deviceMoveMode;
    DeviceAttackMode deviceAttackMode;

    /// <summary>Times that it has come through the foe.</summary>
    int attackCount;

    QorRozorizWire? myWireScr;
    Transform? wireHand;

    public enum MoveType
    {
        Rure = 0,
        Vudaz = 1,

        /// <summary>Comes through twice.</summary>
        Dirivi = 2,

        /// <summary>Moves ahead, without a hooked target.</summary>
        Rizirer = 3,
    }

    public enum DeviceMoveMode
    {
        None = 0,
        HookShot = 1,
        Jet = 2,
        Attack = 3,
        Drop = 4,
    }

    public enum DeviceTargetMode
    {
        WeakPoint = 0,
        CenterPoint = 1,
    }

    public enum DeviceAttackMode
    {
        None = 0,
        TapSkill = 1,
        NormalSkill = 2,
    }

    public DeviceMoveMode CurrentDeviceMoveMode => deviceMoveMode;

    [field: NotStored]
    public QorSpecialWeaponData? SpecialWeaponData { get; set; }

    public override void GoNormalSkill(int index, bool isMain) => StartDeviceAttack(DeviceAttackMode.NormalSkill, index);

    public override void GoTapSkill(int index)
    {
        if (tapSkillToDeviceAttack)
            StartDeviceAttack(DeviceAttackMode.TapSkill, index);
        else
            base.GoTapSkill(skillLevel - 1);
    }

    public override void NotifyStartHitStop()
    {
        base.NotifyStartHitStop();
        myWireScr.Alive()?.SetAnimationSpeed(0);
    }

    public override void NotifyEndHitStop()
    {
        base.NotifyEndHitStop();
        myWireScr.Alive()?.SetAnimationSpeed(1);
    }

    /// <summary>Name of the skill with which the unit passes its foe the first time.</summary>
    public override bool IsEquippingSpecialWeapon() => SpecialWeapon != null;

    public virtual string GetNormalSkillName() => Struck(SpecialWeapon?.GetAttackSKillName(deviceAttackIndex), normalSkillNames);

    public virtual string GetTapSkillName() => Struck(SpecialWeapon?.GetTapSKillName(deviceAttackIndex), tapSkillNames);

    protected void StartDeviceAttack(DeviceAttackMode atkMode, int index)
    {
        Attack.End();
        (deviceAttackMode, deviceAttackIndex) = (atkMode, index);
        Attack.Play(DeviceAttack());
    }

    /// <summary>However the attack has ended.</summary>
    protected virtual void resetRozorizData()
    {
        endWireShot();
        (deviceMoveMode, deviceAttackMode, deviceAttackIndex, attackCount) = (DeviceMoveMode.None, DeviceAttackMode.None, 0, 0);
    }

    /// <summary>The last step. Gravity has it again.</summary>
    protected virtual IEnumerator startDeviceMoveDrop()
    {
        // Others needn't wait until it has dropped from its line.
        Attack.IsAwaited = false;
        Show(tapDropSkillName, dropSkillName);
        endWireShot();
        yield return Attack.WaitTime(skillEndWaitTime);
        ResetDirLockTime();
        SetDir(Transform.Forward with { X = 0 });
        SetDirMode(DirMode.TargetEnemy, false);
    }

    protected void startWireShot()
    {
        if (myWireScr.Alive() is not { } wire)
            return;
        wireHand = GetAvatar()?.GetNode(wireHandName);
        (wire.wireTarget, wire.wireTargetPosition) = (Attack.Hook.Target, HookPosition);
        wire.StartWireAnimation();
    }

    protected void endWireShot()
    {
        myWireScr.Alive()?.ClearTarget();
        myWireScr.Alive()?.EndWireAnimation();
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        SpecialWeaponData = Object.Get<QorSpecialWeaponData>();
        Attack.Ended += resetRozorizData;
        myWireScr = Instantiate(wirePrefab, wireAttachTarget.Alive() ?? Transform)?.Get<QorRozorizWire>();
    }

    protected override void LateStep()
    {
        base.LateStep();
        if (myWireScr.Alive() is not { wireLinking: true } wire)
            return;
        if (wireHand.Alive() is { } hand)
        {
            // The model stands before its unit, which may have turned in this frame.
            GetAvatar()?.UpdateOffsetX();
            wire.Transform.Position = hand.Position;
        }
        wire.UpdateWire(Transform.LocalScale.Z);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(Object.Get<QorSpecialWeaponData>()?.GetAssetBundleNames() ?? []);
    }

    bool IsTap => deviceAttackMode == DeviceAttackMode.TapSkill;

    /// <summary>If it carries the weapon.</summary>
    protected QorSpecialWeaponData? SpecialWeapon => SpecialWeaponData.Alive() is { } own && own.IsEquippedSpecialWeapon(this) ? own : null;

    IEnumerator DeviceAttack()
    {
        if (!autoTarget())
            yield break;
        deviceMoveMode = DeviceMoveMode.HookShot;
        if (adjustNormalAttackCamera && !IsTap && Battle is { battleMode: QorBattleManager.BattleMode.Game } battle)
            battle.battleCameraScr.Alive()?.SetAutoCameraToAllCharacter(CameraTime, Transform, CameraRoom, limitPlayerCameraSize: true);
        SetDirMode(DirMode.Free, false);
        Attack.LeavePlane(takeGravity: false, takeCollider: false, offsetX);
        Attack.TakeItems(ItemCheckMode.Line, itemHitRadius);
        Attack.Mover.Turn(Transform.Rotation, SideOf(HookPosition - Transform.Position), HookTurnTime, EaseType.easeOutQuad);
        Show(tapHookShotSkillName, hookShotSkillName);
        startWireShot();
        yield return Attack.WaitTime(hookShotTime);

        deviceMoveMode = DeviceMoveMode.Jet;
        Attack.SetGravity(false);
        Attack.SetCollider(false);
        Show(tapDeviceMoveSkillName, deviceMoveSkillName);
        yield return SwingOut();

        deviceMoveMode = DeviceMoveMode.Attack;
        do
        {
            yield return Dash();
        } while (++attackCount < 2 && moveType == MoveType.Dirivi);

        deviceMoveMode = DeviceMoveMode.Drop;
        EndDash();
        yield return startDeviceMoveDrop();
    }

    /// <summary>The blow itself happens where the hook is.</summary>
    void goDeviceAttackSkill()
    {
        var isArmed = SpecialWeapon != null;
        var name = (IsTap, attackCount) switch
        {
            (true, 0) => GetTapSkillName(),
            (false, 0) => GetNormalSkillName(),
            (true, _) => (isArmed ? equipTap2SkillNames : tap2SkillNames).ElementAtOrDefault(deviceAttackIndex),
            _ => (isArmed ? equipNormal2SkillNames : normal2SkillNames).ElementAtOrDefault(deviceAttackIndex),
        };
        goSkillTarget(name, true, 0, 1, HookPosition, Transform.Rotation);
        if (IsTap)
            adjustTapSkillCamera();
    }

    string Struck(string? own, IReadOnlyList<string>? usual) => !string.IsNullOrEmpty(own) ? own : usual?.ElementAtOrDefault(deviceAttackIndex) ?? "";

    void Show(string ofTap, string usual) => GoDirectSkill(IsTap && ofTap != "" ? ofTap : usual, false, false);
}
