using System.Collections;

namespace Vantoria.Game.Battle.Families.ToyGuard;

/// <summary>Fray: Throws his own arm. He has it again in any case when the next wave comes and when he is beaten.</summary>
public partial class QorVerozaShirouBattleController : QorVerozaBattleController
{
    /// <summary>Number of frames that a new body needs until its nodes stay as they are told.</summary>
    const int FramesUntilDressed = 8;

    /// <summary>Clips would not bear a node without any size.</summary>
    const float Hidden = .001f;

    /// <summary>Nodes of his body that are shown, and hidden, while he is undamaged.</summary>
    public string[] onEnterEnableNodeNames = [], onEnterDisableNodeNames = [];

    bool isArmAway;

    public override void NortifySetupNextWaveState()
    {
        base.NortifySetupNextWaveState();
        BeWhole();
    }

    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        BeWhole();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        // Who has won sees it come home: he would cheer with three.
        if (nowMode.IsBeaten() || nowMode == CharaMode.Lose || nowMode == CharaMode.Win && !isArmAway)
            BeWhole();
    }

    public override void NotifySpawnedBullet(int bulletID)
    {
        base.NotifySpawnedBullet(bulletID);
        if (UnitOf(bulletID) is not QorKanshoBakuyaBulletBattleController arm)
            return;
        StopRoutine(nameof(WaitForArm));
        StartRoutine(nameof(WaitForArm), WaitForArm(arm));
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        OnBattleInitialize.Add(BeWhole);
    }

    void BeWhole()
    {
        StopRoutine(nameof(WaitForArm));
        StopRoutine(nameof(StartInitTransform));
        StartRoutine(nameof(StartInitTransform), StartInitTransform());
    }

    IEnumerator StartInitTransform()
    {
        for (var i = 0; i < FramesUntilDressed; i++)
            yield return Wait.FrameEnd;
        SetWhole(true);
    }

    IEnumerator WaitForArm(QorKanshoBakuyaBulletBattleController arm)
    {
        SetWhole(false);
        while (arm.Alive()?.IsActive() == true)
            yield return null;
        SetWhole(true);
    }

    void SetWhole(bool isWhole)
    {
        isArmAway = !isWhole;
        Show(onEnterEnableNodeNames, isWhole);
        Show(onEnterDisableNodeNames, !isWhole);

        void Show(string[] nodes, bool isShown)
        {
            foreach (var name in nodes)
                GetAvatar()?.GetNode(name)?.LocalScale = new(isShown ? 1 : Hidden);
        }
    }
}
