using System.Collections;

namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>A gardener: sweets make her stronger than others, and both her strength and her good mood are seen around her.</summary>
public partial class QorGirlsPlayerBattleController : QorFlightPlayerBattleController
{
    /// <summary>The battle plane's depth to which the body steps aside.</summary>
    const float AsideX = 40;

    const float GrownBody = 1.25f, GrownSkills = 1.5f;

    /// <summary>Without it sweets work as on anybody else, and nothing is shown.</summary>
    public bool enabledGirlsSystem = true;

    /// <summary>The text with the two rates, in percent.</summary>
    public int powerUpRateID = 800001511;

    public float powerUpRateHP = 1.5f, powerUpRateAtk = 1.5f;

    /// <summary>The node of her model that shows her strength.</summary>
    public string? powerUpEffectName;

    /// <summary>The node of her model whose particles always play.</summary>
    public string? m_IdleEffectName;

    /// <summary>Kinds of enemies that hide behind their weak points.</summary>
    public List<int> invalidWeakPointEnemyIDList =
    [
        8040, 8041, 8042, 8043, 8540, 8541, 108040, 108041, 108042, 108043, 167040, 167042, 622040, 622041, 622043, 622044,
    ];

    /// <summary>In which she may lie aslant.</summary>
    public List<CharaMode> modeToExcludeAlwaysLockHorizon = [];

    internal QorAvatarParticleScaling? powerUpEffect;
    internal AvatarNodeParticles? m_IdleEffect;
    internal bool setUpFinished, getNodeFinishded, getRateFinished, m_GetIdleEffectNodeFinishded;
    internal bool m_IsPowerUp;

    public bool IsEnabledGirlsSystem => enabledGirlsSystem;

    public bool IsInvalidWeakPointEnemy(QorBattleController2? bc) =>
        bc.Alive() is QorEnemyBattleController2 enemy && invalidWeakPointEnemyIDList.Contains(enemy.popEnemyID);

    public override bool IsAlwaysLockHorizon() => base.IsAlwaysLockHorizon() && !modeToExcludeAlwaysLockHorizon.Contains(nowMode);

    public override void SetOutMode(bool deadHeart)
    {
        base.SetOutMode(deadHeart);
        StopSkill();
    }

    /// <summary>Steps out of the battle plane without leaving her place in it.</summary>
    public void AdjustBodyPositionX()
    {
        if (GetAvatar()?.GetAvatarBody() is { } body)
            body.Transform.Position = body.Transform.Position with { X = AsideX };
    }

    public void ResetBodyPositionX() => GetAvatar()?.GetAvatarBody()?.Transform.LocalPosition = Vector3.Zero;

    public IEnumerator WaitTime(float time) => WaitForSeconds(time);

    public QorSkill2? ExecAssetPoolSkill(string? skillName, bool isMain) => goSkill(skillName, isMain, false)?.Get<QorSkill2>();
}
