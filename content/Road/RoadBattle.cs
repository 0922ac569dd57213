using Vantoria.Content.Preview;
using Vantoria.Content.World;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Content.Road;

/// <summary>A battle from its plan to its report, without the map before it and the pages behind it.</summary>
internal static class RoadBattle
{
    /// <summary>Game seconds. A longer one is stuck.</summary>
    const float Longest = 1200;

    const float TimeToDecide = 5;

    /// <param name="prey">The enemy that a hunter has chosen from the board.</param>
    /// <param name="pays">Continues a lost battle as long as the player has green tickets.</param>
    /// <param name="won">Called between the victory and its report.</param>
    /// <param name="helper">Chooses a helper; otherwise the strongest one comes.</param>
    /// <param name="watch">Called in each frame.</param>
    /// <returns>Health: remaining share of the party's hit points; Wave: last wave of the battle; Stars: completed missions; Defeats: number of
    /// continues.</returns>
    public static (bool IsWon, float Health, int Wave, bool[] Stars, int Defeats) Play(RoadGame game, int stage, int rank, Marksman marksman,
        (int Foe, int Level) prey = default, bool pays = false, Action? won = null, Func<JsonTable[], JsonTable>? helper = null,
        Action<QorBattleManager>? watch = null)
    {
        var battle = QorBattleManager.Instance;
        SetOut(game, stage, rank, prey, helper);
        var (end, asked) = (Time.Now + Longest, 0f);
        game.Until(IsOver);
        var defeats = 0;
        for (; battle.battleState == State.Lose && Continue(game, battle, pays); defeats++)
            game.Until(IsOver);
        var isWon = battle.battleState == State.WinGUI;
        var health = battle.playerUnits.Sum(unit => unit.Alive() == null ? 0
            : MathF.Max(unit.hpPower, 0)) / battle.playerUnits.Sum(unit => unit.Alive()?.GetMaxHp() ?? 0);
        var wave = battle.nowWaveIndex + 1;
        bool[] stars = isWon ? [.. Run.BattleData.completeMissions!.Select(done => done > 0)] : [];
        if (isWon)
            won?.Invoke();
        game.Wait(isWon ? battle.SendBattleResult() : battle.SendBattleAbort());
        if (isWon)
            battle.StartQuestAchievement();
        battle.DestroyBattle(true);
        return (isWon, health, wave, stars, defeats);

        bool IsOver()
        {
            watch?.Invoke(battle);
            marksman.Play(battle);
            if (battle.battleState == State.SelectExWave && Time.Now > asked + TimeToDecide)
            {
                asked = Time.Now;
                // The extra boss there has a higher level than all others.
                if (Stages.Of(stage).Extra![0]!.Choices[0].Enemy.Level1 + EnemyRows.LevelsPerRank * (rank - 1) <= User.GetLevel() + 2)
                    battle.battleExBossGUI!.TapOkButton();
                else
                    battle.battleExBossGUI!.TapCancelButton();
            }
            if (battle.battleState == State.SelectPayWave && Time.Now > asked + TimeToDecide)
            {
                asked = Time.Now;
                battle.battleExShipBonusGUI!.TapCancelButton0();
            }
            if (Time.Now > end)
                throw new InvalidOperationException($"Stage {stage} is stuck in {battle.battleState}, wave {battle.nowWaveIndex + 1}, turn {battle.battleTurn}: "
                    + string.Join(", ", battle.playerUnits.Concat(battle.enemyUnits).OfType<QorBattleController2>()
                        .Select(unit => $"{unit.Object.Name} {unit.nowMode} {unit.hpPower} {unit.Transform.Position}")));
            return battle.battleState is State.WinGUI or State.Lose;
        }
    }

    /// <summary>From the map into the battle.</summary>
    public static void SetOut(RoadGame game, int stage, int rank, (int Foe, int Level) prey = default, Func<JsonTable[], JsonTable>? helper = null)
    {
        var (run, battle) = (QorDynamicStatusManager.Instance, QorBattleManager.Instance);
        Choose(game, run, stage, rank, prey, helper);
        battle.InitializeFixedDeckStageBattleData(stage);
        battle.LoadAllPlayerAndPrincess(true);
        battle.AdjustFixedDeckStagePlayerBattleControllerData();
        game.Wait(battle.SendBattlePlanning());
        run.GotoBattle = true;
        QorSceneManager.Instance.ChangeScene(SCENE.BATTLE);
    }

    /// <summary>Through the windows of the lost battle: for nothing the first time, then for a green ticket.</summary>
    /// <returns>False where neither is there.</returns>
    static bool Continue(RoadGame game, QorBattleManager battle, bool pays)
    {
        game.Until(() =>
        {
            // The first defeat is a lesson.
            Objects.First<QorHelp>()?.TapBackButton();
            return battle.battleOverGUI!.isWindow;
        });
        var isFree = battle.Defeat.IsContinueFree;
        if (!isFree && (!pays || User.ContinueTicketNum == 0))
            return false;
        battle.battleOverGUI!.TapContinueButton();
        if (!isFree)
        {
            game.Until(() => battle.battleContinueGUI!.isWindow);
            battle.battleContinueGUI!.TapContinueOkButton();
        }
        game.Until(() => battle.battleState == State.Battle);
        return true;
    }

    static void Choose(RoadGame game, QorDynamicStatusManager run, int stage, int rank, (int Foe, int Level) prey,
        Func<JsonTable[], JsonTable>? helper)
    {
        run.Hunt = new(prey.Foe, prey.Level);
        (run.SelectStageID, run.SelectStageLV, run.SelectStory) = (stage, rank, "");
        run.SelectStageWeek = -1;
        run.SelectStageRatioEnt = 0;
        run.SelectStageRatioCoin = 100;
        run.eventStagePrice = 0;
        // The map tells today's prices, and who would help.
        game.Ask(RoadGame.Server.WorldMap);
        if (User.GetStageClearData(stage) is { } known)
            (run.SelectStageRatioEnt, run.SelectStageRatioCoin) = (known.RatioEnt, known.RatioCoin);
        run.SelectStageEventType = (EventStageType)(int)Rules.GetBattleType(stage);
        run.SelectBattleType = Tables.ContainsId("mst_frontier_stagedatas", stage * 100 + rank) ? BattleType.FrontierStage
            : Rules.GetBattleType(stage);

        // The recommended helper comes first: an evolved companion on some stages, elsewhere five times a day a stronger one.
        var grown = Stages.Of(stage).Offers is { } who ? Units.Named(who).Job : DefeatsInRow.HelperAt(stage);
        var offer = grown > 0 ? QorSelectBacker.GetRecommendedBackerData(QorSelectBacker.FindSpecialHelper(grown))
            : run.RecommendedBackerRemainingNumber > 0 ? run.RecommendedBackerData : null;
        var chosen = helper?.Invoke([.. run.HelperList!.Tables()]) ?? offer ?? run.HelperList!.Tables().MaxBy(helper => helper.Int("level"))!;
        run.TakeHelper(chosen, chosen.Int("friend_cd"), run.SelectFriendFlag);
    }
}
