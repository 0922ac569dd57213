namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Flint: Falls apart and puts itself together again.</summary>
public partial class QorMechanicEVPlayerBattleController : QorEvolvedPlayerBattleController
{
    const float Grown = 2;

    /// <summary>Scale of the body, usually and after sweets.</summary>
    public float baseScaleRate = 1, scaleUpRate = 1;

    /// <summary>Percent of attacks in which a member of the party gives all it has; otherwise it plays one of the skills below.</summary>
    public int NPCBreakSkillRate = 25;

    /// <summary>By skill level.</summary>
    public string[] nonBreakSkillNames = [];

    public SuperRobotReviveSystem spRobotReviveSys = new();

    /// <summary>By skill level, with the weapon that is made for it.</summary>
    public string[] specialExDeadSkill = [];

    bool scaleChanged;

    public override QorReviveController GetReviveController() => spRobotReviveSys.ReviveController;

    public override string GetTapSKillName(int index) => isNpc && !IsEquippedSpecialWeapon() && Rand.Range(0, 100) >= NPCBreakSkillRate
        ? nonBreakSkillNames.ElementAtOrDefault(index) ?? "" : base.GetTapSKillName(index);

    public override void GoDeadSkill()
    {
        if (!IsEquippedSpecialWeapon() || specialExDeadSkill.ElementAtOrDefault(skillLevel - 1) is not { Length: > 0 } own)
        {
            base.GoDeadSkill();
            return;
        }
        SetIsExtendDeadSkill(true);
        SetDeadSkillObj(goSkill(own, true, false));
    }

    /// <summary>A skill that ends after its fall must not let it be struck again.</summary>
    public override void SetColliderHit(bool sw)
    {
        if (sw && nowMode == CharaMode.Dead)
            GetAvatar()?.SetColliderLayer((int)Layer.Dead);
        else
            base.SetColliderHit(sw);
    }

    public override void ResetData()
    {
        base.ResetData();
        scaleChanged = false;
    }

    public override float GetPowerUpScale() => scaleUpRate * Grown;

    public override void StartBodyScalingIn(PowerUpType powtype, bool instant) => Grow(powtype, instant, scaleUpRate);

    protected override void FrameStep()
    {
        base.FrameStep();
        // in a room the room says how large it stands, also while his skill is shown in front of it
        if (!scaleChanged && nowMode != CharaMode.None && GetAvatar() is { } avatar && avatar.GetAvatarBody() != null)
        {
            avatar.CopyBodyScale(baseScaleRate);
            scaleChanged = true;
        }
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, specialExDeadSkill);
    }
}
