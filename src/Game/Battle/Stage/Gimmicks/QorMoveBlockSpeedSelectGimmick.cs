namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Goes to and fro while the party is busy, each time at another speed.</summary>
public class QorMoveBlockSpeedSelectGimmick : QorGimmickBattleController3
{
    const string SpeedKey = "gimmickNowMoveSpeed";

    /// <summary>Speeds count for a thirtieth of a second.</summary>
    const float Thirtieth = 30;

    public bool isMoveEnemy;

    /// <summary>The ends of its way from its place: X is along the stage.</summary>
    public float setStartX, setStartY, setEndX, setEndY;

    /// <summary>Percent of the way in a thirtieth of a second: at first, and then anything between two, or more each time.</summary>
    public float SetMoveSpeed, minSpeed, maxSpeed = 1, upSpeed;
    public bool isUpSpeed;

    /// <summary>Progress of the move: up to 100 on the way there, up to 200 on the way back.</summary>
    float moveNow;

    /// <summary>Another one whenever it sets off.</summary>
    [Passing]
    float moveSpeed;

    Vector3 start, end;
    bool isFirstMoveEnemy = true, isMoveEnable;

    protected override void FrameStep()
    {
        base.FrameStep();
        if (!isMoveEnemy || nowMode != CharaMode.Sleep || !IsRunning() || IsInHitStop())
            return;
        GimmickPostionSet();
        CheckMoveStopRestart();
        if (!isMoveEnable)
            return;
        moveNow = (moveNow + moveSpeed * Time.Frame * Thirtieth) % 200;
        Transform.Position = Maths.Lerp(start, end, (moveNow <= 100 ? moveNow : 200 - moveNow) / 100);
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        QorBattleResume.Instance.Alive()?.SetFloat(key + SpeedKey, moveSpeed);
    }

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        GimmickPostionSet();
        moveSpeed = QorBattleResume.Instance.Alive()?.GetFloat(key + SpeedKey) ?? moveSpeed;
    }

    protected virtual void GimmickPostionSet()
    {
        if (!isFirstMoveEnemy)
            return;
        isFirstMoveEnemy = false;
        var place = Transform.Position with { X = 0 };
        (start, end) = (place + new Vector3(0, setStartY, setStartX), place + new Vector3(0, setEndY, setEndX));
        var (way, done) = (end - start, place - start);
        moveNow = way.Z != 0 ? done.Z * 100 / way.Z : way.Y != 0 ? done.Y * 100 / way.Y : 0;
        moveSpeed = SetMoveSpeed;
    }

    void CheckMoveStopRestart()
    {
        var party = PartyWatch.Now;
        if (party is PartyMoment.Aims or PartyMoment.Flies && !isMoveEnable)
            moveSpeed = isUpSpeed ? moveSpeed + upSpeed : Rand.Range(minSpeed, maxSpeed);
        isMoveEnable = party != PartyMoment.Rests;
    }
}
