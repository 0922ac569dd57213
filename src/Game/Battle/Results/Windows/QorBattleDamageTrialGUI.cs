/*
 * Shows the damage of a trial next to the player's best and marks a new best. StartStep registers
 * the window, sets both texts to "0" and locks the next button; Init then reads the values and
 * starts StartNumberEffect, which counts them up in turn and unlocks the button at its end.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>The result of a damage trial: the damage, and the player's record.</summary>
public partial class QorBattleDamageTrialGUI : NextButtonGUI
{
    /// <summary>
    /// Seconds. The steps of StartNumberEffect fall at 0.5, 0.7 and 0.9, and the button follows at
    /// 1.4.
    /// </summary>
    const float FirstDelay = 0.5f, PartDelay = 0.2f;

    public Label nowDamageText, highDamageText;
    public QorNumberAnimationGUI nowDamageAnim, highDamageAnim;

    /// <summary>The mark of a new best: it comes, and then it goes on moving.</summary>
    public ScaleTween? overHighDamageTweenFirst, overHighDamageTween;

    bool isOverDamage;
    long nowDamage, highDamage;

    protected override BattleMenu Next => BattleMenu.DamageTrialNext;

    static QorBattleManager Battle => QorBattleManager.Instance;

    public void Init()
    {
        var run = QorDynamicStatusManager.Instance;
        nowDamage = run.BattleData.GetTotalDamage();
        // The server keeps the best.
        highDamage = run.UpdateDamageTrialMaxDamage(0);
        // Only more than the old best is a record: 7000 against 5000 shows 7000 twice with the
        // mark, 7000 against 7000 shows no mark.
        if (highDamage < nowDamage)
            (highDamage, isOverDamage) = (nowDamage, true);
        // It comes when both have been counted.
        overHighDamageTween.Alive()?.Object.SetActive(false);
        StartRoutine(StartNumberEffect());
    }

    public IEnumerator StartNumberEffect()
    {
        yield return Wait.Seconds(FirstDelay);
        nowDamageAnim.SetNumberAnime1(nowDamage, true);
        yield return Wait.Seconds(PartDelay);
        highDamageAnim.SetNumberAnime1(highDamage, true);
        yield return Wait.Seconds(PartDelay);
        if (isOverDamage)
        {
            overHighDamageTween.Alive()?.Object.SetActive(true);
            overHighDamageTweenFirst.Alive()?.Enabled = true;
        }
        yield return Wait.Seconds(FirstDelay);
        EnableNextButton(true, true);
    }

    protected override void StartStep()
    {
        Battle?.battleDamageTrialGUI = this;
        nowDamageText.Text = highDamageText.Text = "0";
        EnableNextButton(false, false);
    }

    protected override void DestructionStep()
    {
        // Leaves the field alone if another window has registered since.
        if (Battle?.battleDamageTrialGUI == this)
            Battle.battleDamageTrialGUI = null;
    }
}
