/*
 * Waits, frame by frame, for the unit on its own object to reach StartAattachMode while a battle
 * runs, then hands the configured effect over through SetSkillBuff. Init must run first, because
 * it finds the unit and registers for saving and recovery. The finished flag ends the waiting and
 * is the one thing saved for a resumed battle.
 */
namespace Vantoria.Game.Battle.Units.Effects;

/// <summary>Gives its unit an effect once, when the unit first comes into a mode of the battle.</summary>
public class QorBuffAttacher : QorAssetBundleCollection
{
    const string ResumeKey = "bf_attached";

    /// <summary>The scene in which skills are tried out runs no battle.</summary>
    const string SkillTestScene = "SkillTest";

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

    QorBattleController2? targetBC;
    bool finished;

    public QorBattleController2? TargetBC => targetBC.Alive();

    public bool IsFinished => finished;

    protected override void StartStep() => Init();

    protected override void FrameStep()
    {
        if (finished || targetBC.Alive() is not { } unit || unit.nowMode != StartAattachMode || !IsFighting())
            return;
        // Set before the check for an existing effect: a unit that already has one is not given
        // another later, even when the first has ended.
        finished = true;
        if (unit.GetBuff(attachBuff) == null)
        {
            unit.SetSkillBuff(attachBuff, QorBuff2.RestTurnTypes.Default, buffCount, buffPower, buffLevel, buffIdleSkillName, buffInvalidSkillName,
                buffBreakSkillName, buffDamageSkillName, buffAttackSkillName, buffTurnEndSkillName, 0, AttributeType.None, NewAttributeType.None);
        }
    }

    /// <summary>
    /// Subclasses can replace the settings here, as they are not read before the effect is given.
    /// </summary>
    protected virtual void Init()
    {
        targetBC = Object.Get<QorBattleController2>();
        if (targetBC.Alive() is not { } unit)
        {
            // Without a unit there is nothing to wait for, so later frames stop at the first test.
            finished = true;
            return;
        }
        if (enableResume)
        {
            // The flag is read when the battle is saved, not when the handler is added.
            unit.OnResume.Add(key => QorBattleResume.Instance.Alive()?.SetBool(key + ResumeKey, finished));
            // Without a resume manager the flag becomes false and the effect can be given again.
            unit.OnRecovery.Add(key => finished = QorBattleResume.Instance.Alive()?.GetBool(key + ResumeKey) == true);
        }
    }

    static bool IsFighting() =>
        QorBattleManager.Instance.Alive()?.battleState == QorBattleManager.BattleState.Battle || Scenes.ActiveName == SkillTestScene;
}
