namespace Vantoria.Game.Battle.Units;

/// <summary>One of the two forms of a unit that changes its shape in battle.</summary>
public class QorTransformAvatar : QorAvatar
{
    /// <summary>The form brought into battle, or the one made for it.</summary>
    public TransformAvatarType transformAvatarType;

    /// <summary>The other form gets its strength from this one, times these rates.</summary>
    public bool copyAtkHpFromOwner;

    public float atkPowerRate = 1;
    public float hpPowerRate = 1;

    /// <summary>Job of the other form; below 1 there is none.</summary>
    public int transformAvatarJob;

    /// <summary>Job of the other form for an NPC; 0 for the same as the player's.</summary>
    public int npcTransformAvatarJob;

    public CopyBuffFromOwnerSetting copyBuffFromOwnerSetting;

    internal QorAvatar? linkAvatar;

    public enum CopyBuffFromOwnerSetting
    {
        None = 0,
        All = 1,
    }

    /// <summary>Skill that the other form starts after the change.</summary>
    [field: NotStored]
    public string? TransformedSkillName { get; set; } = "";

    protected override void CreationStep()
    {
        base.CreationStep();
        TransformedSkillName = "";
    }

    protected override void DestructionStep()
    {
        base.DestructionStep();
        var link = linkAvatar.Alive();
        linkAvatar = null;
        if (link != null && link.avatarName != "")
            QorAvatarManager.Instance.Alive()?.DestroyAvatar(link);
    }

    public void SetLinkAvatar(QorAvatar? ava) => linkAvatar = ava;

    public QorAvatar? GetLinkAvatar() => linkAvatar.Alive();

    public void CopyAtkHp(QorAvatar? baseAva)
    {
        if (GetBattleController() is not { } own || baseAva.Alive()?.GetBattleController() is not { } other)
            return;
        own.hpPower = other.hpPower * hpPowerRate;
        own.hpMaxPower = other.hpMaxPower * hpPowerRate;
        own.atkPower = other.atkPower * atkPowerRate;
    }

    public void CopyBuffPower(QorAvatar? baseAva)
    {
        if (copyBuffFromOwnerSetting != CopyBuffFromOwnerSetting.All || GetBattleController() is not { } own)
            return;
        QorDynamicStatusManager.Instance.LeaderSkill.UpdateLeaderSkillData(own);
        if (baseAva.Alive()?.GetBattleController() is { } other)
            own.CopyBuff(other.GetHpBuffPower(), other.GetatkBuffPower(), other.GetDefBuffPower(), other.GetReduceReflectDamageValue());
    }

    /// <summary>Starts the waiting skill on the other form, once.</summary>
    /// <param name="deleteSelf">Ends this form's own skills of that name.</param>
    public void GoTransformedSkill(bool deleteSelf)
    {
        if (string.IsNullOrEmpty(TransformedSkillName))
            return;
        var skill = TransformedSkillName;
        TransformedSkillName = "";
        if (linkAvatar == null)
            return;
        linkAvatar.GetBattleController()?.GoDirectSkill(skill, false, false);
        if (deleteSelf)
            QorSkillPoolManager.Instance.Alive()?.RemoveSkillsBySkillManager(mySkillManager, [skill]);
    }
}
