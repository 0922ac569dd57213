using System.Collections;

namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Barley: Loaves stand around him as a wall, and are baked anew for each wave.</summary>
public partial class QorAssaultCaptainPlayerBattleController : WalledPlayerBattleController
{
    /// <summary>A blow that takes a larger share of his hit points costs a loaf.</summary>
    public float FieldLimitDamageRate;

    public bool isResetFieldCountNewWave = true;

    /// <summary>The wall was taken up as it stood, and is not built anew at once.</summary>
    bool isResume;

    protected override float Bears => MathF.Ceiling(GetMaxHp() * FieldLimitDamageRate);

    public override void UpdateBuffCount(QorBattleHpGUI gui)
    {
        if (gui.hpAnimation.Alive() is not { } bar)
            return;
        bar.SetNewShieldCount(ATFieldSys.FieldCount);
        bar.ShowNewShieldCounter(true);
    }

    public override IEnumerator NotifyBattleStart(int battleTurn, bool continueFlag, float delayTime)
    {
        if (isResetFieldCountNewWave && !isResume)
            InitShield();
        isResume = false;
        return base.NotifyBattleStart(battleTurn, continueFlag, delayTime);
    }

    public override void NotifyBattleContinue(bool powerUpFlag)
    {
        base.NotifyBattleContinue(powerUpFlag);
        InitShield();
    }

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        isResume = true;
    }

    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        InitShield();
    }
}
