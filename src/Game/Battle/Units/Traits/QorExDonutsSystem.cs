namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Each sweet that a unit takes makes it larger and stronger than the one before.</summary>
public class QorExDonutsSystem : UnitPart
{
    const float SmallestBody = 0.1f;

    /// <summary>Settings after one sweet, two and more.</summary>
    public PowerUpState[] powerUpState = [];

    /// <summary>The only one while the unit has its special weapon.</summary>
    public PowerUpState EvolvedPowerUpState = new();

    /// <summary>Sweets taken; 0 for an ordinary size.</summary>
    [field: Lasts(nameof(powerUpCount))]
    public int powerUpCount { get; private set; }

    internal override IEnumerable<string> AssetNames => powerUpState.Append(EvolvedPowerUpState).Select(state => state.powerUpSkill);

    /// <param name="instant">Without clip and skill, and also for a unit that has fallen.</param>
    public void StartBodyScalingIn(QorPlayerBattleController2 bc, PowerUpType powtype, bool instant, bool isEvolved)
    {
        if (!bc.IsRunning() && !instant)
            return;
        var before = powerUpCount;
        if (powtype == PowerUpType.Donuts)
            powerUpCount = isEvolved ? 1 : Math.Min(before + 1, powerUpState.Length);
        if (StateNow(isEvolved) is not { } state)
            return;

        bc.SetPowerUp(state.hpScale, state.atkScale, 1);
        bc.SetPowerUpSweets(true);
        var ratio = Math.Max(state.modelScale / 2, SmallestBody);
        if (instant)
        {
            bc.setBodyScaling(ratio, state.skillScale);
            return;
        }
        if (powerUpCount == before)
            return;
        bc.StartBodyScaling("BodyScalingIn", bc.Transform.LocalScale.X, ratio, state.skillScale);
        if (!string.IsNullOrEmpty(state.powerUpSkill))
            bc.GoDirectSkill(state.powerUpSkill, false, bc.GetTargetPoint(), Quaternion.Identity, 1);
    }

    /// <summary>Grows the unit as if it had taken the most sweets.</summary>
    public void StartMaxBodyScaling(QorPlayerBattleController2 bc, PowerUpType powtype, bool instant, bool isEvolved)
    {
        powerUpCount = isEvolved ? 1 : powerUpState.Length;
        StartBodyScalingIn(bc, powtype, instant, isEvolved);
    }

    public void StartBodyScalingOut(QorPlayerBattleController2 bc, bool instant)
    {
        var wasLarge = powerUpCount > 0;
        powerUpCount = 0;
        bc.SetPowerUp(1, 1, 1);
        bc.SetPowerUpSweets(false);
        if (instant || !wasLarge)
            bc.resetBodyScaling();
        else
            bc.StartBodyScaling("BodyScalingOut", bc.Transform.LocalScale.X / 2, 1, 1);
    }

    internal override void BeginAgain() => ClearBodyScaling((QorPlayerBattleController2)Unit);

    public void ClearBodyScaling(QorPlayerBattleController2 bc) => StartBodyScalingOut(bc, instant: true);

    public float GetNowModelScale(bool isEvolved) => StateNow(isEvolved)?.modelScale ?? 1;

    internal override void Recovery(string key)
    {
        base.Recovery(key);
        StartBodyScalingIn((QorPlayerBattleController2)Unit, PowerUpType.Recovery, true,
            Unit is QorEvolvedPlayerBattleController member && member.IsEquippedSpecialWeapon());
    }

    PowerUpState? StateNow(bool isEvolved) =>
        powerUpCount <= 0 ? null : isEvolved ? EvolvedPowerUpState : powerUpState.ElementAtOrDefault(powerUpCount - 1);

    public class PowerUpState
    {
        /// <summary>Scale of the whole model.</summary>
        public float modelScale = 2.5f;

        public float skillScale = 1.5f, hpScale = 1.5f, atkScale = 1.5f;
        public string powerUpSkill = "";
    }
}
