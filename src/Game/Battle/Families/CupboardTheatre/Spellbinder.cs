using System.Collections;

namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>
/// A puppet that stops all other units while it acts. On the theatre's greatest night it does not run to the princess: it goes to where the last foe
/// stood, and stays there for a while.
/// </summary>
public abstract class Spellbinder : Puppet
{
    const int GreatPlace = 183, LastWave = 5;

    /// <summary>Seconds that it waits at most until all have played to their end.</summary>
    const float Patience = 20;

    const float RunBlend = 0.1f;

    public bool enableZedareTimeStop = true;

    /// <summary>Seconds before it goes, for each unit of the way, and after it.</summary>
    public float zedareWinWaitTime, zedareWinMoveSpeed, zedareWinEyeCloseWaitTime;

    /// <summary>Distance from its goal at which it stops.</summary>
    public float zedareWinBoxSize;

    static bool CheckZedareSpecialWin() =>
        Battle is { battleMode: QorBattleManager.BattleMode.Game, nowAreaNo: GreatPlace, nowWaveIndex: LastWave };

    public override void NotifyBattleWin()
    {
        if (CheckZedareSpecialWin() && IsRunning())
            StartRoutine(startZedareWin());
    }

    public override void SetWinStartPosition(Vector3 pos)
    {
        if (!CheckZedareSpecialWin())
            base.SetWinStartPosition(pos);
    }

    public override Vector3 GetWinTargetPosition(Vector3 pos, float moveTime) =>
        CheckZedareSpecialWin() ? pos with { Z = Transform.Position.Z } : base.GetWinTargetPosition(pos, moveTime);

    public override void GoWinSkill()
    {
        if (!CheckZedareSpecialWin())
            base.GoWinSkill();
    }

    public override void MoveShotWaitPosition(float moveTime)
    {
        if (nowMode != CharaMode.Win || !IsGreatVictory)
            base.MoveShotWaitPosition(moveTime);
    }

    public override void SetDirMode(DirMode value, bool instant)
    {
        if (value != DirMode.Front || !IsGreatVictory)
            base.SetDirMode(value, instant);
    }

    /// <summary>It has looked long enough.</summary>
    protected virtual void EndVisit() { }

    static bool IsGreatVictory => Battle?.battleState == QorBattleManager.BattleState.Win && CheckZedareSpecialWin();

    IEnumerator startZedareWin()
    {
        var latest = Time.Now + Patience;
        while (Time.Now < latest && (Attack.IsRunning || Battle?.IsSceneTimeStop() == true))
            yield return null;
        yield return Wait.Seconds(zedareWinWaitTime);
        SetNowMode(CharaMode.Win);
        GetAvatar()?.ResetFace();
        GetRigidbody()?.IsKinematic = true;
        if (Battle?.nowStageScr.Alive()?.enemyAreaObject.Alive()?.Transform.Position is { } place)
        {
            var (from, way) = (Transform.Position, MathF.Abs(place.Z - Transform.Position.Z) - zedareWinBoxSize);
            if (way >= 0)
            {
                GetAvatar()?.SetSkillAnimation("run", WrapMode.Loop, RunBlend, false);
                var to = new Vector3(place.X, colliderHeight * (powerUpSweets ? GetPowerUpScale() : 1), from.Z + SideOf(place) * way);
                Attack.Mover.Move(from, to, way * zedareWinMoveSpeed, Engine.Tweens.EaseType.linear);
                yield return Attack.WaitMove();
                StopSkillAnimation(false);
            }
        }
        yield return Wait.Seconds(zedareWinEyeCloseWaitTime);
        EndVisit();
    }
}
