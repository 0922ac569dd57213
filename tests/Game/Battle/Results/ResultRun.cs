/*
 * Builds a won battle without fighting it, opens the result screen on it and plays the screen with
 * taps. The constructor fills the tables, the user and the record; Drop then adds what enemies
 * left, and Open makes the scene, which needs the drops to be there already. After that
 * TakeEverything or OpenAllBoxes drives the page and the treasures, advancing time until a
 * condition holds or a request has reached the server. Record, user and battle are shared with the
 * tests, which may change them before Open.
 */
using Vantoria.Content.Screens;
using Vantoria.Game.Battle.Results;
using Vantoria.Game.Tests.Net;

namespace Vantoria.Game.Tests.Battle.Results;

/// <summary>A player who has won a battle, the result screen, and a server that receives its requests.</summary>
sealed class ResultRun : IDisposable
{
    public const int Weapon = 100, Accessory = 101, Dress = 102, Goods = 103, FirstItem = 110, Material = 160;

    /// <summary>It needs no experience, and takes any.</summary>
    public const int TopLevel = 15;

    readonly NetRun net = new();
    /// <summary>
    /// Place of the next enemy in the first wave. Each Drop uses up one, so the drops of two calls
    /// never mix.
    /// </summary>
    int enemy;

    public ResultRun()
    {
        // Items 100 to 159 take 90 balls, and only the weapon has category 1. The material, 160,
        // lies just behind that range with a row of its own and takes none.
        net.Table("itemdatas", "id icon category clearance rank expball_lv0 expball_lv1",
            [.. Enumerable.Range(Weapon, 60).Select(id => $"{id} {id} {(id == Weapon ? 1 : 97)} 120 2 90 90"), $"{Material} 1 97 120 1 0 0"]);
        // A row tells what its level needs and what leaving it brings. The player below stands at
        // level 12 with 350 of 400, so 50 more lead to level 13 and raise the attack from 143 to
        // 148.
        net.Table("levelups", "id exp_ball_0 add_atk_0 add_hp_0", "12 400 5 12", "13 420 6 13", "14 440 7 14", $"{TopLevel} 0 8 15");
        net.Table("stagedatas", "id story_after", "102 'Tale");
        User.CharaInfo = new()
        {
            charaLevel = 12, charaExp = 350, charaAtk = 143, charaHp = 820, charaJob = 1, weaponItemId = Weapon,
            acceItemId = Accessory, princessItemId = Dress,
            princessAcceItemId = [Goods, 0],
        };
        // What the player wears has taken no balls yet, so the weapon still has room for all 90.
        foreach (var id in (ReadOnlySpan<int>)[Weapon, Accessory, Dress, Goods])
            User.SetItemInfo(id, new(id, 1, 1, 0, 0, 0));
        // All help pages were read.
        foreach (var help in Enum.GetValues<TutorialsType2>())
            User.SetTutorialsList(help);
        (State.SelectStageID, State.SelectStageLV) = (102, 2);
        Record.Init(true);
        Record.completeMissions = [0, 0, 0];
        // Drop writes into the first wave, so this wave must exist before any drop is made.
        Record.AddWaveData().stageExpValue = 10;
        Run.Make<QorInputManager>();
        Battle = Run.MakeBattle();
        // The list grows while the run goes on. The waits below rely on that when they look at its
        // count.
        Calls = net.Answer(net.Signed());
    }

    /// <summary>Requests that the server has received.</summary>
    public List<WebCall> Calls { get; }

    public HeadlessRun Run => net.Run;

    public QorDynamicStatusManager State => net.State;

    public QorUserStatusManager User => net.User;

    public QorBattleData2 Record => State.BattleData;

    public QorBattleManager Battle { get; }

    public QorBattleResultScene Scene { get; private set; } = null!;

    public QorBattleResultController Page => Scene.BattleResultController!;

    public QorBattleResultTreasureController Treasures => Scene.Object.GetBelow<QorBattleResultTreasureController>(inactive: true)!;

    /// <summary>Taken from one enemy. Balls are worth 10; every box holds another item.</summary>
    public void Drop(DropItemType kind, int count, int first = FirstItem)
    {
        // A drop is one number: the kind in front, the item or the worth behind. A kind with the
        // value 3 and two boxes gives 3000110 and 3000111; kinds from 10 on are multiplied by ten
        // million instead. The 1 in getinfo at the same place marks it as taken.
        var pop = Record.waveDatas![0].enemyPops[enemy++];
        pop.enemyID = 1;
        for (var i = 0; i < count; i++)
        {
            pop.dropinfo[i] = (int)kind * ((int)kind < 10 ? 1_000_000 : 10_000_000)
                + (kind is <= DropItemType.ExpPrincess or DropItemType.ExpPrincessAcce ? 10 : first + i);
            pop.getinfo[i] = 1;
        }
    }

    public void Open()
    {
        Scene = Objects.Instantiate(ResultScreen.Template(), new SceneObject("Root").With<UiRoot>().Transform)!.Get<QorBattleResultScene>()!;
        Scene.SceneInit();
        // Setting up the scene takes several frames, and the page must not be used before it has
        // finished.
        Run.Until(() => Scene.FinishResultSceneInit);
    }

    /// <summary>Takes all boxes, and closes each reveal by a tap.</summary>
    /// <param name="isHurried">Taps all the time.</param>
    public void TakeEverything(bool isHurried)
    {
        // If the report went out while the boxes were being opened, the second wait ends at once.
        OpenAllBoxes(isHurried);
        PlayUntil(() => Calls.Count > 0, isHurried);
    }

    /// <summary>What was in them lies in the list.</summary>
    public void OpenAllBoxes(bool isHurried = false)
    {
        // The balls come first, and the boxes can be opened only after they have moved in. Hurried
        // taps may carry the screen past either stage up to the report, so both waits also end at
        // a request, and the boxes are then left alone.
        Page.getAllAction();
        PlayUntil(() => QorBattleResultManager.Instance.isMovedTreasure || Calls.Count > 0, isHurried);
        if (Calls.Count > 0)
            return;
        Treasures.getAllAction();
        PlayUntil(() => Treasures.isNextAction || Calls.Count > 0, isHurried);
    }

    public void Touch()
    {
        // Pressing and releasing each get frames of their own, so that the screen sees both.
        Input.Press(new(5, 5));
        Run.Frames(2);
        Input.Release();
        Run.Frames(2);
    }

    public void Dispose() => net.Dispose();

    /// <summary>
    /// State of all gauges, cut-ins and boxes in one line, to show where a result that does not end
    /// got stuck.
    /// </summary>
    string Told() => string.Join("; ",
        ((QorResultIconController?[])[Page.weaponController, Page.acceController, Page.princeController, Page.princeAcceController]).Select(row =>
            $"{row!.type}: {row.iconQueue.Count} balls, pressed {row.isPressed}, all {row.isAll}, wait {row.isExpMaxWait}, pool {row.bankCount} {row.isItemsFromBank}, flights {row.kisekiAnimeCount}, {row.expCount}/{row.expMax}, seen {row.nowDispCount}"))
        + $"; next {Page.isNextAction}, cut-in {Page.IsCutInAnimation()}, {Page.IsAnimation()}, empty {Page.IsEmpty()}, player {Page.expController!.virtualExpCount}/{Page.expController.nowDispExpMax} moves {Page.expController.IsAnimation()}"
        + $"; cut-ins {string.Join(',',
            Scene.Object.GetAllBelow<ResultCutIn>()
                .Select(c => $"{c.isAnime} {c.isAnimeStarAttack} {c.isAnimeStarHp} {c.enableTap}"))} {Scene.cuntInController!.isAnimation}"
        + $"; boxes {Treasures.IsEmpty()} {Treasures.IsAnimation()} {Treasures.isNewItemGetPerform} {Treasures.isGetAllAction}"
        + string.Join(',', Run.Errors.Take(5));

    /// <summary>
    /// The counter counts passes of half a second, so the limit of 120 is about a minute of play.
    /// Without hurry it taps only when a cut-in accepts it or a new item is shown, so a tap cannot
    /// skip anything else.
    /// </summary>
    void PlayUntil(Func<bool> isOver, bool isHurried)
    {
        for (var second = 0; !isOver(); second++)
        {
            // The message is put together on every pass, not only on failure. Told must therefore
            // work in every state that the loop can meet, and whatever it reads must exist once
            // the scene is open.
            Assert.True(second < 120, "The result does not end: " + Told());
            Run.Seconds(0.5f);
            if (isHurried || Scene.Object.GetAllBelow<ResultCutIn>().Any(cutIn => cutIn.enableTap) || Scene.Object.GetBelow<QorNewItemGet>() != null)
                Touch();
        }
    }
}
