using System.Collections;

namespace Vantoria.Game.Battle.Units;

/// <summary>Keeps a unit on its feet with one hit point after a hit that would have felled it.</summary>
public partial class QorGutsSystemComponent : QorCharacterComponentBase
{
    const int Unlimited = -1;

    public REVIVE_TYPE ReviveType;

    /// <summary>Hit points, or percent of the most, that the unit needs before the hit.</summary>
    public float ReviveValue = 1;

    public int MaxReviveCount = Unlimited;
    public string gutsReviveSkillName = "";

    /// <summary>Seconds in which nothing harms the unit afterwards.</summary>
    public float gutsReviveMutekiTime = 1;

    public string gutsHealSkillName = "";
    public ICON_TYPE IconType;

    internal int NowReviveCount = Unlimited;

    public enum REVIVE_TYPE
    {
        VALUE = 0,
        PERCENT = 1,
    }

    /// <summary>How the bar of hit points shows it.</summary>
    public enum ICON_TYPE
    {
        NONE = 0,
        LUCKY = 1,
    }

    /// <summary>The hit that is being dealt will not fell the unit.</summary>
    public bool RevivalCheckResult { get; set; }

    public bool IsEnable() => userBC.Alive()?.IsRunning() == true;

    public bool IsRevivableByGuts(QorAddDamageData addDamageData) => throw new NotImplementedException();

    public void TryReviveByGuts() => throw new NotImplementedException();

    public IEnumerator ExecReviveByGuts() => throw new NotImplementedException();

    public IEnumerator GutsRecovery(int battleTurn, bool continueFlag, float delayTime) => throw new NotImplementedException();

    public IEnumerator GoAndWaitGutsHealSkill(float delayTime) => throw new NotImplementedException();

    public IEnumerator WaitTime(float time) => throw new NotImplementedException();

    public string GutsReviveSkillName() => gutsReviveSkillName;

    public string GutsHealSkillName() => gutsHealSkillName;

    public List<string> GetAssetBundleNames() => throw new NotImplementedException();

    public void RecoveryReviveCount() => NowReviveCount = MaxReviveCount;

    public void SetNowReviveCount(int count) => NowReviveCount = count;

    public int GetNowReviveCount() => NowReviveCount;
}
