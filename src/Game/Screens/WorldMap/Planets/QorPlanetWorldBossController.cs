using System.Collections;
using static Vantoria.Game.Data.Running.QorDynamicStatusManager;

namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>Which planets can be entered: a guardian may stand before one, and each of them waits for the one before.</summary>
public class QorPlanetWorldBossController : Component
{
    const string Planets = "planet_datas", Guardian = "open_boss_stage_id", StageBefore = "previous_boss_stage_id",
        IsFinished = "open_flg";
    const int GuardedText = 2002479, UnfinishedText = 2002498, AwakeText = 2002499, GuardianTitle = 2002477;

    /// <summary>Seconds that a planet waits for the map to be free once no window is open any more.</summary>
    const float LongestWait = 10;

    public QorStageSelectManager sManager;
    public QorPlanetIconController PlanetIconController;

    /// <summary>Seconds that a planet stays wrapped, for the eye to find it.</summary>
    public float WaitEffectTime = 0.6f;

    /// <summary>A planet is about to be unwrapped.</summary>
    internal bool isPlanetEffectWait;

    bool HasBeatenGuardian => Run is { oldSelectBattleResult: BattleResult.Win, SelectBattleType: BattleType.FrontierOneTime };

    public IEnumerator LoadNecessaryPlanetIcons(int galaxyId) => PlanetIconController.CreatePlanetIcon(galaxyId);

    /// <summary>A planet that has just been won is seen wrapped once more.</summary>
    public void LockOpenEffect(int planetIndex)
    {
        if (HasBeatenGuardian && PlanetIconController.Planets.FirstOrDefault(planet => planet.Index == planetIndex) is { } planet)
            StartRoutine(Unwrap(planet));
    }

    IEnumerator Unwrap(QorPlanetIcon planet)
    {
        isPlanetEffectWait = true;
        planet.Wrap(true);
        PlanetIconController.HideName(planet);
        for (var end = Time.SteadyNow + LongestWait; !IsMapFree && Time.SteadyNow < end;)
        {
            // Whoever reads what he has won takes his time, and shall see it all the same.
            if (sManager.StagePhase != STAGE_PHASE.SELECT_STAGE)
                end = Time.SteadyNow + LongestWait;
            yield return null;
        }
        QorMaskManager.Instance.OpenMaskCollider(QorMaskManager.MaskType.AllStopMask);
        yield return Wait.Seconds(WaitEffectTime);
        // The player may have left the planets meanwhile.
        if (planet != null)
            yield return PlanetIconController.Unwrap(planet);
        QorMaskManager.Instance.CloseMask(QorMaskManager.MaskType.AllStopMask);
        isPlanetEffectWait = false;
        RevertStageInfo();
    }

    bool IsMapFree =>
        !sManager.sMenuController.resourceLoadWait && sManager.StagePhase == STAGE_PHASE.SELECT_STAGE && sManager.GetTask() is not { Count: > 0 };

    /// <summary>A guardian's battle that was left or is over leaves no marks.</summary>
    public void RevertStageInfo()
    {
        Run.oldSelectBattleResult = BattleResult.None;
        if (Run.SelectBattleType == BattleType.FrontierOneTime)
            Run.SelectBattleType = BattleType.NormalBattle;
        if (Run.SelectStageEventType == EventStageType.FrontierOneTime)
            Run.SelectStageEventType = EventStageType.None;
    }

    /// <param name="isDialog">Starts or explains the condition that isn't met.</param>
    /// <returns>True when the planet can be entered.</returns>
    public bool CheckLockPlanetIcon(int planetId, bool isDialog)
    {
        if (IsReached(planetId) && !IsGuarded(planetId))
            return true;
        if (isDialog && IsGuarded(planetId))
            Fight(planetId, Value(planetId, Guardian));
        else if (isDialog)
            TellWhatWaits(planetId);
        return false;
    }

    /// <summary>The planet has a boss that can be fought now.</summary>
    internal bool IsGuarded(int planetId) => IsReached(planetId) && Value(planetId, Guardian) is not 0 and var guardian && OpenRank(guardian) == 1;

    static bool IsReached(int planetId) =>
        Value(planetId, IsFinished) > 0 && Value(planetId, StageBefore) is var before && (before == 0 || OpenRank(before) > 1);

    void TellWhatWaits(int planetId) => sManager.FrontierStageCloseNotifyPopup.Alive()?.Tell(
        WordsOn(planetId, Value(planetId, IsFinished) > 0 ? GuardedText : UnfinishedText));

    /// <summary>A guardian wakes on the next planet, where nobody looks while there are stages left on this one.</summary>
    /// <param name="won">The stage that was won for the first time.</param>
    internal void TellWhoWoke(int won)
    {
        var next = Rules.GetPlanetIdFromStageId(won) + 1;
        if (Value(next, StageBefore) == won && IsGuarded(next))
            sManager.FrontierStageCloseNotifyPopup.Alive()?.Queue(WordsOn(next, AwakeText), GuardianTitle);
    }

    static string WordsOn(int planetId, int text) => Tables.GetText(text).Put("%d1", Tables.GetText(Value(planetId, "planet_name")))
        .Put("%d2", Tables.GetText(Value(planetId - 1, "guardian_text_id")));

    /// <summary>The ring opens again on the planet where the battle has begun.</summary>
    internal void Fight(int planetId, int guardian)
    {
        // From its land one does not see the ring: the place on it is known already.
        if (PlanetIconController.Planet(planetId) is { } planet)
            Run.FrontierOldSelectPlanetId = SlotMark.Planet.Value = planet.Index;
        Run.SelectStageID = sManager.SelectStageID = guardian;
        Run.SelectStory = "";
        (Run.SelectBattleType, Run.SelectStageEventType) = (BattleType.FrontierOneTime, EventStageType.FrontierOneTime);
        sManager.sBattle.InitValue();
        sManager.sBattle.checkRatio();
        sManager.sBattle.InitSpecialBattleData();
        sManager.sBattle.TapStageStartButton("LevelBase1", true);
    }

    static int OpenRank(int stage) => User.GetStageClearData(stage)?.OpenRank ?? 0;

    static int Value(int planet, string column) => Tables.GetIntFromLabel(Planets, planet, column);
}
