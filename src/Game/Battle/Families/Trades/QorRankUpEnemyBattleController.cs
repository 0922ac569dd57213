using System.Collections;

namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>An enemy that fights like a member of the party, and grows with the stage's rank.</summary>
public partial class QorRankUpEnemyBattleController : QorEnemyBattleController2
{
    const int Levels = 5;

    /// <summary>Keeps the enemy between the places below.</summary>
    public bool limitMoveArea;

    /// <summary>Along the stage.</summary>
    public float H_minPos, H_MaxPos = 100;

    /// <summary>How high it may go. Below, the ground holds it.</summary>
    public float V_MaxPos = 50;

    /// <summary>No hit moves it while it stands by.</summary>
    public bool isKinematicAtStandby;

    /// <summary>Skill level from 1 to 5, as the stage's rank.</summary>
    public int skillLevel => Math.Clamp(QorBattleManager.Instance.Alive()?.nowStageLv ?? 1, 1, Levels);

    void CheckPosition()
    {
        var place = Transform.Position;
        Transform.Position = place with { Y = Math.Min(place.Y, V_MaxPos), Z = Math.Clamp(place.Z, H_minPos, H_MaxPos) };
    }

    /// <summary>Attacks as on a stage of any rank.</summary>
    public void GoDirectNormalSkill(int level) => base.GoNormalSkill(Math.Clamp(level, 0, Levels - 1), true);

    /// <summary>The index is ignored: the stage's rank decides.</summary>
    public override void GoNormalSkill(int index, bool isMain) => base.GoNormalSkill(skillLevel - 1, isMain);

    public override void SetNowMode(CharaMode mode)
    {
        base.SetNowMode(mode);
        if (isKinematicAtStandby)
            GetRigidbody()?.IsKinematic = mode == CharaMode.Standby;
    }

    public IEnumerator WaitTime(float time) => WaitForSeconds(time);

    protected override void FrameStep()
    {
        base.FrameStep();
        if (limitMoveArea && IsRunning())
            CheckPosition();
    }
}
