using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Stage;

/// <summary>A stage whose water level changes from turn to turn. Members who stand in the water at the end of the change take damage.</summary>
public partial class QorNumaWaveStage : QorWaveStage
{
    /// <summary>Places in snapshots are whole hundredths.</summary>
    const float Hundredths = 100;

    /// <summary>One entry for each wave; null for dry ones.</summary>
    public QorNumaWaterLevel?[] numaWaterLevels = [];

    /// <summary>Seconds in which the water rises or falls.</summary>
    public float numaLevelAnimationSpeed;
    public EaseType numaLevelAnimationEaseType = EaseType.easeOutQuad;

    /// <summary>Skills for each member in the water, and for a change of the water level.</summary>
    public string numaDamageSkillAssetName = "", numaWaterLevelMoveSkillAssetName = "";

    /// <summary>Seconds until the water has settled, from member to member, and at the end.</summary>
    public float numaAnimationWaitTime, numaDamageIntervalTime = 0.1f, numaDamageEndWaitTime = 0.5f;

    /// <summary>Number of turns before the damage begins.</summary>
    public int numaDamageWaitTurn = 1;

    float nowNumaLevel;
    int nowActiveWaveIndex;

    QorSkillManager2? mySkillManager;

    protected QorNumaWaterLevel? Water => numaWaterLevels.ElementAtOrDefault(nowActiveWaveIndex).Alive();

    protected override void CreationStep()
    {
        base.CreationStep();
        mySkillManager = Get<QorSkillManager2>();
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        // Skips waves that are switched off.
        for (var i = 0; i < numaWaterLevels.Length; i++)
        {
            if (waveStages.ElementAtOrDefault(i).Alive()?.stageMode != QorStage2.StageMode.AllOff)
                numaWaterLevels[i].Alive()?.UpdateNumaLevel(nowNumaLevel);
        }
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange([numaDamageSkillAssetName, numaWaterLevelMoveSkillAssetName]);
    }

    public override IEnumerator StartInitStage(int waveIndex)
    {
        nowActiveWaveIndex = waveIndex;
        SetNumaWaterLevel(Water.Alive()?.nowWaterLevel ?? nowNumaLevel, false);
        yield break;
    }

    public override void StartNextWave(int waveIndex)
    {
        nowActiveWaveIndex = waveIndex;
        SetNumaWaterLevel(Water.Alive()?.nowWaterLevel ?? nowNumaLevel, true);
    }

    public override IEnumerator StartGimmickTurn(int battleTurn, int nowWaveIndex)
    {
        yield return base.StartGimmickTurn(battleTurn, nowWaveIndex);
        if (battleTurn <= numaDamageWaitTurn || Water is not { } water)
            yield break;
        if (water.NextLevel() is var level && !Maths.Near(level, nowNumaLevel))
        {
            SetNumaWaterLevel(level, true);
            if (numaWaterLevelMoveSkillAssetName != "")
                mySkillManager.Alive()?.ExecParallelAssetPoolSkill(numaWaterLevelMoveSkillAssetName);
            if (IsChangeAwaited(water))
                yield return Wait.Seconds(numaAnimationWaitTime);
        }
        if (numaDamageSkillAssetName == "")
            yield break;
        var isAnybodyWet = false;
        foreach (var id in water.id2hit.Keys.ToArray())
        {
            if (QorSkillPoolManager.Instance.GetBattleController(id) is not { } unit || !unit.IsBattle())
                continue;
            isAnybodyWet = true;
            unit.GoDirectSkill(numaDamageSkillAssetName, false, false);
            yield return Wait.Seconds(numaDamageIntervalTime);
        }
        if (isAnybodyWet)
            yield return Wait.Seconds(numaDamageEndWaitTime);
    }

    /// <summary>Otherwise the water still moves while the next one is chosen.</summary>
    protected virtual bool IsChangeAwaited(QorNumaWaterLevel water) => true;

    public override void Resume(JsonTable ht)
    {
        base.Resume(ht);
        ht["nowNumaLevel"] = (int)(nowNumaLevel * Hundredths);
        for (var i = 0; i < numaWaterLevels.Length; i++)
            numaWaterLevels[i].Alive()?.Resume(ht, $"numa{i}_");
    }

    public override void Recovery(JsonTable ht)
    {
        base.Recovery(ht);
        for (var i = 0; i < numaWaterLevels.Length; i++)
            numaWaterLevels[i].Alive()?.Recovery(ht, $"numa{i}_");
        nowNumaLevel = ht.Int("nowNumaLevel") / Hundredths;
    }

    public override void RecoveryFix() => SetNumaWaterLevel(Water.Alive()?.nowWaterLevel ?? nowNumaLevel, false);

    public override void NotifyBattleContinue()
    {
        foreach (var water in numaWaterLevels)
            water.Alive()?.id2hit.Clear();
    }

    void SetNumaWaterLevel(float level, bool anime)
    {
        Tween.Stop(Object, nameof(updateLevelAnimation));
        if (!anime)
        {
            nowNumaLevel = level;
            return;
        }
        Tween.Value(Object, new()
        {
            Name = nameof(updateLevelAnimation), From = nowNumaLevel, To = level, Time = numaLevelAnimationSpeed, Ease = numaLevelAnimationEaseType,
            OnUpdate = nameof(updateLevelAnimation),
        });
    }

    /// <summary>Tween callback, called by name in each frame of a change.</summary>
    void updateLevelAnimation(float value) => nowNumaLevel = value;
}
