namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>One of several things with numbers, which want to be struck in their order.</summary>
public class QorOrderedObjectNumbersGimmickBattleController : QorMoveBlockSpeedSelectGimmick
{
    /// <summary>Number in the order, from 1.</summary>
    public int priorityNumber;

    /// <summary>Seconds for which a second touch is the same strike.</summary>
    public float hitWaitTime = 0.2f;

    /// <summary>Seen on all that are left after a mistake.</summary>
    public string mutekiEffectSkillAssetName = "";

    /// <summary>Appears in its place when it has been struck in its turn.</summary>
    public SceneObject? remains;

    QorOrderedObjectNumbersGimmickController? qorOrderedObjectNumbersGimmickController;
    float struckUntil;
    Vector3 home;

    protected override void CreationStep()
    {
        base.CreationStep();
        home = Transform.Position;
        GimmickPostionSet();
        qorOrderedObjectNumbersGimmickController = Object.GetAbove<QorOrderedObjectNumbersGimmickController>();
    }

    /// <summary>Where it has got to: some fly about.</summary>
    internal void LeaveRemains()
    {
        if (remains.Alive() is not { } left)
            return;
        left.Transform.Position += Transform.Position - home;
        left.SetActive(true);
    }

    /// <summary>The clip that showed a mistake leaves it as it was at its end.</summary>
    internal void LookReady() => GetAvatar()?.GetAnimation()?.Play();

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.Add(mutekiEffectSkillAssetName);
    }

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        if (Time.Now >= struckUntil && qorOrderedObjectNumbersGimmickController.Alive() is { } puzzle)
        {
            struckUntil = Time.Now + hitWaitTime;
            puzzle.RegisterHit(this);
        }
        return QorDamageData.Refused(NotifyBlockType.None);
    }
}
