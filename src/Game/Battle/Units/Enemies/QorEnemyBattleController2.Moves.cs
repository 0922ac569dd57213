namespace Vantoria.Game.Battle.Units.Enemies;

// Some enemies go to and fro or in circles while a player takes aim.
public partial class QorEnemyBattleController2
{
    /// <summary>Progress from the start to the end, and from there back again.</summary>
    const float moveNowBase = 100, moveNowBase2 = 200;

    const float moveSpeedBias = 0.1f;

    /// <summary>Speeds are given for frames of this rate.</summary>
    const float FrameRate = 30;

    public bool isMoveEnemy;
    public MoveEnemyType moveEnemyType;

    /// <summary>Along the stage and up; from the enemy's own place until it moves first.</summary>
    [Lasts]
    public float startX, startY, endX, endY;

    public bool isReverseRotate;
    public float rotateRadius = 1;
    [Lasts]
    public float moveSpeed;

    [Lasts]
    internal bool isFirstMoveEnemy = true;

    [Lasts]
    internal float moveNow;

    bool isMoveEnable;

    /// <summary>Radians.</summary>
    [Lasts("angle")]
    float currentAngle;

    [Lasts]
    float rotateCenterY, rotateCenterZ;

    /// <summary>Place along the stage to which its way has led it; null before it is known.</summary>
    float? placeOnWay;

    void UpdateEnemyMove()
    {
        if (!isMoveEnemy || nowMode != CharaMode.Standby || !IsRunning() || GetSkillManager() == null || IsInHitStop())
            return;
        if (isFirstMoveEnemy)
            BeginWay();
        TakeWayAlong();
        CheckMoveStopRestart();
        if (!isMoveEnable)
            return;

        var step = moveSpeed * Time.Frame * FrameRate;
        if (moveEnemyType == MoveEnemyType.Linear)
        {
            moveNow += step;
            if (moveNow > moveNowBase2)
                moveNow -= moveNowBase2;
            var share = (moveNow > moveNowBase ? moveNowBase2 - moveNow : moveNow) / moveNowBase;
            Transform.Position = new(0, startY + (endY - startY) * share, startX + (endX - startX) * share);
        }
        else if (moveEnemyType == MoveEnemyType.Rotate)
        {
            currentAngle += isReverseRotate ? -step : step;
            var (sin, cos) = MathF.SinCos(currentAngle);
            Transform.Position = new(0, rotateCenterY + cos * rotateRadius, rotateCenterZ + sin * rotateRadius);
        }
        placeOnWay = Transform.Position.Z;
    }

    /// <summary>Whoever has been pushed or pulled goes on from there, and not back at once.</summary>
    void TakeWayAlong()
    {
        var place = Transform.Position.Z;
        var pushed = place - (placeOnWay ?? place);
        (startX, endX, rotateCenterZ, placeOnWay) = (startX + pushed, endX + pushed, rotateCenterZ + pushed, place);
    }

    /// <summary>The enemy moves while a unit takes aim, and while the whole party waits to be selected.</summary>
    public void CheckMoveStopRestart()
    {
        if (!isMoveEnemy || QorBattleManager.Instance.Alive() is not { } battle || battle.princessUnit.Alive() is not { } princess)
            return;
        var (all, waiting) = (0, 0);
        foreach (var unit in battle.playerUnits)
        {
            if (unit == null)
                continue;
            all++;
            if (IsShooting(unit))
            {
                isMoveEnable = true;
                return;
            }
            if (unit.nowMode == CharaMode.RouletteWait)
                waiting++;
        }
        // A unit summoned by the princess is not in the party list.
        isMoveEnable = princess.UsingPrincessOrder() != QorPrincessBattleController2.PrincessType.None && battle.nowShotPlayer.Alive() is { } called
            ? IsShooting(called) : all >= 1 && waiting == all;

        static bool IsShooting(QorBattleController2 unit) => unit.nowMode is CharaMode.Set or CharaMode.Pull or CharaMode.ShotWait or CharaMode.Shot;
    }

    void BeginWay()
    {
        isFirstMoveEnemy = false;
        var (y, z) = (Transform.Position.Y, Transform.Position.Z);
        (startX, endX, startY, endY) = (startX + z, endX + z, startY + y, endY + y);
        moveNow = endX != startX ? (z - startX) * moveNowBase / (endX - startX)
            : endY != startY ? (y - startY) * moveNowBase / (endY - startY)
            : 0;
        (rotateCenterY, rotateCenterZ) = (y, z);
        moveSpeed *= moveSpeedBias;
    }
}
