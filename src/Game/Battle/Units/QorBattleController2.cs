namespace Vantoria.Game.Battle.Units;

/// <summary>A unit of the battle: its place, its strength and what it does.</summary>
public partial class QorBattleController2 : QorAssetBundleCollection
{
    /// <summary>Breakable parts.</summary>
    public QorPartsStatusData2? partsStatus1;
    public QorPartsStatusData2? partsStatus2;
    public QorPartsStatusData2? partsStatus3;

    public QorAvatar? myAvatar;

    public QorSkillManager2? mySkillManager;

    /// <summary>The whole unit that this one is a part of.</summary>
    internal QorBattleController2? parentBattleController;

    internal int charaJob;
    internal bool charaNpcFlag;

    /// <summary>Hit points left.</summary>
    internal float hpPower = 10;

    internal float hpMaxPower = 10;
    internal float atkPower = 1;

    internal float hpBuffPower, atkBuffPower, defBuffPower;

    /// <summary>Share of a reflected hit that does not reach the unit.</summary>
    internal float mReduceReflectDamageValue;

    /// <summary>Factors that friends add in a subjugation.</summary>
    internal float atkFriendBonusBuffPower = 1;
    internal float hpFriendBonusBuffPower = 1;

    public bool IsPlayer() => myAvatar.Alive()?.IsPlayer() == true;

    public bool IsFriend() => myAvatar.Alive()?.IsFriend() == true;

    public void SetJob(int jobid, int npcflag) => (charaJob, charaNpcFlag) = (jobid, npcflag != 0);

    public void CopyBuff(float hpBuff, float atkBuff, float defBuff, float reduceReflectDamage)
    {
        (hpBuffPower, atkBuffPower, defBuffPower, mReduceReflectDamageValue) = (hpBuff, atkBuff, defBuff, reduceReflectDamage);
        if (hpBuff > 0)
            hpPower = hpMaxPower + hpBuff;
    }

    /// <summary>Starts a skill; null when it could not be started.</summary>
    public SceneObject? GoDirectSkill(string skillname, bool isMain, bool isWait) => null;

    /// <summary>The effects that show buffs while the unit waits.</summary>
    public void StopSkillBuffIdle() { }

    public void RestartSkillBuffIdle() { }

    public virtual void ResetData() { }

    public virtual void NotifyChangeEquip() { }

    public virtual void NotifyAvatarModelColorAnimation(AvatarModelColorAnimationType animationType) { }
}
