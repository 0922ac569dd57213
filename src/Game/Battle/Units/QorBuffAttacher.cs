namespace Vantoria.Game.Battle.Units;

/// <summary>Gives its unit an effect once, when the unit first comes into a mode of the battle.</summary>
public class QorBuffAttacher : QorAssetBundleCollection
{
    public CharaMode StartAattachMode = CharaMode.Standby;
    public BuffType attachBuff;
    public int buffCount;
    public float buffPower;
    public int buffLevel;

    public string buffIdleSkillName = "";
    public string buffInvalidSkillName = "";
    public string buffBreakSkillName = "";
    public string buffDamageSkillName = "";
    public string buffAttackSkillName = "";
    public string buffTurnEndSkillName = "";

    /// <summary>An interrupted battle does not give it again.</summary>
    public bool enableResume;

    internal QorBattleController2? targetBC;
    internal bool finished;

    public QorBattleController2? TargetBC => targetBC;

    public bool IsFinished => finished;

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange([buffIdleSkillName, buffInvalidSkillName, buffBreakSkillName, buffDamageSkillName, buffAttackSkillName, buffTurnEndSkillName]);
    }

    protected override void StartStep() => Init();

    protected virtual void Init() => throw new NotImplementedException();
}
