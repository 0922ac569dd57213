namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>
/// The Thumb on the Scales: As long as it presses down, blows sink into the glove. Whoever outweighs it sends it up in the air, and for some turns after
/// that it has other worries.
/// </summary>
public class HeavyThumbEnemyBattleController : QorEnemyBattleController2
{
    /// <summary>Shares of a blow that it feels, pressing and afterwards.</summary>
    public float feelsPressing = .6f, feelsBeaten = 1.5f;

    /// <summary>Turns for which it is beaten.</summary>
    public int rests = 3;

    public string beatenSkillName = "";

    [Lasts("thumb_presses")]
    internal int pressesAt;

    internal bool IsPressing => QorBattleManager.Instance.battleTurn >= pressesAt;

    /// <summary>Beside the scales nothing could outweigh it.</summary>
    internal override bool HoldsOn => true;

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        if (damage <= 0)
            return null;
        var felt = IsPressing ? feelsPressing : feelsBeaten;
        Feel(felt, ref damage, ref attributeDamage);
        return null;
    }

    /// <summary>It was too light.</summary>
    internal void Lose()
    {
        pressesAt = QorBattleManager.Instance.battleTurn + rests;
        GoDirectSkill(beatenSkillName, false, false);
    }
}
