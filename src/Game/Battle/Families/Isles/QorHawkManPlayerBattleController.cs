/*
 * Picks a player unit's skill by the last roulette result, the side it faces and whether its
 * special weapon is equipped, and keeps its body collider on the figure during a strike.
 * NotifyShotRouletetResult stores the result that GetKickSkillName reads later; a retry or the end
 * of the battle sets it back. StartStep measures the collider, then battleChangeMode and FrameStep
 * move it through FollowFigure.
 */
using System.Collections;
using ShotUIType = Vantoria.Game.Battle.Hud.Aiming.QorBattleShotUIManager.ShotUIType;

namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Wren: The player picks one of three skills. The weapon that is made for her always finds the colour that a foe likes least.</summary>
public partial class QorHawkManPlayerBattleController : MasterPlayerBattleController
{
    /// <summary>By skill level, for foes ahead and behind.</summary>
    public string[] sunKickSkillName = new string[5], stormKickSkillName = new string[5], thunderKickSkillName = new string[5];
    public string[] sunKickSkillNameLeft = new string[5], stormKickSkillNameLeft = new string[5], thunderKickSkillNameLeft = new string[5];

    /// <summary>Goes with the figure while a skill moves it. Unset: the first one of the model.</summary>
    public Transform? bodyColliderTransform;

    /// <summary>The skill that was picked last.</summary>
    [Lasts("swResult")]
    ShotRouletteResult switchResult;

    Vector3 colliderBasePosition;

    /// <summary>Centre of the collider, in the space of its node.</summary>
    Vector3 middle;

    static SkillSwitch? Switch => Battle?.battleShotUIManager.Alive()?.GetBattleShotGUI<SkillSwitch>(ShotUIType.SkillSwitch);

    /// <summary>
    /// Results other than Good and Excellent get the sun kick. The cast to uint makes a negative
    /// index huge, so -1 fails the same test as 5 in a list of five and gives an empty name.
    /// </summary>
    string GetKickSkillName(int index) => (switchResult, CheckRightDirection()) switch
    {
        (ShotRouletteResult.Good, true) => stormKickSkillName,
        (ShotRouletteResult.Good, false) => stormKickSkillNameLeft,
        (ShotRouletteResult.Excellent, true) => thunderKickSkillName,
        (ShotRouletteResult.Excellent, false) => thunderKickSkillNameLeft,
        (_, true) => sunKickSkillName,
        (_, false) => sunKickSkillNameLeft,
    } is var names && (uint)index < names.Length ? names[index] ?? "" : "";

    public override string GetTapSKillName(int index) => IsEquippedSpecialWeapon()
        ? CheckRightDirection() ? SpecialWeaponData!.GetTapSKillName(index) : SpecialWeaponData!.GetExpantionSkillName(0, index)
        : GetKickSkillName(index);

    /// <summary>
    /// Without the weapon this is the same kick as for a tap. With it the two differ only ahead, as
    /// both take list 0 behind.
    /// </summary>
    public override string? GetNormalSkillName(int index) => IsEquippedSpecialWeapon()
        ? CheckRightDirection() ? SpecialWeaponData!.GetAttackSKillName(index) : SpecialWeaponData!.GetExpantionSkillName(0, index)
        : GetKickSkillName(index);

    public override void GoTapSkill(int index)
    {
        FixedTargetLeftRightTransform(GetEnemyTargetPoint());
        base.GoTapSkill(index);
    }

    protected override bool FindsWeakColourOf(QorBattleController2 target) => IsEquippedSpecialWeapon();

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        // FrameStep follows only during a strike, so this call is what puts the collider back
        // after one.
        FollowFigure();
        if (IsEquippedSpecialWeapon())
            return;
        Switch?.Follow(this, switchResult);
        // Entering a strike turns the view on and leaving it turns it off; changes between other
        // modes don't touch it.
        if (nowMode.IsStriking() || oldmode.IsStriking())
            SkillView.Set(this, nowMode.IsStriking());
    }

    public override void NotifyShotRouletetResult(ShotRouletteResult result)
    {
        base.NotifyShotRouletetResult(result);
        switchResult = result;
    }

    public override void SetPowerUpSweets(bool flag)
    {
        base.SetPowerUpSweets(flag);
        GetSkillCameraComponent()?.AdjustSkill3DCameraScale(flag);
    }

    public override IEnumerator NotifyBattleInitialize()
    {
        // Runs at the call itself, not when the returned routine is first stepped, as this method
        // is no iterator.
        SkillView.Set(this, false);
        return base.NotifyBattleInitialize();
    }

    public override void NotifyBattleRetry()
    {
        ResetSkillState();
        base.NotifyBattleRetry();
    }

    public override void NotifyBattleDestroy()
    {
        ResetSkillState();
        base.NotifyBattleDestroy();
    }

    void ResetSkillState()
    {
        SkillView.Set(this, false);
        switchResult = ShotRouletteResult.Normal;
    }

    protected override void StartStep()
    {
        base.StartStep();
        // Without an avatar or a first collider the field stays null, and FollowFigure does
        // nothing.
        if (bodyColliderTransform != null || GetAvatar() is not { myColliders: [{ } first, ..] })
            return;
        bodyColliderTransform = first.Transform;
        colliderBasePosition = first.Transform.LocalPosition;
        middle = first.Bounds.Center - first.Transform.Position;
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (nowMode.IsStriking())
            FollowFigure();
    }

    void FollowFigure()
    {
        if (bodyColliderTransform.Alive() is not { } collider)
            return;
        // Taking off the offset brings the collider's centre, not its node, to the target's
        // height: with a middle of Y 1 and a target at Y 3, the node goes to Y 2.
        if (nowMode.IsStriking())
            collider.Position = (GetTargetPoint() - middle) with { X = 0 };
        else if (collider.LocalPosition != colliderBasePosition)
            collider.LocalPosition = colliderBasePosition;
    }
}
