namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>One end of a way through nowhere. It shows when it is open.</summary>
public abstract class QorFrontierWormholeGimmickBattleController : QorFrontierGimmickBattleController
{
    /// <summary>Seconds in which a unit shrinks or grows.</summary>
    public float wormTime = 0.5f;

    public SceneObject? warpActiveEffect;
    public string wormEffectName = "", teleportEffectName = "";

    /// <summary>Modes of the thrown unit in which the wormhole is open.</summary>
    public List<CharaMode> warpActiveCharaModeList = [CharaMode.Pull, CharaMode.Shot, CharaMode.ShotWait];

    public bool IsWarpActiveStatus =>
        QorBattleManager.Instance.Alive()?.nowShotPlayer.Alive() is { } thrown && warpActiveCharaModeList.Contains(thrown.nowMode);

    protected static bool IsBattleMode() =>
        QorBattleManager.Instance.Alive()?.battleState is QorBattleManager.BattleState.Battle or QorBattleManager.BattleState.WinWait;

    protected override void LateStep()
    {
        base.LateStep();
        if (warpActiveEffect.Alive() is not { } effect
            || (IsRunning() && IsBattleMode() && IsWarpActiveStatus) is var isOpen && isOpen == effect.Active)
            return;
        effect.SetActive(isOpen);
        foreach (var sparks in isOpen ? effect.GetAllBelow<ParticleSystem>() : [])
            sparks.Play();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange([wormEffectName, teleportEffectName]);
    }
}
