namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Shared by the women of the Terraces: sweets make them stronger than others, and effects show their strength and good mood.</summary>
public class GirlsSystem : UnitPart
{
    /// <summary>A fainter model counts as gone.</summary>
    const float Faintest = 0.01f;

    /// <summary>False: sweets work as on any unit, and no effects are shown.</summary>
    public bool enabledGirlsSystem = true;

    /// <summary>The text with the two rates, in percent.</summary>
    public int powerUpRateID = 800001511;

    public float powerUpRateHP = 1.5f, powerUpRateAtk = 1.5f;

    /// <summary>Scale of her body and of her skills with sweets.</summary>
    public float sclUpRatio = 1.25f, skillSclRatio = 1.5f;

    /// <summary>The node of her model that shows her strength.</summary>
    public string? powerUpEffectName;

    /// <summary>Node of her model with particles that always play.</summary>
    public string? m_IdleEffectName;

    /// <summary>Kinds of enemies that hide behind their weak points.</summary>
    public List<int> invalidWeakPointEnemyIDList =
    [
        8040, 8041, 8042, 8043, 8540, 8541, 108040, 108041, 108042, 108043, 167040, 167042, 622040, 622041, 622043, 622044,
    ];

    QorAvatarParticleScaling? powerUpEffect;
    NodeParticles? idleEffect;
    bool isPowerUp;

    public bool IsInvalidWeakPointEnemy(QorBattleController2? bc) =>
        bc.Alive() is QorEnemyBattleController2 enemy && invalidWeakPointEnemyIDList.Contains(enemy.popEnemyID);

    /// <summary>Models without such nodes never get any: one look at each is enough.</summary>
    internal override void Loaded()
    {
        if (!enabledGirlsSystem)
            return;
        if (Tables.Alive()?.GetIntArrayFromTextStartupData(powerUpRateID, '$') is [var hp, var atk, ..])
            (powerUpRateHP, powerUpRateAtk) = (hp * 0.01f, atk * 0.01f);
        powerUpEffect = NodeOf(powerUpEffectName)?.Object.Get<QorAvatarParticleScaling>();
        idleEffect = NodeOf(m_IdleEffectName) is { } node ? new(node) : null;
        Reset(isPowerUp);
    }

    internal override bool SweetsBegin(PowerUpType type, bool instant)
    {
        isPowerUp = true;
        if (!enabledGirlsSystem || Unit is not QorPlayerBattleController2 unit)
            return false;
        if (!unit.IsRunning())
            return true;
        unit.SetPowerUp(powerUpRateHP, powerUpRateAtk, 1);
        if (!unit.powerUpSweets || instant)
        {
            unit.SetPowerUpSweets(true);
            if (instant)
                unit.setBodyScaling(sclUpRatio, skillSclRatio);
            else
                unit.StartBodyScaling("BodyScalingIn", sclUpRatio, sclUpRatio, skillSclRatio);
        }
        if (unit.GetTransformOwnerPlayerBattleController() is { } owner && owner != unit)
            owner.StartBodyScalingIn(type, true);
        ShowStrength();
        return true;
    }

    /// <summary>Particles that are already in the air fade by themselves.</summary>
    internal override void SweetsEnd()
    {
        isPowerUp = false;
        HideStrength(atOnce: false);
    }

    internal override void BeginAgain() => Reset(isStrong: false);

    internal override void BattleContinues(bool isStronger) => Reset(isStronger);

    /// <summary>Her mood is seen again with the first frame in which she is.</summary>
    void Reset(bool isStrong)
    {
        isPowerUp = isStrong;
        if (isStrong)
            ShowStrength();
        else
            HideStrength(atOnce: true);
        idleEffect?.Play();
        idleEffect?.Hide();
    }

    internal override void HitStop(bool on)
    {
        if (on)
        {
            idleEffect?.Pause();
            if (isPowerUp)
                powerUpEffect.Alive()?.Pause();
            return;
        }
        idleEffect?.Play();
        if (isPowerUp)
            powerUpEffect.Alive()?.Play();
    }

    /// <summary>Nothing of it stays behind when she is not seen, or has grown faint so that others are.</summary>
    internal override void LateStep()
    {
        if (idleEffect == null && powerUpEffect == null || Unit.GetAvatar() is not { } avatar)
            return;
        var isSeen = avatar.GetNowModelColor().A >= Faintest && !avatar.IsCleared;
        if (isSeen)
            idleEffect?.Emit();
        else
            idleEffect?.Hide();
        if (isPowerUp && isSeen)
            ShowStrength();
        else if (isPowerUp)
            HideStrength(atOnce: true);
    }

    /// <summary>Also while she is strong; it comes back with the next frame in which she is seen.</summary>
    void HideStrength(bool atOnce)
    {
        if (powerUpEffect.Alive() is not { Enabled: true } effect)
            return;
        effect.EmissonOff();
        if (atOnce)
            effect.Clear();
        effect.Enabled = false;
    }

    void ShowStrength()
    {
        if (powerUpEffect.Alive() is not { Enabled: false } effect)
            return;
        effect.Enabled = true;
        effect.EmissonON();
    }

    Transform? NodeOf(string? name) => string.IsNullOrEmpty(name) ? null : Unit.GetAvatar()?.GetNode(name);
}
