namespace Vantoria.Game.Battle.Families.WeatherHouse;

/// <summary>One of the two companions who share a place at the barometer. The dial's result at the shot counts for both.</summary>
public abstract class DialPlayerBattleController : Qor7SinPlayerBattleController
{
    /// <summary>Additional scale of the body with sweets.</summary>
    public float scaleUpRate = 1;

    [field: NotStored]
    [field: Lasts("sr_result")]
    public ShotRouletteResult FixedShotRouletteResult { get; set; }

    public override float GetPowerUpScale() => 2 * scaleUpRate;

    /// <summary>Also one that has fallen is stronger when it stands again.</summary>
    public override void StartBodyScalingIn(PowerUpType powtype, bool instant)
    {
        SetPowerUp(1.5f, 1.5f, 1);
        Grow(powtype, instant, scaleUpRate);
    }

    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        FixedShotRouletteResult = ShotRouletteResult.Good;
    }
}
