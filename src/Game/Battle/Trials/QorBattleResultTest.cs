using System.Collections;

namespace Vantoria.Game.Battle.Trials;

/// <summary>Opens the result screen as after a won battle with all that can be found, so that it can be tried without playing.</summary>
public class QorBattleResultTest : QorBattleTest2
{
    const int Enemy = 1010, CoinValue = 10, FirstItem = 10000;

    /// <summary>With so many places for items the numbers of drops are longer.</summary>
    const int LongItemPlace = 7;

    const int LongDropUnit = 10_000_000, DropUnit = 1_000_000;

    public int testExpValue = 1;
    public int[] testPoolEXP = new int[4];

    /// <summary>Experience of a weapon, an accessory, a dress and goods.</summary>
    public int[] expCount = new int[4];

    /// <summary>Number of items in each pile of boxes, unless the list below overrides it.</summary>
    public int itemCount = 20;

    public int playerWeaponItemExp, playerAcceItemExp, playerPrincessItemExp;
    public int playerPrincessAcceItemId, playerPrincessAcceItemLevel, playerPrincessAcceItemExp;
    public int MaxItemPlace = 6;

    /// <summary>The boxes hold the items of the list.</summary>
    public bool testTreasureBox;

    public int[] testTreasureBoxList = [];

    protected override void CreationStep() => App.TargetFrameRate = maxFps;

    protected override void StartStep() => StartRoutine(battleResultTest());

    int getDropItemDivideValue() => MaxItemPlace == LongItemPlace ? LongDropUnit : DropUnit;

    public override void setPlayerDebugData()
    {
        base.setPlayerDebugData();
        User.SetPrincessAcceItemId(0, playerPrincessAcceItemId);
        foreach (var (item, level, exp) in (ReadOnlySpan<(int, int, int)>)[(playerWeaponItemId, playerWeaponItemLevel, playerWeaponItemExp),
            (playerAcceItemId, playerAcceItemLevel, playerAcceItemExp), (playerPrincessItemId, playerPrincessItemLevel, playerPrincessItemExp),
            (playerPrincessAcceItemId, playerPrincessAcceItemLevel, playerPrincessAcceItemExp)])
        {
            if (item > 0)
                User.SetItemInfo(item, new(item, level, 1, exp, 0, 0));
        }
    }

    /// <summary>Fills in test rewards: experience, and a pile of each kind of boxes.</summary>
    public override void setBattleData()
    {
        var battle = Run.BattleData;
        var wave = battle.AddWaveData();
        (wave.stageCoinValue, wave.stageCoinCountA, wave.stageCoinCountB, wave.stageExpValue) = (CoinValue, 5, 1, testExpValue);
        battle.poolEXP = [.. testPoolEXP];
        (battle.missions, battle.missionValues) = ([1, 2, 3], [1, 1, 1]);
        foreach (var (pop, kind, count) in (ReadOnlySpan<(int, DropItemType, int)>)[(0, DropItemType.ExpWeapon, expCount[0]),
            (1, DropItemType.ExpAcce, expCount[1]),
            (2, DropItemType.ExpPrincess, expCount[2]), (6, DropItemType.ExpPrincessAcce, expCount[3])])
        {
            var enemy = Fallen(wave.enemyPops[pop], 5, CoinValue);
            for (var i = 0; i < count; i++)
                Take(enemy, i, getDropItemDivideValue() * (int)kind);
        }
        setTestTreasureBox(Fallen(wave.enemyPops[3], 5, CoinValue), (int)DropItemType.WoodBox);
        setTestTreasureBox(Fallen(wave.enemyPops[4], 5, CoinValue), (int)DropItemType.SilverBox);
        setTestTreasureBox(Fallen(wave.enemyPops[5], 5, CoinValue), (int)DropItemType.GoldBox);
        setTestTreasureBox(Fallen(wave.enemyPops[8], 5, CoinValue), (int)DropItemType.ThiefBox, 1);
        setTestTreasureBox(Fallen(wave.enemyPops[9], 1, CoinValue), (int)DropItemType.JewelBox, 1);
        battle.state = QorBattleData2.DataState.Success;
    }

    void setTestTreasureBox(EnemyPopInfo2 ene, int kind) => setTestTreasureBoxBase(ene, kind, -1);

    void setTestTreasureBox(EnemyPopInfo2 ene, int kind, int num) => setTestTreasureBoxBase(ene, kind, num);

    /// <param name="num">Below 1 for all of the list.</param>
    public void setTestTreasureBoxBase(EnemyPopInfo2 ene, int kind, int num)
    {
        var count = !testTreasureBox ? itemCount : num < 1 ? testTreasureBoxList.Length : Math.Min(num, testTreasureBoxList.Length);
        for (var i = 0; i < Math.Min(count, ene.dropinfo.Length); i++)
            Take(ene, i, getDropItemDivideValue() * kind + (testTreasureBox ? testTreasureBoxList[i] : FirstItem));
    }

    static EnemyPopInfo2 Fallen(EnemyPopInfo2 enemy, int drops, int coins)
    {
        (enemy.enemyID, enemy.hpDropCount, enemy.deadDropCount, enemy.coinValue) = (Enemy, drops, drops, coins);
        return enemy;
    }

    static void Take(EnemyPopInfo2 enemy, int place, int drop) => (enemy.dropinfo[place], enemy.getinfo[place]) = (drop, 1);

    IEnumerator battleResultTest()
    {
        yield return null;
        yield return StartRoutine(LoadWorld());
        yield return StartRoutine(LoadSharedBundles());
        // A page that opens before them leaves the places of what is worn empty.
        while (QorIconManager2.Instance is { } items && !items.CheckIconLoading())
            yield return null;
        if (User.SelectSlot < 0)
            User.SelectSlot = 0;
        User.SetTutorialsListAll(AllLessons);
        setPlayerDebugData();
        SelectStage();
        Run.BattleData.Init(true);
        setBattleData();
        User.SetFriendCode(Rand.Range(100, 2_100_000_000));
        QorSceneManager.Instance.ChangeScene(QorSceneManager.SCENE.BATTLE_RESULT);
    }
}
